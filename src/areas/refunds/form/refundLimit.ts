// The most that a request can ask for, its parts, and the words that say so.

import type { RefundRecord } from '@/areas/order/afterSales/refundRecord'
import { displayPayment, linePayment } from '@/areas/refunds/refundAmounts'
import texts from '@/areas/refunds/texts/refundApply'
import { useText } from '@/i18n/useText'
import { formatYenAmount } from '@/lib/prices'
import type { RefundQuote } from './refundQuote'

/**
 * For a `total` of zero or more, `goods` and `freight` together never exceed it, because `limitOf`
 * clamps them. They may add up to less.
 */
export interface RefundLimit {
  total: number
  goods: number
  freight: number
  /** States the maximum, to somebody who asks for more. */
  info: string
}

const t = useText(texts)
const FREIGHT_PER_LINE = 2
const amount = (yen: number) => ({ amount: formatYenAmount(yen) })
/**
 * The floor of 0 is applied last, so a negative `max` gives 0 and not a negative part.
 */
const within = (value: number, max: number) => Math.max(0, Math.min(max, value))

/**
 * `withFreight` only chooses the wording; `max` is printed as it comes. The goods total appears
 * only next to a discount, and parts that are 0 are left out.
 */
function buildAmountInfo(max: number, { goodsTotal = 0, discount = 0, freight = 0, withFreight = true } = {}) {
  const parts = [t(withFreight ? 'amountInfo.maxPrefix' : 'amountInfo.noteMaxPrefix', amount(max))]
  if (discount > 0)
    parts.push(t('amountInfo.totalPart', amount(goodsTotal)), t('amountInfo.discountPart', amount(discount)))
  if (freight > 0)
    parts.push(t(withFreight ? 'amountInfo.freightIncludedPart' : 'amountInfo.freightExcludedPart', amount(freight)))
  return parts.join('')
}

/**
 * Goods are served first and freight gets what is left. With a total of 1000, goods of 900 and
 * freight of 200, the freight becomes 100.
 */
function limitOf(total: number, goodsPart: number, freightPart: number, info: string): RefundLimit {
  const goods = within(goodsPart, total)
  return { total, goods, freight: within(freightPart, total - goods), info }
}

export const quoteLimit = ({ max, goodsAmount, freightAmount }: RefundQuote): RefundLimit =>
  limitOf(max, goodsAmount, freightAmount, buildAmountInfo(max, { freight: freightAmount }))

export function getRefundMaxAmount(record: RefundRecord, withFreight: boolean): number {
  const { goods, actualPayment, goodsNumber } = record
  // Freight raises the line's amount, but `displayPayment` still caps it at the order's payment:
  // 900 + 200 against an order of 1000 gives 1000. For a single unit with a known order payment,
  // that payment is returned whatever `withFreight` says.
  const line = linePayment(goods) + (withFreight ? goods.freightPrice : 0)
  return displayPayment({ order: actualPayment, line, single: (goodsNumber || goods.number) === 1 })
}

/** For one whole line, where the server names no maximum. */
export function initRefundAmount(record: RefundRecord): RefundLimit {
  const { goods, goodsNumber, freightType } = record
  const withFreight = goodsNumber === 1 || freightType === FREIGHT_PER_LINE
  const total = getRefundMaxAmount(record, withFreight)
  // Capped at the total, so that `total - freight` below can't turn negative.
  const freight = withFreight ? Math.min(total, goods.freightPrice) : 0
  const info = buildAmountInfo(total, {
    goodsTotal: goods.price * goods.number,
    discount: goods.discountPrice || (withFreight || record.id ? record.discountPrice : 0),
    freight: goods.freightPrice,
    withFreight,
  })
  return limitOf(total, total - freight, freight, info)
}

export function initEditRefundAmount(record: RefundRecord): RefundLimit {
  const { maxRefundAmount: total, items } = record
  // Without a maximum from the server, or without items to split it over, the limit is worked out
  // from the goods line.
  if (total <= 0 || !items.length) return initRefundAmount(record)
  // An item whose own maximum is 0 counts with its `amount`. The sums may exceed `total`;
  // `limitOf` trims them.
  const goods = items.reduce((sum, item) => sum + (item.maxRefundAmount || item.amount), 0)
  const freight = items.reduce((sum, item) => sum + item.maxFreightAmount, 0)
  return limitOf(total, goods, freight, buildAmountInfo(total))
}

/** Whole yen; an empty field stays empty. */
export const amountOf = (text: string): number | '' => (text ? Math.round(Number(text)) || 0 : '')
