/*
 * Sends the checkout's requests for a quote, a shop's coupons and the order itself. The order type
 * picks the path, and the kind's readers turn the answer into a quote. The quote's token comes
 * back with the submission and serves the payment where the answer to the order has none.
 */
import { post } from '@/app/http/request'
import { failureOf, payloadOf, type Result, withData } from '@/app/http/results'
import { queryCoupons } from '@/areas/mall/coupons/api'
import { orderPath } from '@/areas/order/orderStates'
import { readPayInfo } from '@/areas/pay/payInfo'
import { type Id, isRecord, listOf, textOf, wireId } from '@/lib/fields'
import { wireOf } from '@/lib/wire'
import type { OrderType } from '@/links/order'
import { type CheckoutQuote, type CheckoutShopOrder, type QuoteReaders, readQuote } from './quote'
import type { OrderSubmission, WireCheckoutQuote } from './wire'

interface QuoteRequest {
  data: unknown
  /** Empty leaves the choice to the server. */
  addressId: Id
  deliveryMethod: number
  pickupSelections: object
}

export async function fetchQuote(
  kind: QuoteReaders & { type: OrderType },
  { data, addressId, deliveryMethod, pickupSelections }: QuoteRequest,
): Promise<Result<CheckoutQuote | null>> {
  // An empty address id spreads to nothing, so the field is left out altogether.
  const fields = {
    data,
    ...(addressId && { address_id: wireId(addressId) }),
    delivery_method: deliveryMethod,
    scheduled_pickup_selections: pickupSelections,
  }
  return withData(await post(orderPath(kind.type, 'getOrderGoodsList'), fields, { quiet: true }), (quote, body) => {
    // These may stand beside the envelope's data.
    const beside = wireOf<WireCheckoutQuote>(body)
    const { orderData, token, addressData } = beside
    // What stands inside data wins over the same name beside it, as it is spread last. Without a
    // record in data, the whole body is read as the quote.
    return readQuote(isRecord(quote) ? { orderData, token, addressData, ...quote } : beside, kind)
  })
}

/** The coupons for what the order takes from a shop. */
export function queryShopCoupons({ shopId, products, orderPrice }: CheckoutShopOrder) {
  // Goods 5, 5 and 7 give "5,7".
  const unique = (field: 'goodsId' | 'shopCategoryId') => [...new Set(products.map((line) => line[field]))].join()
  const goods = { goodsId: unique('goodsId'), shopCategoryId: unique('shopCategoryId') }
  return queryCoupons({ shopId, price: orderPrice, ...goods })
}

export interface OrderCreateResult {
  /** How many orders were made: one for each shop. */
  count: number
  payInfo: ReturnType<typeof readPayInfo>
}

/** A success that names no order is a refusal. */
export async function createOrder(type: OrderType, submission: OrderSubmission): Promise<Result<OrderCreateResult>> {
  const result = await post(orderPath(type, 'addOrder'), submission, { quiet: true })
  if (!result.ok) return result
  const created = payloadOf(result.data, result.body)
  if (!textOf(created.token) && !textOf(created.order_id) && !listOf(created.list).length)
    return { ...failureOf('refused', result.msg), body: result.body }
  const payInfo = readPayInfo(created, type)
  // An answer without a list counts as one order, a list of three entries as 3.
  const count = Array.isArray(created.list) ? created.list.length : 1
  return { ...result, data: { count, payInfo: { ...payInfo, token: payInfo.token || submission.token } } }
}
