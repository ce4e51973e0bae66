// What people responded to surveys, activities and polls, and the state that follows from it.

import type { WireEngagement, WireQuestion } from '../../../src/areas/forum/engagement/wire'
import { nowInSeconds } from '../../../src/lib/nowInSeconds'
import { sample, type World } from '../../world'
import { sampleUserId, sampleUserIds } from '../account/users'
import type { Engagement } from './engagement'
import { people } from './people'
import { linesOf } from './postFiles'
import { luck, posts, type SamplePost } from './posts'

/**
 * Sample activities start with `registered` and `waitlisted` only. A waitlisted response still
 * counts as a response, while a cancelled one stays in the list but drops out of `standing`.
 */
export type Registration = 'registered' | 'waitlisted' | 'checked_in' | 'no_show' | 'cancelled'

export interface SampleResponse {
  /** Unique within its post. */
  id: number
  userId: number
  /** Seconds */
  createtime: number
  /** By the question's id. */
  answers: Record<number, string | string[]>
  /**
   * Empty when the post has no poll options.
   */
  optionIds: number[]
  /** Of an activity. */
  registration?: Registration
}

/**
 * Each line holds a language, a short remark and a long remark, separated by "|". `sampleAnswer`
 * reads these cells by position, so their order matters.
 */
const remarks = linesOf('answers.txt').map((line) => line.split('|').map((cell) => cell.trim()))

/** Earlier entries are picked more often, so that results have a winner. */
const pick = <T>(list: readonly T[], seed: string): T => list[Math.floor(luck(seed) ** 1.6 * list.length)]
/**
 * Two draws with different seeds; the Set drops the second if it hits the same entry, so the
 * result has one or two entries. An empty list would give `[undefined]`, which is why
 * `sampleResponses` checks the poll options first.
 */
const pickSome = <T>(list: readonly T[], seed: string): T[] => [...new Set([pick(list, seed), pick(list, `+${seed}`)])]

/**
 * The order of the tests matters: a question for a name is answered before the optional ones get
 * their chance to be skipped, so it is never left blank.
 */
function sampleAnswer(question: WireQuestion, [username, nickname, lang]: (typeof people)[number]): string | string[] {
  const { title, question_type, options, is_required } = question
  if (question_type === 'single_choice') return pick(options, title + username)
  if (question_type === 'multiple_choice') return pickSome(options, title + username)
  if (/名前|name/i.test(title)) return nickname
  // Somebody whose language has no line in the file answers with the first line's remark.
  const remark = remarks.find(([language]) => language === lang) ?? remarks[0]
  if (!is_required && luck(username + title) < 0.2) return ''
  return remark[question_type === 'long_text' ? 2 : 1]
}

/**
 * With a `limit_count` of 10 and 12 people, indexes 0 to 9 are registered, 10 and 11 waitlisted. A
 * limit of 0 registers everybody.
 */
function sampleResponses(post: SamplePost, { settings, questions, options }: Engagement): SampleResponse[] {
  const optionIds = options.map(({ id }) => id)
  // Spreads the responses evenly between the post's creation and now: three of them fall at 1/4,
  // 2/4 and 3/4 of the span. Ids and times therefore rise together, and the list starts out oldest
  // first.
  const span = nowInSeconds() - post.createtime
  // The author is removed before the cut, so that the wanted number is still reached if there are
  // enough other people.
  return people
    .filter(([username]) => sampleUserIds.get(username) !== post.userId)
    .slice(0, post.responses ?? 0)
    .map((person, i, all) => ({
      id: i + 1,
      userId: sampleUserId(person[0]),
      createtime: Math.round(post.createtime + (span * (i + 1)) / (all.length + 1)),
      answers: Object.fromEntries(questions.map((question) => [question.id, sampleAnswer(question, person)])),
      optionIds: options.length ? pickSome(optionIds, post.title + person[0]).slice(0, settings.poll_max_choices) : [],
      ...(post.details.post_type === 'activity' && {
        registration: settings.limit_count && i >= settings.limit_count ? 'waitlisted' : 'registered',
      }),
    }))
}

const responses = sample(
  (world) =>
    new Map(
      posts(world).flatMap((post) => (post.engagement ? [[post.id, sampleResponses(post, post.engagement)]] : [])),
    ),
)

/** Oldest first. The list can be changed. */
export function responsesTo(world: World, post: SamplePost): SampleResponse[] {
  const list = responses(world).get(post.id) ?? []
  // Stores the fallback list as well. Otherwise a response pushed to a post without an entry would
  // be lost with the temporary array.
  responses(world).set(post.id, list)
  return list
}

/**
 * Responses to surveys and polls have no registration and so always count. Those on the waiting
 * list are included too.
 */
export const standing = (list: readonly SampleResponse[]) =>
  list.filter(({ registration }) => registration !== 'cancelled')
export const waiting = (list: readonly SampleResponse[]) =>
  list.filter(({ registration }) => registration === 'waitlisted')

export function isClosed({ details, engagement }: SamplePost): boolean {
  // A missing or zero deadline never closes the post; one that equals the current second already
  // does.
  const deadline = engagement?.settings.signup_end_at
  return details.biz_status === 'finished' || (!!deadline && deadline <= nowInSeconds())
}

/** How the post stands for this reader. */
export function engagementRow(
  world: World,
  post: SamplePost,
  engagement: Engagement,
  viewerId?: number,
): WireEngagement {
  const { settings, questions, options } = engagement
  const all = responsesTo(world, post)
  const [responded, queue] = [standing(all), waiting(all)]
  // Searched among all responses, so somebody who cancelled still sees that registration status,
  // while `has_response` is 0 and the answers are left out.
  const own = all.find(({ userId }) => userId === viewerId)
  const hasResponse = !!own && responded.includes(own)
  // The queue is part of `responded`, so 12 standing responses with 2 waitlisted make 10 who
  // joined. Only these are held against the limit for `is_full`.
  const joined = responded.length - queue.length
  const limit = post.details.post_type === 'activity' ? settings.limit_count : settings.response_limit
  // A visibility that isn't listed here gives undefined, which hides the results from everybody
  // but the author.
  const visible: Record<string, boolean> = { public: true, after_submit: hasResponse, after_close: isClosed(post) }
  const showsResults = viewerId === post.userId || visible[settings.result_visibility]
  const votesFor = (id: number) => responded.filter(({ optionIds }) => optionIds.includes(id)).length
  // Hidden results leave `vote_count` out instead of sending 0. `waitlist_position` counts from 1;
  // for somebody not in the queue `indexOf` gives -1, which becomes 0.
  return {
    ...settings,
    questions: questions.map((question) => ({
      ...question,
      answer: hasResponse ? own.answers[question.id] : undefined,
    })),
    poll_options: options.map((option) => ({ ...option, ...(showsResults && { vote_count: votesFor(option.id) }) })),
    is_full: limit && joined >= limit ? 1 : 0,
    join_count: joined,
    waitlist_count: queue.length,
    response_count: responded.length,
    results_available: showsResults ? 1 : 0,
    has_response: hasResponse ? 1 : 0,
    selected_option_ids: own?.optionIds.filter((id) => options.some((option) => option.id === id)) ?? [],
    registration: own?.registration ? { status: own.registration, waitlist_position: queue.indexOf(own) + 1 } : null,
  }
}
