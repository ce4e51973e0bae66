// The app shows and hides with the browser's visibility, and with its page: whoever leaves for another site and comes
// back may find it as it was left.

import { shallowRef } from 'vue'

const isVisible = () => document.visibilityState !== 'hidden'

export const appVisible = shallowRef(isVisible())

const onShow = new Set<() => void>()
const onHide = new Set<() => void>()

/** Runs on every return to the foreground, not at launch. */
export const onAppShow = (run: () => void) => void onShow.add(run)
export const onAppHide = (run: () => void) => void onHide.add(run)

function note(visible: boolean): void {
  if (visible === appVisible.value) return
  appVisible.value = visible
  for (const run of visible ? onShow : onHide) run()
}

document.addEventListener('visibilitychange', () => note(isVisible()))
// Not every browser reports these as a change of visibility.
addEventListener('pagehide', () => note(false))
addEventListener('pageshow', () => note(isVisible()))
