// Which of the two push channels may run on this phone, and for whom.

import { getAppVersionInfo } from '@/app/appVersion'
import { config } from '@/config'
import { numberOf } from '@/lib/fields'
import { systemInfo } from '@/platform/device'
import { askNotificationPermission } from '@/platform/push'
import { storedUser } from '@/stores/stored'
import { useUserStore } from '@/stores/user'
import {
  normalizeNotificationPermissionStatus,
  type PushBinding,
  type PushPermissionStatus,
  shouldEnableKitPushFallback,
} from './pushRecords'

/** A browser gets no pushes: nothing is registered or reported there. */
export const hasShell = () => systemInfo().os !== 'browser'

export const ownPlatform = () => (systemInfo().os === 'ios' ? 'ios' : 'android')

export const canUseKitPushFallback = () =>
  shouldEnableKitPushFallback({
    provider: config.pushProvider,
    configured: config.enableKitPushFallback,
    platform: systemInfo().os,
  })

export const nativeChannelAllowed = () => useUserStore().pushs
export const kitChannelAllowed = () => canUseKitPushFallback() && useUserStore().pushs

export const getPushPermissionStatus = async (): Promise<PushPermissionStatus> =>
  normalizeNotificationPermissionStatus(await askNotificationPermission())

export function currentBinding(): PushBinding {
  const { version, versionCode } = getAppVersionInfo()
  const userId = useUserStore().id || numberOf(storedUser.read()?.id)
  return { userId, appVersion: version, appVersionCode: versionCode }
}
