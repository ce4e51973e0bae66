import { config } from '@/config'
import type { PageLink } from '@/lib/pageLink'
import { splitAddress } from '@/lib/query'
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
  'lanternbrookia://push/open',
]

/** The very first launch shows the region map in place of the home page. */
export function firstPageOf(address: PageLink, launchArguments: string): PageLink {
  const { path } = splitAddress(address)
  const wanted = ['/pages/index', '/pages/map'].includes(path) && !PURPOSES.some((one) => launchArguments.includes(one))
  if (!wanted || !isFirstLaunch() || config.shopSubdomainSlug) return address
  endFirstLaunch()
  return '/pages/map'
}
