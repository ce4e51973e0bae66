import { orderPath } from '../../../src/areas/order/orderStates'
import { MAX_REVIEW_LENGTH, MAX_REVIEW_PHOTOS } from '../../../src/areas/order/review/orderReview'
import { listOf, recordOf } from '../../../src/lib/fields'
import { nowInSeconds } from '../../../src/lib/nowInSeconds'
import type { OrderType } from '../../../src/links/order'
import { listedReviewRow, reviews, skuTextOf } from '../../data/mall/reviews'
import { completeOrder } from '../../data/order/orderSteps'
import { requireOrder } from '../../data/order/orders'
import { number, page, Refusal, routes, signedIn, text, type Words } from '../../routes'

const badReview: Words = {
  'zh-CN': '评价内容有误',
  'en-US': 'This review isn’t valid',
  'ja-JP': 'レビューの内容が正しくありません',
  'vi-VN': 'Nội dung đánh giá không hợp lệ',
  'zh-TW': '評價內容有誤',
  'ko-KR': '리뷰 내용이 올바르지 않습니다',
  'ne-NP': 'यो रिभ्यु मान्य छैन',
}

/** Of a line's own ratings only its grade arrives: good, fair or poor. */
const STARS_OF_GRADE = [5, 3, 1]

const commentOrder = (type: OrderType) =>
  signedIn((call) => {
    const { world, user, body } = call
    const order = requireOrder(call, type, body.order_id)
    const lastId = Math.max(...reviews(world).map(({ id }) => id))
    const written = order.lines.map(({ id, goods, sku, price }, i) => {
      const sent = recordOf(listOf(body.goodsList).find((line) => number(recordOf(line).id) === id))
      const score = STARS_OF_GRADE[number(sent.state, -1)]
      const content = text(sent.comment)
      const images = listOf(sent.imgList).map(text)
      if (!score || content.length > MAX_REVIEW_LENGTH || images.length > MAX_REVIEW_PHOTOS)
        throw new Refusal(badReview)
      const about = { goods, price, skuText: skuTextOf(sku) }
      return { id: lastId + i + 1, userId: user.id, ...about, score, content, images, createtime: nowInSeconds() }
    })
    completeOrder(order)
    reviews(world).unshift(...written)
  })

export default routes({
  [`POST ${orderPath('goods', 'commentOrder')}`]: commentOrder('goods'),
  [`POST ${orderPath('groups', 'commentOrder')}`]: commentOrder('groups'),

  'GET /kobanest/user/comment': signedIn((call) => {
    const { world, user, body } = call
    const kind = body.type === 'groups' ? 'groups' : 'goods'
    const own = reviews(world).filter(({ userId, goods }) => userId === user.id && goods.kind === kind)
    const found = page(own, body)
    return { ...found, data: found.data.map((review) => listedReviewRow(call, review)) }
  }),
})
