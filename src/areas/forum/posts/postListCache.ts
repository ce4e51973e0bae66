// The board lists that were loaded before, so that a list or chip shows at once when it is opened again.

import { isRecord, listOf, numberOf } from '@/lib/fields'
import { isYounger } from '@/lib/time'
import { type ForumPost, readCachedPost } from './forumPost'

export interface PostListCacheEntry {
  posts: ForumPost[]
  /** The next one to load. */
  page: number
  finished: boolean
  scrollTop: number
  /** When its newest page was asked for, in milliseconds. */
  updatedAt: number
}

const FRESH_FOR = 300_000

interface PostListView {
  goodsId?: number | string
  /** A board's id, or the key of the fixed tab. */
  categoryId?: number | string
  areaId?: number | string
  userId?: number | string
  /** Its position. */
  chip: number
}

export const getPostsCacheKey = ({
  goodsId = '',
  categoryId = '',
  areaId = '',
  userId = '',
  chip,
}: PostListView): string => `goods:${goodsId}|cat:${categoryId}|area:${areaId}|user:${userId}|chip:${chip}`

/** An older entry still shows while the list loads anew. */
export const isCacheFresh = (entry: PostListCacheEntry | undefined, now = Date.now()): boolean =>
  !!entry && isYounger(entry.updatedAt, FRESH_FOR, now)

/** An entry as it was stored; nothing where that is broken. */
export function unpackEntry(stored: unknown): PostListCacheEntry | undefined {
  if (!isRecord(stored)) return undefined
  return {
    posts: listOf(stored.posts).filter(isRecord).map(readCachedPost),
    page: numberOf(stored.page) > 0 ? numberOf(stored.page) : 1,
    finished: stored.finished === true,
    scrollTop: numberOf(stored.scrollTop),
    updatedAt: numberOf(stored.updatedAt),
  }
}

interface PostListState {
  /** Posts were changed elsewhere. */
  dirty?: boolean
  /** The first load is under way. */
  pageLoading?: boolean
  tabLoading?: boolean
  loading?: boolean
}

/** What a list does when it shows again. "recover": a load was cut off. */
export function resolveForumPostListShowAction({
  dirty,
  pageLoading,
  tabLoading,
  loading,
}: PostListState = {}): 'wait-initial' | 'none' | 'refresh' | 'recover' {
  if (pageLoading) return dirty ? 'wait-initial' : 'none'
  if (dirty) return 'refresh'
  return tabLoading || loading ? 'recover' : 'none'
}
