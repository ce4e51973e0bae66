import { addressOf, onPageShow, usePage } from '@/platform/pages'
import { isGenericAuthEntry } from '@/session/entryGuard'
import { refreshAccountSession } from '@/session/session'
import { isAccountRefreshSessionUsable } from '@/stores/accounts/accountSessions'
import { getPendingEmailBinding } from '@/stores/accounts/pendingBinding'
import { useUserStore } from '@/stores/user'

/**
 * Leads an account that still needs an e-mail address on to the page for it, whenever the sign-in page shows. The entry
 * guard does so for sessions that are valid; one that has run out is renewed first, once.
 */
export function useBindingResume(isFree: () => boolean): void {
  const visit = usePage()
  const user = useUserStore()
  let tried = false

  onPageShow(async () => {
    const address = addressOf(visit)
    if (!isFree() || !isGenericAuthEntry(address)) return
    if (!getPendingEmailBinding(user.$state)) {
      const binding = getPendingEmailBinding(user.$state, { allowExpired: true })
      if (tried || !binding || !isAccountRefreshSessionUsable(user.$state)) return
      tried = true
      await refreshAccountSession({ force: true })
      if (!getPendingEmailBinding(user.$state)) return
    }
    visit.replace(address)
  })
}
