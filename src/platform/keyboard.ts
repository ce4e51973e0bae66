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

export interface Keyboard {
  /** How many pixels at the window's foot lie under it. */
  inset: number
  /** The height in sight above it; nothing without a keyboard. iOS moves the window up to show the field. */
  room?: number
}

export function keyboardOverWindow(): Keyboard {
  const viewport = window.visualViewport
  // Zooming in shrinks the visual viewport too.
  if (!viewport || viewport.scale > 1.01) return { inset: 0 }
  const covered = Math.round(document.documentElement.clientHeight - viewport.height)
  return covered > 0
    ? { inset: Math.max(0, Math.round(covered - viewport.offsetTop)), room: viewport.height }
    : { inset: 0 }
}

/** Returns the function that ends the listening. */
export function onKeyboardChange(listener: () => void): () => void {
  const listening = new AbortController()
  for (const type of ['resize', 'scroll'])
    window.visualViewport?.addEventListener(type, listener, { signal: listening.signal })
  return () => listening.abort()
}
