import { nextTick } from 'vue'
import { onAppEvent } from '@/platform/events'
import { onPageShow, usePage } from '@/platform/pages'
import type { OrderRef } from './payInfo'
import { followPayment } from './payment/confirmPayment'
import { usePaymentAvailability } from './payment/usePaymentAvailability'
import { usePaymentStart } from './payment/usePaymentStart'

const timeouts = { payInfo: 15_000, payment: 20_000 }

/**
 * For a list of orders, which pays by PayPay only. `refresh`: the buyer came back, and the order is still unpaid; or a
 * payment that began elsewhere has arrived.
 */
export function useListPayment(refresh?: () => unknown) {
  const page = usePage()
  const availability = usePaymentAvailability()
  let pending: OrderRef | undefined
  const { busy, payOrder } = usePaymentStart({
    availability,
    timeouts,
    onLeft(order) {
      pending = order
    },
  })

  onPageShow(async () => {
    const order = pending
    if (!order || (await followPayment(order)) || !page.isVisible() || pending !== order) return
    pending = undefined
    refresh?.()
  })

  // A moment later: it may be the order itself that shows then.
  onAppEvent('order-paid', () => void nextTick().then(() => page.isTop() && refresh?.()))

  return { busy, payOrder }
}
