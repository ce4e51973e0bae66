import { firstText, type Id, idOf, listOf, recordOf, textOf, unwrapPayload } from '@/lib/fields'
import { type OrderType, orderTypeOf } from '@/links/order'

export interface OrderRef {
  orderType: OrderType
  orderId: Id
}

export interface PayInfo extends OrderRef {
  token: string
  /** Further orders that the same payment pays. */
  others: readonly OrderRef[]
}

/** In the order in which a payment without a return is looked for. The compiler lists what a new way needs. */
export const PAYMENT_METHODS = ['stripe', 'paypay'] as const
export type PaymentMethod = (typeof PAYMENT_METHODS)[number]

export const orderKey = ({ orderType, orderId }: OrderRef) => `${orderType}|${orderId}`

/** Reads the pay info, or the response that created orders: its token pays them all, and the first is named. */
export function readPayInfo(data: unknown, orderType: OrderType = 'goods'): PayInfo {
  const info = recordOf(unwrapPayload(data))
  const [first, ...others] = listOf(info.list).map((row): OrderRef => {
    const { type, order_id, id } = recordOf(row)
    return { orderType: orderTypeOf(firstText(type, info.order_type), orderType), orderId: idOf(order_id, id) }
  })
  return {
    orderType: first?.orderType ?? orderTypeOf(info.order_type, orderType),
    orderId: first?.orderId || idOf(info.order_id, info.id),
    token: textOf(info.token),
    others: others.filter(({ orderId }) => orderId),
  }
}
