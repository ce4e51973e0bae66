import { nextTick } from 'vue'
import { onAppEvent } from '@/platform/events'
import { usePage } from '@/platform/pages'
import { usePaymentStart } from './payment/usePaymentStart'

/** For a list of orders, which pays by PayPay only, and loads anew whenever it shows. `refresh`: a payment has arrived. */
export function useListPayment(refresh?: () => unknown) {
  const page = usePage()
  const { busy, payOrder } = usePaymentStart({ payInfo: 15_000, payment: 20_000 })

  // A moment later: it may be the order itself that shows then.
  onAppEvent('order-paid', () => void nextTick().then(() => page.isTop() && refresh?.()))

  return { busy, payOrder }
}
