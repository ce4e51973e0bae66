// Whether a survey, an activity or a poll is open, and what its reader may do. `now` is in seconds.

import type { Engagement, ForumPollOption } from './engagement'

export interface EngagementPost {
  postType: string
  bizStatus: string
  engagement: Engagement
}

export type ForumEngagementStatus = 'ended' | 'not_started' | 'signup_closed' | 'waitlist' | 'ongoing' | ''

const hasPassed = (time: number, now: number) => time > 0 && time <= now

export function resolveEngagementStatusKey(
  { bizStatus, engagement }: EngagementPost,
  now: number,
): ForumEngagementStatus {
  const { signupStartAt, signupEndAt, isFull, waitlistEnabled, waitlistLimit, waitlisted } = engagement
  if (['finished', 'ended', 'closed', 'completed', 'cancelled'].includes(bizStatus)) return 'ended'
  if (signupStartAt > now) return 'not_started'
  if (hasPassed(signupEndAt, now)) return 'signup_closed'
  if (isFull && waitlistEnabled && (!waitlistLimit || waitlisted < waitlistLimit)) return 'waitlist'
  if (isFull || ['signup_closed', 'registration_closed', 'closed_signup', 'full'].includes(bizStatus))
    return 'signup_closed'
  return ['ongoing', 'open', 'recruiting', 'signing'].includes(bizStatus) ? 'ongoing' : ''
}

/** For anybody but the author. Who has responded may change that even after the places have run out. */
export function canEditEngagementResponse(post: EngagementPost, now: number): boolean {
  const { signupEndAt, hasResponse, responseEditable } = post.engagement
  const status = resolveEngagementStatusKey(post, now)
  if (!['survey', 'activity'].includes(post.postType) || status === 'ended' || hasPassed(signupEndAt, now)) return false
  return hasResponse ? responseEditable : status !== 'signup_closed' && status !== 'not_started'
}

export const canCancelActivityRegistration = ({ postType, engagement }: EngagementPost, now: number): boolean =>
  postType === 'activity' &&
  ['registered', 'waitlisted'].includes(engagement.registrationStatus) &&
  !hasPassed(engagement.eventStartAt, now)

/** For anybody but the author. */
export const canShowPollSubmit = (post: EngagementPost, now: number): boolean =>
  !['ended', 'signup_closed', 'not_started'].includes(resolveEngagementStatusKey(post, now)) &&
  (!post.engagement.hasResponse || post.engagement.pollRevote)

/** The selection after a tap; undefined when no more options may be chosen. */
export function togglePollOption(selected: number[], id: number, maxChoices: number): number[] | undefined {
  if (selected.includes(id)) return selected.filter((other) => other !== id)
  if (maxChoices === 1) return [id]
  return selected.length < maxChoices ? [...selected, id] : undefined
}

/** Of the respondents, so the shares of a multiple-choice poll can add up to more than 100. */
export const pollOptionPercentage = ({ votes }: ForumPollOption, respondents: number): number =>
  respondents ? Math.min(100, Math.round((votes / respondents) * 1000) / 10) : 0

export const pollTotalVotes = (options: readonly ForumPollOption[]): number =>
  options.reduce((sum, { votes }) => sum + votes, 0)

const registrationActions = [
  { action: 'check_in', text: 'activityCheckIn', from: ['registered', 'no_show'] },
  { action: 'no_show', text: 'activityMarkNoShow', from: ['registered', 'checked_in'] },
  { action: 'restore', text: 'activityRestoreRegistered', from: ['checked_in', 'no_show'] },
  { action: 'promote', text: 'activityPromote', from: ['waitlisted'] },
  { action: 'cancel', text: 'activityOwnerCancel', from: undefined },
] as const

export type RegistrationAction = (typeof registrationActions)[number]['action']

/** What the author can do with a registration in this state. */
export const registrationActionsFor = (status: string, checkinEnabled: boolean) =>
  registrationActions
    .filter(({ from }) => (from ? from.some((state) => state === status) : status !== 'cancelled'))
    .filter(({ action }) => action !== 'check_in' || checkinEnabled)
