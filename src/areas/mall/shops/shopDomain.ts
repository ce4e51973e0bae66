// The web addresses of shops, and the way from a shop's own host to the main site. That host shows the shop's home
// alone: a user's session and cart are kept on the main site.

import { config } from '@/config'
import type { LinkId, PageLink } from '@/lib/pageLink'
import { isValidShopDomainSlug, normalizeShopDomainSlug } from '@/lib/shopSlug'
import { buildShopReturnRoute } from '@/links/mall'
import { hideRouteInAddress, type Visit } from '@/platform/pages'

interface ShopDomain {
  domainSlug?: string
  domainStatus?: string
}

/** Empty on any other host, and in the phone's app. */
export const getRuntimeShopSlug = (): string => config.shopSubdomainSlug

export const isShopSubdomainRuntime = (): boolean => !!getRuntimeShopSlug()

export const hasActiveShopDomain = ({ domainSlug, domainStatus = '' }: ShopDomain): boolean =>
  domainStatus.trim().toLowerCase() === 'active' && isValidShopDomainSlug(domainSlug)

const buildMainSiteH5Url = (route = ''): string =>
  `${config.mainSiteOrigin}/#${(route || '/pages/home').trim().replace(/^\/?/, '/')}`

/** The shop's own address while that is live, else its page on the main site. */
export const buildShopShareUrl = (shop: ShopDomain & { shopId?: LinkId }): string =>
  hasActiveShopDomain(shop)
    ? `${config.shopOriginOf(normalizeShopDomainSlug(shop.domainSlug))}/`
    : buildMainSiteH5Url(buildShopReturnRoute(shop.shopId))

/** True when this is a shop's host, and the browser is now on its way to the main site. */
export function redirectShopActionToMainSite(route: PageLink | string): boolean {
  if (isShopSubdomainRuntime()) location.assign(buildMainSiteH5Url(route))
  return isShopSubdomainRuntime()
}

/** Visitors see the shop's address as it was given to them. */
export function cleanShopSubdomainAddressBar(page: Visit): boolean {
  if (isShopSubdomainRuntime()) hideRouteInAddress(page)
  return isShopSubdomainRuntime()
}
