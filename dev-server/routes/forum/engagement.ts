// Answers, sign-ups and votes, and what their authors do with them.

import type { WireQuestion } from '../../../src/areas/forum/engagement/wire'
import { listOf, recordOf } from '../../../src/lib/fields'
import { nowInSeconds } from '../../../src/lib/nowInSeconds'
import { userOf } from '../../data/account/users'
import type { SamplePost } from '../../data/forum/posts'
import * as words from '../../data/forum/postWords'
import {
  engagementRow,
  isClosed,
  type Registration,
  responsesTo,
  type SampleResponse,
  standing,
  waiting,
} from '../../data/forum/responses'
import { manages, requirePost } from '../../data/forum/rights'
import { personRow } from '../../data/forum/rows'
import { type Call, number, page, Refusal, routes, Success, signedIn, text } from '../../routes'

/** The post of a call, if it is of one of these types, with its responses and how it stands for the caller. */
function engagementOf(call: Call, ...types: string[]) {
  // Anything wrong with the post itself ends the call here, before its type is looked at.
  const post = requirePost(call)
  const { engagement } = post
  // A route names the types it serves; a post without engagement data or of another type is
  // refused, so the routes below read settings, questions and options without checking them again.
  if (!engagement || !types.includes(text(post.details.post_type))) throw new Refusal(words.notPossible)
  // A function rather than a value, since the figures change within a call: each use works out the
  // row anew from the responses as they are at that moment.
  const state = () => engagementRow(call.world, post, engagement, call.user?.id)
  // The engagement is spread one level deep, so `settings`, `questions` and `options` are the
  // post's own objects. `responses` is edited in place by `respond`, so it must stay the array
  // that the next call reads too.
  return { post, ...engagement, responses: responsesTo(call.world, post), state }
}
type Found = ReturnType<typeof engagementOf>

/**
 * A caller without a user has no id to match and is refused like any other stranger.
 */
function requireAuthor({ user }: Call, post: SamplePost): void {
  if (post.userId !== user?.id) throw new Refusal(words.notAllowed)
}

/** The caller's response: the one to change, or a new one where there is room. */
function respond({ post, settings, responses, state }: Found, userId: number, mayChange: number): SampleResponse {
  if (post.userId === userId) throw new Refusal(words.notAllowed)
  // A `signup_start_at` of 0 lies in the past and so sets no limit.
  if (isClosed(post) || settings.signup_start_at > nowInSeconds()) throw new Refusal(words.notOpen)
  // A response that `standing` leaves out does not count as the caller's own. Such a caller goes
  // on to the check for room and gets a new response.
  const own = standing(responses).find((response) => response.userId === userId)
  if (own && !mayChange) throw new Refusal(words.respondedAlready)
  // Returned before the check for room, so someone who already holds a place can still change
  // their answers when everything is full. The id, time and registration stay as they were.
  if (own) return own

  // Read before the new response is added, so it tells whether the others have already filled the
  // places.
  const { is_full, waitlist_count } = state()
  const isActivity = post.details.post_type === 'activity'
  // A limit of 0 or none becomes Infinity, a waitlist without end. With a limit of 3, a caller who
  // finds 2 waiting may join, and one who finds 3 may not.
  const mayWait = isActivity && settings.waitlist_enabled && waitlist_count < (settings.waitlist_limit || Infinity)
  if (is_full && !mayWait) throw new Refusal(words.noPlaceLeft)
  // Taken before the caller's cancelled response is removed, so its number is not given out again:
  // after a last id of 7 the new one is 8, and the first of all is 1. This relies on the newest
  // response standing last, which the splice below keeps up.
  const id = (responses.at(-1)?.id ?? 0) + 1
  const response: SampleResponse = { id, userId, createtime: nowInSeconds(), answers: {}, optionIds: [] }
  // Set for activities alone. Later code takes a response without `registration` for a plain
  // answer or vote and not for a sign-up.
  if (isActivity) response.registration = is_full ? 'waitlisted' : 'registered'
  // Who signs up again after a cancellation goes to the end.
  responses.splice(0, responses.length, ...responses.filter((other) => other.userId !== userId), response)
  return response
}

/** The place goes to the first who waits. */
function cancel(response: SampleResponse, { responses, state }: Found): void {
  // Must come before the two lines below: the place is free, and the response off the waitlist,
  // only once it is cancelled.
  response.registration = 'cancelled'
  const [next] = waiting(responses)
  // Fullness is asked again, because a cancellation does not always free a place. When someone on
  // the waitlist cancels, the activity may still be full, and nobody moves up.
  if (next && !state().is_full) next.registration = 'registered'
}

/** The first-generation page answers every kind of question with a text. */
function fits({ question_type, options, is_required }: WireQuestion, answer: string | string[] = ''): boolean {
  // A missing answer, an empty text and an empty list all have length 0 and pass only where the
  // question is optional.
  if (!answer.length) return !is_required
  return (
    !Array.isArray(answer) ||
    (question_type === 'multiple_choice' && answer.every((option) => options.includes(option)))
  )
}

/**
 * What the author may do with a sign-up: the states an action starts from and the one it leads to.
 * No action starts from `cancelled`, so the author cannot bring such a sign-up back.
 */
const transitions: Record<string, { from: Registration[]; to: Registration }> = {
  check_in: { from: ['registered', 'no_show'], to: 'checked_in' },
  no_show: { from: ['registered', 'checked_in'], to: 'no_show' },
  restore: { from: ['checked_in', 'no_show'], to: 'registered' },
  promote: { from: ['waitlisted'], to: 'registered' },
  cancel: { from: ['registered', 'waitlisted', 'checked_in', 'no_show'], to: 'cancelled' },
}

export default routes({
  'POST /bbs/comment/answer': signedIn((call) => {
    const found = engagementOf(call, 'survey', 'activity')
    // Becomes a record by question id. If a question is answered twice in one request, the later
    // answer counts.
    const answers: SampleResponse['answers'] = Object.fromEntries(
      listOf(call.body.answers)
        .map(recordOf)
        .map(({ question_id, answer }) => [question_id, Array.isArray(answer) ? answer.map(text) : text(answer)]),
    )
    // Checked before `respond`, which may already add a response to the list. A refusal after it
    // would leave an empty response behind, holding a place.
    if (!found.questions.every((question) => fits(question, answers[question.id])))
      throw new Refusal(words.invalidInput)
    const response = respond(found, call.user.id, found.settings.response_editable)
    response.answers = answers
    // Comes ahead of the author's own confirmation text, so that someone on the waitlist is not
    // told they are in.
    if (response.registration === 'waitlisted') return new Success(words.putOnWaitlist)
    return new Success(
      found.settings.confirmation_message || (response.registration ? words.signedUp : words.answersReceived),
    )
  }),

  'POST /bbs/post/vote': signedIn((call) => {
    const found = engagementOf(call, 'poll')
    // Repeated ids count once: [2, 2] is one choice and passes where only one is allowed.
    const chosen = [...new Set(listOf(call.body.option_ids).map((id) => number(id)))]
    const known = chosen.every((id) => found.options.some((option) => option.id === id))
    // With `poll_max_choices` of 2, three different options are refused, and so is an empty vote.
    if (!known || !chosen.length || chosen.length > found.settings.poll_max_choices)
      throw new Refusal(words.invalidInput)
    // A new vote replaces the earlier one as a whole; options not sent again are dropped.
    respond(found, call.user.id, found.settings.poll_revote).optionIds = chosen
    // Read after the choice is stored, so the counts sent back include this vote.
    const { poll_options, results_available, response_count } = found.state()
    const { biz_status } = found.post.details
    return new Success(words.voteCounted, {
      poll_options,
      option_ids: chosen,
      results_available,
      response_count,
      biz_status,
    })
  }),

  'POST /bbs/post/cancelActivity': signedIn((call) => {
    const found = engagementOf(call, 'activity')
    // `respond` keeps no more than one response per person, so the first match is the one.
    const own = found.responses.find(({ userId }) => userId === call.user.id)
    // Without a start time the event counts as not begun, and cancelling stays possible.
    const begun = (found.settings.event_start_at || Infinity) <= nowInSeconds()
    // Someone checked in, marked as absent or already cancelled can no longer withdraw by
    // themselves.
    if (!own || begun || !['registered', 'waitlisted'].includes(text(own.registration)))
      throw new Refusal(words.notPossible)
    cancel(own, found)
    return new Success(words.signUpCancelled)
  }),

  'GET /bbs/post/engagementResults': (call) => {
    const { settings, questions, options, responses, state } = engagementOf(call, 'survey', 'poll')
    if (!state().results_available) throw new Refusal(words.notAllowed)
    // Names need both a poll that shows its voters and responses that are not anonymous. Otherwise
    // the list is empty and each option comes with no voters.
    const named = settings.poll_show_voters && !settings.response_anonymous ? responses : []
    return {
      questions: questions.map(({ id, title, question_type, options }) => {
        // Skipped questions are left out, so `answered_count` may be lower than the number of
        // responses.
        const given = responses.map(({ answers }) => answers[id] ?? '').filter((answer) => answer.length)
        // `flat` puts lists and single answers on one level: from ['A', 'B'] and 'A' the count is
        // 2 for A and 1 for B.
        const count = (option: string) => [option, given.flat().filter((answer) => answer === option).length]
        // Questions whose type does not end in `choice` get an empty record.
        const option_counts = Object.fromEntries(question_type.endsWith('choice') ? options.map(count) : [])
        return { question_id: id, title, answered_count: given.length, option_counts }
      }),
      options: options.map(({ id }) => ({
        id,
        voters: named
          .filter(({ optionIds }) => optionIds.includes(id))
          .map(({ userId }) => ({ nickname: userOf(call.world, userId)?.nickname })),
      })),
    }
  },

  'GET /bbs/comment/activityList': signedIn((call) => {
    const { post, settings, questions, responses } = engagementOf(call, 'survey', 'activity')
    requireAuthor(call, post)
    const rows = responses.map(({ id, userId, createtime, answers, registration }) => ({
      id,
      createtime,
      user: settings.response_anonymous ? null : personRow(userOf(call.world, userId)),
      // A list of options is kept as JSON text.
      answers: questions.map((question) => {
        const answer = answers[question.id] ?? ''
        return { question_id: question.id, answer: Array.isArray(answer) ? JSON.stringify(answer) : answer }
      }),
      ...(registration && { registration_id: id, registration_status: registration }),
    }))
    // `rows` is a new array, so `reverse` leaves the stored responses in their order. Newest first
    // is the default.
    return page(call.body.order === 'time_asc' ? rows : rows.reverse(), call.body)
  }),

  'POST /bbs/post/manageRegistration': signedIn((call) => {
    const found = engagementOf(call, 'activity')
    requireAuthor(call, found.post)
    // `registration_id` is the id of the response, as the activity list sends it.
    const response = found.responses.find(({ id }) => id === number(call.body.registration_id))
    // An unknown action gives an empty object; `from` is then undefined and the next line refuses.
    const { from, to } = transitions[text(call.body.action)] ?? {}
    if (!response?.registration || !from?.includes(response.registration)) throw new Refusal(words.notPossible)
    if (to === 'checked_in' && !found.settings.checkin_enabled) throw new Refusal(words.notPossible)
    // Cancelling goes through `cancel` so that the first who waits can move up. The other actions
    // only set the state.
    if (to === 'cancelled') cancel(response, found)
    else response.registration = to
    return new Success(words.updated)
  }),

  'POST /bbs/post/end': signedIn((call) => {
    const { post } = engagementOf(call, 'survey', 'activity', 'poll')
    // Managers of the post pass without being its author.
    if (!manages(call.user, post)) requireAuthor(call, post)
    post.details.biz_status = 'finished'
    return new Success(words.ended)
  }),
})
