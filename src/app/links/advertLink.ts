// Where an advert, tool or campaign entry leads, who may open it, and how the user's credentials get into its link.
// Links to our own web site ask for them by carrying a "token" key; no other site ever gets them.

import { config } from '@/config'
import { type Lang, normalizeSupportedLang } from '@/i18n/languages'
import { firstField, textOf } from '@/lib/fields'
import { type LinkId, type PageLink, pageLink } from '@/lib/pageLink'
import { parseUrl, safeDecodeURIComponent } from '@/lib/query'
import { ownPageOf } from './ownAddress'

/** Whatever a list of adverts, tools or activities sends; the opener reads the few fields that it knows. */
export type AdvertItem = object

export interface AdvertCredentials {
  userId?: string
  encryptedToken?: string
  time?: string
  lang: string
}

const LINK_FIELDS = ['url', 'path', 'link', 'href', 'source_url', 'sourceUrl']
const TITLE_FIELDS = ['title', 'name', 'label', 'text', 'content']
const LOGIN_FLAGS = ['require_login', 'requires_login', 'need_login', 'requiresAuth']
const WEB_PAGE = '/pages/article/advert'

const fieldOf = (item: AdvertItem, name: string): unknown => (item as Record<string, unknown>)[name]

export const resolveAdvertLink = (item: AdvertItem | string): string =>
  typeof item === 'string' ? item.trim() : firstField(item, LINK_FIELDS)
const resolveAdvertTitle = (item: AdvertItem): string => firstField(item, TITLE_FIELDS)
export const isHttpAdvertLink = (link: string): boolean => /^https?:\/\//i.test(link)

const webLangs = {
  'ja-JP': 'jp',
  'zh-CN': 'cn',
  'en-US': 'en',
  'vi-VN': 'vi',
  'zh-TW': 'zh-tw',
  'ko-KR': 'ko',
  'ne-NP': 'ne',
} as const satisfies Record<Lang, string>
export type WebLang = (typeof webLangs)[Lang]

/** The language as our web pages name it in their addresses. */
export const resolveAdvertLangParam = (lang: unknown): string => webLangs[normalizeSupportedLang(lang)]

/** Whether the user's credentials may go to this address. */
export function isAdvertAuthTargetAllowed(
  link: string,
  { rootDomain, localHosts }: { rootDomain: string; localHosts: readonly string[] } = config,
): boolean {
  // A browser drops some of these before it opens the address, so that another host could stand behind them.
  // biome-ignore lint/suspicious/noControlCharactersInRegex: they are what is kept out
  const url = /[\u0000-\u001f\u007f]/.test(link.trim()) ? undefined : parseUrl(link)
  if (!url) return false
  const { protocol } = url
  const host = url.hostname.replace(/\.$/, '')
  if (localHosts.includes(host)) return protocol === 'https:' || protocol === 'http:'
  return protocol === 'https:' && `.${host}`.endsWith(`.${rootDomain}`)
}

const nameOf = (pair: string) => safeDecodeURIComponent(pair.split('=')[0])
const pairsOf = (address: string) => address.split('?').slice(1).join('?').split('&').filter(Boolean)
const asksForToken = (address: string) => pairsOf(address).some((pair) => nameOf(pair) === 'token')

/** Our pages are routed by fragment, so the query may stand on either side of the "#". */
function splitFragment(link: string): [address: string, fragment: string] {
  const at = link.indexOf('#')
  return at < 0 ? [link, ''] : [link.slice(0, at), link.slice(at)]
}

export const hasAdvertTokenPlaceholder = (link: string): boolean =>
  isHttpAdvertLink(link) && splitFragment(link).some(asksForToken)

/** Puts each value where its name stands already, else at the end; all other pairs keep their text. */
function setQuery(address: string, values: Record<string, string>): string {
  let pairs = pairsOf(address)
  for (const [name, value] of Object.entries(values)) {
    const pair = `${name}=${encodeURIComponent(value)}`
    const first = pairs.findIndex((old) => nameOf(old) === name)
    if (first < 0) pairs.push(pair)
    else
      pairs = pairs.map((old, i) => (i === first ? pair : old)).filter((old, i) => i === first || nameOf(old) !== name)
  }
  return `${address.split('?')[0]}?${pairs.join('&')}`
}

export function appendAdvertAuthParams(link: string, credentials: AdvertCredentials): string {
  if (!hasAdvertTokenPlaceholder(link)) return link
  const { userId, encryptedToken, time = '0', lang } = credentials
  const values: Record<string, string> =
    userId && encryptedToken && isAdvertAuthTargetAllowed(link)
      ? { token: encryptedToken, uid: userId, time, times: time, lang }
      : { lang }
  const [address, fragment] = splitFragment(link)
  return asksForToken(address) ? setQuery(address, values) + fragment : address + setQuery(fragment, values)
}

const CAMPAIGN = /(daily-lucky-wheel|monthly-ambassador)\.html([?#]|$)/i
const FOR_USERS = /^\/?pages\/(forum\/v2\/postDetails|forum\/postDetails|article\/details|user\/invite)([?#]|$)/

export function requiresAdvertLogin(item: AdvertItem): boolean {
  if (LOGIN_FLAGS.some((name) => [true, 1, '1', 'true'].includes(fieldOf(item, name) as string))) return true
  const link = resolveAdvertLink(item)
  if (!isHttpAdvertLink(link)) return CAMPAIGN.test(link) || FOR_USERS.test(link)
  if (!isAdvertAuthTargetAllowed(link)) return false
  return hasAdvertTokenPlaceholder(link) || CAMPAIGN.test(link) || FOR_USERS.test(link.split('#')[1] ?? '')
}

/** Where a web address opens inside the app: as the page of ours that it means, else in the in-app web page. */
export const webPageRoute = (url: string, title = '') => ownPageOf(url) ?? pageLink(WEB_PAGE, { url, title })

/** The same page with an advert's article. The news have a page of their own. */
export const advertArticleLink = (id: LinkId, title = '') => pageLink(WEB_PAGE, { id, title })

/** Where a sign-in leads back to: the in-app web page, which then opens the entry again. See `issueAuthEntry`. */
export function buildAdvertAuthReturnRoute(item: AdvertItem): PageLink {
  const url = resolveAdvertLink(item)
  const id = url ? '' : textOf(fieldOf(item, 'id'))
  return pageLink(WEB_PAGE, { auth_entry: 1, url, id, title: resolveAdvertTitle(item) })
}

const LOCAL_PAGES = [
  '/static/pages/activity/daily-lucky-wheel.html',
  '/static/pages/activity/monthly-ambassador.html',
  '/static/pages/tools/hsp-calculator.html',
  '/static/pages/tools/gaimen-quiz.html',
]

/** While developing, our own web pages come from the server at hand. */
function resolveRuntimeAdvertLink(link: string): string {
  const url = parseUrl(link)
  const ours = url?.hostname === parseUrl(config.mainH5Origin)?.hostname && LOCAL_PAGES.includes(url?.pathname ?? '')
  return url && ours && config.localHosts.includes(location.hostname)
    ? location.origin + url.pathname + url.search + url.hash
    : link
}

/** The route that an entry leads to; empty when it leads nowhere. */
export function buildAdvertRoute(item: AdvertItem, credentials: AdvertCredentials): string {
  const link = resolveRuntimeAdvertLink(resolveAdvertLink(item))
  const title = resolveAdvertTitle(item)
  if (isHttpAdvertLink(link)) return ownPageOf(link) ?? webPageRoute(appendAdvertAuthParams(link, credentials), title)
  if (link) return link.replace(/^(?!\/)/, '/')
  const id = textOf(fieldOf(item, 'id'))
  return id && advertArticleLink(id, title)
}
