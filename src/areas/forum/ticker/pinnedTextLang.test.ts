import { expect, test } from 'vitest'
import { detectTickerTextLang } from '@/i18n/detectTickerTextLang'
import { detectPinnedTextLang } from './pinnedTextLang'

test.each([
  ['KOBANEST 이용 방법', 'ko-KR', 'en-US'],
  ['सूचना', 'ne-NP', undefined],
  ['使い方', 'ja-JP', 'ja-JP'],
  ['利用規約', 'zh-CN', 'zh-CN'],
  ['Thông báo', 'vi-VN', 'vi-VN'],
  ['HÀ NỘI', 'en-US', 'en-US'],
  ['2027/1/1!', undefined, undefined],
])('%s is %s above a post and %s above a list', (title, abovePost, aboveList) => {
  expect([detectPinnedTextLang(title), detectTickerTextLang(title)]).toEqual([abovePost, aboveList])
})
