// Payments that left the app and come back: by an address in the launch arguments, or by the user's switching back.

import { dismissStripeNativePayment } from '@/areas/pay/card/nativeSheet'
import { storeStripeReturnParams } from '@/areas/pay/card/stored'
import { isStripeSuccessStatus, parseStripeReturnParams } from '@/areas/pay/card/stripeReturn'
import { orderKey } from '@/areas/pay/payInfo'
import { parsePayPayReturnParams } from '@/areas/pay/paypay/payPayReturn'
import { digest } from '@/lib/signature'
import { orderTypeOf } from '@/links/order'
import { emitAppEvent, onAppEvent } from '@/platform/events'
import { forgetLaunchArguments, lastTakenArguments } from '@/platform/launch'
import { stored } from '@/platform/storage'
import { noteReturn, paidNotes, startedPayments } from './notes'
import { followPayment, reportPayment } from './orderPayments'
import { showOrder } from './paySuccess'
import { closePayPayPaymentWebviews, closeStripePaymentWebviews } from './webViews'

/** A digest: the return may hold the client secret. */
const lastStripeReturn = stored('kobanest:last_stripe_scheme_args', '')
/** Kept for what runs beside the app; nothing here reads it. */
const lastPayPayReturn = stored('kobanest:last_paypay_scheme_args', '')

onAppEvent('order-paid', (order) => {
  if (paidNotes(order).at(-1)?.method !== 'paypay') return
  closePayPayPaymentWebviews()
  lastPayPayReturn.write(orderKey(order))
})

function take(text: string): void {
  forgetLaunchArguments(text)
  lastTakenArguments.write(digest(text))
}

export function handlePayPayReturnArgs(text: string): boolean {
  const { isPayPayReturn, orderType, orderId } = parsePayPayReturnParams(text)
  if (!isPayPayReturn || !orderId) return false
  take(text)
  closePayPayPaymentWebviews()
  const order = { orderType: orderTypeOf(orderType, 'groups'), orderId }
  noteReturn(order, 'paypay')
  followPayment(order, true)
  return true
}

/** The buyer may have paid and switched back by hand. */
export function followStartedPayments(): void {
  for (const note of startedPayments()) if (!note.follows) followPayment(note, true)
}

/** The order opens whatever the return claims: its page shows what the back-end says. */
export function handleStripeReturnArgs(text: string): boolean {
  const params = parseStripeReturnParams(text)
  if (!params.isStripeReturn) return false
  take(text)
  closeStripePaymentWebviews()
  const { orderType, orderId, paymentIntent, redirectStatus, clientSecret } = params
  const signature = digest([orderType, orderId, paymentIntent, redirectStatus, clientSecret].join('|'))
  if (signature === lastStripeReturn.read()) return true
  lastStripeReturn.write(signature)
  storeStripeReturnParams(params)
  const order = { orderType: orderTypeOf(orderType, 'goods'), orderId }
  // The phone may have ended the app meanwhile, and with it the attempt that would say so.
  if (isStripeSuccessStatus(redirectStatus)) reportPayment(order)
  emitAppEvent('kobanest:stripe-return', params)
  void dismissStripeNativePayment({ orderType, orderId }).then(() => {
    if (orderId) showOrder(order)
  })
  return true
}
