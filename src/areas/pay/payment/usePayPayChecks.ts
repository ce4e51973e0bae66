// How the paying pages learn of a payment that ends outside the app.

import type { OrderRef } from '@/areas/pay/payInfo'
import { pollPayPay } from '@/areas/pay/paypay/payPayPoll'
import { useLatestRequest } from '@/composables/useLatestRequest'
import { usePageTimer } from '@/composables/usePageTimer'
import { orderTypeOf } from '@/links/order'
import { forgetQuery, onPageHide, onPageShow, usePage } from '@/platform/pages'
import { paySuccess } from './paySuccess'

interface StartedPayment {
  order: OrderRef
  isPaid: (order: OrderRef) => Promise<boolean>
}

/** For a list: at most four checks once it shows again. Returns the function that names the payment to follow. */
export function usePaymentFollowUp(onUnsettled?: () => unknown): (payment: StartedPayment) => void {
  const timer = usePageTimer()
  const latest = useLatestRequest()
  let pending: StartedPayment | undefined

  function schedulePaymentRefresh({ order, isPaid }: StartedPayment, attempt = 0): void {
    timer.after(attempt ? 2500 : 1200, async () => {
      const isStale = latest.start()
      const paid = await isPaid(order)
      if (isStale()) return
      if (!paid && attempt < 3) return schedulePaymentRefresh({ order, isPaid }, attempt + 1)
      pending = undefined
      if (paid) paySuccess(order)
      else onUnsettled?.()
    })
  }

  onPageShow(() => pending && schedulePaymentRefresh(pending))
  onPageHide(latest.cancel)
  return (payment) => {
    timer.stop()
    latest.cancel()
    pending = payment
  }
}

/** For an order's details, where a browser comes back from PayPay. */
export function usePayPayReturnCheck({ orderType, orderId }: OrderRef, onPaid: () => unknown): void {
  const page = usePage()
  const { paypay_return, paypay_order_type } = page.query
  if (paypay_return !== '1' || !orderId) return
  usePageTimer().after(800, async () => {
    forgetQuery(page, ['paypay_return', 'paypay_order_type', 'paypay_order_id'])
    const outcome = await pollPayPay({ orderType: orderTypeOf(paypay_order_type, orderType), orderId })
    if (outcome === 'paid' && page.isOpen()) onPaid()
  })
}
