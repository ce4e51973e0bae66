/*
 * Lists, adds, likes and deletes comments on posts, and finds users to mention. Submitting runs
 * through every check first and only then completes the lottery task, stores the comment, gives
 * points and sends notices, so a refusal leaves no trace. Deleting takes the points back. Comments
 * live in the world's shared list, and likes are kept as relations beside a counter on the
 * comment.
 */
import { listOf } from '../../../src/lib/fields'
import { nowInSeconds } from '../../../src/lib/nowInSeconds'
import { users } from '../../data/account/users'
import { refuseRestricted } from '../../data/admin/restrictions'
import { completeTask } from '../../data/campaign/lottery'
import { addComment, comments, commentsOf, removeComment, type SampleComment } from '../../data/forum/comments'
import type { SamplePost } from '../../data/forum/posts'
import { missingComment } from '../../data/forum/refusals'
import { turn } from '../../data/forum/relations'
import { requirePost } from '../../data/forum/rights'
import { listedCommentRow, personRow } from '../../data/forum/rows'
import { notify } from '../../data/notice/notices'
import { changeScore } from '../../data/user/points'
import { number, page, Refusal, routes, say, signedIn, text } from '../../routes'
import type { World } from '../../world'

const REPEAT_WAIT = 60
const POINTS = 2

const locked = say('この投稿はロックされています', 'This post is locked', '该帖子已锁定')
const badContent = say('コメントの内容が正しくありません', 'This comment is empty or too long', '评论内容不正确')
const notYours = say('自分のコメントだけ削除できます', 'You can only delete your own comments', '只能删除自己的评论')

/**
 * The list passed in sets the scope: a reply must find its target within the same post, while
 * liking and deleting search all comments.
 */
function requireComment(among: SampleComment[], id: unknown): SampleComment {
  const comment = among.find((one) => one.id === number(id))
  if (!comment) throw new Refusal(missingComment)
  return comment
}

/**
 * Compares only with the same user's latest comment of equal text, on whatever post it stands.
 */
function refuseRepeat(world: World, userId: number, content: string): void {
  const last = comments(world)
    .filter((one) => one.userId === userId && one.content === content)
    .at(-1)
  // With a comment made at second 1000 and a repeat at 1020, 1000 + 60 - 1020 leaves 40 seconds to
  // wait. After exactly 60 the repeat passes. Comments with pictures alone have no text and are
  // exempt.
  const wait = content && last ? last.createtime + REPEAT_WAIT - nowInSeconds() : 0
  if (wait > 0)
    throw new Refusal('Duplicate content', {
      data: { anti_spam: true, reason: 'duplicate_comment', retry_after: wait },
    })
}

/** The filter must not tie an anonymous author to their account. */
const byAuthor = (post: SamplePost) => (comment: SampleComment) =>
  comment.userId === post.userId && !!comment.alias === !!post.alias

export default routes({
  'GET /bbs/comment/list': (call) => {
    const { world, user, body } = call
    const post = requirePost(call)
    // Kept whole beside the filtered list, because each row is built with the full thread even
    // when only the author's comments are shown.
    const all = commentsOf(world, post.id)
    const shown = number(body.only_lz) ? all.filter(byAuthor(post)) : all
    // Any order other than time_asc gives the reverse. The copy matters, since reverse() would
    // otherwise turn the source list itself around.
    const result = page(body.order === 'time_asc' ? shown : [...shown].reverse(), body)
    return { ...result, data: result.data.map((comment) => listedCommentRow(world, comment, user, all)) }
  },

  'POST /bbs/comment/submit': signedIn((call) => {
    const { world, user, body } = call
    const post = requirePost(call)
    if (post.locked) throw new Refusal(locked)
    refuseRestricted(world, user, post.board)
    const content = text(body.content).trim()
    const images = listOf(body.images).map(text)
    // Text or a picture is enough, but not neither; one picture and 600 characters are the most.
    if ((!content && !images.length) || content.length > 600 || images.length > 1) throw new Refusal(badContent)
    const thread = commentsOf(world, post.id)
    // The target is the comment being answered, while reply_comment_id alone becomes the threadId.
    // Without a separate target, the two are the same.
    const target = number(body.reply_target_comment_id) || number(body.reply_comment_id)
    const answered = target ? requireComment(thread, target) : undefined
    refuseRepeat(world, user.id, content)

    // An alias counts only on the board with the code "secret"; elsewhere the name sent is
    // ignored.
    const alias = post.board.code === 'secret' ? text(body.display_name_override).trim() : ''
    completeTask(world, user, 'comment')
    const comment = addComment(world, {
      postId: post.id,
      userId: user.id,
      content,
      images,
      alias,
      threadId: number(body.reply_comment_id),
      answers: answered?.id,
    })
    changeScore(world, user, POINTS, `[comment_submit] 发表评论 comment_id=${comment.id}`)
    const about = { from: user.id, alias, postId: post.id, commentId: comment.id, quote: content }
    // The set merges the post's author and the answered one when they are the same person, who
    // then gets one notice. A comment that answers nobody falls back to the post's author.
    for (const to of new Set([post.userId, answered?.userId ?? post.userId]))
      notify(world, { ...about, modules: 'bbs_comment', to })
    for (const to of listOf(body.mention_user_ids)) notify(world, { ...about, modules: 'bbs_mention', to: number(to) })
    return { id: comment.id }
  }),

  'POST /bbs/comment/like': signedIn(({ world, user, body }) => {
    const comment = requireComment(comments(world), body.comment_id)
    const { id, postId, userId, content } = comment
    // Each call flips the like. The counter follows the result, and only switching it on sends a
    // notice.
    const on = turn(world, 'commentLikes', user.id, id)
    comment.likes += on ? 1 : -1
    if (on)
      notify(world, { modules: 'bbs_comment_like', to: userId, from: user.id, postId, commentId: id, quote: content })
    return { is_like: on ? 1 : 0, likes: comment.likes }
  }),

  'POST /bbs/comment/deleteOwn': signedIn(({ world, user, body }) => {
    const comment = requireComment(comments(world), body.comment_id)
    if (comment.userId !== user.id) throw new Refusal(notYours)
    removeComment(world, comment)
    // Takes back at most what the user still has: with 1 point left, 1 is taken, not 2, so the
    // score does not go below zero.
    changeScore(world, user, -Math.min(POINTS, user.score), '[comment_submit_reversal] 删除评论')
    return { comments: commentsOf(world, comment.postId).length }
  }),

  'GET /bbs/common/searchUser': ({ world, body }) => {
    // An empty keyword finds nobody; without that test it would match every user, as any text
    // includes the empty string.
    const keyword = text(body.keyword).trim().toLowerCase()
    return users(world)
      .filter(({ nickname, username }) => keyword && `${nickname} ${username}`.toLowerCase().includes(keyword))
      .slice(0, 10)
      .map(personRow)
  },
})
