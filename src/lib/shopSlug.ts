// A shop can have a sub-domain of its own, whose one label is the shop's slug.

import { type PageLink, pageLink } from './pageLink'

/** Our own hosts and services. */
const RESERVED_LABELS: readonly string[] =
  'admin api bbs cdn dev pelto h5 mail mini official tavorine static ferrowise web www'.split(' ')

export const normalizeShopDomainSlug = (value: unknown): string =>
  String(value ?? '')
    .trim()
    .toLowerCase()

export function isValidShopDomainSlug(value: unknown): boolean {
  const slug = normalizeShopDomainSlug(value)
  return /^[a-z\d][a-z\d-]{1,30}[a-z\d]$/.test(slug) && !RESERVED_LABELS.includes(slug)
}

/** The shop that has this host for itself, or nothing. */
export function getShopSlugFromHostname(hostname: string, rootDomain: string): string {
  const host = normalizeShopDomainSlug(hostname).replace(/\.$/, '')
  const label = host.endsWith(`.${rootDomain}`) ? host.slice(0, -rootDomain.length - 1) : ''
  return isValidShopDomainSlug(label) ? label : ''
}

export const buildShopSubdomainLandingRoute = (slug: unknown): PageLink | '' =>
  isValidShopDomainSlug(slug)
    ? pageLink('/pages/shop/index', { slug: normalizeShopDomainSlug(slug), from_subdomain: 1 })
    : ''
