import { computed, onMounted, onUnmounted, type Ref, shallowReactive } from 'vue'
import { returnFocus } from '@/platform/focus'
import { expectBackKey, pageHere, type Visit } from '@/platform/pages'

const focusable = 'button:not(:disabled), [href], input, textarea, select, iframe, [tabindex]:not([tabindex="-1"])'

/** Open sheets and dialogs in the order of their opening. */
const open = shallowReactive<Layer[]>([])

interface Layer {
  element: Ref<HTMLElement | undefined>
  page: Visit | undefined
  /** What had the focus before. */
  before: Element | null
}

/** The uppermost sheet or dialog. Those of a page wait while another page lies over it. */
export const modalBox = computed(
  () => open.filter(({ element, page }) => element.value && (!page || page.isTop())).at(-1)?.element.value,
)

/** Moves the focus into a dialog, keeps it there, and gives it back afterwards. Escape closes. */
export function useModal(element: Ref<HTMLElement | undefined>, close: () => void): void {
  const layer: Layer = { element, page: pageHere(), before: null }
  let box: HTMLElement | undefined

  function onKey(event: KeyboardEvent): void {
    if (!element.value || modalBox.value !== element.value) return
    if (event.key === 'Escape') return close()
    if (event.key !== 'Tab') return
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
    if (!modalBox.value?.contains(document.activeElement)) returnFocus(layer.before)
  })
}
