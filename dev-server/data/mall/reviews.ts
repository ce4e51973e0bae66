import type { WireReview } from '../../../src/areas/mall/goods/wire'
import { decodeSpecText } from '../../../src/areas/mall/specText'
import { sample, type World } from '../../world'
import { users } from '../account/users'
import { catalogue, type SampleGoods } from './goods'

export interface SampleReview {
  id: number
  goods: SampleGoods
  userId: number
  score: number
  content: string
  skuText: string
  /** Seconds */
  createtime: number
}

const opinions: [score: number, content: string][] = [
  [5, 'すぐに届きました。梱包もていねいでした。'],
  [4, '思ったより少し小さめですが、この値段なら満足です。'],
  [5, '写真のとおりでした。また買います。'],
  [3, 'Fine, but delivery took a week.'],
]

/** One for every fifteen sales; the newest comes first. */
export const reviews = sample((world): SampleReview[] => {
  const writers = users(world).slice(8)
  return catalogue(world).flatMap((goods) =>
    Array.from({ length: Math.min(30, Math.floor(goods.sales / 15)) }, (_, i) => {
      const [score, content] = opinions[i % opinions.length]
      return {
        id: goods.id * 100 + i,
        goods,
        userId: writers[(goods.id + i * 7) % writers.length].id,
        score,
        content,
        skuText: goods.skus[i % goods.skus.length]?.options.map(decodeSpecText).at(0) ?? '',
        createtime: Math.floor(Date.now() / 1000) - (i * 3 + 2) * 86_400,
      }
    }),
  )
})

export const reviewsOf = (world: World, goods: SampleGoods) => reviews(world).filter((review) => review.goods === goods)

export function reviewRow(world: World, { id, userId, score, content, skuText, createtime }: SampleReview): WireReview {
  const { nickname = '', avatar = '' } = users(world).find((user) => user.id === userId) ?? {}
  return { id, user: { nickname, avatar }, score, content, suk: skuText, createtime }
}
