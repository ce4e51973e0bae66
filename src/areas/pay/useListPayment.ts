import { onPageShow, usePage } from '@/platform/pages'
import type { OrderRef } from './payInfo'
import { followPayment } from './payment/confirmPayment'
import { usePaymentAvailability } from './payment/usePaymentAvailability'
import { usePaymentStart } from './payment/usePaymentStart'

const timeouts = { payInfo: 15_000, payment: 20_000 }

/** For a list of orders, which pays by PayPay only. `onUnsettled`: the buyer came back, and the order is still unpaid. */
export function useListPayment(onUnsettled?: () => unknown) {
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
    onUnsettled?.()
  })

  return { busy, payOrder }
}
