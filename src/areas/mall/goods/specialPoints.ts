// Special-points goods are paid partly with points and partly with money. They take no coupon and go in no cart.

import { flagOf, wholeOf } from '@/lib/fields'
import { priceNumber } from '@/lib/prices'
import { wireOf } from '@/lib/wire'
import type { WireGoodsDetail, WireSpecialPoints } from './wire'

export interface SpecialPoints {
  /** The share that is paid with money. */
  cashPercent: number
  minCashPay: number
  /** What the server has worked out, for one piece and for this user. */
  cashPay: number
  scoreRequired: number
  missingScore: number
}

const finite = (...values: unknown[]) => values.map(Number).filter(Number.isFinite)

export function isSpecialGoods(item: unknown): boolean {
  const { payment_rule_type, special_score_cash } = wireOf<WireGoodsDetail>(item)
  return payment_rule_type === 'special_score_cash' || flagOf(wireOf<WireSpecialPoints>(special_score_cash).enabled)
}

/** Nothing for ordinary goods. */
export function readSpecialPoints(item: unknown): SpecialPoints | undefined {
  if (!isSpecialGoods(item)) return undefined
  const { special_score_cash, special_cash_percent = 20, min_cash_pay, minCashPay } = wireOf<WireGoodsDetail>(item)
  const settings = wireOf<WireSpecialPoints>(special_score_cash)
  const minimums = finite(settings.min_cash_pay, settings.minCashPay, min_cash_pay, minCashPay)
  return {
    cashPercent: finite(special_cash_percent, settings.cash_percent).find((percent) => percent >= 0) ?? 20,
    minCashPay: minimums.find((amount) => amount > 0) ?? 50,
    cashPay: Math.max(0, priceNumber(settings.cash_pay)),
    scoreRequired: wholeOf(settings.score_required),
    missingScore: wholeOf(settings.missing_score),
  }
}

/** How an amount splits into yen and points, and how many points the user lacks. */
export function specialAmounts(special: SpecialPoints, amount: number, userScore: number) {
  const share = Math.floor(amount * (special.cashPercent / 100) * 100) / 100
  const cash =
    amount > 0 ? Math.round(Math.min(amount, Math.max(share, special.minCashPay, special.cashPay))) : special.cashPay
  const points = amount > 0 ? Math.max(0, Math.ceil(amount - cash)) : special.scoreRequired
  return { cash, points, missing: Math.max(special.missingScore, points - wholeOf(userScore)) }
}
