import { get, post } from '@/app/http/request'
import { mapData, type Result, withData } from '@/app/http/results'
import type { PageOf } from '@/app/http/withPage'
import { type Courier, type RefundRecord, readRefund } from '@/areas/order/afterSales/refundRecord'
import { fetchOrder } from '@/areas/order/api'
import { withListPage } from '@/areas/order/listPage'
import { type Id, idOf, recordOf, unwrapPayload, wireId } from '@/lib/fields'
import { withPlainDigits } from '@/lib/typedNumber'
import { completeFromOrder, lacksOrderData } from './refundCompletion'

const LOAD_LIMIT = 12_000

async function hydrateRefundData(refund: RefundRecord): Promise<RefundRecord> {
  if (!refund.orderId) return refund
  const order = await fetchOrder(refund.orderType, refund.orderId, { quiet: true, timeout: LOAD_LIMIT })
  return order.ok && order.data ? completeFromOrder(refund, order.data) : refund
}

/**
 * For a new request that stands in a page's address, which outlives the user: only the order says that it is theirs.
 * Null when the response holds no order.
 */
export const hydrateRefundPaymentData = async (refund: RefundRecord): Promise<Result<RefundRecord | null>> =>
  mapData(
    await fetchOrder(refund.orderType, refund.orderId, { quiet: true, timeout: LOAD_LIMIT }),
    (order) => order && (refund.actualPayment ? refund : completeFromOrder(refund, order)),
  )

/** Quiet, and completed from the order. Null when the response holds no refund. */
export async function fetchRefund(id: Id): Promise<Result<RefundRecord | null>> {
  const query = { id, _refresh: Date.now() }
  const response = await get('/kobanest/refund/getRefundInfo', query, { quiet: true, timeout: LOAD_LIMIT })
  const result = withData(response, (data) => readRefund(unwrapPayload(data)))
  if (!result.ok) return result
  if (!result.data.id) return { ...result, data: null }
  return lacksOrderData(result.data) ? { ...result, data: await hydrateRefundData(result.data) } : result
}

export const fetchRefunds = async (page: number): Promise<Result<PageOf<RefundRecord>>> =>
  withListPage(await post('/kobanest/refund/refundList', { page }), page, readRefund)

// These are quiet: each action has its own words for a failure.

export const closeRefund = (id: Id) => post('/kobanest/refund/closeRefund', { id: wireId(id) }, { quiet: true })

export const arbitrationRefund = (id: Id) =>
  post('/kobanest/refund/arbitrationRefund', { id: wireId(id) }, { quiet: true })

/** Couriers know plain digits and hyphens alone; keyboards write others. */
const plainTrackingNumber = (typed: string) =>
  withPlainDigits(typed.normalize('NFKC'))
    .replace(/(\w)\s*[-\u2010-\u2015\u2212\u30fc]\s*(?=\w)/g, '$1-')
    .trim()

/** Gives the id of the refund to show next. */
export async function toExpress(id: Id, { name, code }: Courier, trackingNumber: string): Promise<Result<Id>> {
  const shipment = { express_no: plainTrackingNumber(trackingNumber), express_name: code || name, express_code: code }
  const response = await post('/kobanest/refund/toExpress', { id: wireId(id), ...shipment }, { quiet: true })
  return withData(response, (data, envelope) => idOf(data, recordOf(envelope).id, id))
}
