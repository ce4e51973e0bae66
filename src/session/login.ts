import { listOf } from '@/lib/fields'
import { nowInSeconds } from '@/lib/nowInSeconds'
import { wireOf } from '@/lib/wire'
import { emitAppEvent } from '@/platform/events'
import { clearPendingAccountSwitch } from '@/stores/accounts/accountSessions'
import { clearPendingEmailBinding, rememberPendingEmailBinding } from '@/stores/accounts/pendingBinding'
import { useChatStore } from '@/stores/chat'
import { useStatisticsStore } from '@/stores/statistics'
import { beginSession, storedLinkedAccounts } from '@/stores/stored'
import { useUserStore } from '@/stores/user'
import { readUserPayload } from '@/stores/userPayload'
import type { WireSignIn } from '@/stores/wire'
import { issueAccountSwitchSession } from './sessionRequests'
import { removeSessionValues } from './usersValues'

declare module '@/platform/events' {
  interface AppEvents {
    /** A sign-in result that nothing has overtaken, also one that still needs its e-mail address. */
    'login-saved': Record<string, unknown>
  }
}

/**
 * Signs the user of a sign-in result in on this device. False when another sign-in or a sign-out overtook it,
 * "binding" when the account still needs an e-mail address.
 */
export async function login(payload: Record<string, unknown>): Promise<boolean | 'binding'> {
  const user = useUserStore()
  const { need_complete, statistics: counters } = wireOf<WireSignIn>(payload)
  const binding = listOf(need_complete).includes('email')
  if (binding) rememberPendingEmailBinding(payload)
  else clearPendingEmailBinding()
  storedLinkedAccounts.remove()
  const statistics = useStatisticsStore()
  // An answer without an id is about the user who is here.
  const isNew = (Number(readUserPayload(payload).id) || user.id) !== user.id
  // Nothing of a former user may show up with the new one. Earlier versions left some of it to guests.
  if (isNew) removeSessionValues()
  if (isNew && user.id) {
    useChatStore().close()
    user.reset()
    statistics.reset()
  }
  beginSession()
  // Only a refresh session that comes with this sign-in belongs to it.
  user.account_refresh_token = ''
  user.account_refresh_expires_at = 0
  user.setUserInfo(payload)
  user.isLogin = !binding
  user.save()
  // Nobody goes back to the account beside which this one was added.
  if (!binding) clearPendingAccountSwitch()
  const { id, token } = user

  if (token && !(user.account_refresh_token && user.account_refresh_expires_at > nowInSeconds())) {
    try {
      const issued = await issueAccountSwitchSession(token)
      user.setAccountSwitchCredential({ ...issued, expectedUserId: id, expectedAccessToken: token })
    } catch (error) {
      // The next refresh issues one.
      console.warn('[account-switch] refresh session issue failed', error)
    }
  }
  if (user.id !== id || user.token !== token) return false
  emitAppEvent('login-saved', payload)
  if (binding) return 'binding'

  statistics.replace(counters)
  user.remember(statistics.$state)
  void useChatStore().connectSocket()
  return true
}
