// The one sign-in or linking that is under way at a provider.

import type { PageLink } from '@/lib/pageLink'
import { stored } from '@/platform/storage'
import type { Provider } from '@/stores/accounts/linkedAccounts'
import type { SessionKey } from '@/stores/usersKeys'

/** A new attempt takes its place, and the first answer uses it up, whatever it says. */
export interface OAuthAttemptState {
  provider: Provider
  /** Goes to the provider and comes back with its answer, which must be the answer to this attempt. */
  state: string
  createdAt: number
  /** The provider compares it when the code is exchanged. */
  redirectUri: string
  /** The page that takes the answer. The callback pages of a browser read it too. */
  page: PageLink
  /** Who links the provider's account to theirs; absent for a sign-in. */
  userId?: number
}

const storedAttempt = stored<OAuthAttemptState | null>('kobanest:oauth_attempt_state' satisfies SessionKey, null)

export function rememberAttempt(attempt: Omit<OAuthAttemptState, 'createdAt'>): void {
  storedAttempt.write({ ...attempt, createdAt: Date.now() })
}

export function takeAttempt(): OAuthAttemptState | null {
  const attempt = storedAttempt.read()
  storedAttempt.remove()
  return attempt
}

/** 128 random bits behind a word that tells the callback page whose state it is. */
export function createState(word: string): string {
  const bytes = [...crypto.getRandomValues(new Uint8Array(16))]
  return word + bytes.map((byte) => byte.toString(16).padStart(2, '0')).join('')
}
