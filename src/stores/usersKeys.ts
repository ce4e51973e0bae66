// The keys of what must not reach the next user; session/usersValues.ts sees to it. Such a value is declared with them,
// `stored('kobanest:user' satisfies SessionKey, null)`, so that the compiler refuses a key that isn't listed. One that ends
// in ":" stands for all that begin so.

/** They go with the session. */
export const OF_SESSION = [
  'kobanest:user',
  'kobanest:statis',
  'kobanest:third_bindings_status',
  'kobanest:pending_paypay_payment',
  'kobanest:stripe_return_params',
  'kobanest:post_like_pending',
  'kobanest:refund:detail:',
  'kobanest:refund:draft:',
  'kobanest:password_code_expire_at:',
  'kobanest:oauth_attempt_state',
  // Only earlier versions have written these, with a provider's identity token among them.
  'kobanest:naisho_alias',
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
] as const

/** They wait for their user. Guests and earlier versions have written them without a name. */
export const PERHAPS_UNNAMED = [
  'kobanest:forum_release_draft',
  'kobanest:forum_release_draft:',
  'search:history',
] as const

type KeyOf<Listed extends string> = Listed extends `${string}:` ? `${Listed}${string}` : Listed
export type SessionKey = KeyOf<(typeof OF_SESSION)[number]>
export type UnnamedKey = KeyOf<(typeof PERHAPS_UNNAMED)[number]>
