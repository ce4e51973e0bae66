import { computed, reactive, ref, toRef, watch } from 'vue'
import type { Result } from '@/app/http/results'
import type { ForumBoard } from '@/areas/forum/boards/forumBoard'
import { findChannelForCategory } from '@/areas/forum/listings/channels'
import { isNaishoCategory } from '@/areas/publish/boards/publishBoards'
import { emptyForm, isNewPostDirty } from '@/areas/publish/form/composeForm'
import { listingFieldsOfPost, normalizeDiscoverFieldsForBoard } from '@/areas/publish/listing/listingFields'
import { useComposeMedia, videoKeyOf } from '@/areas/publish/media/useComposeMedia'
import { type PlaceLevels, usePlaceLists } from '@/areas/publish/place/usePlaceLists'
import { storedNaishoAlias } from '@/areas/publish/stored'
import { useAction } from '@/composables/useAction'
import { useRecord } from '@/composables/useRecord'

/** The form and what it is filled from, for a new post and for an edited one. */
export function useComposeState(
  fetchBoards: () => Promise<Result<ForumBoard[]>>,
  { placeLevels }: { placeLevels?: PlaceLevels } = {},
) {
  const form = reactive(emptyForm())
  const boards = useRecord(fetchBoards)
  const board = computed(() => boards.data?.find(({ id }) => id === form.boardId))
  const places = usePlaceLists(placeLevels)
  const action = useAction()
  /** The server has the post; the page only waits to leave. */
  const submitSucceeded = ref(false)
  const submitting = computed(() => action.busy() || submitSucceeded.value)
  const media = useComposeMedia({
    images: toRef(form, 'images'),
    videos: toRef(form, 'videos'),
    locked: () => submitting.value,
  })

  /** Without what changes with the board or by itself. */
  function written(): string {
    const others = { ...listingFieldsOfPost({}), boardId: '', displayNameOverride: '', place: '' }
    return JSON.stringify([{ ...form, ...others, videos: form.videos.map(videoKeyOf) }, media.unsentCount])
  }
  let writtenBefore = ''

  /** The field starts with the name last used. Whoever has only looked at that board has begun nothing under it. */
  function offerLastName(): void {
    const lastName = storedNaishoAlias.read()
    if (isNaishoCategory(board.value)) {
      if (form.displayNameOverride !== undefined) return
      writtenBefore = written()
      form.displayNameOverride = lastName
    } else if (board.value && form.displayNameOverride === lastName)
      if (!isNewPostDirty(form) || written() === writtenBefore) form.displayNameOverride = undefined
  }
  watch(board, offerLastName, { flush: 'sync' })

  function selectBoard(chosen: ForumBoard | undefined, wished?: { intent?: string; subcategory?: string }): void {
    form.boardId = chosen?.id ?? ''
    normalizeDiscoverFieldsForBoard(form, findChannelForCategory(chosen), wished)
  }

  const syncSelectedLocationNamesFromLoadedAreas = () => places.match(toRef(form, 'place'))

  return {
    form,
    boards,
    board,
    places,
    media,
    action,
    submitSucceeded,
    submitting,
    selectBoard,
    syncSelectedLocationNamesFromLoadedAreas,
  }
}

export type ComposeState = ReturnType<typeof useComposeState>
