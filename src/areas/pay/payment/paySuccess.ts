// Where every payment ends. A watcher, a return and the list's follow-up may all report the same one.

import { type OrderRef, orderKey } from '@/areas/pay/payInfo'
import { clearPendingPayPayPayment, isPayPayPending } from '@/areas/pay/paypay/stored'
import { splitAddress } from '@/lib/query'
import { orderDetailsLink } from '@/links/order'
import { emitAppEvent } from '@/platform/events'
import { openPage, replacePage, topPage } from '@/platform/pages'
import { moveOrderCounters } from '@/stores/orderCounters'

declare module '@/platform/events' {
  interface AppEvents {
    'order-paid': OrderRef
  }
}

const PAYING_PAGE = /^\/pages\/(user|apps\/groups)\/order\/(order|addorder|confirm|details)$/
const completed = new Set<string>()

export const isPaymentCompleted = (order: OrderRef) => completed.has(orderKey(order))

export function isOrderShown({ orderType, orderId }: OrderRef): boolean {
  const top = topPage()
  const { path } = splitAddress(orderDetailsLink(orderType, orderId))
  return top?.path === path && (top.query.order_id || top.query.id) === orderId
}

/** Takes the place of a paying page only: any other may hold what the user has typed. */
export function showOrder(order: OrderRef): void {
  if (isOrderShown(order)) return
  const link = orderDetailsLink(order.orderType, order.orderId)
  const top = topPage()
  if (top && PAYING_PAGE.test(top.path)) replacePage(link)
  else openPage(link)
}

/** Only for what the back-end has reported as paid. */
export function paySuccess(order: OrderRef): void {
  clearPendingPayPayPayment(order)
  if (isPaymentCompleted(order)) return
  completed.add(orderKey(order))
  if (order.orderType === 'goods') moveOrderCounters({ pay: -1, delive: 1 })
  emitAppEvent('order-paid', order)
  showOrder(order)
}

/** The order's own record tells how an awaited PayPay payment has ended. */
export function settlePendingPayPay(order: OrderRef, paid: boolean): void {
  if (!paid) clearPendingPayPayPayment(order)
  else if (isPayPayPending(order)) paySuccess(order)
}
