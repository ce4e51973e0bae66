import { post } from '@/app/http/request'
import type { Result } from '@/app/http/results'
import { config } from '@/config'
import { type Fields, textOf } from '@/lib/fields'
import { maskTokens } from './maskTokens'
import {
  currentBinding,
  getPushPermissionStatus,
  hasShell,
  kitChannelAllowed,
  nativeChannelAllowed,
} from './pushChannels'
import { recordPushStep } from './pushDebug'
import { buildPushRegisterBody, type PushBinding, type PushDevice } from './pushRecords'

const LONGEST_PAYLOAD = 1800

export const registerDevice = (device: PushDevice & PushBinding): Promise<Result<unknown>> =>
  post('/kobanest/device/register', buildPushRegisterBody(device), { form: true, quiet: true })

/** Tells the back-end of one step; the user sees nothing of it. True when the report was taken. */
export async function reportPushDiagnostic(stage: string, details: Fields = {}): Promise<boolean> {
  if (!hasShell()) return false
  recordPushStep(stage, details)
  const binding = currentBinding()
  const payload = maskTokens({
    ...binding,
    pushEnabled: config.pushProvider === 'native' ? nativeChannelAllowed() : kitChannelAllowed(),
    permissionStatus: await getPushPermissionStatus(),
    ...details,
  })
  const report = {
    stage: stage || 'unknown',
    platform: textOf(details.platform),
    app_version: binding.appVersion,
    app_version_code: binding.appVersionCode,
    payload: JSON.stringify(payload).slice(0, LONGEST_PAYLOAD),
  }
  return (await post('/kobanest/device/report', report, { form: true, quiet: true })).ok
}

/** How a registration ended, as the end of its stage name and the details of its report. */
export function registrationOutcome(result: Result<unknown>) {
  if (result.ok) return { outcome: 'success', statusCode: 200 } as const
  if (result.why === 'unreachable') return { outcome: 'fail', error: result.message } as const
  return { outcome: 'response-abnormal', statusCode: result.status, response: result.body } as const
}
