/*
 * Follows the score log from raw answers to rows, to the wording of a reason, and to the question
 * of whether another page follows.
 */
import { expect, test } from 'vitest'
import { fakeNetwork } from '../../../../../tests/fakeNetwork'
import { fetchLogs } from './api'
import { readScoreLogRow } from './scoreLogRow'
import { displayScoreMemo } from './scoreMemo'

// An unknown code such as "[order]" leaves the decision to the text behind it. A score of 0 beside
// a delta of -5 reads as a reward, because the delta's sign is asked only where the score is
// missing or null.
test.each([
  [{ memo: '[ REGISTER ] 欢迎' }, 'Register'],
  [{ reason: '[order] 下单预扣积分 order_id=5' }, 'OrderDeduct'],
  [{ memo: '拼团下单预扣积分:1729930000456' }, 'GroupOrderDeduct'],
  [{ memo: '拼团订单自动取消返还积分' }, 'OrderRefund'],
  [{ memo: 'custom_score', score: -3 }, 'GenericDeduction'],
  [{ memo: '+50', delta: 50 }, 'GenericReward'],
  [{ score: 0, delta: -5 }, 'GenericReward'],
  [{ memo: 'id=1 Shop  gift a_b=2 now：1234567890' }, 'Shop gift now'],
  [{ memo: '[constructor] Gift' }, 'Gift'],
])('the reason of %j', (row, expected) => {
  expect(displayScoreMemo(readScoreLogRow(row), (key) => key.replace('scoreReason', ''))).toBe(expected)
})

test('a row takes its other field names, and its time in either unit', () => {
  const row = readScoreLogRow({ score: 0, delta: '-5', after: 0, balance_after: 7, createtime: 1_700_000_000 })
  expect(row).toMatchObject({ amount: -5, balance: 7, createtime: 1_700_000_000_000 })
  // Reading a time that is already in milliseconds must leave it as it is.
  expect(readScoreLogRow({ createtime: row.createtime }).createtime).toBe(row.createtime)
})

// One row is short of 20, yet last_page 3 promises more. With a per_page of 1, the same single row
// is a full page.
test.each([
  ['a short page before the last', { data: [{}], last_page: 3 }, true],
  ['the last page, a level deeper', { data: { data: [{}], current_page: 3, last_page: 3 } }, false],
  ['a full page of the server’s own size', { list: [{}], per_page: 1 }, true],
  ['few bare rows', [{}], false],
])('more follows after %s', async (_, data, more) => {
  fakeNetwork(() => ({ code: 1, data }))
  expect(await fetchLogs(1)).toMatchObject({ data: { rows: [{ amount: 0 }], more } })
})
