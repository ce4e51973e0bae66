import { onScopeDispose } from 'vue'

/**
 * Aborts when the component is gone, which a page about the user also is once the user changes. For work of several
 * requests, whose later ones would otherwise go out in the next user's name.
 */
export function useAbortSignal(): AbortSignal {
  const controller = new AbortController()
  onScopeDispose(() => controller.abort())
  return controller.signal
}
