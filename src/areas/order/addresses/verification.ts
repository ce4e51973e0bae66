// The server can switch the SMS check of phone numbers off.

import { numberOf, recordOf } from '@/lib/fields'

const OFF = ['0', 'false', 'n', 'no', 'off']

export function readVerificationEnabled(data: unknown): boolean {
  const { enabled } = recordOf(data)
  if (typeof enabled === 'string') return !OFF.includes(enabled.trim().toLowerCase())
  return enabled !== false && enabled !== 0
}

/** Seconds until another code may be requested; 0 when the check is off and no code was sent. */
export function readCodeWait(data: unknown): number {
  const { enabled = true, retry_after } = recordOf(data)
  return enabled && readVerificationEnabled(data) ? Math.max(1, numberOf(retry_after) || 60) : 0
}
