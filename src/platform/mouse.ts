// What a finger does by itself, and a mouse or the Tab key doesn't, for the whole app: pages need no code for it.

/** Rows that scroll sideways. */
const STRIPS = '.k-scroll, .k-tabs'
/** Components of Vant that listen to touch events alone. */
const TOUCH_ONLY = '.van-swipe__track, .van-swipe-cell, .van-picker-column'
const DRAG_THRESHOLD = 5

interface Drag {
  move(event: MouseEvent): void
  end(event: MouseEvent): void
}

function dragStrip(strip: HTMLElement, start: MouseEvent): Drag {
  const from = strip.scrollLeft
  strip.classList.add('is-dragged')
  return {
    move: ({ clientX }) => strip.scrollTo({ left: from + start.clientX - clientX, behavior: 'instant' }),
    end: () => strip.classList.remove('is-dragged'),
  }
}

function dragAsTouch(element: HTMLElement, start: MouseEvent): Drag {
  // Not every desktop browser has `TouchEvent`.
  const send = (type: string, { clientX, clientY }: MouseEvent) =>
    element.dispatchEvent(Object.assign(new Event(type, { cancelable: true }), { touches: [{ clientX, clientY }] }))
  send('touchstart', start)
  return { move: (event) => send('touchmove', event), end: (event) => send('touchend', event) }
}

/** The end of a drag is no click on what lies under the pointer. */
function swallowNextClick(): void {
  const swallow = (event: Event) => {
    event.stopPropagation()
    event.preventDefault()
  }
  addEventListener('click', swallow, true)
  setTimeout(() => removeEventListener('click', swallow, true))
}

function onPointerDown(start: PointerEvent): void {
  if (start.pointerType !== 'mouse' || start.button !== 0) return
  const element = (start.target as Element).closest<HTMLElement>(`${STRIPS}, ${TOUCH_ONLY}`)
  if (!element) return
  const isStrip = element.matches(STRIPS)
  if (isStrip && element.scrollWidth <= element.clientWidth) return

  let drag: Drag | undefined
  const pressed = new AbortController()
  const { signal } = pressed
  const move = (event: PointerEvent) => {
    if (!drag && Math.hypot(event.clientX - start.clientX, event.clientY - start.clientY) < DRAG_THRESHOLD) return
    drag ??= (isStrip ? dragStrip : dragAsTouch)(element, start)
    drag.move(event)
  }
  const release = (event: PointerEvent) => {
    pressed.abort()
    if (!drag) return
    drag.end(event)
    swallowNextClick()
  }
  addEventListener('pointermove', move, { signal })
  addEventListener('pointerup', release, { signal })
  addEventListener('pointercancel', release, { signal })
  // The browser would rather carry a picture away, or select text.
  for (const type of ['dragstart', 'selectstart']) addEventListener(type, (event) => event.preventDefault(), { signal })
}

const scrollsUpAndDown = (element: Element) =>
  element.scrollHeight > element.clientHeight && /auto|scroll/.test(getComputedStyle(element).overflowY)

/** Beside the app's column and over the tab bar, the wheel scrolls what lies in the middle of the window. */
function onWheel({ target, deltaY, deltaMode, ctrlKey }: WheelEvent): void {
  if (ctrlKey || !(target as Element).matches('html, body, #app, .k-tabbar, .k-tabbar *')) return
  let element = document.elementFromPoint(innerWidth / 2, innerHeight / 2)
  // A mask keeps the page below it still.
  while (element && !scrollsUpAndDown(element) && !element.matches('.k-mask')) element = element.parentElement
  element?.scrollBy({ top: deltaMode === WheelEvent.DOM_DELTA_PIXEL ? deltaY : deltaY * 32 })
}

/** A browser leaves a card alone that shows in part when the Tab key comes to it. */
function onFocus({ target }: FocusEvent): void {
  const strip = (target as Element).closest(STRIPS)
  const card = strip && [...strip.children].find((child) => child.contains(target as Element))
  if (!card || !(target as Element).matches(':focus-visible')) return
  const room = Number.parseFloat(getComputedStyle(strip).scrollPaddingLeft) || 0
  const [outer, inner] = [strip, card].map((element) => element.getBoundingClientRect())
  const missing = [inner.left - outer.left - room, inner.right - outer.right + room]
  if (missing[0] < 0 || missing[1] > 0) strip.scrollBy({ left: missing[0] < 0 ? missing[0] : Math.min(...missing) })
}

export function supportMouse(): void {
  addEventListener('pointerdown', onPointerDown)
  addEventListener('wheel', onWheel, { passive: true })
  addEventListener('focusin', onFocus)
  // Safari shows a button as pressed only where somebody listens to touches.
  document.addEventListener('touchstart', () => {}, { passive: true })
}
