// The push steps of start/start.ts.

import { isYounger } from '@/lib/time'
import { clearAppIconBadge } from '@/platform/push'
import { useUserStore } from '@/stores/user'
import { reportPushDiagnostic } from './api'
import { initPush, markPushBindingPending } from './kitPush'
import { initNativePush } from './nativePush'
import { flushNativePushEvents } from './nativePushEvents'
import { canUseKitPushFallback, kitChannelAllowed } from './pushChannels'
import { dropPushDebugRecords } from './pushDebug'
import { handleDirectPushMessage, listenToKitPushes } from './pushMessages'
import { parseNativePushLaunchArgs } from './pushRoute'
import { storedLastPushLaunch } from './stored'

export async function startPush(): Promise<void> {
  dropPushDebugRecords()
  listenToKitPushes()
  await Promise.all([
    clearAppIconBadge(),
    initNativePush({ reason: 'startup' }),
    flushNativePushEvents('startup'),
    kitChannelAllowed() && initPush(),
  ])
}

export const clearBadge = () => clearAppIconBadge()

export const flushOnShow = () => flushNativePushEvents('app-show')

export const pollPushEvents = () => flushNativePushEvents('foreground-poll')

/** Both channels register again, so that pushes for this phone go to the new user. */
export async function registerPushForUser(): Promise<void> {
  const { id: userId, pushs } = useUserStore()
  const options = { reason: 'login', forceUpload: true }
  markPushBindingPending(userId)
  void reportPushDiagnostic('login-trigger', {
    userId,
    hasInitPush: true,
    hasInitNativePush: true,
    pushs,
    runtimeReady: true,
  })
  await Promise.all([initNativePush(options), canUseKitPushFallback() && initPush(options)])
}

/** A tap reaches the running app twice: as new launch arguments, and with the show that it causes. */
const REPEAT_AFTER = 1500
let openedAt = 0

/**
 * Takes the launch arguments when they are a tapped push. They are read again on every show, and a shell keeps them over
 * a reload: only a push that has just arrived may open its page a second time.
 */
export function handleNativePushLaunchArgs(launchText: string, justArrived: boolean): boolean {
  const payload = parseNativePushLaunchArgs(launchText)
  if (!payload) return false
  const repeated = launchText === storedLastPushLaunch.read()
  if (repeated && (!justArrived || isYounger(openedAt, REPEAT_AFTER))) return true
  storedLastPushLaunch.write(launchText)
  openedAt = Date.now()
  handleDirectPushMessage({ payload })
  void flushNativePushEvents('notification-click')
  return true
}
