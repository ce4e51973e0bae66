// The way from a sign-in answer back into the app, the same for every way of signing in.

import { findReturnPage } from '@/app/links/returnRoute'
import { takeGiftLoginReturn } from '@/areas/campaign/pointsGift'
import { emitAppEvent } from '@/platform/events'
import { relaunch } from '@/platform/pages'
import { login } from '@/session/login'
import { rememberPendingEmailBinding } from '@/stores/accounts/pendingBinding'
import { type LoginType, toSignInPayload } from './signInPayload'

declare module '@/platform/events' {
  interface AppEvents {
    /** Another user is signed in on this device now; see `signedInSteps` of start/start.ts. */
    'signed-in': undefined
  }
}

export interface CompleteSignInOptions {
  loginType: LoginType
  /** The route that the user wanted to go to. */
  returnTo?: string
  /** Takes over once the user is signed in, and leaves the page itself; false when it does not. */
  handOver?: () => boolean
}

/** Signs the user of the answer in and leaves the page. Waits for nothing: what the sign-in needs runs on meanwhile. */
export function completeSignIn(
  answer: Record<string, unknown>,
  { loginType, returnTo, handOver }: CompleteSignInOptions,
): void {
  const payload = toSignInPayload(answer)
  const owed = payload.need_complete
  login(payload).catch((error) => console.error('[auth]', error))

  if (owed.includes('email')) {
    rememberPendingEmailBinding(payload, { loginType, pageroute: returnTo })
    relaunch('/pages/user/auth/linkEmail')
    return
  }
  emitAppEvent('signed-in', undefined)
  if (handOver?.()) return
  if (owed.includes('invite') || owesInvite(answer)) relaunch('/pages/user/auth/perfect')
  else leaveSignIn(returnTo)
}

/** To where the user wanted to go before signing in. */
export function leaveSignIn(returnTo = ''): void {
  relaunch(takeGiftLoginReturn(findReturnPage(returnTo)))
}

/** Some provider answers have no list of what is owed, and say 0 where no invite code is bound. */
function owesInvite({ need_complete, binding, userinfo }: Record<string, unknown>): boolean {
  return !need_complete && (binding === 0 || (userinfo as { binding?: unknown } | undefined)?.binding === 0)
}
