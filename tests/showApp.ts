/** Brings the app to the foreground or sends it to the background, as the browser tells it. */
export function showApp(visible: boolean): void {
  Object.defineProperty(document, 'visibilityState', { configurable: true, value: visible ? 'visible' : 'hidden' })
  document.dispatchEvent(new Event('visibilitychange'))
}
