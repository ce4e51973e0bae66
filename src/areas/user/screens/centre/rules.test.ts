/*
 * Tables of server answers against the rules of this screen: check-in, refusals, forum counters
 * and invitation texts. The invitation cases go through readInviteStatus first, so they cover its
 * defaults as well.
 */
import { expect, it } from 'vitest'
import { readInviteStatus } from '@/areas/account/invite'
import { readCheckin, resolveCheckinFailureType } from './checkin'
import { resolveForumUserStats } from './forumUserStats'
import { inviteBindDescription, invitePromoSubtitle } from './invitePromo'

// In the first row '' and 'x' are no numbers, so the balance comes from score_after, where '0' is
// a real balance and not a gap. A streak of 0 or none becomes 1.
it.each([
  [{ reward: '5', streak: 3, score: '', user_score: 'x', score_after: '0' }, 5, 3, 0],
  [{ streak: 0, score: null }, 0, 1, undefined],
  [null, 0, 1, undefined],
])('the check-in %j brings %i points, a streak of %i and the balance %j', (data, reward, streak, score) => {
  expect(readCheckin(data)).toEqual({ reward, streak, score })
})

// The reason matches in any case and with blanks around it. A streak of 0 is enough, since only
// the presence of the field is asked.
it.each([
  [{ reason: ' Already_Signed ' }, 'already_signed'],
  [{ streak: 0 }, 'already_signed'],
  [{ reason: 'muted' }, 'failed'],
  [null, 'failed'],
])('the refusal %j means %s', (data, type) => {
  expect(resolveCheckinFailureType(data)).toBe(type)
})

// A counter of -1 becomes 0, while 'many' and '' keep the shown 8 and 9.
it.each([
  [{ user: { post_count: '3', follower_count: 0, following_count: -1, medal_level: 2 } }, [3, 0, 0, 2]],
  [{ postCount: 4, followers: 'many', following: '' }, [4, 8, 9, 0]],
  [null, [7, 8, 9, 1]],
])('the forum counters of %j are %j', (payload, counters) => {
  const shown = { posts: 7, followers: 8, following: 9, level: 1 }
  // Object.values follows the order in which the resolver writes its fields, so reordering them
  // there breaks these lists.
  expect(Object.values(resolveForumUserStats(payload, shown))).toEqual(counters)
})

it.each([
  [{}, 'invitePromoSubtitle', { invitee: 200, inviter: 100, cap: 5 }],
  [{ invitee_score: 0, inviter_score: 50 }, 'invitePromoSubtitle', { invitee: 0, inviter: 50 }],
  [{ inviter_daily_cap: 0, inviter_daily_remaining: 0 }, 'invitePromoUnlimited', {}],
  [{ inviter_daily_remaining: '2', inviter_next_score: 0 }, 'invitePromoRemaining', { remaining: 2, inviter: 0 }],
  [{ inviter_daily_remaining: -1, invitee_reward_enabled: false }, 'invitePromoFull', { invitee: 0 }],
  [{ is_channel: '1', inviter_daily_remaining: 0, channel_indirect_score: 30 }, 'invitePromoChannel', { indirect: 30 }],
  [{ inviter_reward_enabled: false, is_channel: 1 }, 'invitePromoPaused', {}],
])('the invite card for %j says %s', (data, key, values) => {
  // A partial match: a row names only the values it is about.
  expect(invitePromoSubtitle(readInviteStatus(data))).toMatchObject([key, values])
})

it.each([
  [{}, 'inviteeRewardRule'],
  [{ invitee_score: 0 }, 'inviteeNoReward'],
  [{ bind_block_reason: 'verification_required' }, 'inviteVerifyFirst'],
])('the entry for a friend’s code, with %j, says %s', (data, key) => {
  expect(inviteBindDescription(readInviteStatus(data))[0]).toBe(key)
})
