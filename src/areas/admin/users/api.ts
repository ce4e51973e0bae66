import { withData } from '@/app/http/results'
import { getAsAdmin, postAsAdmin } from '@/areas/admin/api'
import type { GivenReason } from '@/areas/admin/components/ReasonSheet.vue'
import { type Id, wireId } from '@/lib/fields'
import { readSearchedUsers } from './managementUser'
import type { Penalty } from './penalties'

export const searchUser = async (keyword: string) =>
  withData(await getAsAdmin('/bbs/admin/searchUser', { keyword }), (data, envelope) =>
    readSearchedUsers(data ?? envelope.res ?? envelope),
  )

export const submitModerator = (appoints: boolean, userId: Id, boardIds: readonly Id[]) =>
  postAsAdmin(appoints ? '/bbs/admin/assignModerator' : '/bbs/admin/revokeModerator', {
    user_id: wireId(userId),
    category_ids: boardIds.map(wireId),
  })

/** Sends the fields that this penalty or relief has. */
export const submitPenalty = (penalty: Penalty, userId: Id, boardIds: readonly Id[], given?: GivenReason) =>
  postAsAdmin(penalty.path, {
    user_ids: [wireId(userId)],
    ...(penalty.boards && { category_ids: boardIds.map(wireId) }),
    ...(penalty.sheet?.duration && { duration: given?.days }),
    ...(penalty.sheet && { [penalty.sheet.sentAs ?? 'reason']: given?.reason }),
  })
