/*
 * Clicks the pay button under fake timers and counts the calls that reach addOrder. The first sum
 * can be ordered at once, while a changed sum, or one that returns after another page state, has
 * to stand for a while first. The checkout is a stub whose amounts and status are reactive, so
 * that the mounted bar follows them.
 */
import { expect, test, vi } from 'vitest'
import { h, reactive } from 'vue'
import { mountInPage } from '../../../../tests/mountInPage'
import PayBar from './PayBar.vue'
import type { Checkout } from './useCheckout'

test('a new sum can be ordered once it has stood there for a moment', async () => {
  vi.useFakeTimers()
  const addOrder = vi.fn()
  const amounts = reactive({ payableAmount: 3530 })
  const quote = { status: reactive({ pageState: 'loaded' }) }
  const checkout = {
    quote,
    amounts,
    placed: {},
    submitting: () => false,
    handlePageStateAction: vi.fn(),
    addOrder,
  } as unknown as Checkout
  const pay = (await mountInPage({ render: () => h(PayBar, { checkout }) })).get('[data-test=pay]')
  await pay.trigger('click')
  expect(addOrder).toHaveBeenCalledOnce()

  amounts.payableAmount = 10350
  await vi.advanceTimersByTimeAsync(600)
  await pay.trigger('click')
  expect(addOrder).toHaveBeenCalledOnce()
  // The click 600 ms after the change is ignored and the one at 700 ms counts, so the wait ends in
  // between.
  await vi.advanceTimersByTimeAsync(100)
  await pay.trigger('click')
  expect(addOrder).toHaveBeenCalledTimes(2)

  // The same sum takes the place of "try again".
  for (const pageState of ['error', 'loading', 'loaded']) {
    quote.status.pageState = pageState
    await vi.advanceTimersByTimeAsync(100)
  }
  await pay.trigger('click')
  expect(addOrder).toHaveBeenCalledTimes(2)
  await vi.advanceTimersByTimeAsync(600)
  await pay.trigger('click')
  expect(addOrder).toHaveBeenCalledTimes(3)
})
