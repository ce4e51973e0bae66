/*
 * Brings one raw log entry, whose fields may go by either of two names, into a single shape.
 */
import { firstText, type Id, idOf, numberOf, recordOf } from '@/lib/fields'
import { millisecondsOf } from '@/lib/time'

interface ScoreLogRow {
  id: Id
  memo: string
  amount: number
  /** Decides the reason where the memo gives none. */
  isDeduction: boolean
  /** Milliseconds; 0 for none. */
  createtime: number
  /**
   * Taken from `after`, or from `balance_after` where that is 0 or no number: 0 and 7 give 7.
   */
  balance: number
}

export function readScoreLogRow(item: unknown): ScoreLogRow {
  const { id, memo, reason, score, delta, createtime, after, balance_after } = recordOf(item)
  return {
    id: idOf(id),
    memo: firstText(memo, reason),
    amount: numberOf(score) || numberOf(delta),
    isDeduction: numberOf(score ?? delta) < 0,
    createtime: millisecondsOf(numberOf(createtime)),
    balance: numberOf(after) || numberOf(balance_after),
  }
}
