// What a survey, an activity or a poll asks of its author. The settings outlast a change of the type, and all are sent.

import type { WireEngagement, WireEngagementSettings, WirePollOption } from '@/areas/forum/engagement/wire'
import { type Fields, flagOf, listOf, numberOf, rawTextOf, textOf } from '@/lib/fields'
import { japanMinuteText, millisecondsOf } from '@/lib/time'
import { type Unread, wireOf } from '@/lib/wire'
import { getFilledQuestions, normalizeDraftQuestions, withoutBlanks } from './questions'

/**
 * `PostType` is derived from this list. A type added here gets no questions, poll options or limit
 * on people until `hasQuestions` and `engagementPayload` name it.
 */
export const postTypeOptions = ['post', 'survey', 'activity', 'poll', 'mutual'] as const
export type PostType = (typeof postTypeOptions)[number]

/**
 * All that a draft or post may name. Anything else, such as `friends`, is read as `owner`.
 */
const RESULT_VISIBILITIES = ['owner', 'after_submit', 'after_close', 'public'] as const
type ResultVisibility = (typeof RESULT_VISIBILITIES)[number]

export const MOST_POLL_OPTIONS = 20

/**
 * Decides what is sent, not what is kept: the questions of a survey stay in the form while it is a
 * poll, and are there again when the author switches back.
 */
export const hasQuestions = (type: PostType): boolean => type === 'survey' || type === 'activity'

/** From a draft, which stores the settings under their own names; what it lacks gets its default. */
export function readEngagementSettings(draft: Fields) {
  // Taken out first because only an empty list is replaced, by two blank fields. A list with a
  // single option stays as it is.
  const pollOptions = listOf(draft.pollOptions).map(rawTextOf)
  // Numbers are kept as the text of their input fields, so a default is a text too.
  // `responseEditable` uses `??`, because a stored `false` must survive while a missing value
  // means yes. A response limit of 0 or less shows as an empty field.
  return {
    peopleCount: rawTextOf(draft.peopleCount),
    unlimitedCapacity: flagOf(draft.unlimitedCapacity),
    questions: normalizeDraftQuestions(draft.questions),
    eventStartAt: textOf(draft.eventStartAt),
    eventEndAt: textOf(draft.eventEndAt),
    signupStartAt: textOf(draft.signupStartAt),
    /** Also the deadline of a survey or poll. */
    signupEndAt: textOf(draft.signupEndAt),
    waitlistEnabled: flagOf(draft.waitlistEnabled),
    waitlistLimit: textOf(draft.waitlistLimit) || '0',
    responseEditable: flagOf(draft.responseEditable ?? true),
    responseAnonymous: flagOf(draft.responseAnonymous),
    resultVisibility: RESULT_VISIBILITIES.find((value) => value === draft.resultVisibility) ?? 'owner',
    responseLimit: numberOf(draft.responseLimit) > 0 ? textOf(draft.responseLimit) : '',
    confirmationMessage: rawTextOf(draft.confirmationMessage),
    checkinEnabled: flagOf(draft.checkinEnabled),
    reminderBeforeMinutes: textOf(draft.reminderBeforeMinutes) || '0',
    pollOptions: pollOptions.length ? pollOptions : ['', ''],
    pollMultiple: flagOf(draft.pollMultiple),
    pollMaxChoices: textOf(draft.pollMaxChoices) || '2',
    pollRevote: flagOf(draft.pollRevote),
    pollShowVoters: flagOf(draft.pollShowVoters),
  }
}

/**
 * Derived from the reader above, so a new setting starts there. The type check in
 * `engagementOfPost` then fails until the setting is filled from a post as well.
 */
export type Engagement = ReturnType<typeof readEngagementSettings>

/** As the server reads it back, whatever the phone's time zone. */
const formatEditDateTime = (value: unknown) => japanMinuteText(millisecondsOf(numberOf(value)))

/**
 * Renames the server's fields to those of a draft and hands them to `readEngagementSettings`, so
 * that posts and drafts share their defaults and checks.
 */
export function engagementOfPost(post: Unread<WireEngagement>, type: PostType): Engagement {
  // For the server, 0 means no limit. An activity with 0 opens as unlimited with an empty count,
  // one with 5 as limited to `5`. For other types 0 only leaves the count empty.
  const limit = numberOf(post.limit_count)
  return readEngagementSettings({
    peopleCount: limit > 0 ? limit : '',
    unlimitedCapacity: type === 'activity' && limit <= 0,
    questions: post.questions,
    eventStartAt: formatEditDateTime(post.event_start_at),
    eventEndAt: formatEditDateTime(post.event_end_at),
    signupStartAt: formatEditDateTime(post.signup_start_at),
    signupEndAt: formatEditDateTime(post.signup_end_at),
    waitlistEnabled: post.waitlist_enabled,
    waitlistLimit: post.waitlist_limit,
    responseEditable: post.response_editable,
    responseAnonymous: post.response_anonymous,
    resultVisibility: post.result_visibility,
    responseLimit: post.response_limit,
    confirmationMessage: post.confirmation_message,
    checkinEnabled: post.checkin_enabled,
    reminderBeforeMinutes: post.reminder_before_minutes,
    pollOptions: listOf(post.poll_options).map((option) => wireOf<WirePollOption>(option).label ?? option),
    pollMultiple: post.poll_multiple,
    // A poll with a single choice comes with 1, which the field doesn't take.
    pollMaxChoices: Math.max(2, numberOf(post.poll_max_choices)),
    pollRevote: post.poll_revote,
    pollShowVoters: post.poll_show_voters,
  } satisfies Record<keyof Engagement, unknown>)
}

/**
 * A poll offers two of the four values. `after_submit` has to stay in both lists, since
 * `effectiveResultVisibility` falls back on it.
 */
export const resultVisibilityOptions = (type: PostType): readonly ResultVisibility[] =>
  type === 'poll' ? ['after_submit', 'public'] : RESULT_VISIBILITIES

/**
 * Leaves the stored choice alone: a form still at `owner` counts as `after_submit` while it is a
 * poll, and as `owner` again once it is a survey.
 */
export const effectiveResultVisibility = (chosen: ResultVisibility, type: PostType): ResultVisibility =>
  resultVisibilityOptions(type).includes(chosen) ? chosen : 'after_submit'

/** The last two options are emptied, not removed. */
export const removePollOption = (options: readonly string[], position: number): string[] =>
  options.flatMap((option, i) => (i !== position ? option : options.length > 2 ? [] : ''))

/**
 * Turns the settings into the server's fields, with switches as 1 or 0. Only the limit on people,
 * the questions and the poll options are blanked for types that don't use them; times, waitlist
 * and the rest go out whatever the type.
 */
export function engagementPayload(form: Engagement, type: PostType) {
  // Keeps negative numbers from going out: below 0 becomes 0.
  const count = (digits: string) => Math.max(0, numberOf(digits))
  // `poll_max_choices` survives a round trip: a single-choice poll is sent with 1, opens with 2 in
  // the field and the switch off, and is sent with 1 again. With the switch on, a typed 1 is
  // raised to 2.
  return {
    limit_count: type === 'activity' && !form.unlimitedCapacity ? count(form.peopleCount) : 0,
    questions: hasQuestions(type) ? getFilledQuestions(form.questions) : [],
    poll_options: type === 'poll' ? withoutBlanks(form.pollOptions) : [],
    event_start_at: form.eventStartAt,
    event_end_at: form.eventEndAt,
    signup_start_at: form.signupStartAt,
    signup_end_at: form.signupEndAt,
    waitlist_enabled: Number(form.waitlistEnabled),
    waitlist_limit: count(form.waitlistLimit),
    response_editable: Number(form.responseEditable),
    response_anonymous: Number(form.responseAnonymous),
    result_visibility: effectiveResultVisibility(form.resultVisibility, type),
    response_limit: count(form.responseLimit),
    confirmation_message: form.confirmationMessage.trim(),
    checkin_enabled: Number(form.checkinEnabled),
    reminder_before_minutes: count(form.reminderBeforeMinutes),
    poll_multiple: Number(form.pollMultiple),
    poll_max_choices: form.pollMultiple ? Math.max(2, count(form.pollMaxChoices)) : 1,
    poll_revote: Number(form.pollRevote),
    // The switch is hidden for an anonymous poll, and must not name its voters.
    poll_show_voters: Number(form.pollShowVoters && !form.responseAnonymous),
  } satisfies Record<keyof WireEngagementSettings | 'questions' | 'poll_options', unknown>
}
