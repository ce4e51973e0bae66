// Counts in the reader's language. Inside a text, numbers are written like `formatCount` without being told.

import { currentLang } from './catalog'
import { groupCount } from './groupCount'

/** In full: "339,352", in Vietnamese "339.352", in Nepali "3,39,352". */
export const formatCount = (count: number): string => groupCount(count, currentLang.value)

/** Beside an icon, where room is short: 1234 is "1.2k"; from 10,000 on Chinese and Japanese write "1.5万". */
export function formatCompactCount(count: number): string {
  if (count < 1000) return String(count)
  const inTenThousands = count >= 10_000 && ['zh-CN', 'ja-JP'].includes(currentLang.value)
  const [unit, sign] = inTenThousands ? [10_000, '万'] : [1000, 'k']
  const units = count / unit
  return `${units < 10 ? Math.floor(units * 10) / 10 : Math.floor(units)}${sign}`
}
