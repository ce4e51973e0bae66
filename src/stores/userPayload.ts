import { firstText, isRecord } from '@/lib/fields'
import { nowInSeconds } from '@/lib/nowInSeconds'

const positive = (...values: unknown[]): number => values.map(Number).find((value) => value > 0) ?? 0

/**
 * The user record inside a sign-in result or a profile update. The server puts credentials beside the record; what it
 * does not send stays absent, so that a partial record changes only its fields.
 */
export function readUserPayload(payload: unknown, now = nowInSeconds()): Record<string, unknown> {
  if (!isRecord(payload)) return {}
  const user = { ...(isRecord(payload.userinfo) ? payload.userinfo : payload) }
  const token = user.token || payload.token || payload.access_token || payload.accessToken
  if (token) user.token = token

  const lifetime = positive(payload.expires_in, user.expires_in)
  const expiry = positive(payload.expiretime, user.expiretime)
  if (lifetime) user.expires_in = lifetime
  if (expiry || lifetime) user.expiretime = expiry || now + lifetime

  const refreshToken = firstText(payload.account_refresh_token, user.account_refresh_token)
  if (refreshToken) {
    user.account_refresh_token = refreshToken
    user.account_refresh_expires_at = positive(payload.account_refresh_expires_at, user.account_refresh_expires_at)
  }

  return user
}
