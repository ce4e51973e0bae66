/*
 * Checks the readers of favourites, followed shops and visits against rows in the different shapes
 * that servers send, together with the helpers for follow answers and fan counts. Expected objects
 * name just the fields that a case is about, as `toMatchObject` ignores the rest.
 */
import { expect, it } from 'vitest'
import { parseFollowStateFromBody } from '@/areas/mall/shops/shopFollow'
import { movedCount } from '@/lib/movedCount'
import { formatFans, readCollectedProduct, readCollectedShop } from './collectRows'
import { readFollowedShop } from './followedShop'
import { groupByDay, readFootprint } from './footprints'

it.each([
  [
    { id: 9, goods_id: 4, product: { name: 'Tea', min_price: '1000-2000' } },
    { id: '4', title: 'Tea', priceText: '1,000-2,000', oldPrice: '' },
  ],
  [
    { id: 1, price: 0, original_price: 500, images: ['a.png'] },
    { priceText: '0', oldPrice: '500', image: 'a.png' },
  ],
  [
    { id: 1, market_price: 500, activity_id: 3 },
    { priceText: '', oldPrice: '', groupsId: '3' },
  ],
  [{ goods: { id: 1, status: 'Deleted' } }, { isInvalid: true }],
  [{ state: -1, goods: { id: 1 } }, { isInvalid: true }],
  [{ id: 1, status: '1', goods_status: 'off' }, { isInvalid: false }],
  [{ id: 1, is_invalid: '0' }, { isInvalid: false }],
])('reads the favourite %j', (row, product) => expect(readCollectedProduct(row)).toMatchObject(product))

it.each([
  [
    { shop: { id: 2, fans: '007', is_self: '1' }, find_user: { user_id: 5, follow: 'true' } },
    { id: '2', fans: 7, isSelf: true, shopUserId: '5', isFollowed: true },
  ],
  [
    { name: 'Tea', followers: '1.2万', isFollow: null, follow: 1 },
    { fans: '1.2万', isFollowed: false },
  ],
])('reads the kept shop %j', (row, shop) => expect(readCollectedShop(row)).toMatchObject(shop))

// The number 7 is no record and so yields neither an id nor a name.
it('drops rows that name nothing', () =>
  expect([readCollectedProduct({ price: 1 }), readCollectedShop(7)]).toEqual([undefined, undefined]))

it('counts fans in ten thousands only where people do', () =>
  expect([formatFans(12_301, 'ja-JP'), formatFans(10_000, 'zh-CN'), formatFans(12_301, 'en-US')]).toEqual([
    '1.2万',
    '1万',
    '12,301',
  ]))

// The shop's own flag beats its state, and state 3 lies beyond the three kinds (0 to 2). A row
// without isFollow counts as followed; only the number 0 says otherwise.
it.each([
  [{ shop: { isself: 1, state: 2 } }, 'direct', true],
  [{ isFollow: 0, shop: { state: 0 } }, 'personal', false],
  [{ shop: { state: 3 } }, undefined, true],
])('reads the followed shop %j', (row, kind, followed) =>
  expect(readFollowedShop(row)).toMatchObject({ kind, followed }),
)

// Undefined means that the answer doesn't tell the state, which is not the same as false.
it.each([
  ['1', true],
  [0, false],
  [{ is_follow: '0' }, false],
  [{ data: 1 }, true],
  [{ fans: 3 }, undefined],
  [null, undefined],
])('the follow response %j says %s', (data, state) => expect(parseFollowStateFromBody(data)).toBe(state))

// The arguments are the count, the state before and the state after.
it('moves a count only with a change, and not below 0', () =>
  expect([movedCount(3, false, true), movedCount(3, true, true), movedCount(0, true, false)]).toEqual([4, 3, 0]))

it('parts visits at local midnight, and joins those of a day', () => {
  // Built from local date parts, so the test holds in any time zone. Month 2 is March, and
  // createtime is in seconds.
  const midnight = new Date(2026, 2, 7).getTime() / 1000
  const visits = [30, -30, 10].flatMap(
    (after, i) => readFootprint({ goods_id: i + 1, createtime: String(midnight + after) }) ?? [],
  )
  // Visits 1 and 3 fall 30 and 10 seconds after midnight and visit 2 falls 30 seconds before it.
  // The later day stands first because its visit was met first.
  expect(groupByDay(visits).map((day) => day.visits.map(({ goodsId }) => goodsId))).toEqual([['1', '3'], ['2']])
})
