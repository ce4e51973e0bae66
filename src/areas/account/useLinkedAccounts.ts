import { computed, reactive, watch } from 'vue'
import { useRecord } from '@/composables/useRecord'
import { isYounger } from '@/lib/time'
import { noLinkedAccounts, type Provider } from '@/stores/accounts/linkedAccounts'
import { storedLinkedAccounts } from '@/stores/stored'
import { fetchLinkedAccounts } from './api'

const FRESH = 60_000

/** What is linked to the signed-in user: at once as last heard, then as the server says it. */
export function useLinkedAccounts() {
  const cache = storedLinkedAccounts.read()
  let cachedAt = Number(cache?.cachedAt) || 0
  const record = useRecord(fetchLinkedAccounts, { immediate: false, quiet: true, initial: cache?.status ?? undefined })
  const status = computed(() => ({ ...noLinkedAccounts(), ...record.data }))

  watch(
    status,
    (status) => {
      cachedAt = Date.now()
      storedLinkedAccounts.write({ status, cachedAt })
    },
    { flush: 'sync' },
  )

  async function load({ force = false } = {}): Promise<void> {
    if (force || (record.state !== 'loading' && !isYounger(cachedAt, FRESH))) await record.load()
  }

  return reactive({
    status,
    /** Something can be shown. */
    known: computed(() => !!record.data),
    loading: computed(() => record.state === 'loading'),
    /** Why there is nothing to show. */
    error: computed(() => (record.data ? '' : record.problem)),
    load,
    linked: (provider: Provider) => record.update({ [provider]: true }),
  })
}
