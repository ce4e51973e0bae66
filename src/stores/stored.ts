import { stored } from '@/platform/storage'
import type { LinkedAccountStatus } from './accounts/linkedAccounts'
import type { StatisticsState, UserState } from './records'
import type { SessionKey } from './usersKeys'

export const storedUser = stored<Partial<UserState> | null>('kobanest:user' satisfies SessionKey, null)
export const storedStatistics = stored<Partial<StatisticsState> | null>('kobanest:statis' satisfies SessionKey, null)

/**
 * For work of several requests: `const sameUser = noteUser()`, and before each further one, `if (!sameUser()) return`.
 * It would carry the token of the moment, and so go out in the next user's name.
 */
export function noteUser(): () => boolean {
  const id = storedUser.read()?.id
  return () => id === storedUser.read()?.id
}

let sessions = 0

/** Somebody signs in or out. A renewal of the same session doesn't count. */
export function beginSession(): void {
  sessions += 1
}

/** The same, where a new sign-in of the same user makes a difference, too. */
export function noteSession(): () => boolean {
  const [own, sameUser] = [sessions, noteUser()]
  return () => own === sessions && sameUser()
}

/** A new sign-in of the same user removes it too. */
export const storedLinkedAccounts = stored<{ status?: LinkedAccountStatus; cachedAt?: number } | null>(
  'kobanest:third_bindings_status' satisfies SessionKey,
  null,
)

/** Payments that may still arrive, and orders that are paid, of all users of this phone; read by areas/pay/payment/notes.ts. */
export const storedPayments = stored<unknown[]>('kobanest:started_payments', [])
/** The one PayPay payment that earlier versions knew. */
export const storedPendingPayPay = stored<object | null>('kobanest:pending_paypay_payment' satisfies SessionKey, null)
