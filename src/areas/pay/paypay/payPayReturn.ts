// The addresses by which PayPay sends the buyer back.

import type { OrderRef } from '@/areas/pay/payInfo'
import { APP_SCHEME, getStripeReturnParam } from '@/areas/pay/payment/returnParams'
import { buildQuery, parseUrl, safeDecodeURIComponent } from '@/lib/query'
import { orderDetailsLink, orderTypeOf } from '@/links/order'

interface PayPayReturnParams {
  isPayPayReturn: boolean
  /** As the address has it. */
  orderType: string
  orderId: string
}

const returnQuery = ({ orderType, orderId }: OrderRef) =>
  buildQuery({ paypay_return: 1, paypay_order_type: orderType, paypay_order_id: orderId })

export const buildPayPayAppReturnUrl = (order: OrderRef) =>
  `${APP_SCHEME}//paypay-return/callback?${returnQuery(order)}`

/** For a browser: the order's details. */
export function buildPayPayReturnUrl(order: OrderRef, origin: string): string {
  const route = orderDetailsLink(order.orderType, order.orderId)
  return `${origin}/#${route}${route.includes('?') ? '&' : '?'}${returnQuery(order)}`
}

/** Android's browsers open an app by this form, or else the fallback. */
export const buildPayPayIntentUrl = (order: OrderRef, fallbackUrl: string) =>
  `intent://paypay-return/callback?${returnQuery(order)}#Intent;scheme=lanternbrookia;package=com.lanternbrookia;` +
  `S.browser_fallback_url=${encodeURIComponent(fallbackUrl)};end`

export function parsePayPayReturnParams(address: string): PayPayReturnParams {
  const text = safeDecodeURIComponent(safeDecodeURIComponent(address))
  const param = (name: string) => getStripeReturnParam(text, name)
  return {
    isPayPayReturn: param('paypay_return') === '1' || /:\/\/paypay-return|\/static\/paypay-return\.html/.test(text),
    orderType: param('paypay_order_type') || param('order_type') || 'groups',
    orderId: param('paypay_order_id') || param('order_id') || param('id'),
  }
}

/** Some browsers hand the return address back with its route percent-encoded. Empty for any other address. */
export function recoverMalformedPayPayBrowserUrl(address: string): string {
  const { isPayPayReturn, orderType, orderId } = parsePayPayReturnParams(address)
  const origin = parseUrl(address)?.origin
  if (!/%2fpages/i.test(address) || !isPayPayReturn || !orderId || !origin) return ''
  return buildPayPayReturnUrl({ orderType: orderTypeOf(orderType, 'groups'), orderId }, origin)
}
