// A comment as the list under a post has it.

import type { AuthorAlias, WirePerson } from '@/areas/forum/people/wire'
import type { WireComment } from '@/areas/forum/posts/wire'
import type { Aliases } from '@/lib/wire'

type CommentAlias =
  | ('comment_id' | 'comment' | 'text' | 'parent_id' | 'pid' | 'replyUser' | 'like_count' | 'liked' | 'is_best')
  | ('uid' | 'nickname' | 'username' | 'user_name' | 'anonymous_alias' | 'createtime_text' | 'create_time')
  | 'reply_target_comment_id'

export interface WireListedComment extends WireComment, Aliases<CommentAlias | AuthorAlias> {
  /** 0 for an anonymous author, unless that is the reader. */
  user_id: number
  /** The first comment of the thread; 0 for that one itself. */
  reply_comment_id: number
  reply_comment?: WireListedComment
  /** The comment that is answered, which may be a reply. */
  reply_target_comment?: WireListedComment
  images: string[]
  is_like: number
  is_best_answer: number
  isBlockedByMe: number
  isBlockedByPeer: number
}

export type WireCommentAuthor = WirePerson & Aliases<'mobile'>
