// Stops a build whose hosts or signing text are missing, and a release that still has the sample values of `.env`.

import type { Plugin } from 'vite'

const NEEDED = ['VITE_MAIN_HOST', 'VITE_ROOT_DOMAIN', 'VITE_SISTER_HOST', 'VITE_REQUEST_SIGN_SEED']
const SAMPLE = /\.example$|^kobanest-dev-/

export function missingSettings(env: Record<string, string | undefined>, release: boolean): string[] {
  return NEEDED.filter((name) => {
    const value = env[name]?.trim()
    return !value || (release && SAMPLE.test(value))
  })
}

export const settingsPlugin: Plugin = {
  name: 'settings',
  apply: 'build',
  configResolved({ env, mode }) {
    const missing = missingSettings(env, mode === 'release')
    if (missing.length)
      throw new Error(`This build needs your own ${missing.join(', ')}. Set them in the environment; see README.md.`)
  },
}
