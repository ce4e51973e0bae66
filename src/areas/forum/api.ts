import { shallowReactive } from 'vue'
import { get, inOwnLanguage, post, type Result, withData } from '@/app/request'
import { withPage } from '@/app/withPage'
import type { PageOf } from '@/composables/usePagedList'
import { isRecord, listOf, numberOf, recordOf } from '@/lib/fields'
import { type ForumBoard, type ForumRegion, readBoard, readRegion } from './forumBoard'
import { type ForumPerson, type ForumProfile, readFoundPerson, readProfile } from './forumPerson'
import { type ForumPost, type Id, readBoardPost, readHomepagePost, readSearchPost } from './forumPost'
import { readUserComment, type UserComment } from './userComment'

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

const fetchPostPage = async (url: string, query: Query, read: (row: unknown) => ForumPost): Promise<Result<PostPage>> =>
  withPage(await get(url, query), query, (row) => shallowReactive(read(row)))

/** Posts of boards, regions and the whole country. */
export const fetchPosts = (query: Query) => fetchPostPage('/bbs/post/list', query, readBoardPost)

/** The posts of a homepage's tabs: written, liked and kept ones. */
export const fetchHomepagePosts = (query: Query) => fetchPostPage('/bbs/post/list', query, readHomepagePost)
export const fetchFavoritePosts = (query: Query) =>
  fetchPostPage('/favorite/my', { type: 'post', ...query }, readHomepagePost)

export const searchPosts = async (query: Query): Promise<Result<PostPage>> =>
  withPage(await get('/bbs/search/posts', query), { ...query, counted: true }, (row) =>
    shallowReactive(readSearchPost(row)),
  )

export const searchUsers = async (query: Query): Promise<Result<PageOf<ForumPerson>>> =>
  withPage(await get('/bbs/search/users', query), { ...query, counted: true }, readFoundPerson)

export const fetchUserComments = async (query: Query): Promise<Result<PageOf<UserComment>>> =>
  withPage(await get('/bbs/user/comments', query), query, (row) => {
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
