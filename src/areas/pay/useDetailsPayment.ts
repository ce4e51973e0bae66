import { computed, reactive, shallowRef, watch } from 'vue'
import type { Id } from '@/lib/fields'
import type { OrderType } from '@/links/order'
import { onAppEvent } from '@/platform/events'
import { forgetQuery, onPageShow, usePage } from '@/platform/pages'
import { type OpenCard, openCard } from './card/cardPayment'
import { type OrderRef, orderKey } from './payInfo'
import { noteReturn } from './payment/notes'
import { followPayment, isBeingConfirmed, isPaid } from './payment/orderPayments'
import { awaitPaymentOn } from './payment/paySuccess'
import { usePaymentRecovery } from './payment/usePaymentRecovery'
import { usePaymentStart } from './payment/usePaymentStart'

interface DetailsHost {
  orderType: OrderType
  orderId: Id
  onPaid: () => unknown
  /** The page has `recoverPendingExternalPayment`. */
  recoversPayment?: boolean
}

/** For an order's details, over which its card form lies, too. */
export function useDetailsPayment({ orderType, orderId, onPaid, recoversPayment }: DetailsHost) {
  const page = usePage()
  const order: OrderRef = { orderType, orderId }
  const isOwn = (other: OrderRef) => orderKey(other) === orderKey(order)
  const { availability, busy, payOrder } = usePaymentStart()
  const card = shallowRef<OpenCard>()
  awaitPaymentOn(order, page)

  if (page.query.paypay_return === '1' && orderId) {
    noteReturn(order, 'paypay')
    followPayment(order, true)
    forgetQuery(page, ['paypay_return', 'paypay_order_type', 'paypay_order_id'])
  }

  watch(
    openCard,
    (open, before) => {
      // The same order may have another page further down.
      card.value = open && isOwn(open.order) && page.isTop() ? open : undefined
      // Declined cards may have cost the buyer card payment: the page must not go on offering it.
      if (!open && before) void availability.refreshPaymentAvailability({ reset: false })
    },
    { immediate: true },
  )

  onPageShow(() => followPayment(order))

  onAppEvent('order-paid', (other) => void (isOwn(other) && onPaid()))

  return reactive({
    ...availability.choice,
    card: computed(() => (isPaid(order) ? undefined : card.value)),
    busy,
    /** Paid, though the back-end or the order's record has yet to say so. */
    confirming: computed(() => isPaid(order) || isBeingConfirmed(order)),
    payOrder,
    recoverPendingExternalPayment: recoversPayment ? usePaymentRecovery(order) : undefined,
  })
}
