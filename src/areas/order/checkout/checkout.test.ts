/*
 * Checks the checkout's calculations without mounting a page: reading a quote, coupon prices,
 * points, pickup choices and pickup texts. Most cases build a small server quote with quoteOf, so
 * that it passes through the real readers before useOrderAmounts or the pickup functions get it.
 */
import { describe, expect, test } from 'vitest'
import { shallowRef } from 'vue'
import { readCoupon } from '@/areas/mall/coupons/coupon'
import { buildOrderAmounts } from './amounts'
import { syncScheduledPickupSelections } from './pickupChoice'
import { formatPickupInfoText } from './pickupInfoText'
import { buildOrderListUseScores, getPointOptions } from './points'
import { extractPointsConfig } from './pointsConfig'
import { type CheckoutQuote, parseOptionData, readCheckoutLine, readQuote } from './quote'
import { useOrderAmounts } from './useOrderAmounts'

/**
 * The 77 is the user's score, which becomes the balance only where a quote names none.
 */
const readers = { readLine: readCheckoutLine, readPoints: (quote: object) => extractPointsConfig({ ...quote }, 77) }
/**
 * Fields of `shop` go into the only shop, with id 1; `order` goes into orderData and `rest` beside
 * it.
 */
const quoteOf = (shop: object, rest: object = {}, order: object = {}) =>
  readQuote({ orderData: { lists: [{ shop_id: 1, ...shop }], ...order }, ...rest }, readers) as CheckoutQuote

test('the goods lines may be encoded twice, and must not be empty', () => {
  const once = encodeURIComponent('[{"goods_id":1}]')
  const twice = encodeURIComponent(once)
  for (const text of [once, twice]) expect(parseOptionData(text)).toEqual([{ goods_id: 1 }])
  // A third encoding is one more than gets undone. "0" is valid JSON, but a falsy value counts as
  // no lines.
  for (const text of [encodeURIComponent(twice), '[]', '{', '0', '']) expect(parseOptionData(text)).toBeUndefined()
})

test.each([
  ['US8/US10, 25cm', ['US8', 'US10', '25cm']],
  ['44K/44Oz，TA==', ['44K/44Oz', 'TA==']],
  [{ size: 'US10' }, ['US10']],
])('the options %j of a line', (difference, specs) => {
  expect(readCheckoutLine({ sku: { difference } }).specs).toEqual(specs)
})

test('delivery methods keep the server’s order, and the first stands in for one that is not offered', () => {
  // The second 3 is dropped as a duplicate and 5 is not kept as a method. As 2 is not offered, the
  // first method, 3, takes its place.
  const quote = quoteOf({}, {}, { delivery_methods: '3, 1,3,5', delivery_method: 2 })
  expect(quote).toMatchObject({ deliveryMethods: [3, 1], deliveryMethod: 3 })
})

// The reduction would give 3000 + 500 - 5000, which is raised to 1. The discount covers the goods
// alone: 3000 × 0.85 = 2550, plus 500 freight. A vip coupon takes its effect from usertype, and
// without one it changes nothing here.
test.each([
  [{ type: 'reduction', price: 5000 }, 500, 1],
  [{ type: 'discount', discount: 85 }, 500, 3050],
  [{ type: 'vip', usertype: 'discount', discount: 8.5 }, 500, 3050],
  [{ type: 'shipping' }, 0, 3000],
  [{ type: 'vip', price: 100 }, 500, 3500],
])('the coupon %j leaves freight of %i and %i to pay', (coupon, freightPrice, subPrice) => {
  expect(buildOrderAmounts({ orderPrice: 3000, freight: 500 }, readCoupon(coupon))).toEqual({ freightPrice, subPrice })
})

describe('points', () => {
  function amountsWith(score: number, score_ratio: number, shop = {}) {
    const settings = { score, scoreConfig: { score_ratio, min_cash_pay: 50 } }
    // The total is worked out as 300 + 50 = 350; the quote's sub_price has no part in it.
    const prices = { order_price: 300, freight: { price: 50 }, sub_price: 999 }
    const quote = quoteOf({ ...prices, ...shop }, settings, { statis: { allsub: 350 } })
    return { shop: quote.shops[0], amounts: useOrderAmounts(() => quote) }
  }

  // At most 350 - 50 = 300 yen can be paid with points, so a balance of 9000 at rate 10 is cut to
  // 3000. Shares are rounded down: a quarter of 125 is 31, worth 3.1 and so 3 yen. A quarter of 3
  // is 0 and is left out.
  test.each([
    [2000, 10, ['500: 50', '1000: 100', '2000: 200']],
    [9000, 10, ['750: 75', '1500: 150', '3000: 300']],
    [125, 10, ['31: 3', '62: 6', '125: 13']],
    [3, 100, ['1: 0', '3: 0']],
    [99, 200, ['24: 0', '49: 0', '99: 1']],
  ])('a balance of %i at rate %i offers %j', (balance, rate, options) => {
    const { amounts } = amountsWith(balance, rate)
    expect(getPointOptions(amounts.pointsMaxUsable).map((one) => `${one}: ${amounts.moneyOf(one)}`)).toEqual(options)
  })

  // After a coupon of 200, 150 yen remain, of which 100 can be paid with 1000 points. After one of
  // 310 only 40 remain, less than the 50 due in money, so no points apply.
  test.each([
    [200, { appliedPoints: 1000, payableAmount: 50, isPayableBelowMinimum: false }],
    [310, { appliedPoints: 0, payableAmount: 40, isPayableBelowMinimum: true }],
  ])('a coupon of %i lowers the applied points', (price, expected) => {
    const { shop, amounts } = amountsWith(2000, 10)
    amounts.applyPoints('2,000')
    amounts.onCoupons(shop, readCoupon({ type: 'reduction', price }))
    expect(amounts).toMatchObject(expected)
  })

  test('special-points goods fix the points and take no coupon', () => {
    const terms = { special_score_cash: { enabled: 1, score_required: 2000 }, coupon: [{ id: 1 }] }
    const { shop, amounts } = amountsWith(1500, 10, terms)
    amounts.applyPoints(0)
    // The 0 asked for is ignored: 2000 points at rate 10 are worth 200, and 350 - 200 leaves 150.
    // The balance of 1500 is 500 short.
    expect(amounts).toMatchObject({
      appliedPoints: 2000,
      payableAmount: 150,
      specialScoreCashInfo: { missingScore: 500 },
    })
    expect(shop.coupons).toEqual([])
  })

  test('a coupon that has gone is not asked for where special-points goods take none', () => {
    const quote = shallowRef(quoteOf({ coupon: [{ id: 1, state: 1 }] }))
    const amounts = useOrderAmounts(
      () => quote.value,
      () => true,
    )
    const asksAgain = () => quote.value.shops.some(amounts.isCouponGone)
    amounts.onCoupons(quote.value.shops[0], quote.value.shops[0].coupons[0])
    // The chosen coupon is missing from this quote and the goods could still take one, so it
    // counts as gone.
    quote.value = quoteOf({})
    expect(asksAgain()).toBe(true)
    quote.value = quoteOf({ special_score_cash: { enabled: 1, score_required: 20 } })
    expect(asksAgain()).toBe(false)
  })

  test('settings that the quote lacks come from its shops, then from the user', () => {
    const lists = [
      { maxUseScore: 300, useScore: 10, pointRate: '' },
      { score_max_usable: '200', pointRate: 5 },
    ]
    const settings = extractPointsConfig({ orderData: { lists } }, 77)
    // The empty pointRate of the first shop is passed over for the 5 of the second, while the
    // shops' limits add up: 300 + 200.
    expect(settings).toEqual({ balance: 77, rate: 5, maxLimit: 500, minCashPay: 0, used: 10 })
  })

  test('are shared out by each shop’s preference, then by its limit', () => {
    expect(buildOrderListUseScores([{ pointsUsed: 0, scoreLimit: 300 }, { pointsUsed: 0 }], 1000)).toEqual([300, 700])
    // The second shop gets its 400 first, then the first shop takes the 600 that are left.
    expect(buildOrderListUseScores([{ pointsUsed: 0 }, { pointsUsed: 400 }], 1000)).toEqual([600, 400])
  })
})

describe('the pickup choice after a quote', () => {
  const slot = (id: number, remaining = 3) => ({
    id,
    capacity: 5,
    remaining,
    home_delivery_enabled: 1,
    home_delivery_fee: 0,
  })
  const scheduled_pickup_options = [
    { id: 1, slots: [slot(11), slot(12)] },
    { id: 2, slots: [slot(21, 0), slot(22)] },
  ]
  const choose = (shared: number[], before = {}, pickup_home_delivery = 0) => {
    const { shops } = quoteOf({ scheduled_pickup_options, pickup_home_delivery })
    return syncScheduledPickupSelections(shops, before, { pointId: shared[0], slotId: shared[1] })[1]
  }

  // A point id of 0 matches whichever point has the slot. Slot 21 is full, which leaves 22 as the
  // only open one of point 2. With two points on offer, neither is chosen unless something shared
  // names it.
  test.each([
    ['nothing shared', [0, 0], undefined],
    ['a shared slot without its point', [0, 12], { pointId: 1, slotId: 12 }],
    ['a shared slot that is full', [2, 21], { pointId: 2, slotId: 22 }],
    ['a slot of another point', [2, 12], undefined],
  ])('%s', (_, shared, expected) => {
    expect(choose(shared)).toEqual(expected && { ...expected, homeDelivery: false })
  })

  test('the buyer’s own choice stays, its home delivery only when quoted', () => {
    const own = { pointId: 1, slotId: 11, homeDelivery: true }
    // The shared point 2 and slot 22 don't displace a choice that is still offered.
    expect(choose([2, 22], { 1: own }, 1)).toEqual(own)
    expect(choose([2, 22], { 1: own })).toEqual({ ...own, homeDelivery: false })
  })
})

// Korean has no phrase table, and this text is not one of the whole sentences, so it stays as it
// is.
test.each([
  ['en', '小倉駅前；門司駅前', 'near Kokura Station; near Moji Station'],
  ['zh-cn', '小倉駅前', '小仓站前'],
  ['ko', '小倉駅前', '小倉駅前'],
] as const)('a pickup place in %s', (lang, text, expected) => {
  expect(formatPickupInfoText(text, lang)).toBe(expected)
})
