// Pages that a browser opens itself, such as another company's.
const LETTERS = /[&<>"]/g

export const escaped = (value: unknown): string =>
  String(value ?? '').replace(LETTERS, (letter) => `&#${letter.charCodeAt(0)};`)

const head = `<!doctype html><meta charset="utf-8"><meta name="viewport" content="width=device-width">
  <link rel="icon" href="/static/images/logo.svg">`

/** Begins the style sheet of a provider's page. */
export const NARROW_PAGE =
  'body { max-width: 343px; margin: 40px auto; padding: 0 16px; font: 16px/1.5 system-ui, sans-serif; color: #222 }'

export const redirect = (Location: string): Response => new Response(null, { status: 303, headers: { Location } })

export const webPage = (body: string): Response =>
  new Response(head + body, {
    headers: { 'Content-Type': 'text/html; charset=utf-8' },
  })
