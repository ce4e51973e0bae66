/*
 * Asks for the coupons that fit a purchase, receives one for the user, and pages through those the
 * user has. Ids and prices are put into wire form on the way out, and the coupon readers turn the
 * answers into records. The first two calls are quiet, so their callers have to deal with a
 * failure.
 */
import { get, post } from '@/app/http/request'
import { payloadOf, type Result, withData } from '@/app/http/results'
import { type PageOf, withPage } from '@/app/http/withPage'
import { firstText, type Id, idOf, listOf, wireId } from '@/lib/fields'
import { priceNumber } from '@/lib/prices'
import { type CouponRecord, readCoupon } from './coupon'
import { type OwnCoupon, readOwnCoupon } from './ownCoupon'

/** What a shop offers for an amount. Checkout names several products and categories, parted by commas. */
export async function queryCoupons(query: {
  shopId: Id
  goodsId: Id
  shopCategoryId: Id
  price: number
}): Promise<Result<CouponRecord[]>> {
  const fields = {
    shop_id: wireId(query.shopId),
    goods_id: wireId(query.goodsId),
    shop_category_id: wireId(query.shopCategoryId),
    price: priceNumber(query.price),
  }
  return withData(await post('/kobanest/coupon/query', fields, { quiet: true }), (data) => listOf(data).map(readCoupon))
}

/** The user's own coupon has an id of its own. */
export async function receiveCoupon(id: Id): Promise<Result<{ id: Id; msg: string }>> {
  return withData(await post('/kobanest/coupon/receive', { id: wireId(id) }, { quiet: true }), (data, body) => {
    const received = payloadOf(data, body)
    // An answer that names no new id falls back on the offered coupon's, so the caller has an id
    // to keep.
    return { id: idOf(received.id, id), msg: firstText(received.msg, body.msg) }
  })
}

export async function loadCouponList(state: string, page: number): Promise<Result<PageOf<OwnCoupon>>> {
  const result = await get('/kobanest/coupon/getMyList', { state, page: String(page) })
  // The state asked for goes along to the reader, for rows that don't name their own.
  return withPage(result, { page, limit: 10, endsAt: 'lastPage' }, (row) => readOwnCoupon(row, state))
}
