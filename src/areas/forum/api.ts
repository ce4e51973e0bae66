import { shallowReactive } from 'vue'
import { get, post, type Result } from '@/app/request'
import type { PageOf } from '@/composables/usePagedList'
import { getStoredOrSystemLangHeader } from '@/i18n/languages'
import { listOf, numberOf, recordOf } from './fields'
import { type ForumBoard, type ForumRegion, readBoard, readRegion } from './forumBoard'
import { type ForumPost, type Id, readBoardPost, readHomepagePost, readSearchPost } from './forumPost'
import { readPage } from './postPage'

const withData = <T>(answer: Result<unknown>, read: (data: unknown) => T): Result<T> =>
  answer.ok ? { ...answer, data: read(answer.data) } : answer

/** The server names boards in this language, where it can. */
const inOwnLanguage = () => ({ headers: { 'X-Lang': getStoredOrSystemLangHeader() } })

export async function fetchBoards(): Promise<Result<ForumBoard[]>> {
  const answer = await get('/bbs/common/category', { pid: 0 }, inOwnLanguage())
  return withData(answer, (data) =>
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
    const { categories, zenkoku, regions } = recordOf(data)
    return {
      boards: listOf(categories).map(readBoard),
      ...(zenkoku ? { zenkoku: readRegion(zenkoku).totalCount } : {}),
      regions: listOf(regions).map(readRegion),
    }
  })
}

export interface PostPage extends PageOf<ForumPost> {
  /** 0 when the server didn't count. */
  total: number
}

type Query = Record<string, unknown> & { page: number; limit: number }

async function fetchPostPage(
  url: string,
  query: Query,
  read: (item: unknown) => ForumPost,
  options?: { counted: boolean },
): Promise<Result<PostPage>> {
  return withData(await get(url, query), (data) => {
    const { rows, total, more } = readPage(data, query.page, query.limit, options)
    return { rows: rows.map((row) => shallowReactive(read(row))), total, more }
  })
}

/** Posts of boards, regions and the whole country. */
export const fetchPosts = (query: Query) => fetchPostPage('/bbs/post/list', query, readBoardPost)

/** The posts of a homepage's tabs: written, liked and kept ones. */
export const fetchHomepagePosts = (query: Query) => fetchPostPage('/bbs/post/list', query, readHomepagePost)
export const fetchFavoritePosts = (query: Query) =>
  fetchPostPage('/favorite/my', { type: 'post', ...query }, readHomepagePost)

export const searchPosts = (query: Query) =>
  fetchPostPage('/bbs/search/posts', query, readSearchPost, { counted: true })

/** The one that stands above all lists, whatever board they show. */
export async function fetchPinnedPost(): Promise<Result<ForumPost | undefined>> {
  const nothing = { is_banner: '', is_featured: '', order: '', tag: '', area_id: '', category_id: '' }
  const answer = await fetchPosts({ page: 1, limit: 1, is_top: '1', ...nothing })
  return answer.ok ? { ...answer, data: answer.data.rows[0] } : answer
}

/** Turns it around, whichever way it was. */
export const togglePostLike = (id: Id) => post('/bbs/post/like', { post_id: id })

/** Answers whether it is a favourite now. */
export async function togglePostFavorite(id: Id): Promise<Result<boolean>> {
  const answer = await post('/favorite/toggle', { target_type: 'post', target_id: id })
  return withData(answer, (data) => numberOf(recordOf(data).favorite) === 1)
}
