// Back to a guest on this device: what belongs to the user goes, what belongs to the device stays.
import { forgetUsersArea } from '@/areas/home/region'
import { stored } from '@/platform/storage'
import { useChatStore } from '@/stores/chat'
import { useStatisticsStore } from '@/stores/statistics'
import { storedUser } from '@/stores/stored'
import { useUserStore } from '@/stores/user'
import { forgetAccountSession, isAccountRefreshSessionUsable } from './accountSessions'
import { clearPendingEmailBinding } from './pendingBinding'
import { storedLinkedAccounts } from './stored'

export interface SignOutOptions {
  /** Whether the account stays in the account switcher; without a word, as long as its session can be renewed. */
  saved?: 'keep' | 'forget'
  /** The user goes for good: no more pushes for them here, and their area leaves the home page. */
  leaving?: boolean
}

const values = (...keys: string[]) => keys.map((key) => stored(key, 'text', ''))

const usersOwn = values(
  'kobanest:user',
  'kobanest:statis',
  // Of earlier versions
  'token',
  'user',
  // A provider's answer, and the linking that it was meant for
  'kobanest:callback_code',
  'kobanest:callback_state',
  'kobanest:login_provider',
  'kobanest:apple_id_token',
  'kobanest:apple_callback_user',
  'kobanest:oauth_bind_mode',
  'kobanest:oauth_bind_provider',
  'kobanest:oauth_bind_return',
  'kobanest:oauth_attempt_state',
)

const storedPushClient = stored('kobanest:push_cid', 'text', '')

export function signOutLocally({ saved, leaving }: SignOutOptions = {}): void {
  const user = storedUser.read()
  clearPendingEmailBinding()
  useChatStore().close()
  useUserStore().reset()
  useStatisticsStore().reset()
  // A guest whose call was refused may be in the middle of signing in with a provider.
  if (!user?.id) return
  storedLinkedAccounts.remove()
  for (const value of usersOwn) value.remove()
  if (leaving) {
    storedPushClient.remove()
    forgetUsersArea()
  }
  if (saved === 'keep' || (!saved && isAccountRefreshSessionUsable(user))) return
  try {
    forgetAccountSession(user.id)
  } catch (error) {
    console.warn('[auth] the saved account could not be removed', error)
  }
}
