import { type CallOptions, get, inOwnLanguage } from '@/app/http/request'
import { mapData, type Result, successOf, withData } from '@/app/http/results'
import { rowsOf } from '@/app/http/withPage'
import { flagOf, isRecord, listOf, unwrapPayload } from '@/lib/fields'
import { wireOf } from '@/lib/wire'
import { type ForumBoard, type ForumRegion, readBoard, readRegion } from './forumBoard'
import type { WireHomePreview } from './wire'

/** A board without an id has no posts that could be listed, and none can be written there. */
export async function fetchAllBoards(options?: CallOptions): Promise<Result<ForumBoard[]>> {
  const result = await get('/bbs/common/category', { pid: 0 }, { ...inOwnLanguage(), ...options })
  return withData(result, (data) =>
    rowsOf(unwrapPayload(data))
      .map(readBoard)
      .filter(({ id }) => id),
  )
}

/** Those that a user can choose by their names. */
export const fetchBoards = async (options?: CallOptions): Promise<Result<ForumBoard[]>> =>
  mapData(await fetchAllBoards(options), (boards) => boards.filter(({ name }) => name))

/** Where a post can be moved. */
export const fetchTargetBoards = () => fetchBoards({ quiet: true })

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
