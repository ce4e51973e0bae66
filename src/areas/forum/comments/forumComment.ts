// A comment under a post, and what a reader may do with it.

import { extractAuthorBlockState, extractBlockedByPeerState } from '@/areas/forum/blocking/blockRelations'
import { isCertifiedCarDealer } from '@/areas/forum/listings/dealers'
import {
  authorNameOf,
  isAnonymousForumContent,
  NAISHO_POST,
  resolveForumMedalLevel,
} from '@/areas/forum/posts/authorRules'
import { type ForumTranslationState, untranslated } from '@/areas/forum/translation/translations'
import type { PagedRows } from '@/composables/usePagedList'
import {
  firstText,
  flagOf,
  type Id,
  idOf,
  isRecord,
  isSet,
  listOf,
  normalizeCounter,
  numberOf,
  textOf,
  timeOf,
} from '@/lib/fields'
import { safeJsonParse } from '@/lib/safeJson'
import { type Unread, wireOf } from '@/lib/wire'
import type { WireCommentAuthor, WireListedComment } from './wire'

/** What a reply quotes. Each part may be missing. */
export interface ReplyContext {
  id: Id
  name: string
  floor: number
  preview: string
}

export interface ForumComment extends ForumTranslationState {
  id: Id
  content: string
  /** The first comment of a reply's thread; 0 when this is no reply. */
  replyCommentId: number
  replyTo?: ReplyContext
  floor: number
  likes: number
  liked: boolean
  images: string[]
  /** Milliseconds; without it `timeText` is shown. */
  createtime: number
  timeText: string
  /** Tells the reader's own comments, anonymous ones too. */
  userId: Id
  /** The member whom the comment leads to; empty for an anonymous one. */
  authorId: Id
  /** Empty for "user" in the reader's language. */
  username: string
  avatar: string
  isAnonymous: boolean
  isDealer: boolean
  medalLevelNum: number
  isBlockedByMe: boolean
  isBlockedByPeer: boolean
  isBestAnswer: boolean
}

type Row = Unread<WireListedComment>

const MAX_IMAGES = 4

function normalizeCommentImages(value: unknown): string[] {
  const images = listOf(safeJsonParse(value)).map((image) =>
    isRecord(image) ? firstText(image.url, image.path) : textOf(image),
  )
  return [...new Set(images.filter(Boolean))].slice(0, MAX_IMAGES)
}

const authorOf = (row: Row) =>
  wireOf<WireCommentAuthor>(
    isRecord(row.user)
      ? row.user
      : { id: idOf(row.user_id, row.uid), nickname: firstText(row.nickname, row.user_name) },
  )

function readReplyContext(row: Row, post: unknown): ReplyContext {
  const quoted = wireOf<WireListedComment>([row.reply_target_comment, row.reply_comment].find(isRecord))
  const root = wireOf<WireListedComment>(row.reply_comment)
  const user = [quoted.user, row.replyUser, root.user].find(isRecord)
  const hidden = [quoted, ...(user === root.user ? [root] : [])].find((one) => isAnonymousForumContent(one, post))
  return {
    id: idOf(quoted.id, row.reply_target_comment_id, row.reply_comment_id),
    name: authorNameOf(hidden ?? { ...quoted, user }),
    floor: numberOf(quoted.floor),
    preview: textOf(quoted.content),
  }
}

/** Where a row stands in its list; a row without an id or a floor gets them from that. */
interface CommentPlace {
  page: number
  limit: number
  index: number
  /** The post is on the secret-talk board. */
  isNaisho: boolean
  /** False leaves a row without a floor at 0. */
  countFloors?: boolean
}

export function readComment(
  item: unknown,
  { page, limit, index, isNaisho, countFloors = true }: CommentPlace,
): ForumComment {
  const row = wireOf<WireListedComment>(item)
  const user = authorOf(row)
  const post = isNaisho ? NAISHO_POST : undefined
  const isAnonymous = isAnonymousForumContent(row, post)
  const replyCommentId = numberOf(idOf(row.reply_comment_id, row.parent_id, row.pid))
  return {
    ...untranslated(row),
    id: idOf(row.id, row.comment_id) || `${page}-${index}`,
    content: textOf(row.content ?? row.comment ?? row.text),
    replyCommentId,
    replyTo: replyCommentId ? readReplyContext(row, post) : undefined,
    floor: numberOf(row.floor) || (countFloors ? (page - 1) * limit + index + 1 : 0),
    likes: normalizeCounter(row.likes, row.like_count),
    liked: isSet(row.liked ?? row.is_like),
    images: normalizeCommentImages(row.images),
    createtime: timeOf(row.createtime),
    timeText: firstText(row.createtime_text, row.create_time),
    userId: idOf(row.user_id, row.uid, user.id),
    authorId: isAnonymous ? '' : idOf(user.id),
    username: authorNameOf({ ...row, user }),
    avatar: isAnonymous ? '' : textOf(user.avatar),
    isAnonymous,
    isDealer: !isAnonymous && isCertifiedCarDealer(user),
    medalLevelNum: isAnonymous ? 0 : resolveForumMedalLevel({ user }),
    isBlockedByMe: extractAuthorBlockState(row),
    isBlockedByPeer: extractBlockedByPeerState(row, extractBlockedByPeerState(user)),
    isBestAnswer: flagOf(row.is_best_answer) || isSet(row.is_best),
  }
}

export const getCommentDisplayText = (comment: ForumComment): string =>
  (comment.showTranslated && comment.translatedText) || comment.content

/** The thread that a reply to this comment belongs to; 0 where the server doesn't know the comment. */
export const resolveReplyCommentId = (comment: ForumComment): number => comment.replyCommentId || numberOf(comment.id)

/** `readerId` is empty for a guest. */
export const canDeleteComment = (comment: ForumComment, readerId: Id): boolean =>
  !!readerId && comment.userId === readerId && !!numberOf(comment.id)

/** It was deleted, also where replies quote it. */
export function removeComment(list: PagedRows<ForumComment>, id: Id): void {
  list.remove(id)
  for (const { id: reply, replyTo } of list.rows)
    if (replyTo?.id === id) list.update(reply, { replyTo: { ...replyTo, id: '', floor: 0, preview: '' } })
}

export const canBlockCommentAuthor = (comment: ForumComment, readerId: Id): boolean =>
  !!comment.authorId && comment.authorId !== readerId
