import { get, inOwnLanguage, type Result, withData } from '@/app/http/request'
import { listOf, unwrapPayload } from '@/lib/fields'
import { wireOf } from '@/lib/wire'
import { type ForumBoard, type ForumRegion, readBoard, readRegion } from './forumBoard'
import type { WireHomePreview } from './wire'

export async function fetchBoards(): Promise<Result<ForumBoard[]>> {
  const result = await get('/bbs/common/category', { pid: 0 }, inOwnLanguage())
  return withData(result, (data) =>
    listOf(data)
      .filter(Boolean)
      .map(readBoard)
      .filter(({ name }) => name),
  )
}

export interface ForumHomePreview {
  boards: ForumBoard[]
  /** Posts of the nationwide forum; undefined when there is none. */
  zenkoku?: number
  regions: ForumRegion[]
}

export async function fetchHomePreview(): Promise<Result<ForumHomePreview>> {
  return withData(await get('/bbs/post/homePreview'), (data) => {
    const { categories, zenkoku, regions } = wireOf<WireHomePreview>(unwrapPayload(data))
    return {
      boards: listOf(categories).map(readBoard),
      ...(zenkoku ? { zenkoku: readRegion(zenkoku).totalCount } : {}),
      regions: listOf(regions).map(readRegion),
    }
  })
}
