// The coupons that shops offer, and those that users have received. A received one has an id of its own.

import type { WireCoupon } from '../../../src/areas/mall/coupons/coupon'
import { COUPON_STATES } from '../../../src/areas/mall/coupons/couponStates'
import type { WireOwnCoupon } from '../../../src/areas/mall/coupons/ownCoupon'
import { nowInSeconds } from '../../../src/lib/nowInSeconds'
import { sample, type World } from '../../world'
import { sampleUserId } from '../account/users'
import { DAY } from '../common/times'

export interface SampleCoupon extends Pick<WireCoupon, 'id' | 'name' | 'type' | 'usertype' | 'discount'> {
  shopId: number
  limit: number
  price: number
  /** How many can still be received. */
  left: number
  /** Seconds */
  endsAt: number
}

export interface ReceivedCoupon {
  id: number
  userId: number
  coupon: SampleCoupon
  used: boolean
}

type Row = Pick<SampleCoupon, 'shopId' | 'type' | 'limit'> & Partial<SampleCoupon>

const rows: Row[] = [
  { shopId: 1, type: 'reduction', limit: 1500, price: 200, name: 'はじめてのお買いもの' },
  { shopId: 1, type: 'shipping', limit: 2000 },
  { shopId: 1, type: 'discount', limit: 3000, discount: 85, name: '秋のうつわ市' },
  { shopId: 2, type: 'reduction', limit: 800, price: 100 },
  { shopId: 2, type: 'vip', usertype: 'discount', limit: 1000, discount: 9, name: 'メンバー限定' },
  { shopId: 5, type: 'vip', usertype: 'reduction', limit: 5000, price: 500, name: 'メンバー限定' },
  { shopId: 5, type: 'reduction', limit: 6000, price: 1000, name: '先着100名', left: 0 },
  { shopId: 3, type: 'shipping', limit: 2000 },
  { shopId: 8, type: 'reduction', limit: 1000, price: 100 },
]

export const coupons = sample((): SampleCoupon[] => {
  const endsAt = nowInSeconds() + 30 * DAY
  return rows.map((row, i) => ({ id: i + 1, name: '', usertype: '', price: 0, discount: 0, left: 100, endsAt, ...row }))
})

/** Linh has yet to receive the first two. Her used and expired ones are from earlier campaigns. */
export const receivedCoupons = sample((world): ReceivedCoupon[] => {
  const offered = coupons(world)
  const ended = (i: number) => {
    const coupon = offered[i % offered.length]
    return { ...coupon, id: 100 + i, endsAt: coupon.endsAt - (35 + i * 9) * DAY }
  }
  const held = [
    ...offered.slice(2).map((coupon) => ({ coupon, used: false })),
    ...Array.from({ length: 15 }, (_, i) => ({ coupon: ended(i), used: i < 3 })),
  ]
  return held.map((one, i) => ({ id: 4001 + i, userId: sampleUserId('linh'), ...one }))
})

function stateOf({ used, coupon }: ReceivedCoupon): string {
  if (used) return COUPON_STATES.USED
  return coupon.endsAt > Date.now() / 1000 ? COUPON_STATES.UNUSED : COUPON_STATES.EXPIRED
}

function couponRow({ name, type, usertype, discount, limit, price, endsAt }: SampleCoupon) {
  const enddate = new Date(endsAt * 1000).toISOString().slice(0, 10)
  return { name, type, usertype, discount, limit: limit.toFixed(2), price: price.toFixed(2), enddate }
}

export const ownCoupons = (world: World, userId: number, state: string = COUPON_STATES.UNUSED): WireOwnCoupon[] =>
  receivedCoupons(world)
    .filter((held) => held.userId === userId && stateOf(held) === state)
    .map((held) => ({ ...couponRow(held.coupon), id: held.id, state }))

/** The user's own, if it is unused. */
export const heldCoupon = (world: World, userId: number | undefined, coupon: SampleCoupon) =>
  receivedCoupons(world).find((held) => held.userId === userId && held.coupon === coupon && !held.used)

/** What a shop offers for an amount. One that the user holds comes with the id of the user's own. */
export function offeredCoupons(world: World, userId: number | undefined, shopId: number, amount: number): WireCoupon[] {
  return coupons(world)
    .filter((coupon) => coupon.shopId === shopId && coupon.limit <= amount && coupon.endsAt > Date.now() / 1000)
    .map((coupon) => {
      const held = heldCoupon(world, userId, coupon)
      return { ...couponRow(coupon), id: (held ?? coupon).id, state: !!held }
    })
}
