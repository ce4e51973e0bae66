import { type CallOptions, get, inOwnLanguage } from '@/app/http/request'
import { type Result, successOf, withData } from '@/app/http/results'
import { rowsOf } from '@/app/http/withPage'
import { flagOf, idOf, isRecord, listOf, unwrapPayload } from '@/lib/fields'
import { wireOf } from '@/lib/wire'
import { type ForumBoard, type ForumRegion, readBoard, readRegion } from './forumBoard'
import type { WireHomePreview } from './wire'

async function fetchBoardRows(keep: (row: unknown) => unknown, options?: CallOptions): Promise<Result<ForumBoard[]>> {
  const result = await get('/bbs/common/category', { pid: 0 }, { ...inOwnLanguage(), ...options })
  return withData(result, (data) =>
    rowsOf(unwrapPayload(data))
      .filter(keep)
      .map(readBoard)
      .filter(({ name }) => name),
  )
}

export const fetchBoards = () => fetchBoardRows(Boolean)

/** Where a post can be moved. A list numbers a board without an id by its position, which would name another board. */
export const fetchTargetBoards = () =>
  fetchBoardRows((row) => (isRecord(row) ? idOf(row.id, row.category_id) : row), { quiet: true })

export interface ForumHomePreview {
  boards: ForumBoard[]
  /** Posts of the nationwide forum; undefined when there is none. */
  zenkoku?: number
  regions: ForumRegion[]
}

export async function fetchHomePreview(): Promise<Result<ForumHomePreview>> {
  const result = await get('/bbs/post/homePreview')
  // This call may name its success by `status`, beside a code of its own.
  const succeeded = !result.ok && flagOf(result.body?.status) && isRecord(result.body?.data)
  return withData(succeeded ? successOf(result.body?.data) : result, (data) => {
    const { categories, zenkoku, regions } = wireOf<WireHomePreview>(unwrapPayload(data))
    return {
      boards: listOf(categories).map(readBoard),
      ...(zenkoku ? { zenkoku: readRegion(zenkoku).totalCount } : {}),
      regions: listOf(regions).map(readRegion),
    }
  })
}
