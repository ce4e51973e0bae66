// `auth_entry=1` makes the in-app web page run an advert again, with the user's credentials and without a tap. Anybody
// can write that into a link, so it counts only in addresses that the app itself has built. They are kept in storage,
// since a sign-in can leave the app and a phone can reload it.

import type { PageLink } from '@/lib/pageLink'
import { stored } from '@/platform/storage'
import { type AdvertItem, buildAdvertAuthReturnRoute } from './advertLink'

const KEPT = 10
const issued = stored<string[]>('kobanest:advert-auth-entries', [])

/** The link that runs this advert again. Only for an advert that the user has tapped. */
export function issueAuthEntry(item: AdvertItem): PageLink {
  const link = buildAdvertAuthReturnRoute(item)
  issued.write([link, ...issued.read().filter((other) => other !== link)].slice(0, KEPT))
  return link
}

export const isIssuedAuthEntry = (link: PageLink): boolean => issued.read().includes(link)
