import { nextTick } from 'vue'
import { onAppEvent } from '@/platform/events'
import { onPageShow, usePage } from '@/platform/pages'
import type { OrderRef } from './payInfo'
import { usePaymentStart } from './payment/usePaymentStart'

/** For a list of orders, which pays by PayPay only. `refresh`: the buyer is back, or a payment has arrived. */
export function useListPayment(refresh?: () => unknown) {
  const page = usePage()
  const start = usePaymentStart({ payInfo: 15_000, payment: 20_000 })
  let left = false

  async function payOrder(order: OrderRef): Promise<void> {
    left = (await start.payOrder(order)) || left
  }

  onPageShow(() => {
    if (left) void refresh?.()
    left = false
  })

  // A moment later: it may be the order itself that shows then.
  onAppEvent('order-paid', () => void nextTick().then(() => page.isTop() && refresh?.()))

  return { busy: start.busy, payOrder }
}
