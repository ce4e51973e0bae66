import { stored } from '@/platform/storage'
import type { SessionKey } from '@/stores/usersKeys'

/** A like made where no list can see it, such as in the short-video player; the next list that shows takes it over. */
interface PostLikePendingRecord {
  post_id: number | string
  liked: boolean
  likes: number
  /** Milliseconds */
  ts: number
}

export const storedPendingLike = stored<PostLikePendingRecord | null>(
  'kobanest:post_like_pending' satisfies SessionKey,
  null,
)

// These two are older than the colon in the other keys.
export const storedPostLists = stored<Record<string, unknown> | null>('kobanest_forum_post_list_cache_v2', null, {
  rebuildable: true,
})
/** When a post was changed in a way that lists show, in milliseconds; 0 when they are up to date. */
export const storedPostListDirty = stored('kobanest_forum_post_list_dirty_v1', 0)
