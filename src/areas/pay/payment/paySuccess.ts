// Where every payment ends. A watcher, a return and an order's page may all report the same one.

import { ask } from '@/app/dialogs'
import { toast } from '@/app/toast'
import { type OrderRef, orderKey } from '@/areas/pay/payInfo'
import texts from '@/areas/pay/texts/payment'
import { useText } from '@/i18n/useText'
import { splitAddress } from '@/lib/query'
import { orderDetailsLink } from '@/links/order'
import { emitAppEvent } from '@/platform/events'
import { openPage, replacePage, topPage, type Visit, visits } from '@/platform/pages'
import { moveOrderCounters } from '@/stores/orderCounters'
import { noteUser } from '@/stores/stored'
import { notePaid } from './notes'

declare module '@/platform/events' {
  interface AppEvents {
    'order-paid': OrderRef
  }
}

const t = useText(texts)
const HOME = '/pages/index'
/** It tells the buyer by itself, and leads to the order. */
const RETURN_PAGE = '/pages/pay/stripe-return'
/** By order: the page that shows it, or from which its payment began. */
const awaitedOn = new Map<string, Visit['id']>()

export const awaitPaymentOn = (order: OrderRef, page: Visit) => void awaitedOn.set(orderKey(order), page.id)

const linkOf = ({ orderType, orderId }: OrderRef) => orderDetailsLink(orderType, orderId)

export function isOrderShown(order: OrderRef): boolean {
  const top = topPage()
  return top?.path === splitAddress(linkOf(order)).path && (top.query.order_id || top.query.id) === order.orderId
}

/** The checkout that has made the order gives way to it. Any other page may hold what the user has typed. */
export function showOrder(order: OrderRef): void {
  if (isOrderShown(order)) return
  if (topPage()?.reloadLink === linkOf(order)) replacePage(linkOf(order))
  else openPage(linkOf(order))
}

async function tellElsewhere(order: OrderRef): Promise<void> {
  const sameUser = noteUser()
  const message = { title: t('paySuccess'), text: t('paySuccessDesc'), confirm: t('viewOrder'), cancel: t('later') }
  if ((await ask(message)) && sameUser()) showOrder(order)
}

/** Only for what the back-end has reported as paid. `isBack`: the buyer has just come back to the app. */
export function paySuccess(order: OrderRef, isBack = false): void {
  if (!notePaid(order)) return
  if (order.orderType === 'goods') moveOrderCounters({ pay: -1, delive: 1 })
  const top = topPage()
  const isAwaited =
    isOrderShown(order) ||
    top?.reloadLink === linkOf(order) ||
    top?.id === awaitedOn.get(orderKey(order)) ||
    (isBack && visits.value.length === 1 && top?.path === HOME)
  emitAppEvent('order-paid', order)
  if (top?.path === RETURN_PAGE) return
  if (!isAwaited) return void tellElsewhere(order)
  showOrder(order)
  void toast(t('paySuccess'), { icon: 'success' })
}
