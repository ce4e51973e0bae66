import { get, post } from '@/app/http/request'
import { withData } from '@/app/http/results'
import { type Id, wireId } from '@/lib/fields'
import type { ForumSurveyQuestion } from './engagement'
import type { RegistrationAction } from './engagementRules'
import { readEngagementResults, readVoteOutcome } from './results'
import { readSubmissionPage } from './submissions'
import type { AnswerPayload } from './surveyAnswers'

/** Answers a survey; for an activity this is the sign-up. */
export const submitAnswers = (id: Id, answers: AnswerPayload[]) =>
  post('/bbs/comment/answer', { post_id: wireId(id), answers })

export const cancelActivity = (id: Id) => post('/bbs/post/cancelActivity', { post_id: wireId(id) })
export const endEngagement = (id: Id) => post('/bbs/post/end', { post_id: wireId(id) })

export const vote = async (id: Id, optionIds: number[]) =>
  withData(await post('/bbs/post/vote', { post_id: wireId(id), option_ids: optionIds }), readVoteOutcome)

export const fetchEngagementResults = async (id: Id) =>
  withData(await get('/bbs/post/engagementResults', { post_id: wireId(id) }), readEngagementResults)

export async function fetchSubmissions(id: Id, page: number, questions: readonly ForumSurveyQuestion[]) {
  const query = { post_id: id, order: 'time_desc', page: String(page) }
  return withData(await get('/bbs/comment/activityList', query), (data) => readSubmissionPage(data, page, questions))
}

export const manageRegistration = (id: Id, registrationId: number, action: RegistrationAction) =>
  post('/bbs/post/manageRegistration', { post_id: wireId(id), registration_id: registrationId, action })
