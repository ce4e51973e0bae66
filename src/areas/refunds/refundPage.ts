import type { RefundRecord } from '@/areas/order/afterSales/refundRecord'
import { numberOf } from '@/lib/fields'

/** The newest request for each order and set of goods, the newest first. */
export function mergeRefundOrders(refunds: readonly RefundRecord[]): RefundRecord[] {
  const seen = new Set<string>()
  return [...refunds]
    .sort((a, b) => b.sortTime - a.sortTime || numberOf(b.id) - numberOf(a.id))
    .filter(({ orderType, orderId, goodsIds }) => {
      const key = `${orderType}-${orderId}-${goodsIds}`
      return !seen.has(key) && seen.add(key)
    })
}
