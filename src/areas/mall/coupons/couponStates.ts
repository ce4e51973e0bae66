/**
 * Texts, not numbers, since `OwnCoupon.state` is compared as text.
 */
export const COUPON_STATES = { UNUSED: '1', USED: '2', EXPIRED: '3' } as const
