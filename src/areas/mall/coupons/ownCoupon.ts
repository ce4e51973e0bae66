import { firstText, textOf } from '@/lib/fields'
import { type Aliases, wireOf } from '@/lib/wire'
import { type CouponRecord, readCoupon, type WireCoupon } from './coupon'
import { COUPON_STATES } from './couponStates'

export interface WireOwnCoupon
  extends Omit<WireCoupon, 'state'>,
    Aliases<'end_date' | 'expire_time' | 'invalid_time' | 'usetime_text'> {
  /** See `COUPON_STATES`. */
  state: string
}

/** A coupon that the user has received. */
export interface OwnCoupon extends Pick<CouponRecord, 'id' | 'effect' | 'limit' | 'price' | 'discount'> {
  state: string
  /** As the server writes it. */
  validity: string
}

function getCouponType(item: unknown): string {
  const { type, usertype } = wireOf<WireOwnCoupon>(item)
  return type === 'vip' ? firstText(usertype, type) : firstText(type, usertype)
}

/** A coupon without a state has that of the list it came in. */
export function readOwnCoupon(item: unknown, listState: string): OwnCoupon {
  const row = wireOf<WireOwnCoupon>(item)
  const { id, effect, limit, price, discount } = readCoupon({ ...row, type: getCouponType(row) })
  const validity = firstText(row.enddate, row.end_date, row.expire_time, row.invalid_time, row.usetime_text)
  return { id, effect, limit, price, discount, state: textOf(row.state) || listState, validity }
}

export const canUseCoupon = (coupon: OwnCoupon): boolean => coupon.state === COUPON_STATES.UNUSED
