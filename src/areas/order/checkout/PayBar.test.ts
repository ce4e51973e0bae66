import { expect, test, vi } from 'vitest'
import { h, reactive } from 'vue'
import { mountInPage } from '../../../../tests/mountInPage'
import PayBar from './PayBar.vue'
import type { Checkout } from './useCheckout'

test('a sum can be ordered once it has stood there for a moment, and so can a new one', async () => {
  vi.useFakeTimers()
  const addOrder = vi.fn()
  const amounts = reactive({ payableAmount: 3530 })
  const quote = { status: { pageState: 'loaded' } }
  const checkout = { quote, amounts, placed: {}, submitting: () => false, addOrder } as unknown as Checkout
  const pay = (await mountInPage({ render: () => h(PayBar, { checkout }) })).get('[data-test=pay]')
  for (const sum of [3530, 10350]) {
    addOrder.mockClear()
    amounts.payableAmount = sum
    await vi.advanceTimersByTimeAsync(600)
    await pay.trigger('click')
    expect(addOrder).not.toHaveBeenCalled()
    await vi.advanceTimersByTimeAsync(100)
    await pay.trigger('click')
    expect(addOrder).toHaveBeenCalledOnce()
  }
})
