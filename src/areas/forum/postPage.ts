// One page of a list. The back-end has three ways to write it: a paginator, a list with a total, and bare rows.
import { isRecord, listOf, numberOf, recordOf } from '@/lib/fields'

export interface PageAnswer {
  rows: unknown[]
  /** 0 when the server didn't count. */
  total: number
  more: boolean
}

/** `counted`: further pages follow as long as the total promises them, even where the last page isn't named. */
export function readPage(data: unknown, page: number, limit: number, { counted = false } = {}): PageAnswer {
  const answer = recordOf(data)
  const rows = [answer.data, answer.list, answer.posts, answer.users, data].find(Array.isArray) ?? listOf(undefined)
  const total = Math.max(0, numberOf(answer.total) || numberOf(answer.total_count) || numberOf(answer.count))
  const full = rows.length >= limit
  if (counted) return { rows, total, more: rows.length > 0 && (total ? page * limit < total : full) }
  const lastPage =
    numberOf(answer.last_page) ||
    numberOf(answer.page_count) ||
    (isRecord(data) && Array.isArray(answer.list) ? Math.ceil(total / limit) : 0)
  return { rows, total, more: full && page < lastPage }
}
