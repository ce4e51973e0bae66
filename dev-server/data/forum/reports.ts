// What users have reported, and what they have said about the app. The newest comes first.
import { nowInSeconds } from '../../../src/lib/nowInSeconds'
import { sample } from '../../world'
import { sampleUserIds } from '../account/users'
import { sampleReports } from '../admin/sampleReports'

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
  /** Seconds */
  createtime: number
}

export const reports = sample(sampleReports)

const pictures = (...names: string[]) => names.map((name) => `/uploads/${name}.svg`)
const LINH: (Partial<SampleFeedback> & { content: string })[] = [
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

export const feedbacks = sample((): SampleFeedback[] =>
  LINH.map((feedback, i) => ({
    id: LINH.length - i,
    userId: sampleUserIds.get('linh') ?? 0,
    images: [],
    device: { platform: 'android' },
    createtime: nowInSeconds() - (2 + 9 * i) * 86_400,
    ...feedback,
  })),
)
