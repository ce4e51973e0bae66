// The app's own push plug-in: asks it for the device token, and registers that with the back-end.

import { callNative, hasNative } from '@/platform/native'
import { findPushPlugin, onLateToken, PUSH_PLUGIN_NAMES } from '@/platform/push'
import { registerDevice, registrationOutcome, reportPushDiagnostic } from './api'
import { initPush, type PushOptions } from './kitPush'
import { classifyNativePushResult, providerOf, readTokenInput, summarizeNativePushResult } from './nativePushResult'
import { canUseKitPushFallback, currentBinding, hasShell, nativeChannelAllowed, ownPlatform } from './pushChannels'
import { readNativePushTokenRecord, shouldUploadPushCid } from './pushRecords'
import { storedNativePushToken } from './stored'

declare global {
  interface Window {
    /** A shell that has the token before the app starts may leave it here. */
    kobanestNativePushToken?: unknown
  }
}

const TOKEN_METHODS = ['getToken', 'getDeviceToken', 'getRegistrationToken']
const OTHER_METHODS = ['getPendingEvents', 'acknowledgeEvents', 'clearBadge']
const TOKEN_TIMEOUT = 20_000

const report = (stage: string, details?: Record<string, unknown>) =>
  void reportPushDiagnostic(`native-register-${stage}`, details)

/** True when the plug-in was asked for its token. Settles when the attempt has ended, which may take 20 s. */
export async function initNativePush(options: PushOptions = {}): Promise<boolean> {
  const { reason = 'startup' } = options
  if (!hasShell()) return false
  if (!nativeChannelAllowed()) {
    report('skip-disabled', { reason })
    return false
  }
  if (window.kobanestNativePushToken) return registerNativePushToken(window.kobanestNativePushToken, options)

  const plugin = findPushPlugin(...TOKEN_METHODS, ...OTHER_METHODS)
  if (!plugin) {
    report('skip-no-plugin', { reason, expected: PUSH_PLUGIN_NAMES[0] })
    await fallBackToKit('native-plugin-unavailable')
    return false
  }
  const offers = (method: string) => hasNative(plugin, method)
  const method = TOKEN_METHODS.find(offers)
  if (!method) {
    report('skip-no-method', { reason, methods: OTHER_METHODS.filter(offers) })
    await fallBackToKit('native-plugin-method-unavailable')
    return false
  }

  const result = await requestToken(plugin, method, reason)
  if (classifyNativePushResult(result) === 'success') await registerNativePushToken(result, { ...options, reason })
  else {
    report('plugin-fail', { reason, error: summarizeNativePushResult(result) })
    await fallBackToKit('native-token-failed')
  }
  return true
}

async function fallBackToKit(reason: string): Promise<void> {
  if (canUseKitPushFallback()) await initPush({ reason })
}

/** The first result that is a token or an error. After a pending one, the token comes as an event. */
function requestToken(plugin: string, method: string, reason: string): Promise<unknown> {
  const request = { reason, platform: ownPlatform(), provider: providerOf(ownPlatform()) }
  let timer: ReturnType<typeof setTimeout> | undefined
  let stopListening: (() => void) | undefined

  return new Promise((end) => {
    const take = (result: unknown, source: string) => {
      if (classifyNativePushResult(result) !== 'pending') end(result)
      else report('plugin-pending-result', { method, source, result: summarizeNativePushResult(result) })
    }
    const errMsg = `${method} did not return a push token within 20 seconds`
    timer = setTimeout(end, TOKEN_TIMEOUT, { success: false, code: 'native_callback_timeout', errMsg })
    report('plugin-invoke', { method, ...request })
    stopListening = onLateToken(plugin, (result) => take(result, 'event'))
    void callNative(plugin, method, request).then((answer) => {
      if (answer.is === 'done') take(answer.value, 'promise')
      else end({ success: false, ...(answer.is === 'failed' && { errMsg: answer.message, code: answer.code }) })
    })
  }).finally(() => {
    clearTimeout(timer)
    stopListening?.()
  })
}

/** Takes a plug-in result or a bare token. False when there is no token. */
async function registerNativePushToken(input: unknown, options: PushOptions = {}): Promise<boolean> {
  const { reason = 'native-token', forceUpload = false } = options
  const { token, provider, platform, deviceName } = readTokenInput(input, ownPlatform())
  const record = { token, provider, platform, ...currentBinding() }
  const details = { reason, provider, platform, device_token: token, currentUserId: record.userId }

  report('token', { ...details, forceUpload, deviceName })
  if (!token) {
    report('skip-empty-token', { reason, provider, platform })
    return false
  }
  const stored = readNativePushTokenRecord(storedNativePushToken.read())
  if (!shouldUploadPushCid(stored, record, { pushEnabled: nativeChannelAllowed(), forceUpload })) {
    report('skip-no-need-upload', { ...details, storedUserId: stored.userId, storedUploaded: stored.uploaded })
    return true
  }
  const { outcome, ...facts } = registrationOutcome(await registerDevice({ ...record, cid: token, deviceName }))
  if (outcome === 'success') storedNativePushToken.write({ ...record, uploaded: true })
  report(outcome, { ...details, ...facts })
  return true
}
