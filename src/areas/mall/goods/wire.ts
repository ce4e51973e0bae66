// Products, group deals and shops as the server writes them. Prices are texts with two decimals, flags 0 and 1.

import type { WireDeliveryMethods } from '@/areas/mall/deliveryMethods'
import type { WireTranslated } from '@/areas/mall/productTexts'
import type { Aliases } from '@/lib/wire'

export interface WireRegionLimit {
  limited: boolean | number
  summary: string
}

export interface WireShop extends Aliases<'shop_id' | 'name' | 'store_name' | 'logo' | 'image'> {
  id: number
  shopname: string
  avatar: string
  /** "長崎県/長崎市" */
  city: string
  description: string
  /** 1 for the app's own shop. */
  isself: number
  service_ids: { name: string; description: string }[]
  /** The owner. */
  find_user: { user_id: number; fans: number }
}

type RowAlias =
  | ('name' | 'goods_name' | 'product_name' | 'media' | 'img' | 'thumb' | 'url' | 'images')
  | ('min_price' | 'activity_price' | 'group_price' | 'sell_price' | 'sales_price')
  | ('originalPrice' | 'original_price' | 'line_price' | 'price_market')
  | ('shopname' | 'shop_name' | 'store_name' | 'shop_avatar' | 'shop_logo')
  | ('goods_id' | 'product_id' | 'logo' | 'avatar' | 'regionLimit')
  | ('badgeText' | 'badge_text' | 'group_type_text' | 'is_group_buy' | 'is_groups' | 'group_id')
  | ('sales_num' | 'sale_num' | 'total_sales' | 'orders')

/** A row of a list. */
export interface WireGoodsRow extends WireDeliveryMethods, WireTranslated, Aliases<RowAlias> {
  id: number
  shop_id: number
  title: string
  image: string
  price: string
  market_price: string
  sales: number
  /** The back-end's ranking: the highest comes first. */
  weigh: number
  createtime: number
  shop: WireShop
  /** The record, or its JSON text. */
  region_limit: WireRegionLimit | string
}

export interface WireSku {
  id: number
  price: string
  market_price: string
  /** Empty for no limit. */
  stock: number | ''
  /** A product's SKU is on offer with "0", a group deal's with any other state. */
  state: string
  /** One option of each spec group, plain or in Base64. */
  difference: string[]
  thumbnail: string
}

export interface WireReview extends Aliases<'created_at' | 'create_time' | 'datetime'> {
  id: number
  user: { nickname: string; username?: string; avatar: string }
  score: number
  content: string
  /** The options that were bought. */
  suk: string
  createtime: number
}

export interface WireSpecialPoints extends Aliases<'minCashPay'> {
  enabled: boolean
  cash_percent?: number
  cash_pay?: number
  min_cash_pay?: number
  score_required?: number
  missing_score?: number
  realname_required?: number
}

export interface WireGoodsDetail
  extends WireGoodsRow,
    Aliases<'stock' | 'inventory' | 'min_cash_pay' | 'minCashPay' | 'special_realname_required'> {
  shop_category_id: number
  status: 'normal' | 'hidden'
  activity_type: 'goods' | 'groups'
  description: string
  /** HTML, or plain text. */
  content: string
  images: string[]
  delivery_region: WireRegionLimit
  freight: { name: string; isdelivery: number; price: string }
  sku: WireSku[]
  spu: { id: number; name: string; item: { name: string }[] }[]
  coupon: object[]
  follow: boolean
  comment: number
  praise: number
  score_goods: number
  comment_list: { data: WireReview[]; total: number }
  shop_recommend: WireGoodsRow[]
  translation_original: { title: string; description: string; content: string } | null
  payment_rule_type: 'normal' | 'special_score_cash'
  special_cash_percent?: number
  special_score_cash: WireSpecialPoints
}
