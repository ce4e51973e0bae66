import { ref } from 'vue'
import { AUTH_ENTRY } from '@/app/links/returnRoute'
import { toast } from '@/app/toast'
import texts from '@/areas/account/texts/authLinkEmail'
import { useText } from '@/i18n/useText'
import { onPageShow, relaunch, usePage } from '@/platform/pages'
import { refreshAccountSession } from '@/session/session'
import { isAccountRefreshSessionUsable } from '@/stores/accounts/accountSessions'
import { getPendingEmailBinding } from '@/stores/accounts/pendingBinding'
import { useUserStore } from '@/stores/user'

const t = useText(texts)

/**
 * Whether somebody is here whose address can be bound: an account that can't go on without one, or a signed-in user.
 * A session that has run out is renewed; whoever has none is led to the sign-in page.
 */
export function useBindingSession() {
  const visit = usePage()
  const user = useUserStore()
  const ready = ref(false)
  /** The account counts as signed out until then. */
  const owed = ref(false)
  const returnTo = ref('')
  let renewing = false

  function check(): boolean {
    const binding = getPendingEmailBinding(user.$state)
    returnTo.value = binding?.pageroute || returnTo.value
    owed.value = !!binding
    ready.value = owed.value || user.isLoggedIn()
    if (!ready.value && !renewing) void renew()
    return ready.value
  }

  async function renew(): Promise<void> {
    const binding = getPendingEmailBinding(user.$state, { allowExpired: true })
    if (!binding || !isAccountRefreshSessionUsable(user.$state)) return void relaunch(AUTH_ENTRY)
    renewing = true
    const outcome = await refreshAccountSession({ force: true })
    renewing = false
    if (!visit.isTop()) return
    if (getPendingEmailBinding(user.$state)) check()
    else if (outcome === 'expired') relaunch(AUTH_ENTRY)
    else void toast(t('networkRetry'), { icon: 'error', large: true })
  }

  onPageShow(check)
  return { ready, owed, returnTo, check }
}
