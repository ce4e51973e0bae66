import { isAccountRefreshSessionUsable } from '@/areas/account/accountSessions'
import { isGenericAuthEntry } from '@/areas/account/entryGuard'
import { getPendingEmailBinding } from '@/areas/account/pendingBinding'
import { addressOf, onPageShow, replacePage, topPage, usePage } from '@/platform/pages'
import { refreshAccountSession } from '@/stores/session'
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
      if (visit !== topPage() || !getPendingEmailBinding(user.$state)) return
    }
    replacePage(address)
  })
}
