// What happens when the server no longer accepts a session: one try to renew it, else one message and one sign-in page.

import { isAccountRefreshSessionUsable } from '@/areas/account/accountSessions'
import { signOutLocally } from '@/areas/account/signOutLocally'
import { useText } from '@/i18n/useText'
import { useCommonStore } from '@/stores/common'
import { storedUser } from '@/stores/stored'
import { openSignIn, signInIsOpen } from './signIn'
import texts from './texts/request'
import { toast } from './toast'

const t = useText(texts)
let recovering = false

function signInAgain(): void {
  if (!signInIsOpen()) openSignIn()
}

/** Starts a renewal, or joins the one under way. False when there is nothing to renew with. */
export function requestAuthRecovery(): boolean {
  const user = storedUser.read()
  if (!user?.id || !isAccountRefreshSessionUsable(user)) return false
  if (!recovering) {
    recovering = true
    void recover().finally(() => {
      recovering = false
    })
  }
  return true
}

async function recover(): Promise<void> {
  const { id, token } = storedUser.read() ?? {}
  const outcome = await useCommonStore().refreshAccountSession({ force: true })
  if (outcome === 'retry') return void toast(t('networkRetry'), { icon: 'error' })
  const now = storedUser.read()
  // Somebody may have signed in as another user meanwhile.
  if (outcome !== 'expired' || now?.id !== id || now?.token !== token) return
  signOutLocally({ saved: 'forget' })
  void toast(t('unauthorized'), { icon: 'error' })
  signInAgain()
}

/** An answer of 401 to a call that carried this token. True when the user should read what it says. */
export function sessionRefused(token: string): boolean {
  // The session has changed since the call was sent, or its end has been told already.
  if (token !== String(storedUser.read()?.token ?? '')) return false
  if (requestAuthRecovery()) return false
  signOutLocally()
  signInAgain()
  return true
}
