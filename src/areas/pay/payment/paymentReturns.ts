// Payments that left the app and come back: by an address in the launch arguments, or by the user's switching back.

import { watch } from 'vue'
import { dismissStripeNativePayment } from '@/areas/pay/card/nativeSheet'
import { storeStripeReturnParams } from '@/areas/pay/card/stored'
import { parseStripeReturnParams } from '@/areas/pay/card/stripeReturn'
import { type OrderRef, orderKey } from '@/areas/pay/payInfo'
import { parsePayPayReturnParams } from '@/areas/pay/paypay/payPayReturn'
import { getPendingPayPayPayment } from '@/areas/pay/paypay/stored'
import { digest } from '@/lib/signature'
import { orderTypeOf } from '@/links/order'
import { appVisible } from '@/platform/appState'
import { emitAppEvent } from '@/platform/events'
import { forgetLaunchArguments, lastTakenArguments } from '@/platform/launch'
import { stored } from '@/platform/storage'
import { noteUser } from '@/stores/stored'
import { requestPayPayPaymentStatus } from './api'
import { isPaymentCompleted, paySuccess, showOrder } from './paySuccess'
import { closePayPayPaymentWebviews, closeStripePaymentWebviews } from './webViews'

/** A digest: the return may hold the client secret. */
const lastStripeReturn = stored('kobanest:last_stripe_scheme_args', '')
/** Kept for what runs beside the app; nothing here reads it. */
const lastPayPayReturn = stored('kobanest:last_paypay_scheme_args', '')

const PAYPAY_CHECKS = [0, 120, 350, 800, 1500, 2800, 5000, 8000]
let checks: ReturnType<typeof setTimeout>[] = []
let checking = false

function stopChecks(): void {
  for (const check of checks.splice(0)) clearTimeout(check)
}
watch(appVisible, (visible) => visible || stopChecks(), { flush: 'sync' })

async function confirmPayPayReturn(order: OrderRef): Promise<void> {
  if (checking || isPaymentCompleted(order)) return
  checking = true
  const paid = await requestPayPayPaymentStatus(order)
  checking = false
  if (!paid) return
  closePayPayPaymentWebviews()
  lastPayPayReturn.write(orderKey(order))
  paySuccess(order)
}

/** The back-end may hear of the payment some seconds after the buyer is back. */
function schedulePayPayReturnChecks(order: OrderRef): void {
  stopChecks()
  const sameUser = noteUser()
  const check = () => (sameUser() ? confirmPayPayReturn(order) : stopChecks())
  if (appVisible.value) checks = PAYPAY_CHECKS.map((delay) => setTimeout(check, delay))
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
  schedulePayPayReturnChecks({ orderType: orderTypeOf(orderType, 'groups'), orderId })
  return true
}

/** A return address that has come with this show goes first. */
export function processPendingPayPayPayment(): void {
  const pending = getPendingPayPayPayment()
  if (pending && !checks.length) schedulePayPayReturnChecks({ orderType: pending.orderType, orderId: pending.orderId })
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
