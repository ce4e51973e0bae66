/*
 * Checks how an order's details settle a payment that has been started or reported but that the
 * order's record doesn't show yet. Each test notes a payment or reports its success, then mounts
 * the details in a page whose requests go to a fake network. The results are read from state
 * outside the component: the noted payments, the statistics store, the toast and the open
 * question. So every test takes order ids of its own and dismisses the question at its end.
 */
import { expect, test, vi } from 'vitest'
import { shownToast } from '@/app/toast'
import { notePayment, startedPayments } from '@/areas/pay/payment/notes'
import { isPaid, mayCancel, mayPay } from '@/areas/pay/payment/orderPayments'
import { paySuccess } from '@/areas/pay/payment/paySuccess'
import { usePage } from '@/platform/pages'
import { useStatisticsStore } from '@/stores/statistics'
import { fakeNetwork, noAnswer } from '../../../../tests/fakeNetwork'
import { mountInPage } from '../../../../tests/mountInPage'
import { answer, question } from '../../../../tests/question'
import { barButtonsOf } from './barButtons'
import type { DetailsKind } from './detailsKind'
import { useOrderDetails } from './useOrderDetails'

const kind: DetailsKind = {
  orderType: 'goods',
  orderList: '/pages/user/order/order',
  keepsOmitted: true,
  recoversPayment: false,
  showsAddress: () => true,
  showsPickupCode: () => true,
  buttonsOf: barButtonsOf,
}

/**
 * The id goes into the page's query before `useOrderDetails` runs, since the call itself passes no
 * order. The component draws nothing: only the effects of the composable count.
 */
const openDetails = (orderId: string) =>
  mountInPage({
    setup() {
      usePage().query.order_id = orderId
      useOrderDetails(kind, () => {})
      return () => null
    },
  })

// The last entry holds the expected count in the statistics and the message shown. State 7 leaves
// the count at 0 and says nothing; state 2 raises it to 1 and reports the payment.
test.each([
  [7, 'closed', [0, undefined]],
  [2, 'paid', [1, 'Payment received']],
])('an awaited payment whose order comes in state %i counts as %s', async (state, _end, expected) => {
  const order = { orderType: 'goods', orderId: `8${state}` } as const
  fakeNetwork(() => ({ code: 1, data: { id: order.orderId, order_no: 'A8', state, goods: [{}] } }))
  notePayment([order], 'paypay')
  await openDetails(order.orderId)
  // The note goes in both cases, so its removal marks the moment from which the outcome can be
  // read.
  await vi.waitFor(() => expect(startedPayments()).toEqual([]))
  expect([useStatisticsStore().order.delive, shownToast.value?.message ?? question()?.title]).toEqual(expected)
  answer('dismissed')
})

test('an order whose payment has arrived is loaded until its record says so', async () => {
  vi.useFakeTimers()
  // Every request takes one entry from the front. For the 0 the fake returns nothing in place of a
  // record, which must not end the loading.
  const states = [1, 0, 1, 2, 2]
  fakeNetwork(() => {
    const state = states.shift()
    return state ? { code: 1, data: { id: 9, order_no: 'A9', state, goods: [{}] } } : undefined
  })
  paySuccess({ orderType: 'goods', orderId: '9' })
  await openDetails('9')
  await vi.advanceTimersByTimeAsync(60_000)
  // One entry left means four requests: 1, 0 and 1 kept the loading going and the first 2 ended
  // it. A fifth request would have emptied the list.
  expect(states).toEqual([2])
  answer('dismissed')
  vi.useRealTimers()
})

test('an order that stays unpaid after its payment can be paid again after a clear no, once the buyer was asked', async () => {
  vi.useFakeTimers()
  const wait = (seconds: number) => vi.advanceTimersByTimeAsync(seconds * 1000)
  const order = { orderType: 'goods', orderId: '10' } as const
  const [YES, NO] = [{ paid: true }, { paid: false }]
  // Keyed by what the fake looks up: the payment intent's id if the request has one, otherwise its
  // type.
  const CLEAR_NO = { paypay: NO, stripe: NO, pi_1: NO }
  let said: Record<string, object | null | undefined> = CLEAR_NO
  fakeNetwork(({ path, body }) => {
    if (!path.endsWith('/paymentStatus')) return { code: 1, data: { id: 10, order_no: 'A10', state: 1, goods: [{}] } }
    const data = said[String(body.payment_intent_id || body.type)]
    return data === undefined ? noAnswer() : { code: 1, data }
  })
  notePayment([order], 'stripe', 'pi_1')
  notePayment([order], 'paypay')
  paySuccess(order)
  await openDetails('10')
  // Each row has its changes, the seconds to wait and whether the order still counts as paid.
  // Clear refusals alone don't suffice within the first 50 seconds. After that a single yes, a
  // missing answer, empty data or a pending status keeps it paid, and only the last row, with
  // nothing but refusals, ends that.
  for (const [changes, seconds, paid] of [
    [{}, 50, true],
    [{ pi_1: YES }, 60, true],
    [{ stripe: YES }, 60, true],
    [{ paypay: undefined }, 60, true],
    [{ paypay: null }, 60, true],
    [{ pi_1: { status: 'pending' } }, 60, true],
    [{}, 10, false],
  ] as const) {
    // Built anew from the refusals, so no change lasts into the next row. A key set to `undefined`
    // still overwrites its refusal, which makes the fake give no answer.
    said = { ...CLEAR_NO, ...changes }
    await wait(seconds)
    expect(isPaid(order)).toBe(paid)
  }
  answer('dismissed')
  // Both checks start while the array is built, so the second is already pending when the first
  // question is dismissed. Dismissing allows neither paying nor cancelling.
  for (const isAllowed of [mayPay(order), mayCancel(order, {})]) {
    await wait(1)
    expect(question()?.title).toBe('Have you already paid?')
    answer('dismissed')
    expect(await isAllowed).toBe(false)
  }
  // A late yes still wins: the order counts as paid again after it had been given up.
  said = { ...CLEAR_NO, pi_1: YES }
  await wait(5)
  expect(isPaid(order)).toBe(true)
  answer('dismissed')
  vi.useRealTimers()
})
