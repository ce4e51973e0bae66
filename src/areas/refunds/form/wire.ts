// What can come back of an order, as the server writes it.

import type { WireRefundGoods, WireRefundItem } from '@/areas/order/afterSales/wire'
import type { Aliases } from '@/lib/wire'

export interface WireRefundableLine extends WireRefundGoods {
  refundable_quantity: number
  active_refund_id: number
  active_refund_state: number | null
  latest_refund_id: number
}

export interface WireRefundableOrder extends Aliases<'order'> {
  shopname: string
  items: WireRefundableLine[]
}

/** What the server offers for a choice of lines. */
export interface WireRefundQuote {
  order_id: number
  order_type: string
  shopname: string
  items: WireRefundItem[]
  goods_refund_amount: number
  freight_refund_amount: number
  max_refund_amount: number
}
