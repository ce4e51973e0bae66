/*
 * Checks on a fake clock how long an order counts as being confirmed when the back-end keeps
 * answering unpaid.
 */
import { expect, test, vi } from 'vitest'
import { fakeNetwork } from '../../../tests/fakeNetwork'
import { mountInPage } from '../../../tests/mountInPage'
import { showApp } from '../../../tests/showApp'
import { notePayment, noteReported } from './payment/notes'
import { useDetailsPayment } from './useDetailsPayment'

test('a payment of which the back-end never hears holds the order for five minutes after it was reported', async () => {
  vi.useFakeTimers()
  const wait = (minutes: number) => vi.advanceTimersByTimeAsync(minutes * 60_000)
  const order = { orderType: 'goods', orderId: '30' } as const
  fakeNetwork(() => ({ code: 1, data: { paid: false } }))
  notePayment([order], 'stripe', 'pi_1')
  let payment!: ReturnType<typeof useDetailsPayment>
  await mountInPage({
    setup() {
      payment = useDetailsPayment({ ...order, onPaid() {} })
      return () => null
    },
  })
  await wait(2)
  noteReported(order)
  await wait(4)
  // Six minutes after the payment was noted but four after the report: the five minutes run from
  // the report. At eight minutes, six after it, the hold is over.
  expect(payment.confirming).toBe(true)
  await wait(2)
  expect(payment.confirming).toBe(false)

  noteReported(order)
  expect(payment.confirming).toBe(true)
  // The hold also has to lapse while the app is hidden.
  showApp(false)
  await wait(10)
  showApp(true)
  expect(payment.confirming).toBe(false)
  vi.useRealTimers()
})
