// One page of a list. The back-end writes it as a paginator, as a list with a total, or as bare rows, and each list has
// its own rule for where it ends, which the caller names.

import { type Fields, listOf, numberOf, recordOf, unwrapPayload } from '@/lib/fields'
import { type Result, withData } from './results'

export interface PageOf<Row> {
  rows: Row[]
  /** Whether the server has further pages. */
  more: boolean
  /** How many there are in all; undefined when the server didn't count. */
  total?: number
}

/** What a response says about its list. */
export interface PageFacts {
  page: number
  /** The rows that came, before the reader dropped any. */
  count: number
  /** Fewer rows came than fit on a page, or none. */
  short: boolean
  lastPage?: number
  total?: number
  /** No row is missing of those that the server has counted. */
  allHere: boolean
}

export interface Paging {
  page: number
  /** How many rows were requested. */
  limit: number
  /**
   * - "lastPage": at the last page that the server names; at once where it names none.
   * - "lastOrShortPage": the same, or earlier at a short page.
   * - "lastPageOrNone": the same as "lastPage", or at once where the total is 0.
   * - "total": when the total is reached; at a short page where the server didn't count, or says 0.
   * - "shortPage": at a page with fewer rows than `limit`.
   * - A rule of the list's own, which says whether this page is the last.
   */
  endsAt: 'lastPage' | 'lastOrShortPage' | 'lastPageOrNone' | 'total' | 'shortPage' | ((facts: PageFacts) => boolean)
  /** Further fields that may hold the rows, after `data`, `list` and `rows`. */
  rowsIn?: readonly string[]
}

/** The rows of a list: the payload itself, or the first list among its `data`, `list`, `rows` and further fields. */
export function rowsOf(data: unknown, rowsIn: readonly string[] = []): unknown[] {
  const fields = ['data', 'list', 'rows', ...rowsIn].map((name) => recordOf(data)[name])
  return listOf([data, ...fields].find(Array.isArray))
}

/** The numbers under these names: the payload's first, then the envelope's. */
const figures = (holders: Fields[], names: string[]): number[] =>
  holders
    .flatMap((holder) => names.map((name) => holder[name]))
    .filter((value) => (value ?? '') !== '')
    .map((value) => Math.max(0, numberOf(value)))

/** A server may send fewer rows to a page than were requested, and not say so: then `size` doesn't fit the total. */
const isAllHere = (page: number, count: number, size: number, total: number): boolean =>
  !count || count === total - (page - 1) * size || page * Math.min(count, size) >= total

function isLast({ endsAt }: Paging, facts: PageFacts): boolean {
  const { page, short, lastPage = page, total, allHere } = facts
  if (typeof endsAt === 'function') return endsAt(facts)
  if (endsAt === 'lastPage') return page >= lastPage
  if (endsAt === 'lastOrShortPage') return short || page >= lastPage
  if (endsAt === 'lastPageOrNone') return total === 0 || page >= lastPage
  return endsAt === 'total' && total ? allHere : short
}

/**
 * The same result as a page for `usePagedList`. `read` makes a record of each row, or undefined to drop it:
 * `withPage(await get('/user/points', query), { ...query, endsAt: 'lastPage' }, readChange)`.
 */
export function withPage<Row>(
  result: Result<unknown>,
  paging: Paging,
  read: (row: unknown) => Row | undefined,
): Result<PageOf<Row>> {
  return withData(result, (data, envelope) => {
    const { page, limit, endsAt, rowsIn } = paging
    const payload = unwrapPayload(data)
    const rows = rowsOf(payload, rowsIn)
    const holders = [recordOf(payload), envelope]
    const totals = figures(holders, ['total', 'total_count', 'count', 'data_count'])
    const total = totals.find(Boolean) ?? (endsAt === 'total' ? undefined : totals.at(0))
    const named = figures(holders, [
      'last_page',
      'lastPage',
      'page_count',
      'pageCount',
      'total_page',
      'totalPage',
    ]).find(Boolean)
    const size = Math.max(
      1,
      Math.min(limit, figures(holders, ['per_page', 'page_size', 'pageSize']).find(Boolean) ?? limit),
    )
    // A `list` comes with a total in place of a last page.
    const lastPage = named ?? (total && rows === recordOf(payload).list ? Math.ceil(total / size) : undefined)
    const count = rows.length
    const facts = {
      page,
      count,
      short: count < size,
      lastPage,
      total,
      allHere: isAllHere(page, count, size, total ?? 0),
    }
    return {
      rows: rows.map((row) => read(row)).filter((row) => row !== undefined),
      more: !isLast(paging, facts),
      total,
    }
  })
}
