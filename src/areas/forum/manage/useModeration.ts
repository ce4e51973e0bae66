/*
 * Carries a moderator's choice from the sheet to the server and back to the open page. The confirm
 * functions build an action with `moderatorActions`; `run` sends it, marks lists as outdated where
 * needed and applies its changes to the post. `activeModal` says which sheet is open, and the
 * action's `verb` and `success` name the texts, so a new action needs matching keys.
 */
import { reactive, ref } from 'vue'
import type { AskOptions } from '@/app/dialogs'
import { toast } from '@/app/toast'
import { loadTopPostForTicker, pinnedPost } from '@/areas/forum/boards/forumFrame'
import type { PostDetails } from '@/areas/forum/details/usePostDetails'
import { markForumPostListDirty } from '@/areas/forum/posts/useForumChanges'
import texts from '@/areas/forum/texts/postManage'
import { useAction } from '@/composables/useAction'
import { usePageTimer } from '@/composables/usePageTimer'
import { useText } from '@/i18n/useText'
import { onPageHide, usePage } from '@/platform/pages'
import { moderatePost } from './api'
import { type ModeratorAction, type MoveTarget, moderatorActions } from './moderatorActions'

const t = useText(texts)

/** A moderator's tools for a post, drawn by `ManageSheets`. A failed action leaves its sheet open for another try. */
export function useModeration(details: PostDetails) {
  const page = usePage()
  const action = useAction()
  const timer = usePageTimer()
  const activeModal = ref<'manage' | 'move' | 'rename'>()

  function openModal(name?: typeof activeModal.value): void {
    activeModal.value = name
  }
  // Opening without a name sets `activeModal` to undefined, which means that no sheet is open.
  const closeModal = () => openModal()

  const run = (chosen: ModeratorAction, confirm?: AskOptions) =>
    action.run({
      confirm,
      call: () => moderatePost(details.id, chosen),
      sync() {
        // Lists show everything but the lock.
        if (chosen.call !== 'setLock') markForumPostListDirty()
        // The ticker shows the pinned post, so it reloads after pinning or unpinning, and after
        // any change to the post it holds now, such as a new title.
        if (chosen.call === 'setTop' || pinnedPost.value?.id === details.id) void loadTopPostForTicker()
      },
      success: t(chosen.success),
      failure: t(`${chosen.verb}Failed`),
      done() {
        details.update(chosen.changes)
        closeModal()
        // Whether it is a listing depends on its board.
        if (chosen.call === 'moveCategory') void details.loadPostDetail()
        // A deleted post has nothing left to show, so its page closes, after a short delay.
        if (chosen.call === 'delete') timer.after(400, page.close)
      },
    })

  function confirmManageAction(name: 'pin' | 'delete' | 'lock' | 'featured'): void {
    if (!details.post) return
    // The action is built from the post as it is at the tap, which settles the direction: a pinned
    // post gives `is_top` 0 and the wording of "unpin".
    const chosen = moderatorActions[name](details.post)
    const { verb } = chosen
    const question = { title: t(`${verb}ConfirmTitle`), text: t(`${verb}ConfirmDesc`) }
    void run(chosen, { ...question, confirm: t(verb), danger: name === 'delete' })
  }

  // A missing board and the post's present board are answered with a toast, and nothing is sent.
  function confirmMove(board: MoveTarget): void {
    if (!board.id) void toast(t('targetBoardRequired'))
    else if (board.id === details.post?.categoryId) void toast(t('alreadyInBoard'))
    else void run(moderatorActions.move(board))
  }

  function confirmRename(title: string): void {
    // A title of blanks only is ignored without a message; any other is sent trimmed.
    if (title.trim()) void run(moderatorActions.rename(title.trim()))
  }

  // A title that is being typed outlasts a look into another app.
  onPageHide(() => activeModal.value === 'rename' || closeModal())
  return reactive({
    activeModal,
    busy: action.busy,
    openModal,
    closeModal,
    confirmManageAction,
    confirmMove,
    confirmRename,
  })
}

export type Moderation = ReturnType<typeof useModeration>
