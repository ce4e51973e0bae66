// The seam for a native shell: the phone's own services (push, card sheet, media picker, ad bridges, installers) are
// reached by plug-in and operation name. A browser has none of them, and says so.

export interface NativeShell {
  /** Whether the shell offers the operation; a shell of an earlier version may lack it. */
  has(plugin: string, operation: string): boolean
  call(plugin: string, operation: string, argument?: unknown): Promise<unknown>
}

declare global {
  interface Window {
    kobanestShell?: NativeShell
  }
}

export type NativeAnswer<T> =
  { is: 'done'; value: T } | { is: 'unavailable' } | { is: 'failed'; message: string; code?: string }

export function hasNative(plugin: string, operation: string): boolean {
  return !!window.kobanestShell?.has(plugin, operation)
}

export async function callNative<T = unknown>(
  plugin: string,
  operation: string,
  argument?: unknown,
): Promise<NativeAnswer<T>> {
  const shell = window.kobanestShell
  if (!shell?.has(plugin, operation)) return { is: 'unavailable' }
  try {
    return { is: 'done', value: (await shell.call(plugin, operation, argument)) as T }
  } catch (error) {
    const { message = String(error), code } = (error ?? {}) as { message?: string; code?: string }
    return { is: 'failed', message, code }
  }
}
