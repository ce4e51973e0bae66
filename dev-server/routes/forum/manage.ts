// What authors and moderators do with a post.

import { nowInSeconds } from '../../../src/lib/nowInSeconds'
import type { SampleUser } from '../../data/account/users'
import type { LogAction } from '../../data/admin/deed'
import { aboutPost, writeLog } from '../../data/admin/log'
import { boards } from '../../data/forum/boards'
import { comments, removePostWithComments } from '../../data/forum/comments'
import type { SamplePost } from '../../data/forum/posts'
import { invalidInput, notAllowed, notPossible } from '../../data/forum/postWords'
import { missingComment } from '../../data/forum/refusals'
import { manages, requirePost } from '../../data/forum/rights'
import { type Call, number, Refusal, routes, signedIn, text } from '../../routes'

type Role = 'author' | 'manager'

/**
 * Wraps a change to a post into a route: it finds the post, checks the caller's part in it and
 * only then runs the change. One fitting role is enough. The change refuses by throwing.
 */
const allowedTo = (roles: Role[], change: (post: SamplePost, call: Call & { user: SampleUser }) => void) =>
  signedIn((call) => {
    const post = requirePost(call)
    const is = { author: post.userId === call.user.id, manager: manages(call.user, post) }
    if (!roles.some((role) => is[role])) throw new Refusal(notAllowed)
    change(post, call)
  })

const remove = (post: SamplePost, { world }: Call) => removePostWithComments(world, post)

/** What only managers do stands in the log. */
const logged = (action: LogAction, change: (post: SamplePost, call: Call) => void) =>
  allowedTo(['manager'], (post, call) => {
    // The change runs first, so a refused one leaves no entry. The entry therefore describes the
    // post as it is afterwards, for example with its new title.
    change(post, call)
    writeLog(call.world, call.user, { action, ...aboutPost(post) })
  })

function resolve({ details }: SamplePost): void {
  // Only `mutual` posts can be resolved, and only once.
  if (details.post_type !== 'mutual' || details.biz_status === 'resolved') throw new Refusal(notPossible)
  details.biz_status = 'resolved'
}

export default routes({
  'POST /bbs/post/deleteOwn': allowedTo(['author'], remove),

  'POST /bbs/post/markResolved': allowedTo(['author', 'manager'], resolve),

  'POST /bbs/post/setBestAnswer': allowedTo(['author', 'manager'], (post, { world, body }) => {
    // The comment must belong to this very post; the id of a comment elsewhere is treated as
    // missing.
    const comment = comments(world).find(({ id, postId }) => id === number(body.comment_id) && postId === post.id)
    if (!comment) throw new Refusal(missingComment)
    // Must come before the mark. It throws for a post already resolved, so a second best answer
    // cannot be chosen.
    resolve(post)
    comment.best = true
  }),

  'POST /bbs/post/updateListingStatus': allowedTo(['author', 'manager'], ({ board, details }, { body }) => {
    if (!['second', 'cars', 'housing'].includes(board.code)) throw new Refusal(notPossible)
    // Checked before it is stored, since the value goes into the details just as it was sent.
    if (!['completed', 'ongoing'].includes(text(body.status))) throw new Refusal(invalidInput)
    details.biz_status = body.status
  }),

  'POST /bbs/post_manage/delete': logged('delete_post', remove),

  'POST /bbs/post_manage/setTop': logged('set_top', (post, { body }) => {
    // Keeps the time and not just a yes, because the lists sort pinned posts by it. 0 means not
    // pinned.
    post.topTime = number(body.is_top) ? nowInSeconds() : 0
  }),

  'POST /bbs/post_manage/setLock': logged('set_lock', (post, { body }) => {
    // Authors can no longer edit a locked post; `updateOwn` refuses it.
    post.locked = !!number(body.is_lock)
  }),

  'POST /bbs/post_manage/setFeatured': logged('set_featured', (post, { body }) => {
    post.featured = !!number(body.is_featured)
  }),

  'POST /bbs/post_manage/moveCategory': logged('move_post', (post, { body }) => {
    const board = boards.find(({ id }) => id === number(body.category_id))
    // An unknown board is refused before anything is changed.
    if (!board) throw new Refusal(invalidInput)
    post.board = board
  }),

  'POST /bbs/post_manage/setTitle': logged('set_title', (post, { body }) => {
    const title = text(body.title).trim()
    if (!title || title.length > 250) throw new Refusal(invalidInput)
    // The stored translations carry the old title and take precedence when a translation is asked
    // for, so they are emptied along with the change.
    Object.assign(post, { title, updatetime: nowInSeconds(), translations: {} })
  }),
})
