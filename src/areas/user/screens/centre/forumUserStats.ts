/*
 * Reads the forum counters from an answer that may spell their names in two ways, falling back to
 * given numbers for what it lacks.
 */
import { isRecord, normalizeCounter, numberOf, recordOf } from '@/lib/fields'

export interface ForumUserStats {
  posts: number
  followers: number
  following: number
  /** Of the forum medal. */
  level: number
}

export const NO_FORUM_STATS: ForumUserStats = { posts: 0, followers: 0, following: 0, level: 0 }

/** A counter that the response leaves out keeps its value. */
export function resolveForumUserStats(payload: unknown, fallback = NO_FORUM_STATS): ForumUserStats {
  // The fallback comes back whole here, level included. A record without a medal_level gives level
  // 0 instead.
  if (!isRecord(payload)) return fallback
  // The counters stand under `user`, or directly in the payload.
  const user = recordOf(isRecord(payload.user) ? payload.user : payload)
  return {
    posts: normalizeCounter(user.post_count ?? user.postCount, fallback.posts),
    followers: normalizeCounter(user.follower_count ?? user.followers, fallback.followers),
    following: normalizeCounter(user.following_count ?? user.following, fallback.following),
    level: Math.max(0, numberOf(user.medal_level)),
  }
}
