import { getCurrentScope, nextTick } from 'vue'
import type { Result } from '@/app/http/results'
import { pageHere } from '@/platform/pages'
import { noteSession } from '@/stores/stored'
import { settle } from './settle'

/**
 * The newest request wins: a response is stale once another request has started or the component is gone.
 * For loads that are neither a `useRecord` nor a `usePagedList`.
 */
export function useLatestRequest() {
  const scope = getCurrentScope()
  const page = pageHere()
  let latest = 0
  let busy = false

  /** For work of several steps: `const isStale = latest.start()`, and after each `await`, `if (isStale()) return`. */
  function start(): () => boolean {
    const request = ++latest
    busy = false
    // A page that has made way for the next stays in sight, and alive, until that one can be shown.
    return () => request !== latest || scope?.active === false || page?.isOpen() === false
  }

  /** The result, or undefined when it is stale. What was loaded for a former user or session is requested again. */
  async function send<T>(request: () => Promise<Result<T>>): Promise<Result<T> | undefined> {
    const isStale = start()
    busy = true
    while (!isStale()) {
      const sameSession = noteSession()
      const result = await settle(request)
      if (sameSession()) {
        if (isStale()) return
        busy = false
        return result
      }
      // A page that is about the user is remounted now, and then makes its own request.
      await nextTick()
    }
  }

  return {
    start,
    send,
    cancel: () => void start(),
    /** Whether the newest request of `send` is still on its way. */
    busy: () => busy,
  }
}
