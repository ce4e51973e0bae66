// Refunds as the server writes them. Times are seconds, texts of times local.

import type { WireOrder, WireOrderLine, WireOrderPay, WireOrderShop } from '@/areas/order/wire'
import type { Aliases } from '@/lib/wire'

type GoodsAlias = 'thumb' | 'cover' | 'img' | 'name' | 'goods_name' | 'product_name' | 'sku_text' | 'spec' | 'sku'

/** What is to come back, with the fields of the order line. */
export interface WireRefundGoods extends WireOrderLine, Aliases<GoodsAlias> {
  line_value_amount: string
}

type ItemAlias = 'line_quantity' | 'freight_amount' | 'display_actual_payment'

export interface WireRefundItem extends WireRefundGoods, Aliases<ItemAlias> {
  order_goods_id: number
  /** The units asked for. */
  quantity: number
  selected_quantity: number
  max_refund_amount: number
  max_freight_amount: number
  refund_amount?: number
}

type PayAlias = 'scoreDeduct' | 'refund_score' | 'refundScore'
type UsedPointsAlias = 'use_score' | 'useScore' | 'used_score' | 'usedScore' | 'score_used' | 'scoreUsed'

/** What the buyer has paid. */
export interface WireRefundPay
  extends Pick<WireOrderPay, 'actual_payment' | 'price' | 'score_deduct'>,
    Aliases<PayAlias | UsedPointsAlias> {}

export interface WireRefundShop
  extends Pick<WireOrderShop, 'id' | 'shopname'>,
    Aliases<'shop_id' | 'name' | 'store_name'> {}

export interface WireCourier extends Aliases<'label' | 'title' | 'value'> {
  name: string
  code: string
}

export interface WireReturnAddress
  extends Aliases<'return_name' | 'return_phone_num' | 'returnPhone' | 'return_addr' | 'returnAddress'> {
  returnName: string
  returnPhoneNum: string
  returnAddr: string
}

type RefundAlias =
  | ('refund_id' | 'order_refund_id' | 'status' | 'order' | 'orderNo' | 'order_time_text' | 'orderTimeText')
  | ('order_createtime_ts' | 'orderTime' | 'store_id' | 'shopname' | 'shop_name' | 'store_name')
  | ('refund_type' | 'refund_type_text' | 'refund_reason' | 'express_type')
  | ('refund_price' | 'refundPrice' | 'amount' | 'refund_amount' | 'discount_price' | 'goods_ids')
  | ('product' | 'goods_list' | 'goods_image' | 'image' | 'goods_title' | 'title' | 'difference')
  | ('scoreReturnActual' | 'score_return' | 'scoreReturn' | 'scoreReturnPreview')
  | ('return_express_name' | 'return_express_code' | 'expressNo' | 'return_express_no')

export interface WireRefund extends Aliases<RefundAlias> {
  id: number
  refund_no: string
  state: number
  order_id: number
  order_type: string
  order_no: string
  order_createtime: number
  order_createtime_text: string
  shop_id: number
  shop: WireRefundShop
  type: number
  type_text: string
  /** Whether the buyer had received the goods. */
  expressType: number
  expressType_text: string
  reason: number
  reason_text: string
  price: string
  max_refund_amount: string
  images: string[]
  refund_content: string
  /** Why the seller refuses. */
  refuse_content: string
  goods: WireRefundGoods
  items: WireRefundItem[]
  goods_number: number
  freight_type: number
  actual_payment: string
  pay: WireRefundPay
  score_return_preview: number
  score_return_actual: number
  createtime: number
  createtime_text: string
  updatetime_text: string
  agreetime: number
  returntime: number
  rejecttime_text: string
  completetime_text: string
  closingtime_text: string
  express_name: string
  express_code: string
  express_no: string
  kuaidi: WireCourier[]
  /** In days: for the seller to answer, the buyer to send the goods, and the seller to confirm them. */
  config: { autoagree: number; returntime: number; receivingtime: number }
  shopConfig: WireReturnAddress
}

/** The order that some responses have in the refund. */
export type WireRefundedOrder = Pick<WireOrder, 'id' | 'order_no' | 'createtime' | 'createtime_text'>
