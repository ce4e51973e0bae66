// What the server leaves out of a refund is taken from its order.

import type { RefundRecord } from '@/areas/order/afterSales/refundRecord'
import type { OrderGoodsLine, OrderRecord } from '@/areas/order/orderRecord'

/** Two sizes of one product share a goods id, so the line's own id and its SKU are tried over all lines first. */
export function findMatchedOrderGoods(
  { goods: lines }: OrderRecord,
  goods: OrderGoodsLine,
): OrderGoodsLine | undefined {
  const matches = (['id', 'skuId', 'goodsId'] as const).map((name) =>
    lines.find((line) => goods[name] && line[name] === goods[name]),
  )
  return matches.find(Boolean) ?? (lines.length === 1 ? lines[0] : undefined)
}

const COPIED = [
  'actualPayment',
  'price',
  'freightPrice',
  'discountPrice',
  'number',
  'difference',
  'image',
  'title',
] as const

export const lacksOrderData = ({ actualPayment, points, orderNo, orderedText, orderedAt }: RefundRecord): boolean =>
  !actualPayment || points.used === undefined || !(orderNo || orderedText || orderedAt)

export function completeFromOrder(refund: RefundRecord, order: OrderRecord): RefundRecord {
  const line = findMatchedOrderGoods(order, refund.goods)
  const copied = line ? COPIED.filter((name) => line[name]).map((name) => [name, line[name]]) : []
  return {
    ...refund,
    goods: { ...refund.goods, ...(Object.fromEntries(copied) as Partial<OrderGoodsLine>) },
    actualPayment: order.pay.actualPayment || order.pay.price || refund.actualPayment,
    points: { ...refund.points, used: order.pay.pointsUsed },
    goodsNumber: refund.goodsNumber || order.goods.length || 1,
    freightType: refund.freightType || Number(order.freightType) || 0,
    orderNo: refund.orderNo || order.orderNo,
    orderedAt: refund.orderedAt || order.createdAt,
    orderedText: refund.orderedText || order.createdText,
  }
}
