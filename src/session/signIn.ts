import { watch } from 'vue'
import { buildAuthEntryUrl } from '@/app/links/returnRoute'
import { goBack } from '@/app/navigation'
import { ENTRY_ROUTE } from '@/app/routes'
import type { PageLink } from '@/lib/pageLink'
import { addressOf, onPageShow, openPage, replacePage, topPage, usePage } from '@/platform/pages'
import { useUserStore } from '@/stores/user'

/** The way to the sign-in page, which leads back to the given route afterwards. */
export function openSignIn(returnTo?: PageLink): void {
  openPage(buildAuthEntryUrl(returnTo))
}

export const signInIsOpen = () => !!topPage()?.path.startsWith('/pages/user/auth/')

/** For a page that is about the signed-in user: a guest signs in first and comes back. */
export function useSignedInPage(): void {
  const visit = usePage()
  const user = useUserStore()
  const signInFirst = () => {
    if (!user.isLogin && visit === topPage()) replacePage(buildAuthEntryUrl(addressOf(visit)))
  }
  // Whoever comes back from the sign-in page as a guest has changed their mind.
  onPageShow((first) => (first || user.isLogin ? signInFirst() : goBack({ fallbackUrl: ENTRY_ROUTE })))
  // Another tab may sign the user out.
  watch(() => user.isLogin, signInFirst)
}

/** Opens a page that needs somebody signed in; a guest signs in first and is led there. */
export function auth(route: PageLink): void {
  if (useUserStore().isLoggedIn()) openPage(route)
  else openSignIn(route)
}
