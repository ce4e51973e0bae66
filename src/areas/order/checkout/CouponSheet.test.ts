/*
 * Mounts the coupon sheet for one shop over the real useOrderAmounts and clicks its buttons
 * against a faked network. The fake answers by path: one ending in "query" gives the coupon list,
 * and the request that receives a coupon gets undefined, so only a newly loaded list can show what
 * it did. As lists arrive asynchronously, the tests wait for a button's text or a number of calls
 * before they go on.
 */
import { mount } from '@vue/test-utils'
import { expect, test, vi } from 'vitest'
import { type FakeResponse, fakeNetwork } from '../../../../tests/fakeNetwork'
import CouponSheet from './CouponSheet.vue'
import type { CheckoutQuote, CheckoutShopOrder } from './quote'
import { useOrderAmounts } from './useOrderAmounts'

const shop = { shopId: '1', products: [], coupons: [], orderPrice: 3000, freight: 0 } as unknown as CheckoutShopOrder

function openSheet() {
  const amounts = useOrderAmounts(() => ({ shops: [shop], points: {} }) as unknown as CheckoutQuote)
  const sheet = mount(CouponSheet, { props: { shop, amounts } })
  // Looks the button up at each call, as the list may have been rendered anew since the last one.
  return { amounts, button: (at = 0) => sheet.findAll('[data-test=coupon] button')[at] }
}

test('a coupon that was received without an answer can be used', async () => {
  let offered = { id: 3, type: 'reduction', price: 500, state: false }
  fakeNetwork(({ path }): FakeResponse => {
    if (path.endsWith('query')) return { code: 1, data: [offered] }
    // The coupon is received under a new id although no answer comes back; the next query shows
    // it.
    offered = { ...offered, id: 5001, state: true }
    return undefined
  })
  const { amounts, button } = openSheet()
  await vi.waitFor(() => expect(button().text()).toBe('Get'))
  await button().trigger('click')
  await vi.waitFor(() => expect(button().text()).toBe('Use'))
  await button().trigger('click')
  expect(amounts.chosenCoupon(shop)?.id).toBe('5001')
})

test('another coupon is received only once the list has loaded anew, which would show it as it was', async () => {
  const data = [3, 4].map((id) => ({ id, type: 'reduction', price: 500, state: false }))
  // Each query hangs until its entry here is called, so the test decides when a list arrives.
  const queries: (() => void)[] = []
  const calls = fakeNetwork(({ path }): FakeResponse | Promise<FakeResponse> =>
    path.endsWith('query') ? new Promise((resolve) => queries.push(() => resolve({ code: 1, data }))) : undefined,
  )
  const { button } = openSheet()
  queries[0]()
  await vi.waitFor(() => expect(button().text()).toBe('Get'))
  await button().trigger('click')
  await vi.waitFor(() => expect(queries).toHaveLength(2))
  await button(1).trigger('click')
  // The first query, the receipt and the second query; the click on the other coupon sent nothing.
  expect(calls).toHaveLength(3)
  queries[1]()
  // The click is repeated until the sheet takes it again.
  await vi.waitFor(async () => {
    await button(1).trigger('click')
    expect(calls).toHaveLength(4)
  })
})
