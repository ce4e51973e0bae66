import { finiteOf, flagOf, numberOf, recordOf, textOf } from '@/lib/fields'

interface CheckinStatus {
  signedToday: boolean
  streak: number
}

interface Checkin {
  reward: number
  /** Days in a row, today included. */
  streak: number
  /** The new balance, where the server tells it. */
  score?: number
}

export function readCheckinStatus(data: unknown): CheckinStatus {
  const { has_signed_today, current_streak } = recordOf(data)
  return { signedToday: flagOf(has_signed_today), streak: numberOf(current_streak) }
}

export function readCheckin(data: unknown): Checkin {
  const { reward, streak, score, user_score, score_after } = recordOf(data)
  const balance = finiteOf(score) ?? finiteOf(user_score) ?? finiteOf(score_after) ?? undefined
  return { reward: numberOf(reward), streak: numberOf(streak) || 1, score: balance }
}

/** From the data of a refusal. Some back-ends say "already" only by naming the streak. */
export function resolveCheckinFailureType(data: unknown): 'already_signed' | 'failed' {
  const refusal = recordOf(data)
  return textOf(refusal.reason).toLowerCase() === 'already_signed' || 'streak' in refusal ? 'already_signed' : 'failed'
}
