import { onMounted, onUnmounted, type Ref } from 'vue'
import { returnFocus } from '@/platform/focus'
import { expectBackKey } from '@/platform/pages'

const focusable = 'button:not(:disabled), [href], input, textarea, select, iframe, [tabindex]:not([tabindex="-1"])'

/** Open sheets and dialogs in the order of their opening. Keys belong to the last one that can be reached. */
const open: Layer[] = []

interface Layer {
  element: Ref<HTMLElement | undefined>
  /** What had the focus before. */
  before: Element | null
}

const reachable = () => open.filter(({ element: { value } }) => value && !value.closest('[inert]')).at(-1)

/** Moves the focus into a dialog, keeps it there, and gives it back afterwards. Escape closes. */
export function useModal(element: Ref<HTMLElement | undefined>, close: () => void): void {
  const layer: Layer = { element, before: null }
  let box: HTMLElement | undefined

  function onKey(event: KeyboardEvent): void {
    // The sheets of a page wait while another page lies over it.
    if (reachable() !== layer) return
    if (event.key === 'Escape') return close()
    if (event.key !== 'Tab' || !element.value) return
    const all = [...element.value.querySelectorAll<HTMLElement>(focusable)]
    const [first, last] = [all[0], all.at(-1)]
    const leaves = document.activeElement === (event.shiftKey ? first : last)
    if (!leaves && element.value.contains(document.activeElement)) return
    event.preventDefault()
    ;(event.shiftKey ? last : first)?.focus()
  }

  onMounted(() => {
    box = element.value
    layer.before = document.activeElement
    open.push(layer)
    expectBackKey()
    box?.focus({ preventScroll: true })
    addEventListener('keydown', onKey)
  })
  onUnmounted(() => {
    // One that this one has opened, perhaps in closing, outlives it and gives the focus back in its place.
    for (const other of open) if (other !== layer && box?.contains(other.before)) other.before = layer.before
    removeEventListener('keydown', onKey)
    open.splice(open.indexOf(layer), 1)
    if (!reachable()?.element.value?.contains(document.activeElement)) returnFocus(layer.before)
  })
}
