// An account that has signed in but still has to bind an e-mail address. It counts as signed out until it has; this
// record remembers it across restarts, and where the user wanted to go.

import { normalizeAuthReturnRoute } from '@/app/links/returnRoute'
import { isRecord } from '@/lib/fields'
import { nowInSeconds } from '@/lib/nowInSeconds'
import { wireOf } from '@/lib/wire'
import { stored } from '@/platform/storage'
import type { UserState } from '@/stores/records'
import { storedUser } from '@/stores/stored'
import type { WireSignIn, WireUser } from '@/stores/wire'

const PENDING_EMAIL_BINDING_KEY = 'kobanest:pending_email_binding'

export interface PendingEmailBinding {
  userId: number
  /** The kind of sign-in: "google", "x", "apple", "password" or "email". */
  loginType: string
  pageroute: string
  createdAt: number
}

const storedBinding = stored<Partial<PendingEmailBinding> | null>(PENDING_EMAIL_BINDING_KEY, null)

export const readPendingEmailBinding = () => storedBinding.read()
export const clearPendingEmailBinding = () => storedBinding.remove()

/** Remembers the account of a sign-in result. A later result of the same user keeps what it does not say anew. */
export function rememberPendingEmailBinding(
  payload: unknown,
  { loginType = '', pageroute = '' }: Partial<PendingEmailBinding> = {},
): PendingEmailBinding | null {
  const result = wireOf<WireSignIn>(payload)
  const user = wireOf<WireUser>(isRecord(result.userinfo) ? result.userinfo : result)
  const userId = Number(user.id)
  const token = user.token || result.token || result.access_token || result.accessToken
  if (!(userId > 0) || !String(token ?? '').trim()) return null
  const before = readPendingEmailBinding()
  const earlier = before?.userId === userId ? before : null
  const binding = {
    userId,
    loginType: loginType || earlier?.loginType || '',
    pageroute: normalizeAuthReturnRoute(pageroute) || normalizeAuthReturnRoute(earlier?.pageroute),
    createdAt: Date.now(),
  }
  storedBinding.write(binding)
  return binding
}

/**
 * The binding that the current user has to finish, or null. `user` is the store's user where there is one; whether the
 * account is in this state at all is asked with `allowExpired`.
 */
export function getPendingEmailBinding(
  user: Partial<UserState> | null = null,
  { allowExpired = false } = {},
): PendingEmailBinding | null {
  const binding = readPendingEmailBinding()
  if (!binding) return null
  const current = storedUser.read() ?? user
  const id = Number(current?.id)
  if (!(id > 0) || !String(current?.token ?? '').trim()) return null
  const belongsTo = (other: unknown) => !(Number(other) > 0) || Number(other) === id
  if (!belongsTo(user?.id) || !belongsTo(binding.userId)) return null
  const expiry = Number(current?.expiretime)
  if (!allowExpired && expiry > 0 && expiry <= nowInSeconds()) return null
  if (!(Number(binding.createdAt) > 0)) return null
  return {
    userId: id,
    loginType: String(binding.loginType ?? ''),
    pageroute: normalizeAuthReturnRoute(binding.pageroute),
    createdAt: Number(binding.createdAt),
  }
}

export function updatePendingEmailReturnRoute(route: unknown): boolean {
  const binding = getPendingEmailBinding()
  const pageroute = normalizeAuthReturnRoute(route)
  if (!binding || !pageroute) return false
  storedBinding.write({ ...binding, pageroute })
  return true
}
