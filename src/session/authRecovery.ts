// What happens when the server no longer accepts a session: one try to renew it, else one message and one sign-in page.

import type { RefusedSession } from '@/app/http/request'
import texts from '@/app/texts/request'
import { toast } from '@/app/toast'
import { useText } from '@/i18n/useText'
import { dismissAllDialogs } from '@/platform/dialogs'
import { topPage } from '@/platform/pages'
import { isAccountRefreshSessionUsable } from '@/stores/accounts/accountSessions'
import { noteSession, storedUser } from '@/stores/stored'
import { leaveGatedPages } from './gate'
import { refreshAccountSession } from './session'
import { openSignIn, signInIsOpen } from './signIn'
import { signOutLocally } from './signOutLocally'

const t = useText(texts)
/** By the token that was refused. */
const recovering = new Map<unknown, Promise<RefusedSession>>()

function signInAgain(): void {
  dismissAllDialogs()
  leaveGatedPages()
  if (!signInIsOpen()) openSignIn()
}

/** The launch has signed the stored user out. Only pages that are of no use without one make way for the sign-in. */
export function sessionEndedAtLaunch(): void {
  void toast(t('unauthorized'), { icon: 'error' })
  leaveGatedPages()
  const path = topPage()?.path ?? ''
  if (path === '/pages/cart' || path.startsWith('/pages/user/setting/')) openSignIn()
}

/** Starts a renewal, or joins the one under way. Undefined when there is nothing to renew with. */
function requestAuthRecovery(): Promise<RefusedSession> | undefined {
  const user = storedUser.read()
  if (!user?.id || !isAccountRefreshSessionUsable(user)) return
  const { token } = user
  const recovery = recovering.get(token) ?? recover().finally(() => recovering.delete(token))
  recovering.set(token, recovery)
  return recovery
}

async function recover(): Promise<RefusedSession> {
  const sameSession = noteSession()
  const token = storedUser.read()?.token
  const outcome = await refreshAccountSession({ force: true })
  // Somebody may have signed in or out meanwhile.
  if (!sameSession()) return 'replaced'
  // Another tab may have been faster than this one.
  if (storedUser.read()?.token !== token) return 'renewed'
  if (outcome !== 'expired') return 'unreachable'
  signOutLocally({ saved: 'forget' })
  void toast(t('unauthorized'), { icon: 'error' })
  signInAgain()
  return 'replaced'
}

/** A 401 response to a request with this token. */
export async function sessionRefused(token: string, sameSession: () => boolean): Promise<RefusedSession> {
  // Another call may have found out earlier.
  if (!sameSession()) return 'replaced'
  if (token !== String(storedUser.read()?.token ?? '')) return 'renewed'
  const recovery = requestAuthRecovery()
  if (recovery !== undefined) return recovery
  signOutLocally()
  signInAgain()
  return 'ended'
}
