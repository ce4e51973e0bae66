/*
 * Starts a new post from the page's address and the stored draft, keeps that draft up to date and
 * chooses the page to show after publishing. The form is filled and given a place during setup,
 * before the draft begins to be kept. The first board has to wait for the list of boards. From
 * then on, a different choice by the user removes the matching wishes from the address, so that a
 * reload follows the draft instead.
 */
import { watch } from 'vue'
import { appendForumPublishReturnContext, buildForumPublishReturnListUrl } from '@/app/links/publishReturn'
import { toast } from '@/app/toast'
import type { ForumBoard } from '@/areas/forum/boards/forumBoard'
import { findChannelForCategory } from '@/areas/forum/listings/channels'
import { defaultPublishBoard, findWantedBoard } from '@/areas/publish/boards/publishBoards'
import { readComposeEntry, startingForm } from '@/areas/publish/compose/composeEntry'
import type { ComposeMode } from '@/areas/publish/compose/composeMode'
import type { ComposeState } from '@/areas/publish/compose/useComposeState'
import { useNewPostEnds } from '@/areas/publish/compose/useNewPostEnds'
import { draftHasMeaningfulContent, shouldRefreshDraftLocation, toDraft } from '@/areas/publish/form/draft'
import { areaIdOf, defaultPlace, hasPlace } from '@/areas/publish/place/composePlace'
import { getDraftKey } from '@/areas/publish/stored'
import type { DiscoverSubmitOutcome } from '@/areas/publish/submitOutcome'
import channelTexts from '@/areas/publish/texts/publishing'
import { useDraft } from '@/areas/publish/useDraft'
import { useText } from '@/i18n/useText'
import { buildChannelRoute } from '@/links/discover'
import { postLink } from '@/links/forum'
import { forgetQuery, pageBelow, relaunch, usePage } from '@/platform/pages'
import { currentArea, currentRegion } from '@/stores/region'
import { useUserStore } from '@/stores/user'

const tChannel = useText(channelTexts)

export function useNewPost(state: ComposeState): ComposeMode {
  const { form, boards, places, selectBoard, syncSelectedLocationNamesFromLoadedAreas } = state
  const page = usePage()
  const ends = useNewPostEnds(state)
  const entry = readComposeEntry(page.query)
  const draft = useDraft(getDraftKey(useUserStore().id, entry), state.media)
  const { restored } = draft
  ends.follow(draft)

  Object.assign(form, startingForm(entry, restored))
  // An explicit place is left alone. Otherwise the current region and area step in when the form
  // has no area, or when the draft's location is due for a refresh.
  if (!form.place.explicit && (!areaIdOf(form.place) || shouldRefreshDraftLocation(restored, currentRegion()))) {
    form.place = defaultPlace(currentRegion(), currentArea())
    if (hasPlace(form.place)) void syncSelectedLocationNamesFromLoadedAreas()
  }
  // Passed as a function, so a save reads the boards and place lists that have loaded by then.
  draft.keep(() => toDraft(form, { boards: boards.data, lists: places.of(form.place), pickupHelp: !!entry.pickupHelp }))

  function chooseFirstBoard(all: ForumBoard[]): void {
    // For pickup help, a draft with real content outweighs the board in the address.
    const wanted = entry.pickupHelp && draftHasMeaningfulContent(restored) ? undefined : entry.board
    // The board already in the form wins if it is still listed, else the default one.
    if (!wanted) return selectBoard(all.find(({ id }) => id === form.boardId) ?? defaultPublishBoard(all))
    const found = findWantedBoard(all, wanted)
    // A wanted board that isn't found leaves the selection empty. The toast says so, and no other
    // board is put in its place.
    selectBoard(found, entry.listing)
    if (!found) void toast(tChannel('channelUnavailableToast'))
  }

  // Once the user has chosen otherwise, a reload must not bring back what the address asked for. A used-car entry stays
  // one: its draft has a key of its own.
  const choices = () => [form.boardId, form.intent, form.subcategory].join()
  const boardWishes = [
    'category_id',
    'category_name',
    'intent_code',
    ...(entry.cars ? [] : ['channel', 'sub_category_code']),
  ]
  let firstChoices: string | undefined
  watch(
    () => boards.data,
    (all = []) => {
      chooseFirstBoard(all)
      // Noted after the automatic choice, so the watch on the choices can tell it from the user's.
      // A later switch from board 7 to 8 changes the joined text and clears the wishes.
      firstChoices = choices()
    },
    { once: true },
  )
  watch(choices, (now) => now !== firstChoices && forgetQuery(page, boardWishes))
  watch(
    () => form.linkedGoods,
    () => forgetQuery(page, ['goods_info']),
  )

  // The order matters. A post awaiting its audit is not opened: it leads to its channel if there
  // is one. A published post with an id opens with the return context attached. What remains goes
  // to the list named in the address, and without one the page closes, or the discover page starts
  // if an audit is pending and nothing lies below.
  function leaveFor({ postId, pendingAudit }: DiscoverSubmitOutcome, board: ForumBoard): unknown {
    const channel = findChannelForCategory(board)
    const list = buildForumPublishReturnListUrl(page.query)
    if (pendingAudit && channel) return page.replace(buildChannelRoute(channel.code))
    if (!pendingAudit && postId) return page.replace(appendForumPublishReturnContext(postLink(postId), page.query))
    if (list) return relaunch(list)
    return pendingAudit && !pageBelow(page) ? relaunch('/pages/discover/index') : page.close()
  }

  return {
    status: { is: 'ready' },
    onItsWay: draft.onItsWay,
    handleCancel: () => ends.cancel(draft),
    saved: draft.clear,
    finish: (outcome, board) => ends.published(outcome, () => leaveFor(outcome, board)),
  }
}
