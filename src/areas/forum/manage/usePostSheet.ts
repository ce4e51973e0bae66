// The action sheet behind the "more" button of a post or comment.

import { Ban, Flag, Pencil, Trash2 } from '@lucide/vue'
import { blockSteps, getActionBlockLabel } from '@/areas/forum/blocking/blockSteps'
import type { ForumComment } from '@/areas/forum/comments/forumComment'
import type { Comments } from '@/areas/forum/comments/useComments'
import { isSelfUser } from '@/areas/forum/details/postRights'
import type { PostDetails } from '@/areas/forum/details/usePostDetails'
import { markForumPostListDirty } from '@/areas/forum/posts/useForumChanges'
import commentTexts from '@/areas/forum/texts/comments'
import postTexts from '@/areas/forum/texts/post'
import texts from '@/areas/forum/texts/postManage'
import { useAction } from '@/composables/useAction'
import { usePageTimer } from '@/composables/usePageTimer'
import { useText } from '@/i18n/useText'
import type { Id } from '@/lib/fields'
import { reportLink } from '@/links/forum'
import { editPostLink } from '@/links/publish'
import { type ActionSheetRequest, currentDialog, dismissDialog, showActionSheet } from '@/platform/dialogs'
import { onPageHide, openPage, pageBelow, relaunch, usePage } from '@/platform/pages'
import { ensureLoggedIn } from '@/session/signIn'
import { useUserStore } from '@/stores/user'
import { deleteOwnPost } from './api'
import { useListingStatus } from './useListingStatus'

/**
 * An entry is what the sheet draws plus `run`, which is called when the entry is chosen.
 */
type SheetEntry = ActionSheetRequest['actions'][number] & { run(): unknown }

const t = useText(texts)
const tComment = useText(commentTexts)
const tPost = useText(postTexts)

/** `goBack` leaves the page of an author who was just blocked. */
export function usePostSheet(details: PostDetails, comments: Comments, goBack: () => void) {
  const page = usePage()
  const user = useUserStore()
  const action = useAction()
  const timer = usePageTimer()
  const listingEntry = useListingStatus(details)

  /** Every entry needs a signed-in reader. */
  async function show(offered: (SheetEntry | false | undefined)[]): Promise<void> {
    // Callers list their entries with conditions in place, so those that don't apply arrive as
    // false or undefined. They must go before the sheet opens, since the answer is an index into
    // this filtered array.
    const actions = offered.filter((entry) => !!entry)
    const chosen = actions[await showActionSheet({ title: tPost('moreActions'), actions })]
    // The reader may have left while the sheet was open, so the page must still be on top. An
    // index that matches no entry runs nothing, and sign-in is checked last, only once something
    // was chosen.
    if (chosen && page.isTop() && ensureLoggedIn()) chosen.run()
  }

  const onDeleteOwnPostTap = () =>
    action.run({
      key: 'delete',
      confirm: {
        title: t('deleteConfirmTitle'),
        text: t('deleteOwnPostConfirmDesc'),
        confirm: t('delete'),
        danger: true,
      },
      call: () => deleteOwnPost(details.id),
      sync: markForumPostListDirty,
      success: t('deleted'),
      failure: t('deleteFailed'),
      // A post opened directly has no page below to return to, so the app starts over at the index
      // instead of closing its only page.
      done: () => timer.after(400, () => (pageBelow(page) ? page.close() : relaunch('/pages/index'))),
    })

  // Updates the person's comments on this page in any case, but the post itself only if they wrote
  // it. Blocking the author then leaves the page; unblocking, or blocking somebody who only
  // commented, stays on it.
  function applyBlockStateToTarget(userId: Id, blocked: boolean): void {
    comments.updateBlockStateAcrossComments(userId, blocked)
    if (details.post?.authorId !== userId) return
    details.update({ isBlockedByMe: blocked })
    // The delay lets the new state show before the page goes.
    if (blocked) timer.after(350, goBack)
  }

  // Gives false without a user id and for the reader's own content, which `show` then filters out.
  // The colour of danger marks blocking only, not unblocking.
  const blockEntry = (userId: Id, name: string, isBlocked: boolean): SheetEntry | false =>
    !!userId &&
    !isSelfUser(user, userId) && {
      name: getActionBlockLabel(isBlocked),
      icon: Ban,
      danger: !isBlocked,
      // The steps from `blockSteps` are spread first, so the `done` given here is the one that
      // counts.
      run: () =>
        action.run({
          ...blockSteps(userId, name || tPost('fallbackUser'), isBlocked),
          // `blocked` comes from the finished action, not from the `isBlocked` that the entry was
          // built with.
          done: (blocked) => applyBlockStateToTarget(userId, blocked),
        }),
    }

  const reportEntry = (target: 'post' | 'comment', id: Id): SheetEntry => ({
    name: tPost('report'),
    icon: Flag,
    danger: true,
    run: () => openPage(reportLink(target, id)),
  })

  // The entries are put together at each tap, so they follow the post's present rights, block
  // state and listing status. Nothing opens before the post has loaded.
  function openPostActions(): void {
    const { post, rights } = details
    if (!post) return
    void show([
      listingEntry(post),
      rights.canEditPost && { name: t('editPost'), icon: Pencil, run: () => openPage(editPostLink(post.id)) },
      rights.isPostOwner && { name: t('delete'), icon: Trash2, danger: true, run: onDeleteOwnPostTap },
      blockEntry(post.authorId, post.username, post.isBlockedByMe),
      reportEntry('post', post.id),
    ])
  }

  // Deleting is left to the comment list, which owns its rows; blocking and reporting use the same
  // entries as a post.
  function openCommentActions(comment: ForumComment): void {
    const remove = () => comments.onDeleteOwnCommentTap(comment)
    void show([
      comments.canDeleteOwnComment(comment) && {
        name: tComment('deleteComment'),
        icon: Trash2,
        danger: true,
        run: remove,
      },
      blockEntry(comment.authorId, comment.username, comment.isBlockedByMe),
      reportEntry('comment', comment.id),
    ])
  }

  // Closes only a sheet of actions when the page hides. A dialog of another kind, such as a
  // question, stays open.
  onPageHide(() => currentDialog()?.kind === 'actions' && dismissDialog())
  return { openPostActions, openCommentActions }
}
