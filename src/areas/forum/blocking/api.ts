import { type CallOptions, post } from '@/app/http/request'
import { type Result, withData } from '@/app/http/results'
import { type PageFacts, withPage } from '@/app/http/withPage'
import { markForumPostListDirty } from '@/areas/forum/posts/useForumChanges'
import { recordOf } from '@/lib/fields'
import { readBlockedUser } from './blockedUsers'
import { extractBlockState } from './blockRelations'

/** The data say whether the other user is blocked now. Lists show no posts of blocked users. */
export async function requestToggleBlock(
  userId: number | string,
  isBlockedNow: boolean,
  options?: CallOptions,
): Promise<Result<boolean>> {
  const action = isBlockedNow ? 'unblock' : 'block'
  const result = await post('/bbs/user_block/set', { target_user_id: userId, action }, options)
  if (result.ok) markForumPostListDirty()
  return withData(result, (data) => extractBlockState(data, !isBlockedNow))
}

export async function loadBlockedUsers(page: number) {
  const query = { page, limit: 20 }
  // The rows may stand in the envelope itself, or a level deeper in a `result`.
  const result = withData(await post('/bbs/user_block/list', query), (data, body) =>
    Array.isArray(data) ? data : { ...recordOf(recordOf(data ?? body).result), ...recordOf(data ?? body) },
  )
  const endsAt = ({ short, lastPage = Infinity }: PageFacts) => short || page >= lastPage
  return withPage(result, { ...query, endsAt, rowsIn: ['items', 'records'] }, readBlockedUser)
}
