// The page's language, and how it writes months, numbers and the time left.

import { format } from '@/areas/campaign/webPage/format'
import cn from './translations/cn'
import en from './translations/en'
import jp from './translations/jp'
import vi from './translations/vi'

const translations = { cn, jp, en, vi }
const TAGS = { cn: 'zh-CN', jp: 'ja', en: 'en', vi: 'vi' }
type PageLang = keyof typeof translations
export type TextKey = keyof typeof jp

/**
 * Matches by the start of the tag: 'en-GB' gives en and 'zh-TW' gives cn, while 'cn' must match
 * whole. Anything else, such as 'ko', gives jp.
 */
export function pageLangOf(hint: string): PageLang {
  const tag = hint.toLowerCase()
  if (tag.startsWith('zh') || tag === 'cn') return 'cn'
  return (['en', 'vi'] as const).find((code) => tag.startsWith(code)) ?? 'jp'
}

/**
 * An object, because importing modules can change its field but couldn't assign to an imported
 * variable. Texts already written don't follow a change.
 */
export const language = { code: 'jp' as PageLang }
export const languageTag = (): string => TAGS[language.code]

export const t = (key: TextKey, values?: Record<string, unknown>): string =>
  format(translations[language.code][key], values)

export const formatNumber = (value: number): string => value.toLocaleString(languageTag(), { maximumFractionDigits: 0 })

/**
 * Text of another shape comes back as it is. Number drops the leading zero, so '2026-08' gives 8.
 */
export function monthLabel(month: string): string {
  if (!/^\d{4}-\d{2}$/.test(month)) return month
  const [year, number] = month.split('-').map(Number)
  if (language.code === 'vi') return `Tháng ${number} / ${year}`
  if (language.code !== 'en') return `${year}年${number}月`
  // Date counts months from 0, so 8 becomes 7. Both steps use UTC; a time zone west of it would
  // otherwise show July.
  return new Date(Date.UTC(year, number - 1)).toLocaleString('en', { month: 'long', year: 'numeric', timeZone: 'UTC' })
}

/**
 * Each unit takes what the larger one leaves: 90,061 leaves 3,661 after the day and 61 after the
 * hour. With 30 seconds left all three parts are 0, and the end shows only at 0.
 */
export function countdownText(seconds: number): string {
  if (seconds <= 0) return t('ended')
  const part = (value: number, unit: TextKey) => `${Math.floor(value)}${t(unit)}`
  const parts = [
    part(seconds / 86_400, 'day'),
    part((seconds % 86_400) / 3600, 'hour'),
    part((seconds % 3600) / 60, 'minute'),
  ]
  return parts.join(' ')
}
