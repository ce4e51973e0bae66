import type { RefundRecord } from '@/areas/order/afterSales/refundRecord'
import { firstOf, isRecord, numberOf } from '@/lib/fields'
import { safeJsonParse } from '@/lib/safeJson'

/** Finds the rows of a list response, which may lie in JSON texts and further wrappers. An unknown shape has none. */
export function readRefundPage(data: unknown, page: number): { rows: unknown[]; more: boolean; total: number } {
  const root = safeJsonParse(data)
  const wrapped = isRecord(root) ? [root.data, root.result, root.payload].map((inner) => safeJsonParse(inner)) : []
  const candidates = [root, ...wrapped]
  for (const candidate of candidates) {
    if (Array.isArray(candidate)) return { rows: candidate, more: false, total: candidate.length }
    if (!isRecord(candidate)) continue
    const rows = firstOf(candidate.data, candidate.list, candidate.rows, candidate.records, candidate.items)
    if (isRecord(rows)) candidates.push(rows)
    if (!Array.isArray(rows)) continue
    const current = numberOf(firstOf(candidate.current_page, candidate.currentPage, candidate.page)) || page
    const last = numberOf(firstOf(candidate.last_page, candidate.lastPage, candidate.page_count, candidate.pageCount))
    const total = numberOf(firstOf(candidate.total, candidate.total_count, candidate.count)) || rows.length
    return { rows, more: rows.length > 0 && current < last, total }
  }
  return { rows: [], more: false, total: 0 }
}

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
