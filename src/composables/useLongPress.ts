import { onScopeDispose } from 'vue'

const HOLD = 500
/** A finger that rests still moves a little. */
const SLACK = 10

/** Listeners for a long press with a finger or the mouse: `v-bind="useLongPress(run)"`. The press makes no click. */
export function useLongPress(run: () => void) {
  let timer: ReturnType<typeof setTimeout> | undefined
  let start: PointerEvent | undefined

  function cancel(): void {
    clearTimeout(timer)
    start = undefined
  }

  /** The click that ends the press would go to the element, or to what has opened under the finger. */
  function swallowNextClick(): void {
    const until = new AbortController()
    const options = { capture: true, signal: until.signal }
    addEventListener('click', (event) => event.stopPropagation(), options)
    for (const type of ['click', 'pointerdown', 'keydown']) addEventListener(type, () => until.abort(), options)
  }

  onScopeDispose(cancel)
  return {
    onPointerdown(event: PointerEvent): void {
      cancel()
      if (event.button !== 0) return
      start = event
      timer = setTimeout(() => {
        swallowNextClick()
        run()
      }, HOLD)
    },
    onPointermove({ clientX, clientY }: PointerEvent): void {
      if (start && Math.hypot(clientX - start.clientX, clientY - start.clientY) > SLACK) cancel()
    },
    onPointerup: cancel,
    onPointerleave: cancel,
    onPointercancel: cancel,
    /** Android has a menu of its own for a long press. */
    onContextmenu(event: Event): void {
      if (start) event.preventDefault()
    },
  }
}
