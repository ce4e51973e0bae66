// Scrolling to comments. A page that is opened with `commentId` or `comments=1` stays covered while it loads pages until
// its target is listed. The target is then held under the bar, whatever loads above it, until the reader takes over.

import { nextTick, onScopeDispose, reactive, ref, watch } from 'vue'
import { toast } from '@/app/toast'
import type { PostDetails } from '@/areas/forum/details/usePostDetails'
import texts from '@/areas/forum/texts/comments'
import { usePageTimer } from '@/composables/usePageTimer'
import { useText } from '@/i18n/useText'
import { type Id, textOf } from '@/lib/fields'
import { onPageHide, usePage } from '@/platform/pages'
import type { Comments } from './useComments'

const t = useText(texts)
/**
 * Milliseconds, like the two below. When they are over, the cover goes but the target stays, so
 * the search continues in view.
 */
const COVER_LIMIT = 3000
const RETRY_DELAY = 800
const FLASH_TIME = 2000
const GAP_UNDER_BAR = 12

/** Values of `data-anchor`. They are no element ids, as a post can be open twice. */
export const SECTION_ANCHOR = 'comment-section'
export const commentAnchor = (id: Id) => `comment-${id}`

export type CommentAnchors = ReturnType<typeof useCommentAnchors>

export function useCommentAnchors(details: PostDetails, { list }: Comments) {
  // The scroller is looked up anew at each use, as it may not be there yet during setup.
  const page = usePage()
  const [deadline, retry, flash] = [usePageTimer(), usePageTimer(), usePageTimer()]
  const commentId = textOf(page.query.commentId)
  /** The anchor that the page was opened for, until it is reached. */
  let target = commentId ? commentAnchor(commentId) : page.query.comments === '1' ? SECTION_ANCHOR : ''
  let activeCommentAnchor = ''
  let retried = false
  const commentEntryPending = ref(!!details.id && !!target)
  const flashFloorId = ref<Id>('')
  // Fires when content above the target grows or shrinks. Without `ResizeObserver`, the target is
  // put in place once and not held.
  const resizes = window.ResizeObserver ? new ResizeObserver(realignCommentAnchor) : undefined

  const elementOf = (anchor: string) => page.scroller?.querySelector(`[data-anchor="${CSS.escape(anchor)}"]`)

  /** Puts an element's top edge at `y` on the screen. */
  function scrollToPut(element: Element, y: number, smooth = false): void {
    // Positive when the element is too low. With its top at 500, `y` at 68 and the page scrolled
    // by 200, the distance is 432 and the new position 632.
    const distance = element.getBoundingClientRect().top - y
    // Less than a pixel is left alone, so fractions of a pixel don't set off a scroll at each
    // resize.
    if (Math.abs(distance) >= 1) page.scrollTo(Math.max(0, (page.scroller?.scrollTop ?? 0) + distance), { smooth })
  }

  function realignCommentAnchor(): void {
    const element = activeCommentAnchor && elementOf(activeCommentAnchor)
    // Measured each time, as the bar's height may change; without a bar the gap counts from the
    // top of the screen.
    const barBottom = page.scroller?.querySelector('.k-bar')?.getBoundingClientRect().bottom ?? 0
    if (element) scrollToPut(element, barBottom + GAP_UNDER_BAR)
  }

  function hold(anchor: string): void {
    activeCommentAnchor = anchor
    realignCommentAnchor()
    // The scroller's own size doesn't change when its content grows, so its children are watched
    // instead.
    for (const block of page.scroller?.children ?? []) resizes?.observe(block)
  }

  // Lifts the cover only. `target` is kept, so a post or page that comes later can still lead to
  // it.
  function finishForumCommentEntry(): void {
    commentEntryPending.value = false
    deadline.stop()
  }

  // Ends everything at once: the search, the holding, the waiting retry and the cover. A part left
  // running could pull the page away from the reader.
  function cancelCommentNavigation(): void {
    target = ''
    activeCommentAnchor = ''
    resizes?.disconnect()
    retry.stop()
    finishForumCommentEntry()
  }

  // Runs again after each change of the post or the list, and takes one step per run: wait, retry,
  // load another page, settle on the target or give up.
  function tryLocateTargetComment(): void {
    if (!target) return
    // The sections exist only once the post does. If it failed, the cover goes so that the reader
    // sees the failure.
    if (!details.post) return details.record.state === 'failed' ? finishForumCommentEntry() : undefined
    if (list.state === 'loading') return
    if (list.state === 'failed') {
      // Only the first failure is retried; after a second one, the deadline lifts the cover.
      if (!retried) retry.after(RETRY_DELAY, () => list.loadMore())
      retried = true
    } else if (target === SECTION_ANCHOR || list.rows.some(({ id }) => id === commentId)) {
      // `hold` comes before `target` is cleared: from then on the anchor lives in
      // `activeCommentAnchor`, and later runs stop at their first line.
      hold(target)
      target = ''
      finishForumCommentEntry()
    } else if (list.state === 'idle') void list.loadMore()
    else {
      cancelCommentNavigation()
      void toast(t('commentNotFound'))
    }
  }

  if (commentEntryPending.value) {
    deadline.after(COVER_LIMIT, finishForumCommentEntry)
    // With `flush: 'post'` the new rows are already in the document, so `elementOf` can find them.
    watch(() => [details.record.state, list.state, list.next], tryLocateTargetComment, { flush: 'post' })
  }

  const listening = new AbortController()
  // The listeners are on the window, so this leaves out events from other pages. The `target` here
  // is the event's and hides the outer one.
  function onReaderMoves({ target }: Event): void {
    if (target instanceof Node && page.scroller?.parentElement?.contains(target)) cancelCommentNavigation()
  }
  // `capture` hears the events even where a handler inside the page stops them. One signal removes
  // all three.
  for (const type of ['pointerdown', 'wheel', 'keydown'])
    addEventListener(type, onReaderMoves, { capture: true, passive: true, signal: listening.signal })
  onPageHide(cancelCommentNavigation)
  onScopeDispose(() => {
    listening.abort()
    cancelCommentNavigation()
  })

  return reactive({
    commentEntryPending,
    /** The id of the comment that lights up after a jump. */
    flashFloorId,
    // The section may have just been rendered or moved, hence the wait; the reader may have left
    // meanwhile, hence the check after it.
    async scrollToCommentSection(): Promise<void> {
      await nextTick()
      if (page.isVisible()) hold(SECTION_ANCHOR)
    },
    // Looks among the loaded rows only. Holding ends before the jump, or the next resize would
    // scroll back.
    jumpToFloor(floor: number): void {
      const comment = list.rows.find((row) => row.floor === floor)
      if (!comment) return void toast(t('floorNotFound'))
      cancelCommentNavigation()
      flashFloorId.value = comment.id
      flash.after(FLASH_TIME, () => {
        flashFloorId.value = ''
      })
      const element = elementOf(commentAnchor(comment.id))
      // Puts the comment's top at 30% of the screen's height: at 240 on a screen of 800.
      if (element) scrollToPut(element, innerHeight * 0.3, true)
    },
  })
}
