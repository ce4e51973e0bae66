// The addresses by which a card payment comes back from a bank's page. What they claim is never proof of payment.

import type { OrderRef } from '@/areas/pay/payInfo'
import { APP_SCHEME, getStripeReturnParam } from '@/areas/pay/payment/returnParams'
import { textOf } from '@/lib/fields'
import { buildQuery } from '@/lib/query'

export interface StripeReturnParams {
  isStripeReturn: boolean
  /** As the address has it. */
  orderType: string
  orderId: string
  publishableKey: string
  paymentIntent: string
  clientSecret: string
  redirectStatus: string
}

declare module '@/platform/events' {
  interface AppEvents {
    'kobanest:stripe-return': StripeReturnParams
  }
}

export const CLIENT_SECRET_PARAM = 'payment_intent_client_secret'

/** From the id itself or from a client secret. */
export const getStripePaymentIntentId = (text: string) => /^pi_[a-zA-Z\d]+(?=$|_secret_)/.exec(text.trim())?.[0] ?? ''

export const isStripeSuccessStatus = (status: unknown) =>
  ['succeeded', 'success', 'paid', 'complete', 'completed'].includes(textOf(status).toLowerCase())

export function parseStripeReturnParams(url: string): StripeReturnParams {
  const param = (name: string) => getStripeReturnParam(url, name)
  const clientSecret = param(CLIENT_SECRET_PARAM)
  return {
    isStripeReturn: param('stripe_return') === '1' || /:\/\/stripe-return|\/pages\/pay\/stripe-return/.test(url),
    orderType: param('order_type'),
    orderId: param('order_id'),
    publishableKey: param('publishable_key'),
    paymentIntent: param('payment_intent') || param('payment_intent_id') || getStripePaymentIntentId(clientSecret),
    clientSecret,
    redirectStatus: param('redirect_status'),
  }
}

/** What a return leaves out fits every order. */
export const isMatchingStripeReturn = (params: { orderType: string; orderId: string }, order: OrderRef) =>
  ['', order.orderId].includes(params.orderId) && ['', order.orderType].includes(params.orderType.toLowerCase())

/** Into the app, or to the return page under `webOrigin`. */
export function buildStripeReturnUrl(
  order: OrderRef,
  intent: { publishableKey: string; paymentIntentId: string },
  webOrigin?: string,
): string {
  const query = buildQuery({
    stripe_return: 1,
    order_type: order.orderType,
    order_id: order.orderId,
    publishable_key: intent.publishableKey,
    payment_intent_id: intent.paymentIntentId,
  })
  return webOrigin
    ? `${webOrigin}/?${query}#/pages/pay/stripe-return`
    : `${APP_SCHEME}//stripe-return/callback?${query}`
}

/** Adds what the provider would, before the fragment. */
export function withRedirectStatus(returnUrl: string, clientSecret: string, status: string): string {
  const [address, ...fragment] = returnUrl.split('#')
  const query = buildQuery({ [CLIENT_SECRET_PARAM]: clientSecret, redirect_status: status })
  return [`${address}${address.includes('?') ? '&' : '?'}${query}`, ...fragment].join('#')
}
