import { expect, test } from 'vitest'
import { langOf } from './langOf'

test.each([
  ['iPhoneのSIMを買いました', 'ja-JP'],
  ['请问マイナンバー怎么办', 'zh-CN'],
  ['請問這裡可以辦嗎', 'zh-TW'],
  ['비자 갱신 후기 (入管)', 'ko-KR'],
  ['भिसा नवीकरण कसरी गर्ने? 在留カード', 'ne-NP'],
  ['Gia hạn visa ở 入管 mất bao lâu?', 'vi-VN'],
  ['Where do I put ゴミ on Mondays?', 'en-US'],
  ['東京都新宿区', undefined],
  ['Café São Paulo', undefined],
  ['123 👍', undefined],
])('"%s" is %s', (text, lang) => {
  expect(langOf(text)).toBe(lang)
})
