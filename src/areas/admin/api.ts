// How the centre calls /bbs/admin/ and the workbench /bbs/moderator/. The calls themselves stand with their topics.

import { type CallOptions, get, post } from '@/app/http/request'
import type { Result } from '@/app/http/results'
import type { PageOf, Paging } from '@/app/http/withPage'
import { listPageSize, withFoundPage } from './foundPage'

/**
 * These literal types let the compiler refuse a moderator path in an admin helper, and the other
 * way round.
 */
type AdminPath = `/bbs/admin/${string}`
type ModeratorPath = `/bbs/moderator/${string}`

/** Quiet: the tab list or the action tells a failure, in its own words where the server has none. */
export const getAsAdmin = (path: AdminPath, query?: object) => get(path, query, { quiet: true })
export const postAsAdmin = (path: AdminPath, body: object) => post(path, body, { quiet: true })

/**
 * The list ends when the total is missing or 0, or when all rows are here. So an answer without a
 * total stops after its first page, while a total of 45 with rows still to come goes on.
 */
const atTotal: Paging['endsAt'] = ({ total, allHere }) => !total || allHere

/**
 * Separate from fetchAdminPage for results that were fetched in another way but are paged alike.
 */
export const withAdminPage = <Row>(result: Result<unknown>, page: number, read: (row: unknown) => Row | undefined) =>
  withFoundPage(result, { page, endsAt: atTotal }, read)

export async function fetchAdminPage<Row>(
  path: AdminPath,
  query: { page: number } & Record<string, unknown>,
  read: (row: unknown) => Row | undefined,
): Promise<Result<PageOf<Row>>> {
  // limit comes after the spread, so a caller can't change the page size. The same page number is
  // sent and used to read the answer.
  return withAdminPage(await getAsAdmin(path, { ...query, limit: listPageSize }), query.page, read)
}

const WORKBENCH_TIMEOUT = 8000

/**
 * Unlike getAsAdmin this isn't quiet unless the options say so. The timeout stands last and
 * overrides one in the options.
 */
export const getAsModerator = (path: ModeratorPath, query?: object, options?: CallOptions) =>
  get(path, query, { ...options, timeout: WORKBENCH_TIMEOUT })
export const postAsModerator = (path: ModeratorPath, body: object) =>
  post(path, body, { quiet: true, timeout: WORKBENCH_TIMEOUT })

export async function fetchModeratorPage<Row>(
  path: ModeratorPath,
  query: { page: number } & Record<string, unknown>,
  read: (row: unknown) => Row | undefined,
  rowsIn?: readonly string[],
): Promise<Result<PageOf<Row>>> {
  const result = await getAsModerator(path, { ...query, limit: listPageSize })
  // The end is judged by a short page instead of a total, so the limit sent above has to match the
  // page size that withFoundPage reckons with. rowsIn is handed on for answers that keep their
  // rows under other names.
  return withFoundPage(result, { page: query.page, endsAt: 'shortPage', rowsIn }, read)
}
