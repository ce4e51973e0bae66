import { post, type Result, withData } from '@/app/request'
import { extractBlockState } from './blockRelations'

/** Answers whether the other user is blocked now. */
export async function requestToggleBlock(userId: number | string, isBlockedNow: boolean): Promise<Result<boolean>> {
  const action = isBlockedNow ? 'unblock' : 'block'
  const answer = await post('/bbs/user_block/set', { target_user_id: userId, action })
  return withData(answer, (data) => extractBlockState(data, !isBlockedNow))
}
