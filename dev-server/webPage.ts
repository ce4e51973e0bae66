// Pages that a browser opens itself, such as another company's.
const LETTERS = /[&<>"]/g

export const escaped = (value: unknown): string =>
  String(value ?? '').replace(LETTERS, (letter) => `&#${letter.charCodeAt(0)};`)

const head = `<!doctype html><meta charset="utf-8"><meta name="viewport" content="width=device-width">
  <link rel="icon" href="/static/images/logo.svg">`

export const webPage = (body: string): Response =>
  new Response(head + body, {
    headers: { 'Content-Type': 'text/html; charset=utf-8' },
  })
