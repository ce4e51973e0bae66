/*
 * Serves the reasons for a report, takes reports on posts, comments and users, and takes feedback.
 * The reasons are parsed from a text table when the module loads, and both the list and the submit
 * check read the result, so a code that is offered is also one that is accepted. Reports and
 * feedback are each checked first and only then put at the front of their own rows, and the sender
 * gets the thanks with the new id.
 */
import { listOf } from '../../../src/lib/fields'
import { nowInSeconds } from '../../../src/lib/nowInSeconds'
import { snapshotOf } from '../../data/admin/reported'
import { postOf } from '../../data/forum/posts'
import { missingComment, missingPost } from '../../data/forum/refusals'
import { reports } from '../../data/forum/reports'
import { feedbacks } from '../../data/user/feedback'
import { number, Refusal, routes, Success, signedIn, text, type Words } from '../../routes'

/**
 * Must stay equal to the code in the last row of `REASONS`: the list marks that row with
 * `is_other`, and a report with this code needs a text of its own.
 */
const OTHER = 99
/** Code, then the label in the order of `LANGUAGES`. */
const REASONS = `
1 | 广告或垃圾信息 | Advertising or spam | 広告・スパム | Quảng cáo hoặc tin rác | 廣告或垃圾訊息 | 광고 또는 스팸 | विज्ञापन वा स्प्याम
2 | 违规内容 | Content that breaks the rules | 違反コンテンツ | Nội dung vi phạm | 違規內容 | 규정 위반 콘텐츠 | नियमविपरीत सामग्री
3 | 恶意刷屏 | Flooding | 荒らし投稿 | Đăng bài tràn lan, quấy phá | 惡意洗版 | 도배 | जथाभाबी धेरै पोस्ट
4 | 人身攻击或骚扰 | Personal attack or harassment | 誹謗中傷・嫌がらせ | Công kích hoặc quấy rối | 人身攻擊或騷擾 | 인신공격 또는 괴롭힘 | व्यक्तिगत आक्षेप वा दुर्व्यवहार
5 | 重复发帖 | Duplicate post | 重複投稿 | Bài viết trùng lặp | 重複發文 | 중복 게시글 | दोहोरिएको पोस्ट
6 | 涉嫌诈骗 | Scam or fraud | 詐欺の疑い | Có dấu hiệu lừa đảo | 涉嫌詐騙 | 사기 의심 | ठगीको आशङ्का
7 | 虚假房源 | False housing listing | 虚偽の物件情報 | Tin nhà ở sai sự thật | 不實房屋資訊 | 허위 매물 | झुटो घर/कोठाको सूचना
8 | 虚假或违法招聘 | False or illegal job offer | 虚偽・違法な求人 | Tin tuyển dụng giả hoặc trái phép | 不實或違法徵才 | 허위 또는 불법 구인 | झुटो वा गैरकानुनी जागिरको सूचना
9 | 泄露个人隐私 | Privacy violation | プライバシーの侵害 | Xâm phạm quyền riêng tư | 洩露個人隱私 | 개인정보 침해 | गोपनीयताको उल्लङ्घन
99 | 其他 | Other | その他 | Khác | 其他 | 기타 | अन्य`
  .trim()
  .split('\n')
  .map((line) => line.split(' | '))
/**
 * The position here picks the label column once the code is split off: 'ja-JP' is index 2, so row
 * 5 gives 重複投稿. Change this order and the columns of the table together, or users get labels in
 * another language.
 */
const LANGUAGES = ['zh-CN', 'en-US', 'ja-JP', 'vi-VN', 'zh-TW', 'ko-KR', 'ne-NP']

const thanks: Words = {
  'zh-CN': '已收到，感谢你的反馈',
  'en-US': 'Received. Thank you for telling us',
  'ja-JP': '受け付けました。ご協力ありがとうございます',
  'vi-VN': 'Đã tiếp nhận. Cảm ơn bạn',
  'zh-TW': '已收到，感謝你的回報',
  'ko-KR': '접수되었습니다. 알려 주셔서 감사합니다',
  'ne-NP': 'प्राप्त भयो। जानकारीका लागि धन्यवाद',
}
const reportedBefore: Words = {
  'zh-CN': '你已经举报过该内容',
  'en-US': 'You have already reported this',
  'ja-JP': 'この内容はすでに通報済みです',
}
const needsText: Words = { 'zh-CN': '请填写内容', 'en-US': 'Please enter a text', 'ja-JP': '内容を入力してください' }

/**
 * The leading 0 makes an empty list start at id 1, since `Math.max()` of nothing is -Infinity.
 * Rows 3 and 7 give 8, in whatever order they stand.
 */
const nextId = (rows: { id: number }[]) => Math.max(0, ...rows.map(({ id }) => id)) + 1
const imagesOf = (images: unknown) => listOf(images).map(text)

/**
 * Text of nothing but spaces is refused, but the trimming is only for that test: the content is
 * stored as it was sent.
 */
const addFeedback = signedIn(({ world, user, body }) => {
  const content = text(body.content)
  if (!content.trim()) throw new Refusal(needsText)
  const all = feedbacks(world)
  const id = nextId(all)
  all.unshift({
    id,
    userId: user.id,
    content,
    images: imagesOf(body.images),
    device: body.device,
    createtime: nowInSeconds(),
  })
  return new Success(thanks, { id })
})

/**
 * For a `lang` outside `LANGUAGES`, `indexOf` gives -1, no label is found there, and the English
 * one at index 1 steps in.
 */
export default routes({
  'GET /bbs/report/reasons': ({ lang }) =>
    REASONS.map(([code, ...labels]) => ({
      code: number(code),
      label: labels[LANGUAGES.indexOf(lang)] ?? labels[1],
      is_other: number(code) === OTHER ? 1 : 0,
    })),

  'POST /bbs/report/submit': signedIn(({ world, user, body }) => {
    const report = {
      userId: user.id,
      targetType: text(body.target_type),
      targetId: number(body.target_id),
      reasonCode: number(body.reason_code),
      reasonText: text(body.reason_text),
    }
    const { targetType, targetId, reasonCode } = report
    if (!['post', 'comment', 'user'].includes(targetType)) throw new Refusal('Invalid target_type')
    if (targetType === 'post' && !postOf(world, targetId)) throw new Refusal(missingPost)
    // A post must have been found on the line before, while for a comment or a user a positive id
    // is all that is asked here.
    if (targetId <= 0) throw new Refusal(missingComment)
    if (!REASONS.some(([code]) => number(code) === reasonCode)) throw new Refusal('Invalid reason_code')
    if (reasonCode === OTHER && !report.reasonText.trim()) throw new Refusal(needsText)
    const all = reports(world)
    // Only the user's own reports still in state 0 count as repeats. Once a report has another
    // state, the same user can report the same target again.
    const pending = all.filter(({ userId, state }) => userId === user.id && state === 0)
    if (pending.some((old) => old.targetType === targetType && old.targetId === targetId))
      throw new Refusal(reportedBefore)
    const id = nextId(all)
    const snapshot = snapshotOf(world, targetType, targetId)
    all.unshift({ ...report, id, snapshot, images: imagesOf(body.images), state: 0, createtime: nowInSeconds() })
    return new Success(thanks, { id })
  }),

  'POST /kobanest/Feedback/add': addFeedback,
  'POST /kobanest/feedback/add': addFeedback,
})
