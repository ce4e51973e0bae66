/*
 * Checks how a received coupon gets its effect, validity and state when fields are missing, empty
 * or under another name.
 */
import { expect, test } from 'vitest'
import { readOwnCoupon } from './ownCoupon'

// A row's own state of 3 wins over the list's "2", which null falls back on.
test.each([
  [
    { type: 'vip', usertype: 'reduction', price: '500.00' },
    { effect: 'reduction', price: 500 },
  ],
  [{ type: 'vip', usertype: 'shipping' }, { effect: 'shipping' }],
  [{ type: 'vip' }, { effect: 'other' }],
  [
    { usertype: 'discount', discount: 85 },
    { effect: 'discount', discount: '85' },
  ],
  [
    { state: 3, enddate: '', invalid_time: '2026-01-31' },
    { state: '3', validity: '2026-01-31' },
  ],
  [null, { state: '2', validity: '' }],
])('reads %j among the used coupons', (row, coupon) => {
  expect(readOwnCoupon(row, '2')).toMatchObject(coupon)
})
