import { listOf, rawTextOf, recordOf, wholeOf } from '@/lib/fields'
import type { WireOrderPay } from './wire'

// biome-ignore format: one spelling after the other
const POINTS_KEYS: readonly (keyof WireOrderPay)[] = ['score_deduct', 'scoreDeduct', 'use_score', 'useScore', 'used_score', 'usedScore', 'score_used', 'scoreUsed']

/** The first number under one of the keys; each source is searched with all keys before the next. */
export const pickNumericValue = (sources: readonly unknown[], keys: readonly string[]): number | undefined =>
  sources
    .flatMap((source) => keys.map((key) => rawTextOf(recordOf(source)[key])))
    .filter(Boolean)
    .map(Number)
    .find(Number.isFinite)

/** The points that an order has used: those of its payment, its own, or the sum of its sub-orders'. */
export function pointsUsedValue(order: unknown): number {
  const { pay, lists } = recordOf(order)
  const own = pickNumericValue([pay, order], POINTS_KEYS)
  if (own !== undefined) return wholeOf(own)
  return listOf(lists).reduce<number>((sum, row) => sum + wholeOf(pickNumericValue([row], POINTS_KEYS)), 0)
}
