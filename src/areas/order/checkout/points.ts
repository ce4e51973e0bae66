// How many points an order can take, and what they are worth. `total` is what it costs before points.

import { bcdiv, bcmul } from '@/lib/decimals'
import { wholeOf } from '@/lib/fields'
import { priceNumber } from '@/lib/prices'
import { sumOf } from './amounts'

export interface PointsSettings {
  balance: number
  /** The points that are worth one yen. */
  rate: number
  /** The most that the order may use; 0 for no such limit. */
  maxLimit: number
  /** The least that is paid with money. */
  minCashPay: number
  /** What the quote has applied already. */
  used: number
}

/** The terms of special-points goods: a fixed number of points, and the rest in money. */
export interface SpecialScoreCashMeta {
  scoreRequired: number
  missingScore: number
  /** False when the order must be changed first; `error` says how. */
  valid: boolean
  error: string
}

export interface ShopPoints {
  scoreLimit?: number
  /** The points that the quote has applied to this shop. */
  pointsUsed: number
  special?: SpecialScoreCashMeta
}

/** A typed text keeps only its digits. */
export function normalizePointAmount(value: string | number, limit: number): number {
  return Math.min(limit, wholeOf(typeof value === 'string' ? value.replace(/\D/g, '') : value))
}

export function getPointsMaxUsable(settings: PointsSettings, total: number, shops: readonly ShopPoints[]): number {
  const { balance, rate, maxLimit, minCashPay } = settings
  const byAmount = wholeOf(bcmul(total - minCashPay, rate))
  // Points that no shop takes are not sent, so they must not lower the sum either.
  const byShops = sumOf(shops, ({ scoreLimit }) => scoreLimit ?? balance)
  return Math.min(balance, byAmount, byShops, maxLimit || balance)
}

/** Rounded to hundredths first: 99 points at 200 a yen are 0.495, then 0.50, then ¥1. */
export function getPointsMoney(points: number, rate: number, total: number): number {
  const hundredths = Math.round(bcmul(bcdiv(points, rate), 100))
  return Math.min(total, priceNumber(bcdiv(hundredths, 100)))
}

/** A quarter, half and all. */
export const getPointOptions = (maxUsable: number): number[] =>
  [...new Set([0.25, 0.5, 1].map((share) => Math.floor(maxUsable * share)))].filter(Boolean)

/** Shares the points out: first what the quote gave each shop, then up to each shop's limit. */
export function buildOrderListUseScores(shops: readonly ShopPoints[], points: number): number[] {
  if (shops.some(({ special }) => special)) return shops.map(({ special }) => special?.scoreRequired ?? 0)
  let left = points
  function take(wanted: number): number {
    const taken = Math.min(wanted, left)
    left -= taken
    return taken
  }
  const preferred = shops.map(({ pointsUsed, scoreLimit = points }) => take(Math.min(pointsUsed, scoreLimit)))
  return shops.map(({ scoreLimit = points }, i) => preferred[i] + take(scoreLimit - preferred[i]))
}
