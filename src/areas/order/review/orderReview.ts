import type { OrderGoodsLine, OrderRecord } from '@/areas/order/orderRecord'
import { wireId } from '@/lib/fields'
import type { PageLink } from '@/lib/pageLink'
import type { OrderType } from '@/links/order'

export const MAX_REVIEW_LENGTH = 500
export const MAX_REVIEW_PHOTOS = 4

/** Stars for product quality, delivery and service. */
export type Ratings = [number, number, number]

export interface OrderReviewLine {
  goods: OrderGoodsLine
  ratings: Ratings
  comment: string
  images: string[]
}

/** What differs between the review of a goods order and that of a group deal. */
export interface ReviewKind {
  /** Gives the paths of both calls. */
  orderType: OrderType
  /** The orders that wait for a review. */
  orderList: PageLink
  /** A line's picture and grade as they are sent. */
  imageOf(image: string): string
  gradeOf(ratings: Ratings): number
  onSubmitted?(): void
}

export const mapReviewItem = (goods: OrderGoodsLine): OrderReviewLine => ({
  goods,
  ratings: [5, 5, 5],
  comment: '',
  images: [],
})

const meanStars = (stars: number[]): number =>
  stars.length ? Math.round(stars.reduce((sum, one) => sum + (one || 5), 0) / stars.length) : 5

/** 0 good, 1 fair, 2 poor. */
export function getGoodsState(ratings: Ratings): number {
  const mean = meanStars(ratings)
  return mean >= 4 ? 0 : mean >= 2 ? 1 : 2
}

export function getShopScores(lines: readonly Pick<OrderReviewLine, 'ratings'>[]) {
  const [describe, logistics, service] = [0, 1, 2].map((i) => meanStars(lines.map(({ ratings }) => ratings[i])))
  return { describe, logistics, service, deliver: logistics }
}

export type OrderReviewSubmission = ReturnType<typeof buildReviewSubmission>

export function buildReviewSubmission(kind: ReviewKind, order: OrderRecord, lines: readonly OrderReviewLine[]) {
  return {
    order_id: wireId(order.id) || 0,
    shop: { id: wireId(order.shop.id) || 0, ...getShopScores(lines) },
    goodsList: lines.map(({ goods, ratings, comment, images }) => ({
      id: wireId(goods.id),
      goods_id: wireId(goods.goodsId),
      difference: goods.difference,
      image: kind.imageOf(goods.image),
      title: goods.title,
      imgList: images,
      comment,
      state: kind.gradeOf(ratings),
    })),
  }
}
