// The language that the user has chosen, or else the device's.

import { deviceLanguages } from '@/platform/device'
import { stored } from '@/platform/storage'
import { DEFAULT_LANG, type Lang, normalizeLangHeaderValue, normalizeSupportedLang, toSupportedLang } from './languages'

export const LANG_STORAGE_KEY = 'kobanest:lang'
const LANG_USER_SET_KEY = 'kobanest:lang:user-set'
const storedLang = stored(LANG_STORAGE_KEY, '')
const storedByUser = stored(LANG_USER_SET_KEY, 0)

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

export function getStoredOrSystemLangHeader(): string {
  return normalizeLangHeaderValue(getStoredOrSystemLang())
}
