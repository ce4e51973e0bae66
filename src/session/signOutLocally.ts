// Back to a guest on this device: what belongs to the user goes, what belongs to the device stays.

import { emitAppEvent } from '@/platform/events'
import { stored } from '@/platform/storage'
import {
  clearPendingAccountSwitch,
  forgetAccountSession,
  isAccountRefreshSessionUsable,
} from '@/stores/accounts/accountSessions'
import { clearPendingEmailBinding } from '@/stores/accounts/pendingBinding'
import { useChatStore } from '@/stores/chat'
import { clearPushBindingState } from '@/stores/pushBinding'
import { forgetAreaChoice } from '@/stores/region'
import { useStatisticsStore } from '@/stores/statistics'
import { beginSession, storedUser } from '@/stores/stored'
import { useUserStore } from '@/stores/user'
import { removeSessionValues } from './usersValues'

declare module '@/platform/events' {
  interface AppEvents {
    /** The user has signed out, or deleted the account, in any tab; not when a session ends by itself. */
    'signed-out': undefined
  }
}

/** When somebody last did so: the other tabs of the browser hear of it by this. */
export const storedSignOut = stored('kobanest:signed_out_at', 0)

interface SignOutOptions {
  /** Whether the account stays in the account switcher; without a word, as long as its session can be renewed. */
  saved?: 'keep' | 'forget'
  /** The user goes for good: no more pushes for them here. */
  leaving?: boolean
}

export function signOutLocally({ saved, leaving }: SignOutOptions = {}): void {
  const user = storedUser.read()
  clearPendingEmailBinding()
  useChatStore().close()
  useUserStore().reset()
  useStatisticsStore().reset()
  // A guest whose call was refused may be in the middle of signing in with a provider.
  if (!user) return
  beginSession()
  removeSessionValues()
  if (leaving) {
    emitAppEvent('signed-out', undefined)
    storedSignOut.write(Date.now())
    clearPendingAccountSwitch()
    clearPushBindingState()
    forgetAreaChoice()
  }
  if (saved === 'keep' || (!saved && isAccountRefreshSessionUsable(user))) return
  try {
    forgetAccountSession(user.id)
  } catch (error) {
    console.warn('[auth] the saved account could not be removed', error)
  }
}
