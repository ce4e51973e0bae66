// Where a sign-in leads back to. Routes come from outside too, so only pages of the app pass.

import { type PageLink, pageLink } from '@/lib/pageLink'
import { addressOf, visits } from '@/platform/pages'

export const AUTH_ENTRY = '/pages/user/auth/auth'

/** The route when it may serve as a return target, else an empty text. */
export function normalizeAuthReturnRoute(route: unknown): string {
  let text = String(route ?? '').trim()
  if (/^%2f/i.test(text)) {
    try {
      text = decodeURIComponent(text)
    } catch {
      return ''
    }
  }
  // biome-ignore lint/suspicious/noControlCharactersInRegex: they are what is kept out
  const allowed = /^\/pages\/[\w/-]+(\?[^#]*)?$/.test(text) && !/[\\\u0000-\u001f\u007f]/.test(text)
  return allowed && !text.startsWith('/pages/user/auth/') ? text : ''
}

export function buildAuthEntryUrl(route: unknown = ''): PageLink {
  return pageLink(AUTH_ENTRY, { url: normalizeAuthReturnRoute(route) })
}

export function getCurrentAuthReturnRoute(): string {
  // The video player can't be opened by its address.
  const top = visits.value.filter(({ path }) => path !== '/pages/forum/nativeVideo').at(-1)
  return top ? normalizeAuthReturnRoute(addressOf(top)) : ''
}
