import { expect, test, vi } from 'vitest'
import { shownToast } from '@/app/toast'
import { notePayment, startedPayments } from '@/areas/pay/payment/notes'
import { paySuccess } from '@/areas/pay/payment/paySuccess'
import { usePage } from '@/platform/pages'
import { useStatisticsStore } from '@/stores/statistics'
import { fakeNetwork } from '../../../../tests/fakeNetwork'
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

test.each([
  [7, 'closed', [0, undefined]],
  [2, 'paid', [1, 'Payment received']],
])('an awaited payment whose order comes in state %i counts as %s', async (state, _end, expected) => {
  const order = { orderType: 'goods', orderId: `8${state}` } as const
  fakeNetwork(() => ({ code: 1, data: { id: order.orderId, order_no: 'A8', state, goods: [{}] } }))
  notePayment([order], 'paypay')
  await mountInPage({
    setup() {
      usePage().query.order_id = order.orderId
      useOrderDetails(kind, () => {})
      return () => null
    },
  })
  await vi.waitFor(() => expect(startedPayments()).toEqual([]))
  expect([useStatisticsStore().order.delive, shownToast.value?.message ?? question()?.title]).toEqual(expected)
  answer('dismissed')
})

test('an order whose payment has arrived is loaded until its record says so', async () => {
  vi.useFakeTimers()
  const states = [1, 0, 1, 2, 2]
  fakeNetwork(() => {
    const state = states.shift()
    return state ? { code: 1, data: { id: 9, order_no: 'A9', state, goods: [{}] } } : undefined
  })
  paySuccess({ orderType: 'goods', orderId: '9' })
  await mountInPage({
    setup() {
      usePage().query.order_id = '9'
      useOrderDetails(kind, () => {})
      return () => null
    },
  })
  await vi.advanceTimersByTimeAsync(60_000)
  expect(states).toEqual([2])
  answer('dismissed')
  vi.useRealTimers()
})
