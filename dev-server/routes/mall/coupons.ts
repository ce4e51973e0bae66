import { coupons, heldCoupon, offeredCoupons, ownCoupons, receivedCoupons } from '../../data/mall/coupons'
import { couponGone, couponHeld } from '../../data/mall/refusals'
import { number, page, Refusal, routes, Success, signedIn, text } from '../../routes'

export default routes({
  'POST /kobanest/coupon/query': ({ world, user, body }) =>
    offeredCoupons(world, user?.id, number(body.shop_id), number(body.price)),

  'GET /kobanest/coupon/getMyList': signedIn(({ world, user, body }) =>
    page(ownCoupons(world, user.id, text(body.state)), body),
  ),

  'POST /kobanest/coupon/receive': signedIn(({ world, user, body }) => {
    const coupon = coupons(world).find(({ id }) => id === number(body.id))
    if (coupon && heldCoupon(world, user.id, coupon)) throw new Refusal(couponHeld)
    if (!coupon?.left) throw new Refusal(couponGone)
    coupon.left -= 1
    const id = Math.max(5000, ...receivedCoupons(world).map((held) => held.id)) + 1
    receivedCoupons(world).push({ id, userId: user.id, coupon, used: false })
    return new Success('', { id })
  }),
})
