import { shallowReactive } from 'vue'
import { get, post, type Result, withData } from '@/app/request'
import type { PageOf } from '@/composables/usePagedList'
import { getStoredOrSystemLangHeader } from '@/i18n/languages'
import { isRecord, listOf, numberOf, recordOf } from '@/lib/fields'
import { type ForumBoard, type ForumRegion, readBoard, readRegion } from './forumBoard'
import { type ForumPerson, type ForumProfile, readFoundPerson, readProfile } from './forumPerson'
import { type ForumPost, type Id, readBoardPost, readHomepagePost, readSearchPost } from './forumPost'
import { readPage } from './postPage'
import { readUserComment, type UserComment } from './userComment'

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

async function fetchPage<Row>(
  url: string,
  query: Query,
  read: (item: unknown) => Row,
  options?: { counted: boolean },
): Promise<Result<PageOf<Row> & { total: number }>> {
  return withData(await get(url, query), (data) => {
    const { rows, total, more } = readPage(data, query.page, query.limit, options)
    return { rows: rows.map(read), total, more }
  })
}

const fetchPostPage = (
  url: string,
  query: Query,
  read: (item: unknown) => ForumPost,
  options?: { counted: boolean },
): Promise<Result<PostPage>> => fetchPage(url, query, (row) => shallowReactive(read(row)), options)

/** Posts of boards, regions and the whole country. */
export const fetchPosts = (query: Query) => fetchPostPage('/bbs/post/list', query, readBoardPost)

/** The posts of a homepage's tabs: written, liked and kept ones. */
export const fetchHomepagePosts = (query: Query) => fetchPostPage('/bbs/post/list', query, readHomepagePost)
export const fetchFavoritePosts = (query: Query) =>
  fetchPostPage('/favorite/my', { type: 'post', ...query }, readHomepagePost)

export const searchPosts = (query: Query) =>
  fetchPostPage('/bbs/search/posts', query, readSearchPost, { counted: true })

export const searchUsers = (query: Query): Promise<Result<PageOf<ForumPerson>>> =>
  fetchPage('/bbs/search/users', query, readFoundPerson, { counted: true })

export const fetchUserComments = (query: Query): Promise<Result<PageOf<UserComment>>> =>
  fetchPage('/bbs/user/comments', query, (row) => {
    const comment = readUserComment(row)
    return { ...comment, post: shallowReactive(comment.post) }
  })

/** Who somebody is, and how the reader stands to them. */
export async function fetchProfile(userId: Id): Promise<Result<ForumProfile>> {
  const answer = await post('/kobanest/find/user/userInfo', { id: userId }, { form: true })
  // A user who is gone may come as an empty success.
  if (answer.ok && !isRecord(answer.data)) return { ok: false, why: 'refused', told: false, message: answer.msg }
  return withData(answer, readProfile)
}

/** What somebody has done in the forum, for `readStanding` and `fillProfile`. */
export async function fetchForumRecord(userId: Id): Promise<Result<unknown>> {
  return withData(await get('/bbs/user/homepage', { user_id: userId }), (data) => recordOf(data).user)
}

/** Answers whether the reader follows them now. */
export async function toggleFollow(userId: Id, follow: boolean): Promise<Result<boolean>> {
  const answer = await post('/bbs/follow/toggle', { target_user_id: String(userId), follow: follow ? 1 : 0 })
  return withData(answer, (data) => recordOf(data).follow === 1)
}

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
