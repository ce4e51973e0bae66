import { stateOf } from '../../../src/areas/order/orderStates'
import type { WireOrder, WireOrderLine } from '../../../src/areas/order/wire'
import type { World } from '../../world'
import { translate } from '../common/dictionary'
import { timeText } from '../common/times'
import { reservationRow } from '../groups/pickup'
import { groupTypeOf } from '../groups/teams'
import { carrierOf, merchantDeliveryOf, trackingOf } from './deliveries'
import type { SampleOrder, SampleOrderLine } from './sampleOrder'

export const orderLineRow = ({ goods, sku, ...line }: SampleOrderLine, lang = 'ja-JP'): WireOrderLine => ({
  id: line.id,
  goods_id: goods.id,
  sku_id: sku.id,
  title: translate(goods.title, lang),
  difference: sku.options.join(','),
  image: goods.images[0],
  price: line.price.toFixed(2),
  number: line.number,
  actual_payment: line.actualPayment.toFixed(2),
  refund_status: line.refundStatus,
  refund_id: line.refundId,
  ...(goods.kind === 'groups' && {
    group_price: line.price.toFixed(2),
    group_no: line.group?.team?.groupNo ?? '',
    group_type: groupTypeOf(line.group),
  }),
})

export function orderRow(world: World, order: SampleOrder, lang = 'ja-JP'): WireOrder {
  const { id, shop, deliveryMethod, paymenttime } = order
  const [latest] = trackingOf(order, lang)
  return {
    id,
    order_type: order.type,
    order_no: order.orderNo,
    state: stateOf(order.type, order.phase),
    delivery_method: deliveryMethod,
    freight_type: 0,
    createtime: order.createtime,
    createtime_text: timeText(order.createtime),
    updatetime_text: timeText(order.updatetime),
    paymenttime,
    delivertime: order.delivertime,
    taketime: order.taketime,
    dealtime_text: timeText(order.dealtime),
    shop_id: shop.id,
    shop: { id: shop.id, shopname: shop.name, user_id: shop.ownerId, find_user: { user_id: shop.ownerId } },
    address: order.address ?? null,
    logistics: latest && { status: latest.status, context: latest.context, time: latest.time },
    express_no: carrierOf(order).number,
    express_name: carrierOf(order).name,
    pickup_code: deliveryMethod > 2 ? String(100_000 + ((id * 7919) % 900_000)) : '',
    pickup_at: order.pickupAt,
    ...(deliveryMethod === 3 && selfPickupOf(shop)),
    merchant_delivery: merchantDeliveryOf(order, lang),
    scheduled_pickup: reservationRow(world, order),
    goods: order.lines.map((line) => orderLineRow(line, lang)),
    pay: {
      order_price: order.orderPrice.toFixed(2),
      freight_price: order.freight.toFixed(2),
      discount_price: order.discount.toFixed(2),
      price: order.price.toFixed(2),
      actual_payment: order.price.toFixed(2),
      pay_no: order.payNo,
      pay_state: Number(paymenttime > 0),
      score_deduct: order.points,
    },
    config: { cancel_seconds: order.cancelSeconds, receiving: 10, comment: 15 },
  }
}

/** Where and when a buyer collects from the shop. */
export const selfPickupOf = (shop: SampleOrder['shop']) => ({
  pickup_address: `${shop.place.join('')} 1-2-3 ${shop.name}`,
  pickup_phone: '03-1234-5678',
  pickup_hours: '10:00–19:00',
})
