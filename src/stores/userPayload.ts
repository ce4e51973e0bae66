import { firstText, isRecord } from '@/lib/fields'
import { nowInSeconds } from '@/lib/nowInSeconds'
import { wireOf } from '@/lib/wire'
import type { WireSignIn, WireUser } from './wire'

const positive = (...values: unknown[]): number => values.map(Number).find((value) => value > 0) ?? 0

type UserPayload = { [name in keyof WireUser]?: unknown }

/**
 * The user record inside a sign-in result or a profile update. The server puts credentials beside the record; what it
 * does not send stays absent, so that a partial record changes only its fields.
 */
export function readUserPayload(payload: unknown, now = nowInSeconds()): UserPayload {
  const given = wireOf<WireSignIn>(payload)
  const user: UserPayload = { ...(isRecord(given.userinfo) ? given.userinfo : given) }
  const token = user.token || given.token || given.access_token || given.accessToken
  if (token) user.token = token

  const lifetime = positive(given.expires_in, user.expires_in)
  const expiry = positive(given.expiretime, user.expiretime)
  if (lifetime) user.expires_in = lifetime
  if (expiry || lifetime) user.expiretime = expiry || now + lifetime

  const refreshToken = firstText(given.account_refresh_token, user.account_refresh_token)
  if (refreshToken) {
    user.account_refresh_token = refreshToken
    user.account_refresh_expires_at = positive(given.account_refresh_expires_at, user.account_refresh_expires_at)
  }

  return user
}
