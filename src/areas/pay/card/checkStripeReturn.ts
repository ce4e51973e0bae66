import type { OrderRef } from '@/areas/pay/payInfo'
import { requestPaymentStatus } from '@/areas/pay/payment/api'
import { ARRIVAL, forgetPayments, notePayment, noteReported, paymentsOf } from '@/areas/pay/payment/notes'
import { pause } from '@/lib/time'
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

/**
 * The order is asked for before it can be paid again. Only where this browser knows of the payment does a return that
 * says "paid" do more, as anybody can write such an address.
 */
function noteReturn(order: OrderRef, { paymentIntent }: StripeReturnParams, saysPaid: boolean): void {
  if (!paymentsOf(order).length) notePayment([order], 'stripe', paymentIntent)
  else if (saysPaid) noteReported(order)
}

/** Success is what the provider or the back-end says, never what the address does. */
async function resultOf(order: OrderRef, params: StripeReturnParams, progress: Progress): Promise<ReturnResult> {
  const { clientSecret, publishableKey } = params
  let status: string | undefined
  if (clientSecret)
    status = publishableKey ? await askProvider(params, progress).catch(() => 'processing') : 'processing'
  if (status === 'succeeded') return 'success'
  if (status && !isCapturePending(status)) return 'failed'
  const mayArrive = !!status || params.redirectStatus === 'succeeded'
  const endsAt = Date.now() + ARRIVAL.within
  for (let round = 0; order.orderId && progress.isWanted() && Date.now() <= endsAt; round += 1) {
    if (await requestPaymentStatus('stripe', order, params.paymentIntent)) return 'success'
    if (!mayArrive) break
    if (!round) {
      progress.onWait()
      noteReturn(order, params, params.redirectStatus === 'succeeded')
    }
    await pause(ARRIVAL.askedEvery)
  }
  return mayArrive ? 'processing' : 'failed'
}

export async function checkStripeReturn(params: StripeReturnParams, progress: Progress): Promise<ReturnResult> {
  const order = { orderType: orderTypeOf(params.orderType, 'goods'), orderId: params.orderId }
  const result = await resultOf(order, params, progress)
  if (result === 'success' && order.orderId) noteReturn(order, params, true)
  if (result === 'failed') forgetPayments(order, 'stripe')
  return result
}
