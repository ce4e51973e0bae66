// What the details page shows until its own response is there. A snapshot has the server's field names.

import { getRefundDetailStateFromGoods } from '@/areas/order/afterSales/afterSales'
import type { OrderGoodsLine, OrderRecord } from '@/areas/order/orderRecord'
import type { WireOrderLine } from '@/areas/order/wire'
import { type Id, wireId } from '@/lib/fields'
import type { Unread } from '@/lib/wire'
import type { RefundRecord } from './refundRecord'
import type { WireRefund, WireRefundItem, WireRefundPay, WireRefundShop, WireReturnAddress } from './wire'

/**
 * `id`, `goods` and `shop` are required, since both writers below supply them. The optional parts
 * depend on the source: `pay` comes from an order line, while `config`, `shopConfig` and `items`
 * come from a refund record.
 */
export interface RefundDetailSnapshot extends Unread<WireRefund> {
  /**
   * The refund's id, not the order line's. It names the storage entry and is compared again when
   * that is read.
   */
  id: Id
  goods: Unread<WireOrderLine>
  shop: Unread<WireRefundShop>
  pay?: Unread<WireRefundPay>
  config?: Unread<WireRefund['config']>
  shopConfig?: Unread<WireReturnAddress>
  items?: Unread<WireRefundItem>[]
}

/**
 * Records hold milliseconds and the server's fields seconds: 1500 becomes 1, so a round trip loses
 * the part below a second.
 */
const seconds = (time: number) => Math.floor(time / 1000)

/** An order line under the server's field names. */
const writeOrderLine = (line: OrderGoodsLine): Unread<WireOrderLine> => ({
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

/**
 * Builds a provisional refund from what the order list knows. The line's status is translated into
 * a refund state, and no limits or refund times are written, as the order has none.
 */
export function snapshotOfOrderLine(order: OrderRecord, line: OrderGoodsLine): RefundDetailSnapshot {
  const orderPayment = order.pay.actualPayment || order.pay.price
  // The best known price of the line: with nothing paid on record, a group price of 800 and a
  // price of 1000, it is 800. It also replaces the price inside `goods`; only when all three are 0
  // does the refund's price fall back to the order's payment.
  const linePrice = line.actualPayment || line.groupPrice || line.price
  // The order has no times for the refund, so its last change, or else its creation, stands in for
  // both the update and the closing text.
  const changed = order.updatedText || order.createdText
  return {
    id: line.refundId,
    order_id: order.id,
    order_no: order.orderNo,
    order_type: order.orderType,
    shop_id: order.shop.id,
    state: getRefundDetailStateFromGoods(line),
    price: linePrice || orderPayment,
    actual_payment: line.actualPayment || orderPayment,
    order_createtime: seconds(order.createdAt),
    order_createtime_text: order.createdText,
    createtime_text: order.createdText,
    updatetime_text: changed,
    closingtime_text: changed,
    goods_number: order.goods.length,
    pay: { actual_payment: order.pay.actualPayment, price: order.pay.price },
    shop: { id: order.shop.id, shopname: order.shop.name },
    goods: { ...writeOrderLine(line), price: linePrice },
  }
}

/**
 * The inverse of readRefund for the fields listed here. Used points, images and the buyer's text
 * are not written, so they are absent after reading back until the response arrives. Codes of -1
 * are written as they are and read as -1 again.
 */
export function snapshotOfRefund(refund: RefundRecord): RefundDetailSnapshot {
  const { limits, returnAddress, shipment, points, shop } = refund
  return {
    id: refund.id,
    order_id: refund.orderId,
    order_no: refund.orderNo,
    order_type: refund.orderType,
    state: refund.state,
    price: refund.price,
    actual_payment: refund.actualPayment,
    order_createtime: seconds(refund.orderedAt),
    order_createtime_text: refund.orderedText,
    // A row of the list may come without the limits, and its countdown would read as timed out.
    createtime: limits.agree && seconds(refund.createdAt),
    agreetime: limits.return && seconds(refund.agreedAt),
    returntime: limits.receive && seconds(refund.returnedAt),
    config: { autoagree: limits.agree, returntime: limits.return, receivingtime: limits.receive },
    createtime_text: refund.createdText,
    updatetime_text: refund.updatedText,
    rejecttime_text: refund.rejectedText,
    completetime_text: refund.completedText,
    closingtime_text: refund.closedText,
    refuse_content: refund.refuseContent,
    type: refund.kind,
    type_text: refund.kindText,
    reason: refund.reason,
    reason_text: refund.reasonText,
    expressType: refund.expressType,
    expressType_text: refund.expressTypeText,
    score_return_actual: points.returned,
    score_return_preview: points.preview,
    express_name: shipment.courier,
    express_no: shipment.trackingNumber,
    kuaidi: refund.couriers,
    shopConfig: { returnName: returnAddress.name, returnPhoneNum: returnAddress.phone, returnAddr: returnAddress.addr },
    shop: { id: shop.id, shopname: shop.name },
    goods_number: refund.goodsNumber,
    goods: writeOrderLine(refund.goods),
    items: refund.items.map(({ id, title, image, difference, quantity, amount }) => ({
      id,
      title,
      image,
      difference,
      quantity,
      refund_amount: amount,
    })),
  }
}
