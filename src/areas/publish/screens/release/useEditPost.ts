/*
 * Loads an existing post into the compose form and guards the changes made to it. The post and the
 * boards arrive separately, and a watch joins them once both are there. The snapshot taken at that
 * point marks the form as ready and is the base that later edits are compared with. Edits are also
 * copied to the unsent input, from which a page that is mounted anew lays them over the loaded
 * post.
 */
import { computed, ref, watch } from 'vue'
import { toast } from '@/app/toast'
import { forumPostUpdated } from '@/areas/forum/details/forumPostUpdated'
import { findChannelForCategory } from '@/areas/forum/listings/channels'
import { draftVideos } from '@/areas/forum/posts/forumMedia'
import { loadEditPost } from '@/areas/publish/api'
import { askToDiscardChanges } from '@/areas/publish/cancelDialogs'
import type { ComposeMode } from '@/areas/publish/compose/composeMode'
import type { ComposeState } from '@/areas/publish/compose/useComposeState'
import type { ComposeForm } from '@/areas/publish/form/composeForm'
import { getEditFormSnapshot } from '@/areas/publish/form/editedPost'
import { hasPlace } from '@/areas/publish/place/composePlace'
import texts from '@/areas/publish/texts/compose'
import { tellLostMedia } from '@/areas/publish/useDraft'
import { usePageTimer } from '@/composables/usePageTimer'
import { useRecord } from '@/composables/useRecord'
import { useUnsentInput } from '@/composables/useUnsentInput'
import { useText } from '@/i18n/useText'
import type { Id } from '@/lib/fields'
import { postLink } from '@/links/forum'
import { onBackKey, pageBelow, usePage } from '@/platform/pages'

const t = useText(texts)

export function useEditPost(id: Id, state: ComposeState): ComposeMode {
  const { form, boards, media } = state
  const page = usePage()
  const timer = usePageTimer()
  const post = useRecord(() => loadEditPost(id))
  const unsent = useUnsentInput({ changed: undefined as ComposeForm | undefined, unsentMedia: 0 })
  // Taken out now, because the watch on the form overwrites `unsent.changed` later.
  const { changed } = unsent
  tellLostMedia(unsent.unsentMedia)
  // Reset once told, so the next mount doesn't report the same files again.
  unsent.unsentMedia = 0
  /** Empty until the post is in the form. */
  const editInitialSnapshot = ref('')

  // Runs when either part arrives and waits for the other. Once there is a snapshot it no longer
  // fills the form, so a later load can't overwrite the user's edits.
  watch([() => post.data, () => boards.data], ([loaded, all]) => {
    const board = all?.find(({ id }) => id === loaded?.form.boardId)
    if (loaded?.editable === false) return timer.after(500, page.close)
    if (!loaded || !board || editInitialSnapshot.value) return
    // Its amounts were given for this channel, so they stay.
    Object.assign(form, loaded.form, { channelCode: findChannelForCategory(board)?.code ?? '' })
    state.selectBoard(board)
    // Taken after the board is selected and before earlier edits are laid over. The other way
    // round, restored edits would count as the original and leaving would not ask.
    editInitialSnapshot.value = getEditFormSnapshot(form)
    Object.assign(form, changed)
    if (hasPlace(form.place)) void state.syncSelectedLocationNamesFromLoadedAreas()
  })
  watch(
    () => post.data?.editable === false,
    () => toast(t('editPostForbidden')),
  )

  const status = computed((): ComposeMode['status'] => {
    if (editInitialSnapshot.value) return { is: 'ready' }
    if (post.data?.editable === false) return { is: 'blocked', text: t('editPostForbidden') }
    // Both parts are loaded but there is no snapshot: the post's board isn't among the boards.
    if (post.data && boards.data) return { is: 'blocked', text: t('boardUnavailable') }
    // Not empty here, as the case with both loaded has returned above. A retry requests just what
    // is missing: if the post came and the boards failed, only the boards.
    const missing = [post, boards].filter(({ data }) => !data)
    if (missing.some(({ state }) => state === 'idle' || state === 'loading')) return { is: 'loading' }
    const retry = () => Promise.all(missing.map((record) => record.load()))
    return { is: 'blocked', text: missing[0].problem || t('editPostLoadFailed'), retry }
  })

  // A running upload counts as a change even when the snapshots are equal. After a successful
  // submit nothing does, so the page closes without a question.
  const isDirty = () =>
    !!editInitialSnapshot.value &&
    !state.submitSucceeded.value &&
    (getEditFormSnapshot(form) !== editInitialSnapshot.value || media.uploadingCount > 0)
  watch([form, () => media.unsentCount], () => {
    if (!editInitialSnapshot.value) return
    // Edits that have been undone clear the copy. Videos without a finished upload are left out of
    // it, and the count below lets the next mount tell of them.
    unsent.changed = isDirty() ? { ...form, videos: draftVideos(form.videos) } : undefined
    unsent.unsentMedia = media.unsentCount
  })
  async function mayLeave(): Promise<boolean> {
    if (!isDirty()) return true
    // What is being saved can't be discarded any more.
    if (state.action.busy()) void toast(t('submitting'))
    return !state.action.busy() && askToDiscardChanges()
  }

  async function handleCancel(): Promise<void> {
    if (await mayLeave()) page.close()
  }

  // The key needs its answer at once, but the question takes time. True holds the page, and
  // handleCancel closes it if the user agrees.
  onBackKey(() => {
    if (!isDirty()) return false
    void handleCancel()
    return true
  })

  return {
    get status() {
      return status.value
    },
    handleCancel,
    mayLeave,
    saved: () => forumPostUpdated.send(page, { post_id: id }),
    finish() {
      void toast(t('editPostSuccess'), { icon: 'success' })
      // The delay leaves the toast visible for a moment. With no page below, the post itself takes
      // this page's place.
      timer.after(500, () => (pageBelow(page) ? page.close() : page.replace(postLink(id))))
    },
  }
}
