import { buildAuthEntryUrl } from '@/areas/account/returnRoute'
import { openPage, topPage } from '@/platform/pages'

/** The way to the sign-in page, which leads back to the given route afterwards. */
export function openSignIn(returnTo = ''): void {
  openPage(buildAuthEntryUrl(returnTo))
}

export const signInIsOpen = () => !!topPage()?.path.startsWith('/pages/user/auth/')
