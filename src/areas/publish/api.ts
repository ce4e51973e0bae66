import { get, post } from '@/app/http/request'
import { failureOf, mapData, type Result, withData } from '@/app/http/results'
import { fetchBoards } from '@/areas/forum/boards/api'
import type { ForumBoard } from '@/areas/forum/boards/forumBoard'
import { isCertifiedCarDealer } from '@/areas/forum/listings/dealers'
import { type DiscoverSubmitOutcome, resolveDiscoverSubmitOutcome } from '@/areas/publish/submitOutcome'
import { getStoredOrSystemLangHeader } from '@/i18n/chosenLanguage'
import { type Id, isRecord, recordOf, textOf } from '@/lib/fields'
import { wireOf } from '@/lib/wire'
import { fetchOwnUser } from '@/session/refreshUser'
import type { WireUser } from '@/stores/wire'
import { prioritizePublishBoards } from './boards/publishBoards'
import { type EditedPost, readEditedPost } from './form/editedPost'
import type { ForumPostSubmitPayload } from './form/submitPayload'

export async function fetchPublishBoards(): Promise<Result<ForumBoard[]>> {
  return mapData(await fetchBoards(), prioritizePublishBoards)
}

/** Null for a success without a post. */
export const loadEditPost = async (id: Id): Promise<Result<EditedPost | null>> =>
  withData(await get('/bbs/post/detail', { id }, { quiet: true }), (data) =>
    isRecord(data) ? readEditedPost(data, id) : null,
  )

/** Quiet, as a refusal may call for the identity guide in place of a toast. */
export async function submitPost(
  payload: Pick<ForumPostSubmitPayload, 'title' | 'category_id'>,
  board: ForumBoard,
): Promise<Result<DiscoverSubmitOutcome>> {
  const path = 'post_id' in payload ? '/bbs/post/updateOwn' : '/bbs/post/submit'
  const result = await post(path, { ...payload, publish_user_language: getStoredOrSystemLangHeader() }, { quiet: true })
  return withData(result, (_, body) => resolveDiscoverSubmitOutcome(body, board.postAudit))
}

/** A response without a user counts as a failure that gives no reason. */
export async function refreshVehiclePublisher(): Promise<Result<{ isDealer: boolean; guarantee: string }>> {
  const result = await fetchOwnUser({ quiet: true })
  if (!result.ok) return result
  const user = recordOf(result.data).userinfo ?? result.body.userinfo
  if (!isRecord(user)) return failureOf('unreadable')
  return {
    ...result,
    data: { isDealer: isCertifiedCarDealer(user), guarantee: textOf(wireOf<WireUser>(user).dealer_guarantee_summary) },
  }
}
