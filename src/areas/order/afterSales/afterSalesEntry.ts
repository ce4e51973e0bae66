import type { Id } from '@/lib/fields'

interface AfterSalesEntry<Line> {
  action: 'empty' | 'select' | 'detail' | 'choose'
  /** The first line of each refund, for "detail" and "choose". */
  goods: Line[]
}

/** Where an order's after-sales button leads. */
export function resolveAfterSalesEntry<Line extends { refundId: Id }>(
  lines: readonly Line[],
  canApply: (line: Line) => boolean,
): AfterSalesEntry<Line> {
  if (lines.some(canApply)) return { action: 'select', goods: [] }
  const goods = lines.filter(
    (line) => line.refundId && line === lines.find(({ refundId }) => refundId === line.refundId),
  )
  if (!goods.length) return { action: 'empty', goods }
  return { action: goods.length === 1 ? 'detail' : 'choose', goods }
}
