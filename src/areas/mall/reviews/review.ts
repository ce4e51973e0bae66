import { normalizeImageList } from '@/areas/mall/goods/goodsImages'
import { firstOf, firstText, type Id, idOf, numberOf, rawTextOf, recordOf, textOf } from '@/lib/fields'
import { formatYenAmount } from '@/lib/prices'
import { wireOf } from '@/lib/wire'
import type { GoodsKind } from '@/links/mall'
import type { WireListedReview } from './wire'

/** What every list of reviews shows. A text that the server didn't send is empty. */
export interface ReviewRow {
  id: Id
  score: number
  /** Whole stars, 0 to 5. */
  scoreStars: number
  avatar: string
  name: string
  specText: string
  content: string
  rawImages: string[]
  /** Seconds */
  rawCreateTime: number
}

export interface UserReviewRow extends ReviewRow {
  goodsId: Id
  goodsImage: string
  goodsTitle: string
  goodsPrice: string
}

export interface ProductReviewRow extends ReviewRow {
  goodsId: Id
  translatedText: string
  showTranslated: boolean
}

/** The server's counts of all reviews, and of those with pictures. */
export interface ReviewStatistics {
  total: number
  figure: number
}

export function readReview(item: unknown): ReviewRow {
  const row = wireOf<WireListedReview>(item)
  const author = recordOf(firstOf(row.user, row.member))
  const score = numberOf(textOf(row.score))
  return {
    id: idOf(row.id),
    score,
    scoreStars: Math.max(0, Math.min(5, Math.round(score))),
    avatar: textOf(author.avatar),
    name: textOf(author.nickname),
    specText: firstText(row.suk, recordOf(row.order_goods).difference),
    content: textOf(row.content),
    rawImages: normalizeImageList(row.images),
    rawCreateTime: numberOf(textOf(row.createtime)),
  }
}

/** A review of the product with this id. A group deal's may name the product behind the deal, which has another page. */
export const readProductReview = (item: unknown, kind: GoodsKind, id: Id): ProductReviewRow => ({
  ...readReview(item),
  goodsId: kind === 'groups' ? id : idOf(wireOf<WireListedReview>(item).goods_id, id),
  translatedText: '',
  showTranslated: false,
})

/** One of the user's own reviews, with the product that it is about. */
export function readUserReview(item: unknown, kind: GoodsKind): UserReviewRow {
  const row = wireOf<WireListedReview>(item)
  const goods = recordOf(row.order_goods)
  const isGroups = kind === 'groups'
  const price = isGroups ? rawTextOf(goods.price) : formatYenAmount(Number(goods.price) ? goods.price : row.price)
  return {
    ...readReview(isGroups ? row : { ...row, suk: '' }),
    goodsId: idOf(row.goods_id, goods.goods_id),
    goodsImage: textOf(goods.image),
    goodsTitle: textOf(goods.title),
    goodsPrice: formatYenAmount(price, ''),
  }
}
