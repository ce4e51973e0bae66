// Comments under news articles, the oldest first.

import { nowInSeconds } from '../../../src/lib/nowInSeconds'
import { sample, type World } from '../../world'
import { users } from '../account/users'

export interface SampleNewsComment {
  id: number
  newsId: number
  floor: number
  userId: number
  content: string
  /** The comment that it answers; 0 for none. */
  answers: number
  /** Seconds */
  createtime: number
}

/** Far from the forum's comments: a report names both kinds "comment". */
const FIRST_ID = 8_000_001

const WORDS = [
  'わかりやすいです。ありがとうございます。',
  'Does this apply to students with a part-time job, too?',
  '窓口で聞いたら、留学生も同じだと言われました。',
  'Cảm ơn, mình đang cần đúng thông tin này.',
  '去年在手机上办的，半小时就好了。',
  'पहिलो पटक हो भने कार्यालयमै गएर सोध्दा सजिलो हुन्छ।',
  '주말에도 상담할 수 있으면 좋겠습니다.',
  '友だちにも教えます。',
  'Bring your residence card. They asked for mine.',
]

/** How many comments an article starts with. */
const COUNTS = new Map([
  [12, 24],
  [25, 3],
  [23, 1],
])

export const newsComments = sample((world): SampleNewsComment[] => {
  const people = users(world).slice(1)
  return [...COUNTS]
    .flatMap(([newsId, count]) => Array.from({ length: count }, (_, i) => ({ newsId, i, later: count - i })))
    .map(({ newsId, i, later }, position) => ({
      id: FIRST_ID + position,
      newsId,
      floor: i + 1,
      userId: people[(position * 5) % people.length].id,
      content: WORDS[i % WORDS.length],
      answers: i % WORDS.length === 2 ? FIRST_ID + position - 1 : 0,
      createtime: nowInSeconds() - later * 900,
    }))
})

export const commentsOfNews = (world: World, newsId: number) =>
  newsComments(world).filter((one) => one.newsId === newsId)

/** A deleted comment's id is not given again. */
const lastId = sample(() => ({ value: FIRST_ID + 999 }))

export function addNewsComment(
  world: World,
  comment: Pick<SampleNewsComment, 'newsId' | 'userId' | 'content' | 'answers'>,
): number {
  const all = newsComments(world)
  const id = ++lastId(world).value
  const floor = (commentsOfNews(world, comment.newsId).at(-1)?.floor ?? 0) + 1
  all.push({ ...comment, id, floor, createtime: nowInSeconds() })
  return id
}
