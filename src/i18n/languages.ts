import { deviceLanguages } from '@/platform/device'
import { stored } from '@/platform/storage'

export const SUPPORTED_LANGS = ['zh-CN', 'en-US', 'ja-JP', 'vi-VN', 'zh-TW', 'ko-KR', 'ne-NP'] as const
export type Lang = (typeof SUPPORTED_LANGS)[number]
export const DEFAULT_LANG: Lang = 'ja-JP'

interface LanguageOption {
  code: Lang
  label: string
  badge: string
}

export const LANGUAGE_OPTIONS: readonly LanguageOption[] = [
  { code: 'en-US', label: 'English', badge: 'EN' },
  { code: 'ja-JP', label: '日本語', badge: 'JA' },
  { code: 'vi-VN', label: 'Tiếng Việt', badge: 'VI' },
  { code: 'zh-CN', label: '简体中文', badge: '简' },
  { code: 'zh-TW', label: '繁體中文', badge: '繁' },
  { code: 'ko-KR', label: '한국어', badge: 'KO' },
  { code: 'ne-NP', label: 'नेपाली', badge: 'NE' },
]

export const LANG_STORAGE_KEY = 'kobanest:lang'
const LANG_USER_SET_KEY = 'kobanest:lang:user-set'
const storedLang = stored(LANG_STORAGE_KEY, '')
const storedByUser = stored(LANG_USER_SET_KEY, 0)

const rules: [RegExp, Lang][] = [
  [/^(cht$|zh-(tw|hk|mo|hant)(-|$))/, 'zh-TW'],
  [/^(zh|cn|zh-cn|zh-sg|zh-hans)$|^zh-hans-/, 'zh-CN'],
  [/^(en|us)$|^en-/, 'en-US'],
  [/^(ja|jp)$|^ja-/, 'ja-JP'],
  [/^(vi|vn)$|^vi-/, 'vi-VN'],
  [/^ko(-|$)/, 'ko-KR'],
  [/^ne(-|$)/, 'ne-NP'],
]

function toSupportedLang(value: unknown): Lang | undefined {
  const tag = String(value ?? '')
    .trim()
    .toLowerCase()
    .replaceAll('_', '-')
  return rules.find(([pattern]) => pattern.test(tag))?.[1]
}

/** Any language text (a device locale, a launch argument, a server field) as one of the seven codes. */
export function normalizeSupportedLang(value: unknown): Lang {
  return toSupportedLang(value) ?? DEFAULT_LANG
}

function getSystemPreferredLang(): Lang {
  for (const tag of deviceLanguages()) {
    const lang = toSupportedLang(tag)
    if (lang) return lang
  }
  return DEFAULT_LANG
}

/** The user's own choice; until there is one, the device's language, which the stored value then mirrors. */
export function getStoredOrSystemLang(): Lang {
  const chosen = storedLang.read()
  if (chosen && storedByUser.read()) return normalizeSupportedLang(chosen)
  const lang = getSystemPreferredLang()
  if (lang !== chosen) storedLang.write(lang)
  return lang
}

export function setStoredUserLang(value: unknown): Lang {
  const lang = normalizeSupportedLang(value)
  storedLang.write(lang)
  storedByUser.write(1)
  return lang
}

/** The short value that the server expects in headers and request fields: "zh-cn", "en", "ja" … */
export function normalizeLangHeaderValue(value: unknown): string {
  const lang = normalizeSupportedLang(value)
  return lang.startsWith('zh') ? lang.toLowerCase() : lang.slice(0, 2)
}

/** For `/common/translation`, which knows simplified Chinese under its older name. */
export const translationLangCode = (value: unknown): string => normalizeLangHeaderValue(value).replace('zh-cn', 'zh')

export function getStoredOrSystemLangHeader(): string {
  return normalizeLangHeaderValue(getStoredOrSystemLang())
}

export function getAcceptLanguageHeader(value: unknown): string {
  return `${normalizeSupportedLang(value)},${normalizeLangHeaderValue(value)};q=0.9`
}
