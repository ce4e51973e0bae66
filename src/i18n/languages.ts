/** The app's languages. What differs by language is a record by `Lang`, or a row of `Translations`. */
export const SUPPORTED_LANGS = ['zh-CN', 'en-US', 'ja-JP', 'vi-VN', 'zh-TW', 'ko-KR', 'ne-NP'] as const
export type Lang = (typeof SUPPORTED_LANGS)[number]
export const DEFAULT_LANG: Lang = 'ja-JP'

/** Where a text leaves these out, the build takes what the same Chinese text has elsewhere. */
export const DERIVED_LANGS = ['zh-TW', 'ko-KR', 'ne-NP'] as const satisfies readonly Lang[]
export type DerivedLang = (typeof DERIVED_LANGS)[number]

/** One text in each language of a list, in its order. */
export type TextsIn<Langs extends readonly Lang[]> = { readonly [Column in keyof Langs]: string }
export type Translations = TextsIn<typeof SUPPORTED_LANGS>

export const translationIn = (lang: Lang, texts: Translations): string => texts[SUPPORTED_LANGS.indexOf(lang)]

/** In the order in which they are offered. */
export const LANGUAGE_NAMES: Record<Lang, { label: string; badge: string }> = {
  'en-US': { label: 'English', badge: 'EN' },
  'ja-JP': { label: '日本語', badge: 'JA' },
  'vi-VN': { label: 'Tiếng Việt', badge: 'VI' },
  'zh-CN': { label: '简体中文', badge: '简' },
  'zh-TW': { label: '繁體中文', badge: '繁' },
  'ko-KR': { label: '한국어', badge: 'KO' },
  'ne-NP': { label: 'नेपाली', badge: 'NE' },
}

/** The tags that a device, a link or the server may have for each. */
const tags: Record<Lang, RegExp> = {
  'zh-CN': /^(zh|cn|zh-cn|zh-sg|zh-hans)$|^zh-hans-/,
  'en-US': /^(en|us)$|^en-/,
  'ja-JP': /^(ja|jp)$|^ja-/,
  'vi-VN': /^(vi|vn)$|^vi-/,
  'zh-TW': /^(cht$|zh-(tw|hk|mo|hant)(-|$))/,
  'ko-KR': /^ko(-|$)/,
  'ne-NP': /^ne(-|$)/,
}

export function toSupportedLang(value: unknown): Lang | undefined {
  const tag = String(value ?? '')
    .trim()
    .toLowerCase()
    .replaceAll('_', '-')
  return SUPPORTED_LANGS.find((lang) => tags[lang].test(tag))
}

/** Any language text (a device locale, a launch argument, a server field) as one of ours. */
export function normalizeSupportedLang(value: unknown): Lang {
  return toSupportedLang(value) ?? DEFAULT_LANG
}

/** The short value that the server expects in headers and request fields: "zh-cn", "en", "ja" … */
export function normalizeLangHeaderValue(value: unknown): string {
  const lang = normalizeSupportedLang(value)
  return lang.startsWith('zh') ? lang.toLowerCase() : lang.slice(0, 2)
}

/** For `/common/translation`, which knows simplified Chinese under its older name. */
export const translationLangCode = (value: unknown): string => normalizeLangHeaderValue(value).replace('zh-cn', 'zh')

export function getAcceptLanguageHeader(value: unknown): string {
  return `${normalizeSupportedLang(value)},${normalizeLangHeaderValue(value)};q=0.9`
}
