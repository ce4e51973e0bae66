// Launch arguments: the address with which something outside opened or resumed the app. A browser passes them as the
// address parameter "launch", or as a message from a page of the same origin (a sign-in or payment return).

import { stored } from './storage'

/** A phone opens the app with the same address again after it had to end it. A digest: the address may hold a secret. */
export const lastTakenArguments = stored('kobanest:last_scheme_args', '')

let current = ''
const listeners = new Set<() => void>()

export function launchArguments(): string {
  return current
}

/** What has been acted on must not be acted on again when the app shows next. */
export function forgetLaunchArguments(handled: string): void {
  if (current === handled) current = ''
}

/** Runs when new arguments reach the running app. */
export function onLaunchArguments(run: () => void): void {
  listeners.add(run)
}

export function startLaunchArguments(): void {
  const url = new URL(location.href)
  const given = url.searchParams.get('launch')
  if (given !== null) {
    current = given
    url.searchParams.delete('launch')
    history.replaceState(history.state, '', url)
  }
  addEventListener('message', ({ origin, data }) => {
    if (origin !== location.origin || typeof data?.launch !== 'string') return
    current = data.launch
    for (const run of listeners) run()
  })
}
