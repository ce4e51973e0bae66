// Which lines of an order may ask for a refund, and what became of those that have.

import { REFUND_STATE } from '@/areas/order/afterSales/refundStates'
import type { OrderGoodsLine, OrderRecord } from '@/areas/order/orderRecord'

/**
 * What an order line carries. The numbers differ from those of REFUND_STATE: a completed refund is
 * 3 here and 4 there, a rejected one 5 here and 2 there.
 */
const REFUND_STATUS = { NONE: 0, REFUNDING: 1, TO_RETURN: 2, COMPLETED: 3, CLOSED: 4, REJECTED: 5 } as const

/** The state of the refund behind each status of a line. */
const REFUND_STATES = new Map<number, number>([
  [REFUND_STATUS.REFUNDING, REFUND_STATE.WAIT_SELLER],
  [REFUND_STATUS.TO_RETURN, REFUND_STATE.WAIT_RETURN],
  [REFUND_STATUS.COMPLETED, REFUND_STATE.COMPLETED],
  [REFUND_STATUS.CLOSED, REFUND_STATE.CLOSED],
  [REFUND_STATUS.REJECTED, REFUND_STATE.REJECTED],
])

/**
 * Undefined for a line without a refund and for a status that the map does not know.
 */
export const getRefundStateFromGoodsStatus = (status: number): number | undefined => REFUND_STATES.get(status)

/**
 * Status 5 becomes state 2; a status without an entry in the map is passed on unchanged.
 */
export const getRefundDetailStateFromGoods = ({ refundStatus }: OrderGoodsLine): number =>
  REFUND_STATES.get(refundStatus) ?? refundStatus

/**
 * An order without a phase is refused, even when it is paid.
 */
const canOrderApplyAfterSales = ({ paid, phase }: OrderRecord): boolean =>
  paid && !!phase && phase !== 'unpaid' && phase !== 'closed'

/** A closed refund may be applied for again. */
export const canApplyAfterSales = (order: OrderRecord, { refundStatus }: OrderGoodsLine): boolean =>
  canOrderApplyAfterSales(order) && (refundStatus === REFUND_STATUS.NONE || refundStatus === REFUND_STATUS.CLOSED)

export const hasApplicableAfterSales = (order: OrderRecord): boolean =>
  order.goods.some((line) => canApplyAfterSales(order, line))

/**
 * Either sign is enough: a line whose status is 0 still counts when it has a refund id.
 */
const hasGoodsAfterSalesRecord = (line: OrderGoodsLine): boolean => line.refundStatus > 0 || !!line.refundId

export const getPrimaryAfterSalesGoods = (order: OrderRecord): OrderGoodsLine | undefined =>
  order.goods.find(hasGoodsAfterSalesRecord)

export const hasAfterSalesEntry = (order: OrderRecord): boolean =>
  hasApplicableAfterSales(order) || !!getPrimaryAfterSalesGoods(order)

/**
 * The length is checked because `every` is true for an empty list, which would make an order
 * without lines a refunded one.
 */
export const isRefundCompletedOrder = ({ goods }: OrderRecord): boolean =>
  goods.length > 0 && goods.every((line) => line.refundStatus === REFUND_STATUS.COMPLETED)
