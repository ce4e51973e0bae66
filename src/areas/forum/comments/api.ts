import { type CallOptions, get, post } from '@/app/http/request'
import { isRefusal, mapData, orArrived, type Result, withData } from '@/app/http/results'
import { type PageFacts, type PageOf, withPage } from '@/app/http/withPage'
import { likedNow } from '@/areas/forum/posts/api'
import { type Id, idOf, isRecord, listOf, normalizeCounter, numberOf, recordOf, textOf, wireId } from '@/lib/fields'
import { storedUser } from '@/stores/stored'
import { type ForumComment, readComment, resolveReplyCommentId } from './forumComment'
import type { MentionCandidate } from './mentions'

export type CommentOrder = 'time_desc' | 'time_asc'

interface CommentQuery {
  postId: Id
  page: number
  limit: number
  /** Only what the post's author wrote. */
  onlyLz: boolean
  order: CommentOrder
  countFloors?: boolean
}

let newestId = 0
/** The highest that the app has seen. What is sent now gets a higher one, whatever the phone's clock says. */
export const newestCommentId = (): number => newestId

type CommentPage = PageOf<ForumComment> & { pageCount: number }

/** The post's board decides who is anonymous. Where the post is still on its way, the rows are read once it is there. */
export async function fetchComments(
  { postId, page, limit, onlyLz, order, countFloors }: CommentQuery,
  onNaishoBoard: boolean | Promise<boolean>,
): Promise<Result<CommentPage>> {
  const query = { page, limit, post_id: postId, only_lz: onlyLz ? 1 : 0, order }
  const response = await get('/bbs/comment/list', query, { quiet: true, timeout: 15_000 })
  const isNaisho = response.ok && (await onNaishoBoard)
  let pageCount = page
  let index = 0
  function endsAt({ short, lastPage = page }: PageFacts): boolean {
    pageCount = lastPage
    return short || page >= lastPage
  }
  const result = withPage(response, { page, limit, endsAt, rowsIn: ['records', 'items', 'comments'] }, (row) => {
    const place = { page, limit, index: index++, isNaisho, countFloors }
    if (!isRecord(row)) return undefined
    const comment = readComment(row, place)
    newestId = Math.max(newestId, numberOf(comment.id))
    return comment
  })
  return mapData(result, (comments) => ({ ...comments, pageCount }))
}

export const toggleCommentLike = async (
  id: Id,
  options: CallOptions = { quiet: true },
): Promise<Result<boolean | undefined>> =>
  withData(await post('/bbs/comment/like', { comment_id: wireId(id) }, options), likedNow)

/** The data say how many comments the post has left, where the server says so. */
export const deleteComment = async (
  id: Id,
  options: CallOptions = { quiet: true },
): Promise<Result<number | undefined>> =>
  withData(await post('/bbs/comment/deleteOwn', { comment_id: wireId(id) }, options), (data) => {
    const { comments } = recordOf(data)
    return Number.isFinite(Number.parseFloat(String(comments))) ? normalizeCounter(comments) : undefined
  })

/** What tells a comment that was sent from all others. */
export interface SentComment {
  postId: Id
  content: string
  replyTo?: ForumComment
  images: string[]
  /** `newestCommentId()` when it was written: many comments say the same. */
  newestBefore: number
}

interface NewComment extends SentComment {
  mentionIds: Id[]
  /** Empty but on the secret-talk board; left out by a form that never asks for one. */
  alias?: string
}

const submit = (postId: Id, content: string, more: object, options: CallOptions) =>
  post(
    '/bbs/comment/submit',
    { content, post_id: wireId(postId), reply_comment_id: 0, mention_user_ids: [], ...more },
    options,
  )

const fileNames = (urls: readonly string[]) => urls.map((url) => url.split('/').at(-1)).join()
const threadOf = (replyTo?: ForumComment) => (replyTo ? resolveReplyCommentId(replyTo) : 0)

/** Without an answer to a comment, the newest ones tell whether it is there; undefined where they don't come either. */
export async function hasArrived(sent: SentComment): Promise<boolean | undefined> {
  const { postId, content, replyTo, images, newestBefore } = sent
  const newest = { postId, page: 1, limit: 10, onlyLz: false, order: 'time_desc' } as const
  const result = await fetchComments(newest, false)
  if (!result.ok) return isRefusal(result) ? false : undefined
  const ownId = idOf(storedUser.read()?.id)
  return result.data.rows.some(
    (row) =>
      numberOf(row.id) > newestBefore &&
      row.userId === ownId &&
      row.content.trim() === content &&
      row.replyCommentId === threadOf(replyTo) &&
      fileNames(row.images) === fileNames(images),
  )
}

export async function sendComment(
  comment: NewComment,
  options: CallOptions = { quiet: true },
): Promise<Result<unknown>> {
  const { postId, content, replyTo, mentionIds, images, alias } = comment
  const more = {
    reply_comment_id: threadOf(replyTo),
    reply_target_comment_id: numberOf(replyTo?.id),
    mention_user_ids: mentionIds.map(wireId),
    images,
    ...(alias !== undefined && { display_name_override: alias }),
  }
  return orArrived(await submit(postId, content, more, options), () => hasArrived(comment))
}

/** A comment that the app writes in the reader's name. */
export const submitSurveyStatusComment = (postId: Id, content: string) => submit(postId, content, {}, { quiet: true })

export const searchUser = async (keyword: string): Promise<Result<MentionCandidate[]>> =>
  withData(await get('/bbs/common/searchUser', { keyword }, { quiet: true }), (data) =>
    listOf(data).map((user) => ({ id: idOf(recordOf(user).id), name: textOf(recordOf(user).nickname) })),
  )
