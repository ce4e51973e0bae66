import { expect, test } from 'vitest'
import { firstLangOf, langOf } from './langOf'

test.each([
  ['iPhoneのSIMを買いました', 'ja-JP'],
  ['请问マイナンバー怎么办', 'zh-CN'],
  ['請問這裡可以辦嗎', 'zh-TW'],
  ['비자 갱신 후기 (入管)', 'ko-KR'],
  ['भिसा नवीकरण कसरी गर्ने? 在留カード', 'ne-NP'],
  ['Gia hạn visa ở 入管 mất bao lâu?', 'vi-VN'],
  ['Where do I put ゴミ on Mondays?', 'en-US'],
  ['東京都新宿区', 'ja-JP'],
  ['北口改札外', 'ja-JP'],
  ['日本生活指南', 'zh-CN'],
  ['Café São Paulo', undefined],
  ['123 👍', undefined],
])('"%s" is %s', (text, lang) => {
  expect(langOf(text)).toBe(lang)
})

test.each([
  ['使い方', 'ja-JP'],
  ['ｷｬﾝﾍﾟｰﾝ', 'ja-JP'],
  ['利用規約', 'zh-CN'],
  ['Thông báo'.normalize('NFD'), 'vi-VN'],
  ['HÀ NỘI', 'en-US'],
  ['KOBANEST 이용 방법', 'en-US', 'ko-KR'],
  ['सूचना', undefined, 'ne-NP'],
  ['2027/1/1!', undefined],
])('"%s" is %s by its first letters', (text, usual, withAllWritings = usual) => {
  expect(firstLangOf(text)).toBe(usual)
  expect(firstLangOf(text, ['ko-KR', 'ne-NP', 'ja-JP', 'vi-VN', 'zh-CN', 'en-US'])).toBe(withAllWritings)
})
