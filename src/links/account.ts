// The plain sign-in link is `buildAuthEntryUrl` of app/links/returnRoute.ts, since the session needs it too.

import { AUTH_ENTRY } from '@/app/links/returnRoute'
import { type LinkQuery, pageLink } from '@/lib/pageLink'
import type { Provider } from '@/stores/accounts/linkedAccounts'

/** Signs a second account in beside the current one. */
export const addAccountLink = () => pageLink(AUTH_ENTRY, { account_mode: 'add' })

/** The sign-in page as it receives a provider's response. */
export const providerSignInLink = (provider: Provider, returnTo = '') =>
  pageLink(AUTH_ENTRY, { provider, url: returnTo })

export const signInFormLink = (form: 'MailAuth' | 'name', returnTo: string, addsAccount: boolean) =>
  pageLink(`/pages/user/auth/${form}`, { url: returnTo, account_mode: addsAccount ? 'add' : '' })

export const forgotPasswordLink = (email?: string, returnTo?: string) =>
  pageLink('/pages/user/auth/resetpwd', { email, url: returnTo })

/** "account" changes the signed-in user's password; "recovery" replaces a forgotten one. */
export const resetPasswordLink = (mode: 'account' | 'recovery', query: LinkQuery = {}) =>
  pageLink('/pages/user/setting/reset', { ...query, mode })

export const inviteCodeLink = (code: string) => pageLink('/pages/user/auth/perfect', { invite_code: code })
