// One record for goods orders and group-deal orders. Amounts are whole yen, times milliseconds.

import { DELIVERY_METHODS, type DeliveryMethod } from '@/areas/mall/deliveryMethods'
import { readReservation } from '@/areas/pickup/pickupRecords'
import {
  firstOf,
  firstText,
  type Id,
  idOf,
  isRecord,
  listOf,
  numberOf,
  rawTextOf,
  recordOf,
  textOf,
} from '@/lib/fields'
import { priceNumber } from '@/lib/prices'
import { DAY } from '@/lib/time'
import { type Aliases, wireOf } from '@/lib/wire'
import { type OrderType, orderTypeOf } from '@/links/order'
import { pointsUsedValue } from './orderPoints'
import { phaseOf } from './orderStates'
import type {
  WireDeliveryEvent,
  WireDeliveryTask,
  WireOrder,
  WireOrderLine,
  WireOrderPay,
  WireOrderShop,
  WireTrackingEvent,
} from './wire'

export type OrderRecord = ReturnType<typeof readOrder>
export type OrderGoodsLine = ReturnType<typeof readOrderLine>
export type MerchantDeliveryStatus = ReturnType<typeof readMerchantDelivery>

export function readOrderLine(row: unknown) {
  const line = wireOf<WireOrderLine & Aliases<'shop_goods_sku_id'>>(row)
  return {
    id: idOf(line.id),
    goodsId: idOf(line.goods_id),
    skuId: idOf(line.sku_id, line.shop_goods_sku_id),
    title: textOf(line.title),
    /** The chosen specification, plain or in Base64; `formatSpecText` shows it. */
    difference: textOf(line.difference),
    image: textOf(line.image),
    price: priceNumber(line.price),
    /** 0 outside a group deal. */
    groupPrice: priceNumber(line.group_price),
    number: numberOf(line.number) || 1,
    actualPayment: priceNumber(line.actual_payment),
    freightPrice: priceNumber(line.freight_price),
    discountPrice: priceNumber(line.discount_price),
    /** See `REFUND_STATUS`. */
    refundStatus: numberOf(line.refund_status),
    refundId: idOf(line.refund_id),
    groupNo: textOf(line.group_no),
    /** A group deal bought without a team. */
    alone: line.group_type === 'alone',
  }
}

function readMerchantDelivery(value: unknown) {
  const { status, context, task: taskRow } = wireOf<NonNullable<WireOrder['merchant_delivery']>>(value)
  const task = wireOf<WireDeliveryTask>(taskRow)
  return {
    status: textOf(status),
    context: textOf(context),
    plannedWindow: textOf(task.planned_window),
    courierName: textOf(task.courier_name),
    courierMobile: textOf(task.courier_mobile),
    failureReason: textOf(task.failure_reason),
    merchantNote: textOf(task.merchant_note),
    /** The latest first. */
    events: listOf(task.events)
      .map(wireOf<WireDeliveryEvent>)
      .map((event) => ({
        status: textOf(event.to_status_text),
        time: textOf(event.createtime_text),
        actor: textOf(event.actor_type_text),
        note: textOf(event.note),
      }))
      .reverse(),
  }
}

/** Seconds, milliseconds or a local date text; an order without any time sorts by its id. */
export function getOrderSortTime(row: unknown): number {
  const order = wireOf<WireOrder>(row)
  const created = [order.createtime, order.create_time, order.created_at]
  const paid = [order.paytime, order.paymenttime, order.payment_time]
  const text = firstText(...created, ...paid, order.updatetime, order.update_time, order.id)
  if (/^\d+(\.\d+)?$/.test(text)) return Number(text) > 1e11 ? Number(text) : Number(text) * 1000
  return Date.parse(text.replaceAll('-', '/')) || 0
}

export function hasOrderPayload(row: unknown): boolean {
  const order = wireOf<WireOrder>(row)
  return !!idOf(order.order_no, order.id) || listOf(order.goods).length > 0
}

/** `type` is for a response that doesn't name it. */
export function readOrder(row: unknown, type?: OrderType) {
  const order = wireOf<WireOrder>(row)
  const pay = wireOf<WireOrderPay>(order.pay)
  const shop = wireOf<WireOrderShop>(order.shop)
  const address = wireOf<NonNullable<WireOrder['address']>>(order.address)
  const logistics = wireOf<WireTrackingEvent>(order.logistics)
  const config = wireOf<WireOrder['config']>(order.config)
  const orderType = type ?? orderTypeOf(order.order_type)
  const id: Id = idOf(order.id)
  const state = numberOf(order.state)
  const phase = phaseOf(orderType, state)
  const method = Number.parseInt(textOf(order.delivery_method), 10)
  const paidAt = numberOf(order.paymenttime) * 1000
  const shopId = idOf(shop.shop_id, order.shop_id, shop.id)
  return {
    id,
    orderType,
    /** Tells a goods order from a group-deal order with the same id. */
    orderKey: `${orderType}-${id}`,
    orderNo: textOf(order.order_no),
    state,
    phase,
    deliveryMethod: (method >= 1 && method <= 4 ? method : DELIVERY_METHODS.EXPRESS) as DeliveryMethod,
    freightType: rawTextOf(order.freight_type),
    paid:
      (pay.pay_state ?? '') === '' ? paidAt > 0 || (state > 1 && phase !== 'closed') : numberOf(pay.pay_state) === 1,
    sortTime: getOrderSortTime(row),
    createdAt: numberOf(order.createtime) * 1000,
    paidAt,
    shippedAt: numberOf(order.delivertime) * 1000,
    receivedAt: numberOf(order.taketime) * 1000,
    createdText: textOf(order.createtime_text),
    updatedText: textOf(order.updatetime_text),
    completedText: textOf(order.dealtime_text),
    /** The server's own status line. */
    statetime: textOf(order.statetime),
    shop: {
      id: shopId,
      name: textOf(shop.shopname),
      /** Who answers its chat. */
      ownerId: idOf(wireOf<WireOrderShop['find_user']>(shop.find_user).user_id, shop.user_id, order.shop_user_id),
    },
    address: {
      name: textOf(address.name),
      mobile: textOf(address.mobile),
      text: textOf(address.address).replaceAll('/', ' '),
      landmark: textOf(address.address_name),
    },
    logistics: { status: textOf(logistics.status), context: textOf(logistics.context) },
    expressNo: textOf(order.express_no),
    expressCompanyName: firstText(order.express_display_name, recordOf(order.kuaidi).name, order.express_name),
    pickup: {
      code: textOf(order.pickup_code),
      address: textOf(order.pickup_address),
      phone: textOf(order.pickup_phone),
      hours: textOf(order.pickup_hours),
      done: !!idOf(order.pickup_at),
    },
    merchantDelivery: isRecord(order.merchant_delivery) ? readMerchantDelivery(order.merchant_delivery) : null,
    scheduledPickup: readReservation(order.scheduled_pickup),
    goods: listOf(order.goods).filter(isRecord).map(readOrderLine),
    pay: {
      orderPrice: priceNumber(pay.order_price),
      freightPrice: priceNumber(pay.freight_price),
      discountPrice: priceNumber(pay.discount_price),
      price: priceNumber(pay.price),
      actualPayment: priceNumber(firstOf(pay.actual_payment, order.actual_payment)),
      payNo: textOf(pay.pay_no),
      pointsUsed: pointsUsedValue(row),
    },
    /** How long until the order is closed, received or reviewed by itself; 0 where the server doesn't say. */
    limits: {
      cancel: numberOf(config.cancel_seconds) * 1000 || numberOf(config.cancel) * DAY,
      receiving: numberOf(config.receiving) * DAY,
      comment: numberOf(config.comment) * DAY,
    },
  }
}
