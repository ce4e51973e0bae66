// Debug builds keep the last push steps on the phone, where the debug page shows them.

import { config } from '@/config'
import type { Fields } from '@/lib/fields'
import { emitAppEvent } from '@/platform/events'
import { storedPushCid } from '@/stores/pushBinding'
import { maskTokens } from './maskTokens'
import { normalizePushStorageRecord, readNativePushTokenRecord } from './pushRecords'
import { type PushDebugEntry, storedNativePushToken, storedPushDebugHistory, storedPushDebugLast } from './stored'

declare module '@/platform/events' {
  interface AppEvents {
    'kobanest:push-debug-update': PushDebugEntry
  }
}

const KEPT_ENTRIES = 50

export function recordPushStep(stage: string, details?: Fields): void {
  if (!config.debug) return
  const entry = { time: new Date().toISOString(), stage, payload: details ? maskTokens(details) : null }
  storedPushDebugHistory.write([...storedPushDebugHistory.read(), entry].slice(-KEPT_ENTRIES))
  storedPushDebugLast.write(entry)
  emitAppEvent('kobanest:push-debug-update', entry)
  console.log('[push]', stage, JSON.stringify(entry.payload))
}

/** A release build removes what a debug build has left. */
export function dropPushDebugRecords(): void {
  if (config.debug) return
  storedPushDebugHistory.remove()
  storedPushDebugLast.remove()
}

export function getPushDebugSnapshot() {
  if (!config.debug) return null
  return {
    last: storedPushDebugLast.read(),
    history: storedPushDebugHistory.read(),
    cid: normalizePushStorageRecord(storedPushCid.read()),
    native: readNativePushTokenRecord(storedNativePushToken.read()),
  }
}
