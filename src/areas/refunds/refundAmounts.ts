import type { RefundItem, RefundRecord } from '@/areas/order/afterSales/refundRecord'
import type { OrderGoodsLine } from '@/areas/order/orderRecord'

/** What was paid for a line, from the order's payment and the line's; 0 is unknown. `single`: the order has no other. */
export function displayPayment({ order, line, single }: { order: number; line: number; single: boolean }): number {
  if (single && order > 0) return order
  return order > 0 && line > 0 ? Math.min(order, line) : line || order
}

/** For all units of a line: what was paid, else what they cost. */
export const linePayment = ({ actualPayment, price, number }: OrderGoodsLine): number => actualPayment || price * number

const displayActualPayment = ({ actualPayment, goods, goodsNumber }: RefundRecord): number =>
  displayPayment({
    order: actualPayment,
    line: linePayment(goods),
    single: (goodsNumber || goods.number) === 1,
  })

export const displayRefundAmount = (refund: RefundRecord): number => refund.price ?? displayActualPayment(refund)

type ShownRefundItem = Pick<RefundItem, 'id' | 'title' | 'image' | 'difference' | 'quantity' | 'amount'>

/** A request without a list of items is about its one goods line. */
export function refundItems({ items, goods }: RefundRecord): ShownRefundItem[] {
  if (items.length || !goods.id) return items
  const { id, title, image, difference, actualPayment, price } = goods
  return [{ id, title, image, difference, quantity: 1, amount: actualPayment || price }]
}
