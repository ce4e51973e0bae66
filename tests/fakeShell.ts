// Stands in for the native shell in unit tests: the test gives the phone's own services by "plugin.operation".
import { vi } from 'vitest'
import type { SystemInfo } from '@/platform/device'

export interface ShellCall {
  operation: string
  argument: unknown
}

export function fakeShell(
  system: Partial<SystemInfo>,
  services: Record<string, (argument: never) => unknown>,
): ShellCall[] {
  const calls: ShellCall[] = []
  vi.stubGlobal('kobanestSystem', system)
  vi.stubGlobal('kobanestShell', {
    has: (plugin: string, operation: string) => `${plugin}.${operation}` in services,
    async call(plugin: string, operation: string, argument: unknown) {
      calls.push({ operation: `${plugin}.${operation}`, argument })
      return services[`${plugin}.${operation}`](argument as never)
    },
  })
  return calls
}
