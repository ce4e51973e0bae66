import { buildAuthEntryUrl } from '@/app/links/returnRoute'
import type { PageLink } from '@/lib/pageLink'
import { openPage, topPage } from '@/platform/pages'
import { useUserStore } from '@/stores/user'

/** Opens the sign-in page, which leads to `returnTo` afterwards, else back to the current page. */
export function openSignIn(returnTo?: PageLink): void {
  openPage(buildAuthEntryUrl(returnTo))
}

export const signInIsOpen = () => !!topPage()?.path.startsWith('/pages/user/auth/')

/** Gates an action: `if (!ensureLoggedIn()) return`. A guest gets the sign-in page. */
export function ensureLoggedIn(returnTo?: PageLink): boolean {
  if (useUserStore().isLoggedIn()) return true
  openSignIn(returnTo)
  return false
}

/** A link that guests follow only after signing in, though its page is open to them. */
export function auth(link: PageLink): void {
  if (ensureLoggedIn(link)) openPage(link)
}

/** The same, but the sign-in leads back to the current page, as the link may name a user that there isn't yet. */
export function openSignedIn(link: PageLink): void {
  if (ensureLoggedIn()) openPage(link)
}
