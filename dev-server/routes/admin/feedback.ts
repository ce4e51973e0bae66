import { recordOf } from '../../../src/lib/fields'
import { userOf } from '../../data/account/users'
import { asAdmin, decided } from '../../data/admin/rights'
import { staffPage } from '../../data/admin/rows'
import { answerFeedback, feedbacks, REWARD_MAX, type SampleFeedback } from '../../data/user/feedback'
import { number, routes, text } from '../../routes'
import type { World } from '../../world'

function feedbackRow(world: World, feedback: SampleFeedback) {
  const { id, userId, content, images, receipt, reward, answered, createtime } = feedback
  const sender = userOf(world, userId)
  const { model, browserName, browserVersion, ...facts } = recordOf(feedback.device)
  return {
    id,
    user_id: userId,
    user_name: sender?.nickname,
    avatar: sender?.avatar,
    contact: sender?.email,
    content,
    images,
    device: { ...facts, deviceModel: model, browser: `${text(browserName)} ${text(browserVersion)}`.trim() },
    status: receipt ? 'hidden' : 'normal',
    receipt,
    reward_score: reward ?? 0,
    processed_by: answered?.by,
    processed_at: answered?.at,
    createtime,
  }
}

export default routes({
  'GET /bbs/admin/feedbackList': asAdmin(({ world, body }) => {
    const found = feedbacks(world).filter(({ receipt }) => !!receipt === (body.status === 'processed'))
    return { ...staffPage(found, body, (feedback) => feedbackRow(world, feedback)), reward_max: REWARD_MAX }
  }),

  'POST /bbs/admin/processFeedback': asAdmin(({ world, user, body }) => {
    const feedback = feedbacks(world).find(({ id }) => id === number(body.feedback_id))
    answerFeedback(world, user, feedback, { receipt: text(body.receipt).trim(), reward: Number(body.reward_score) })
    return decided
  }),
})
