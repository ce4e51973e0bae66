import { post, type Result, withData } from '@/app/http/request'
import { markForumPostListDirty } from '@/areas/forum/posts/useForumChanges'
import { extractBlockState } from './blockRelations'

/** Answers whether the other user is blocked now. Lists show no posts of blocked users. */
export async function requestToggleBlock(userId: number | string, isBlockedNow: boolean): Promise<Result<boolean>> {
  const action = isBlockedNow ? 'unblock' : 'block'
  const answer = await post('/bbs/user_block/set', { target_user_id: userId, action })
  if (answer.ok) markForumPostListDirty()
  return withData(answer, (data) => extractBlockState(data, !isBlockedNow))
}
