// Everything that the player can do with one post. An action changes the post when the server has agreed, and tells the
// other pages, also when the player has closed meanwhile. Guests and double taps are the page's business.

import { copy } from '@/app/copy'
import { DROPPED, type Failure, failureOf, mapData, type Result, successOf } from '@/app/http/results'
import type { PageOf } from '@/app/http/withPage'
import { startForumSystemShare } from '@/app/systemShare'
import { requestToggleBlock } from '@/areas/forum/blocking/api'
import {
  deleteComment,
  fetchComments,
  hasArrived,
  newestCommentId,
  sendComment,
  toggleCommentLike,
} from '@/areas/forum/comments/api'
import { forumSharePayload } from '@/areas/forum/links/useForumLinks'
import { toggleFollow } from '@/areas/forum/people/api'
import { togglePostFavorite, togglePostLike } from '@/areas/forum/posts/api'
import { publishedName } from '@/areas/forum/posts/publishedName'
import { storedPendingLike } from '@/areas/forum/posts/stored'
import { markForumPostListDirty } from '@/areas/forum/posts/useForumChanges'
import { sendReaction, sharePostReaction } from '@/areas/forum/posts/usePostReactions'
import type { ShortVideoPost, ShortVideoUpdate } from '@/areas/forum/video/shortVideo'
import { idOf, wireId } from '@/lib/fields'
import { movedCount } from '@/lib/movedCount'
import { buildSystemShareText } from '@/lib/sharePayload'
import { homepageLink, postLink, reportLink } from '@/links/forum'
import { storedUser } from '@/stores/stored'
import { fetchIsFollowing, markNotInterested, PLAYER_CALL } from './api'
import { normalizeShortComments, type ShortVideoComment } from './shortVideoComment'
import { dislikeVideoPost } from './stored'

export const ALIAS_LENGTH = 20
export const COMMENT_LENGTH = 600
const COMMENT_PAGE = 20
const ACTION_LIMIT = 20_000
/** The user may take their time in the phone's sheet. */
const SHARE_LIMIT = 120_000

const FAILED = failureOf('withheld')
const readerId = () => idOf(storedUser.read()?.id)

/** A result that comes too late is a failure and is not applied. */
async function perform<T>(request: Promise<Result<T>>, apply?: (data: T) => void, limit = ACTION_LIMIT) {
  let timer: ReturnType<typeof setTimeout> | undefined
  const late = new Promise<Failure>((resolve) => {
    timer = setTimeout(resolve, limit, FAILED)
  })
  const result = await Promise.race([request, late]).finally(() => clearTimeout(timer))
  if (!result.ok) return result
  apply?.(result.data)
  return result
}

async function sharePost(post: ShortVideoPost): Promise<Result<undefined>> {
  const payload = forumSharePayload(post)
  const outcome = await startForumSystemShare(payload)
  if (outcome === 'failed') return FAILED
  if (outcome === 'unavailable' && !(await copy(buildSystemShareText(payload)))) return DROPPED
  return successOf(undefined)
}

export type ShortVideoActions = ReturnType<typeof createShortVideoActions>

export function createShortVideoActions(post: ShortVideoPost, onUpdate?: (update: ShortVideoUpdate) => void) {
  const { id } = post
  /** A follow state that was asked for before a follow began is out of date. */
  let follows = 0

  function merge(change: Partial<ShortVideoPost>): void {
    Object.assign(post, change)
    onUpdate?.({ ...post })
  }
  const commentsChanged = () => onUpdate?.({ id, commentsChanged: true })

  return {
    details: () => postLink(id),
    report: () => reportLink('post', id),
    share: () => perform(sharePost(post), undefined, SHARE_LIMIT),
    notInterested: () => perform(markNotInterested(id), () => dislikeVideoPost(id)),

    authorState(options?: { unbidden: boolean }) {
      const before = follows
      return perform(fetchIsFollowing(post.authorId, options), (followed) => {
        if (follows === before) merge({ followed, followReady: true })
      })
    },
    follow() {
      follows += 1
      return perform(toggleFollow(post.authorId, true, PLAYER_CALL), (state) =>
        merge({ followed: state !== 'none', followReady: true }),
      )
    },
    like: () =>
      perform(
        sendReaction(`like ${id}`, () => togglePostLike(id, PLAYER_CALL)),
        (liked = false) => {
          const reaction = { liked, likes: movedCount(post.likes, post.liked, liked) }
          merge(reaction)
          sharePostReaction(id, reaction)
          storedPendingLike.write({ post_id: wireId(id), ...reaction, ts: Date.now() })
        },
      ),
    favorite: () =>
      perform(
        sendReaction(id, () => togglePostFavorite(id, PLAYER_CALL)),
        (favorited) => {
          const reaction = { favorited, favorites: movedCount(post.favorites, post.favorited, favorited) }
          merge(reaction)
          sharePostReaction(id, reaction)
        },
      ),

    async comments(page: number): Promise<Result<PageOf<ShortVideoComment>>> {
      const query = {
        postId: id,
        page,
        limit: COMMENT_PAGE,
        onlyLz: false,
        order: 'time_desc',
        countFloors: false,
      } as const
      const result = await perform(fetchComments(query, post.allowAlias), ({ total }) => {
        if (total !== undefined) merge({ comments: total })
      })
      return mapData(result, ({ rows, pageCount }) => ({
        rows: normalizeShortComments(rows, readerId()),
        more: page < pageCount,
      }))
    },
    async comment({ content, replyTo, alias }: { content: string; replyTo?: ShortVideoComment; alias: string }) {
      const name = alias === post.ownAlias ? alias : alias.trim().slice(0, ALIAS_LENGTH)
      const sent = { postId: id, content, replyTo, images: [], newestBefore: newestCommentId() }
      const comment = { ...sent, alias: publishedName(name, post.allowAlias).alias, mentionIds: [] }
      function apply(): void {
        // The list that follows brings the server's count, but the user may have left by then.
        merge({ comments: post.comments + 1 })
        commentsChanged()
        markForumPostListDirty()
      }
      const result = await perform(sendComment(comment, PLAYER_CALL), apply)
      // What comes too late may have arrived all the same.
      if (result.ok || (result !== FAILED && !result.hasArrived)) return result
      const lookUp = async () => {
        const arrived = await hasArrived(sent)
        if (arrived) apply()
        return arrived
      }
      return { ...result, hasArrived: lookUp }
    },
    'comment:profile': ({ authorId }: ShortVideoComment) => homepageLink(authorId),
    'comment:report': (comment: ShortVideoComment) => reportLink('comment', comment.id),
    'comment:like': (comment: ShortVideoComment) =>
      perform(toggleCommentLike(comment.id, PLAYER_CALL), commentsChanged),
    'comment:delete': (comment: ShortVideoComment) =>
      perform(deleteComment(comment.id, PLAYER_CALL), (left) => {
        merge({ comments: left ?? Math.max(0, post.comments - 1) })
        commentsChanged()
        markForumPostListDirty()
      }),
    'comment:block': ({ authorId, isBlockedByMe }: ShortVideoComment) =>
      perform(requestToggleBlock(wireId(authorId), isBlockedByMe, PLAYER_CALL), commentsChanged),
  }
}
