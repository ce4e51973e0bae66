// Stops a build whose hosts or signing text are missing or miswritten, and a release that isn't ready for the public:
// with the sample values of `.env`, or with blanks in the legal pages.

import { readdirSync, readFileSync } from 'node:fs'
import type { Plugin } from 'vite'

const NEEDED = ['VITE_MAIN_HOST', 'VITE_ROOT_DOMAIN', 'VITE_SISTER_HOST', 'VITE_REQUEST_SIGN_SEED']
/** May be blank: then the back-end names them. */
const OPTIONAL = ['VITE_GOOGLE_CLIENT_ID', 'VITE_APPLE_SERVICES_ID']
const SAMPLE = /\.example$|^example\.|^kobanest-dev-/
const LEGAL_PAGES = 'static/pages/legal'

type Env = Record<string, string | undefined>

export function missingSettings(env: Env, release: boolean): string[] {
  const blank = NEEDED.filter((name) => !env[name]?.trim())
  const samples = [...NEEDED, ...OPTIONAL].filter((name) => SAMPLE.test(env[name]?.trim() ?? ''))
  return release ? [...blank, ...samples] : blank
}

/** Hosts written as an address, such as https://www.example.com/: the app puts its own https:// before them. */
export const miswrittenHosts = (env: Env): string[] =>
  Object.keys(env).filter(
    (name) => /^VITE_.*(_HOST|_DOMAIN)$/.test(name) && !/^([a-z\d-]+(\.[a-z\d-]+)*(:\d+)?)?$/.test(env[name] ?? ''),
  )

/** What a page leaves for the operator to fill in, such as its name: <mark>［会社名］</mark>. */
export const blanksOf = (html: string): string[] => [
  ...new Set([...html.matchAll(/<mark\s*>([^<]*)</g)].map(([, text]) => text.trim())),
]

function unfinishedPages(): string[] {
  const pages = readdirSync(LEGAL_PAGES).filter((name) => name.endsWith('.html'))
  const blanks = pages.map((name) => [name, blanksOf(readFileSync(`${LEGAL_PAGES}/${name}`, 'utf8'))] as const)
  return blanks.filter(([, texts]) => texts.length).map(([name, texts]) => `  ${name}: ${texts.join(' ')}`)
}

export const settingsPlugin: Plugin = {
  name: 'settings',
  apply: 'build',
  configResolved({ env, mode }) {
    const missing = missingSettings(env, mode === 'release')
    const miswritten = miswrittenHosts(env)
    const pages = mode === 'release' ? unfinishedPages() : []
    const faults = [
      missing.length && `This build needs your own ${missing.join(', ')}. See docs/going-live.md.`,
      miswritten.length && `Write ${miswritten.join(', ')} as a host alone, in small letters, such as www.example.com.`,
      pages.length && `These pages in ${LEGAL_PAGES}/ still have blanks to fill in:\n${pages.join('\n')}`,
    ].filter(Boolean)
    if (faults.length) throw new Error(faults.join('\n'))
  },
}
