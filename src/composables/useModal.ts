import { onMounted, onUnmounted, type Ref } from 'vue'
import { expectBackKey } from '@/platform/pages'

const focusable = 'button:not(:disabled), [href], input, textarea, select, iframe, [tabindex]:not([tabindex="-1"])'

/** Open sheets and dialogs in the order of their opening. Keys belong to the last one that can be reached. */
const open: Ref<HTMLElement | undefined>[] = []

/**
 * Moves the focus into a dialog, keeps it there, and gives it back afterwards. Escape closes. Returns what a tap beside
 * the dialog does: it closes as well, unless it is the second one of a double tap, see the `k-held` animation.
 */
export function useModal(element: Ref<HTMLElement | undefined>, close: () => void): () => void {
  const openedAt = Date.now()
  let before: Element | null = null

  function onKey(event: KeyboardEvent): void {
    // The sheets of a page wait while another page lies over it.
    if (open.filter(({ value }) => value && !value.closest('[inert]')).at(-1) !== element) return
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
    before = document.activeElement
    open.push(element)
    expectBackKey()
    element.value?.focus({ preventScroll: true })
    addEventListener('keydown', onKey)
  })
  onUnmounted(() => {
    removeEventListener('keydown', onKey)
    open.splice(open.indexOf(element), 1)
    if (before instanceof HTMLElement) before.focus({ preventScroll: true })
  })

  return () => {
    if (Date.now() - openedAt >= 300) close()
  }
}
