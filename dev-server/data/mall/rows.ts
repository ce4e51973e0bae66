// Products and group deals as responses have them.

import type { WireGoodsDetail, WireGoodsRow, WireSku } from '../../../src/areas/mall/goods/wire'
import { normalizeLangHeaderValue } from '../../../src/i18n/languages'
import type { Call } from '../../routes'
import { translate } from '../common/dictionary'
import { areaOf } from '../forum/areas'
import { luck } from '../forum/posts'
import { offeredCoupons } from './coupons'
import { goodsOnSale, type SampleGoods, type SampleSku } from './goods'
import { isMarked } from './marks'
import { reviewRow, reviewsOf } from './reviews'
import { shopRow } from './shops'

/** The language of the request's `lang`, else the app's: "en", "zh-cn" … */
export const goodsLang = ({ body, lang }: Pick<Call, 'body' | 'lang'>) => normalizeLangHeaderValue(body.lang || lang)

/**
 * The summary names the shop's region, and stays empty for a product without a limit or a region
 * that isn't found. `goodsRow` sends this object as JSON text, while `goodsDetail` also sends it
 * as an object under another key.
 */
const regionLimit = ({ regionLimited, shop }: SampleGoods) => ({
  limited: regionLimited,
  summary: regionLimited ? (areaOf(shop.regionId)?.name ?? '') : '',
})

/**
 * Derived from the kind and id instead of being stored; product 101 of kind "goods" uses the key
 * "weighgoods101". With the kind in the key, a product and a group deal don't share one even if
 * their ids were equal. Changing the key's form would reorder whatever is sorted by this number.
 */
export const weightOf = ({ kind, id }: SampleGoods): number => Math.round(luck(`weigh${kind}${id}`) * 1000)

/** Lists have their titles in the reader's language. */
export const goodsRow = (goods: SampleGoods, lang: string): WireGoodsRow => ({
  id: goods.id,
  shop_id: goods.shop.id,
  title: translate(goods.title, lang),
  image: goods.images[0],
  price: goods.price.toFixed(2),
  market_price: goods.marketPrice.toFixed(2),
  sales: goods.sales,
  weigh: weightOf(goods),
  createtime: goods.createtime,
  shop: shopRow(goods.shop),
  delivery_methods: goods.deliveryMethods.join(','),
  region_limit: JSON.stringify(regionLimit(goods)),
  translation_status: 'translated',
  translation_lang: lang,
})

/**
 * Prices go out as strings with two decimals, and `state` is "0" for ordinary products and "1" for
 * every other kind. `stock` is the real figure here; `goodsDetail` replaces it with the cached one
 * where there is one.
 */
export const skuRow = (goods: SampleGoods, sku: SampleSku): WireSku => ({
  id: sku.id,
  price: sku.price.toFixed(2),
  market_price: sku.marketPrice.toFixed(2),
  stock: sku.stock,
  state: goods.kind === 'goods' ? '0' : '1',
  difference: sku.options,
  thumbnail: '',
})

/**
 * Matches each run of text right after a tag that has at least one character from U+3040 to
 * U+9FFF, which takes in kana and the common ideographs. Tags, text in Latin letters alone and
 * text before the first tag stay as they are. A run is looked up whole, so `<p>内容量</p>` becomes
 * `<p>Amount</p>` in English. The dictionary holds a plain "&", as in "レンジ & 食洗機に対応。", so the
 * entity is decoded for the lookup and encoded again afterwards.
 */
const translateHtml = (html: string, lang: string) =>
  html.replace(/(?<=>)[^<]*[\u3040-\u9fff][^<]*/g, (text) =>
    translate(text.replaceAll('&amp;', '&'), lang).replaceAll('&', '&amp;'),
  )

/** The merchant's own words, until somebody has had them translated into the language. */
function textsOf({ title, description, content, translatedInto }: SampleGoods, lang: string) {
  // Serves both outcomes: as the texts themselves while there is no translation, and as
  // `translation_original` next to a finished one.
  const own = { title, description, content }
  // The comparison is exact, so `translatedInto` must hold languages in the form that `goodsLang`
  // returns. The pending status and the empty language replace the "translated" that `goodsRow`
  // has set before.
  if (!translatedInto.includes(lang))
    return { ...own, translation_status: 'pending' as const, translation_lang: '', translation_original: null }
  // Sets no status or language of its own: those from `goodsRow` remain, "translated" and the
  // requested language.
  return {
    title: translate(title, lang),
    description: translate(description, lang),
    content: translateHtml(content, lang),
    translation_original: own,
  }
}

/**
 * Builds on the list row and adds what the product's page needs. The recommendations are the
 * shop's other products of the same kind that are on sale in the caller's region. A caller who
 * isn't signed in has no user, so an undefined id goes to the coupons and favourites.
 */
export function goodsDetail(goods: SampleGoods, call: Call): WireGoodsDetail {
  const { world, user, regionId } = call
  // A language in the request's body wins over that of the app. The product's texts and the
  // recommended titles both use it.
  const lang = goodsLang(call)
  // Newest first, so the first three make the excerpt while `total` counts them all. Scores 5, 4
  // and 3 give a praise of 2 and an average of 12 / 3 = 4. Without reviews the sum is divided by 1
  // instead of 0, which gives 0 and not NaN.
  const reviews = reviewsOf(world, goods)
  // The dearest way to buy one: a price of 1000 with variants at 900 and 1500 gives 1500. A
  // product without variants falls back to its own price. The coupons on offer are worked out with
  // this amount.
  const highest = Math.max(goods.price, ...goods.skus.map(({ price }) => price))
  // The order of the first two spreads matters: `textsOf` has to come after `goodsRow`, or an
  // untranslated product would show a translated title and status. For the variants' stock, `??`
  // lets a cached 0 count and uses the real figure only where nothing is cached.
  return {
    ...goodsRow(goods, lang),
    ...textsOf(goods, lang),
    shop_category_id: goods.shopCategoryId,
    status: goods.hidden ? 'hidden' : 'normal',
    activity_type: goods.kind,
    images: goods.images,
    delivery_region: regionLimit(goods),
    freight: { name: '', isdelivery: 1, price: goods.freight.toFixed(2) },
    sku: goods.skus.map((sku) => ({ ...skuRow(goods, sku), stock: sku.cachedStock ?? sku.stock })),
    spu: goods.specs.map(({ name, options }, i) => ({ id: i + 1, name, item: options.map((name) => ({ name })) })),
    coupon: offeredCoupons(world, user?.id, goods.shop.id, highest),
    follow: isMarked(world, 'favorites', user?.id, goods),
    comment: reviews.length,
    praise: reviews.filter(({ score }) => score > 3).length,
    score_goods: reviews.reduce((sum, { score }) => sum + score, 0) / (reviews.length || 1),
    comment_list: { data: reviews.slice(0, 3).map((review) => reviewRow(world, review)), total: reviews.length },
    shop_recommend: goodsOnSale(world, goods.kind, regionId)
      .filter((other) => other.shop === goods.shop && other !== goods)
      .map((other) => goodsRow(other, lang)),
    payment_rule_type: goods.special ? 'special_score_cash' : 'normal',
    special_cash_percent: goods.special?.cash_percent,
    special_score_cash: goods.special ?? { enabled: false },
  }
}
