import { groupDigits } from '@/lib/prices'
import type { Lang } from './languages'

/** Digits grouped as the language does it. By hand: `Intl.NumberFormat` takes a phone 100 ms to get ready. */
export function groupCount(count: number, lang: Lang): string {
  if (!Number.isInteger(count)) return String(count)
  if (lang === 'ne-NP') return String(count).replace(/\B(?=(\d\d)*\d{3}$)/g, ',')
  return lang === 'vi-VN' ? groupDigits(count).replaceAll(',', '.') : groupDigits(count)
}
