// Ad measurement runs while the app is in the foreground and the user's consent, which the bridge keeps, allows it.

import { askBridge, MEASUREMENT_BRIDGE } from '@/areas/ads/bridges'
import { systemInfo } from '@/platform/device'
import { callNative, hasNative } from '@/platform/native'

/** The consent that the app's question describes. A bridge that keeps another one is left alone. */
const CONSENT_VERSION = 3
const CONSENTS = new Map<unknown, Consent>([
  [1, 'granted'],
  [0, 'declined'],
  [-1, 'undecided'],
])

type Consent = 'granted' | 'declined' | 'undecided' | 'unknown'

let pauses = 0

export const hasAdMeasurement = (): boolean => hasNative(MEASUREMENT_BRIDGE, 'getConsentVersion')

export const knowsConsentVersion = async (): Promise<boolean> =>
  (await askBridge(MEASUREMENT_BRIDGE, 'getConsentVersion')) === CONSENT_VERSION

/** Undefined when the bridge gives no answer. */
export async function readConsent(): Promise<Consent | undefined> {
  const answer = await callNative(MEASUREMENT_BRIDGE, 'getConsent')
  return answer.is === 'done' ? (CONSENTS.get(answer.value) ?? 'unknown') : undefined
}

/** True when it is stored, false when it isn't. Some bridges say neither. */
export async function storeConsent(granted: boolean): Promise<unknown> {
  const answer = await callNative(MEASUREMENT_BRIDGE, 'setConsent', granted)
  return answer.is === 'done' && answer.value
}

/** On every show of the app. True when measurement runs now. */
export async function activateAdMeasurement(): Promise<boolean> {
  const pausesBefore = pauses
  const overtaken = () => pauses !== pausesBefore
  const activate = async () => !overtaken() && (await callNative(MEASUREMENT_BRIDGE, 'activate')).is === 'done'

  const consent = (await knowsConsentVersion()) && (await readConsent())
  if (!consent || overtaken()) return false
  if (consent === 'granted') return activate()
  if (consent === 'declined') {
    void askBridge(MEASUREMENT_BRIDGE, 'pause')
    return false
  }
  if (systemInfo().os === 'ios') return (await askBridge(MEASUREMENT_BRIDGE, 'requestSystemConsent')) === true
  // Android doesn't ask: measurement runs until the user declines it on the about page.
  return consent === 'undecided' && (await storeConsent(true)) === true && activate()
}

/** On every hide of the app. Despite its name it pauses every ad network, on both phones. */
export function pauseTikTokAndroid(): void {
  pauses += 1
  void askBridge(MEASUREMENT_BRIDGE, 'pause')
}
