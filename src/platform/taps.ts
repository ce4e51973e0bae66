// One tap does one thing. People tap twice, and tap where a button was a moment ago: what has come to lie under the
// finger since then is not what they mean. Taps elsewhere, and on a control that has stayed, count at once, but for rows
// that have just moved. So rows that can go need keys of their own: without them the next row takes over the button.

/** A wheel counts as one: it turns by itself to what was tapped, and is tapped on. */
const CONTROL = '.van-picker-column, button, a, label, input, textarea, select'
/** It scrolls to what was tapped, or closes up where something was removed, and users go on there. */
const ROW = '.k-tabs, .k-scroll, .k-tiles'
/** Two taps within so many pixels are meant for one place. */
const NEAR = 24
/** The second tap of a double tap or click comes within so many milliseconds, */
const DOUBLE = 300
/** and that of a user who thinks the first was lost; a page that opens keeps them in doubt for longer. */
const AGAIN = 700
const AGAIN_ON_NEXT_PAGE = 900
/** A finger that was on its way when rows moved arrives within so many. */
const AIM = 250

type Point = Pick<Touch, 'clientX' | 'clientY'>

let last:
  | (Point & { timeStamp: number; control?: Element; page?: HTMLElement | null; row?: Element | null })
  | undefined
let moved: { rows: readonly Element[]; at: number } | undefined

/** What lies in these rows of a list has just changed its place. A button that has just come is a row by itself. */
export function noteMovedRows(rows: readonly Element[]): void {
  const at = performance.now()
  const movedBefore = moved && at - moved.at <= AIM ? moved.rows : []
  moved = { rows: [...movedBefore, ...rows], at }
}

const hasJustMoved = (control: Element | undefined, { timeStamp }: Event): boolean =>
  !!moved && !!control && timeStamp - moved.at <= AIM && moved.rows.some((row) => row.contains(control))

function controlAt({ clientX, clientY }: Point): Element | undefined {
  const element = document.elementFromPoint(clientX, clientY)
  return element?.closest(CONTROL) ?? element ?? undefined
}

const distance = (a: Point, b: Point) => Math.hypot(a.clientX - b.clientX, a.clientY - b.clientY)
const pageOf = (control?: Element) => control?.closest<HTMLElement>('.visit')
const rowOf = (control?: Element) => control?.closest(ROW)

/**
 * Whether users go on at this place as soon as they see what has come: after a tap beside a sheet, which has closed it,
 * with tab after tab, with "back" after "back", an icon that does the same on another page, and with "Next" after "Next",
 * whose next page is one of the same kind.
 */
function goesOn(control?: Element): boolean {
  if (!control || !last?.control) return false
  if (last.control.matches('.k-mask')) return true
  const page = pageOf(control)
  if (page === last.page) return !!last.row && rowOf(control) === last.row
  const label = control.getAttribute('aria-label')
  if (label) return label === last.control.getAttribute('aria-label')
  return page?.dataset.page === last.page?.dataset.page && control.textContent === last.control.textContent
}

/** A busy page hears of a tap late, so the event's own time counts. */
function isStray(point: Point, event: Event): boolean {
  const { type, timeStamp } = event
  const tapped = controlAt(point)
  if (tapped?.closest('.page-leave-active') || hasJustMoved(tapped, event)) return true
  if (!last || distance(point, last) > NEAR) return false
  const control = controlAt(last)
  if (control === last.control) return false
  const isDouble = type === 'click' || goesOn(control)
  const page = pageOf(control)
  const isOnNextPage = page && page !== last.page
  return timeStamp - last.timeStamp < (isDouble ? DOUBLE : isOnNextPage ? AGAIN_ON_NEXT_PAGE : AGAIN)
}

function remember(point: Point, { timeStamp }: Event): void {
  const { clientX, clientY } = point
  const control = controlAt(point)
  last = { clientX, clientY, timeStamp, control, page: pageOf(control), row: rowOf(control) }
}

export function dropStrayTaps(): void {
  // A mouse that drags as a finger does has no touches of its own.
  let start: Touch | undefined
  const onTouchStart = ({ changedTouches }: TouchEvent) => {
    start = changedTouches?.[0]
  }
  addEventListener('touchstart', onTouchStart, { capture: true, passive: true })
  const onTouchEnd = (event: TouchEvent) => {
    const end = event.changedTouches?.[0]
    // A finger that scrolls or swipes changes on purpose what lies there.
    if (!start || !end || !event.cancelable || distance(start, end) > NEAR) last = undefined
    // No click follows then, and no field takes the focus.
    else if (isStray(end, event)) event.preventDefault()
    else remember(end, event)
  }
  addEventListener('touchend', onTouchEnd, { capture: true, passive: false })
  const onClick = (event: MouseEvent) => {
    // A key's click has no count, the second one of a double click has two.
    if (event.detail > 1 && isStray(event, event)) {
      event.stopPropagation()
      event.preventDefault()
    } else if (event.detail) remember(event, event)
  }
  addEventListener('click', onClick, true)
}
