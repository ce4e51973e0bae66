import { defineStore } from 'pinia'
import { nowInSeconds } from '@/lib/nowInSeconds'
import { isAccountRefreshSessionUsable, rememberAccountSession } from './accounts/accountSessions'
import { getPendingEmailBinding } from './accounts/pendingBinding'
import { assignUser, createUserInitialState, type UserState } from './records'
import { storedUser } from './stored'
import { readUserPayload } from './userPayload'

/** What a sign-in, an issued or an exchanged session brings. */
interface RefreshCredentials {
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
    /**
     * An account that still has to bind an e-mail address counts as signed out. One whose token has run out does not,
     * as long as it can be renewed: the next request does that.
     */
    isLoggedIn(): boolean {
      if (getPendingEmailBinding(this.$state, { allowExpired: true })) return false
      return (this.isLogin && (mayAct(this.$state) || this.awaitsRenewal())) || mayAct(storedUser.read())
    },

    awaitsRenewal(): boolean {
      return !mayAct(this.$state) && isAccountRefreshSessionUsable(this.$state)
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
      assignUser(this.$state, readUserPayload(payload))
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
  },
})
