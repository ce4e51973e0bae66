import { someAdmin } from '../../data/admin/rights'
import { answerFeedback, feedbacks, REWARD_MAX, type SampleFeedback } from '../../data/user/feedback'
import { page, Refusal, routes, Success, signedIn } from '../../routes'

const STATUS_TEXTS: Record<string, [waiting: string, answered: string]> = {
  'zh-CN': ['待处理', '已回复'],
  'en-US': ['Waiting', 'Answered'],
  'ja-JP': ['確認中', '回答済み'],
  'vi-VN': ['Đang chờ', 'Đã trả lời'],
  'zh-TW': ['待處理', '已回覆'],
  'ko-KR': ['확인 중', '답변 완료'],
  'ne-NP': ['पर्खाइमा', 'जवाफ दिइयो'],
}

function feedbackRow({ id, createtime, content, images, score, reward, receipt }: SampleFeedback, lang: string) {
  return {
    id,
    createtime,
    content,
    images: images.join(','),
    score: score ?? 0,
    status_text: (STATUS_TEXTS[lang] ?? STATUS_TEXTS['ja-JP'])[receipt ? 1 : 0],
    reward_score: reward ?? 0,
    receipt: receipt ?? '',
  }
}

export default routes({
  'GET /kobanest/feedback/lists': signedIn(({ world, user, body, lang }) => {
    const own = feedbacks(world).filter(({ userId }) => userId === user.id)
    return page(
      own.map((feedback) => feedbackRow(feedback, lang)),
      { limit: 15, ...body },
    )
  }),

  'POST /dev/answerFeedback': signedIn(({ world, user }) => {
    const waiting = feedbacks(world).find(({ userId, receipt }) => userId === user.id && !receipt)
    if (!waiting) throw new Refusal('No feedback is waiting')
    const receipt = 'ご報告ありがとうございます。次の更新で修正します。'
    answerFeedback(world, someAdmin(world), waiting, { receipt, reward: REWARD_MAX })
    return new Success(`Feedback ${waiting.id} answered`)
  }),
})
