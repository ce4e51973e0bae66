import { shallowReactive } from 'vue'
import { type CallOptions, get, post } from '@/app/http/request'
import { failureOf, type Result, withData } from '@/app/http/results'
import { type PageOf, withPage } from '@/app/http/withPage'
import type { Query } from '@/areas/forum/posts/api'
import { flagOf, type Id, isRecord, numberOf, recordOf } from '@/lib/fields'
import {
  type FollowListRow,
  type FollowState,
  type ForumPerson,
  type ForumProfile,
  type ForumRecord,
  readFollowListRow,
  readForumRecord,
  readFoundPerson,
  readProfile,
} from './forumPerson'
import { readUserComment, type UserComment } from './userComment'

export const searchUsers = async (query: Query): Promise<Result<PageOf<ForumPerson>>> =>
  withPage(await get('/bbs/search/users', query), { ...query, endsAt: 'total', rowsIn: ['users'] }, readFoundPerson)

export const fetchUserComments = async (query: Query): Promise<Result<PageOf<UserComment>>> =>
  withPage(await get('/bbs/user/comments', query), { ...query, endsAt: 'lastOrShortPage' }, (row) => {
    const comment = readUserComment(row)
    return { ...comment, post: shallowReactive(comment.post) }
  })

/** Who somebody is, and how the reader stands to them. */
export async function fetchProfile(userId: Id, options: CallOptions = { form: true }): Promise<Result<ForumProfile>> {
  const result = await post('/kobanest/find/user/userInfo', { id: userId }, options)
  // A user who is gone may come as an empty success.
  if (result.ok && !isRecord(result.data)) return failureOf('refused')
  return withData(result, readProfile)
}

/** What somebody has done in the forum; no data where the server has no record of them. */
export async function fetchForumRecord(userId: Id): Promise<Result<ForumRecord | undefined>> {
  return withData(await get('/bbs/user/homepage', { user_id: userId }), (data) => {
    const { user } = recordOf(data)
    return user ? readForumRecord(user) : undefined
  })
}

export type FollowList = 'followers' | 'following'

export async function fetchFollowList(list: FollowList, query: Query): Promise<Result<PageOf<FollowListRow>>> {
  const result = await get(list === 'followers' ? '/bbs/follow/followerList' : '/bbs/follow/followList', query)
  const page = numberOf(recordOf(result.ok && result.data).current_page) || query.page
  return withPage(result, { ...query, page, endsAt: 'lastPage' }, readFollowListRow)
}

/** The data say how the reader stands to them now. */
export async function toggleFollow(userId: Id, follow: boolean, options?: CallOptions): Promise<Result<FollowState>> {
  const result = await post('/bbs/follow/toggle', { target_user_id: userId, follow: follow ? 1 : 0 }, options)
  return withData(result, (data) => {
    const now = recordOf(data)
    if (!flagOf(now.follow)) return 'none'
    return numberOf(now.relation) === 2 ? 'mutual' : 'following'
  })
}

/** The first generation's call for the same. It does not tell who follows back. */
export async function setFindUser(userId: Id, follow: boolean): Promise<Result<FollowState>> {
  const result = await post('/kobanest/find/user/setFindUser', { id: userId, type: 'follow', follow: follow ? 1 : 0 })
  return withData(result, (data) => (flagOf(recordOf(data).data) ? 'following' : 'none'))
}
