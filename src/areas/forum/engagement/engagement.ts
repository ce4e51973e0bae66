// The survey, activity or poll that a post carries, and how the reader stands to it.

import { firstText, flagOf, type Id, idOf, listOf, numberOf, rawTextOf, recordOf, textOf, wholeOf } from '@/lib/fields'
import { millisecondsOf } from '@/lib/time'
import { wireOf } from '@/lib/wire'
import type { WireEngagement, WirePollOption, WireQuestion } from './wire'

/** A text, or the chosen options of a multiple-choice question. */
export type SurveyAnswer = string | string[]

export interface ForumSurveyQuestion {
  id: Id
  /** Tells questions apart even where the server sent no ids. */
  key: string
  sort: number
  title: string
  translatedTitle: string
  description: string
  /** "short_text", "long_text", "single_choice" or "multiple_choice"; any other counts as the first. */
  type: string
  options: string[]
  isRequired: boolean
  /** What the reader has sent. */
  answer: SurveyAnswer
}

export interface ForumPollOption {
  id: number
  label: string
  votes: number
}

/** Times are Unix seconds, 0 when not set. A limit of 0 is none. */
export interface Engagement {
  signupStartAt: number
  signupEndAt: number
  eventStartAt: number
  eventEndAt: number
  isFull: boolean
  limit: number
  joined: number
  waitlistEnabled: boolean
  waitlistLimit: number
  waitlisted: number
  checkinEnabled: boolean
  /** The reader's own; empty without one. */
  registrationStatus: string
  waitlistPosition: number
  hasResponse: boolean
  responseEditable: boolean
  responseAnonymous: boolean
  resultsAvailable: boolean
  responseCount: number
  pollOptions: ForumPollOption[]
  selectedOptionIds: number[]
  /** 1 for a single-choice poll. */
  pollMaxChoices: number
  pollRevote: boolean
  pollShowVoters: boolean
}

export const normalizeEngagementType = (value: unknown): string => textOf(value).toLowerCase()

function normalizeEpochSeconds(value: unknown): number {
  return Math.floor(millisecondsOf(Math.max(0, numberOf(value))) / 1000)
}

function readQuestion(item: unknown, position: number): ForumSurveyQuestion {
  const row = wireOf<WireQuestion>(item)
  const id = idOf(row.id)
  const title = textOf(row.title)
  return {
    id,
    key: id ? `id:${id}` : numberOf(row.sort) ? `sort:${row.sort}` : `title:${title}`,
    sort: numberOf(row.sort) || position + 1,
    title,
    translatedTitle: firstText(row.translatedTitle, row.translated_title),
    description: textOf(row.description),
    type: textOf(row.question_type) || 'short_text',
    options: listOf(row.options).map(rawTextOf),
    isRequired: flagOf(row.is_required),
    answer: Array.isArray(row.answer) ? row.answer.map(rawTextOf) : rawTextOf(row.answer),
  }
}

/** In the order in which they are shown. */
export const readQuestions = (list: unknown): ForumSurveyQuestion[] =>
  listOf(list)
    .map(readQuestion)
    .filter(({ title }) => title)
    .sort((a, b) => a.sort - b.sort || numberOf(a.id) - numberOf(b.id))

export const readPollOptions = (list: unknown): ForumPollOption[] =>
  listOf(list)
    .map(wireOf<WirePollOption>)
    .map(({ id, label, vote_count }) => ({ id: numberOf(id), label: rawTextOf(label), votes: wholeOf(vote_count) }))

export const readOptionIds = (list: unknown): number[] =>
  listOf(list)
    .map(numberOf)
    .filter((id) => id > 0)

/** Some back-ends send the reader's answers without the flag. */
const hasEngagementResponse = (post: unknown): boolean => {
  const { has_response, questions } = wireOf<WireEngagement>(post)
  return flagOf(has_response) || listOf(questions).some((question) => String(recordOf(question).answer ?? '').trim())
}

export function readEngagement(post: unknown): Engagement {
  const row = wireOf<WireEngagement>(post)
  const registration = wireOf<NonNullable<WireEngagement['registration']>>(row.registration)
  return {
    signupStartAt: normalizeEpochSeconds(row.signup_start_at),
    signupEndAt: normalizeEpochSeconds(row.signup_end_at),
    eventStartAt: normalizeEpochSeconds(row.event_start_at),
    eventEndAt: normalizeEpochSeconds(row.event_end_at),
    isFull: flagOf(row.is_full),
    limit: wholeOf(row.limit_count),
    joined: wholeOf(row.join_count),
    waitlistEnabled: flagOf(row.waitlist_enabled),
    waitlistLimit: wholeOf(row.waitlist_limit),
    waitlisted: wholeOf(row.waitlist_count),
    checkinEnabled: flagOf(row.checkin_enabled),
    registrationStatus: textOf(registration.status).toLowerCase(),
    waitlistPosition: wholeOf(registration.waitlist_position),
    hasResponse: hasEngagementResponse(row),
    responseEditable: flagOf(row.response_editable ?? 1),
    responseAnonymous: flagOf(row.response_anonymous),
    resultsAvailable: flagOf(row.results_available),
    responseCount: wholeOf(row.response_count),
    pollOptions: readPollOptions(row.poll_options),
    selectedOptionIds: readOptionIds(row.selected_option_ids),
    pollMaxChoices: flagOf(row.poll_multiple) ? Math.max(2, wholeOf(row.poll_max_choices)) : 1,
    pollRevote: flagOf(row.poll_revote),
    pollShowVoters: flagOf(row.poll_show_voters),
  }
}
