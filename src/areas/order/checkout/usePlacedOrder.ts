import { computed, onScopeDispose, proxyRefs, shallowRef } from 'vue'
import { ask } from '@/app/dialogs'
import texts from '@/areas/order/texts/checkout'
import type { OrderRef } from '@/areas/pay/payInfo'
import { isOrderShown, isPaymentCompleted } from '@/areas/pay/payment/paySuccess'
import { useText } from '@/i18n/useText'
import { ORDER_TABS, orderDetailsLink, orderListLink } from '@/links/order'
import { openPage, usePage } from '@/platform/pages'
import { noteUser } from '@/stores/stored'

const t = useText(texts)

/** Where an order stands whose id is unknown. */
export const unpaidOrders = orderListLink(ORDER_TABS.UNPAID)

/** The one order that a checkout makes. Whoever leaves without paying for it reads that it waits. */
export function usePlacedOrder() {
  const page = usePage()
  const order = shallowRef<OrderRef>()
  let sameUser = noteUser()
  let left = false

  const linkOf = ({ orderType, orderId }: OrderRef) => (orderId ? orderDetailsLink(orderType, orderId) : unpaidOrders)

  async function leave(): Promise<void> {
    const waiting = order.value
    if (!waiting || left || !sameUser()) return
    left = true
    if (isPaymentCompleted(waiting) || isOrderShown(waiting)) return
    const message = { title: t('orderWaits'), text: t('orderWaitsDesc'), confirm: t('viewOrder'), cancel: t('later') }
    if ((await ask(message)) && sameUser()) openPage(linkOf(waiting))
  }

  function place(placed: OrderRef): void {
    order.value = placed
    sameUser = noteUser()
    if (!page.isOpen()) void leave()
  }

  function open(): void {
    if (order.value) left = page.replace(linkOf(order.value))
  }

  onScopeDispose(() => void leave())
  return proxyRefs({ exists: computed(() => !!order.value), place, open })
}
