// All that the phone keeps of a user, whichever part of the app has written it, an earlier version too. A key that ends
// in ":" stands for all that begin so.

import { isRecord, numberOf } from '@/lib/fields'
import { stored, storedKeys } from '@/platform/storage'

/** Nothing for the next user: it goes with the session. */
const OF_SESSION = [
  'kobanest:user',
  'kobanest:statis',
  'kobanest:third_bindings_status',
  'kobanest:pending_paypay_payment',
  'kobanest:stripe_return_params',
  'kobanest:post_like_pending',
  'kobanest:refund:detail:',
  'kobanest:refund:draft:',
  'kobanest:naisho_alias',
  'kobanest:oauth_attempt_state',
  // Only earlier versions have written these, with a provider's identity token among them.
  'kobanest:callback_code',
  'kobanest:callback_state',
  'kobanest:login_provider',
  'kobanest:apple_id_token',
  'kobanest:apple_callback_user',
  'kobanest:oauth_bind_mode',
  'kobanest:oauth_bind_provider',
  'kobanest:oauth_bind_return',
  'kobanest:user-keys',
  'token',
  'user',
]

/** Waits for its user, until they sign out or delete the account. What names another user stays. */
const OF_USER = [
  'kobanest:started_payments',
  'kobanest:forum_release_draft',
  'kobanest:forum_release_draft:',
  'kobanest:password_code_expire_at:',
  'search:history',
]

const keysOf = (list: readonly string[]) =>
  storedKeys().filter((key) => list.some((one) => key === one || (one.endsWith(':') && key.startsWith(one))))

export function removeSessionValues(): void {
  for (const key of keysOf(OF_SESSION)) stored(key, '').remove()
}

export function removeUsersValues(userId: number): void {
  const isOthers = (value: unknown) => isRecord(value) && ![0, userId].includes(numberOf(value.userId))
  for (const key of keysOf(OF_USER)) {
    const [record, list] = [stored<object | null>(key, null), stored<unknown[]>(key, [])]
    const others = list.read().filter(isOthers)
    if (others.length) list.write(others)
    else if (!isOthers(record.read())) record.remove()
  }
}
