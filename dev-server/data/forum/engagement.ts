// The settings, questions and options of a survey, an activity or a poll. What people responded is in responses.ts.

import type { WireEngagementSettings, WirePollOption, WireQuestion } from '../../../src/areas/forum/engagement/wire'
import { listOf, recordOf } from '../../../src/lib/fields'
import { type Fields, number, text } from '../../routes'

export interface Engagement {
  settings: WireEngagementSettings
  questions: WireQuestion[]
  options: WirePollOption[]
}

/** Seconds. The app sends "2026-04-05 11:00", which the server reads as Japanese time. */
const secondsOf = (time: unknown): number =>
  typeof time === 'number' ? time : Date.parse(`${text(time).replace(' ', 'T')}:00+09:00`) / 1000 || 0

/** After an edit, what still has its wording keeps its id, and with it its answers or votes. */
function keepIds(wordings: string[], before: { id: number; wording: string }[]): number[] {
  const unused = [...before]
  let last = Math.max(0, ...before.map(({ id }) => id))
  return wordings.map((wording) => {
    const at = unused.findIndex((old) => old.wording === wording)
    return at < 0 ? ++last : unused.splice(at, 1)[0].id
  })
}

/** From the body of a submit, where a question may be a bare text; `before` is what an edit replaces. */
export function engagementFrom(body: Fields, before?: Engagement): Engagement {
  const count = (name: string, fallback = 0) => Math.max(0, number(body[name] ?? fallback))
  const questions = listOf(body.questions).map((question) =>
    recordOf(typeof question === 'string' ? { title: question } : question),
  )
  const labels = listOf(body.poll_options).map(text)
  const questionIds = keepIds(
    questions.map(({ title }) => text(title)),
    before?.questions.map(({ id, title }) => ({ id, wording: title })) ?? [],
  )
  const optionIds = keepIds(labels, before?.options.map(({ id, label }) => ({ id, wording: label })) ?? [])
  return {
    settings: {
      limit_count: count('limit_count'),
      event_start_at: secondsOf(body.event_start_at),
      event_end_at: secondsOf(body.event_end_at),
      signup_start_at: secondsOf(body.signup_start_at),
      signup_end_at: secondsOf(body.signup_end_at),
      waitlist_enabled: count('waitlist_enabled'),
      waitlist_limit: count('waitlist_limit'),
      response_editable: count('response_editable', 1),
      response_anonymous: count('response_anonymous'),
      result_visibility: text(body.result_visibility) || 'owner',
      response_limit: count('response_limit'),
      confirmation_message: text(body.confirmation_message),
      checkin_enabled: count('checkin_enabled'),
      reminder_before_minutes: count('reminder_before_minutes'),
      poll_multiple: count('poll_multiple'),
      poll_max_choices: count('poll_max_choices', 1),
      poll_revote: count('poll_revote'),
      poll_show_voters: count('poll_show_voters'),
    },
    questions: questions.map((question, i) => ({
      id: questionIds[i],
      sort: i + 1,
      title: text(question.title),
      description: text(question.description),
      question_type: text(question.question_type) || 'short_text',
      options: listOf(question.options).map(text),
      is_required: number(question.is_required),
    })),
    options: labels.map((label, i) => ({ id: optionIds[i], label })),
  }
}
