// The lines of an order that can come back, and what the server offers for a choice of them. Amounts are whole yen.

import type { WireRefundItem } from '@/areas/order/afterSales/wire'
import { firstText, idOf, isRecord, listOf, numberOf, rawTextOf, textOf, wholeOf } from '@/lib/fields'
import { priceNumber } from '@/lib/prices'
import { wireOf } from '@/lib/wire'
import { orderTypeOf } from '@/links/order'
import type { WireRefundableLine, WireRefundableOrder, WireRefundQuote } from './wire'

/**
 * These types follow the readers below, so a field added to or dropped from a reader changes them
 * too.
 */
export type RefundLine = ReturnType<typeof readRefundLine>
export type RefundableOrderLine = ReturnType<typeof readRefundableLine>
export type RefundQuote = ReturnType<typeof readRefundQuote>

function readRefundLine(row: unknown) {
  const line = wireOf<WireRefundItem>(row)
  return {
    /** Of the order's line. */
    id: idOf(line.order_goods_id, line.id),
    image: textOf(line.image),
    title: textOf(line.title),
    difference: textOf(line.difference),
    /** Units asked for. */
    quantity: numberOf(line.selected_quantity) || numberOf(line.quantity) || 1,
    /** Units bought. */
    number: numberOf(line.number) || numberOf(line.line_quantity),
    price: priceNumber(line.price),
    /** For all units bought. */
    paid: priceNumber(line.line_value_amount) || priceNumber(line.actual_payment),
    displayPayment: priceNumber(line.display_actual_payment),
  }
}

function readRefundableLine(row: unknown) {
  const line = wireOf<WireRefundableLine>(row)
  // Kept as text until it is checked: `Number('')` would be 0, which can't be told from a real
  // state 0. "0" gives 0, while an empty text or a negative number gives -1.
  const state = rawTextOf(line.active_refund_state)
  // The spread has to come first. `readRefundLine` prefers `order_goods_id` for the id, and the
  // `id` after the spread replaces it with the row's own.
  return {
    ...readRefundLine(row),
    id: idOf(line.id),
    refundable: wholeOf(line.refundable_quantity),
    activeRefundId: idOf(line.active_refund_id),
    /** -1 for none. */
    activeRefundState: /^\d+$/.test(state) ? Number(state) : -1,
    latestRefundId: idOf(line.latest_refund_id),
  }
}

/**
 * A line without an id is dropped, since it couldn't be named in a request. The shop's name is
 * looked for at the top level first, then inside `order`.
 */
export function readSelectableItems(data: unknown) {
  const { items, shopname, order } = wireOf<WireRefundableOrder>(data)
  return {
    shopName: firstText(shopname, wireOf<WireRefundableOrder>(order).shopname),
    lines: listOf(items)
      .map(readRefundableLine)
      .filter(({ id }) => id),
  }
}

/**
 * Rows that aren't records are dropped before reading, but a line without an id stays, unlike in
 * `readSelectableItems`. The three amounts go on to `quoteLimit`, which clamps the goods and
 * freight parts to `max`.
 */
export function readRefundQuote(data: unknown) {
  const quote = wireOf<WireRefundQuote>(data)
  return {
    orderId: idOf(quote.order_id),
    orderType: orderTypeOf(quote.order_type),
    shopName: textOf(quote.shopname),
    lines: listOf(quote.items).filter(isRecord).map(readRefundLine),
    max: priceNumber(quote.max_refund_amount),
    goodsAmount: priceNumber(quote.goods_refund_amount),
    freightAmount: priceNumber(quote.freight_refund_amount),
  }
}

/**
 * `paid` and `displayPayment` are divided by the units bought, while `price` is used undivided.
 * Rounding means that units needn't add up to the line: 1000 paid for 3 gives 333 each, 999 in
 * all.
 */
export function itemTransactionUnitAmount(
  line: Pick<RefundLine, 'paid' | 'price' | 'number' | 'displayPayment'>,
): number {
  // An unknown number of units is read as 0; counting it as 1 avoids a division by zero.
  const units = Math.max(1, line.number)
  if (line.paid > 0) return Math.round(line.paid / units)
  return line.price > 0 ? line.price : Math.round(line.displayPayment / units)
}
