import { ref } from 'vue'
import { useLatestRequest } from '@/composables/useLatestRequest'
import { fetchMerchantConsoleAccess } from './merchantConsole'

/** Whether a page shows its entry to the console. The page asks anew whenever it shows. */
export function useMerchantConsoleEntry() {
  const merchantConsoleVisible = ref(false)
  const check = useLatestRequest()

  async function refreshMerchantConsoleVisibility(): Promise<void> {
    const isStale = check.start()
    const allowed = await fetchMerchantConsoleAccess({ force: true })
    if (!isStale()) merchantConsoleVisible.value = allowed
  }

  return { merchantConsoleVisible, refreshMerchantConsoleVisibility }
}
