import { openAppSettings, systemInfo } from '@/platform/device'

interface NotificationSettingsRequest {
  /** The app's permission to notify. */
  status: string
  /** False where nobody can be asked. */
  requestPermission: () => Promise<boolean>
}

/** Asks for the permission while Android can still do that, else opens the phone's settings. False when neither works. */
export function openNotificationSettings({ status, requestPermission }: NotificationSettingsRequest): Promise<boolean> {
  const decided = status === 'authorized' || status === 'denied'
  return systemInfo().os === 'ios' || decided ? openAppSettings() : requestPermission()
}
