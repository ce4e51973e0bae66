// Payments that left the app and come back: by an address in the launch arguments, or by the user's switching back.

import { dismissStripeNativePayment } from '@/areas/pay/card/nativeSheet'
import { storeStripeReturnParams } from '@/areas/pay/card/stored'
import { parseStripeReturnParams } from '@/areas/pay/card/stripeReturn'
import { type OrderRef, orderKey } from '@/areas/pay/payInfo'
import { pollPayPay } from '@/areas/pay/paypay/payPayPoll'
import { parsePayPayReturnParams } from '@/areas/pay/paypay/payPayReturn'
import { getPendingPayPayPayment } from '@/areas/pay/paypay/stored'
import { digest } from '@/lib/signature'
import { orderTypeOf } from '@/links/order'
import { emitAppEvent } from '@/platform/events'
import { forgetLaunchArguments, lastTakenArguments } from '@/platform/launch'
import { stored } from '@/platform/storage'
import { isPaymentCompleted, paySuccess, showOrder } from './paySuccess'
import { closePayPayPaymentWebviews, closeStripePaymentWebviews } from './webViews'

/** A digest: the return may hold the client secret. */
const lastStripeReturn = stored('kobanest:last_stripe_scheme_args', '')
/** Kept for what runs beside the app; nothing here reads it. */
const lastPayPayReturn = stored('kobanest:last_paypay_scheme_args', '')

async function confirmPayPayReturn(order: OrderRef): Promise<void> {
  if (isPaymentCompleted(order) || (await pollPayPay(order)) !== 'paid') return
  closePayPayPaymentWebviews()
  lastPayPayReturn.write(orderKey(order))
  paySuccess(order)
}

function take(text: string): void {
  forgetLaunchArguments(text)
  lastTakenArguments.write(digest(text))
}

export function handlePayPayReturnArgs(text: string): boolean {
  const { isPayPayReturn, orderType, orderId } = parsePayPayReturnParams(text)
  if (!isPayPayReturn || !orderId) return false
  take(text)
  closePayPayPaymentWebviews()
  void confirmPayPayReturn({ orderType: orderTypeOf(orderType, 'groups'), orderId })
  return true
}

/** The buyer may have paid and switched back by hand. */
export function processPendingPayPayPayment(): void {
  const pending = getPendingPayPayPayment()
  if (pending) void confirmPayPayReturn({ orderType: pending.orderType, orderId: pending.orderId })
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
  emitAppEvent('kobanest:stripe-return', params)
  void dismissStripeNativePayment({ orderType, orderId }).then(() => {
    if (orderId) showOrder({ orderType: orderTypeOf(orderType, 'goods'), orderId })
  })
  return true
}
