// Like and dislike: one rule, with the sides exchanged.

import { recordOf } from '@/lib/fields'
import { movedCount } from '@/lib/movedCount'
import { type NewsCount, newsCount, newsFlag, wholeNumber } from './newsFields'

export type ReactionSide = 'like' | 'dislike'

export interface NewsReactions {
  isLiked: boolean
  isDisliked: boolean
  likeCount: NewsCount
  dzCount: NewsCount
}

/** What the server tells after a tap; it may leave out any of it. */
interface ReactionAnswer {
  on?: boolean
  likeCount?: NewsCount
  dzCount?: NewsCount
}

export const SIDES = {
  like: { flag: 'isLiked', count: 'likeCount', opposite: 'dislike' },
  dislike: { flag: 'isDisliked', count: 'dzCount', opposite: 'like' },
} as const

export function readReactionAnswer(payload: unknown, side: ReactionSide): ReactionAnswer {
  const answer = recordOf(payload)
  const state = [`is_${side}`, `${side}d`, 'status', 'state', `is_${side}d`].find((key) => key in answer)
  return {
    on: state ? newsFlag(answer[state]) : undefined,
    likeCount: newsCount(answer.like_count, answer.likes, answer.like, answer.praise),
    dzCount: newsCount(answer.dislike_count, answer.dislikes, answer.dislike, answer.thumbsup, answer.fabulous),
  }
}

/** The server's counts win over ours. */
export function applyReaction(before: NewsReactions, side: ReactionSide, answer: ReactionAnswer): NewsReactions {
  const after = { ...before }
  function turn(which: ReactionSide, on: boolean): void {
    const { flag, count } = SIDES[which]
    if (on !== before[flag]) after[count] = movedCount(wholeNumber(before[count]), before[flag], on)
    after[flag] = on
  }

  const { flag, opposite } = SIDES[side]
  turn(side, answer.on ?? !before[flag])
  if (after[flag]) turn(opposite, false)
  for (const { count } of Object.values(SIDES))
    if (answer[count] !== undefined) after[count] = wholeNumber(answer[count])
  return after
}
