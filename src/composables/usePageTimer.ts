import { onScopeDispose } from 'vue'
import { onPageHide, onPageShow, usePage } from '@/platform/pages'

/** About 25 days. A browser runs a longer timer at once. */
const LONGEST_WAIT = 2 ** 31 - 1

export interface PageTimer {
  /** Runs once. Like `every`, it takes the place of what the timer was set to. */
  after(ms: number, run: () => unknown): void
  every(ms: number, run: () => unknown): void
  stop(): void
}

/**
 * A timer that counts only while its page is visible: it pauses while the page is covered or the app is hidden, goes on
 * with the time that was left, and ends with its component.
 */
export function usePageTimer(): PageTimer {
  const page = usePage()
  let task: { run: () => unknown; left: number; interval?: number } | undefined
  let running: { handle: ReturnType<typeof setTimeout>; since: number } | undefined
  let disposed = false

  function pause(): void {
    if (!running) return
    clearTimeout(running.handle)
    if (task) task.left -= performance.now() - running.since
    running = undefined
  }

  function resume(): void {
    if (!task || running || disposed || !page.isVisible()) return
    const { run, left, interval } = task
    const fire = () => {
      set(interval === undefined ? undefined : { run, left: interval, interval })
      run()
    }
    running = { handle: setTimeout(fire, Math.min(Math.max(0, left), LONGEST_WAIT)), since: performance.now() }
  }

  function set(next: typeof task): void {
    pause()
    task = next
    resume()
  }

  onPageShow(resume)
  onPageHide(pause)
  onScopeDispose(() => {
    disposed = true
    pause()
  })
  return {
    after: (ms, run) => set({ run, left: ms }),
    every: (ms, run) => set({ run, left: ms, interval: ms }),
    stop: () => set(undefined),
  }
}
