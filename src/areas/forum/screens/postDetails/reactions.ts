// Likes and favourites on a post's own page, which also reach the lists that are not open.

import type { ForumPost } from '@/areas/forum/posts/forumPost'
import { storedPendingLike, storedPostLists } from '@/areas/forum/posts/stored'
import { likePost, toggleFavorite } from '@/areas/forum/posts/usePostReactions'
import { wireId } from '@/lib/fields'

export async function likePostDetail(post: ForumPost): Promise<void> {
  if (await likePost(post))
    storedPendingLike.write({ post_id: wireId(post.id), liked: post.liked, likes: post.likes, ts: Date.now() })
}

/** The lists that this run of the app has shown know of it already. */
export async function toggleFavoritePostDetail(post: ForumPost): Promise<void> {
  if (await toggleFavorite(post)) storedPostLists.remove()
}
