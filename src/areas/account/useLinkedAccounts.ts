import { reactive } from 'vue'
import { type LinkedAccountStatus, noLinkedAccounts, type Provider } from '@/stores/accounts/linkedAccounts'
import { storedLinkedAccounts } from '@/stores/stored'
import { useUserStore } from '@/stores/user'
import { fetchLinkedAccounts } from './api'

const FRESH = 60_000

/** What is linked to the signed-in user: at once as last heard, then as the server says it. */
export function useLinkedAccounts() {
  const user = useUserStore()
  const cache = storedLinkedAccounts.read()
  let heardAt = Number(cache?.cachedAt) || 0

  const state = reactive({
    status: { ...noLinkedAccounts(), ...cache?.status },
    /** Something can be shown. */
    known: !!cache?.status,
    loading: false,
    /** Why there is nothing to show. */
    error: '',
    load,
    linked: (provider: Provider) => keep({ ...state.status, [provider]: true }),
  })

  function keep(status: LinkedAccountStatus): void {
    heardAt = Date.now()
    Object.assign(state, { status, known: true, error: '' })
    storedLinkedAccounts.write({ status, cachedAt: heardAt })
  }

  async function load({ force = false } = {}): Promise<void> {
    if (state.loading || (!force && heardAt && Date.now() - heardAt < FRESH)) return
    state.loading = true
    state.error = ''
    const { id } = user
    const answer = await fetchLinkedAccounts()
    state.loading = false
    if (id !== user.id) return
    if (answer.ok) keep(answer.data)
    else if (!state.known) state.error = answer.message
  }

  return state
}
