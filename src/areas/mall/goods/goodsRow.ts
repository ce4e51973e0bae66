// A product or group deal as the lists of the mall and of the shops show it.

import { type DeliveryMethod, readDeliveryMethods } from '@/areas/mall/deliveryMethods'
import { cleanProductDisplayText, hasBackendProductTranslation } from '@/areas/mall/productTexts'
import { firstOf, firstText, flagOf, type Id, idOf, listOf, numberOf, recordOf, textOf } from '@/lib/fields'
import { plainWords } from '@/lib/plainText'
import { formatYenAmount } from '@/lib/prices'
import { safeJsonParse } from '@/lib/safeJson'
import { wireOf } from '@/lib/wire'
import type { GoodsKind } from '@/links/mall'
import { shouldShowOriginalPrice } from './goodsPrices'
import type { WireGoodsRow, WireRegionLimit, WireShop } from './wire'

export interface RegionLimit {
  limited: boolean
  summary: string
}

export interface MallShopCard {
  id: Id
  /** Empty where the server names none. */
  name: string
  avatar: string
}

export interface MallGoodsCard {
  kind: GoodsKind
  id: Id
  /** Empty for "product" in the reader's language. */
  title: string
  image: string
  /** As people read it: "1,980". */
  price: string
  /** Empty unless it is above the price. */
  originalPrice: string
  sales: number
  shop: MallShopCard
  regionLimit: RegionLimit
  deliveryMethods: DeliveryMethod[]
  /** The server has sent the title in the reader's language. */
  translated: boolean
  /** A group deal, or a row among the products that is marked as one. */
  isGroup: boolean
  /** The server's own word for the kind of offer. */
  badge: string
}

export const plainShopText = (value: unknown): string => plainWords(textOf(value))

export function readRegionLimit(value: unknown): RegionLimit {
  const { limited, summary } = wireOf<WireRegionLimit>(safeJsonParse(value))
  return { limited: flagOf(limited), summary: textOf(summary) }
}

type Field = keyof WireGoodsRow

/** Where a row's price, former price and picture stand: in the first of these fields that holds one. */
export interface RowFields {
  price: readonly Field[]
  before: readonly Field[]
  image: readonly Field[]
}

const ROW_FIELDS: RowFields = {
  price: ['price', 'min_price', 'activity_price', 'group_price', 'sell_price', 'sales_price'],
  before: ['originalPrice', 'original_price', 'market_price', 'line_price', 'price_market'],
  image: ['media', 'image', 'img', 'thumb', 'logo', 'avatar', 'url', 'images'],
}

/** The list of one shop's goods. */
export const SHOP_ROW_FIELDS: RowFields = {
  price: ['price', 'min_price', 'sell_price', 'activity_price'],
  before: ['market_price', 'original_price', 'line_price'],
  image: ['image'],
}

/** The list of recommended group deals. */
export const DEAL_ROW_FIELDS: RowFields = {
  ...ROW_FIELDS,
  price: ['price', 'min_price', 'activity_price', 'group_price', 'sales_price'],
  image: ['image', 'img', 'images', 'thumb', 'media'],
}

/** The first price above 0. */
const priceIn = (row: Partial<Record<Field, unknown>>, fields: readonly Field[]): unknown =>
  fields.map((field) => row[field]).find((price) => /[1-9]/.test(textOf(price)))

/** The picture of a row of any list: goods or banners. */
export function readRowImage(item: unknown, fields = ROW_FIELDS.image): string {
  if (typeof item === 'string') return item.trim()
  const row = wireOf<WireGoodsRow>(item)
  const [first] = listOf(row.images)
  const { image, url, img } = recordOf(first)
  return firstText(...fields.flatMap((field) => (field === 'images' ? [first, image, url, img] : row[field])))
}

export function readShopCard(item: unknown): MallShopCard {
  const shop = wireOf<WireShop>(item)
  return {
    id: idOf(shop.id, shop.shop_id),
    name: plainShopText(firstText(shop.shopname, shop.name, shop.store_name)),
    avatar: firstText(shop.avatar, shop.logo, shop.image),
  }
}

/** Nothing for a row without an id, which has no page to open. */
export function readGoodsCard(
  item: unknown,
  kind: GoodsKind = 'goods',
  fields = ROW_FIELDS,
): MallGoodsCard | undefined {
  const row = wireOf<WireGoodsRow>(item)
  const id = idOf(row.id, row.goods_id, row.product_id)
  if (!id) return undefined
  const shop = readShopCard(row.shop)
  const price = priceIn(row, fields.price)
  const before = priceIn(row, fields.before)
  return {
    kind,
    id,
    title: cleanProductDisplayText(firstText(row.title, row.name, row.goods_name, row.product_name)),
    image: readRowImage(row, fields.image),
    price: formatYenAmount(price),
    originalPrice: shouldShowOriginalPrice(price, before) ? formatYenAmount(before, '') : '',
    sales: numberOf(firstOf(row.sales, row.sales_num, row.sale_num, row.total_sales, row.orders)),
    shop: {
      id: idOf(row.shop_id, shop.id),
      name: cleanProductDisplayText(shop.name || plainShopText(firstText(row.shopname, row.shop_name, row.store_name))),
      avatar: shop.avatar || firstText(row.shop_avatar, row.shop_logo),
    },
    regionLimit: readRegionLimit(row.region_limit ?? row.regionLimit),
    deliveryMethods: readDeliveryMethods(row),
    translated: hasBackendProductTranslation(row),
    isGroup: kind === 'groups' || !!numberOf(firstOf(row.is_group_buy, row.is_groups, row.group_id)),
    badge: firstText(row.badgeText, row.badge_text, row.group_type_text),
  }
}

/** Tells rows apart in a list that has both kinds. */
export const goodsKey = ({ kind, id }: Pick<MallGoodsCard, 'kind' | 'id'>): string => `${kind}-${id}`
