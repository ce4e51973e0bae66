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
  let longest = LONGEST
  let store: Stored<number> | undefined
  const timer = usePageTimer()

  function run(): void {
    count()
    if (left.value) timer.every(1000, count)
  }

  function count(): void {
    // A clock that was ahead makes nobody wait longer.
    end = Math.min(end, Date.now() + longest * 1000)
    left.value = Math.max(0, Math.ceil((end - Date.now()) / 1000))
    if (!left.value) stop()
  }

  function start(seconds = LONGEST): void {
    longest = seconds
    end = Date.now() + seconds * 1000
    store = storedEnd?.()
    store?.write(end)
    run()
  }

  /** Takes up the stored end. Runs by itself whenever the page shows. */
  function resume(): void {
    store = storedEnd?.()
    if (store) end = store.read()
    run()
    if (left.value) store?.write(end)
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
