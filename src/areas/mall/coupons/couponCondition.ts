/*
 * Words the least amount a coupon asks for; shipping coupons have their own sentence, and all
 * other effects share one.
 */
import texts from '@/areas/mall/texts/couponCondition'
import { useText } from '@/i18n/useText'
import { formatYenAmount } from '@/lib/prices'
import type { CouponRecord } from './coupon'

const t = useText(texts)

export const getCouponCondition = ({ effect, limit }: Pick<CouponRecord, 'effect' | 'limit'>): string =>
  t(effect === 'shipping' ? 'conditionShip' : 'conditionUse', { amount: formatYenAmount(limit) })
