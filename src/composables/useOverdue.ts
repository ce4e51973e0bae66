import { ref, watch } from 'vue'
import { usePageTimer } from './usePageTimer'
import type { RemoteRecord } from './useRecord'

const PATIENCE = 8000

/**
 * Whether a record has been loading for so long that the page offers a retry. The request goes on, and its response
 * still fills the page. `load` is that retry, and begins the wait anew.
 */
export function useOverdue(record: Pick<RemoteRecord<unknown>, 'state' | 'load'>) {
  const timer = usePageTimer()
  const overdue = ref(false)

  function wait(): void {
    overdue.value = false
    timer.after(PATIENCE, () => {
      overdue.value = record.state === 'loading'
    })
  }

  function load(): Promise<void> {
    wait()
    return record.load()
  }

  watch(() => record.state, wait, { immediate: true, flush: 'sync' })
  return { overdue, load }
}
