import { reactive } from 'vue'
import { tellFailure } from '@/app/http/results'
import { orderDetailsLink } from '@/links/order'
import { onPageShow, reloadAs, usePage } from '@/platform/pages'
import { useCardPayment } from './card/useCardPayment'
import type { OrderRef, PayInfo } from './payInfo'
import { showOrder } from './payment/paySuccess'
import { usePaymentAvailability } from './payment/usePaymentAvailability'
import { type Bill, usePaymentStart } from './payment/usePaymentStart'

/** For a checkout. It makes way for its order however the payment ends. */
export function useCheckoutPayment() {
  const page = usePage()
  const availability = usePaymentAvailability()
  const card = useCardPayment({ onUnpaid: leave })
  const { bill, busy, payCreated } = usePaymentStart({ availability, card, onUnpaid: leave })
  let created: OrderRef | undefined

  /** A checkout whose order exists must not be sent again. */
  function leave(order = created): void {
    if (order && page.isTop()) showOrder(order)
  }

  /** Pays for the order that has just been created. */
  async function callPayment(info: PayInfo, ordered: Bill): Promise<void> {
    if (info.orderId) {
      created = info
      reloadAs(page, orderDetailsLink(info.orderType, info.orderId))
    }
    await payCreated(info, ordered, (result) => {
      tellFailure(result)
      leave()
    })
  }

  // A card payment stays open while the buyer fetches a code from another app.
  onPageShow((first) => first || busy() || card.cardView.value || leave())

  return reactive({ ...availability.choice, cardView: card.cardView, bill, busy, callPayment })
}
