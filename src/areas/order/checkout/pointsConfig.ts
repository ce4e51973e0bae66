// A quote carries its points settings under many names and in many places.

import { pickNumericValue } from '@/areas/order/orderPoints'
import { bcmul } from '@/lib/decimals'
import { listOf, recordOf, wholeOf } from '@/lib/fields'
import { priceNumber } from '@/lib/prices'
import { type Unread, wireOf } from '@/lib/wire'
import { sumOf } from './amounts'
import type { PointsSettings } from './points'
import type { WireCheckoutOrderData, WireCheckoutQuote, WirePoints } from './wire'

/** The wire type's name for it, then other back-ends'. */
type Names = readonly [keyof WirePoints, ...string[]]

type FieldNames = Record<'balance' | 'max' | 'rate' | 'minCash' | 'used', Names> & {
  places: readonly (keyof WireCheckoutQuote)[]
}

export const SHOP_LIMIT_KEYS: Names = ['score_max_usable', 'scoreMaxUsable', 'max_use_score', 'maxUseScore']

// biome-ignore format: lists of names
const GROUP_NAMES: FieldNames = {
  balance: [
    'user_score_available', 'userScoreAvailable', 'available_score', 'availableScore', 'usable_score', 'usableScore',
    'score', 'points',
  ],
  max: [...SHOP_LIMIT_KEYS, 'max_score', 'maxScore'],
  rate: ['score_ratio', 'scoreRatio', 'score_rate', 'scoreRate', 'point_rate', 'pointRate'],
  minCash: ['min_cash_pay', 'minCashPay', 'min_pay_cash', 'minPayCash'],
  used: ['use_score', 'useScore', 'used_score', 'usedScore', 'score_used', 'scoreUsed'],
  places: ['scoreConfig', 'pointConfig', 'pointsConfig', 'integralConfig', 'config'],
}

// biome-ignore format: lists of names
const GOODS_NAMES: FieldNames = {
  ...GROUP_NAMES,
  balance: [
    'user_score_available', 'userScoreAvailable', 'available_score', 'availableScore', 'available_points',
    'availablePoints', 'usable_score', 'usableScore', 'point_balance', 'score_balance', 'points_balance',
    'pointsBalance', 'score', 'points', 'point', 'integral',
  ],
  max: [...GROUP_NAMES.max, 'max_points', 'maxPoints', 'point_limit', 'pointLimit', 'score_limit', 'scoreLimit'],
  rate: [...GROUP_NAMES.rate, 'points_rate', 'pointsRate', 'integral_rate', 'integralRate', 'point_ratio', 'pointRatio'],
  places: [...GROUP_NAMES.places, 'userinfo', 'user'],
}

/** `otherBalance` is asked where the quote names no balance of its own; it gets those that the shops name. */
function readSettings(
  quote: Unread<WireCheckoutQuote>,
  names: FieldNames,
  otherBalance: (ofShops: number[], used: number) => number,
): PointsSettings {
  const orderData = wireOf<WireCheckoutOrderData>(quote.orderData)
  const statis = wireOf<WireCheckoutOrderData['statis']>(orderData.statis)
  const sources = [quote, orderData, statis, ...names.places.map((place) => quote[place])]
  const shops = listOf(orderData.lists).map(recordOf)
  const first = (keys: Names) => pickNumericValue([...sources, ...shops], keys)
  const ofShops = (keys: Names) => shops.flatMap((shop) => pickNumericValue([shop], keys) ?? [])
  const sumOfShops = (keys: Names) => sumOf(ofShops(keys), Number)

  const rate = Math.max(0, first(names.rate) ?? 0) || 100
  const minCash = first(names.minCash)
  const byAmount = minCash === undefined ? 0 : bcmul(priceNumber(statis.allsub) - priceNumber(minCash), rate)
  const used = wholeOf(pickNumericValue(sources, names.used) ?? sumOfShops(names.used))
  return {
    balance: wholeOf(pickNumericValue(sources, names.balance) ?? otherBalance(ofShops(names.balance), used)),
    rate,
    maxLimit: wholeOf(pickNumericValue(sources, names.max) ?? (Math.max(0, sumOfShops(names.max)) || byAmount)),
    minCashPay: Math.max(0, priceNumber(minCash)),
    used,
  }
}

/** Of a quote for goods. `userScore` stands in for a balance that it doesn't name. */
export const extractPointsConfig = (quote: Unread<WireCheckoutQuote>, userScore: number): PointsSettings =>
  readSettings(quote, GOODS_NAMES, ([first]) => first ?? userScore)

/** Of a quote for a group deal, which alone says what points there are. What it has applied is always allowed. */
export function extractGroupPointsConfig(quote: Unread<WireCheckoutQuote>): PointsSettings {
  const settings = readSettings(quote, GROUP_NAMES, (ofShops, used) => (ofShops.length ? Math.max(...ofShops) : used))
  return { ...settings, maxLimit: Math.max(settings.maxLimit, settings.used) }
}
