/*
 * Bans a user and lifts the ban by changing the user's record in place, then logs the deed and
 * notifies the user. Both functions refuse by throwing before anything is changed, so a refused
 * call leaves no log entry or message.
 */
import { Refusal, say } from '../../routes'
import type { World } from '../../world'
import { endSessionsOf } from '../account/sessions'
import { isLocked, type SampleUser } from '../account/users'
import { notPossible } from '../forum/postWords'
import { writeLog } from './log'
import { aboutUser, endAfter, refuseAgainstAdmin } from './restrictions'
import { tellUser } from './words'

const banned = say('アカウントが停止されました', 'Your account was banned', '账号已被封禁')
const unbanned = say('アカウントの停止が解除されました', 'Your ban was lifted', '封禁已解除')

export function ban(world: World, operator: SampleUser, user: SampleUser, days: number, reason: string): void {
  refuseAgainstAdmin(user)
  // `endAfter` throws on negative or fractional days before the assignment happens. For 0 days it
  // gives 0, which `isLocked` reads as a ban without end.
  Object.assign(user, { locked: true, lockedUntil: endAfter(days) })
  // Drops access tokens and refresh sessions alike; otherwise a client could go on with the ones
  // it holds.
  endSessionsOf(world, user.id)
  writeLog(world, operator, { action: 'ban_user', ...aboutUser(user), reason, detail: { duration_days: days } })
  tellUser(world, user.id, banned, reason)
}

export function unban(world: World, operator: SampleUser, user: SampleUser, reason: string): void {
  // A ban whose end has passed counts as not locked, so lifting it is refused even though `locked`
  // is still true.
  if (!isLocked(user)) throw new Refusal(notPossible)
  Object.assign(user, { locked: false, lockedUntil: 0 })
  writeLog(world, operator, { action: 'unban_user', ...aboutUser(user), reason })
  tellUser(world, user.id, unbanned, reason)
}
