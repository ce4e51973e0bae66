/*
 * Drives `useCheckout` in a mounted page against a faked server and checks which orders are sent,
 * above all after a refusal. `openCheckout` answers from a mutable `offer`, so a test changes that
 * object and the next request reads the new values. Orders are refused by default, and a second
 * `pay` then shows which choices outlasted the renewed quote. The helpers wait for `settled`
 * between steps, because a quote must be loaded before the next choice or order counts.
 */
import { expect, test, vi } from 'vitest'
import { extractPointsConfig } from '@/areas/order/checkout/pointsConfig'
import { readCheckoutLine } from '@/areas/order/checkout/quote'
import { usePage } from '@/platform/pages'
import { useUserStore } from '@/stores/user'
import { fakeNetwork } from '../../../../tests/fakeNetwork'
import { mountInPage } from '../../../../tests/mountInPage'
import { type Checkout, useCheckout } from './useCheckout'

/**
 * Four places are left by default, so a slot can be booked unless a test passes `remaining: 0`.
 */
const slot = (id: number, fields = {}) => ({ id, capacity: 9, remaining: 4, min_paid_amount: 1, ...fields })
const special = { payment_rule_type: 'special_score_cash', special_realname_required: 1 }
const homeDelivery = { home_delivery_enabled: 1, home_delivery_fee: 300 }

/** What the server offers, as the test changes it between the order and the next quote. */
const offer = () => ({
  methods: '1,4',
  address: 2,
  slots: [slot(51, homeDelivery), slot(52, homeDelivery), slot(53)],
  coupons: [{ id: 71, type: 'reduction', price: 200, state: true }] as object[],
  points: 600,
  leastCash: 0,
  /** The call that gets no answer. */
  broken: '',
  remarks: 'first',
  refuses: true,
  /** Answers the question whether the buyer is verified. */
  verify: undefined as Promise<void> | undefined,
})

/**
 * Mounts a checkout for one product and returns once the first quote has loaded. It keeps the
 * reference to `server` and not a copy, which is what lets later changes reach the fake.
 */
async function openCheckout(server: ReturnType<typeof offer>) {
  const sent: { lists: Record<string, unknown>[]; address_id: number }[] = []
  // Builds the quote from the choices in the request, as they were sent, and from the present
  // state of `server`.
  const quoteFor = ({ delivery_method: wanted, scheduled_pickup_selections: pickups }: Record<string, unknown>) => {
    // A method that is no longer offered gives way to the first one: with '1,3' on offer, a
    // request for 4 is answered with 1.
    const method = server.methods.includes(String(wanted)) ? wanted : Number(server.methods[0])
    // There is one shop in the quote, so the first selection is the only one that matters. It is
    // undefined before a slot is picked, hence the `?.` and `?? 0` below.
    const picked = Object.values(pickups as object)[0]
    const shop = {
      shop_id: 6,
      products: [{ id: 48, number: 1, sku: { id: 4801, price: 1300 }, freight_id: 3, ...(server.verify && special) }],
      order_price: 1300,
      freight: { price: method === 1 ? 850 : 300 * (picked?.pickup_home_delivery ?? 0) },
      remarks: server.remarks,
      scheduled_pickup_options: [{ id: 5, slots: server.slots }],
      pickup_home_delivery: picked?.pickup_home_delivery ?? 0,
      pickup_home_delivery_fee: 300,
    }
    // The token carries the number of orders sent so far, so a quote fetched after a refused order
    // has another token than the one before.
    return {
      token: `quote ${sent.length}`,
      addressData: { id: server.address, address: '1-2-3' },
      orderData: { lists: [shop], delivery_methods: server.methods, delivery_method: method },
      score: server.points,
      score_ratio: 1,
      min_cash_pay: server.leastCash,
    }
  }
  fakeNetwork(async ({ path, body }) => {
    // This check comes first, so that a path named in `broken` gets no answer even if it is
    // handled below.
    if (server.broken && path.endsWith(server.broken)) return undefined
    if (path.endsWith('user/refresh')) {
      // Holds the identity check open until the test resolves its promise. With `verify` undefined
      // the answer comes at once.
      await server.verify
      return { code: 1, data: { id: 7, token: 'T', is_verified: 1 } }
    }
    if (path.endsWith('coupon/query')) return { code: 1, data: server.coupons }
    if (path.endsWith('getOrderGoodsList')) return { code: 1, data: quoteFor(body) }
    if (!path.endsWith('addOrder')) return { code: 1, data: {} }
    // The order is recorded before it is answered, so refused orders are in `sent` too.
    sent.push(body.order as (typeof sent)[0])
    return server.refuses ? { code: 0, msg: 'Changed' } : { code: 1, data: { order_id: 90, token: 'T' } }
  })
  useUserStore().$patch({ id: 7, token: 'T', isLogin: true })
  let checkout!: Checkout
  await mountInPage({
    setup() {
      usePage().query.data = '[{"goods_id":48,"sku_id":4801,"number":1}]'
      const readers = { readLine: readCheckoutLine, readPoints: (row: object) => extractPointsConfig({ ...row }, 0) }
      const words = { tagOf: () => undefined, describePickupPlace: String, emptyText: String }
      // Only a test that supplies `verify` gets a checkout that is not plain, along with the
      // special product fields in its quote.
      checkout = useCheckout({ type: 'groups', plain: !server.verify, ...readers, ...words, ordered: () => {} })
      return () => null
    },
  })
  // Waits for both conditions together: a refused order ends its submission and also starts a new
  // quote, and either may finish last.
  const settled = () =>
    vi.waitFor(() => expect([checkout.quote.status.pageState, checkout.submitting()]).toEqual(['loaded', false]))
  await settled()
  return {
    checkout,
    settled,
    // Returns the first shop's part of the order merged with its address, or undefined when the
    // tap sent nothing. The index is taken before the tap, so an earlier order can't be mistaken
    // for the new one.
    async pay() {
      const before = sent.length
      checkout.addOrder()
      await settled()
      return sent[before] && { ...sent[before].lists[0], address_id: sent[before].address_id }
    },
  }
}

type Opened = Awaited<ReturnType<typeof openCheckout>>
const shopOf = ({ checkout }: Opened) => checkout.quote.shops[0]
/**
 * Picks a slot by its index in the first pickup point. The shop is read again after each wait,
 * because a new quote may bring new shop objects. With `delivered`, the last change is not awaited
 * here, so callers wait for `settled` themselves.
 */
const pickUp = async (opened: Opened, index: number, delivered = false) => {
  const { quote } = opened.checkout
  if (quote.deliveryMethod !== 4) quote.onSelectDeliveryMethod(4)
  await opened.settled()
  const shop = shopOf(opened)
  quote.selectScheduledSlot(shop, shop.pickupPoints[0].slots[index])
  await opened.settled()
  if (delivered) quote.onScheduledHomeDeliveryChange(shopOf(opened), true)
}
/**
 * Takes the first coupon the fake server returns. Choosing the same record twice would clear it,
 * as `onCoupons` toggles.
 */
const useCoupon = async ({ checkout: { amounts, quote } }: Opened) => {
  const { queryShopCoupons } = await import('./api')
  const found = await queryShopCoupons(quote.shops[0])
  if (found.ok) amounts.onCoupons(quote.shops[0], found.data[0])
}

test('a refused order keeps all five choices while they are on offer', async () => {
  const opened = await openCheckout(offer())
  await pickUp(opened, 1, true)
  await opened.settled()
  await useCoupon(opened)
  opened.checkout.amounts.applyPoints(500)
  const chosen = {
    address_id: 2,
    delivery_method: 4,
    scheduled_pickup_point_id: 5,
    scheduled_pickup_slot_id: 52,
    pickup_home_delivery: 1,
    pickup_home_delivery_fee: 300,
    coupon_id: 71,
    use_score: 500,
  }
  expect(await opened.pay()).toMatchObject(chosen)
  // 1300 for the goods, plus 300 for home delivery, less the coupon's 200 and 500 points at a
  // ratio of 1, gives 900.
  expect(opened.checkout.amounts.payableAmount).toBe(900)
  expect(await opened.pay()).toMatchObject(chosen)
})

// Each row makes a choice, withdraws it from the offer, names the reason that then blocks the
// order, chooses again and states what the last order must contain.
test.each<
  [
    what: string,
    choose: (opened: Opened) => unknown,
    change: (server: ReturnType<typeof offer>) => unknown,
    reason: string,
    repeat: (opened: Opened) => unknown,
    sent: object,
  ]
>([
  [
    'slot',
    (opened) => pickUp(opened, 0),
    (server) => (server.slots = [slot(51, { remaining: 0 }), slot(53)]),
    'Choose a pickup point and time',
    (opened) => pickUp(opened, 1),
    { scheduled_pickup_slot_id: 53 },
  ],
  [
    'home delivery',
    (opened) => pickUp(opened, 0, true),
    (server) => (server.slots = [slot(51)]),
    'Choose a pickup point and time',
    (opened) => pickUp(opened, 0),
    { scheduled_pickup_slot_id: 51, pickup_home_delivery: 0 },
  ],
  [
    'delivery method',
    (opened) => pickUp(opened, 0),
    (server) => (server.methods = '1,3'),
    'Choose a delivery method',
    ({ checkout }) => checkout.quote.onSelectDeliveryMethod(1),
    { delivery_method: 1 },
  ],
  [
    'address',
    () => {},
    (server) => (server.address = 8),
    'Choose a delivery address',
    ({ checkout }) => checkout.quote.onAddressChange({ what: 'picked', id: '8' }),
    { address_id: 8 },
  ],
  [
    'coupon',
    useCoupon,
    (server) => (server.coupons = []),
    'Choose your coupon again',
    (opened) => opened.checkout.amounts.acceptCoupons(shopOf(opened)),
    { coupon_id: 0 },
  ],
  [
    'points',
    ({ checkout }) => checkout.amounts.applyPoints(500),
    (server) => (server.points = 400),
    'Choose your points again',
    ({ checkout }) => {
      // Both calls are needed: `applyPoints` sets the amount, but only `acceptPoints` clears the
      // mark that blocks the order.
      checkout.amounts.applyPoints(400)
      checkout.amounts.acceptPoints()
    },
    { use_score: 400 },
  ],
])(
  'a refused order: the chosen %s has gone, and only the buyer chooses anew',
  async (...[, choose, change, reason, repeat, sent]) => {
    const server = offer()
    const opened = await openCheckout(server)
    await choose(opened)
    await opened.settled()
    change(server)
    // This order still goes out with the old choice, since the page learns of the change only from
    // the quote that follows the refusal.
    expect(await opened.pay()).toBeDefined()
    expect(opened.checkout.disabledReason).toBe(reason)
    // Nothing is sent now, because the choice that has gone is an obstacle until the buyer
    // replaces it.
    expect(await opened.pay()).toBeUndefined()
    await repeat(opened)
    await opened.settled()
    expect(await opened.pay()).toMatchObject(sent)
  },
)

test('until an order is refused, the server chooses anew what another address takes away', async () => {
  const server = offer()
  const opened = await openCheckout(server)
  await pickUp(opened, 0)
  await opened.settled()
  const { quote } = opened.checkout
  const moveTo = (address: number) => {
    server.address = address
    quote.onAddressChange({ what: 'picked', id: String(address) })
    return opened.settled()
  }
  // The slot chosen above, 51, is now full, which leaves 53 as the one with places.
  server.slots = [slot(51, { remaining: 0 }), slot(53)]
  await moveTo(8)
  expect(quote.pickupOf(shopOf(opened)).slot?.id).toBe(53)
  server.methods = '1,3'
  await moveTo(9)
  expect(await opened.pay()).toMatchObject({ address_id: 9, delivery_method: 1 })
})

test('what is kept outlasts a quote that fails, and one that the buyer asks for', async () => {
  const server = offer()
  const opened = await openCheckout(server)
  await pickUp(opened, 1, true)
  await opened.settled()
  await useCoupon(opened)
  const { quote } = opened.checkout
  server.broken = 'getOrderGoodsList'
  // `pay` can't be used here: it waits for a loaded quote, and this one ends in an error.
  opened.checkout.addOrder()
  await vi.waitFor(() => expect(quote.status.pageState).toBe('error'))
  // With the coupon query unanswered, `prepare` adds the chosen coupon to the shop's list, so
  // coupon 71 must still be in the order at the end.
  Object.assign(server, { broken: 'coupon/query', address: 8 })
  quote.retryLoadData()
  await opened.settled()
  expect(opened.checkout.disabledReason).toBe('Choose a delivery address')
  // A second reload must not make the server's address 8 pass for the buyer's own choice.
  quote.retryLoadData()
  await opened.settled()
  expect(opened.checkout.disabledReason).toBe('Choose a delivery address')
  quote.onAddressChange({ what: 'picked', id: '8' })
  await opened.settled()
  expect(await opened.pay()).toMatchObject({ address_id: 8, coupon_id: 71, pickup_home_delivery: 1 })
})

test('what stood on the screen at the tap is ordered, whatever changes during the identity check', async () => {
  let verify = () => {}
  // The promise executor runs at once, so `verify` already holds the resolver when the checkout
  // opens.
  const opened = await openCheckout({ ...offer(), verify: new Promise<void>((done) => (verify = done)) })
  await pickUp(opened, 0)
  await opened.settled()
  // Not awaited, because the order hangs on the identity check while the next lines change the
  // page.
  const paying = opened.pay()
  opened.checkout.quote.onSelectDeliveryMethod(1)
  // The page itself has moved on: 1300 for the goods plus 850 freight for method 1 is 2150.
  await vi.waitFor(() => expect(opened.checkout.amounts.payableAmount).toBe(2150))
  verify()
  expect(await paying).toMatchObject({ delivery_method: 4, scheduled_pickup_slot_id: 51 })
  // The refused order was noted at 1300, with a pickup free of freight, so that is the sum the
  // buyer sees compared with 2150.
  await vi.waitFor(() => expect(opened.checkout.change?.before).toBe(1300))
})

test('an order below the least payment is not sent', async () => {
  const opened = await openCheckout({ ...offer(), leastCash: 2500 })
  // The payable 1300 is below 2500, so the tap ends at the obstacle and `addOrder` is not
  // requested.
  expect([await opened.pay(), opened.checkout.disabledReason]).toEqual([undefined, 'Minimum payment: ¥2,500'])
})

test('the first quote’s remark stays, and what the buyer writes takes its place', async () => {
  const server = offer()
  const opened = await openCheckout(server)
  server.remarks = 'second'
  expect([await opened.pay(), await opened.pay()]).toMatchObject([{ remarks: 'first' }, { remarks: 'first' }])
  // An empty remark counts as written: `remarkOf` falls back to the shop's remark only when none
  // is stored.
  opened.checkout.setRemark(shopOf(opened), '')
  expect(await opened.pay()).toMatchObject({ remarks: '' })
})

test('an order that exists is not placed again', async () => {
  const opened = await openCheckout({ ...offer(), refuses: false })
  // The second tap returns early on `placed.exists`, so `pay` finds no new entry and gives
  // undefined.
  expect([await opened.pay(), await opened.pay()]).toMatchObject([{ shop_id: 6 }, undefined])
})

test('the next address takes the place of one that was deleted', async () => {
  const server = offer()
  const opened = await openCheckout(server)
  server.address = 8
  // Unlike an address that has merely changed on the server, a deleted one needs no new choice,
  // and the order goes to address 8 straight away.
  opened.checkout.quote.onAddressChange({ what: 'deleted', id: '2' })
  await opened.settled()
  expect(await opened.pay()).toMatchObject({ address_id: 8 })
})
