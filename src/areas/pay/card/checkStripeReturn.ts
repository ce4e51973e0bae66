import type { OrderRef } from '@/areas/pay/payInfo'
import { requestPaymentStatus } from '@/areas/pay/payment/api'
import { forgetPayments, noteReturn, paymentsOf } from '@/areas/pay/payment/notes'
import { followPayment, reportPayment } from '@/areas/pay/payment/orderPayments'
import { orderTypeOf } from '@/links/order'
import { isCapturePending, loadCardScript, waitForCapture } from './cardProvider'
import type { StripeReturnParams } from './stripeReturn'

export type ReturnResult = 'success' | 'processing' | 'failed'

interface Progress {
  onWait: () => void
  isWanted: () => boolean
}

/** Undefined when the provider knows no such payment. */
async function askProvider({ clientSecret, publishableKey }: StripeReturnParams, { onWait, isWanted }: Progress) {
  const client = (await loadCardScript())(publishableKey)
  const status = (await client.retrievePaymentIntent(clientSecret)).paymentIntent?.status
  if (!isCapturePending(status)) return status
  onWait()
  return (await waitForCapture(client, clientSecret, isWanted)) ?? 'processing'
}

/** Success is what the provider or the back-end says, never what the address does. */
async function resultOf(order: OrderRef, params: StripeReturnParams, progress: Progress): Promise<ReturnResult> {
  const { clientSecret, publishableKey } = params
  let status: string | undefined
  if (clientSecret)
    status = publishableKey ? await askProvider(params, progress).catch(() => 'processing') : 'processing'
  if (status === 'succeeded') return 'success'
  if (status && !isCapturePending(status)) return 'failed'
  if (order.orderId && (await requestPaymentStatus('stripe', order, params.paymentIntent))) return 'success'
  return status || params.redirectStatus === 'succeeded' ? 'processing' : 'failed'
}

/** From then on the order is asked for like any other. `order-paid` tells when a payment that is processing arrives. */
export async function checkStripeReturn(params: StripeReturnParams, progress: Progress): Promise<ReturnResult> {
  const order = { orderType: orderTypeOf(params.orderType, 'goods'), orderId: params.orderId }
  const result = await resultOf(order, params, progress)
  if (result === 'failed') forgetPayments(order, 'stripe')
  else if (order.orderId) {
    // Only where this browser knows of the payment does "paid" hold the order: anybody can write such an address.
    const isKnown = paymentsOf(order).length > 0
    noteReturn(order, 'stripe', params.paymentIntent)
    if (isKnown && (result === 'success' || params.redirectStatus === 'succeeded')) reportPayment(order)
    else followPayment(order, true)
  }
  return result
}
