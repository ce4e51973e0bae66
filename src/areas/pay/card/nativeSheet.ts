// The phone's own card sheet.

import type { OrderRef } from '@/areas/pay/payInfo'
import type { PaymentIntentData } from '@/areas/pay/payment/paymentReply'
import { firstText, flagOf, recordOf, textOf } from '@/lib/fields'
import { systemInfo } from '@/platform/device'
import { callNative } from '@/platform/native'
import { buildStripeReturnUrl } from './stripeReturn'

interface StripeNativePaymentResult {
  success: boolean
  status: string
  errMsg: string
}

const PLUGIN = 'Kobanest-Push'
const CANNOT_START = ['stripe_native_unavailable', 'stripe_activity_unavailable', 'stripe_start_failed']
const DISMISS_LIMIT = 4500

/** Undefined where the card page has to take the payment: in a browser, on Android, or when the sheet can't start. */
export async function presentStripePayment(
  order: OrderRef,
  intent: PaymentIntentData,
): Promise<StripeNativePaymentResult | undefined> {
  if (systemInfo().os !== 'ios') return undefined
  const answer = await callNative(PLUGIN, 'presentStripePayment', {
    ...intent,
    ...order,
    mode: 'payment_sheet',
    paymentMethodCode: 'stripe_payment_sheet',
    merchantName: 'KOBANEST',
    returnURL: buildStripeReturnUrl(order, intent),
  })
  if (answer.is !== 'done') return undefined
  const fields = recordOf(answer.value)
  if (CANNOT_START.includes(textOf(fields.code))) return undefined
  return {
    success: flagOf(fields.success),
    status: firstText(fields.status, fields.native_status).toLowerCase(),
    errMsg: firstText(fields.errMsg, fields.message),
  }
}

/** Settles even when the shell never answers. */
export function dismissStripeNativePayment(order: { orderType: string; orderId: string }): Promise<void> {
  return new Promise((resolve) => {
    const limit = setTimeout(resolve, DISMISS_LIMIT)
    void callNative(PLUGIN, 'dismissStripePayment', order).then(() => {
      clearTimeout(limit)
      resolve()
    })
  })
}
