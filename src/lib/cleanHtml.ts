// The only way for HTML from outside to reach a page. The cleaner is loaded when the first such text shows.

import type { Config } from 'dompurify'

const settings: Config = {
  // Styles and forms could imitate or cover parts of the app.
  FORBID_TAGS: ['style', 'form', 'input', 'button', 'select', 'textarea'],
  ADD_ATTR: ['target'],
  // A name of its own would take the place of one of the app's on `window`.
  SANITIZE_NAMED_PROPS: true,
}

/** `adapt` may change each element before it reaches the page. */
export async function cleanHtml(html: unknown, adapt = (_element: HTMLElement): void => {}): Promise<string> {
  const { default: purify } = await import('dompurify')
  const body = purify.sanitize(String(html ?? ''), { ...settings, RETURN_DOM: true })
  body?.querySelectorAll<HTMLElement>('*').forEach(adapt)
  return body?.innerHTML ?? ''
}
