// What the pages of a product and of a group deal have in common. Each page reads its own fields on top.

import { type CouponRecord, readCoupon } from '@/areas/mall/coupons/coupon'
import { type DeliveryMethod, readDeliveryMethods } from '@/areas/mall/deliveryMethods'
import { hasBackendProductTranslation } from '@/areas/mall/productTexts'
import { firstOf, type Id, idOf, isRecord, isSet, listOf, numberOf, recordOf, textOf, wholeOf } from '@/lib/fields'
import { formatPrice } from '@/lib/prices'
import { wireOf } from '@/lib/wire'
import type { GoodsKind } from '@/links/mall'
import { extractImageUrl, normalizeImageList } from './goodsImages'
import { priceRange, toPriceNumber } from './goodsPrices'
import { formatGoodsScore, type GoodsReview, readGoodsReview } from './goodsReview'
import {
  type MallGoodsCard,
  type MallShopCard,
  type RegionLimit,
  readGoodsCard,
  readRegionLimit,
  readShopCard,
} from './goodsRow'
import { type GoodsSku, type GoodsSpecGroup, readSku, readSkus, readSpecGroups } from './goodsSku'
import type { WireGoodsDetail, WireShop } from './wire'

export interface GoodsTexts {
  title: string
  description: string
  /** The merchant's HTML, or plain text. */
  content: string
}

export interface GoodsShop extends MallShopCard {
  /** From the prefecture to the city. */
  place: string[]
  services: { name: string; description: string }[]
  fans: number
  ownerId: Id
}

export interface GoodsDetail extends GoodsTexts {
  kind: GoodsKind
  id: Id
  /** Not taken off sale. */
  listed: boolean
  shop: GoodsShop
  shopCategoryId: Id
  image: string
  /** The gallery, with the main picture in it. */
  images: string[]
  price: number
  /** Of all SKUs: "1980" or "80-100". */
  intervalPrice: string
  /** The highest former price of the SKUs. */
  marketPrice: number
  sales: number
  skus: GoodsSku[]
  specGroups: GoodsSpecGroup[]
  /** Stands in where there are no SKUs. It has no id, and can't be bought. */
  fallbackSku: GoodsSku
  deliveryMethods: DeliveryMethod[]
  /** Where the shop delivers by itself. */
  deliveryRegion?: RegionLimit
  regionLimit: RegionLimit
  freight: number
  coupons: CouponRecord[]
  follow: boolean
  /** The first two. */
  reviews: GoodsReview[]
  reviewCount: number
  /** "4.6" */
  score: string
  praise: number
  /** Up to six more of the shop. */
  recommended: MallGoodsCard[]
  /** The server has sent the texts in the reader's language. */
  translated: boolean
  /** The merchant's own words, beside a translation. */
  original?: GoodsTexts
}

function readTexts(item: unknown): GoodsTexts {
  const { title, description, content } = recordOf(item)
  return { title: textOf(title), description: textOf(description), content: textOf(content) }
}

export const hasTexts = ({ title, description, content }: GoodsTexts): boolean => !!(title || description || content)

function readShop(item: unknown, shopId: unknown): GoodsShop {
  const shop = wireOf<WireShop>(item)
  const owner = recordOf(shop.find_user)
  return {
    ...readShopCard(shop),
    id: idOf(shopId, shop.shop_id, shop.id),
    place: textOf(shop.city).split('/').map(textOf).filter(Boolean),
    services: listOf(shop.service_ids)
      .map(recordOf)
      .map(({ name, description }) => ({ name: textOf(name), description: textOf(description) })),
    fans: numberOf(owner.fans),
    ownerId: idOf(owner.user_id),
  }
}

export function readGoodsDetail(item: unknown, kind: GoodsKind = 'goods'): GoodsDetail {
  const row = wireOf<WireGoodsDetail>(item)
  const skus = readSkus(row.sku)
  const price = toPriceNumber(row.price)
  const image = extractImageUrl(row.image)
  const reviews = recordOf(row.comment_list)
  const original = readTexts(row.translation_original)
  // Without the field nothing is limited; only a record of it says where the shop delivers.
  const { delivery_region = {} } = row
  const stock = firstOf(row.stock, row.inventory, 9999)
  return {
    ...readTexts(row),
    kind,
    id: idOf(row.id),
    listed: (textOf(row.status) || 'normal') === 'normal',
    shop: readShop(row.shop, row.shop_id),
    shopCategoryId: idOf(row.shop_category_id),
    image,
    images: [...new Set([...normalizeImageList(row.images), image])].filter(Boolean),
    price,
    intervalPrice: skus.length ? priceRange(skus.map((sku) => sku.price)) : formatPrice(row.price),
    marketPrice: skus.length ? Math.max(...skus.map((sku) => sku.marketPrice)) : price,
    sales: numberOf(row.sales),
    skus,
    specGroups: readSpecGroups(row.spu, skus),
    fallbackSku: readSku({ price, market_price: price, stock, thumbnail: image }),
    deliveryMethods: readDeliveryMethods(row),
    deliveryRegion: isRecord(delivery_region) ? readRegionLimit(delivery_region) : undefined,
    regionLimit: readRegionLimit(row.region_limit),
    freight: numberOf(recordOf(row.freight).price),
    coupons: listOf(row.coupon).map(readCoupon),
    follow: isSet(row.follow),
    reviews: listOf(reviews.data).slice(0, 2).map(readGoodsReview),
    reviewCount: wholeOf(kind === 'groups' ? firstOf(reviews.total, row.comment) : (reviews.total ?? row.comment)),
    score: formatGoodsScore(row.score_goods),
    praise: numberOf(row.praise),
    recommended: listOf(row.shop_recommend)
      .slice(0, 6)
      .flatMap((other) => readGoodsCard(other, kind) ?? []),
    translated: hasBackendProductTranslation(row),
    original: hasTexts(original) ? original : undefined,
  }
}
