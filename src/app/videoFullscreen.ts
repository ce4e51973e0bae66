// The app is locked to portrait, but a video in fullscreen may turn the screen. No video plays on in the background.

import { fullscreenPlayers, lockAppPortraitOrientation } from '@/platform/device'
import { emitAppEvent } from '@/platform/events'

export const VIDEO_APP_HIDE = 'kobanest:video-app-hide'
export const VIDEO_APP_RESUME = 'kobanest:video-app-resume'

declare module '@/platform/events' {
  interface AppEvents {
    [VIDEO_APP_HIDE]: undefined
    [VIDEO_APP_RESUME]: undefined
  }
}

/** A phone that comes back from a turned player may ignore the first lock. */
const RELOCK_AFTER = [250, 800]

let suspended = false
let relocks: ReturnType<typeof setTimeout>[] = []

export function setNativeVideoFullscreen(player: symbol, fullscreen: boolean): void {
  if (fullscreen) fullscreenPlayers.add(player)
  else if (fullscreenPlayers.delete(player)) lockAppPortraitOrientation()
}

export function suspendVideosForAppHide(): void {
  suspended = true
  for (const timer of relocks) clearTimeout(timer)
  emitAppEvent(VIDEO_APP_HIDE, undefined)
  fullscreenPlayers.clear()
}

export function resumeVideosAfterAppShow(): void {
  if (!suspended) return
  suspended = false
  emitAppEvent(VIDEO_APP_RESUME, undefined)
  lockAppPortraitOrientation()
  relocks = RELOCK_AFTER.map((delay) => setTimeout(lockAppPortraitOrientation, delay))
}
