// How the centre calls /bbs/admin/ and the workbench /bbs/moderator/. The calls themselves stand with their topics.

import { type CallOptions, get, post, type Result } from '@/app/http/request'
import type { PageOf, Paging } from '@/app/http/withPage'
import { listPageSize, withFoundPage } from './listSearch'

/** Quiet: the tab list or the action tells a failure, in its own words where the server has none. */
export const getAsAdmin = (path: string, query?: object) => get(`/bbs/admin/${path}`, query, { quiet: true })
export const postAsAdmin = (path: string, body: object) => post(`/bbs/admin/${path}`, body, { quiet: true })

const atTotal: Paging['endsAt'] = ({ page, count, total = 0 }) => !count || page * listPageSize >= total

export async function fetchAdminPage<Row>(
  path: string,
  query: { page: number } & Record<string, unknown>,
  read: (row: unknown) => Row | undefined,
): Promise<Result<PageOf<Row>>> {
  const result = await getAsAdmin(path, { ...query, limit: listPageSize })
  return withFoundPage(result, { page: query.page, endsAt: atTotal }, read)
}

const WORKBENCH_TIMEOUT = 8000

export const getAsModerator = (path: string, query?: object, options?: CallOptions) =>
  get(`/bbs/moderator/${path}`, query, { ...options, timeout: WORKBENCH_TIMEOUT })
export const postAsModerator = (path: string, body: object) =>
  post(`/bbs/moderator/${path}`, body, { quiet: true, timeout: WORKBENCH_TIMEOUT })

export async function fetchModeratorPage<Row>(
  path: string,
  query: { page: number } & Record<string, unknown>,
  read: (row: unknown) => Row | undefined,
  rowsIn?: readonly string[],
): Promise<Result<PageOf<Row>>> {
  const result = await getAsModerator(path, { ...query, limit: listPageSize })
  return withFoundPage(result, { page: query.page, endsAt: 'shortPage', rowsIn }, read)
}
