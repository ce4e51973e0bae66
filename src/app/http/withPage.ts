// One page of a list. The back-end has three ways to write it: a paginator, a list with a total, and bare rows.
import { isRecord, numberOf, recordOf } from '@/lib/fields'
import { type Result, withData } from './request'

export interface PageOf<Row> {
  rows: Row[]
  /** Whether the server has further pages. */
  more: boolean
  /** How many there are in all; nothing or 0 when the server didn't count. */
  total?: number
}

export interface AskedPage {
  page: number
  /** How many rows were asked for: fewer are the last. */
  limit?: number
  /** Further pages follow as long as the total promises them, even where the last page isn't named. */
  counted?: boolean
}

interface PageAnswer extends PageOf<unknown> {
  /** 0 when the server didn't count. */
  total: number
}

export function readPage(data: unknown, { page, limit = 1, counted }: AskedPage): PageAnswer {
  const answer = recordOf(data)
  const rows = [answer.data, answer.list, answer.posts, answer.users, data].find(Array.isArray) ?? []
  const total = Math.max(0, numberOf(answer.total) || numberOf(answer.total_count) || numberOf(answer.count))
  const full = rows.length >= limit
  if (counted) return { rows, total, more: rows.length > 0 && (total ? page * limit < total : full) }
  const lastPage =
    numberOf(answer.last_page) ||
    numberOf(answer.page_count) ||
    (isRecord(data) && Array.isArray(answer.list) ? Math.ceil(total / limit) : 0)
  return { rows, total, more: full && page < lastPage }
}

/**
 * The same answer as a page for `usePagedList`, its rows read into records of ours:
 * `withPage(await get('/user/points', { page }), { page }, readChange)`.
 */
export const withPage = <Row>(answer: Result<unknown>, asked: AskedPage, read: (row: unknown) => Row) =>
  withData(answer, (data) => {
    const { rows, total, more } = readPage(data, asked)
    return { rows: rows.map(read), total, more }
  })
