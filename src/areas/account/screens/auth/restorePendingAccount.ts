// Whoever began to add an account and changes their mind gets the previous account back.

import { emitAppEvent } from '@/platform/events'
import { relaunch } from '@/platform/pages'
import { login } from '@/session/login'
import { exchangeAccountSwitchSession } from '@/session/sessionRequests'
import {
  type AccountSession,
  applyAccountSessionToStorage,
  clearPendingAccountSwitch,
  findAccountSession,
  getPendingAccountSwitch,
  isAccountRefreshSessionUsable,
  updateAccountSessionCredentials,
} from '@/stores/accounts/accountSessions'
import { useStatisticsStore } from '@/stores/statistics'
import { useUserStore } from '@/stores/user'

/** False when there was nobody to bring back. */
export async function restorePendingAccount(): Promise<boolean> {
  const saved = findAccountSession(getPendingAccountSwitch())
  const session = saved && (await renew(saved))
  if (!session || !applyAccountSessionToStorage(session)) {
    clearPendingAccountSwitch()
    return false
  }
  useUserStore().reset()
  useStatisticsStore().reset()
  await login({ userinfo: session.user, statistics: session.statistics ?? {} })
  clearPendingAccountSwitch()
  emitAppEvent('signed-in', undefined)
  return relaunch('/pages/user/setting/accountSwitch')
}

/** The session as it was saved serves too, as long as its access token lives. */
async function renew(saved: AccountSession): Promise<AccountSession | null> {
  if (!isAccountRefreshSessionUsable(saved.user)) return saved
  try {
    const exchanged = await exchangeAccountSwitchSession(String(saved.user.account_refresh_token))
    return updateAccountSessionCredentials(saved.id, { ...exchanged, expectedAccessToken: saved.user.token })
  } catch (error) {
    console.warn('[account-switch]', error)
    return saved
  }
}
