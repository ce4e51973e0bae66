// The ink of the phone's clock and battery. A browser has no say in it.

import { callNative } from './native'

export const setStatusBarStyle = (style: string) => void callNative('navigator', 'setStatusBarStyle', style)

/** For a dark page. `restore` brings back the style that the page has found. */
export function lightStatusBar() {
  const found = callNative<string>('navigator', 'getStatusBarStyle').then(
    (answer) => (answer.is === 'done' && answer.value) || 'dark',
  )
  // Both wait for the answer, so that it is never the page's own style, and they keep their order.
  const set = (style?: string) => void found.then((old) => setStatusBarStyle(style ?? old))
  return { apply: () => set('light'), restore: () => set() }
}
