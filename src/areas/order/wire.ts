// Orders as the server writes them. Times are seconds, amounts texts such as "1980.00".

import type { Aliases } from '@/lib/wire'

export interface WireOrderLine {
  id: number
  goods_id: number
  sku_id: number
  title: string
  difference: string
  image: string
  price: string
  number: number
  actual_payment: string
  freight_price?: string
  discount_price?: string
  refund_status: number
  refund_id: number
  group_price?: string
  group_no?: string
  group_type?: string
}

/** Other names for the points that an order has used. */
type PointsAlias = 'scoreDeduct' | 'use_score' | 'useScore' | 'used_score' | 'usedScore' | 'score_used' | 'scoreUsed'

export interface WireOrderPay extends Aliases<PointsAlias> {
  order_price: string
  freight_price: string
  discount_price: string
  price: string
  actual_payment: string
  pay_no: string
  pay_state: number
  score_deduct: number
}

export interface WireOrderShop extends Aliases<'shop_id'> {
  id: number
  shopname: string
  user_id: number
  find_user: { user_id: number }
}

export interface WireDeliveryEvent {
  id: number
  to_status_text: string
  createtime_text: string
  actor_type_text: string
  note: string
}

export interface WireDeliveryTask {
  planned_window?: string
  courier_name?: string
  courier_mobile?: string
  failure_reason?: string
  merchant_note?: string
  events: WireDeliveryEvent[]
}

export interface WireTrackingEvent {
  id: number
  status: string
  context: string
  raw_status: string
  time: string
  location: string
}

type OrderAlias =
  | ('create_time' | 'created_at' | 'paytime' | 'payment_time' | 'updatetime' | 'update_time')
  | ('actual_payment' | 'shop_user_id' | 'express_display_name' | 'kuaidi')

export interface WireOrder extends Aliases<OrderAlias> {
  id: number
  order_type: string
  order_no: string
  state: number
  delivery_method: number
  freight_type: number
  createtime: number
  createtime_text: string
  updatetime_text: string
  paymenttime: number
  delivertime: number
  taketime: number
  dealtime_text: string
  statetime?: string
  shop_id: number
  shop: WireOrderShop
  address: { name: string; mobile: string; address: string; address_name: string } | null
  logistics?: Pick<WireTrackingEvent, 'status' | 'context' | 'time'>
  express_no: string
  express_name: string
  pickup_code: string
  pickup_address?: string
  pickup_phone?: string
  pickup_hours?: string
  pickup_at: number
  merchant_delivery?: { status: string; context: string; task: WireDeliveryTask }
  scheduled_pickup?: unknown
  goods: WireOrderLine[]
  pay: WireOrderPay
  config: { cancel_seconds: number; cancel?: number; receiving: number; comment: number }
}
