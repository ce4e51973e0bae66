// All of these are quiet: the client words their failures itself, and those of status and availability not at all.

import { post } from '@/app/http/request'
import { payloadOf, withData } from '@/app/http/results'
import { type OrderRef, type PayInfo, type PaymentMethod, readPayInfo } from '@/areas/pay/payInfo'
import { wireId } from '@/lib/fields'
import { isPayPayStatusPaid, isStatusUnpaid, isStripePaymentStatusPaid, readPaymentAvailability } from './paymentReply'

/**
 * The id goes through wireId, and `order_type` names the kind of order, apart from the `type` that
 * the calls below use for the way of paying.
 */
const orderFields = ({ orderType, orderId }: OrderRef) => ({ order_type: orderType, order_id: wireId(orderId) })

export const getPayInfo = async (order: OrderRef, timeout?: number) =>
  withData(await post('/kobanest/pay/getPay', orderFields(order), { quiet: true, timeout }), (data, body) =>
    readPayInfo(payloadOf(data, body), order.orderType),
  )

/**
 * `info` is itself an order reference, so one object gives the order and the token that goes with
 * it.
 */
export async function requestPayment(info: PayInfo, type: PaymentMethod, returnUrl: string, timeout?: number) {
  const fields = { ...orderFields(info), type, method: 'app', code: null, token: info.token, return_url: returnUrl }
  return withData(await post('/kobanest/pay/payment', fields, { quiet: true, timeout }), payloadOf)
}

export async function requestPaymentAvailability() {
  // `ok` isn't looked at: a body without a boolean for Stripe reads as null, whatever the cause.
  const { body } = await post('/kobanest/pay/paymentAvailability', {}, { quiet: true, timeout: 8000 })
  return readPaymentAvailability(body)
}

const IS_PAID: Record<PaymentMethod, (report: unknown) => boolean> = {
  paypay: isPayPayStatusPaid,
  stripe: isStripePaymentStatusPaid,
}

/** Undefined without a clear answer. */
export async function requestPaymentStatus(
  type: PaymentMethod,
  order: OrderRef,
  paymentIntentId = '',
): Promise<boolean | undefined> {
  // For PayPay the condition is false, and spreading false adds no field.
  const fields = { type, ...orderFields(order), ...(type === 'stripe' && { payment_intent_id: paymentIntentId }) }
  const result = await post('/kobanest/pay/paymentStatus', fields, { quiet: true, timeout: 15_000 })
  // A failed request says nothing about the payment; false here would count as a clear no.
  if (!result.ok) return undefined
  const report = payloadOf(result.data, result.body)
  // The yes is tried first. Then `{ paid: 0 }` gives false, while a card report of `{ status:
  // 'pending' }` gives undefined.
  return IS_PAID[type](report) || (isStatusUnpaid(report) ? false : undefined)
}
