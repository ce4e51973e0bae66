// Who invited whom, and what both get for it.

import { Refusal } from '../../routes'
import type { World } from '../../world'
import { completeTask } from '../campaign/lottery'
import { DAY } from '../common/times'
import { changeScore } from '../user/points'
import { inviteClosed, ownInvite, unknownInvite } from './refusals'
import { type SampleUser, users } from './users'

const WINDOW_DAYS = 30
const INVITEE_SCORE = 200
/** For the first, the second, and each further friend. */
const INVITER_SCORES = [100, 200, 300]
const DAILY_CAP = 5
/** A channel account has no daily limit, and earns for its friends' friends too. */
const CHANNEL = { username: 'yuki', direct: 150, indirect: 50 }
/** Has had all of today's rewards. */
const AT_DAILY_CAP = 'xiaomei'

const isChannel = (user?: SampleUser) => user?.username === CHANNEL.username

/**
 * Changes nothing and works everything out anew from the users. `bindInvite` takes its rules and
 * the inviter's reward from here, so a change to these fields also changes what is paid.
 */
export function inviteStatus(world: World, user: SampleUser) {
  // `jointime` is read as Japanese time, whatever zone the machine is in. The deadline is in
  // seconds, as `DAY` is.
  const deadline = Math.floor(Date.parse(`${user.jointime.replace(' ', 'T')}+09:00`) / 1000) + WINDOW_DAYS * DAY
  const left = deadline - Date.now() / 1000
  const earlier = user.username === AT_DAILY_CAP ? DAILY_CAP : 0
  const invited = earlier + users(world).filter(({ invited_by }) => invited_by === user.id).length
  const bound = !!user.invited_by
  // Someone who is already bound never counts as expired, however old the account.
  const expired = !bound && left <= 0
  // The next reward is 100 with nobody invited, 200 after one friend, and 300 from two on. The
  // channel's fields come last because they replace some of those above.
  return {
    invite_code: user.invite_code,
    invitee_score: INVITEE_SCORE,
    invitee_reward_enabled: true,
    inviter_score: INVITER_SCORES[0],
    inviter_next_score: INVITER_SCORES[Math.min(invited, INVITER_SCORES.length - 1)],
    inviter_reward_tiers: INVITER_SCORES,
    inviter_reward_enabled: true,
    inviter_daily_cap: DAILY_CAP,
    inviter_daily_remaining: Math.max(0, DAILY_CAP - invited),
    bind_window_days: WINDOW_DAYS,
    bind_deadline: deadline,
    bind_days_remaining: Math.max(0, left / DAY),
    bind_block_reason: bound ? 'already_bound' : expired ? 'expired' : user.email ? '' : 'verification_required',
    enabled: true,
    expired,
    bound,
    is_channel: 0,
    ...(isChannel(user) && {
      is_channel: 1,
      inviter_next_score: CHANNEL.direct,
      inviter_daily_cap: 0,
      inviter_daily_remaining: null,
      channel_indirect_score: CHANNEL.indirect,
      channel_indirect_reward_enabled: true,
    }),
  }
}

/**
 * All refusals come before the first change, so a failed attempt leaves points, task and binding
 * as they were.
 */
export function bindInvite(world: World, user: SampleUser, code: string) {
  const inviter = users(world).find(({ invite_code }) => invite_code === code)
  const { bound, expired } = inviteStatus(world, user)
  if (bound || expired) throw new Refusal(inviteClosed)
  if (!inviter) throw new Refusal(unknownInvite)
  if (inviter === user) throw new Refusal(ownInvite)
  // Has to be read before `invited_by` is set. Afterwards the new friend would count already, and
  // a first invitation would pay 200 instead of 100.
  const { inviter_next_score, inviter_daily_remaining } = inviteStatus(world, inviter)
  user.invited_by = inviter.id
  completeTask(world, inviter, 'invite')
  changeScore(world, user, INVITEE_SCORE, `[invitee_bonus] 填写邀请码 inviter_id=${inviter.id}`)
  // A channel account has null here, which is not 0, so it is always rewarded.
  const rewarded = inviter_daily_remaining !== 0
  const reason = isChannel(inviter) ? '[invite_channel_direct] 渠道直接邀请' : '[invite_success] 邀请好友'
  if (rewarded) changeScore(world, inviter, inviter_next_score, `${reason} invitee_id=${user.id}`)
  // Looks exactly one step further up, and pays even when the inviter has reached the cap.
  const channel = users(world).find((other) => other.id === inviter.invited_by && isChannel(other))
  if (channel) changeScore(world, channel, CHANNEL.indirect, '[invite_channel_indirect] 渠道二级邀请')
  return {
    invitee_reward: { score: INVITEE_SCORE, status: 'success' },
    inviter_reward: rewarded ? { score: inviter_next_score, status: 'success' } : { score: 0, status: 'cap_reached' },
  }
}
