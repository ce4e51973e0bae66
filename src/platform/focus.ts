// Where the keyboard and the screen reader stand. A browser that loses the focused element starts again at the top;
// here the focus goes to what takes the element's place: the next row, the next question, else the heading.

const FOCUSABLE = 'button:not(:disabled), a[href], input:not(:disabled), textarea:not(:disabled), [tabindex="0"]'
const ENTRY = `h1, h2, ${FOCUSABLE}`
/** Into one of these the focus goes only from another: a phone would open its keyboard. */
const TYPED = 'textarea, input:not([type=checkbox], [type=radio])'

/** Where removed elements stood. */
const places = new WeakMap<Node, { box: Node; previous: Node | null }>()
let last: HTMLElement | undefined

const observer = new MutationObserver((changes) => {
  notePlaces(changes)
  const { activeElement } = document
  if (last && (!activeElement || activeElement === document.body)) returnFocus(last)
})

function notePlaces(changes: MutationRecord[]): void {
  for (const { target, previousSibling, removedNodes } of changes)
    for (const node of removedNodes) places.set(node, { box: target, previous: previousSibling })
}

/** A press on nothing takes the focus away on purpose, and so does a field that closes the keyboard. */
function forget({ target }: FocusEvent): void {
  queueMicrotask(() => {
    if (target === last && last?.isConnected && !last.matches(':disabled')) last = undefined
  })
}

export function keepFocus(): void {
  let pressed: EventTarget | null
  addEventListener('mousedown', ({ target }) => {
    pressed = target
  })
  addEventListener('focusin', ({ target }) => {
    last = target as HTMLElement
    // A pointer knows where it has gone: the page stays under it. In Firefox a field is :active only after its focus.
    if (last !== pressed && last.matches(':focus-visible:not(:active)')) requestAnimationFrame(uncover)
    pressed = null
  })
  // Before the element's own listeners: what they change in the page is no reason to take the focus back.
  addEventListener('blur', forget, true)
  observer.observe(document.body, { childList: true, subtree: true, attributeFilter: ['disabled'] })
}

/** The browser scrolls what gets the focus into the page's box, but not out from under a bar at its foot. */
function uncover(): void {
  const focused = document.activeElement
  const page = focused?.closest('.page')
  if (!focused || !page) return
  const { left, width, top, bottom } = focused.getBoundingClientRect()
  const bar = document
    .elementFromPoint(left + width / 2, Math.min(bottom, innerHeight) - 2)
    ?.closest('.k-dock, .k-tabbar')
  if (!bar || bar.contains(focused)) return
  const covered = bottom + 12 - bar.getBoundingClientRect().top
  // What is higher than the room above the bar shows its beginning.
  page.scrollBy(0, Math.min(covered, Math.max(0, top - 80)))
}

/** Gives the focus back to an element, or to what has taken its place. */
export function returnFocus(element: Element | null): void {
  notePlaces(observer.takeRecords())
  if (!(element instanceof HTMLElement) || element === document.body || element.closest('[inert]')) return
  const target = element.isConnected ? element : successorOf(element)
  // While it is disabled, as during a request, it waits for the focus.
  last = target
  if (target) take(target)
}

/** For what has just come, such as the next rows of a list. */
export function enter(box: Element | null | undefined): void {
  const entry = box instanceof HTMLElement && entryOf(box, false)
  if (entry) take(entry)
}

function take(target: HTMLElement): void {
  if (!target.matches(`${FOCUSABLE}, [tabindex], :disabled`)) target.tabIndex = -1
  target.focus({ preventScroll: true })
  if (target.matches(':focus-visible')) target.scrollIntoView?.({ block: 'nearest' })
}

function successorOf(lost: HTMLElement): HTMLElement | undefined {
  let node: Node = lost
  let place = places.get(node)
  while (!place?.box.isConnected) {
    if (node.parentNode) node = node.parentNode
    else if (place) node = place.box
    else return undefined
    place = node.parentNode ? undefined : places.get(node)
  }
  let box = place.box as Element
  let { previous } = place
  // A page that closes leaves the focus to the next one.
  if (!box.closest('.visit:not([inert]), [aria-modal]')) return undefined
  const typed = lost.matches(TYPED)
  for (;;) {
    const isWhole = box.matches('.page, [aria-modal]')
    const nodes = [...box.childNodes]
    const at = previous?.parentNode === box ? nodes.indexOf(previous as ChildNode) + 1 : 0
    const near = [...nodes.slice(at), ...(isWhole ? [] : nodes.slice(0, at).reverse())]
    for (const node of near) {
      const entry = node instanceof HTMLElement && entryOf(node, typed)
      if (entry) return entry
    }
    if (isWhole || !box.parentElement) return box.querySelector<HTMLElement>('h1, h2') ?? (box as HTMLElement)
    previous = box
    box = box.parentElement
  }
}

/** A card or screen that begins with a heading is read from there. */
function entryOf(box: HTMLElement, typed: boolean): HTMLElement | undefined {
  return [box, ...box.querySelectorAll<HTMLElement>(ENTRY)].find(
    (element) =>
      element.matches(ENTRY) &&
      (typed || !element.matches(TYPED)) &&
      !element.closest('[inert], [aria-hidden="true"], .is-leaving') &&
      element.getClientRects().length > 0,
  )
}
