// What the form is about, whichever way it was opened: a draft, one whole order line, or a request to edit.

import { mapData, type Result, successOf } from '@/app/http/results'
import { type RefundRecord, readRefund } from '@/areas/order/afterSales/refundRecord'
import type { OrderRef } from '@/areas/pay/payInfo'
import { fetchRefund, hydrateRefundPaymentData } from '@/areas/refunds/api'
import type { Id } from '@/lib/fields'
import { safeParseMaybeEncodedJson } from '@/lib/safeJson'
import type { RefundAnswers } from './api'
import { getRefundMaxAmount, initEditRefundAmount, initRefundAmount, quoteLimit, type RefundLimit } from './refundLimit'
import type { RefundLine, RefundQuote } from './refundQuote'

export interface RefundApplication extends OrderRef {
  /** Empty for a new request. */
  id: Id
  shopName: string
  lines: RefundLine[]
  limit: RefundLimit
  /** What the form starts with. */
  answers: RefundAnswers
}

const blank = (money: number): RefundAnswers => ({
  expressType: -1,
  type: -1,
  reason: -1,
  money,
  images: [],
  content: '',
})

export function applicationOfDraft(quote: RefundQuote): RefundApplication {
  const { orderId, orderType, shopName, lines, max } = quote
  return { id: '', orderId, orderType, shopName, lines, limit: quoteLimit(quote), answers: blank(max) }
}

function linesOf(record: RefundRecord): RefundLine[] {
  const { items, goods } = record
  if (items.length)
    return items.map((item) => ({ ...item, paid: item.lineValueAmount || item.actualPayment, displayPayment: 0 }))
  const displayPayment = getRefundMaxAmount(record, false)
  return goods.id ? [{ ...goods, quantity: goods.number, paid: goods.actualPayment, displayPayment }] : []
}

function applicationOf(record: RefundRecord, limit: RefundLimit): RefundApplication {
  const { id, orderId, orderType, shop } = record
  return { id, orderId, orderType, shopName: shop.name, lines: linesOf(record), limit, answers: blank(limit.total) }
}

/** Null for a payload that names no line of an order. */
export async function initRefundData(data: string): Promise<Result<RefundApplication | null>> {
  const given = readRefund(safeParseMaybeEncodedJson(data))
  if (!given.orderId || !given.goods.id) return successOf(null)
  return mapData(await hydrateRefundPaymentData(given), (payload) => {
    if (!payload) return null
    const record = { ...payload, id: '', goodsNumber: payload.goodsNumber || 1 }
    return applicationOf(record, initRefundAmount(record))
  })
}

function applicationToEdit(record: RefundRecord): RefundApplication {
  const { expressType, kind, reason, price, images, content } = record
  const limit = initEditRefundAmount(record)
  const money = price && price > 0 && price <= limit.total ? price : limit.total
  const answers = { expressType, type: kind, reason, money, images: images.slice(0, 4), content }
  return { ...applicationOf(record, limit), answers }
}

export async function loadEditRefundData(id: Id, failure: string): Promise<Result<RefundApplication | null>> {
  const result = await fetchRefund(id)
  if (!result.ok) return { ...result, message: failure }
  return { ...result, data: result.data && applicationToEdit(result.data) }
}
