import { computed, onScopeDispose, proxyRefs } from 'vue'
import { ask, choose } from '@/app/dialogs'
import { isUnanswered, type Result } from '@/app/http/results'
import { toast } from '@/app/toast'
import texts from '@/areas/order/texts/checkout'
import type { OrderRef } from '@/areas/pay/payInfo'
import { isPaid } from '@/areas/pay/payment/orderPayments'
import { isOrderShown } from '@/areas/pay/payment/paySuccess'
import { useUnsentInput } from '@/composables/useUnsentInput'
import { useText } from '@/i18n/useText'
import { ORDER_TABS, orderDetailsLink, orderListLink } from '@/links/order'
import { onPageShow, openPage, usePage } from '@/platform/pages'
import { noteUser } from '@/stores/stored'

const t = useText(texts)

/** Where an order stands whose id is unknown. */
export const unpaidOrders = orderListLink(ORDER_TABS.UNPAID)

/** The one order that a checkout makes. Whoever leaves without paying for it reads that it waits. */
export function usePlacedOrder() {
  const page = usePage()
  /**
   * Outlives the session, which may end before the payment: a new checkout would make a second order. `unsure`: an order
   * has got no answer yet, or none at all, and may exist.
   */
  const made = useUnsentInput({ order: undefined as OrderRef | undefined, unsure: false })
  // Whoever signed in elsewhere may have paid it from its own page, and buys the same once more.
  if (made.order && isPaid(made.order)) made.order = undefined
  let sameUser = noteUser()
  let left = false

  const linkOf = ({ orderType, orderId }: OrderRef) => (orderId ? orderDetailsLink(orderType, orderId) : unpaidOrders)

  async function leave(): Promise<void> {
    const waiting = made.order
    if (!waiting || left || !sameUser()) return
    left = true
    if (isPaid(waiting) || isOrderShown(waiting)) return
    const message = { title: t('orderWaits'), text: t('orderWaitsDesc'), confirm: t('viewOrder'), cancel: t('later') }
    if ((await ask(message)) && sameUser()) openPage(linkOf(waiting))
  }

  function place(placed: OrderRef): void {
    made.order = placed
    sameUser = noteUser()
    if (!page.isOpen()) void leave()
  }

  function open(): void {
    if (made.order) left = page.replace(linkOf(made.order))
  }

  /** Nobody knows whether the order exists. */
  function lookForOrder(): void {
    void toast(t('orderUnsure'), { icon: 'error' })
    openPage(unpaidOrders)
  }

  /** True for the other button. */
  async function offerLook(otherwise: 'later' | 'orderAgain'): Promise<boolean> {
    const answer = await choose({ text: t('orderUnsure'), confirm: t('viewOrder'), cancel: t(otherwise) })
    if (answer === 'confirmed' && sameUser()) openPage(unpaidOrders)
    return answer === 'cancelled'
  }

  async function send<T>(request: Promise<Result<T>>): Promise<Result<T>> {
    sameUser = noteUser()
    const { unsure } = made
    made.unsure = true
    const result = await request
    if (result.ok || !isUnanswered(result)) made.unsure = unsure
    // Who has to sign in again before the answer is led back here.
    else if (result.why !== 'dropped' && !page.isOpen()) {
      void offerLook('later')
      return { ...result, told: true }
    }
    return result
  }

  onPageShow((first) => {
    if (!first) return
    if (made.unsure && !made.order) lookForOrder()
    else open()
  })
  onScopeDispose(() => void leave())
  return proxyRefs({
    exists: computed(() => !!made.order),
    /** Before an order is sent: the question that comes first, if any. */
    question: computed(() => (made.unsure ? () => offerLook('orderAgain') : undefined)),
    place,
    open,
    send,
    lookForOrder,
  })
}
