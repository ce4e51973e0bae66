// The web shop is a web build of the same pages. Its links open the app's own page where there is one.

import { isHttpAdvertLink, resolveAdvertLangParam, webPageRoute } from '@/app/links/advertLink'
import { config } from '@/config'
import { getStoredOrSystemLang } from '@/i18n/chosenLanguage'
import { parseUrl } from '@/lib/query'

const APP_ROUTES: Record<string, string> = {
  '/cart': '/pages/cart',
  '/pages/goods/detail': '/pages/product/goods',
  '/goods/detail': '/pages/product/goods',
  '/pages/user/order': '/pages/user/order/order',
  '/pages/user/refund': '/pages/user/refund/lists',
}

interface ShopNavigationTarget {
  type: 'local' | 'webview'
  url: string
}

export interface ShopLinkOptions {
  /** Of the web page. */
  title?: string
  /** Leaves the user's language out of a web address. */
  noAuth?: boolean
}

export const getBaseUrl = (): string => config.h5url.replace(/\/*$/, '/')

function routeOfPath(text: string): string {
  const address = text.replace(/^(?!\/)/, '/')
  const [path] = address.split(/[?#]/)
  const route = APP_ROUTES[path] ?? path
  return route.startsWith('/pages/') ? route + address.slice(path.length) : ''
}

/** The app's route with the link's query; empty when the link names none. */
export function resolveLocalShopRoute(link: string): string {
  const text = link.trim()
  if (!isHttpAdvertLink(text)) return routeOfPath(text)
  const url = parseUrl(text)
  return url ? routeOfPath(url.hash.slice(1)) || routeOfPath(url.pathname + url.search) : ''
}

/** Adds the user's language, inside the hash route where the address has one. */
export function appendAuthParams(address: string, lang = resolveAdvertLangParam(getStoredOrSystemLang())): string {
  const withLang = (text: string) =>
    /[?&]lang=/.test(text) ? text : `${text}${text.includes('?') ? '&' : '?'}lang=${encodeURIComponent(lang)}`
  const url = parseUrl(address)
  if (!url) return address && withLang(address)
  if (/^#\/./.test(url.hash)) url.hash = withLang(url.hash)
  else if (!url.searchParams.has('lang')) url.search = withLang(url.search)
  return url.href
}

export function resolveShopNavigationTarget(
  link: string,
  { title = '', noAuth }: ShopLinkOptions = {},
): ShopNavigationTarget | undefined {
  const text = link.trim()
  if (!text) return undefined
  const route = resolveLocalShopRoute(text)
  if (route) return { type: 'local', url: route }
  const address = isHttpAdvertLink(text) ? text : getBaseUrl() + text.replace(/^\/+/, '')
  return { type: 'webview', url: webPageRoute(noAuth ? address : appendAuthParams(address), title.trim()) }
}
