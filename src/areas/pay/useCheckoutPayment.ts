import { reactive } from 'vue'
import { orderDetailsLink } from '@/links/order'
import { onPageShow, reloadAs, usePage } from '@/platform/pages'
import type { OrderRef, PayInfo } from './payInfo'
import { showOrder } from './payment/paySuccess'
import { usePaymentStart } from './payment/usePaymentStart'
import type { Bill } from './payment/wayToPay'

/** For a checkout. Once its order exists it must not be sent again: it makes way for the order. */
export function useCheckoutPayment() {
  const page = usePage()
  const { availability, busy, payCreated } = usePaymentStart()
  let created: OrderRef | undefined

  /** Pays for the order that has just been created. */
  async function callPayment(info: PayInfo, bill: Bill): Promise<void> {
    if (info.orderId) {
      created = info
      reloadAs(page, orderDetailsLink(info.orderType, info.orderId))
    }
    await payCreated(info, bill)
  }

  // The buyer was on another page when the payment began.
  onPageShow(() => created && !busy() && showOrder(created))

  return reactive({ ...availability.choice, callPayment })
}
