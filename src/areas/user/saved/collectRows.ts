// The rows of the favourites page. Back-ends wrap a product or a shop in several ways.

import { shouldShowOriginalPrice } from '@/areas/mall/goods/goodsPrices'
import { cleanProductDisplayText } from '@/areas/mall/productTexts'
import { normalizeFollowFlag } from '@/areas/mall/shops/shopFollow'
import { groupCount } from '@/i18n/groupCount'
import type { Lang } from '@/i18n/languages'
import {
  type Fields,
  firstFigure,
  firstOf,
  firstText,
  type Id,
  idOf,
  isRecord,
  isSet,
  listOf,
  recordOf,
  textOf,
} from '@/lib/fields'
import { formatYenAmount } from '@/lib/prices'

export interface CollectProductRow {
  id: Id
  /**
   * Taken from groups_id, or from the wrapper's group_id or activity_id.
   */
  groupsId: Id
  title: string
  image: string
  /** "1,980"; empty without a price. */
  priceText: string
  /** Empty unless it is above the price. */
  oldPrice: string
  /** No longer on sale. */
  isInvalid: boolean
}

export interface CollectShopRow {
  id: Id
  /** The owner, whom the follow request names. */
  shopUserId: Id
  logo: string
  name: string
  isSelf: boolean
  /** A number, or the server's own wording, such as "1.2万". */
  fans: number | string
  isFollowed: boolean
}

/**
 * Looks for three signs: a telling word, a negative state and a flag that is set. The caller asks
 * about both the product and its wrapper, and either can make the row invalid.
 */
function isInvalidItem(record: Fields): boolean {
  const { status, state, goods_status, product_status, sale_status } = record
  // The first field with a value gives the word, so a goods_status of 'off' behind a status of '1'
  // changes nothing.
  const word = firstFigure(status, state, goods_status, product_status, sale_status).toLowerCase()
  // For the negative number, a state that is present hides the status.
  return (
    ['invalid', 'deleted', 'off', 'down', 'disable'].includes(word) ||
    Number(state === undefined ? textOf(status) : textOf(state)) < 0 ||
    [record.isInvalid, record.invalid, record.is_invalid].some(isSet)
  )
}

export function readCollectedProduct(row: unknown): CollectProductRow | undefined {
  const outer = recordOf(row)
  // The first wrapped record wins. A flat row is its own product, and the outer fallbacks then
  // read the same object again.
  const inner = [outer.goods, outer.product, outer.item, outer.data].find(isRecord) ?? outer
  const prices = ({ price, min_price, interval_price }: Fields) => [price, min_price, interval_price]
  const marketPrices = ({ market_price, interval_market_price }: Fields) => [market_price, interval_market_price]
  // The product's own figures come before the wrapper's. A price of 0 is a figure too and shows as
  // "0".
  const price = firstFigure(...prices(inner), inner.group_price, ...prices(outer))
  const market = firstFigure(...marketPrices(inner), inner.original_price, ...marketPrices(outer))
  // The row's plain id comes last because it can number the favourite instead of the product: with
  // id 9 and goods_id 4 around a product without an id, the answer is 4.
  const id = idOf(inner.id, inner.goods_id, inner.product_id, outer.goods_id, outer.product_id, outer.id)
  const title = firstText(inner.title, inner.name, inner.goods_name, inner.product_name, outer.title, outer.name)
  if (!id && !title) return undefined
  const pictures = [inner.image, listOf(inner.images)[0], inner.thumbnail, inner.thumb, inner.cover]
  // Also governs `oldPrice`: a market price of 500 without a price shows neither.
  const priceText = formatYenAmount(price, '')
  return {
    id,
    groupsId: idOf(inner.groups_id, outer.groups_id, outer.group_id, outer.activity_id),
    title: cleanProductDisplayText(title),
    image: firstText(...pictures, outer.image, outer.thumbnail),
    priceText,
    oldPrice: priceText && shouldShowOriginalPrice(price, market) ? formatYenAmount(market, '') : '',
    isInvalid: isInvalidItem(inner) || isInvalidItem(outer),
  }
}

export function readCollectedShop(row: unknown): CollectShopRow | undefined {
  const outer = recordOf(row)
  const shop = isRecord(outer.shop) ? outer.shop : outer
  // Shop and owner are unwrapped separately, since a row may nest one and not the other.
  const owner = isRecord(outer.find_user) ? outer.find_user : outer
  const id = idOf(shop.id, shop.shop_id, outer.shop_id, outer.id)
  const name = firstText(shop.shopname, shop.name, shop.store_name, outer.shopname, outer.name)
  if (!id && !name) return undefined
  // Plain digits become a number later on, so '007' gives 7, while wording such as "1.2万" stays
  // text. No figure at all gives '0'.
  const fans = firstFigure(
    shop.follow_count,
    shop.followers,
    shop.fans,
    outer.follow_count,
    outer.followers,
    outer.fans,
  )
  // The first flag that is not undefined decides, even when it is null: isFollow null before
  // follow 1 reads as not followed.
  const flags = [owner.isFollow, owner.is_follow, owner.follow, shop.isFollow, shop.follow]
  return {
    id,
    shopUserId: idOf(owner.user_id, outer.user_id, shop.user_id),
    logo: firstText(shop.avatar, shop.logo, shop.image, outer.avatar, outer.logo),
    name,
    isSelf: Number(firstOf(shop.isself, shop.is_self, outer.isself, outer.is_self)) === 1,
    fans: /^\d+$/.test(fans) ? Number(fans) : fans || '0',
    isFollowed: normalizeFollowFlag(flags.find((flag) => flag !== undefined)),
  }
}

const TEN_THOUSAND: Partial<Record<Lang, string>> = { 'zh-CN': '万', 'ja-JP': '万', 'zh-TW': '萬' }

/**
 * Text is the server's own wording and passes through untouched.
 */
export function formatFans(fans: number | string, lang: Lang): string {
  if (typeof fans === 'string') return fans
  const unit = TEN_THOUSAND[lang]
  // 12,301 / 10,000 is cut to "1.2" and gives "1.2万". `Number` drops a trailing zero, so 10,000
  // gives "1万" and not "1.0万". Languages without a unit get a grouped count.
  return unit && fans >= 10_000 ? Number((fans / 10_000).toFixed(1)) + unit : groupCount(fans, lang)
}
