// The server's quote for some goods lines: prices by shop, the address, and what the buyer can choose from.

import { type CouponRecord, readCoupon } from '@/areas/mall/coupons/coupon'
import { parseDeliveryMethods } from '@/areas/mall/deliveryMethods'
import { isSpecialGoods } from '@/areas/mall/goods/specialPoints'
import { orderRequiresIdentityVerification } from '@/areas/mall/identityVerification'
import { cleanProductDisplayText } from '@/areas/mall/productTexts'
import { splitAtSlash } from '@/areas/mall/specText'
import { type AddressRecord, readAddress } from '@/areas/order/addresses/addressRecord'
import { pickNumericValue } from '@/areas/order/orderPoints'
import { readPickupPoints, type ScheduledPickupPoint } from '@/areas/pickup/pickupRecords'
import {
  type Fields,
  finiteOf,
  flagOf,
  type Id,
  idOf,
  isRecord,
  listOf,
  numberOf,
  rawTextOf,
  textOf,
  wholeOf,
} from '@/lib/fields'
import { priceNumber } from '@/lib/prices'
import { safeDecodeURIComponent } from '@/lib/query'
import { safeJsonParse, safeParseMaybeEncodedJson } from '@/lib/safeJson'
import { type Unread, wireOf } from '@/lib/wire'
import type { ShopPrices } from './amounts'
import type { PointsSettings, ShopPoints, SpecialScoreCashMeta } from './points'
import { SHOP_LIMIT_KEYS } from './pointsConfig'
import type {
  WireCheckoutLine,
  WireCheckoutOrderData,
  WireCheckoutQuote,
  WireCheckoutShop,
  WireSpecialScoreCash,
} from './wire'

export const REMARK_LENGTH = 200

export interface CheckoutProductLine {
  goodsId: Id
  skuId: Id
  shopCategoryId: Id
  title: string
  image: string
  specs: string[]
  price: number
  number: number
  special: boolean
  /** What the order hands back about this line, as the quote wrote it. */
  echo: { freight_id: unknown } & Fields
}

export interface CheckoutShopOrder extends ShopPrices, ShopPoints {
  shopId: Id
  name: string
  products: CheckoutProductLine[]
  remarks: string
  coupons: CouponRecord[]
  selfPickup: { address: string; phone: string; hours: string }
  pickupPoints: ScheduledPickupPoint[]
  /** The quote includes home delivery from the pickup slot. */
  homeDelivery: boolean
  /** As the quote wrote it; undefined unless it is an amount. */
  homeDeliveryFee?: number | string
}

export interface CheckoutQuote {
  token: string
  address?: AddressRecord
  shops: CheckoutShopOrder[]
  /** In the server's order. */
  deliveryMethods: number[]
  /** What the quote was made for; 0 where it doesn't say. */
  quotedMethod: number
  /** The same, or the first that is offered. */
  deliveryMethod: number
  points: PointsSettings
  requiresIdentity: boolean
}

/** Where the kinds of order read a quote differently. */
export interface QuoteReaders {
  readLine: (row: unknown) => CheckoutProductLine
  readPoints: (quote: Unread<WireCheckoutQuote>) => PointsSettings
  /** Has neither special points nor an identity check. */
  plain?: boolean
  /** A response without the order is an empty quote, not a broken one. */
  emptyWithoutOrder?: boolean
}

/** The goods lines of the page's query, which may be percent-encoded twice over. Undefined when there are none. */
export function parseOptionData(text = ''): unknown {
  const data = safeJsonParse(text) ?? safeParseMaybeEncodedJson(safeDecodeURIComponent(text))
  return !data || (Array.isArray(data) && !data.length) ? undefined : data
}

function formatSpecParts(value: unknown): string[] {
  const parts =
    typeof value === 'string'
      ? value.split(/[,，]/).flatMap(splitAtSlash)
      : isRecord(value)
        ? Object.values(value)
        : value
  return listOf(parts).map(cleanProductDisplayText).filter(Boolean)
}

export function readCheckoutLine(item: unknown): CheckoutProductLine {
  const row = wireOf<WireCheckoutLine>(item)
  const sku = wireOf<WireCheckoutLine['sku']>(row.sku)
  return {
    goodsId: idOf(row.id),
    skuId: idOf(sku.id),
    shopCategoryId: rawTextOf(row.shop_category_id),
    title: cleanProductDisplayText(row.title),
    image: textOf(row.image),
    specs: formatSpecParts(sku.difference),
    price: priceNumber(sku.price),
    number: numberOf(row.number),
    special: isSpecialGoods(row),
    echo: { freight_id: row.freight_id },
  }
}

function getSpecialScoreMeta(item: unknown): SpecialScoreCashMeta | undefined {
  const row = wireOf<WireSpecialScoreCash>(item)
  if (!flagOf(row.enabled)) return undefined
  return {
    scoreRequired: wholeOf(row.score_required),
    missingScore: wholeOf(row.missing_score),
    valid: row.valid !== false,
    error: textOf(row.error),
  }
}

function readShop(item: unknown, { readLine, plain }: QuoteReaders): CheckoutShopOrder {
  const row = wireOf<WireCheckoutShop>(item)
  const products = listOf(row.products).map(readLine)
  const special = plain ? undefined : getSpecialScoreMeta(row.special_score_cash)
  const scoreLimit = pickNumericValue([row], SHOP_LIMIT_KEYS)
  const hasFee = (finiteOf(row.pickup_home_delivery_fee) ?? -1) >= 0
  return {
    shopId: idOf(row.shop_id),
    name: textOf(row.shop_name),
    products,
    orderPrice: priceNumber(row.order_price),
    freight: priceNumber(row.freight_price_bak ?? wireOf<WireCheckoutShop['freight']>(row.freight).price),
    remarks: rawTextOf(row.remarks).slice(0, REMARK_LENGTH),
    coupons: special || products.some((line) => line.special) ? [] : listOf(row.coupon).map(readCoupon),
    special,
    scoreLimit: scoreLimit === undefined ? undefined : wholeOf(scoreLimit),
    pointsUsed: wholeOf(finiteOf(row.use_score) ?? row.useScore),
    selfPickup: {
      address: textOf(row.pickup_address),
      phone: textOf(row.pickup_phone),
      hours: textOf(row.pickup_hours),
    },
    pickupPoints: readPickupPoints(row.scheduled_pickup_options),
    homeDelivery: flagOf(row.pickup_home_delivery),
    homeDeliveryFee: hasFee ? (row.pickup_home_delivery_fee as number | string) : undefined,
  }
}

const getOrderDeliveryMethods = (value: unknown): number[] => [
  ...new Set((Array.isArray(value) ? value : textOf(value).split(',')).flatMap(parseDeliveryMethods)),
]

/** Null for a response without the order. */
export function readQuote(quote: Unread<WireCheckoutQuote>, readers: QuoteReaders): CheckoutQuote | null {
  if (!isRecord(quote.orderData) && !readers.emptyWithoutOrder) return null
  const order = wireOf<WireCheckoutOrderData>(quote.orderData)
  const deliveryMethods = getOrderDeliveryMethods(order.delivery_methods)
  const quotedMethod = numberOf(order.delivery_method)
  return {
    token: textOf(quote.token),
    address: isRecord(quote.addressData) ? readAddress(quote.addressData) : undefined,
    shops: listOf(order.lists).map((shop) => readShop(shop, readers)),
    deliveryMethods,
    quotedMethod,
    deliveryMethod: deliveryMethods.find((code) => code === quotedMethod) ?? deliveryMethods[0] ?? 0,
    points: readers.readPoints(quote),
    requiresIdentity: !readers.plain && orderRequiresIdentityVerification(order),
  }
}
