import { cleanProductDisplayText } from '@/areas/mall/productTexts'
import { firstText, recordOf, textOf } from '@/lib/fields'
import { wireOf } from '@/lib/wire'
import type { WireReview } from './wire'

export interface GoodsReview {
  /** Empty for an anonymous reviewer. */
  nickname: string
  avatar: string
  stars: number
  content: string
  /** The options that were bought. */
  skuText: string
  /** Seconds or a text, for `formatPageDate`. */
  time: string
}

/** A review without a score counts as a good one. */
export function getReviewStars(score: unknown): number {
  const number = Number(score)
  return Number.isFinite(number) ? Math.max(0, Math.min(5, Math.floor(number))) : 5
}

export function formatGoodsScore(score: unknown, fallback = '0.0'): string {
  const number = Number(textOf(score))
  return Number.isFinite(number) && number > 0 ? number.toFixed(1) : fallback
}

export function readGoodsReview(item: unknown): GoodsReview {
  const row = wireOf<WireReview>(item)
  const user = recordOf(row.user)
  return {
    nickname: textOf(user.nickname),
    avatar: textOf(user.avatar),
    stars: getReviewStars(row.score),
    content: cleanProductDisplayText(row.content),
    skuText: cleanProductDisplayText(row.suk),
    time: firstText(row.createtime, row.created_at, row.create_time, row.datetime),
  }
}
