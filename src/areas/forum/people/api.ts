import { shallowReactive } from 'vue'
import { type CallOptions, get, post, type Result, withData } from '@/app/http/request'
import { type PageOf, withPage } from '@/app/http/withPage'
import type { Query } from '@/areas/forum/posts/api'
import { flagOf, type Id, isRecord, recordOf } from '@/lib/fields'
import {
  type ForumPerson,
  type ForumProfile,
  type ForumRecord,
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
export async function fetchProfile(userId: Id): Promise<Result<ForumProfile>> {
  const result = await post('/kobanest/find/user/userInfo', { id: userId }, { form: true })
  // A user who is gone may come as an empty success.
  if (result.ok && !isRecord(result.data)) return { ok: false, why: 'refused', told: false, message: '' }
  return withData(result, readProfile)
}

/** What somebody has done in the forum; no data where the server has no record of them. */
export async function fetchForumRecord(userId: Id): Promise<Result<ForumRecord | undefined>> {
  return withData(await get('/bbs/user/homepage', { user_id: userId }), (data) => {
    const { user } = recordOf(data)
    return user ? readForumRecord(user) : undefined
  })
}

/** The data say whether the reader follows them now. */
export async function toggleFollow(userId: Id, follow: boolean, options?: CallOptions): Promise<Result<boolean>> {
  const result = await post('/bbs/follow/toggle', { target_user_id: userId, follow: follow ? 1 : 0 }, options)
  return withData(result, (data) => flagOf(recordOf(data).follow))
}
