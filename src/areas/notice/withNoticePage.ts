import { type Result, withData } from '@/app/http/results'
import { withPage } from '@/app/http/withPage'
import { isRecord } from '@/lib/fields'

/**
 * A page of messages, conversations or notices. Their paginator may lie one `data` further in, and the server chooses
 * the page size: only the last page or an empty one ends the list.
 */
export function withNoticePage<Row>(result: Result<unknown>, page: number, read: (row: unknown) => Row | undefined) {
  const flat = withData(result, (data) => (isRecord(data) && isRecord(data.data) ? { ...data, ...data.data } : data))
  return withPage(flat, { page, limit: 1, endsAt: 'lastOrShortPage' }, read)
}
