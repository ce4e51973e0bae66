// The page's language and its texts. The app's catalog is not here: the page runs by itself.

import type { WebLang } from '@/app/links/advertLink'
import { format } from '@/areas/campaign/webPage/format'
import cn from './translations/cn'
import en from './translations/en'
import jp from './translations/jp'
import ko from './translations/ko'
import ne from './translations/ne'
import vi from './translations/vi'
import zhTw from './translations/zhTw'

/**
 * The check demands a table for each web language, yet keeps the exact keys, from which the two
 * types below are derived. The Japanese table defines which text keys exist.
 */
export const translations = { cn, jp, en, vi, ko, 'zh-tw': zhTw, ne } satisfies Record<WebLang, object>
export type PageLang = keyof typeof translations
export type TextKey = keyof typeof jp

const TAGS: Partial<Record<PageLang, string>> = { cn: 'zh-CN', jp: 'ja', 'zh-tw': 'zh-TW' }
/**
 * The first match wins, so Traditional Chinese must stand before the general "zh" pattern, which
 * would take "zh-tw" as well. The endings on "ko" and "ne" keep longer codes out: "kok" matches
 * nothing and falls back to Japanese.
 */
const PATTERNS: [RegExp, PageLang][] = [
  [/^(zh-(tw|hk|mo|hant)(-|$)|cht$)/, 'zh-tw'],
  [/^(zh|cn$)/, 'cn'],
  [/^en/, 'en'],
  [/^vi/, 'vi'],
  [/^ko(-|$)/, 'ko'],
  [/^ne(-|$)/, 'ne'],
]

const normalizeTag = (tag: string) => tag.trim().toLowerCase().replaceAll('_', '-')

export const pageLangOf = (tag: string): PageLang =>
  PATTERNS.find(([pattern]) => pattern.test(normalizeTag(tag)))?.[1] ?? 'jp'

/** A link may name Japanese for Korean or Nepali, and Simplified for Traditional Chinese; the account knows better. */
export function recoverLang(lang: PageLang, preferred: string): PageLang {
  const tag = normalizeTag(preferred)
  if (lang === 'jp' && ['ko', 'ko-kr'].includes(tag)) return 'ko'
  if (lang === 'jp' && ['ne', 'ne-np'].includes(tag)) return 'ne'
  return lang === 'cn' && ['zh-tw', 'zh-hant'].includes(tag) ? 'zh-tw' : lang
}

/**
 * Shared and changeable: texts are looked up at the moment of the call, so what is already drawn
 * keeps its old language until it is drawn again.
 */
export const language = { code: 'jp' as PageLang }
export const languageTag = (): string => TAGS[language.code] ?? language.code

export function findText(key: string): string | undefined {
  // Keys may come from server data, such as a prize code. Asking for own properties keeps a name
  // like "constructor" from finding something inherited.
  const table = translations[language.code]
  return Object.hasOwn(table, key) ? table[key as TextKey] : undefined
}

export const t = (key: TextKey, values?: Record<string, unknown>): string => format(findText(key), values)

export const prizeName = ({ code, name }: { code: string; name: string }): string => findText(code) || name

/**
 * "invite" looks up "sourceInvite"; a type without a text is shown as it came.
 */
export const sourceLabel = (type: string): string =>
  findText(`source${type.charAt(0).toUpperCase()}${type.slice(1)}`) || type

/** Month, day and time in Japan. */
export function formatTime(seconds: number): string {
  const date = new Date(seconds * 1000)
  // Both 0 and an invalid date end here, since their time is 0 or NaN.
  if (!date.getTime()) return ''
  const digits = '2-digit'
  const parts = { month: digits, day: digits, hour: digits, minute: digits } as const
  return date.toLocaleString(languageTag(), { ...parts, timeZone: 'Asia/Tokyo' })
}
