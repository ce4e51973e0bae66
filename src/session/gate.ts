// The sign-in gate, and what a change of the user does to the open pages. Both follow the marks in `app/routes.ts`.
// A guest's stack never holds a gated page, so going back from the sign-in page can't lead to it again.

import { watch } from 'vue'
import { hideLoading } from '@/app/dialogs'
import { buildAuthEntryUrl, findReturnPage } from '@/app/links/returnRoute'
import texts from '@/app/texts/request'
import { toast } from '@/app/toast'
import { useText } from '@/i18n/useText'
import { dismissAllDialogs } from '@/platform/dialogs'
import {
  addressOf,
  beforePageLoad,
  closeLowerPages,
  findRoute,
  guardNavigation,
  relaunch,
  restartPages,
  topPage,
  type Visit,
} from '@/platform/pages'
import { useUserStore } from '@/stores/user'
import { refreshAccountSession } from './session'
import { signInIsOpen } from './signIn'

const t = useText(texts)

/** Milliseconds that a page waits for its user's renewal. */
const PATIENCE = 5000

const isGated = (page?: Pick<Visit, 'route' | 'query'>) => !!page?.route.needsSignIn?.(page.query)

const isGuest = () => !useUserStore().isLoggedIn()

/** Closes every gated page. The sign-in page takes the place of one on top, and leads back to it. */
export function leaveGatedPages(): void {
  closeLowerPages(isGated)
  const top = topPage()
  if (!top || !isGated(top)) return
  dismissAllDialogs()
  top.replace(buildAuthEntryUrl(addressOf(top)))
}

/** Somebody has signed in elsewhere: a sign-in page here gives way to the one that it leads back to. */
export function leaveSignInPage(): void {
  const returnTo = findReturnPage(topPage()?.query.url)
  if (returnTo && signInIsOpen() && !isGuest()) relaunch(returnTo)
}

/** For the pages that no navigation guard has stopped: restored by a reload, or waiting for a renewal. */
async function renewOrLeave(): Promise<void> {
  if (isGuest()) leaveGatedPages()
  // Whoever can't be renewed is signed in all the same: the page says that it could not load, or its first request ends
  // the session, with a word on why. Where the server hangs, a page that stands can at least be left.
  else {
    const slow = new Promise((goOn) => setTimeout(goOn, PATIENCE, 'slow'))
    if ((await Promise.race([refreshAccountSession(), slow])) === 'slow') void toast(t('waiting'))
  }
}

function onUserChange(otherAccount: boolean): void {
  // A page that is not drawn yet has nothing of the former user. The sign-in pages make an account count as signed in.
  const isStale = ({ route, drawn, path }: Visit) =>
    !!route.aboutUser && drawn && (otherAccount || !path.startsWith('/pages/user/auth/'))
  if (isGuest()) leaveGatedPages()
  const top = topPage()
  if (top && isStale(top)) {
    // A "yes" to what the former user was asked would be sent in the name of the new one.
    dismissAllDialogs()
    hideLoading()
  }
  restartPages(isStale)
}

/** Call it before guards that change where the sign-in page is. Returns a function that ends it. */
export function startSignInGate(): () => void {
  const user = useUserStore()
  const stops = [
    guardNavigation((link) => (isGated(findRoute(link)) && isGuest() ? buildAuthEntryUrl(link) : link)),
    beforePageLoad((visit) => (isGated(visit) && (isGuest() || user.awaitsRenewal()) ? renewOrLeave() : undefined)),
    watch([() => user.id, () => user.isLoggedIn()], ([id], [formerId]) => onUserChange(id !== formerId)),
  ]
  return () => {
    for (const stop of stops) stop()
  }
}
