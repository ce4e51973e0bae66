// Links that somebody shared and that open the app: "lanternbrookia://open?path=" and a page's route, or the page's
// address on our web site, which phones hand over to the app as it is.

import { ownPageOf } from '@/app/links/ownAddress'
import type { PageLink } from '@/lib/pageLink'
import { isYounger } from '@/lib/time'
import { addressOf, findRoute, relaunch, toPageLink } from '@/platform/pages'

const PREFIX = 'lanternbrookia://open?'
const LONGEST_ROUTE = 2048
/** A shared link opens these pages and nothing else. */
const allowedRoutes = new Set<string>([
  '/pages/user/auth/auth',
  '/pages/activity/points-gift',
  '/pages/product/goods',
  '/pages/apps/groups/goods',
  '/pages/forum/v2/postDetails',
] satisfies PageLink[])

/** Empty when the escapes are broken: what comes from outside is not guessed at. */
function decode(text: string): string {
  try {
    return decodeURIComponent(text)
  } catch {
    return ''
  }
}

const nameOf = (pair: string) => decode(pair.split('=')[0]).toLowerCase()

/** The route as the app may open it, else an empty text. */
function normalizeKobanestAppRoute(text: string): string {
  const route = text.trim()
  if (!route || route.length > LONGEST_ROUTE || route.includes('://') || /[\\\0]/.test(route)) return ''
  const [path, ...query] = route
    .replace(/^#/, '')
    .replace(/^(?!\/)/, '/')
    .split('?')
  if (!allowedRoutes.has(decode(path))) return ''
  const pairs = query
    .join('?')
    .split('&')
    .filter((pair) => pair && nameOf(pair) !== 'open_app')
  return decode(path) + (pairs.length ? `?${pairs.join('&')}` : '')
}

/** The route that a launch argument text asks for; empty for texts of any other kind. */
export function parseKobanestAppOpenArgs(launchText: string): string {
  const text = launchText.trim()
  if (!text.toLowerCase().startsWith(PREFIX)) return ''
  const pair = text
    .slice(PREFIX.length)
    .split('&')
    .find((pair) => nameOf(pair) === 'path')
  return normalizeKobanestAppRoute(decode(pair?.split('=').slice(1).join('=') ?? ''))
}

/** The page that an address of our web site shows, without the mark by which the site offers the app. */
function webLinkPage(launchText: string): PageLink | undefined {
  const found = /^https?:/i.test(launchText.trim()) ? findRoute(ownPageOf(launchText) ?? '') : undefined
  if (!found) return undefined
  const { open_app: _, ...query } = found.query
  return addressOf({ ...found, query })
}

const REPEAT_AFTER = 1500
let opened = { text: '', at: 0 }

/**
 * Takes the launch arguments when they are a shared link. The same arguments are read again on every show: only a link
 * that has just arrived may open its page a second time.
 */
export function handleSharedAppOpenArgs(launchText: string, justArrived: boolean): boolean {
  const link = toPageLink(parseKobanestAppOpenArgs(launchText)) ?? webLinkPage(launchText)
  if (!link) return false
  if (launchText === opened.text && (!justArrived || isYounger(opened.at, REPEAT_AFTER))) return true
  opened = { text: launchText, at: Date.now() }
  relaunch(link)
  return true
}
