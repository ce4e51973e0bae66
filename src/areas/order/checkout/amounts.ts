// What a shop's part of an order costs. The page works every amount out itself, in whole yen.

import type { CouponRecord } from '@/areas/mall/coupons/coupon'
import { bcdiv, bcmul } from '@/lib/decimals'
import { numberOf } from '@/lib/fields'
import { priceNumber } from '@/lib/prices'

export interface ShopPrices {
  /** The goods alone. */
  orderPrice: number
  /** Before any coupon. */
  freight: number
}

export const sumOf = <T>(rows: readonly T[], amount: (row: T) => number): number =>
  rows.reduce((sum, row) => sum + amount(row), 0)

/** The share that is paid: 85 and 8.5 are both 0.85. */
function getCouponDiscountRate({ discount }: Pick<CouponRecord, 'discount'>): number {
  const value = numberOf(discount)
  return bcdiv(value, value > 10 ? 100 : 10)
}

export function buildOrderAmounts(
  { orderPrice, freight }: ShopPrices,
  coupon?: Pick<CouponRecord, 'effect' | 'price' | 'discount'>,
): { freightPrice: number; subPrice: number } {
  switch (coupon?.effect) {
    case 'reduction':
      return { freightPrice: freight, subPrice: Math.max(1, orderPrice + freight - coupon.price) }
    case 'discount':
      return {
        freightPrice: freight,
        subPrice: priceNumber(bcmul(orderPrice, getCouponDiscountRate(coupon))) + freight,
      }
    case 'shipping':
      return { freightPrice: 0, subPrice: orderPrice }
    default:
      return { freightPrice: freight, subPrice: orderPrice + freight }
  }
}
