import { config } from '@/config'
import { type PageLink, pageLink } from '@/lib/pageLink'
import { getParam, splitAddress } from '@/lib/query'
import { buildShopSubdomainLandingRoute } from '@/lib/shopSlug'
import { endFirstLaunch, isFirstLaunch } from '@/stores/region'

/** Whoever comes back from a sign-in or a payment, or follows a link, has something else in mind. */
const PURPOSES = [
  'google-auth/callback',
  '/app/google-auth',
  'twitter-auth/callback',
  '/app/twitter-auth',
  'apple-auth/callback',
  'stripe_return=1',
  '://stripe-return',
  'lanternbrookia://open',
  // Any web link of ours
  'http',
  'lanternbrookia://push/open',
]

/** A shop's own host starts on that shop. Elsewhere the very first launch shows the region map in place of home. */
export function firstPageOf(address: PageLink, launchArguments: string): PageLink {
  const { path, query } = splitAddress(address)
  const landing = buildShopSubdomainLandingRoute(config.shopSubdomainSlug)
  if (landing) {
    const { pickup_point_id, pickup_slot_id } = { ...getParam(location.search.slice(1)), ...query }
    return pageLink(landing, { pickup_point_id, pickup_slot_id })
  }
  const wanted = ['/pages/index', '/pages/map'].includes(path) && !PURPOSES.some((one) => launchArguments.includes(one))
  if (!wanted || !isFirstLaunch()) return address
  endFirstLaunch()
  return '/pages/map'
}
