// Who may call /bbs/admin/ and /bbs/moderator/. The two share their handlers, which ask the call how far it reaches.

import { type Call, type Handler, Refusal, Success, signedIn } from '../../routes'
import type { World } from '../../world'
import { type SampleUser, users } from '../account/users'
import type { Board } from '../forum/boards'
import { notAllowed } from '../forum/postWords'

export interface StaffCall extends Call {
  user: SampleUser
  /** Through /bbs/admin/: what is decided holds everywhere. */
  siteWide: boolean
  /** Whether the caller decides over this board. What lies in no board is the administrators' alone. */
  reaches(board: Pick<Board, 'id'> | undefined): boolean
}

export const isAdmin = (user: SampleUser | undefined): boolean => user?.group_id === 3

/** In whose name the debug page decides. */
export function someAdmin(world: World): SampleUser {
  const admin = users(world).find(isAdmin)
  if (!admin) throw new Refusal(notAllowed)
  return admin
}

export const moderates = (user: SampleUser, board: Pick<Board, 'id'> | undefined): boolean =>
  user.managed_categories.some(({ id }) => id === board?.id)

export const asAdmin = (handler: (call: StaffCall) => unknown): Handler =>
  signedIn((call) => {
    if (!isAdmin(call.user)) throw new Refusal(notAllowed)
    return handler({ ...call, siteWide: true, reaches: () => true })
  })

export const asModerator = (handler: (call: StaffCall) => unknown): Handler =>
  signedIn((call) => {
    if (!call.user.managed_categories.length) throw new Refusal(notAllowed)
    return handler({ ...call, siteWide: false, reaches: (board) => moderates(call.user, board) })
  })

/** The answer to a decision. It has no `msg`, so the app says it in its own words. */
export const decided = new Success('')
