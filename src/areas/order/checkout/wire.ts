// A quote and an order, as they travel.

import type { WireCoupon } from '@/areas/mall/coupons/coupon'
import type { Aliases } from '@/lib/wire'

/**
 * The ids of a quote are numbers, while a submission takes either form, so an id that is held as
 * text can be sent as it is.
 */
type WireId = number | string

export interface WireSpecialScoreCash {
  /**
   * Comes as a boolean or as a number, so test it for truth and don't compare it with `true`.
   */
  enabled: boolean | number
  score_required: number
  missing_score: number
  valid: boolean
  error: string
  realname_required: number
}

export interface WireCheckoutLine {
  id: number
  title: string
  image: string
  number: number
  /**
   * Both prices are text and need parsing before any sum. `difference` is a list or a single
   * string: tell them apart before looping, as a loop over the string would yield its characters.
   */
  sku: { id: number; price: string; market_price: string; difference: string[] | string }
  freight_id: number
  shop_category_id: number
  payment_rule_type: string
}

/** What points an order can take. */
export interface WirePoints {
  user_score_available: number
  /** The points that are worth one yen. */
  score_ratio: number
  min_cash_pay: number
  score_max_usable?: number
  use_score?: number
}

/**
 * A shop may leave out any of the points fields, which the quote as a whole has to bring, apart
 * from `score_max_usable` and `use_score`.
 */
export interface WireCheckoutShop extends Partial<WirePoints>, Aliases<'useScore'> {
  shop_id: number
  shop_name: string
  products: WireCheckoutLine[]
  freight: { name: string; price: string }
  freight_price_bak?: string
  order_price: string
  remarks: string
  coupon: WireCoupon[]
  special_score_cash?: WireSpecialScoreCash
  pickup_address: string
  pickup_phone: string
  pickup_hours: string
  /**
   * Nothing is promised about the entries, so each has to be checked before a field is read.
   */
  scheduled_pickup_options: unknown[]
  pickup_home_delivery: number
  pickup_home_delivery_fee: number | string
}

export interface WireCheckoutOrderData {
  lists: WireCheckoutShop[]
  statis: { allnum: number; allsub: number }
  delivery_method: number
  /** "1,3" */
  delivery_methods: string
}

/** Where the points may stand as well. */
type PointsPlace = 'scoreConfig' | 'pointConfig' | 'pointsConfig' | 'integralConfig' | 'config' | 'userinfo' | 'user'

export interface WireCheckoutQuote extends WirePoints, Aliases<PointsPlace> {
  token: string
  addressData: unknown
  orderData: WireCheckoutOrderData
}

/**
 * Coupon, points, delivery method and pickup are sent per shop; the address and the token stand
 * once, in the order around them.
 */
export interface ShopSubmission {
  shop_id: WireId
  remarks: string
  products: { goods_id: WireId; number: number; sku_id: WireId; freight_id: unknown }[]
  coupon_id: WireId
  use_score: number
  delivery_method: number
  scheduled_pickup_point_id: number
  scheduled_pickup_slot_id: number
  pickup_home_delivery: number
  pickup_home_delivery_fee: number | string
}

export interface OrderSubmission {
  order: { lists: ShopSubmission[]; address_id: WireId; source?: string }
  token: string
}
