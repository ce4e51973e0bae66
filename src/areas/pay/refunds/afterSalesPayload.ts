import type { OrderGoodsLine, OrderRecord } from '@/areas/order/orderRecord'
import { wireId } from '@/lib/fields'

export type AfterSalesPayload = ReturnType<typeof buildAfterSalesPayload>

/** An order line under the server's field names. */
export const writeOrderLine = (line: OrderGoodsLine) => ({
  id: wireId(line.id),
  goods_id: wireId(line.goodsId),
  sku_id: wireId(line.skuId),
  title: line.title,
  difference: line.difference,
  image: line.image,
  number: line.number,
  price: line.price,
  actual_payment: line.actualPayment,
  freight_price: line.freightPrice,
  discount_price: line.discountPrice,
  refund_status: line.refundStatus,
  refund_id: wireId(line.refundId) || 0,
})

/** Hands one line of an order to the refund form, in its `data` parameter. */
export function buildAfterSalesPayload(order: OrderRecord, line?: OrderGoodsLine) {
  const { pay } = order
  return {
    order_id: wireId(order.id) || 0,
    order_type: order.orderType,
    goods: line ? writeOrderLine(line) : {},
    shopname: order.shop.name,
    freight_type: Number(order.freightType) || 0,
    discount_price: pay.discountPrice,
    goods_number: order.goods.length || 1,
    actual_payment: pay.actualPayment || pay.price,
    pay: {
      actual_payment: pay.actualPayment,
      price: pay.price,
      order_price: pay.orderPrice,
      freight_price: pay.freightPrice,
      discount_price: pay.discountPrice,
    },
  }
}
