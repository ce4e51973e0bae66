import { emitAppEvent } from '@/platform/events'
import type { UserState } from '@/stores/records'
import { useUserStore } from '@/stores/user'

declare module '@/platform/events' {
  interface AppEvents {
    /** Sent after the signed-in user's profile has changed, with the fields that did. */
    'kobanest:user-profile-updated': { userinfo?: Partial<UserState> }
  }
}

/** Stores what the server has just accepted, and tells the pages that show it. */
export function applyProfileChange(userinfo: Partial<UserState>): void {
  useUserStore().setUserInfo(userinfo)
  emitAppEvent('kobanest:user-profile-updated', { userinfo })
}
