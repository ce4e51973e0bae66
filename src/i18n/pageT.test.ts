import { expect, test } from 'vitest'
import '@/app/texts/timeAgo'
import { currentLang } from './catalog'
import { pageT } from './pageT'
import { loadPhrases } from './phrases'

test.each<[string, string, object, string]>([
  ['timeAgo.minutesAgo', '', { count: 5 }, '5分前'],
  ['timeAgo.minutesAgo', '', { count: null }, '{count}分前'],
  ['timeAgo.none', '订单满¥{amount}元包邮', { amount: 3000 }, '¥3000以上の注文で送料無料'],
  ['timeAgo.none', '', {}, 'timeAgo.none'],
  ['timeAgo', '', {}, 'timeAgo'],
])('%s with the fallback "%s" and %j reads %s', async (key, fallback, params, text) => {
  currentLang.value = 'ja-JP'
  await loadPhrases()
  expect(pageT(key, fallback, { ...params })).toBe(text)
})
