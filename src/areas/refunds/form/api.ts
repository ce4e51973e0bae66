// These calls show no toast. A failure's message is the server's, else the given `failure`.

import { get, post } from '@/app/http/request'
import { failureOf, type Result, withData, withFailureText } from '@/app/http/results'
import type { OrderRef } from '@/areas/pay/payInfo'
import { type Fields, type Id, idOf, numberOf, recordOf, textOf, wireId } from '@/lib/fields'
import { readRefundQuote, readSelectableItems } from './refundQuote'

interface RequestedLine {
  id: Id
  quantity: number
}

export interface RefundAnswers {
  /** Each is a code of `refundOptions`, or -1 while nothing is chosen. */
  expressType: number
  type: number
  reason: number
  /** Empty while the field is. */
  money: number | ''
  images: string[]
  content: string
}

/** The data may lie in a second envelope, which can say no as well. */
function unwrap(result: Result<unknown>, failure: string): Result<unknown> {
  if (!result.ok) return withFailureText(result, failure)
  const inner = recordOf(result.data)
  if (!Object.hasOwn(inner, 'code')) return result
  return numberOf(inner.code) === 1
    ? { ...result, data: inner.data }
    : failureOf('refused', textOf(inner.msg) || failure)
}

const orderFields = ({ orderId, orderType }: OrderRef) => ({ order_id: wireId(orderId) || 0, order_type: orderType })
const itemsOf = (lines: readonly RequestedLine[]) =>
  lines.map(({ id, quantity }) => ({ order_goods_id: wireId(id), quantity }))

export async function fetchSelectableItems(order: OrderRef, failure: string) {
  const result = await get('/kobanest/refund/selectableItems', orderFields(order), { quiet: true })
  return withData(unwrap(result, failure), readSelectableItems)
}

/** `draft` is the quote as it came, which is how it is stored. */
export async function fetchRefundQuote(order: OrderRef, lines: readonly RequestedLine[], failure: string) {
  const sent = await post(
    '/kobanest/refund/quoteApply',
    { ...orderFields(order), items: itemsOf(lines) },
    { quiet: true },
  )
  const result = withData(unwrap(sent, failure), (data) => ({ quote: readRefundQuote(data), draft: recordOf(data) }))
  return result.ok && !result.data.quote.lines.length ? failureOf('refused', failure) : result
}

async function send(path: string, answers: RefundAnswers, fields: Fields, failure: string): Promise<Result<Id>> {
  const { expressType, type, reason, images, content } = answers
  const sent = await post(
    path,
    { ...fields, expressType, type, reason, images, refund_content: content },
    { quiet: true },
  )
  const result = withData(unwrap(sent, failure), (data) => idOf(data))
  return result.ok && !result.data ? failureOf('refused', failure) : result
}

/** Gives the new request's id. */
export function addRefund(order: OrderRef & { lines: RequestedLine[] }, answers: RefundAnswers, failure: string) {
  const items = itemsOf(order.lines)
  const fields = { id: 0, ...orderFields(order), goods: items[0].order_goods_id, items, money: answers.money }
  return send('/kobanest/refund/addApply', answers, fields, failure)
}

export const editRefund = (id: Id, answers: RefundAnswers, failure: string) =>
  send('/kobanest/refund/editRefund', answers, { id: wireId(id), price: answers.money }, failure)
