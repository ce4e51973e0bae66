// A comment as its author's homepage lists it, beside the post that it belongs to.

import { type ForumPost, type Id, readHomepagePost } from '@/areas/forum/posts/forumPost'
import { firstOf, normalizeCounter, recordOf, textOf } from '@/lib/fields'

export interface UserComment {
  id: Id
  content: string
  likes: number
  createtime: unknown
  /** Its title follows the post's translation. Without an id it opens nothing. */
  post: ForumPost
}

export function readUserComment(item: unknown): UserComment {
  const { id, post_id, post, content, likes, createtime } = recordOf(item)
  const about = readHomepagePost(post)
  return {
    id: (firstOf(id) as Id | undefined) ?? '',
    content: textOf(content),
    likes: normalizeCounter(likes),
    createtime,
    post: { ...about, id: (firstOf(post_id, about.id) as Id | undefined) ?? '' },
  }
}
