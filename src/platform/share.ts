// The phone's own share sheet.

import { systemInfo } from './device'
import { callNative, hasNative } from './native'

export type ShareAnswer = 'shared' | 'cancelled' | 'failed' | 'unavailable'

/** Builds for iOS before this one have the name of the sheet, but not the sheet. */
const IOS_NATIVE_SHARE_MIN_VERSION_CODE = 1135

function hasPackagedForumShareModule(): boolean {
  const { os, appVersionCode } = systemInfo()
  return os !== 'browser' && (os !== 'ios' || Number(appVersionCode) >= IOS_NATIVE_SHARE_MIN_VERSION_CODE)
}

/** Whoever closes the sheet has not failed; systems say so in their own ways. */
export function isForumShareCancellation(error: unknown): boolean {
  const { name, errMsg, message } = (error ?? {}) as { name?: string; errMsg?: string; message?: string }
  const words = String(errMsg || message || error).toLowerCase()
  return String(name).toLowerCase() === 'aborterror' || words.includes('cancel') || words.includes('取消')
}

/** Call it from a tap: browsers open the sheet for nobody else. */
export async function shareText(text: string): Promise<ShareAnswer> {
  const outcome = (error: unknown) => (isForumShareCancellation(error) ? 'cancelled' : 'failed')
  if (hasPackagedForumShareModule() && hasNative('share', 'sendWithSystem')) {
    const answer = await callNative('share', 'sendWithSystem', { type: 'text', summary: text })
    return answer.is === 'done' ? 'shared' : answer.is === 'failed' ? outcome(answer) : answer.is
  }
  if (!navigator.share) return 'unavailable'
  try {
    await navigator.share({ text })
    return 'shared'
  } catch (error) {
    return outcome(error)
  }
}

/** The social networks that the shell can share to directly; a browser has none. */
export async function getShareProviders(): Promise<string[]> {
  const answer = await callNative('share', 'getProviders')
  return answer.is === 'done' && Array.isArray(answer.value) ? answer.value.map(String) : []
}

export const shareWithProvider = (request: object) => callNative('share', 'send', request)
