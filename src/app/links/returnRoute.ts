// Where a sign-in leads back to. Routes come from outside too, so only pages of the app pass.

import { type PageLink, pageLink } from '@/lib/pageLink'
import { splitAddress } from '@/lib/query'
import { addressOf, toPageLink, visits } from '@/platform/pages'
import { isIssuedAuthEntry } from './authEntry'
import { webFrameOf } from './webFrame'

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

function showsOutsidePage(link: PageLink): boolean {
  const { path, query } = splitAddress(link)
  if (path !== '/pages/article/advert' || !query.url) return false
  const frame = webFrameOf(query.url)
  return !frame || !!frame.foreignHost
}

/**
 * The page that follows a sign-in, if any. Anybody can write another site's into a link to our sign-in, and that site
 * could ask for the password "again": it follows only where the app itself has led there.
 */
export function findReturnPage(route: unknown): PageLink | undefined {
  const link = toPageLink(normalizeAuthReturnRoute(route))
  if (!link || !showsOutsidePage(link)) return link
  const isOpen = visits.value.some((visit) => addressOf(visit) === link)
  return isOpen || isIssuedAuthEntry(link) ? link : undefined
}

export function buildAuthEntryUrl(route: unknown = ''): PageLink {
  return pageLink(AUTH_ENTRY, { url: normalizeAuthReturnRoute(route) })
}

export function getCurrentAuthReturnRoute(): string {
  // The video player can't be opened by its address.
  const top = visits.value.filter(({ path }) => path !== '/pages/forum/nativeVideo').at(-1)
  return top ? normalizeAuthReturnRoute(addressOf(top)) : ''
}
