// How a web address shows inside the app. Our own web pages are trusted with everything; any other page, also one that
// somebody has uploaded to our servers, can neither lead the app away nor reach into it.

import { config } from '@/config'
import { parseUrl } from '@/lib/query'
import { hasAdvertTokenPlaceholder, isAdvertAuthTargetAllowed } from './advertLink'

export interface WebFrame {
  url: string
  /** What the page may do; all of it when absent. */
  sandbox?: string
  /** Somebody else's site: many refuse to be framed, so the phone's browser is offered. */
  foreignHost?: string
  /** A browser shows nothing of it in a frame, or only the first page. */
  needsBrowser?: boolean
}

/** The shop owners' web application. */
export const MERCHANT_CONSOLE_PATH = '/index/kobanest.portal/index'

const ALLOWED = 'allow-scripts allow-forms allow-popups allow-popups-to-escape-sandbox allow-downloads'

/** Maps as people share them. They refuse every frame, but for those that are made to be embedded. */
const SHARED_MAP =
  /^((www\.)?google\.[a-z.]+\/maps|maps\.google\.[a-z.]+|goo\.gl\/maps|maps\.app\.goo\.gl|maps\.apple(\.com)?|share\.google)[/?](?!.*\bembed\b)/

const needsBrowser = ({ protocol, pathname, host, hostname, search }: URL, appOrigin: string): boolean =>
  (protocol === 'http:' && appOrigin.startsWith('https:')) ||
  /\.pdf$/i.test(pathname) ||
  SHARED_MAP.test(hostname + pathname + search) ||
  host === parseUrl(import.meta.env.VITE_MAPS_SEARCH_URL)?.host

/** Nothing for what is no web page. Our own pages may be named by path alone. */
export function webFrameOf(
  address: string,
  hosts: Parameters<typeof isAdvertAuthTargetAllowed>[1] = config,
  appOrigin = location.origin,
): WebFrame | undefined {
  const text = address.trim()
  const url = parseUrl(text, text.startsWith('/') ? appOrigin : undefined)
  if (!url || !/^https?:$/.test(url.protocol)) return undefined
  const ownHost = isAdvertAuthTargetAllowed(url.href, hosts)
  // A server may read an escaped slash as one, and so find a file of another folder.
  const ours = ownHost && url.pathname.startsWith('/static/pages/') && !/%(2f|5c)/i.test(url.pathname)
  if (ours || (ownHost && url.pathname === MERCHANT_CONSOLE_PATH)) return { url: url.href }
  // An address with the user's credentials stays here.
  const foreignHost = ownHost && hasAdvertTokenPlaceholder(url.href) ? undefined : url.hostname
  return {
    url: url.href,
    // Together with scripts, an origin shared with the app would open every door.
    sandbox: url.origin === appOrigin ? ALLOWED : `${ALLOWED} allow-same-origin`,
    foreignHost,
    needsBrowser: !!foreignHost && needsBrowser(url, appOrigin),
  }
}
