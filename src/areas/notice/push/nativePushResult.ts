// What the push plug-in answers when it is asked for the device token.

import { firstField, firstText, recordOf, textOf } from '@/lib/fields'

export const TOKEN_FIELDS = [
  'device_token',
  'deviceToken',
  'token',
  'pushToken',
  'apnsToken',
  'fcmToken',
  'registrationToken',
]
const ERROR_FIELDS = ['errMsg', 'error', 'message', 'errCode', 'code']

const getNativePushToken = (result: unknown): string => firstField(result, TOKEN_FIELDS)

export function classifyNativePushResult(result: unknown): 'success' | 'error' | 'pending' {
  if (getNativePushToken(result)) return 'success'
  const fields = recordOf(result)
  const failed =
    fields.success === false ||
    ERROR_FIELDS.some((name) => String(fields[name] || '').trim()) ||
    TOKEN_FIELDS.some((name) => Object.hasOwn(fields, name))
  return failed ? 'error' : 'pending'
}

/** What reports carry in place of the result, which may hold the token. */
export function summarizeNativePushResult(result: unknown) {
  const fields = recordOf(result)
  const errors = [fields.errMsg, fields.error, fields.message, fields.firstError, fields.secondError]
  return {
    classification: classifyNativePushResult(result),
    keys: Object.keys(fields).slice(0, 24),
    provider: textOf(fields.provider),
    platform: textOf(fields.platform),
    code: firstText(fields.code, fields.errCode).slice(0, 80),
    stage: textOf(fields.stage).slice(0, 80),
    error: errors.map(textOf).filter(Boolean).join(' | ').slice(0, 300),
    hasToken: !!getNativePushToken(result),
  }
}

/** A plug-in result or a bare token, completed with what the phone knows of itself. */
export function readTokenInput(input: unknown, ownPlatform: 'ios' | 'android') {
  const fields = typeof input === 'string' ? { device_token: input } : recordOf(input)
  const system = firstText(fields.platform, fields.os, fields.system).toLowerCase()
  const platform = ['ios', 'iphone', 'ipad'].includes(system) ? 'ios' : system === 'android' ? system : ownPlatform
  const named = firstText(fields.provider, fields.type).toLowerCase()
  return {
    token: getNativePushToken(fields),
    platform,
    provider: ['apns', 'fcm'].includes(named) ? named : providerOf(platform),
    deviceName: firstText(fields.device_name, fields.deviceName, fields.model, fields.name, platform),
  }
}

export const providerOf = (platform: string) => (platform === 'ios' ? 'apns' : 'fcm')
