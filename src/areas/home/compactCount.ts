import type { Lang } from '@/i18n/languages'

/** 1234 is "1.2k"; from 10,000 on Chinese and Japanese count in ten-thousands: "1.5万". */
export function formatCompactCount(count: number, lang: Lang): string {
  if (count < 1000) return String(count)
  const [unit, sign] = count >= 10_000 && (lang === 'zh-CN' || lang === 'ja-JP') ? [10_000, '万'] : [1000, 'k']
  const units = count / unit
  return `${units < 10 ? Math.floor(units * 10) / 10 : Math.floor(units)}${sign}`
}
