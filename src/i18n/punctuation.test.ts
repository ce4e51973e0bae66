import { expect, test } from 'vitest'
import { currentLang } from './catalog'
import { bar, bracketed, colon, listed, quoted } from './punctuation'

test.each([
  ['en-US', 'A: b, c (2) | “d”'],
  ['vi-VN', 'A: b, c (2) | “d”'],
  ['ko-KR', 'A: b, c (2) | ‘d’'],
  ['ja-JP', 'A：b、c（2）｜「d」'],
  ['zh-TW', 'A：b、c（2）｜《d》'],
] as const)('%s writes %s', (lang, text) => {
  currentLang.value = lang
  expect(`A${colon()}${listed(['b', 'c'])}${bracketed(2)}${bar()}${quoted('d')}`).toBe(text)
})
