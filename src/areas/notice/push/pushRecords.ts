// What is remembered of a registration, and when an identifier has to be sent again.

import { type Fields, firstText, isRecord, numberOf, recordOf, textOf } from '@/lib/fields'
import { safeJsonParse } from '@/lib/safeJson'

/** For whom and by which build an identifier is registered. */
export interface PushBinding {
  userId: number
  appVersion: string
  appVersionCode: string
}

export interface PushCidRecord extends PushBinding {
  cid: string
  uploaded: boolean
}

export interface NativePushTokenRecord extends PushBinding {
  token: string
  provider: string
  platform: string
  uploaded: boolean
}

const PERMISSION_STATUSES = ['authorized', 'denied', 'not determined', 'config error'] as const
export type PushPermissionStatus = (typeof PERMISSION_STATUSES)[number] | 'unknown'

export const normalizeNotificationPermissionStatus = (text: unknown): PushPermissionStatus =>
  PERMISSION_STATUSES.find((status) => status === textOf(text).toLowerCase()) ?? 'unknown'

function readBinding(record: Fields): PushBinding & { uploaded: boolean } {
  return {
    uploaded: !!record.uploaded,
    userId: Math.floor([record.userId, record.user_id, record.uid].map(numberOf).find((id) => id > 0) ?? 0),
    appVersion: firstText(record.appVersion, record.app_version),
    appVersionCode: firstText(record.appVersionCode, record.app_version_code),
  }
}

/** A bare text is a client id that was never uploaded. */
export function normalizePushStorageRecord(value: unknown): PushCidRecord {
  const record = safeJsonParse(value)
  return { cid: textOf(isRecord(record) ? record.cid : value), ...readBinding(recordOf(record)) }
}

export function readNativePushTokenRecord(value: unknown): NativePushTokenRecord {
  const parsed = safeJsonParse(value)
  const record = isRecord(parsed) ? parsed : { token: value }
  return {
    token: firstText(record.token, record.device_token, record.deviceToken),
    provider: textOf(record.provider),
    platform: textOf(record.platform),
    ...readBinding(record),
  }
}

export function readPushCid(answer: unknown): string {
  const { cid, clientid, clientId, pushClientId } = recordOf(answer)
  return firstText(cid, clientid, clientId, pushClientId)
}

/**
 * The upload rule of both channels. `wanted` holds the fields of the record as it would be stored now; a guest and an
 * unknown version differ from nothing.
 */
export function shouldUploadPushCid<Stored extends { uploaded: boolean }>(
  stored: Stored,
  wanted: Omit<Stored, 'uploaded'>,
  { pushEnabled, forceUpload = false }: { pushEnabled: boolean; forceUpload?: boolean },
): boolean {
  const changed = Object.entries(wanted).some(([name, value]) => value && value !== stored[name as keyof Stored])
  return forceUpload || (pushEnabled && (changed || !stored.uploaded))
}

export interface PushDevice {
  platform: string
  /** The native token, or the kit's client id. */
  cid: string
  deviceName: string
  /** None for the kit's push service. */
  provider?: string
}

export const buildPushRegisterBody = (device: PushDevice & Omit<PushBinding, 'userId'>) => ({
  platform: device.platform || 'android',
  device_token: device.cid,
  device_name: device.deviceName || device.platform || 'device',
  provider: device.provider || 'kit',
  app_version: device.appVersion,
  app_version_code: device.appVersionCode,
})

export function shouldEnableKitPushFallback(build: { provider: string; configured: boolean; platform: string }) {
  if (['', 'ios', 'browser'].includes(build.platform.toLowerCase())) return false
  return (build.provider || 'native').toLowerCase() !== 'native' || build.configured
}

export const shouldAutoInitPushOnStartup = (state: { pushEnabled: boolean; notificationStatus: unknown }): boolean =>
  state.pushEnabled && normalizeNotificationPermissionStatus(state.notificationStatus) === 'authorized'
