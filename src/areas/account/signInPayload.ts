// What the server answers to a sign-in, whichever way it was made.

import { isOk } from '@/app/http/apiError'
import { isRecord, recordOf } from '@/lib/fields'
import { wireOf } from '@/lib/wire'
import { readUserPayload } from '@/stores/userPayload'
import type { WireSignIn } from '@/stores/wire'

export interface SignInPayload extends Record<string, unknown> {
  /** With `id` and `token`. */
  userinfo: Record<string, unknown>
  statistics: Record<string, unknown>
  /** What the account still owes: "email" (it counts as signed out until then), "invite" (optional). */
  need_complete: string[]
}

export type LoginType = 'google' | 'x' | 'apple' | 'password' | 'email'

/** Older back-ends answer with the bare user record. */
export function toSignInPayload(data: unknown): SignInPayload {
  const source = wireOf<WireSignIn>(data)
  return {
    ...(isRecord(source.userinfo) ? source : source.is_new_registration === true && { is_new_registration: true }),
    userinfo: isRecord(source.userinfo) ? source.userinfo : source,
    statistics: recordOf(source.statistics),
    need_complete: Array.isArray(source.need_complete) ? source.need_complete.map(String) : [],
  }
}

/** Reads the envelope of a sign-in call; null when it signs nobody in. */
export function readOAuthUserInfo(envelope: unknown): SignInPayload | null {
  if (!isRecord(envelope) || !isOk(envelope.code)) return null
  // Some answers carry the user beside their `code`.
  const payload = toSignInPayload(!recordOf(envelope.data).userinfo && envelope.userinfo ? envelope : envelope.data)
  const { id, token } = readUserPayload(payload)
  return Number(id) > 0 && String(token ?? '').trim() ? payload : null
}
