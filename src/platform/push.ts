// The phone's push services: the app's own plug-in, and the kit's push client that runs beside it on Android.

import { callNative, hasNative, type NativeAnswer, onNativeEvent } from './native'

/** Shells of different versions register the plug-in under different names. */
export const PUSH_PLUGIN_NAMES = ['Kobanest-Push', 'KobanestNativePush', 'KOBANEST-Push']

/** The name of the first push plug-in that offers one of these operations. */
export const findPushPlugin = (...operations: string[]): string | undefined =>
  PUSH_PLUGIN_NAMES.find((plugin) => operations.some((operation) => hasNative(plugin, operation)))

export function callPushPlugin(operation: string, argument: object): Promise<NativeAnswer<unknown>> {
  return callNative(findPushPlugin(operation) ?? PUSH_PLUGIN_NAMES[0], operation, argument)
}

/** A token that the plug-in didn't have yet when it was asked. */
export const onLateToken = (plugin: string, listener: (result: unknown) => void) =>
  onNativeEvent(plugin, 'token', listener)

export const askKitClientId = () => callNative('kitPush', 'getClientId')

export const onKitPush = (event: 'click' | 'receive', listener: (message: unknown) => void) =>
  onNativeEvent('kitPush', event, listener)

interface LocalNotice {
  title: string
  subtitle: string
  content: string
  /** Comes back with the "click" event. */
  payload: string
}

/** Adds a notice to the phone's tray, beside those that are there. */
export const createLocalNotice = (notice: LocalNotice) =>
  callNative('kitPush', 'createMessage', { ...notice, cover: false })

/** The notification permission in the system's own words; undefined where nobody can tell. */
export async function askNotificationPermission(): Promise<unknown> {
  const answer = await callNative('app', 'getNotificationPermission')
  return answer.is === 'done' ? answer.value : undefined
}

export async function clearAppIconBadge(): Promise<{ runtimeCleared: boolean; nativeClearRequested: boolean }> {
  const [runtime, plugin] = await Promise.all([
    callNative('app', 'setBadgeNumber', 0),
    callPushPlugin('clearBadge', {}),
  ])
  return { runtimeCleared: runtime.is === 'done', nativeClearRequested: plugin.is === 'done' }
}
