// Shows, follows and hides the banner of one page. The shell has a single banner, which belongs to the page that
// showed it last.

import { isYounger } from '@/lib/time'
import { cssLength } from '@/platform/cssLength'
import { onAppEvent } from '@/platform/events'
import { createAdMobClient } from './adMobClient'
import { type AdMobState, emptyAdMobState } from './adMobState'
import { ADMOB_APP_HIDE_EVENT, ADMOB_APP_SHOW_EVENT } from './appEvents'
import type { AdMobInlineFrame } from './inlineTracker'

/** The tab bar with its raised button, in 750ths of the width. */
const BOTTOM_ZONE = 156
const BOTTOM_GAP = 16
const POLL = { eagerFor: 30_000, eager: 500, calm: 2000 }

export interface AdMobBannerLayout {
  width: number
  /** The px at the foot of the window that the banner leaves free. */
  bottomInset: number
  /** Names one showing of an inline banner. */
  token?: string
}

function getAdMobBannerLayout(): AdMobBannerLayout {
  const width = window.innerWidth || 375
  const zone = cssLength(`calc(${BOTTOM_ZONE} * var(--rpx))`) || (BOTTOM_ZONE * width) / 750
  return { width, bottomInset: cssLength('var(--safe-bottom)') + zone + BOTTOM_GAP }
}

interface Options {
  onState?: (state: AdMobState, layout: AdMobBannerLayout) => void
  /** The banner lies over a slot of the page; otherwise it is docked above the tab bar. */
  inline?: boolean
}

let tokens = 0
let ownerToken = ''

export function createAdMobBannerController({ onState, inline = false }: Options = {}) {
  const client = createAdMobClient()
  let wanted = false
  let foreground = true
  let disposed = false
  let generation = 0
  let timer: ReturnType<typeof setTimeout> | undefined
  let layout: AdMobBannerLayout = { width: 0, bottomInset: 0 }
  let subscriptions: (() => void)[] = []

  const isActive = () => wanted && foreground
  const ownsBanner = () => !inline || layout.token === ownerToken
  const isCurrent = (own: number) => own === generation && isActive() && ownsBanner()

  function stopPolling(): void {
    generation += 1
    clearTimeout(timer)
  }

  async function poll(own: number, shownAt: number): Promise<void> {
    if (!isCurrent(own)) return
    const state = await client.getState()
    if (!isCurrent(own)) return
    onState?.(state, layout)
    if (state.status === 'disabled') return
    const wait = isYounger(shownAt, POLL.eagerFor) ? POLL.eager : POLL.calm
    timer = setTimeout(() => void poll(own, shownAt), wait)
  }

  function hideNow(): void {
    stopPolling()
    if (ownsBanner()) {
      if (inline) ownerToken = ''
      client.hideBanner()
    }
    onState?.(emptyAdMobState(), layout)
  }

  async function showNow(): Promise<void> {
    stopPolling()
    if (!isActive()) return
    const own = generation
    const stillWanted = () => isCurrent(own)
    layout = getAdMobBannerLayout()
    if (inline) layout.token = ownerToken = `inline-${Date.now()}-${++tokens}`
    const shown = await (layout.token
      ? client.showInlineBanner(layout.token, stillWanted)
      : client.showBanner(layout.bottomInset, stillWanted))

    if (own === generation) return shown ? poll(own, Date.now()) : hideNow()
    // The hide came while the shell was still showing the banner. One that has been shown since must stay.
    const shownSince = !!ownerToken || (!inline && isActive())
    if (shown && !shownSince) client.hideBanner()
  }

  function resize(): void {
    if (!isActive() || !ownsBanner()) return
    const { width, bottomInset } = getAdMobBannerLayout()
    if (width === layout.width && bottomInset === layout.bottomInset) return
    if (width !== layout.width) hideNow()
    void showNow()
  }

  function setForeground(now: boolean): void {
    foreground = now
    if (now) void showNow()
    else hideNow()
  }

  function unsubscribe(): void {
    for (const stop of subscriptions) stop()
    subscriptions = []
  }

  function show(): void {
    if (disposed) return
    wanted = true
    unsubscribe()
    addEventListener('resize', resize)
    subscriptions = [
      () => removeEventListener('resize', resize),
      onAppEvent(ADMOB_APP_HIDE_EVENT, () => setForeground(false)),
      onAppEvent(ADMOB_APP_SHOW_EVENT, () => setForeground(true)),
    ]
    setForeground(true)
  }

  function hide(): void {
    wanted = false
    unsubscribe()
    hideNow()
  }

  function updateFrame(frame: AdMobInlineFrame): void {
    const fits = () => isActive() && ownsBanner() && frame.token === layout.token
    if (fits()) void client.setInlineBannerFrame(frame, fits)
  }

  function dispose(): void {
    if (!disposed) hide()
    disposed = true
  }

  return { show, hide, resize, updateFrame, dispose }
}
