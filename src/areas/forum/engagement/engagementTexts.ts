// The lines that tell how a survey, an activity or a poll stands.

import texts from '@/areas/forum/texts/engagement'
import { useText } from '@/i18n/useText'
import { japanMinuteText } from '@/lib/time'
import type { Engagement } from './engagement'
import type { EngagementPost, ForumEngagementStatus } from './engagementRules'

const t = useText(texts)

export const surveyFormTitle = ({ postType }: EngagementPost): string =>
  t(postType === 'survey' ? 'postTypeSurvey' : 'postTypeActivity')

export function surveyStatusText({ postType, engagement }: EngagementPost, status: ForumEngagementStatus): string {
  const [isPoll, isActivity] = [postType === 'poll', postType === 'activity']
  switch (status) {
    case 'not_started':
      return t('engagementNotStarted')
    case 'waitlist':
      if (['registered', 'checked_in'].includes(engagement.registrationStatus)) return t('activityFullRegistered')
      return t(engagement.registrationStatus === 'waitlisted' ? 'activityFullWaitlisted' : 'activityWaitlistOpen')
    case 'signup_closed':
      return t(isPoll ? 'pollStatusClosed' : 'surveyStatusSignupClosed')
    case 'ended':
      return t(isActivity ? 'surveyStatusActivityEnded' : isPoll ? 'pollStatusEnded' : 'surveyStatusSurveyEnded')
    case 'ongoing':
      return t(isActivity ? 'surveyStatusActivityOngoing' : 'surveyStatusSurveyOngoing')
    default:
      return ''
  }
}

const formatEngagementTimestamp = (seconds: number) => japanMinuteText(seconds * 1000)

export function engagementTimeText({ eventStartAt, eventEndAt, signupEndAt }: Engagement): string {
  if (!eventStartAt) return signupEndAt ? t('engagementDeadline', { time: formatEngagementTimestamp(signupEndAt) }) : ''
  const start = formatEngagementTimestamp(eventStartAt)
  if (!eventEndAt) return start
  const end = formatEngagementTimestamp(eventEndAt)
  return `${start} – ${end.startsWith(start.slice(0, 10)) ? end.slice(11) : end}`
}

export const participantsText = ({ joined, limit }: Engagement): string =>
  t(limit ? 'surveyParticipantCount' : 'surveyParticipantUnlimited', { joined, limit })

export function surveyLimitText({ postType, engagement }: EngagementPost): string {
  if (postType !== 'activity') return ''
  const { waitlistEnabled, waitlisted } = engagement
  const places = participantsText(engagement)
  return waitlistEnabled && waitlisted ? `${places} · ${t('activityWaitlistCount', { count: waitlisted })}` : places
}

const registrationLabels = new Map<string, Parameters<typeof t>[0]>([
  ['registered', 'activityRegistered'],
  ['waitlisted', 'activityWaitlisted'],
  ['checked_in', 'activityCheckedIn'],
  ['no_show', 'activityNoShow'],
  ['cancelled', 'activityCancelled'],
])

/** Empty for a state that the app doesn't know. */
export function registrationStatusLabel(status: string): string {
  const key = registrationLabels.get(status)
  return key ? t(key) : ''
}

export function activityRegistrationStatusText({ registrationStatus, waitlistPosition }: Engagement): string {
  const label = registrationStatusLabel(registrationStatus)
  return registrationStatus === 'waitlisted' && waitlistPosition ? `${label} #${waitlistPosition}` : label
}
