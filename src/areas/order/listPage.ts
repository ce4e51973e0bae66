import { type Result, withData } from '@/app/http/results'
import type { PageOf } from '@/app/http/withPage'
import { firstOf, isRecord, numberOf } from '@/lib/fields'
import { safeJsonParse } from '@/lib/safeJson'

/** Finds the rows of a list response, which may lie in JSON texts and further wrappers. An unknown shape has none. */
export function readListPage(data: unknown, page: number): { rows: unknown[]; more: boolean; total: number } {
  const root = safeJsonParse(data)
  const wrapped = isRecord(root) ? [root.data, root.result, root.payload].map((inner) => safeJsonParse(inner)) : []
  const candidates = [root, ...wrapped]
  for (const candidate of candidates) {
    if (Array.isArray(candidate)) return { rows: candidate, more: false, total: candidate.length }
    if (!isRecord(candidate)) continue
    const rows = firstOf(candidate.data, candidate.list, candidate.rows, candidate.records, candidate.items)
    if (isRecord(rows)) candidates.push(rows)
    if (!Array.isArray(rows)) continue
    const current = numberOf(firstOf(candidate.current_page, candidate.currentPage, candidate.page)) || page
    const last = numberOf(firstOf(candidate.last_page, candidate.lastPage, candidate.page_count, candidate.pageCount))
    const total = numberOf(firstOf(candidate.total, candidate.total_count, candidate.count)) || rows.length
    return { rows, more: rows.length > 0 && current < last, total }
  }
  return { rows: [], more: false, total: 0 }
}

/** A page of orders or refunds. One with rows counts as such under any code. */
export function withListPage<Row>(
  result: Result<unknown>,
  page: number,
  read: (row: unknown) => Row | undefined,
): Result<PageOf<Row>> {
  const { body = {} } = result
  const found: Result<unknown> =
    !result.ok && result.why === 'refused' && Array.isArray(body.data)
      ? { ok: true, data: body, msg: '', body }
      : result
  return withData(found, (data, envelope) => {
    const { rows, ...facts } = readListPage(data ?? envelope, page)
    return { ...facts, rows: rows.filter(isRecord).flatMap((row) => read(row) ?? []) }
  })
}
