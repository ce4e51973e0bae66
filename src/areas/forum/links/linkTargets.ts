// Where a link in a post may lead. No credential travels with it, and one to our own pages opens in the app.

import { readOwnAddress } from '@/app/links/ownAddress'
import { safeDecodeURIComponent } from '@/lib/query'
import { buildShopSubdomainLandingRoute } from '@/lib/shopSlug'
import { appendPickupShareContext } from '@/links/pickupContext'

const words = (text: string) => new Set(text.split(' '))

const FORUM_LINK_TOKEN_KEYS = words(
  'token xtoken accesstoken refreshtoken accountrefreshtoken idtoken oauthtoken oauthverifier authtoken logintoken sessiontoken usertoken encryptedtoken authorization bearertoken sessionid phpsessid',
)
/** Their values may hold a further link. */
const FORUM_LINK_REDIRECT_KEYS = words(
  'url path link href redirect redirecturl redirecturi return returnurl returnto next target continue callback callbackurl',
)
const DEEPEST = 5
const FORUM_LINK_MAX_LENGTH = 8192

const FORUM_APP_LINK_ROUTES: ReadonlySet<string> = words(
  [
    '/pages/index /pages/home /pages/map /pages/category /pages/cart /pages/user',
    '/pages/article/list /pages/article/details /pages/activity/points-gift /pages/page/index /pages/page/search',
    '/pages/user/activity/index /pages/user/invite',
    '/pages/user/tools/index /pages/user/tools/hspCalculator /pages/user/tools/gaimenQuiz /pages/user/help',
    '/pages/user/settleIn /pages/user/setting/about /pages/user/setting/helpList /pages/user/setting/helpDetails',
    '/pages/discover/index /pages/discover/channel',
    '/pages/forum/forum /pages/forum/follow /pages/forum/homepage /pages/forum/postList /pages/forum/postDetails',
    '/pages/forum/postSearch /pages/forum/Introduction',
    '/pages/forum/v2/home /pages/forum/v2/postList /pages/forum/v2/postDetails /pages/forum/v2/search',
    '/pages/forum/v2/homepage',
    '/pages/product/goods /pages/product/list /pages/product/comment /pages/shop/list /pages/shop/index',
    '/pages/shop/info /pages/shop/product/list',
    '/pages/apps/groups/index /pages/apps/groups/goods /pages/apps/groups/team',
  ].join(' '),
)

const decode = (text: string) => safeDecodeURIComponent(text.replaceAll('+', ' '))
/** "Access-Token" and "access_token" are one name. */
const keyOf = (name: string) => decode(name).replace(/[-_]/g, '').toLowerCase()

function cleanQuery(query: string, depth: number): string {
  return query
    .split('&')
    .filter(Boolean)
    .flatMap((pair) => {
      const split = pair.indexOf('=')
      const name = split < 0 ? pair : pair.slice(0, split)
      const key = keyOf(name)
      if (FORUM_LINK_TOKEN_KEYS.has(key)) return []
      const value = decode(pair.slice(split + 1))
      const isLink = /^(https?:\/\/|#?\/pages\/|pages\/)/i.test(value)
      if (split < 0 || !FORUM_LINK_REDIRECT_KEYS.has(key) || !isLink) return [pair]
      if (depth >= DEEPEST) return []
      const clean = sanitize(value, depth + 1)
      return [clean === value ? pair : `${name}=${encodeURIComponent(clean)}`]
    })
    .join('&')
}

/** Cleans what follows the first "?"; with nothing left the "?" goes, too. */
function cleanPart(part: string, depth: number): string {
  const [path, ...query] = part.split('?')
  const clean = cleanQuery(query.join('?'), depth)
  return clean ? `${path}?${clean}` : path
}

function sanitize(url: string, depth: number): string {
  const text = url.trim()
  const [main, ...rest] = text.split('#')
  const fragment = rest.join('#')
  const bareQuery = !fragment.includes('?') && fragment.includes('=') && !fragment.startsWith('/')
  const clean = bareQuery ? cleanQuery(fragment, depth) : cleanPart(fragment, depth)
  return cleanPart(main, depth) + (clean && `#${clean}`)
}

/** The link without anything that looks like a credential, also inside links that it carries along. */
export const sanitizeForumLinkUrl = (url: unknown): string => sanitize(String(url ?? ''), 0)

function checkRoute(address: string): string {
  const [path, ...query] = address.split('#')[0].split('?')
  const route = safeDecodeURIComponent(path)
  if (!FORUM_APP_LINK_ROUTES.has(route)) return ''
  const pairs = query
    .join('?')
    .split('&')
    .filter((pair) => pair && decode(pair.split('=')[0]).toLowerCase() !== 'open_app')
  return pairs.length ? `${route}?${pairs.join('&')}` : route
}

/** A shop's own address leads to the shop, with the pickup point that the link may name. */
function shopRoute(slug: string, query: string): string {
  const pairs = query
    .split('&')
    .map((pair) => [decode(pair.split('=')[0]).toLowerCase(), decode(pair.split('=').slice(1).join('='))])
  // Of a name that comes twice, the first counts.
  return appendPickupShareContext(buildShopSubdomainLandingRoute(slug), Object.fromEntries(pairs.reverse()))
}

/** The route of the app that a link means, or nothing. */
export function resolveForumAppLink(url: unknown): string {
  const link = sanitizeForumLinkUrl(url)
  // biome-ignore lint/suspicious/noControlCharactersInRegex: they are what is looked for
  if (!link || link.length > FORUM_LINK_MAX_LENGTH || /[\s\\\u0000-\u001F\u007F]/.test(link)) return ''
  if (/^\/?pages\//.test(link)) return checkRoute(link.replace(/^\/?/, '/'))

  const own = readOwnAddress(link)
  if (!own) return ''
  if (own.route !== undefined) return checkRoute(own.route)
  return own.shop ? shopRoute(own.shop, own.query) : '/pages/index'
}
