import { type OrderRef, orderKey } from '@/areas/pay/payInfo'
import { numberOf, rawTextOf, recordOf } from '@/lib/fields'
import { orderTypeOf } from '@/links/order'
import { storedPendingPayPay } from '@/stores/stored'

interface PendingPayPayPayment extends OrderRef {
  createdAt: number
  /** A checkout has made way for this order already. */
  shown: boolean
}

const LIFETIME = 2 * 60 * 60 * 1000

/** Stays until the payment is confirmed or the order is closed. */
export const rememberPendingPayPayPayment = ({ orderType, orderId }: OrderRef) =>
  void storedPendingPayPay.write({ orderType, orderId, createdAt: Date.now() })

export function getPendingPayPayPayment(): PendingPayPayPayment | null {
  const record = recordOf(storedPendingPayPay.read())
  const orderId = rawTextOf(record.orderId)
  const createdAt = numberOf(record.createdAt)
  if (!orderId) return null
  if (Date.now() - createdAt <= LIFETIME)
    return { orderType: orderTypeOf(record.orderType, 'groups'), orderId, createdAt, shown: record.shown === true }
  storedPendingPayPay.remove()
  return null
}

export function isPayPayPending(order: OrderRef): boolean {
  const pending = getPendingPayPayPayment()
  return !!pending && orderKey(pending) === orderKey(order)
}

export function notePendingPayPayShown(order: OrderRef): void {
  if (isPayPayPending(order)) storedPendingPayPay.write({ ...getPendingPayPayPayment(), shown: true })
}

/** The record of another order stays. */
export function clearPendingPayPayPayment(order: OrderRef): void {
  if (isPayPayPending(order)) storedPendingPayPay.remove()
}
