// Some lists stand under many names, at any depth, and sometimes as JSON text.

import { firstOf, isRecord, numberOf, unwrapPayload } from './fields'
import { safeJsonParse } from './safeJson'

const COMMON_KEYS = ['list', 'data', 'rows', 'records', 'items', 'result', 'payload']

/** The list nearest to the top, looked for under `keys` first, and the total that stands beside or above it. */
export function extractPageData(payload: unknown, keys: readonly string[] = []): { list: unknown[]; total?: number } {
  const top = safeJsonParse(unwrapPayload(payload))
  if (Array.isArray(top)) return { list: top }
  const queue = isRecord(top) ? [{ holder: top, above: 0 }] : []
  for (const { holder, above } of queue) {
    const total = numberOf(firstOf(holder.total, holder.total_count, holder.count)) || above
    for (const key of new Set([...keys, ...COMMON_KEYS])) {
      const value = safeJsonParse(holder[key])
      if (Array.isArray(value)) return { list: value, total: total || undefined }
      if (isRecord(value)) queue.push({ holder: value, above: total })
    }
  }
  return { list: [] }
}

export const extractList = (payload: unknown, keys?: readonly string[]): unknown[] =>
  extractPageData(payload, keys).list
