import { expect, it } from 'vitest'
import { getAcceptLanguageHeader, normalizeLangHeaderValue, normalizeSupportedLang } from './languages'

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
