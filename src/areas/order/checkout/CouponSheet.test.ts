import { mount } from '@vue/test-utils'
import { expect, test, vi } from 'vitest'
import { type FakeResponse, fakeNetwork } from '../../../../tests/fakeNetwork'
import CouponSheet from './CouponSheet.vue'
import type { CheckoutQuote, CheckoutShopOrder } from './quote'
import { useOrderAmounts } from './useOrderAmounts'

test('a coupon that was received without an answer can be used', async () => {
  let offered = { id: 3, type: 'reduction', price: 500, state: false }
  fakeNetwork(({ path }): FakeResponse => {
    if (path.endsWith('query')) return { code: 1, data: [offered] }
    offered = { ...offered, id: 5001, state: true }
    return undefined
  })
  const shop = { shopId: '1', products: [], coupons: [], orderPrice: 3000, freight: 0 } as unknown as CheckoutShopOrder
  const amounts = useOrderAmounts(() => ({ shops: [shop], points: {} }) as unknown as CheckoutQuote)
  const sheet = mount(CouponSheet, { props: { shop, amounts } })
  const button = () => sheet.find('[data-test=coupon] button')
  await vi.waitFor(() => expect(button().text()).toBe('Get'))
  await button().trigger('click')
  await vi.waitFor(() => expect(button().text()).toBe('Use'))
  await button().trigger('click')
  expect(amounts.chosenCoupon(shop)?.id).toBe('5001')
})
