// The app shows and hides with the browser's visibility. That changes, too, when the user leaves for another site, and
// when the browser brings the page back as it was.

import { shallowRef } from 'vue'

export const appVisible = shallowRef(document.visibilityState !== 'hidden')

const onShow = new Set<() => void>()
const onHide = new Set<() => void>()

/** Runs on every return to the foreground, not at launch. */
export const onAppShow = (run: () => void) => void onShow.add(run)
export const onAppHide = (run: () => void) => void onHide.add(run)

document.addEventListener('visibilitychange', () => {
  const visible = document.visibilityState !== 'hidden'
  if (visible === appVisible.value) return
  appVisible.value = visible
  for (const run of visible ? onShow : onHide) run()
})
