// A comment as its author's homepage lists it, beside the post that it belongs to.

import { type ForumPost, readHomepagePost } from '@/areas/forum/posts/forumPost'
import type { WireComment } from '@/areas/forum/posts/wire'
import { type Id, idOf, normalizeCounter, textOf, timeOf } from '@/lib/fields'
import { wireOf } from '@/lib/wire'

export interface UserComment {
  id: Id
  content: string
  likes: number
  /** Milliseconds */
  createtime: number
  /** Its title follows the post's translation. Without an id it opens nothing. */
  post: ForumPost
}

export function readUserComment(item: unknown): UserComment {
  const { id, post_id, post, content, likes, createtime } = wireOf<WireComment>(item)
  const about = readHomepagePost(post)
  return {
    id: idOf(id),
    content: textOf(content),
    likes: normalizeCounter(likes),
    createtime: timeOf(createtime),
    post: { ...about, id: idOf(post_id, about.id) },
  }
}
