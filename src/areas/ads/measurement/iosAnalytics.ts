// On iOS, usage statistics have a consent of their own, apart from the system's permission to track.

import { askBridge, bridgeAgrees, GOOGLE_BRIDGE } from '@/areas/ads/bridges'
import { systemInfo } from '@/platform/device'
import { storedGoogleRegistration } from './stored'

const CONSENT_VERSION = 1

/** Null where it can't be told. */
export async function getIosAnalyticsPreference(): Promise<boolean | null> {
  if (systemInfo().os !== 'ios') return null
  if ((await askBridge(GOOGLE_BRIDGE, 'getAnalyticsConsentVersion')) !== CONSENT_VERSION) return null
  const consent = await askBridge(GOOGLE_BRIDGE, 'getConsent')
  return consent === 1 || consent === 0 ? consent === 1 : null
}

/** True when the bridge has stored it. */
export async function setIosAnalyticsPreference(allowed: boolean): Promise<boolean> {
  if ((await getIosAnalyticsPreference()) === null) return false
  if (!bridgeAgrees(await askBridge(GOOGLE_BRIDGE, 'setConsent', allowed))) return false
  if (!allowed) storedGoogleRegistration.remove()
  return true
}
