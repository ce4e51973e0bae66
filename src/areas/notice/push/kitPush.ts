// The kit's push service: the second channel on Android, and the fallback when the app's own plug-in fails.

import { type Fields, firstText, recordOf } from '@/lib/fields'
import { systemInfo } from '@/platform/device'
import { askKitClientId } from '@/platform/push'
import { storedPushCid } from '@/stores/pushBinding'
import { registerDevice, registrationOutcome, reportPushDiagnostic } from './api'
import {
  canUseKitPushFallback,
  currentBinding,
  getPushPermissionStatus,
  kitChannelAllowed,
  ownPlatform,
} from './pushChannels'
import { listenToKitPushes } from './pushMessages'
import {
  normalizePushStorageRecord,
  readPushCid,
  shouldAutoInitPushOnStartup,
  shouldUploadPushCid,
} from './pushRecords'

export interface PushOptions {
  /** Goes into every report. */
  reason?: string
  /** Registers even when nothing has changed. */
  forceUpload?: boolean
  /** The kit channel goes on without the permission, so that the system asks for it. */
  requestPermission?: boolean
  /** Hears each step of the kit channel. */
  debugFeedback?: (stage: string, details: Fields) => void
}

/** Registers the kit's client id. False when the permission or the channel is missing. */
export async function initPush(options: PushOptions = {}): Promise<boolean> {
  const { reason = 'startup', forceUpload = false, requestPermission } = options
  const report = (stage: string, details: Fields = {}) => {
    options.debugFeedback?.(stage, details)
    void reportPushDiagnostic(stage, { reason, forceUpload, ...details })
  }

  const notificationStatus = await getPushPermissionStatus()
  if (!requestPermission && !shouldAutoInitPushOnStartup({ pushEnabled: true, notificationStatus })) return false
  if (!canUseKitPushFallback()) {
    report('register-skip-platform-unsupported', { platform: systemInfo().os })
    return false
  }
  report('register-start')
  listenToKitPushes()

  const answer = await askKitClientId()
  if (answer.is === 'unavailable') report('register-skip-unsupported')
  else if (answer.is === 'failed') report('get-push-client-id-fail', { error: answer.message })
  else if (readPushCid(answer.value)) await registerCid(readPushCid(answer.value), forceUpload, report)
  else report('register-skip-empty-cid', { resultKeys: Object.keys(recordOf(answer.value)) })
  return true
}

async function registerCid(cid: string, forceUpload: boolean, report: (stage: string, details: Fields) => void) {
  const platform = ownPlatform()
  const deviceName = firstText(systemInfo().model, systemInfo().brand, platform)
  const record = { cid, ...currentBinding() }
  const stored = normalizePushStorageRecord(storedPushCid.read())
  const details = { cid, platform, currentUserId: record.userId }
  const known = { ...details, storedUserId: stored.userId, storedUploaded: stored.uploaded }

  report('resolved-device-code', { ...known, deviceName, storedCid: stored.cid })
  if (!shouldUploadPushCid(stored, record, { pushEnabled: kitChannelAllowed(), forceUpload }))
    return report('register-skip-no-need-upload', known)

  storedPushCid.write({ ...record, uploaded: false })
  const { outcome, ...facts } = registrationOutcome(await registerDevice({ ...record, platform, deviceName }))
  if (outcome === 'success') storedPushCid.write({ ...record, uploaded: true })
  report(`register-${outcome}`, { ...details, ...facts })
}

/** The next start or sign-in registers the client id again. */
export function markPushBindingPending(userId?: number): void {
  const stored = normalizePushStorageRecord(storedPushCid.read())
  if (stored.cid)
    storedPushCid.write({ ...stored, uploaded: false, userId: userId ?? (stored.userId || currentBinding().userId) })
}
