import { readonly, ref } from 'vue'
import { onPageShow } from '@/platform/pages'
import type { Stored } from '@/platform/storage'
import { usePageTimer } from './usePageTimer'

/** Seconds, for what is stored. */
const LONGEST = 60

/**
 * Seconds until something may be done again, such as sending a code. With `storedEnd` the count goes on when the page
 * opens anew; it is asked anew each time, so that its key may follow what the user typed.
 */
export function useCountdown(storedEnd?: () => Stored<number>) {
  const left = ref(0)
  let end = 0
  let store: Stored<number> | undefined
  const timer = usePageTimer()

  function run(): void {
    count()
    if (left.value) timer.every(1000, count)
  }

  function count(): void {
    left.value = Math.max(0, Math.ceil((end - Date.now()) / 1000))
    if (!left.value) stop()
  }

  function start(seconds = LONGEST): void {
    end = Date.now() + seconds * 1000
    store = storedEnd?.()
    store?.write(end)
    run()
  }

  /** Takes up the stored end. Runs by itself whenever the page shows. */
  function resume(): void {
    store = storedEnd?.()
    // A clock that was ahead makes nobody wait longer.
    if (store) end = Math.min(store.read(), Date.now() + LONGEST * 1000)
    if (end > Date.now()) store?.write(end)
    run()
  }

  /** Ends the count at once and forgets its end. */
  function stop(): void {
    timer.stop()
    left.value = 0
    end = 0
    store?.remove()
  }

  onPageShow(resume)
  return { left: readonly(left), start, resume, stop }
}
