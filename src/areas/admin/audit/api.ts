import { fetchAdminPage, fetchModeratorPage, postAsAdmin, postAsModerator } from '@/areas/admin/api'
import { type Id, wireId } from '@/lib/fields'
import { readAuditPost } from './waitingPost'

export type Verdict = 'approve' | 'reject'

const STATES = { approve: 1, reject: 2 }

/** An empty `boardId` is all boards. */
export const fetchPendingPosts = (page: number, boardId: Id) =>
  fetchAdminPage('/bbs/admin/pendingPosts', { page, ...(boardId && { category_id: wireId(boardId) }) }, readAuditPost)

export const fetchOwnPendingPosts = (page: number, boardId: Id) =>
  fetchModeratorPage(
    '/bbs/moderator/pendingPosts',
    { page, ...(boardId && { category_ids: boardId }) },
    readAuditPost,
    ['posts', 'pendingPosts', 'pending_posts'],
  )

export const submitAuditPost = (id: Id, verdict: Verdict) =>
  postAsAdmin('/bbs/admin/auditPost', { post_ids: [wireId(id)], state: STATES[verdict] })

/** A rejection has a reason, which may be empty. */
export const submitOwnAuditPost = (id: Id, verdict: Verdict, reason?: string) =>
  postAsModerator('/bbs/moderator/auditPost', {
    post_ids: [wireId(id)],
    state: STATES[verdict],
    ...(reason !== undefined && { reason }),
  })
