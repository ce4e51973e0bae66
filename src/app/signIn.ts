import { buildAuthEntryUrl } from '@/areas/account/returnRoute'
import { openPage, topPage } from '@/platform/pages'
import { useUserStore } from '@/stores/user'

/** The way to the sign-in page, which leads back to the given route afterwards. */
export function openSignIn(returnTo = ''): void {
  openPage(buildAuthEntryUrl(returnTo))
}

export const signInIsOpen = () => !!topPage()?.path.startsWith('/pages/user/auth/')

/** Opens a page that needs somebody signed in; a guest signs in first and is led there. */
export function auth(route: string): void {
  if (useUserStore().signedIn()) openPage(route)
  else openSignIn(route)
}
