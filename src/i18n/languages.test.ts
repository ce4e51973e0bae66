import { afterEach, describe, expect, it } from 'vitest'
import {
  getAcceptLanguageHeader,
  getStoredOrSystemLang,
  LANG_STORAGE_KEY,
  normalizeLangHeaderValue,
  normalizeSupportedLang,
  setStoredUserLang,
} from './languages'

it.each([
  ['zh-TW', ['zh_HK', 'zh-Hant', 'ZH-MO-x', 'cht', ' zh_Hant_TW ']],
  ['zh-CN', ['zh', 'cn', 'zh-SG', 'zh-Hans', 'zh-Hans-CN']],
  ['en-US', ['EN_gb', 'us', 'en']],
  ['vi-VN', ['vn', 'vi-x']],
  ['ko-KR', ['ko', 'ko-KP']],
  ['ne-NP', ['ne-IN']],
  ['ja-JP', ['jp', 'ja-x', '', undefined, 'fr', 'kor', 'cn-tw', 'zh-CN-x']],
])('%s stands for %j', (lang, tags) => {
  for (const tag of tags) expect(normalizeSupportedLang(tag), String(tag)).toBe(lang)
})

it('is sent in the forms that the server reads', () => {
  expect(getAcceptLanguageHeader('zh-hant')).toBe('zh-TW,zh-tw;q=0.9')
  expect(getAcceptLanguageHeader('')).toBe('ja-JP,ja;q=0.9')
  expect(normalizeLangHeaderValue('zh-SG')).toBe('zh-cn')
})

describe('the choice', () => {
  const speak = (...languages: string[]) => {
    window.kobanestSystem = { languages }
  }
  afterEach(() => {
    window.kobanestSystem = undefined
    localStorage.clear()
  })

  it('follows the device until the user chooses', () => {
    speak('fr', 'ko')
    expect(getStoredOrSystemLang()).toBe('ko-KR')
    speak('vi')
    expect(getStoredOrSystemLang()).toBe('vi-VN')
    expect(localStorage.getItem(LANG_STORAGE_KEY)).toContain('vi-VN')

    expect(setStoredUserLang('en_gb')).toBe('en-US')
    expect(getStoredOrSystemLang()).toBe('en-US')
  })
})
