// The page and the stand-in each work an order out for themselves, and must agree to the yen.

import { expect, test } from 'vitest'
import { groupCheckout } from '../src/areas/groups/checkout/groupCheckout'
import { extractPointsConfig } from '../src/areas/order/checkout/pointsConfig'
import { type QuoteReaders, readCheckoutLine, readQuote } from '../src/areas/order/checkout/quote'
import { buildShopSubmissions } from '../src/areas/order/checkout/submission'
import { useOrderAmounts } from '../src/areas/order/checkout/useOrderAmounts'
import { orderPath } from '../src/areas/order/orderStates'
import { signRequest } from '../src/lib/signature'
import type { OrderType } from '../src/links/order'
import { api } from './api'
import { userOf, users } from './data/account/users'
import { teams } from './data/groups/teams'
import { coupons, receivedCoupons } from './data/mall/coupons'
import { catalogue } from './data/mall/goods'
import { payOrder } from './data/order/orderSteps'
import { orders } from './data/order/orders'
import dev from './routes/common/dev'
import checkout from './routes/order/checkout'
import refundShopSide from './routes/pay/refundShopSide'
import refunds from './routes/pay/refunds'
import { worldOf } from './world'

/**
 * The numbered file names only serve the error messages of `api`.
 */
const server = api(
  [dev, checkout, refunds, refundShopSide].map((table, i) => ({ file: `${i}.ts`, table })),
  'seed',
)

/** Linh in a fresh world, with every coupon and plenty of points. */
async function buyer() {
  // Both start empty and are filled on the way: the cookie by the first answer, the token by the
  // sign-in. `post` spreads this object at each call, so later calls carry them.
  const headers = { 'Content-Type': 'application/json', cookie: '', token: '' }
  async function post(path: string, data: object) {
    const Sign = signRequest(path, data, 'seed')
    const init = { method: 'POST', headers: { ...headers, Sign }, body: JSON.stringify(data) }
    const answer = await server.request(`http://x.test${path}`, init)
    // `||=` holds on to the first cookie, and with it the world in which this buyer signed in.
    headers.cookie ||= answer.headers.get('Set-Cookie')?.split(';')[0] ?? ''
    const envelope = await answer.json()
    // Refusals come with HTTP 200, so the envelope's code decides. Throwing its `msg` lets tests
    // match the reason with `rejects.toThrow`.
    if (envelope.code !== 1) throw new Error(envelope.msg)
    return envelope.data
  }
  const { token, userinfo } = await post('/dev/signIn', { username: 'linh' })
  headers.token = token
  // The same world that the server works on, so tests can read and change its orders, groups and
  // points directly.
  const world = worldOf(headers.cookie.split('=')[1])
  for (const user of users(world)) user.score = 9000
  // Each received coupon takes the id of the coupon itself, so the tables below can name coupons
  // by one number.
  const held = coupons(world).map((coupon) => ({ id: coupon.id, userId: userinfo.id, coupon, used: false }))
  receivedCoupons(world).unshift(...held)
  return { world, post }
}

type Buyer = Awaited<ReturnType<typeof buyer>>
type Kind = QuoteReaders & { type: OrderType }

/**
 * `counts` goes from product id to number of pieces, and the first variant of each product is
 * taken. The world is new each time, so no case sees the stock or points that another has used.
 */
async function prepare(counts: Record<number, number>, method = 1, couponIds: number[] = [], points = 0) {
  const { world, post } = await buyer()
  const data = catalogue(world)
    .filter(({ id, kind }) => kind === 'goods' && counts[id])
    .map(({ id, skus }) => ({ goods_id: id, sku_id: skus[0].id, number: counts[id] }))
  return checkOut({ world, post }, goodsKind, data, method, couponIds, points)
}

const goodsKind: Kind = { type: 'goods', readLine: readCheckoutLine, readPoints: (row) => extractPointsConfig(row, 0) }

/**
 * Goes the way of the page: fetch a quote, work out the amounts, build the lists to submit. The
 * order itself waits for `place()`, so a test can look at the amounts first, or hold two quotes at
 * once.
 */
async function checkOut(
  { world, post }: Buyer,
  kind: Kind,
  data: object[],
  method = 1,
  couponIds: number[] = [],
  points = 0,
) {
  const quote = readQuote(
    await post(orderPath(kind.type, 'getOrderGoodsList'), { data, delivery_method: method }),
    kind,
  )
  if (!quote) throw new Error('No quote')
  const amounts = useOrderAmounts(() => quote)
  amounts.applyPoints(points)
  // A coupon is applied in whichever shop offers it. An id that no shop offers is passed over
  // silently, so callers have to check that it was used.
  for (const shop of quote.shops)
    for (const coupon of shop.coupons) if (couponIds.includes(Number(coupon.id))) amounts.onCoupons(shop, coupon)
  const pickupOf = () => ({ point: undefined, slot: undefined, homeDelivery: false })
  const lists = buildShopSubmissions({ ...quote, pickupOf }, amounts, () => '')
  const order = { lists, address_id: quote.address?.id }
  return {
    world,
    quote,
    amounts,
    lists,
    place: () => post(orderPath(kind.type, 'addOrder'), { order, token: quote.token }),
  }
}

// biome-ignore format: a table
test.each<[string, counts: Record<number, number>, method: number, couponIds: number[], points: number]>([
  ['freight alone', { 106: 1 }, 1, [], 0],
  ['an amount off, and points', { 106: 1 }, 1, [1], 640],
  ['free freight, and points', { 106: 1 }, 1, [2], 333],
  ['free freight where there is none', { 106: 1 }, 3, [2], 0],
  ['a rate per hundred', { 106: 1, 108: 1 }, 1, [3], 101],
  ['a member’s rate per ten', { 102: 1, 103: 3 }, 1, [5], 7],
  ['a member’s amount off', { 104: 1 }, 1, [6], 1280],
  ['all the points that fit after a coupon', { 103: 1 }, 1, [4], 9000],
  ['two shops with a coupon each', { 106: 2, 102: 1 }, 1, [3, 4], 500],
  ['more points than the first shop takes', { 106: 1, 103: 1 }, 1, [1, 4], 9000],
  ['special-points goods', { 109: 1 }, 1, [], 0],
])('%s', async (_, counts, method, couponIds, points) => {
  const { world, amounts, lists, place } = await prepare(counts, method, couponIds, points)
  // Guards the sums below: if a coupon were not taken, both sides might still agree and the case
  // would prove nothing about it.
  expect(lists.map(({ coupon_id }) => coupon_id).filter(Boolean)).toHaveLength(couponIds.length)
  const made = (await place()).list.length
  // New orders stand at the front, so the first `made` are the ones just placed, and the sample
  // orders behind them stay out of the sum.
  const placed = orders(world).slice(0, made)
  expect(placed.reduce((sum, { price }) => sum + price, 0)).toBe(amounts.payableAmount)
  // Compared with the points that the page applied, not with those asked for: a case may ask for
  // 9000 where fewer fit.
  expect(placed.reduce((sum, order) => sum + order.points, 0)).toBe(amounts.appliedPoints)
})

test('a quote makes one order', async () => {
  const { place } = await prepare({ 101: 1 })
  // The first order uses up the quote's token, so sending the same one again must fail.
  await place()
  await expect(place()).rejects.toThrow()
})

test('special-points goods are not quoted with others', async () => {
  // The refusal comes with the quote already; `prepare` places no order.
  await expect(prepare({ 101: 1, 110: 1 })).rejects.toThrow('特殊积分商品请单独下单')
})

/**
 * A variant's id follows from the deal's: 31 has 3101. `changes` come last and replace the
 * defaults, under which no existing group is joined and no tier chosen.
 */
const dealLine = (goods_id: number, changes = {}) => [
  { goods_id, sku_id: goods_id * 100 + 1, number: 1, groups_id: 0, ladder_id: null, type: 'group', ...changes },
]

// biome-ignore format: a table
test.each<[string, id: number, line: object, unitPrice: number, couponIds: number[], points: number]>([
  ['the group price', 31, { number: 2 }, 1150, [9], 120],
  ['a tier, rounded before it is multiplied', 48, { ladder_id: 22, number: 3 }, 1862, [3], 333],
  ['the tier of the group that is joined', 48, { groups_id: 803, ladder_id: 21 }, 1599, [1], 9000],
  ['bought alone', 48, { type: 'alone' }, 2680, [2], 0],
  ['a deal with the id of a product', 121, {}, 3600, [], 0],
])('group deal: %s', async (_, id, line, unitPrice, couponIds, points) => {
  const { world, quote, amounts, place } = await checkOut(await buyer(), groupCheckout, dealLine(id, line), 1, couponIds, points)
  await place()
  const [{ price, lines, discount }] = orders(world)
  // Page and order must agree on the price of one piece, not just on the total. For the tier at
  // 1862, three pieces come to 5586 before any discount.
  expect([quote.shops[0].products[0].price, lines[0].price]).toEqual([unitPrice, unitPrice])
  expect(discount > 0).toBe(couponIds.length > 0)
  expect(price).toBe(amounts.payableAmount)
})

test.each([
  ['a formed group', dealLine(32, { groups_id: 805 }), '満員'],
  ['a group that has run out', dealLine(32, { groups_id: 806 }), '終了'],
  ['a second seat', dealLine(33, { groups_id: 807 }), '参加済み'],
  ['a ladder without a tier', dealLine(48), '人数'],
  ['alone what is sold to groups', dealLine(49, { type: 'alone' }), '単独'],
  ['more than the limit', dealLine(50, { number: 2 }), '1点まで'],
])('no quote for %s', async (_, data, reason) => {
  // These fail while the quote is fetched, since `place` is not called.
  await expect(checkOut(await buyer(), groupCheckout, data)).rejects.toThrow(reason)
})

test('only a paid order takes a seat, and the last seat is sold once', async () => {
  const linh = await buyer()
  const lastSeat = () => checkOut(linh, groupCheckout, dealLine(31, { groups_id: 802 }))
  // Both quotes are taken while the seat is still free, each with a token of its own, so what
  // stops the second order is the group and not a used token.
  const [first, second] = [await lastSeat(), await lastSeat()]
  await first.place()
  const [order] = orders(linh.world)
  // Placing the order has not added a member; only the payment below does.
  expect(teams(linh.world)[1].members).toHaveLength(2)
  payOrder(linh.world, order)
  expect(order.phase).toBe('toShip')
  await expect(second.place()).rejects.toThrow('満員')
})

// In the first case all three units are refunded one by one. In the second, two are asked for, and
// the group's time ends once the first has been paid back.
test.each([
  ['every unit is refunded', 3, 3],
  ['its group runs out between two refunds', 2, 1],
])('an order closes when %s, and all that it held comes back once', async (_, units, groupEndsAfter) => {
  const linh = await buyer()
  const { place } = await checkOut(linh, groupCheckout, dealLine(31, { number: 3 }), 1, [9], 100)
  await place()
  const [order] = orders(linh.world)
  const [line] = order.lines
  // The three things an order holds on to: the buyer's points, the stock of the variant, and the
  // coupon.
  const held = () => [userOf(linh.world, order.userId)?.score, line.sku.stock, order.coupon?.used]
  payOrder(linh.world, order)
  // 100 of the 9000 points are spent, and 70 pieces are left of 73.
  expect(held()).toEqual([8900, 70, true])

  const items = [{ order_goods_id: line.id, quantity: 1 }]
  const request = { order_id: order.id, order_type: 'groups', items, type: 0, expressType: 0, reason: 0, money: 1 }
  const ids = []
  for (let unit = 0; unit < units; unit++) ids.push(await linh.post('/kobanest/refund/addApply', request))
  // All requests are agreed to before the first money goes back, so the loop below varies only the
  // moment when the group ends.
  for (const id of ids) await linh.post('/dev/refund', { id, action: 'agree' })
  for (const [done, id] of ids.entries()) {
    // `done` counts the refunds that came before this one. With 3 the condition is never met, as
    // `done` stops at 2; with 1 the end falls just before the second refund.
    if (done === groupEndsAfter && line.group?.team) line.group.team.endsAt = 0
    await linh.post('/dev/refund', { id, action: 'refundSucceeds' })
  }
  expect(orders(linh.world)[0].phase).toBe('closed')
  // Stock is back at 73 in the second case too, where only two units were refunded, so closing the
  // order returns the third. Giving anything back twice would overshoot these numbers.
  expect(held()).toEqual([9000, 73, false])
})
