import { reactive, ref } from 'vue'
import { usePageTimer } from '@/composables/usePageTimer'
import type { Id } from '@/lib/fields'
import type { OrderType } from '@/links/order'
import { onAppEvent } from '@/platform/events'
import { forgetQuery, onPageShow, usePage } from '@/platform/pages'
import { isWatched } from './card/cardAttempt'
import { useCardPayment } from './card/useCardPayment'
import { type OrderRef, orderKey } from './payInfo'
import { checkPayment, followPayment, isBeingConfirmed } from './payment/confirmPayment'
import { ARRIVAL, notePayment, paymentsOf } from './payment/notes'
import { awaitPaymentOn, isPaymentCompleted } from './payment/paySuccess'
import { usePaymentAvailability } from './payment/usePaymentAvailability'
import { usePaymentRecovery } from './payment/usePaymentRecovery'
import { usePaymentStart } from './payment/usePaymentStart'

interface DetailsHost {
  orderType: OrderType
  orderId: Id
  onPaid: () => unknown
  /** The page has `recoverPendingExternalPayment`, and its card watcher outlives the card form. */
  recoversPayment?: boolean
}

/** For an order's details. While a payment may still arrive, the page asks for it whenever it shows, and goes on. */
export function useDetailsPayment({ orderType, orderId, onPaid, recoversPayment }: DetailsHost) {
  const page = usePage()
  const order: OrderRef = { orderType, orderId }
  const availability = usePaymentAvailability()
  const card = useCardPayment({ onUnpaid: afterUnpaidCard, outlivesView: recoversPayment })
  const { bill, busy, payOrder } = usePaymentStart({ availability, card })
  const timer = usePageTimer()
  const confirming = ref(isBeingConfirmed(order))
  const paid = ref(isPaymentCompleted(order))
  let endsAt = 0
  awaitPaymentOn(order, page)

  // This browser may not be the one in which the payment began.
  if (page.query.paypay_return === '1' && orderId) {
    if (!paymentsOf(order).length && !isPaymentCompleted(order)) notePayment([order], 'paypay')
    forgetQuery(page, ['paypay_return', 'paypay_order_type', 'paypay_order_id'])
  }

  function goOn(): void {
    confirming.value = isBeingConfirmed(order)
    if (!paymentsOf(order).length || (Date.now() > endsAt && !confirming.value)) return timer.stop()
    timer.after(ARRIVAL.askedEvery, async () => {
      if (!isWatched(order)) await checkPayment(order)
      goOn()
    })
  }

  /** Declined cards may have cost the buyer card payment: the page must not go on offering it. */
  function afterUnpaidCard(): void {
    void availability.refreshPaymentAvailability({ reset: false })
    goOn()
  }

  onPageShow(() => {
    endsAt = Date.now() + ARRIVAL.within
    if (paymentsOf(order).length) void followPayment(order)
    goOn()
  })

  onAppEvent('order-paid', (other) => {
    if (orderKey(other) !== orderKey(order)) return
    paid.value = true
    goOn()
    void onPaid()
  })

  return reactive({
    ...availability.choice,
    cardView: card.cardView,
    bill,
    busy,
    /** The buyer has paid, and the back-end has yet to hear of it. */
    confirming,
    /** The payment has arrived. The order's record may follow later. */
    paid,
    payOrder,
    recoverPendingExternalPayment: recoversPayment ? usePaymentRecovery(order) : undefined,
  })
}
