// Finding a user, appointing them, and all penalties and reliefs.

import { listOf } from '../../../src/lib/fields'
import { type SampleUser, setManagedBoards, userOf, users } from '../../data/account/users'
import { ban, unban } from '../../data/admin/bans'
import { writeLog } from '../../data/admin/log'
import { aboutUser, lift, restrict, warn } from '../../data/admin/restrictions'
import { asAdmin, decided, moderates, type StaffCall } from '../../data/admin/rights'
import type { RestrictionKind } from '../../data/admin/sampleRestrictions'
import { managedUserRow } from '../../data/admin/userRow'
import { boards } from '../../data/forum/boards'
import { invalidInput, notPossible } from '../../data/forum/postWords'
import { type Fields, Refusal, routes, text } from '../../routes'

const MOST_MATCHES = 20

/** Does something to each user whom the call names. */
const toUsers = (act: (call: StaffCall, target: SampleUser) => void) =>
  asAdmin((call) => {
    const targets = listOf(call.body.user_ids ?? [call.body.user_id]).map((id) => userOf(call.world, id))
    if (!targets.length || targets.includes(undefined)) throw new Refusal(invalidInput)
    for (const target of targets) if (target) act(call, target)
    return decided
  })

function boardIdsOf(body: Fields): number[] {
  const ids = listOf(body.category_ids).map(Number)
  if (!ids.length || !ids.every((id) => boards.some((board) => board.id === id))) throw new Refusal(invalidInput)
  return ids
}

function required(value: unknown): string {
  if (!text(value).trim()) throw new Refusal(invalidInput)
  return text(value)
}

const everywhere = () => []
type Scope = typeof boardIdsOf

const restricting = (kind: RestrictionKind, scope: Scope) =>
  toUsers(({ world, user, body }, target) => {
    const days = kind === 'mute' ? Number(body.duration) : 0
    restrict(world, user, target, { kind, boardIds: scope(body), days, reason: text(body.reason) })
  })

const lifting = (kind: RestrictionKind, scope: Scope) =>
  toUsers(({ world, user, body }, target) =>
    lift(world, user, target, { kind, boardIds: scope(body), reason: text(body.reason) }),
  )

const appointing = (appoints: boolean) =>
  toUsers(({ world, user, body }, target) => {
    const boardIds = boardIdsOf(body).filter((id) => moderates(target, { id }) !== appoints)
    if (!boardIds.length && appoints) return
    if (!boardIds.length) throw new Refusal(notPossible)
    const managed = boards.filter((board) => (boardIds.includes(board.id) ? appoints : moderates(target, board)))
    setManagedBoards(target, managed)
    writeLog(world, user, { action: appoints ? 'assign_mod' : 'revoke_mod', ...aboutUser(target), boardIds })
  })

export default routes({
  'GET /bbs/admin/searchUser': asAdmin(({ world, body, lang }) => {
    const keyword = required(body.keyword).trim().toLowerCase()
    const namesOf = ({ username, nickname, email }: SampleUser) =>
      [username, nickname, email].map((name) => name.toLowerCase())
    const found = new Set([
      ...users(world).filter(({ id }) => String(id) === keyword),
      ...users(world).filter((user) => namesOf(user).includes(keyword)),
      ...users(world).filter((user) => namesOf(user).some((name) => name.includes(keyword))),
    ])
    return [...found].slice(0, MOST_MATCHES).map((user) => managedUserRow(world, user, lang))
  }),

  'POST /bbs/admin/assignModerator': appointing(true),
  'POST /bbs/admin/revokeModerator': appointing(false),

  'POST /bbs/admin/warnUser': toUsers(({ world, user, body }, target) =>
    warn(world, user, target, required(body.content)),
  ),
  'POST /bbs/admin/banUser': toUsers(({ world, user, body }, target) =>
    ban(world, user, target, Number(body.duration), required(body.reason)),
  ),
  'POST /bbs/admin/unbanUser': toUsers(({ world, user, body }, target) =>
    unban(world, user, target, required(body.reason)),
  ),
  'POST /bbs/admin/categoryMuteUser': restricting('mute', boardIdsOf),
  'POST /bbs/admin/globalMuteUser': restricting('mute', everywhere),
  'POST /bbs/admin/categoryBlockUser': restricting('block', boardIdsOf),
  'POST /bbs/admin/globalBlockUser': restricting('block', everywhere),
  'POST /bbs/admin/categoryUnmuteUser': lifting('mute', boardIdsOf),
  'POST /bbs/admin/globalUnmuteUser': lifting('mute', everywhere),
  'POST /bbs/admin/categoryUnblockUser': lifting('block', boardIdsOf),
  'POST /bbs/admin/globalUnblockUser': lifting('block', everywhere),
})
