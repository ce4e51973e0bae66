import { get, inOwnLanguage, type Result, withData } from '@/app/http/request'
import { listOf, recordOf, unwrapPayload } from '@/lib/fields'
import { type ForumBoard, type ForumRegion, readBoard, readRegion } from './forumBoard'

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
    const { categories, zenkoku, regions } = recordOf(unwrapPayload(data))
    return {
      boards: listOf(categories).map(readBoard),
      ...(zenkoku ? { zenkoku: readRegion(zenkoku).totalCount } : {}),
      regions: listOf(regions).map(readRegion),
    }
  })
}
