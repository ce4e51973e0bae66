// The seam for a native shell: the phone's own services (push, card sheet, media picker, ad bridges, installers) are
// reached by plug-in and operation name. A browser has none of them, and says so.

import { getCurrentScope, onScopeDispose } from 'vue'

export interface NativeShell {
  /** Whether the shell offers the operation; a shell of an earlier version may lack it. */
  has(plugin: string, operation: string): boolean
  call(plugin: string, operation: string, argument?: unknown): Promise<unknown>
  /**
   * Subscribes to an event and returns the function that unsubscribes. The shell holds an event that nobody listens to
   * yet, such as the tap on a push that launched the app, and delivers it to the first listener.
   */
  on(plugin: string, event: string, listener: (payload: unknown) => void): () => void
}

declare global {
  interface Window {
    kobanestShell?: NativeShell
  }
}

export type NativeAnswer<T> =
  { is: 'done'; value: T } | { is: 'unavailable' } | { is: 'failed'; message: string; code?: string }

/** A shell that can't answer offers nothing: the app then starts as in a browser. */
export function hasNative(plugin: string, operation: string): boolean {
  return !!window.kobanestShell?.has?.(plugin, operation)
}

export async function callNative<T = unknown>(
  plugin: string,
  operation: string,
  argument?: unknown,
): Promise<NativeAnswer<T>> {
  const shell = window.kobanestShell
  if (!shell || !hasNative(plugin, operation)) return { is: 'unavailable' }
  try {
    return { is: 'done', value: (await shell.call(plugin, operation, argument)) as T }
  } catch (error) {
    // The media pickers name them `errMsg` and `errCode`.
    const {
      errMsg,
      errCode,
      message = errMsg ?? String(error),
      code = errCode,
    } = (error ?? {}) as Record<string, string>
    return { is: 'failed', message, code }
  }
}

/**
 * Listens to what the shell reports unasked: a tapped push, a late token. Returns the function that stops it; a listener
 * set up in a component ends with it. In a browser it never runs.
 */
export function onNativeEvent(plugin: string, event: string, listener: (payload: unknown) => void): () => void {
  const stop = window.kobanestShell?.on?.(plugin, event, listener) ?? (() => {})
  if (getCurrentScope()) onScopeDispose(stop)
  return stop
}
