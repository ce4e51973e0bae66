// The monthly ranking of those who invite friends.

import { japanTimeText } from '../../../src/lib/time'
import { type SampleUser, users } from '../../data/account/users'
import { webUserOf } from '../../data/campaign/webCredentials'
import { type Call, page, routes, text, unsigned } from '../../routes'
import type { World } from '../../world'

/**
 * Months are handled as "YYYY-MM" text, so plain comparison and sorting follow the calendar.
 */
const FIRST_MONTH = '2026-08'
/**
 * Indexed by rank minus one; from the fourth place down the reward is 0. The length also sets how
 * many prizes are announced.
 */
const REWARDS = [100_000, 30_000, 10_000]
/** Invitations of the sample members, by place in the present month. */
const COUNTS = [58, 41, 30, 30, 23, 17, 12, 12, 8, 5, 3, 1]
/**
 * Zero-based, so in the present month Linh gets COUNTS[4], which is 23.
 */
const LINHS_PLACE = 4

/**
 * Sorting the two months and taking the second gives the later one, so a clock set before
 * FIRST_MONTH still yields FIRST_MONTH.
 */
const presentMonth = () => [japanTimeText(Date.now()).slice(0, 7), FIRST_MONTH].sort()[1]
const monthStart = (month: string) => Date.parse(`${month}-01T00:00:00+09:00`)

/**
 * Date.UTC carries a month that runs over the year: "2026-12" plus 1 asks for month index 12 of
 * 2026 and gives "2027-01". A negative count works the same way backwards.
 */
function addMonths(month: string, count: number): string {
  const [year, number] = month.split('-').map(Number)
  return new Date(Date.UTC(year, number - 1 + count)).toISOString().slice(0, 7)
}

/**
 * Malformed, too early and future months all become the present month instead of being refused.
 */
function monthOf({ body }: Call): string {
  const month = text(body.month)
  return /^\d{4}-(0[1-9]|1[0-2])$/.test(month) && month >= FIRST_MONTH && month < presentMonth()
    ? month
    : presentMonth()
}

const sampleMembers = (world: World) => users(world).filter(({ writes }) => writes)

/** Each month has other rivals; Linh did better in this one than before. */
function sampleCount(world: World, user: SampleUser, month: string): number {
  // The month number shifts the window of rivals. August takes members 8 to 18, eleven of them,
  // and Linh makes twelve, one for each entry in COUNTS.
  const number = Number(month.slice(5))
  const rivals = sampleMembers(world).slice(number, number + COUNTS.length - 1)
  const names = rivals.map(({ username }) => username)
  names.splice(month === presentMonth() ? LINHS_PLACE : 8, 0, 'linh')
  // A user who is not among the names has index -1, which finds no entry and counts as 0.
  return COUNTS[names.indexOf(user.username)] ?? 0
}

/** Newest first. */
function inviteesOf(world: World, user: SampleUser, month: string) {
  const start = monthStart(month)
  // The present month ends now rather than at its last day, so no invitation is dated in the
  // future.
  const span = Math.min(Date.now(), monthStart(addMonths(month, 1))) - start
  const members = sampleMembers(world)
  // Users who really carry this inviter's id are added to the present month only, on top of the
  // sample count.
  const bound = month === presentMonth() ? users(world).filter(({ invited_by }) => invited_by === user.id) : []
  // Takes members from index 20 on and wraps around, so a short member list repeats people.
  const samples = Array.from({ length: sampleCount(world, user, month) }, (_, i) => members[(i + 20) % members.length])
  // Times are spread evenly backwards: with four rows they lie at the full span, then at 0.75, 0.5
  // and 0.25 of it.
  return [...bound.reverse(), ...samples].map(({ nickname, avatar, email }, i, all) => ({
    nickname,
    avatar: i % 4 === 2 ? '/static/images/icon/avatar.png' : avatar,
    email_masked: i % 9 === 8 ? '' : email.replace(/(?<=^..).*(?=@)/, '***'),
    invited_at: japanTimeText(start + span * (1 - i / all.length)).slice(0, 16),
  }))
}

/**
 * Counts come from the same list that the invites route pages through, so the two agree. Users
 * without invitations are dropped. Equal counts keep the order of users and still get different
 * ranks. The seventh row has no nickname, and the eighth gets a different picture path.
 */
function rankingOf(world: World, month: string) {
  return users(world)
    .map((user) => ({ user, count: inviteesOf(world, user, month).length }))
    .filter(({ count }) => count)
    .sort((a, b) => b.count - a.count)
    .map(({ user, count }, i) => ({
      rank: i + 1,
      user_id: user.id,
      nickname: i === 6 ? '' : user.nickname,
      avatar: i === 7 ? '/uploads/gone.png' : user.avatar,
      invite_count: count,
      reward_score: REWARDS[i] ?? 0,
    }))
}

function standingOf(user: SampleUser, ranking: ReturnType<typeof rankingOf>) {
  // Somebody without invitations has no row and stands at rank 0 with a count of 0.
  const { rank = 0, invite_count = 0 } = ranking.find(({ user_id }) => user_id === user.id) ?? {}
  // One more than the third place is needed to pass it: with 30 there and 23 of one's own, the gap
  // is 8. With fewer than three in the ranking, an unranked user needs 1.
  const gap = rank && rank <= 3 ? 0 : (ranking[2]?.invite_count ?? 0) + 1 - invite_count
  return { invite_code: user.invite_code, rank, invite_count, gap_to_top_three: gap }
}

export default routes({
  'GET /kobanest/promotion/monthlyAmbassador': unsigned((call) => {
    const month = monthOf(call)
    const isCurrent = month === presentMonth()
    // Needed for the present month too, where it ends the countdown although next_month is sent
    // empty.
    const next = addMonths(month, 1)
    const ranking = rankingOf(call.world, month)
    return {
      campaign: {
        month,
        is_current: isCurrent,
        previous_month: month > FIRST_MONTH ? addMonths(month, -1) : '',
        next_month: isCurrent ? '' : next,
        seconds_remaining: Math.max(0, Math.floor((monthStart(next) - Date.now()) / 1000)),
      },
      prizes: REWARDS.map((score, i) => ({ rank: i + 1, score })),
      ranking,
      me: call.body.token ? standingOf(webUserOf(call), ranking) : null,
    }
  }),

  'GET /kobanest/promotion/monthlyAmbassadorInvites': unsigned((call) => {
    const { data: items, ...pagination } = page(inviteesOf(call.world, webUserOf(call), monthOf(call)), call.body)
    return { items, pagination }
  }),
})
