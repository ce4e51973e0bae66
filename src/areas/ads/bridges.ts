// The shell's four plug-ins for ads and their measurement. Their operations have the same names on both phones.

import { callNative } from '@/platform/native'

export const ADMOB_BRIDGE = 'KobanestAdMobBridge'
export const MEASUREMENT_BRIDGE = 'KobanestAdMeasurementBridge'
export const GOOGLE_BRIDGE = 'KobanestGoogleBridge'
export const META_BRIDGE = 'KobanestMetaBridge'

/** The bridge's answer; undefined when it is missing or fails. */
export async function askBridge(bridge: string, operation: string, argument?: unknown): Promise<unknown> {
  const answer = await callNative(bridge, operation, argument)
  return answer.is === 'done' ? answer.value : undefined
}

/** For a consent the shell's answer must be plain: `true` or `1`, and no text. */
export const bridgeAgrees = (answer: unknown): boolean => answer === true || answer === 1
