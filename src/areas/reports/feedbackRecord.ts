import { type Id, idOf, listOf, numberOf, recordOf, textOf, timeOf, wholeOf } from '@/lib/fields'

export interface FeedbackRecord {
  id: Id
  /** Milliseconds */
  createtime: number
  /** Stars, 0 to 5. */
  score: number
  statusText: string
  content: string
  images: string[]
  /** The points that were granted for it. */
  reward: number
  /** The operators' reply. */
  receipt: string
}

function splitImages(text: string): unknown[] {
  try {
    const parsed: unknown = JSON.parse(text)
    return Array.isArray(parsed) ? parsed : [text]
  } catch {
    return text.split(',')
  }
}

/** They come as a list, as its JSON, or parted by commas. */
const feedbackImages = (images: unknown): string[] =>
  (typeof images === 'string' ? splitImages(images) : listOf(images)).map(textOf).filter(Boolean)

export function readFeedback(item: unknown): FeedbackRecord {
  const row = recordOf(item)
  return {
    id: idOf(row.id),
    createtime: timeOf(row.createtime),
    score: Math.min(5, Math.max(0, numberOf(row.score))),
    statusText: textOf(row.status_text),
    content: textOf(row.content),
    images: feedbackImages(row.images),
    reward: wholeOf(row.reward_score),
    receipt: textOf(row.receipt),
  }
}
