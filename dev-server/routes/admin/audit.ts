// Posts that wait for review.

import { listOf } from '../../../src/lib/fields'
import { aboutPost, writeLog } from '../../data/admin/log'
import { waitingPosts } from '../../data/admin/queues'
import { asAdmin, asModerator, decided, type StaffCall } from '../../data/admin/rights'
import { picturesOf, staffPage } from '../../data/admin/rows'
import { decidedBefore, tellUser } from '../../data/admin/words'
import { timeText } from '../../data/common/times'
import { removePostWithComments } from '../../data/forum/comments'
import { postOf } from '../../data/forum/posts'
import { invalidInput, notAllowed } from '../../data/forum/postWords'
import { postRow } from '../../data/forum/rows'
import { number, Refusal, routes, say, text } from '../../routes'

const APPROVE = 1
const REJECT = 2
const approved = say('投稿が承認されました', 'Your post was approved', '帖子已通过审核')
const rejected = say('投稿は承認されませんでした', 'Your post was rejected', '帖子未通过审核')

function pendingPosts(call: StaffCall) {
  const { world, body } = call
  const asked = text(body.category_id ?? body.category_ids)
    .split(',')
    .map(Number)
    .filter(Boolean)
  const found = waitingPosts(call).filter(({ board }) => !asked.length || asked.includes(board.id))
  return staffPage(found, body, (post) => ({
    ...postRow(world, post, undefined, new Map()),
    createtime_text: timeText(post.createtime),
    images: picturesOf(post),
  }))
}

function auditPost({ world, user, body, reaches }: StaffCall) {
  const state = number(body.state)
  const reason = text(body.reason)
  const named = [...new Set(listOf(body.post_ids).map(Number))].map((id) => {
    const post = postOf(world, id)
    if (post && !reaches(post.board)) throw new Refusal(notAllowed)
    if (!post?.pendingAudit) throw new Refusal(decidedBefore)
    return post
  })
  if (!named.length || ![APPROVE, REJECT].includes(state)) throw new Refusal(invalidInput)
  for (const post of named) {
    if (state === APPROVE) post.pendingAudit = false
    else removePostWithComments(world, post)
    writeLog(world, user, { action: state === APPROVE ? 'audit_pass' : 'audit_reject', ...aboutPost(post), reason })
    tellUser(world, post.userId, state === APPROVE ? approved : rejected, `${post.title}\n${reason}`.trim())
  }
  return decided
}

export default routes({
  'GET /bbs/admin/pendingPosts': asAdmin(pendingPosts),
  'GET /bbs/moderator/pendingPosts': asModerator(pendingPosts),
  'POST /bbs/admin/auditPost': asAdmin(auditPost),
  'POST /bbs/moderator/auditPost': asModerator(auditPost),
})
