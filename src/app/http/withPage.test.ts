/*
 * Checks where a list ends, by asking for page 2 with a limit of 10 and looking at `more` under
 * each built-in rule. A helper wraps the sample payload in a successful result and sends it
 * through `withPage`. The table covers the rules, and the tests after it cover the order in which
 * totals and last pages are looked up and the counting of rows before the reader drops some.
 */
import { expect, test } from 'vitest'
import { type Paging, withPage } from './withPage'

const rows = (count: number) => Array.from({ length: count }, (_, i) => i + 1)

function secondPage(endsAt: Paging['endsAt'], data: unknown, envelope = {}, read = (row: unknown) => row) {
  const result = withPage({ ok: true, msg: '', data, body: envelope }, { page: 2, limit: 10, endsAt }, read)
  return result.ok ? result.data : undefined
}

// With `total`, page 2 of size 10 is the last when its count equals total minus 10: 2 rows of 12
// end the list. Five rows of 12 don't fit that, and 2 * 5 is below 12, so more follow. Where
// `per_page` is 5, 2 rows of 7 fit, as 7 - 5 = 2.
test.each<[Paging['endsAt'], string, unknown, boolean]>([
  ['lastPage', 'a short page before the last', { data: rows(9), last_page: 3 }, true],
  ['lastPage', 'the last', { data: rows(10), last_page: '2' }, false],
  ['lastPage', 'another name for it', { rows: rows(10), last_page: 0, page_count: 3 }, true],
  ['lastPage', 'none named', { data: rows(10), total: 50 }, false],
  ['lastPage', 'a list with a total', { list: rows(10), total: 21 }, true],
  ['lastOrShortPage', 'a full page before the last', { data: rows(10), last_page: 3 }, true],
  ['lastOrShortPage', 'a short one', { data: rows(9), last_page: 3 }, false],
  ['lastOrShortPage', 'the last', { data: rows(10), last_page: 2 }, false],
  ['lastPageOrNone', 'a page before the last', { data: rows(10), last_page: 3 }, true],
  ['lastPageOrNone', 'a total of 0', { data: [], last_page: 3, total: 0 }, false],
  ['total', 'one row to come', { list: rows(10), total: 21 }, true],
  ['total', 'pages of 5 where 10 were requested', { list: rows(5), total: 12 }, true],
  ['total', 'the last of these', { list: rows(5), total: 10 }, false],
  ['total', 'a short last page', { list: rows(2), total: 12 }, false],
  ['total', 'a size that the server names', { list: rows(2), total: 7, per_page: 5 }, false],
  ['lastOrShortPage', 'the same', { data: rows(5), last_page: 3, per_page: 5 }, true],
  ['total', 'reached', { list: rows(10), total_count: 20 }, false],
  ['total', 'promised but empty', { list: [], total: 50 }, false],
  ['total', 'not counted', { list: rows(10), total: 0 }, true],
  ['shortPage', 'bare rows, full', rows(10), true],
  ['shortPage', 'bare rows, short', rows(9), false],
  ['shortPage', 'no list', 'broken', false],
])('%s: %s', (endsAt, _, data, more) => {
  // A failed result gives undefined here, which is neither true nor false, so a payload that makes
  // the reading throw can't pass as a last page.
  expect(secondPage(endsAt, data)?.more).toBe(more)
})

test('what the payload leaves out is read from the envelope', () => {
  expect(secondPage('lastPage', rows(10), { last_page: 3, total: 25 })).toMatchObject({ more: true, total: 25 })
  // The payload's 2 is found before the envelope's 3, so page 2 is the last.
  expect(secondPage('lastPage', { data: rows(10), last_page: 2 }, { last_page: 3 })?.more).toBe(false)
})

test('a total of 0 is a total, unless another name holds more', () => {
  expect(secondPage('lastPage', { data: rows(2), total: 0, data_count: 12 })?.total).toBe(12)
  expect(secondPage('lastPage', { data: rows(2), total: 0 })?.total).toBe(0)
  expect(secondPage('lastPage', { data: rows(2) })?.total).toBeUndefined()
})

// Ten rows came and one is kept. Were the kept ones counted, 1 < 10 would end the list too early.
// `toEqual` overlooks the undefined `total`.
test('rows that the reader drops make no page short', () => {
  const nested = JSON.stringify({ code: 1, data: { data: rows(10) } })
  expect(secondPage('shortPage', nested, {}, (row) => (row === 3 ? row : undefined))).toEqual({ rows: [3], more: true })
})
