import { requestStripePaymentStatus } from '@/areas/pay/payment/api'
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
export async function checkStripeReturn(params: StripeReturnParams, progress: Progress): Promise<ReturnResult> {
  const { clientSecret, publishableKey, orderId } = params
  let status: string | undefined
  if (clientSecret)
    status = publishableKey ? await askProvider(params, progress).catch(() => 'processing') : 'processing'
  if (status === 'succeeded') return 'success'
  if (status && !isCapturePending(status)) return 'failed'
  const order = { orderType: orderTypeOf(params.orderType, 'goods'), orderId }
  if (orderId && progress.isWanted() && (await requestStripePaymentStatus(order, params.paymentIntent)))
    return 'success'
  return status || params.redirectStatus === 'succeeded' ? 'processing' : 'failed'
}
