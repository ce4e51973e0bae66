import { stored } from '@/platform/storage'

/** Written as a record, read as a text: it may be a bare token. */
export const storedNativePushToken = stored<string | object>('kobanest:native_push_token', '')

export const storedLastPushLaunch = stored('kobanest:last_push_launch_args', '')

export interface PushDebugEntry {
  time: string
  stage: string
  payload: object | null
}

export const storedPushDebugHistory = stored<PushDebugEntry[]>('kobanest:push_debug_history', [], { rebuildable: true })
export const storedPushDebugLast = stored<PushDebugEntry | null>('kobanest:push_debug_last', null, {
  rebuildable: true,
})
