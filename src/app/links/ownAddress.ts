// The app's pages have web addresses, too: on our web site, and on the sites that shops have for themselves. Inside the
// app such an address means the page itself.

import { config } from '@/config'
import type { PageLink } from '@/lib/pageLink'
import { getParam } from '@/lib/query'
import { buildShopSubdomainLandingRoute, getShopSlugFromHostname } from '@/lib/shopSlug'
import { systemInfo } from '@/platform/device'
import { toPageLink } from '@/platform/pages'

/** Web pages that frame a page of the app. In the phone's app that frame would keep nothing: it gets no cookies. */
const TOOL_FRAMES: Record<string, string> = {
  '/static/pages/tools/hsp-calculator': '/pages/user/tools/hspCalculator',
  '/static/pages/tools/gaimen-quiz': '/pages/user/tools/gaimenQuiz',
}

/** What stands behind an address of ours: a page by its route, else the front page of a shop or of the app. */
export type OwnAddress = { route: string } | { route?: undefined; shop: string; query: string }

/** Links that were shared on a developer's machine name its hosts in place of ours. */
function asPublicAddress(url: string): string {
  const [origin, slug] = /^https?:\/\/(?:([a-z\d-]+)\.)?localhost(?::\d+)?/.exec(url) ?? []
  if (origin !== (slug ? config.shopOriginOf(slug) : config.mainSiteOrigin)) return url
  return (slug ? `https://${slug}.${config.rootDomain}` : config.mainH5Origin) + url.slice(origin.length)
}

/** Nothing for any other address, and for our web pages that are no part of the app. */
export function readOwnAddress(address: string): OwnAddress | undefined {
  const parts = /^(https?):\/\/([a-z\d.-]+)(?::(\d+))?([^?#]*)(?:\?([^#]*))?(#.*)?$/i.exec(asPublicAddress(address))
  if (!parts) return undefined
  const [, scheme, written, port, path, query = '', fragment = ''] = parts
  if (path && !path.startsWith('/')) return undefined
  const main = new URL(config.mainH5Origin)
  const usualPort = scheme.toLowerCase() === 'https' ? '443' : '80'
  if (port && port !== usualPort && port !== main.port) return undefined
  const host = written.toLowerCase().replace(/\.$/, '')
  const shop = getShopSlugFromHostname(host, config.rootDomain)
  if (host !== main.hostname && !shop) return undefined

  const tool = systemInfo().os !== 'browser' && TOOL_FRAMES[path.replace(/\.html$/, '')]
  if (tool) return { route: tool }
  const isRoot = ['', '/', '/index.html'].includes(path)
  if (isRoot && fragment.startsWith('#/pages/')) return { route: fragment.slice(1) }
  if (path.startsWith('/pages/') && !fragment.startsWith('#/')) return { route: query ? `${path}?${query}` : path }
  return isRoot && ['', '#', '#/'].includes(fragment) ? { shop, query } : undefined
}

/** The page of the app that a web address means, if any. */
export function ownPageOf(address: string): PageLink | undefined {
  const own = readOwnAddress(address.trim())
  if (!own) return undefined
  if (own.route !== undefined) return toPageLink(own.route.split('#')[0])
  // A front page that wants to know the user is that of another service.
  if ('token' in getParam(own.query)) return undefined
  const shop = buildShopSubdomainLandingRoute(own.shop)
  return toPageLink(shop ? [shop, own.query].filter(Boolean).join('&') : '/pages/index')
}
