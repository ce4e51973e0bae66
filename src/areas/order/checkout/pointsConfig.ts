// A quote carries its points settings under many names and in many places.

import { bcmul } from '@/lib/decimals'
import { type Fields, listOf, recordOf } from '@/lib/fields'
import { priceNumber } from '@/lib/prices'
import { sumOf } from './amounts'
import { type PointsSettings, wholePoints } from './points'

export const SHOP_LIMIT_KEYS = ['score_max_usable', 'scoreMaxUsable', 'max_use_score', 'maxUseScore']

// biome-ignore format: lists of names
const KEYS = {
  balance: [
    'user_score_available', 'userScoreAvailable', 'available_score', 'availableScore', 'available_points',
    'availablePoints', 'usable_score', 'usableScore', 'point_balance', 'score_balance', 'points_balance',
    'pointsBalance', 'score', 'points', 'point', 'integral',
  ],
  max: [
    ...SHOP_LIMIT_KEYS, 'max_score', 'maxScore', 'max_points', 'maxPoints', 'point_limit', 'pointLimit',
    'score_limit', 'scoreLimit',
  ],
  rate: [
    'score_ratio', 'scoreRatio', 'score_rate', 'scoreRate', 'point_rate', 'pointRate', 'points_rate', 'pointsRate',
    'integral_rate', 'integralRate', 'point_ratio', 'pointRatio',
  ],
  minCash: ['min_cash_pay', 'minCashPay', 'min_pay_cash', 'minPayCash'],
  used: ['use_score', 'useScore', 'used_score', 'usedScore', 'score_used', 'scoreUsed'],
}
const PLACES = ['scoreConfig', 'pointConfig', 'pointsConfig', 'integralConfig', 'config', 'userinfo', 'user']

const isNumeric = (value: unknown) =>
  (typeof value === 'number' || (typeof value === 'string' && value !== '')) && Number.isFinite(Number(value))

/** The first number under any of the keys, in the first source that has one. */
export function pickNumericValue(sources: readonly Fields[], keys: readonly string[]): number | undefined {
  const value = sources.flatMap((source) => keys.map((key) => source[key])).find(isNumeric)
  return value === undefined ? undefined : Number(value)
}

/** Of a quote for goods. `userScore` stands in for a balance that it doesn't name. */
export function extractPointsConfig(quote: Fields, userScore: number): PointsSettings {
  const orderData = recordOf(quote.orderData)
  const statis = recordOf(orderData.statis)
  const sources = [quote, orderData, statis, ...PLACES.map((place) => recordOf(quote[place]))]
  const shops = listOf(orderData.lists).map(recordOf)
  const first = (keys: string[]) => pickNumericValue([...sources, ...shops], keys)
  const ofShops = (keys: string[]) => sumOf(shops, (shop) => pickNumericValue([shop], keys) ?? 0)

  const rate = Math.max(0, first(KEYS.rate) ?? 0) || 100
  const minCash = first(KEYS.minCash)
  const byAmount = minCash === undefined ? 0 : bcmul(priceNumber(statis.allsub) - priceNumber(minCash), rate)
  return {
    balance: wholePoints(first(KEYS.balance) ?? userScore),
    rate,
    maxLimit: wholePoints(pickNumericValue(sources, KEYS.max) ?? (Math.max(0, ofShops(KEYS.max)) || byAmount)),
    minCashPay: Math.max(0, priceNumber(minCash)),
    used: wholePoints(pickNumericValue(sources, KEYS.used) ?? ofShops(KEYS.used)),
  }
}
