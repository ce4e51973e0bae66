// The page and the stand-in each work an order out for themselves, and must agree to the yen.

import { expect, test } from 'vitest'
import { extractPointsConfig } from '../src/areas/order/checkout/pointsConfig'
import { readCheckoutLine, readQuote } from '../src/areas/order/checkout/quote'
import { buildShopSubmissions } from '../src/areas/order/checkout/submission'
import { useOrderAmounts } from '../src/areas/order/checkout/useOrderAmounts'
import { signRequest } from '../src/lib/signature'
import { api } from './api'
import { users } from './data/account/users'
import { coupons, receivedCoupons } from './data/mall/coupons'
import { catalogue } from './data/mall/goods'
import { orders } from './data/order/orders'
import dev from './routes/common/dev'
import checkout from './routes/order/checkout'
import { worldOf } from './world'

const server = api(
  [dev, checkout].map((table, i) => ({ file: `${i}.ts`, table })),
  'seed',
)

/** Linh in a fresh world, with every coupon and plenty of points. */
async function buyer() {
  const headers = { 'Content-Type': 'application/json', cookie: '', token: '' }
  async function post(path: string, data: object) {
    const Sign = signRequest(path, data, 'seed')
    const init = { method: 'POST', headers: { ...headers, Sign }, body: JSON.stringify(data) }
    const answer = await server.request(`http://x.test${path}`, init)
    headers.cookie ||= answer.headers.get('Set-Cookie')?.split(';')[0] ?? ''
    const envelope = await answer.json()
    if (envelope.code !== 1) throw new Error(envelope.msg)
    return envelope.data
  }
  const { token, userinfo } = await post('/dev/signIn', { username: 'linh' })
  headers.token = token
  const world = worldOf(headers.cookie.split('=')[1])
  for (const user of users(world)) user.score = 9000
  const held = coupons(world).map((coupon) => ({ id: coupon.id, userId: userinfo.id, coupon, used: false }))
  receivedCoupons(world).unshift(...held)
  return { world, post }
}

async function prepare(counts: Record<number, number>, method = 1, couponIds: number[] = [], points = 0) {
  const { world, post } = await buyer()
  const data = catalogue(world)
    .filter(({ id, kind }) => kind === 'goods' && counts[id])
    .map(({ id, skus }) => ({ goods_id: id, sku_id: skus[0].id, number: counts[id] }))
  const answer = await post('/kobanest/order/getOrderGoodsList', { data, delivery_method: method })
  const quote = readQuote(answer, { readLine: readCheckoutLine, readPoints: (row) => extractPointsConfig(row, 0) })
  if (!quote) throw new Error('No quote')
  const amounts = useOrderAmounts(() => quote)
  amounts.applyPoints(points)
  for (const shop of quote.shops)
    for (const coupon of shop.coupons) if (couponIds.includes(Number(coupon.id))) amounts.onCoupons(shop, coupon)
  const pickupOf = () => ({ point: undefined, slot: undefined, homeDelivery: false })
  const lists = buildShopSubmissions({ ...quote, data: quote, isScheduled: false, pickupOf }, amounts, () => '')
  const order = { lists, address_id: quote.address?.id }
  return { world, amounts, lists, place: () => post('/kobanest/order/addOrder', { order, token: quote.token }) }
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
  expect(lists.map(({ coupon_id }) => coupon_id).filter(Boolean)).toHaveLength(couponIds.length)
  const made = (await place()).list.length
  const placed = orders(world).slice(0, made)
  expect(placed.reduce((sum, { price }) => sum + price, 0)).toBe(amounts.payableAmount)
  expect(placed.reduce((sum, order) => sum + order.points, 0)).toBe(amounts.appliedPoints)
})

test('a quote makes one order', async () => {
  const { place } = await prepare({ 101: 1 })
  await place()
  await expect(place()).rejects.toThrow()
})

test('special-points goods are not quoted with others', async () => {
  await expect(prepare({ 101: 1, 110: 1 })).rejects.toThrow('特殊积分商品请单独下单')
})
