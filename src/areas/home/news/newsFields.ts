// How the news calls write their flags and counts, which differs from the forum's.

import { firstText, isRecord, rawTextOf, recordOf } from '@/lib/fields'
import { decodeEntities } from '@/lib/plainText'

/** The first that says something. Feeds escape their titles, some of them twice. */
export const newsText = (...values: unknown[]): string => decodeEntities(firstText(...values))

/** A number, or the server's own wording, such as "1.2万". */
export type NewsCount = number | string

/** The payload, or what it wraps once more. */
export function newsPayload(data: unknown): unknown {
  const { data: inner, res } = recordOf(data)
  if (isRecord(inner)) return inner
  return res ? (recordOf(res).data ?? res) : data
}

/** The first that holds a count; 0 is one. */
export function newsCount(...values: unknown[]): NewsCount | undefined {
  const count = values.map(rawTextOf).find(Boolean)
  return count && /^\d+$/.test(count) ? Number(count) : count
}

export const wholeNumber = (count: NewsCount): number => Number.parseInt(String(count), 10) || 0

/** The first that says yes or no. */
export function newsFlag(...values: unknown[]): boolean {
  for (const value of values) {
    if (typeof value === 'boolean' || typeof value === 'number') return Number(value) === 1
    const word = rawTextOf(value).trim().toLowerCase()
    if (['1', 'true', 'yes', 'y'].includes(word)) return true
    if (['0', 'false', 'no', 'n'].includes(word)) return false
  }
  return false
}
