// The calls of the AdMob bridge. None of them rejects, and each asks anew whether the bridge is ready.

import { ADMOB_BRIDGE, askBridge, bridgeAgrees } from '@/areas/ads/bridges'
import { callNative, hasNative } from '@/platform/native'
import { type AdMobState, emptyAdMobState, parseAdMobState } from './adMobState'
import type { AdMobInlineFrame } from './inlineTracker'

/** The ids of the ad account belong to the shell. */
const AdMobConfig = { enabled: import.meta.env.VITE_ADS_ENABLED === '1' }

export const hasAdMobBridge = (): boolean => hasNative(ADMOB_BRIDGE, 'isAvailable')

/** Asked right before a command goes out: the caller may have moved on while the bridge said whether it is ready. */
type StillWanted = () => boolean
const always: StillWanted = () => true

const saysYes = async (operation: string) => bridgeAgrees(await askBridge(ADMOB_BRIDGE, operation))
const command = async (operation: string, argument?: unknown) =>
  (await callNative(ADMOB_BRIDGE, operation, argument)).is === 'done'

export function createAdMobClient(config = AdMobConfig) {
  let framesGiven = 0
  let lastFrameSent = 0

  const isAvailable = async (): Promise<boolean> => config.enabled && saysYes('isAvailable')

  async function getState(): Promise<AdMobState> {
    return (await isAvailable()) ? parseAdMobState(await askBridge(ADMOB_BRIDGE, 'getState')) : emptyAdMobState()
  }

  async function showBanner(bottomInset: number, wanted = always): Promise<boolean> {
    if (!Number.isFinite(bottomInset) || bottomInset < 0) return false
    return (await isAvailable()) && wanted() && command('showBanner', bottomInset)
  }

  async function showInlineBanner(token: string, wanted = always): Promise<boolean> {
    if (!token || !(await isAvailable())) return false
    return (await saysYes('supportsInlineBanner')) && wanted() && command('showInlineBanner', token)
  }

  /** A frame that a later one has overtaken is dropped: it would leave the banner where the slot no longer is. */
  async function setInlineBannerFrame(frame: AdMobInlineFrame, wanted = always): Promise<boolean> {
    const own = ++framesGiven
    if (!frame.token || !(await isAvailable()) || own < lastFrameSent || !wanted()) return false
    lastFrameSent = own
    return command('setInlineBannerFrame', JSON.stringify(frame))
  }

  /** Also while ads are off or the bridge is not ready. */
  const hideBanner = (): void => void command('hideBanner')

  async function showPrivacyOptions(wanted = always): Promise<boolean> {
    return (await getState()).privacyOptionsRequired && wanted() && command('showPrivacyOptions')
  }

  return { isAvailable, getState, showBanner, showInlineBanner, setInlineBannerFrame, hideBanner, showPrivacyOptions }
}
