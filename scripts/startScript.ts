// The first script of each page that has any. It stands in the HTML itself, as the files that it looks after may get lost.

import { createHash } from 'node:crypto'
import { minifySync } from 'vite'

/** What is wrong, what to do, and the button that does it. */
export type StartWords = [title: string, text: string, retry: string]

/**
 * Asks for the page's files along with the app's script, and sees to it that a page starts though one of its files was
 * lost on the way, or taken away by a release. The language is chosen as the app does, but for rare language tags: there
 * the texts come a moment later.
 */
function start(words: Record<string, StartWords>, files?: Record<string, string[]>): void {
  const codes = Object.keys(words)
  let tags = [...navigator.languages]
  try {
    tags = [localStorage['kobanest:lang'].replace(/"/g, ''), ...tags]
  } catch {}
  const tag = tags.find((tag) => codes.some((code) => code.slice(0, 2) === tag.slice(0, 2))) ?? 'ja-JP'
  const lang = codes.find((code) => code === tag) ?? codes.find((code) => code.slice(0, 2) === tag.slice(0, 2)) ?? ''
  const page = location.hash.slice(1).split('?')[0] || '/pages/index'
  for (const file of files ? [...files.any, ...files[Object.hasOwn(files, page) ? page : 'other']] : []) {
    const isStyle = file.endsWith('.css')
    const link = { rel: isStyle ? 'preload' : 'modulepreload', as: isStyle ? 'style' : 'script', crossOrigin: '' }
    document.head.append(Object.assign(document.createElement('link'), link, { href: file.replace('{lang}', lang) }))
  }

  const app = () => document.querySelector('#app')
  const appRuns = () => document.querySelector('[data-v-app]')
  const message = document.createElement('div')
  let lost = false

  /** Looks like a sheet of the app, also without its styles, and goes when the app starts after all. */
  function tell(): void {
    if (message.isConnected || appRuns()) return
    const add = (tag: string, textContent: string, looks: string) => {
      const part = Object.assign(document.createElement(tag), { textContent })
      part.style.cssText = looks
      message.append(part)
      return part
    }
    const [title, text, retry] = words[lang]
    message.replaceChildren()
    message.lang = lang
    message.role = 'alert'
    message.style.cssText = `position: fixed; inset: auto 0 0; z-index: 9; box-sizing: border-box; max-width: 430px;
      margin: auto; padding: 24px 24px calc(24px + env(safe-area-inset-bottom));
      border-radius: 20px 20px 0 0; background: #fff; box-shadow: 0 -8px 32px #15234224; color: #151b26;
      font: 0.9375rem/1.6 system-ui, sans-serif; text-align: center; text-wrap: balance`
    add('p', title, 'margin: 0; font-size: 1.0625rem; font-weight: 600')
    add('p', text, 'margin: 4px 0 16px; color: #4d5768')
    const looks = `width: 100%; min-height: 50px; padding: 8px 24px; border: 0; border-radius: 25px; background: #236bff;
      color: #fff; font: inherit; font-weight: 600`
    add('button', retry, looks).onclick = () => {
      message.remove()
      loadAnew()
    }
    ;(app() ?? document.body).append(message)
  }

  /**
   * Asks first, as a reload without a line would end on the browser's own page. It would also throw away what a slow line
   * still brings. That takes up to 25 times as long as this page beside it: unless a file was lost, an answer has to be
   * quicker.
   */
  function loadAnew(): void {
    const signal = AbortSignal.timeout(lost ? 10_000 : performance.now() / 25)
    fetch(location.pathname, { cache: 'no-store', signal })
      .then((answer) => (answer.ok ? answer.text() : ''))
      .then((page) => (page && !appRuns() ? location.reload() : tell()))
      .catch(tell)
  }

  const onLostFile = ({ target }: Event) => {
    // By itself a page loads anew once: what is lost for good ends in words.
    if (target instanceof HTMLScriptElement && target.type === 'module') {
      lost = true
      if (performance.navigation.type === PerformanceNavigation.TYPE_RELOAD) tell()
      else loadAnew()
    }
    // Safari takes a lost preload for the file itself, also after a reload, until it is asked for in another way.
    if (target instanceof HTMLLinkElement && target.rel.endsWith('preload')) fetch(target.href).catch(() => {})
    // The first styles are those of the HTML. What comes later is asked for again by whatever needs it.
    const styles = document.querySelector('link[rel=stylesheet]')
    if (!styles || target !== styles) return
    if (lost && app()) tell()
    lost = true
    setTimeout(() => styles.replaceWith(styles.cloneNode()), 1000)
  }
  addEventListener('error', onLostFile, true)
  // What hangs may still come.
  setTimeout(() => app() && tell(), 20_000)
}

/** Puts the script behind the page's character set and before all that loads, and lets the page's own policy pass it. */
export function withStartScript(
  html: string,
  words: Record<string, StartWords>,
  files?: Record<string, string[]>,
): string {
  const call = `(${start})(${[words, files].map((value) => JSON.stringify(value)).join()})`
  const code = minifySync('start.js', call).code.trim()
  const hash = createHash('sha256').update(code).digest('base64')
  return html
    .replace(/(<head>)([\s\S]*?)(<meta charset="utf-8">)/, (_, head, before, charset) =>
      [head, charset, `<script>${code}</script>`, before].join('\n    '),
    )
    .replace("content=\"default-src 'self'", (policy) => `${policy}; script-src 'self' 'sha256-${hash}'`)
}
