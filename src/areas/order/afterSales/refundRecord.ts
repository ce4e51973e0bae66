// One after-sales request. The same reader takes the server's record, a row of its list, a stored snapshot and the
// payload that hands an order line to the form. Amounts are whole yen, times milliseconds.

import { pickNumericValue } from '@/areas/order/orderPoints'
import { getOrderSortTime, readOrderLine } from '@/areas/order/orderRecord'
import { firstText, idOf, isRecord, listOf, numberOf, rawTextOf, textOf, timeOf, wholeOf } from '@/lib/fields'
import { priceNumber } from '@/lib/prices'
import { type Unread, wireOf } from '@/lib/wire'
import { orderTypeOf } from '@/links/order'
import type {
  WireCourier,
  WireRefund,
  WireRefundedOrder,
  WireRefundGoods,
  WireRefundItem,
  WireRefundPay,
  WireRefundShop,
  WireReturnAddress,
} from './wire'

/**
 * Derived from the reader, so a field added to or removed from readRefund changes this type and
 * what snapshotOfRefund can use.
 */
export type RefundRecord = ReturnType<typeof readRefund>
export type RefundItem = ReturnType<typeof readRefundItem>

/**
 * Both fields are filled by readCourier; where a row has no code of its own, `code` repeats the
 * name.
 */
export interface Courier {
  name: string
  code: string
}

// biome-ignore format: one spelling after the other
const POINTS_USED_KEYS: readonly (keyof WireRefundPay)[] = ['score_deduct', 'scoreDeduct', 'refund_score', 'refundScore', 'use_score', 'useScore', 'used_score', 'usedScore', 'score_used', 'scoreUsed']

/** The first that is given; 0 is a value. */
const given = (...values: unknown[]) => values.map((value) => rawTextOf(value).trim()).find(Boolean)

/** -1 for none. */
function codeOf(...values: unknown[]): number {
  // The first value that is not blank decides alone: ('', 3) gives 3, while a text that is no
  // number gives -1 even if a number follows it. Without any value, Number(undefined) is NaN and
  // also ends as -1.
  const code = Number(given(...values))
  return Number.isFinite(code) ? code : -1
}

/**
 * Unlike `given`, this passes over 0: ('0', '1200') gives 1200. The result is 0 only when no value
 * is above 0, so it cannot tell a real 0 from a missing amount.
 */
const firstAmount = (...values: unknown[]) => values.map((value) => priceNumber(value)).find((yen) => yen > 0) ?? 0

/**
 * A given 0 wins over later spellings, so points that were really returned as 0 are not replaced
 * by the next field.
 */
const pointsOf = (...values: unknown[]) => wholeOf(given(...values))

/**
 * The two refund amounts treat 0 differently. With refund_amount 0 and max_refund_amount 500,
 * `amount` is read from the 0, as the request was for nothing, while `maxRefundAmount` takes the
 * 500. A missing or zero quantity ends as 1, so each item stands for at least one unit.
 */
function readRefundItem(row: unknown) {
  const item = wireOf<WireRefundItem>(row)
  return {
    /** The order line. */
    id: idOf(item.order_goods_id, item.id),
    title: textOf(item.title),
    image: textOf(item.image),
    difference: textOf(item.difference),
    /** The units asked for. */
    quantity: numberOf(item.quantity) || numberOf(item.selected_quantity) || 1,
    /** The units bought. */
    number: numberOf(item.number) || numberOf(item.line_quantity) || 1,
    price: priceNumber(item.price),
    actualPayment: priceNumber(item.actual_payment),
    lineValueAmount: priceNumber(item.line_value_amount),
    /** What was asked for. */
    amount: priceNumber(
      given(item.refund_amount, item.max_refund_amount),
      firstAmount(item.actual_payment, item.price),
    ),
    maxRefundAmount: firstAmount(item.max_refund_amount, item.refund_amount),
    maxFreightAmount: firstAmount(item.max_freight_amount, item.freight_amount),
  }
}

function readGoods(refund: Unread<WireRefund>) {
  // The goods may be an object under either of two names or the first row of a list. The first
  // candidate that is a record wins, so an empty value in `goods` does not hide `product`.
  const goods = wireOf<WireRefundGoods>([refund.goods, refund.product, listOf(refund.goods_list)[0]].find(isRecord))
  // The three texts come after the spread so that they replace the raw fields. Each tries the
  // goods' own spellings first and then those of the refund itself; the result goes through the
  // same reader as any order line.
  return readOrderLine({
    ...goods,
    image: firstText(goods.image, goods.thumb, goods.cover, goods.img, refund.goods_image, refund.image),
    title: firstText(goods.title, goods.name, goods.goods_name, goods.product_name, refund.goods_title, refund.title),
    difference: firstText(goods.difference, goods.sku_text, goods.spec, goods.sku, refund.difference),
  } satisfies Unread<WireRefundGoods>)
}

/**
 * A row with neither name, label, title nor code gets an empty name, and readRefund drops it from
 * the list.
 */
function readCourier(row: unknown): Courier {
  const courier = wireOf<WireCourier>(row)
  const name = firstText(courier.name, courier.label, courier.title, courier.code)
  return { name, code: firstText(courier.code, courier.value, name) }
}

/** A given 0 is a request for nothing; null where no amount is given. */
function readPrice(...values: unknown[]): number | null {
  // `given` only answers whether there is an amount; the amount itself is the first above 0. So
  // (0) gives 0, (0, 1200) gives 1200, and blanks alone give null.
  return given(...values) === undefined ? null : firstAmount(...values)
}

/**
 * Every field tolerates several spellings, and their order is the order of preference. Snapshots
 * are read back through here too, so a spelling that refundSnapshot writes has to stay among those
 * that are read.
 */
export function readRefund(row: unknown) {
  const refund = wireOf<WireRefund>(row)
  // Backs up the order's id, number and times where the refund does not carry them itself.
  const order = wireOf<WireRefundedOrder>(refund.order)
  const pay = wireOf<WireRefundPay>(refund.pay)
  const shop = wireOf<WireRefundShop>(refund.shop)
  const config = wireOf<WireRefund['config']>(refund.config)
  // Despite its name in the response, this part holds the address that goods are sent back to.
  const address = wireOf<WireReturnAddress>(refund.shopConfig)
  // Read before the record is built because `goodsIds` falls back to the id of these goods.
  const goods = readGoods(refund)
  const kindText = firstText(refund.type_text, refund.refund_type_text)
  // A server without a text for the kind writes "Type 1".
  const [, kindInText] = /^type\s+(\d+)$/i.exec(kindText) ?? []
  // The trailing 0 in `state` makes a request without a state one that waits for the seller,
  // instead of the -1 that codeOf gives elsewhere. "Type 1" in the text supplies kind 1 when no
  // number field is given, and leaves `kindText` empty so that it is not shown as a name. At most
  // four images are kept, counted after blank ones are removed.
  return {
    id: idOf(refund.id, refund.refund_id, refund.order_refund_id),
    state: codeOf(refund.state, refund.status, 0),
    orderId: idOf(refund.order_id, order.id),
    orderType: orderTypeOf(refund.order_type),
    orderNo: firstText(refund.order_no, refund.orderNo, order.order_no),
    orderedText: firstText(
      refund.order_createtime_text,
      refund.order_time_text,
      refund.orderTimeText,
      order.createtime_text,
    ),
    orderedAt: timeOf(refund.order_createtime, refund.order_createtime_ts, refund.orderTime, order.createtime),
    sortTime: getOrderSortTime(row),
    createdAt: timeOf(refund.createtime),
    agreedAt: timeOf(refund.agreetime),
    returnedAt: timeOf(refund.returntime),
    createdText: textOf(refund.createtime_text),
    updatedText: textOf(refund.updatetime_text),
    rejectedText: textOf(refund.rejecttime_text),
    completedText: textOf(refund.completetime_text),
    closedText: textOf(refund.closingtime_text),
    /** In days: for the seller to answer, the buyer to send the goods, and the seller to confirm them. */
    limits: {
      agree: numberOf(config.autoagree),
      return: numberOf(config.returntime),
      receive: numberOf(config.receivingtime),
    },
    shop: {
      id: idOf(shop.id, shop.shop_id, refund.shop_id, refund.store_id),
      name: firstText(shop.shopname, shop.name, shop.store_name, refund.shopname, refund.shop_name, refund.store_name),
    },
    returnAddress: {
      name: firstText(address.returnName, address.return_name),
      phone: firstText(address.returnPhoneNum, address.return_phone_num, address.returnPhone),
      addr: firstText(address.returnAddr, address.return_addr, address.returnAddress),
    },
    refuseContent: textOf(refund.refuse_content),
    kind: codeOf(refund.type, refund.refund_type, kindInText),
    kindText: kindInText ? '' : kindText,
    reason: codeOf(refund.reason, refund.refund_reason),
    reasonText: textOf(refund.reason_text),
    /** Whether the buyer had received the goods. */
    expressType: codeOf(refund.expressType, refund.express_type),
    expressTypeText: textOf(refund.expressType_text),
    price: readPrice(refund.price, refund.refund_price, refund.refundPrice, refund.amount, refund.refund_amount),
    /** What was paid for the whole order; 0 where that is unknown. */
    actualPayment: firstAmount(refund.actual_payment, pay.actual_payment, pay.price),
    /** How many lines the order has; 0 where that is unknown. */
    goodsNumber: numberOf(refund.goods_number),
    freightType: numberOf(refund.freight_type),
    maxRefundAmount: priceNumber(refund.max_refund_amount),
    discountPrice: priceNumber(refund.discount_price),
    points: {
      used: pickNumericValue([pay, refund], POINTS_USED_KEYS),
      returned: pointsOf(refund.score_return_actual, refund.scoreReturnActual, refund.score_return, refund.scoreReturn),
      preview: pointsOf(refund.score_return_preview, refund.scoreReturnPreview),
    },
    shipment: {
      /** A courier's code or name. */
      courier: firstText(
        refund.express_name,
        refund.express_code,
        refund.return_express_name,
        refund.return_express_code,
      ),
      trackingNumber: firstText(refund.express_no, refund.expressNo, refund.return_express_no),
    },
    couriers: listOf(refund.kuaidi)
      .map(readCourier)
      .filter(({ name }) => name),
    images: listOf(refund.images).map(textOf).filter(Boolean).slice(0, 4),
    content: rawTextOf(refund.refund_content),
    goodsIds: firstText(refund.goods_ids, listOf(refund.goods_ids).map(textOf).join(), goods.id),
    goods,
    items: listOf(refund.items).filter(isRecord).map(readRefundItem),
  }
}
