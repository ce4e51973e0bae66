/*
 * Connects the short form with its stored draft, the boards and the page's address, and returns
 * the mode that saves, cancels or finishes the post. The draft fills the form during setup, and
 * the starting board follows when the boards arrive. The `changed` flag ties the rest together: it
 * lets the draft be written, and it decides whether cancelling may clear it.
 */
import { ref, watch } from 'vue'
import type { ForumBoard } from '@/areas/forum/boards/forumBoard'
import { readComposeEntry } from '@/areas/publish/compose/composeEntry'
import type { ComposeMode } from '@/areas/publish/compose/composeMode'
import type { ComposeState } from '@/areas/publish/compose/useComposeState'
import { useNewPostEnds } from '@/areas/publish/compose/useNewPostEnds'
import { videoKeyOf } from '@/areas/publish/media/useComposeMedia'
import { getDraftKey, storedNaishoAlias } from '@/areas/publish/stored'
import { useDraft } from '@/areas/publish/useDraft'
import { pageLink } from '@/lib/pageLink'
import { forgetQuery, usePage } from '@/platform/pages'
import { useUserStore } from '@/stores/user'
import { formOfShortDraft, startingBoard, storedBoardIndex, toShortDraft } from './shortDraft'

/** The stored draft may hold more than this form shows, so it stays untouched until the user changes something. */
export function useShortPost(state: ComposeState) {
  const { form, boards, places } = state
  const page = usePage()
  const ends = useNewPostEnds(state)
  const entry = readComposeEntry(page.query)
  const draft = useDraft(getDraftKey(useUserStore().id, {}), state.media)
  const { restored } = draft
  ends.follow(draft)
  const changed = ref(false)

  // Goods from the address come last and so replace those of the draft. Without any, Object.assign
  // skips the falsy argument.
  Object.assign(form, formOfShortDraft(restored), entry.goods && { linkedGoods: entry.goods })
  watch(
    () => boards.data,
    (all = []) => {
      form.boardId = startingBoard(all, restored, entry.board)?.id ?? ''
    },
    { once: true },
  )

  // Until the boards have loaded, the position from the restored draft stands in. Afterwards a
  // board that isn't in the list gives -1, which `??` lets through.
  const selectedIndex = () => boards.data?.findIndex(({ id }) => id === form.boardId) ?? storedBoardIndex(restored)
  draft.keep(
    () => toShortDraft(form, selectedIndex(), places.of(form.place)),
    () => changed.value || state.media.unsentCount > 0,
  )

  function selectBoard({ id }: ForumBoard): void {
    form.boardId = id
    // Set by hand, because the watch below blanks the board's id and would miss this choice.
    changed.value = true
    forgetQuery(page, ['category_id', 'category_name'])
  }

  // The first board, the name last used there and a video's progress are not the user's doing.
  const name = () => form.displayNameOverride ?? storedNaishoAlias.read()
  // Comparing text means that only a different content counts. One change is enough, as nothing
  // here sets the flag back to false.
  watch(
    () => JSON.stringify({ ...form, boardId: '', displayNameOverride: name(), videos: form.videos.map(videoKeyOf) }),
    () => {
      changed.value = true
    },
    { once: true },
  )
  watch(
    () => form.linkedGoods,
    () => forgetQuery(page, ['goods_info']),
  )

  const mode: ComposeMode = {
    status: { is: 'ready' },
    onItsWay: draft.onItsWay,
    // A draft that was merely looked at survives the cancel, unless the callback is told that the
    // user was asked.
    handleCancel: () => ends.cancel(draft, (asked) => (asked || changed.value) && draft.clear()),
    saved: draft.clear,
    finish: (outcome) =>
      ends.published(outcome, () =>
        outcome.postId ? page.replace(pageLink('/pages/forum/postDetails', { post_id: outcome.postId })) : page.close(),
      ),
  }
  return { mode, selectBoard }
}
