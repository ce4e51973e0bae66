import { type Result, withData } from '@/app/http/results'
import { type PageOf, type Paging, withPage } from '@/app/http/withPage'
import { extractPageData } from '@/lib/listSearch'

export const listPageSize = 20

/** `withPage` behind the list search; `rowsIn` are the list's own names. */
export function withFoundPage<Row>(
  result: Result<unknown>,
  { page, endsAt, rowsIn }: Omit<Paging, 'limit'>,
  read: (row: unknown) => Row | undefined,
): Result<PageOf<Row>> {
  const found = withData(result, (data, envelope) => extractPageData(data ?? envelope, rowsIn))
  return withPage(found, { page, limit: listPageSize, endsAt }, read)
}
