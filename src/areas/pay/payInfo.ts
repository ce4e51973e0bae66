import { firstText, type Id, idOf, listOf, recordOf, textOf, unwrapPayload } from '@/lib/fields'
import { type OrderType, orderTypeOf } from '@/links/order'

export interface OrderRef {
  orderType: OrderType
  orderId: Id
}

export interface PayInfo extends OrderRef {
  token: string
}

export type PaymentMethod = 'paypay' | 'stripe'

export const orderKey = ({ orderType, orderId }: OrderRef) => `${orderType}|${orderId}`

/** Reads the pay info, or the response that created orders: its token pays them all, and the first is named. */
export function readPayInfo(data: unknown, orderType: OrderType = 'goods'): PayInfo {
  const info = recordOf(unwrapPayload(data))
  const first = recordOf(listOf(info.list)[0])
  return {
    orderType: orderTypeOf(firstText(first.type, info.order_type), orderType),
    orderId: idOf(first.order_id, first.id, info.order_id, info.id),
    token: textOf(info.token),
  }
}
