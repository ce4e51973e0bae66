// What happens when the server no longer accepts a session: one try to renew it, else one message and one sign-in page.

import type { RefusedSession } from '@/app/http/request'
import texts from '@/app/texts/request'
import { toast } from '@/app/toast'
import { useText } from '@/i18n/useText'
import { topPage } from '@/platform/pages'
import { isAccountRefreshSessionUsable } from '@/stores/accounts/accountSessions'
import { storedUser } from '@/stores/stored'
import { leaveGatedPages } from './gate'
import { refreshAccountSession } from './session'
import { openSignIn, signInIsOpen } from './signIn'
import { signOutLocally } from './signOutLocally'

const t = useText(texts)
/** By the token that was refused. */
const recovering = new Map<unknown, Promise<void>>()

function signInAgain(): void {
  leaveGatedPages()
  if (!signInIsOpen()) openSignIn()
}

/** The launch has signed the stored user out. The gate leads away from the pages that need somebody. */
export function sessionEndedAtLaunch(): void {
  void toast(t('unauthorized'), { icon: 'error' })
  if (topPage()?.path === '/pages/cart') openSignIn()
}

/** Starts a renewal, or joins the one under way. Undefined when there is nothing to renew with. */
function requestAuthRecovery(): Promise<void> | undefined {
  const user = storedUser.read()
  if (!user?.id || !isAccountRefreshSessionUsable(user)) return
  const { token } = user
  const recovery = recovering.get(token) ?? recover().finally(() => recovering.delete(token))
  recovering.set(token, recovery)
  return recovery
}

async function recover(): Promise<void> {
  const { id, token } = storedUser.read() ?? {}
  const outcome = await refreshAccountSession({ force: true })
  const now = storedUser.read()
  // Somebody may have signed in as another user meanwhile.
  if (now?.id !== id || now?.token !== token) return
  if (outcome === 'retry') return void toast(t('networkRetry'), { icon: 'error' })
  if (outcome !== 'expired') return
  signOutLocally({ saved: 'forget' })
  void toast(t('unauthorized'), { icon: 'error' })
  signInAgain()
}

/** A 401 response to a request that this user sent with this token. */
export async function sessionRefused(token: string, userId?: number): Promise<RefusedSession> {
  if (token === String(storedUser.read()?.token ?? '')) {
    const recovery = requestAuthRecovery()
    if (!recovery) {
      signOutLocally()
      signInAgain()
      return 'ended'
    }
    await recovery
  }
  // Another call may have found out earlier, or somebody else have signed in since.
  const now = storedUser.read()
  return now?.token && now.token !== token && now.id === userId ? 'renewed' : 'settled'
}
