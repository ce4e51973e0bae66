// App-wide events, for modules that must not know each other. A listener set up in a component ends with it.

import { getCurrentScope, onScopeDispose } from 'vue'

/** Each area declares its events: `declare module '@/platform/events' { interface AppEvents { … } }`. */
// biome-ignore lint/suspicious/noEmptyInterface: filled by the areas
export interface AppEvents {}

const listeners = new Map<string, Set<(payload: never) => void>>()

export function onAppEvent<K extends keyof AppEvents>(name: K, run: (payload: AppEvents[K]) => void): () => void {
  const all = listeners.get(name) ?? new Set()
  listeners.set(name, all.add(run))
  const stop = () => void all.delete(run)
  if (getCurrentScope()) onScopeDispose(stop)
  return stop
}

export function emitAppEvent<K extends keyof AppEvents>(name: K, payload: AppEvents[K]): void {
  for (const run of [...(listeners.get(name) ?? [])]) run(payload as never)
}
