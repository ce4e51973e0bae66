// The lists of the centre and the workbench stand under many names, at any depth, and sometimes as JSON text.

import { type Result, withData } from '@/app/http/request'
import { type PageOf, type Paging, withPage } from '@/app/http/withPage'
import { firstOf, isRecord, numberOf, unwrapPayload } from '@/lib/fields'
import { safeJsonParse } from '@/lib/safeJson'

export const listPageSize = 20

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

/** `withPage` behind the list search; `rowsIn` are the list's own names. */
export function withFoundPage<Row>(
  result: Result<unknown>,
  { page, endsAt, rowsIn }: Omit<Paging, 'limit'>,
  read: (row: unknown) => Row | undefined,
): Result<PageOf<Row>> {
  const found = withData(result, (data, envelope) => extractPageData(data ?? envelope, rowsIn))
  return withPage(found, { page, limit: listPageSize, endsAt }, read)
}
