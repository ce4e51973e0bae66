// The on-screen keyboard. Android shrinks the window for it (see the viewport in index.html); iOS lays it over the
// window, and only the visual viewport tells.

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
