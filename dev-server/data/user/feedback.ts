// What users have said about the app, and the operators' answers. The newest comes first.

import { nowInSeconds } from '../../../src/lib/nowInSeconds'
import { Refusal } from '../../routes'
import { sample, type World } from '../../world'
import { type SampleUser, sampleUserId, userOf } from '../account/users'
import { writeLog } from '../admin/log'
import { decidedBefore } from '../admin/words'
import { HOUR } from '../common/times'
import { people } from '../forum/people'
import { invalidInput } from '../forum/postWords'
import { changeScore } from './points'

export const REWARD_MAX = 100

export interface SampleFeedback {
  id: number
  userId: number
  content: string
  images: string[]
  device: unknown
  /** What the operators made of it: stars, points and a reply. */
  score?: number
  reward?: number
  receipt?: string
  answered?: { by: string; at: number }
  /** Seconds */
  createtime: number
}

type Told = Partial<SampleFeedback> & { content: string }

const pictures = (...names: string[]) => names.map((name) => `/uploads/${name}.svg`)

const LINH: Told[] = [
  { content: 'Mong có chế độ tối để đọc vào ban đêm.' },
  {
    content: '写真を9枚選ぶと、最後の1枚だけ横向きになります。Androidです。',
    images: pictures('room', 'town', 'coast', 'sakura', 'snow'),
    score: 5,
    reward: 300,
    receipt: '詳しいご報告をありがとうございました。最新のバージョンで修正しました。',
  },
  {
    content: 'クーポンの期限を通知してほしいです。',
    images: pictures('market'),
    score: 3,
    receipt: 'ご提案ありがとうございます。今後の参考にします。',
  },
]

const WISHES: Record<string, string[]> = {
  'ja-JP': ['下書きを複数保存できるようにしてほしいです。', '通知を開くと、たまに前の画面に戻れなくなります。'],
  'en-US': ['Could search find posts in other languages too?', 'The keyboard covers the send button in a chat.'],
  'zh-CN': ['希望可以按车站搜索二手物品。', '上传视频到一半会卡住，重试后才成功。'],
  'zh-TW': ['希望收藏可以分類。'],
  'vi-VN': ['Mong có thêm lịch đổ rác của từng quận.', 'Ảnh trong bình luận tải hơi chậm.'],
  'ko-KR': ['글자 크기를 조절할 수 있으면 좋겠습니다.'],
  'ne-NP': ['भिसाको म्याद सकिनुअघि सूचना आए राम्रो हुन्थ्यो।'],
}
const APP = { appVersion: '1.4.2', appVersionCode: '142' }
const DEVICES = [
  { ...APP, platform: 'android', model: 'Pixel 7', osVersion: '14', browserName: 'Android System WebView' },
  { ...APP, platform: 'ios', model: 'iPhone 15', osVersion: '17.5', wgtVersion: '1.4.5', browserName: 'WKWebView' },
  { platform: 'h5', browserName: 'Chrome', browserVersion: '126.0' },
]

export const feedbacks = sample((): SampleFeedback[] => {
  const told = (username: string, hoursAgo: number, i: number, feedback: Told) => {
    const createtime = nowInSeconds() - hoursAgo * HOUR
    const answered = feedback.receipt ? { by: 'KOBANEST 運営', at: createtime + 20 * HOUR } : undefined
    const userId = sampleUserId(username)
    return { userId, images: [], device: DEVICES[i % DEVICES.length], createtime, answered, ...feedback }
  }
  const others = people.map(([username, , lang], i) =>
    told(username, 50 + 5 * i, i, {
      content: WISHES[lang][i % WISHES[lang].length],
      images: i % 4 ? [] : pictures('papers', 'town'),
    }),
  )
  return [...LINH.map((feedback, i) => told('linh', 48 + 216 * i, i, feedback)), ...others]
    .sort((a, b) => b.createtime - a.createtime)
    .map((feedback, i, all) => ({ ...feedback, id: all.length - i }))
})

/** Once for each feedback, so its points are given once. */
export function answerFeedback(
  world: World,
  operator: SampleUser,
  feedback: SampleFeedback | undefined,
  { receipt, reward }: { receipt: string; reward: number },
): void {
  if (!feedback || feedback.receipt) throw new Refusal(decidedBefore)
  if (!receipt || !Number.isInteger(reward) || reward < 0 || reward > REWARD_MAX) throw new Refusal(invalidInput)
  const { id, userId, content } = feedback
  Object.assign(feedback, { receipt, reward, answered: { by: operator.nickname, at: nowInSeconds() } })
  const sender = userOf(world, userId)
  if (sender && reward) changeScore(world, sender, reward, `[feedback_reward] 反馈被采纳 feedback_id=${id}`)
  const target = { type: 'feedback', id } as const
  writeLog(world, operator, { action: 'feedback_process', userId, target, reason: receipt, detail: { content } })
}
