/*
 * Loads a post's comments page by page and carries out what a reader does to them. Each load
 * passes through the fetcher given to `usePagedList`, which reads the filter and order of that
 * moment, drops overtaken answers and hands the total on to the post. Loading starts with the page
 * and does not wait for the post, whose arrival then settles whether it is a secret-talk one and
 * retries a failed load. Likes, deletions and blocks change the loaded rows in place, so the
 * reader keeps their position.
 */
import { computed, reactive, ref, watch } from 'vue'
import { tellLoadFailure } from '@/app/http/results'
import { toast } from '@/app/toast'
import type { PostDetails } from '@/areas/forum/details/usePostDetails'
import { markForumPostListDirty } from '@/areas/forum/posts/useForumChanges'
import texts from '@/areas/forum/texts/comments'
import postTexts from '@/areas/forum/texts/post'
import { useAction } from '@/composables/useAction'
import { useLatestRequest } from '@/composables/useLatestRequest'
import { usePagedList } from '@/composables/usePagedList'
import { useText } from '@/i18n/useText'
import { type Id, idOf } from '@/lib/fields'
import { movedCount } from '@/lib/movedCount'
import { onPageLoad, onPageShow } from '@/platform/pages'
import { ensureLoggedIn } from '@/session/signIn'
import { useUserStore } from '@/stores/user'
import { type CommentOrder, deleteComment, fetchComments, toggleCommentLike } from './api'
import { canDeleteComment, type ForumComment, removeComment } from './forumComment'

const t = useText(texts)
const tPost = useText(postTexts)
const COMMENT_LIMIT = 10

export type Comments = ReturnType<typeof useComments>

/** The comments of a post's page. They are requested beside the post. */
export function useComments(details: PostDetails, { countFloors = true } = {}) {
  const user = useUserStore()
  const likes = useAction()
  const deletion = useAction()
  const latest = useLatestRequest()
  const onlyLz = ref(false)
  const commentOrder = ref<CommentOrder>('time_desc')
  const commentTotalPages = ref(1)
  // Resolves at once if the post is there, else at its first change. It does not reject: while no
  // post comes, whatever waits for it stays pending.
  const postArrived = new Promise<void>((resolve) => {
    if (details.post) resolve()
    else
      watch(
        () => details.post,
        () => resolve(),
        { once: true },
      )
  })

  const list = usePagedList<ForumComment>(async (page) => {
    // Taken before the request, so that a later start makes this one stale.
    const isStale = latest.start()
    const result = await fetchComments(
      { postId: details.id, page, limit: COMMENT_LIMIT, onlyLz: onlyLz.value, order: commentOrder.value, countFloors },
      postArrived.then(() => !!details.post?.isNaisho),
    )
    // A stale answer must not touch the page count or the post's total, nor report its failure.
    if (isStale()) return result
    if (!result.ok) {
      // Without its post the page shows one failure, and no comments.
      if (details.post) tellLoadFailure(result, t('commentsLoadFailedTap'))
      return result
    }
    const { rows, total, pageCount } = result.data
    commentTotalPages.value = pageCount
    // With the filter on, the total counts only part of the comments: 3 of 35 must not become the
    // post's count.
    if (total !== undefined && !onlyLz.value) details.setCommentTotal(total)
    // Single fields of a row are written later, such as `isBestAnswer`, so each row is made
    // reactive.
    return { ...result, data: { ...result.data, rows: rows.map((row) => reactive(row)) } }
  })

  /** The page that was loaded last; during a jump, the one that is coming. */
  const commentPage = computed(() => Math.min(commentTotalPages.value, list.next - (list.rows.length ? 1 : 0)))

  function retryIfFailed(): void {
    if (list.state === 'failed') void list.loadMore()
  }
  onPageLoad(() => details.id && list.restart())
  // The first show is left out, as the page's load has just made the request.
  onPageShow((first) => first || retryIfFailed())
  // A failure that came before the post was not told, so it gets another try here.
  void postArrived.then(retryIfFailed)

  // The old rows belong to another filter or order and go at once, unlike in `reload`. The callers
  // change the setting first, because the fetcher reads it.
  function startOver(): void {
    list.clear()
    commentTotalPages.value = 1
    void list.restart()
  }

  function likeComment({ id, liked: before }: ForumComment): void {
    if (!ensureLoggedIn()) return
    void likes.run({
      key: id,
      call: () => toggleCommentLike(id),
      failure: tPost('likeFailed'),
      // If the server does not name the new state, it is the opposite of the one tapped.
      done(liked = !before) {
        // The list may have changed during the request, so the row is looked up again and its
        // count moves from its present state. A row that is gone is skipped.
        const listed = list.rows.find((row) => row.id === id)
        if (listed) list.update(id, { liked, likes: movedCount(listed.likes, listed.liked, liked) })
      },
    })
  }

  // No comment can be deleted while another deletion is running.
  const canDeleteOwnComment = (comment: ForumComment) => !deletion.busy() && canDeleteComment(comment, idOf(user.id))

  /** Asks first. */
  async function onDeleteOwnCommentTap(comment: ForumComment): Promise<void> {
    if (!canDeleteOwnComment(comment) || !ensureLoggedIn()) return
    await deletion.run({
      key: comment.id,
      confirm: {
        title: t('deleteCommentConfirmTitle'),
        text: t('deleteCommentConfirmDesc'),
        confirm: t('deleteComment'),
        danger: true,
      },
      call: () => deleteComment(comment.id),
      sync: () => markForumPostListDirty(),
      success: t('deleteCommentSuccess'),
      done(left) {
        removeComment(list, comment.id)
        // Without a number from the server, one is taken off the known count, never below 0: 9
        // becomes 8.
        details.setCommentTotal(left ?? Math.max(0, (details.post?.comments ?? 1) - 1))
      },
      failed: ({ told }) => told || toast(t('deleteCommentFailed')),
    })
  }

  return reactive({
    list,
    onlyLz,
    commentOrder,
    commentPage,
    commentTotalPages,
    /** From page 1; the rows stay until it is there. */
    reload: list.restart,
    toggleOnlyLz(): void {
      onlyLz.value = !onlyLz.value
      startOver()
    },
    toggleCommentOrder(): void {
      commentOrder.value = commentOrder.value === 'time_desc' ? 'time_asc' : 'time_desc'
      startOver()
    },
    /** That page takes the list's place, and scrolling goes on from there. */
    async goToCommentPage(page: number): Promise<void> {
      // With no rows, `commentPage` equals `next`: a jump to page 3 of 4 shows 3 at once, and
      // still 3 when `next` is 4 and rows are there.
      list.restore({ rows: [], more: true, next: page })
      await list.loadMore()
    },
    likeComment,
    canDeleteOwnComment,
    onDeleteOwnCommentTap,
    // Blocking removes the member's rows. Unblocking only clears the flag on rows still listed;
    // removed ones return with a new load.
    updateBlockStateAcrossComments(userId: Id, blocked: boolean): void {
      if (blocked) list.rows = list.rows.filter(({ authorId }) => authorId !== userId)
      else for (const row of list.rows) if (row.authorId === userId) row.isBlockedByMe = false
    },
    // Every loaded row is set, so an earlier best answer loses its mark.
    markBestAnswer(id: Id): void {
      for (const row of list.rows) row.isBestAnswer = row.id === id
    },
  })
}
