// Follows the bridge's state while a page offers the ad network's privacy options.

import { createAdMobClient } from './adMobClient'
import type { AdMobState } from './adMobState'

/**
 * Each showing runs one chain of polls that carries a generation number. Hiding raises the number,
 * so an answer still under way is dropped. The chain also ends when the state is no longer
 * available.
 */
const POLL_EVERY = 2000

export function createAdMobPrivacyController({ onState }: { onState: (state: AdMobState) => void }) {
  const client = createAdMobClient()
  let shown = false
  let disposed = false
  let generation = 0
  let timer: ReturnType<typeof setTimeout> | undefined

  async function poll(own: number): Promise<void> {
    const state = await client.getState()
    if (own !== generation) return
    // The timer is set before `onState` runs, so that a `hide` called from there can still clear
    // it.
    if (state.available) timer = setTimeout(() => void poll(own), POLL_EVERY)
    onState(state)
  }

  function hide(): void {
    shown = false
    generation += 1
    clearTimeout(timer)
  }

  function show(): void {
    if (disposed) return
    // Ends the chain of an earlier `show`; otherwise two would poll side by side.
    hide()
    shown = true
    void poll(generation)
  }

  function dispose(): void {
    disposed = true
    hide()
  }

  const openPrivacyOptions = async (): Promise<boolean> => shown && client.showPrivacyOptions(() => shown)

  return { show, hide, dispose, openPrivacyOptions }
}
