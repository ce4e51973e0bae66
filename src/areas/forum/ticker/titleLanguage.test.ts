import { expect, test } from 'vitest'
import { detectPinnedTextLang, titleLanguage } from './titleLanguage'

test.each([
  ['KOBANEST 이용 방법', 'ko-KR', 'en-US'],
  ['सूचना', 'ne-NP', undefined],
  ['使い方', 'ja-JP', 'ja-JP'],
  ['利用規約', 'zh-CN', 'zh-CN'],
  ['Thông báo', 'vi-VN', 'vi-VN'],
  ['2027/1/1!', undefined, undefined],
])('%s is %s above a post and %s above a list', (title, abovePost, aboveList) => {
  expect([detectPinnedTextLang(title), titleLanguage(title)]).toEqual([abovePost, aboveList])
})
