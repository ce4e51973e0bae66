import { expect, test } from 'vitest'
import { goodsKey } from '@/areas/mall/goods/goodsRow'
import { readHistory, setHistory } from '@/areas/mall/screens/search/searchWords'
import { buildTabProductParams } from '@/areas/mall/screens/shop/shopTabs'
import { useUserStore } from '@/stores/user'
import { fakeNetwork } from '../../../../tests/fakeNetwork'
import { decodeRouteText, readCategoryFilter } from './listQuery'
import { type MergedListQuery, type MergeRules, useMergedProductList } from './mergedList'
import { BY_WEIGHT, type ProductOrder } from './productList'
import { tabClick } from './sortTabs'

type Rows = Record<string, object[] | undefined>

/** A back-end with these rows, ten to a page. A kind without rows can't be reached. */
function listOf(rows: Rows, query: MergedListQuery = { type: 'all' }, rules?: MergeRules) {
  const calls = fakeNetwork(({ body }) => {
    const all = rows[String(body.type)]
    const page = Number(body.page)
    return (
      all && { code: 1, data: { data: all.slice(page * 10 - 10, page * 10), last_page: Math.ceil(all.length / 10) } }
    )
  })
  const list = useMergedProductList(() => query, rules)
  return { list, calls, asked: () => calls.map(({ body }) => `${body.type} ${body.page}`) }
}

const numbered = (count: number) => Array.from({ length: count }, (_, i) => ({ id: count - i }))

test.each([
  [{}, ['goods-1', 'groups-1', 'groups-2', 'goods-2']],
  [{ sort: 'price', order: 'asc' }, ['goods-2', 'groups-2', 'goods-1', 'groups-1']],
  [{ sort: 'sales', order: 'desc' }, ['goods-2', 'groups-2', 'goods-1', 'groups-1']],
] as const)('merged by %j, then by id, products first', async (order, keys) => {
  const goods = [
    { id: 1, weigh: 5, price: '900.00' },
    { id: 2, weigh: 3, price: '80.00' },
  ]
  const { list } = listOf({ goods, groups: [goods[0], { ...goods[1], weigh: 4 }] }, { type: 'all', ...order })
  await list.restart()
  expect(list.rows.map(goodsKey)).toEqual(keys)
})

test('a shop’s home shows ten at a time, and asks only for kinds that go on', async () => {
  const rows = { goods: numbered(12), groups: numbered(9) }
  const { list, calls, asked } = listOf(rows, buildTabProductParams('6', 'recommend'), { stepSize: 10 })
  for (const shown of [10, 20, 21]) {
    await list.loadMore()
    expect(list.rows).toHaveLength(shown)
  }
  expect([list.state, ...asked()]).toEqual(['complete', 'goods 1', 'groups 1', 'goods 2'])
  expect(calls[0].body).toEqual({
    filter: '{"shop_id":6,"flag":"index"}',
    op: '{"flag":"FIND_IN_SET"}',
    type: 'goods',
    page: '1',
    list_rows: '10',
    shop_all_regions: '1',
    lang: 'en',
  })
})

test('the page of a kind that failed comes with the next step', async () => {
  const rows: Rows = { goods: numbered(12) }
  const { list, asked } = listOf(rows)
  await list.restart()
  expect([list.state, list.rows.length]).toEqual(['idle', 10])
  rows.groups = numbered(3)
  await list.loadMore()
  expect([list.state, list.rows.length, ...asked().slice(2)]).toEqual(['complete', 15, 'goods 2', 'groups 1'])
})

test('a list that needs both kinds fails with either', async () => {
  const { list } = listOf({ goods: numbered(3) }, { type: 'all' }, { needsBoth: true })
  await list.restart()
  expect([list.state, list.rows]).toEqual(['failed', []])
})

test.each([
  [{ data: [{ id: 1 }], current_page: 2, last_page: 9 }, 'complete'],
  [{ total: 3 }, 'failed'],
])('the response %j leaves no rows, and the list %s', async (data, state) => {
  fakeNetwork(() => ({ code: 1, data }))
  const list = useMergedProductList(() => ({}), { needsRows: true })
  await list.restart()
  expect([list.state, list.rows]).toEqual([state, []])
})

test.each([
  ['mall', ['price', 'price', 'price', 'sales', 'sales', 'createtime'], 'desc asc desc desc desc desc'],
  ['shop', ['price', 'price', 'sales', 'sales', 'createtime'], 'asc desc desc - desc'],
] as const)('tabs of the %s', (place, taps, orders) => {
  let now: ProductOrder = BY_WEIGHT
  const seen = taps.map((sort) => {
    const next = tabClick(place, now, sort)
    now = next ?? now
    return next?.order ?? '-'
  })
  expect(seen.join(' ')).toBe(orders)
})

test('values of a link may be plain, or encoded once or twice', () => {
  expect([' 茶 ', '%E8%8C%B6', '%25E8%258C%25B6', '100%'].map(decodeRouteText)).toEqual(['茶', '茶', '茶', '100%'])
  const data = '{"category_id":3}'
  const category = [{ field: 'category_id', value: 3, op: 'in' }]
  expect([data, encodeURIComponent(data), '{'].map((data) => readCategoryFilter({ data }))).toEqual([
    category,
    category,
    [],
  ])
  expect(readCategoryFilter({ data, search: 'tea' })).toEqual([])
})

test('a word that is searched again moves to the front of the history', () => {
  for (const word of ['tea', 'Tea', 'rice', 'tea']) setHistory(word)
  expect(JSON.parse(localStorage['search:history'])).toEqual(['tea', 'rice', 'Tea'].map((keywords) => ({ keywords })))
})

test('each account keeps its searches to itself', () => {
  const user = useUserStore()
  for (const [id, word] of ['tea', 'rice', 'tea'].entries()) {
    user.id = id
    setHistory(word)
  }
  expect(readHistory().map(({ keywords }) => keywords)).toEqual(['tea'])
  user.id = 1
  expect(readHistory().map(({ keywords }) => keywords)).toEqual(['rice'])
})
