import { type CallOptions, get, post } from '@/app/http/request'
import { type Result, withData } from '@/app/http/results'
import type { PageOf } from '@/app/http/withPage'
import { type Fields, type Id, numberOf, recordOf, wireId } from '@/lib/fields'
import type { OrderType } from '@/links/order'
import { withListPage } from './listPage'
import { hasOrderPayload, type OrderRecord, readOrder } from './orderRecord'
import { orderPath } from './orderStates'

/** The order in a response, which may lie in a second envelope or one level down; null for none. */
export function normalizeOrderResponse(data: unknown): Fields | null {
  const body = recordOf(data)
  const order = Object.hasOwn(body, 'code') ? numberOf(body.code) === 1 && body.data : body
  const found = [order, recordOf(order).data].find(hasOrderPayload)
  return found ? recordOf(found) : null
}

const OVERLAID = ['address', 'shop', 'logistics', 'pay', 'scheduled_pickup', 'config']

/** Loads one order again and again. What a later response leaves out stays as it was, except for the goods. */
export function orderLoader(type: OrderType, id: Id) {
  let known: Fields = { id }
  return async (options?: CallOptions): Promise<Result<OrderRecord | null>> =>
    withData(await get(orderPath(type, 'getOrderInfo'), { id }, options), (data, body) => {
      // Its fields may also stand in the envelope itself.
      const fresh = normalizeOrderResponse(data) ?? (Array.isArray(body.goods) ? body : null)
      if (!fresh) return null
      const parts = OVERLAID.map((name) => [name, { ...recordOf(known[name]), ...recordOf(fresh[name]) }])
      known = { ...known, ...fresh, ...Object.fromEntries(parts), goods: fresh.goods }
      return readOrder(known, type)
    })
}

/** Null when the response holds no order. */
export const fetchOrder = (type: OrderType, id: Id, options?: CallOptions) => orderLoader(type, id)(options)

/** State 0 asks for all. `type` is for a list of one kind. */
async function fetchOrders(
  path: string,
  state: number,
  page: number,
  type?: OrderType,
): Promise<Result<PageOf<OrderRecord>>> {
  return withListPage(await get(path, { state, page }), page, (row) => {
    const order = readOrder(row, type)
    return order.id && (!state || order.state === state) ? order : undefined
  })
}

/** Goods orders and group-deal orders together. */
export const loadMixedOrderPage = (page: number) => fetchOrders('/kobanest/order/getMixedOrderList', 0, page)

export const fetchGroupOrders = (state: number, page: number) =>
  fetchOrders(orderPath('groups', 'getOrderList'), state, page, 'groups')

export type OrderCall = 'cancelOrder' | 'confirmOrder' | 'confirmPickup' | 'delOrder'

export const changeOrder = ({ orderType, id }: OrderRecord, call: OrderCall): Promise<Result<unknown>> =>
  post(orderPath(orderType, call), { id: wireId(id) })
