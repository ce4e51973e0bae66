// Stands in for the native shell in unit tests: the test gives the phone's own services by "plugin.operation".

import { vi } from 'vitest'
import type { GivenSystem } from '@/platform/device'
import type { NativeShell } from '@/platform/native'

export interface ShellCall {
  operation: string
  argument: unknown
}

type Listener = (payload: unknown) => void

/** By "plugin.event": who listens, and the payloads that wait for a first listener. */
const events = new Map<string, { listeners: Set<Listener>; held: unknown[] }>()

function eventNamed(name: string) {
  const event = events.get(name) ?? { listeners: new Set<Listener>(), held: [] }
  events.set(name, event)
  return event
}

/** Makes the shell of `fakeShell` report an event: `emitNative('push.tap', { id: 7 })`. */
export function emitNative(name: `${string}.${string}`, payload?: unknown): void {
  const { listeners, held } = eventNamed(name)
  if (!listeners.size) held.push(payload)
  for (const listener of [...listeners]) listener(payload)
}

export function fakeShell(system: GivenSystem, services: Record<string, (argument: never) => unknown>): ShellCall[] {
  const calls: ShellCall[] = []
  events.clear()
  vi.stubGlobal('kobanestSystem', system)
  vi.stubGlobal('kobanestShell', {
    has: (plugin: string, operation: string) => `${plugin}.${operation}` in services,
    async call(plugin: string, operation: string, argument: unknown) {
      calls.push({ operation: `${plugin}.${operation}`, argument })
      return services[`${plugin}.${operation}`](argument as never)
    },
    on(plugin: string, event: string, listener: Listener) {
      const { listeners, held } = eventNamed(`${plugin}.${event}`)
      listeners.add(listener)
      for (const payload of held.splice(0)) listener(payload)
      return () => void listeners.delete(listener)
    },
  } satisfies NativeShell)
  return calls
}
