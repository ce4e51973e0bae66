import type { PageLink } from '@/lib/pageLink'
import { safeDecodeURIComponent } from '@/lib/query'
import { closePages, openPage, relaunch, replacePage, toPageLink, topPage, topPageRefuses } from '@/platform/pages'
import { ENTRY_ROUTE } from './routes'

/**
 * Closes whatever is on top; where there are not enough pages below, opens the fallback in place of all. A page that
 * means itself calls `usePage().close()`.
 */
export function goBack({
  delta = 1,
  fallbackUrl = topPage()?.backTo ?? ENTRY_ROUTE,
}: {
  delta?: number
  fallbackUrl?: PageLink
} = {}): void {
  const steps = Math.max(1, Math.floor(Number(delta)) || 1)
  if (!closePages(steps)) relaunch(fallbackUrl)
}

/** The back button of a page: the page may want to keep the user first. */
export function pressBack(): void {
  if (!topPageRefuses()) goBack()
}

const MAIN_PAGES: PageLink[] = ['/pages/index', '/pages/category', '/pages/cart', '/pages/user']

/**
 * Opens a route that came from a server, which may have encoded it as a whole. A main page takes the place of all open
 * pages. False when there is no such route.
 */
export function openRoute(route: string, { replace = false } = {}): boolean {
  const [path, ...query] = route.split('?')
  const link = toPageLink([safeDecodeURIComponent(path), ...query].join('?'))
  if (!link) return false
  if (MAIN_PAGES.includes(link)) return relaunch(link)
  return replace ? replacePage(link) : openPage(link)
}
