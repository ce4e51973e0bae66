import { defineStore } from 'pinia'
import { clearPendingAccountSwitch, rememberAccountSession } from '@/areas/account/accountSessions'
import {
  clearPendingEmailBinding,
  getPendingEmailBinding,
  rememberPendingEmailBinding,
} from '@/areas/account/pendingBinding'
import { issueAccountSwitchSession } from '@/areas/account/sessionRequests'
import { storedLinkedAccounts } from '@/areas/account/stored'
import { nowInSeconds } from '@/lib/nowInSeconds'
import { useChatStore } from './chat'
import { assignKnownKeys, createUserInitialState, type UserState } from './records'
import { useStatisticsStore } from './statistics'
import { storedUser } from './stored'
import { normalizeUserPayload } from './userPayload'

/** What a sign-in, an issued or an exchanged session brings. */
export interface RefreshCredentials {
  accountRefreshToken?: string
  accountRefreshExpiresAt?: number
  /** Given: they are taken only while this user with this token is the current one. */
  expectedUserId?: number
  expectedAccessToken?: string
}

function mayAct(user: Partial<UserState> | null): boolean {
  const expiry = Number(user?.expiretime) || 0
  return Number(user?.id) > 0 && !!String(user?.token ?? '').trim() && !(expiry > 0 && expiry <= nowInSeconds())
}

/** The signed-in user, saved whole on every change. */
export const useUserStore = defineStore('user', {
  state: createUserInitialState,
  actions: {
    /** An account that still has to bind an e-mail address counts as signed out. */
    signedIn(): boolean {
      if (getPendingEmailBinding(this.$state, { allowExpired: true })) return false
      return (this.isLogin && mayAct(this.$state)) || mayAct(storedUser.read())
    },

    save() {
      storedUser.write(this.$state)
    },

    reset() {
      Object.assign(this, createUserInitialState())
    },

    /** Accounts in the middle of a binding never enter the list of saved accounts. */
    remember(statistics: unknown = null) {
      if (getPendingEmailBinding(this.$state, { allowExpired: true })) return
      try {
        rememberAccountSession(this.$state, statistics)
      } catch (error) {
        // A full phone keeps no list, but the user is signed in all the same.
        console.warn('[account-switch]', error)
      }
    },

    setUserInfo(payload: unknown) {
      assignKnownKeys(this.$state, normalizeUserPayload(payload))
      this.save()
      this.remember()
    },

    setAccountSwitchCredential(credentials: RefreshCredentials) {
      const { expectedUserId, expectedAccessToken } = credentials
      if ((expectedUserId && expectedUserId !== this.id) || (expectedAccessToken && expectedAccessToken !== this.token))
        return
      this.account_refresh_token = String(credentials.accountRefreshToken ?? '').trim()
      this.account_refresh_expires_at = Number(credentials.accountRefreshExpiresAt) || 0
      this.save()
      this.remember()
    },

    /**
     * Signs the user of a sign-in result in on this device. False when another sign-in or a sign-out overtook it,
     * "binding" when the account still needs an e-mail address.
     */
    async login(payload: Record<string, unknown>): Promise<boolean | 'binding'> {
      const binding = Array.isArray(payload.need_complete) && payload.need_complete.includes('email')
      if (binding) rememberPendingEmailBinding(payload)
      else clearPendingEmailBinding()
      storedLinkedAccounts.remove()
      const statistics = useStatisticsStore()
      if (this.id && Number(normalizeUserPayload(payload).id) !== this.id) {
        // Nothing of the former user may show up with the new one.
        useChatStore().close()
        this.reset()
        statistics.reset()
      }
      // Only a refresh session that comes with this sign-in belongs to it.
      this.account_refresh_token = ''
      this.account_refresh_expires_at = 0
      this.setUserInfo(payload)
      this.isLogin = !binding
      this.save()
      const { id, token } = this

      if (token && !(this.account_refresh_token && this.account_refresh_expires_at > nowInSeconds())) {
        try {
          const issued = await issueAccountSwitchSession(token)
          this.setAccountSwitchCredential({ ...issued, expectedUserId: id, expectedAccessToken: token })
        } catch (error) {
          // The common store's next refresh issues one.
          console.warn('[account-switch] refresh session issue failed', error)
        }
      }
      if (this.id !== id || this.token !== token) return false
      if (binding) return 'binding'

      statistics.replace(payload.statistics)
      this.remember(statistics.$state)
      clearPendingAccountSwitch()
      void useChatStore().connectSocket()
      return true
    },
  },
})
