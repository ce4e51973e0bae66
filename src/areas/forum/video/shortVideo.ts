// What the short-video player shows, and what it reports to the page that has opened it.

import type { ForumPostDetails } from '@/areas/forum/details/postDetails'
import { postRights } from '@/areas/forum/details/postRights'
import type { Id } from '@/lib/fields'
import { useUserStore } from '@/stores/user'

/** One video in the player's list. */
export interface ShortVideoItem {
  src: string
  /** Empty without a cover. */
  poster: string
  /** Seconds; 0 when unknown. */
  duration: number
  /** Only on a recommended video; the others belong to the post that was opened. Videos of one post share it. */
  post?: ShortVideoPost
}

export interface ShortVideoPost {
  id: Id
  title: string
  /** Empty for "user" in the reader's language. */
  author: string
  avatar: string
  /** Empty for an anonymous author. */
  authorId: Id
  followed: boolean
  /** `followed` is the server's word. */
  followReady: boolean
  liked: boolean
  likes: number
  favorited: boolean
  favorites: number
  comments: number
  locked: boolean
  /** On the secret-talk board, where a comment may carry a name of its own. */
  allowAlias: boolean
  /** The name that the reader has written it under, if they have. */
  ownAlias: string
}

/** The post after a change, or the notice that its comments have changed. */
export type ShortVideoUpdate = ShortVideoPost | { id: Id; commentsChanged: true }

export const shortVideoPost = (post: ForumPostDetails): ShortVideoPost => ({
  id: post.id,
  title: post.title,
  author: post.username,
  avatar: post.avatar,
  authorId: post.isAnonymous ? '' : post.userId,
  followed: false,
  followReady: false,
  liked: post.liked,
  likes: post.likes,
  favorited: post.favorited,
  favorites: post.favorites,
  comments: post.comments,
  locked: post.isLocked,
  allowAlias: post.isNaisho,
  ownAlias: postRights(post, useUserStore()).ownAlias,
})

/** Under an icon: in full below 10,000, then "12.3k". */
export const shortCount = (count: number): string =>
  count < 10_000 ? String(Math.max(0, Math.floor(count))) : `${(count / 1000).toFixed(1)}k`
