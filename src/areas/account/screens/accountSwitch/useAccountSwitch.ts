// Signs another saved account in without a password. Until its profile has come nothing changes for the current user,
// and when anything fails they are the current user still.

import { computed, onScopeDispose, shallowRef } from 'vue'
import { hideLoading, showLoading } from '@/app/dialogs'
import { toast } from '@/app/toast'
import { fetchAccountProfile, validateStoredAccount } from '@/areas/account/api'
import texts from '@/areas/account/texts/accountSwitch'
import { useText } from '@/i18n/useText'
import { isRecord } from '@/lib/fields'
import { addAccountLink } from '@/links/account'
import { emitAppEvent } from '@/platform/events'
import { relaunch } from '@/platform/pages'
import { login } from '@/session/login'
import { refreshAccountSession } from '@/session/session'
import {
  exchangeAccountSwitchSession,
  issueAccountSwitchSession,
  revokeAccountSwitchSession,
} from '@/session/sessionRequests'
import { signOutLocally } from '@/session/signOutLocally'
import {
  type AccountSession,
  buildAccountSwitchLoginPayload,
  findAccountSession,
  forgetAccountSession,
  isAccountRefreshSessionUsable,
  readAccountSessions,
  rememberAccountSession,
  setPendingAccountSwitch,
  updateAccountSessionCredentials,
} from '@/stores/accounts/accountSessions'
import { useStatisticsStore } from '@/stores/statistics'
import { useUserStore } from '@/stores/user'

const t = useText(texts)

const reasonOf = (failure: unknown) => String((isRecord(failure) && failure.reason) || failure)

/** Fresh credentials for a saved account, saved with it. Fails with a reason. */
async function renew({ id, user }: AccountSession): Promise<AccountSession> {
  const expectedAccessToken = String(user.token)
  const mismatch = { reason: 'profile_mismatch' }
  if (isAccountRefreshSessionUsable(user)) {
    const exchanged = await exchangeAccountSwitchSession(String(user.account_refresh_token))
    if (exchanged.userId !== id) throw mismatch
    // The exchange has used the old refresh token up: the new one is kept whatever else is missing.
    const renewed = updateAccountSessionCredentials(id, { ...exchanged, expectedAccessToken })
    if (!renewed || !exchanged.token) throw mismatch
    return renewed
  }
  const valid = await validateStoredAccount(expectedAccessToken)
  if (!valid) throw { reason: valid === false ? 'expired' : 'network' }
  const issued = await issueAccountSwitchSession(expectedAccessToken)
  const renewed = updateAccountSessionCredentials(id, { ...issued, token: '', expectedAccessToken })
  if (!renewed) throw mismatch
  return renewed
}

export function useAccountSwitch() {
  const user = useUserStore()
  const statistics = useStatisticsStore()
  const saved = shallowRef<AccountSession[]>([])
  /** The current one first, then as last used. */
  const accounts = computed(() => [
    ...saved.value.filter(({ id }) => id === user.id),
    ...saved.value.filter(({ id }) => id !== user.id),
  ])
  let switching = false
  let left = false
  onScopeDispose(() => {
    left = true
    if (switching) hideLoading()
  })

  const read = () => {
    saved.value = readAccountSessions()
  }
  /** False on a full phone: the current account could not be switched back to. */
  function rememberCurrent(): boolean {
    try {
      if (user.id && user.token) rememberAccountSession(user.$state, statistics.$state)
      return true
    } catch {
      return false
    }
  }
  const tellFull = () => void toast(t('phoneFull'), { duration: 2600 })

  async function start(): Promise<void> {
    rememberCurrent()
    read()
    // An account without a refresh session could not be switched back to.
    await refreshAccountSession()
    read()
  }

  async function switchTo({ id }: AccountSession): Promise<void> {
    if (switching || id === user.id) return
    if (!rememberCurrent()) return tellFull()
    const target = findAccountSession(id)
    if (!target || !findAccountSession(user.id)) return
    switching = true
    showLoading(t('switching'))
    const failure = await signIn(target).then(() => '', reasonOf)
    switching = false
    // The page has started anew for the new user by now, so `left` says nothing after a switch.
    if (!failure && user.id === id) {
      hideLoading()
      void toast(t('switchSuccess'))
      return void relaunch('/pages/user')
    }
    const ended = failure === 'expired' || failure === 'refresh_expired'
    if (ended) forgetAccountSession(id)
    if (left) return
    hideLoading()
    read()
    void toast(t(ended ? 'expired' : 'networkFailed'), { duration: 2600 })
  }

  async function signIn(target: AccountSession): Promise<void> {
    const renewed = await renew(target)
    const payload = buildAccountSwitchLoginPayload(renewed, await fetchAccountProfile(String(renewed.user.token)))
    if (!payload) throw { reason: 'profile_mismatch' }
    if (left) return
    const before = findAccountSession(user.id)
    signOutLocally({ saved: 'keep' })
    try {
      await login(payload)
    } catch (error) {
      signOutLocally({ saved: 'keep' })
      if (before) await login({ userinfo: before.user, statistics: before.statistics ?? {} })
      throw error
    }
    emitAppEvent('signed-in', undefined)
  }

  function remove({ id, user }: AccountSession): void {
    void revokeAccountSwitchSession(String(user.account_refresh_token ?? ''))
    forgetAccountSession(id)
    read()
  }

  /** The sign-in page leads back to the current account when the user changes their mind. */
  function add(): void {
    if (switching) return
    if (!rememberCurrent()) return tellFull()
    if (!setPendingAccountSwitch(user.id)) return
    signOutLocally({ saved: 'keep' })
    relaunch(addAccountLink())
  }

  return { accounts, start, read, switchTo, remove, add }
}
