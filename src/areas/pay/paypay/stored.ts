import { type OrderRef, orderKey } from '@/areas/pay/payInfo'
import { numberOf, rawTextOf, recordOf } from '@/lib/fields'
import { orderTypeOf } from '@/links/order'
import { storedPendingPayPay } from '@/stores/stored'

interface PendingPayPayPayment extends OrderRef {
  createdAt: number
}

const LIFETIME = 2 * 60 * 60 * 1000

export const rememberPendingPayPayPayment = ({ orderType, orderId }: OrderRef) =>
  void storedPendingPayPay.write({ orderType, orderId, createdAt: Date.now() })

export function getPendingPayPayPayment(): PendingPayPayPayment | null {
  const record = recordOf(storedPendingPayPay.read())
  const orderId = rawTextOf(record.orderId)
  const createdAt = numberOf(record.createdAt)
  if (!orderId) return null
  if (Date.now() - createdAt <= LIFETIME)
    return { orderType: orderTypeOf(record.orderType, 'groups'), orderId, createdAt }
  storedPendingPayPay.remove()
  return null
}

/** The record of another order stays. */
export function clearPendingPayPayPayment(order: OrderRef): void {
  const pending = getPendingPayPayPayment()
  if (pending && orderKey(pending) === orderKey(order)) storedPendingPayPay.remove()
}
