import { buildQuery, decodeText } from '@/lib/query'
import { closePages, openPage, relaunch, replacePage, topPage, topPageRefuses } from '@/platform/pages'
import { ENTRY_ROUTE } from './routes'

/**
 * Closes whatever is on top; where there are not enough pages below, opens the fallback in place of all. A page that
 * means itself calls `usePage().close()`.
 */
export function goBack({
  delta = 1,
  fallbackUrl = topPage()?.backTo ?? '',
}: {
  delta?: number
  fallbackUrl?: string
} = {}): void {
  const steps = Math.max(1, Math.floor(Number(delta)) || 1)
  if (!closePages(steps) && !relaunch(fallbackUrl)) relaunch(ENTRY_ROUTE)
}

/** The back button of a page: the page may want to keep the user first. */
export function pressBack(): void {
  if (!topPageRefuses()) goBack()
}

const MAIN_PAGES = ['/pages/index', '/pages/category', '/pages/cart', '/pages/user']

/**
 * Opens a route that came from a server, which may have encoded it as a whole. A main page takes the place of all open
 * pages. False when there is no such route.
 */
export function openRoute(route: string, { replace = false } = {}): boolean {
  const [path, ...query] = route.split('?')
  const target = [decodeText(path), ...query].join('?')
  if (MAIN_PAGES.includes(target)) return relaunch(target)
  return replace ? replacePage(target) : !!openPage(target)
}

/** Records with these ids have one page each, whoever leads there. */
export const openGoods = (id: number | string) => openPage(`/pages/product/goods?id=${encodeURIComponent(id)}`)
export const openOrder = (id: number | string) => openPage(`/pages/user/order/details?id=${encodeURIComponent(id)}`)
export const openShop = (id: number | string) => openPage(`/pages/shop/index?id=${encodeURIComponent(id)}`)
/** An article of the adverts. The news have a page of their own. */
export const openAdvertArticle = (id: number | string, title = '') =>
  openPage(`/pages/article/advert?${buildQuery({ id, title: title || undefined })}`)
