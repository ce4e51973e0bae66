// A result that a page hands to the page below it, such as the address that the user has picked.
// After a reload the page below is not mounted until the user returns to it, so a result waits for its listener.

import { onMounted, onScopeDispose } from 'vue'
import { pageBelow, usePage, type Visit } from './pages'

interface PageResult<T> {
  /** Does not close the page. Nothing happens when the page is closed already, or the one below doesn't listen. */
  send(from: Visit, value: T): void
  /** In the set-up of the page below. Never runs before that page's `onPageLoad`. */
  onReceive(run: (value: T) => unknown): void
}

/** `export const addressPicked = definePageResult<string>()`, in a file that both pages import. */
export function definePageResult<T>(): PageResult<T> {
  const inboxes = new WeakMap<Visit, { waiting: T[]; listeners: Set<(value: T) => unknown> }>()

  function inboxOf(page: Visit) {
    const inbox = inboxes.get(page) ?? { waiting: [], listeners: new Set() }
    inboxes.set(page, inbox)
    return inbox
  }

  return {
    send(from, value) {
      const below = pageBelow(from)
      if (!below) return
      const { waiting, listeners } = inboxOf(below)
      if (!listeners.size) waiting.push(value)
      for (const run of listeners) run(value)
    },
    onReceive(run) {
      const { waiting, listeners } = inboxOf(usePage())
      onMounted(() => {
        listeners.add(run)
        for (const value of waiting.splice(0)) run(value)
      })
      onScopeDispose(() => listeners.delete(run))
    },
  }
}
