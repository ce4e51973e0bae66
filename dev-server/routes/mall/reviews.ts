import type { GoodsKind } from '../../../src/links/mall'
import { goodsOf } from '../../data/mall/goods'
import { missingGoods } from '../../data/mall/refusals'
import { listedReviewRow, reviewsOf } from '../../data/mall/reviews'
import { type Call, page, Refusal, routes } from '../../routes'

const listReviews = (kind: GoodsKind) => (call: Call) => {
  const { world, body } = call
  const goods = goodsOf(world, kind, body.id)
  if (!goods) throw new Refusal(missingGoods)
  const all = reviewsOf(world, goods).map((review) => listedReviewRow(call, review))
  const scored = (...scores: number[]) => all.filter(({ score }) => scores.includes(score)).length
  const statistics = {
    rate: Math.round((scored(4, 5) / (all.length || 1)) * 100),
    total: all.length,
    good: scored(4, 5),
    pertinent: scored(3),
    poor: scored(1, 2),
    figure: all.filter(({ images }) => images.length).length,
  }
  return { comment: page(all, body), statistics }
}

export default routes({
  'GET /kobanest/product/comment': listReviews('goods'),
  'GET /kobanest/groups/product/comment': listReviews('groups'),
})
