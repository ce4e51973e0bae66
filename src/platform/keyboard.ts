// The on-screen keyboard. Android shrinks the window for it (see the viewport in index.html); iOS lays it over the
// window, and only the visual viewport tells.

/**
 * In a Japanese or Chinese keyboard, Enter takes a word and Escape drops it: no page and no sheet hears of these keys.
 * Safari tells them by the key code alone.
 */
export function keepConversionKeys(): void {
  const keep = (event: KeyboardEvent) => {
    if (event.isComposing || event.keyCode === 229) event.stopImmediatePropagation()
  }
  addEventListener('keydown', keep, true)
}

/** How many pixels at the bottom of the window lie under the keyboard. */
export function keyboardInset(): number {
  const viewport = window.visualViewport
  // Zooming in shrinks the visual viewport too.
  if (!viewport || viewport.scale > 1.01) return 0
  return Math.max(0, Math.round(document.documentElement.clientHeight - viewport.height - viewport.offsetTop))
}

/** Returns the function that ends the listening. */
export function onKeyboardChange(listener: () => void): () => void {
  const listening = new AbortController()
  for (const type of ['resize', 'scroll'])
    window.visualViewport?.addEventListener(type, listener, { signal: listening.signal })
  return () => listening.abort()
}
