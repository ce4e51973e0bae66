// While an account still has to bind an e-mail address, every link that asks the user to sign in leads to finishing that.

import { AUTH_ENTRY, getCurrentAuthReturnRoute, normalizeAuthReturnRoute } from '@/app/links/returnRoute'
import { type PageLink, pageLink } from '@/lib/pageLink'
import { splitAddress } from '@/lib/query'
import { getPendingEmailBinding, updatePendingEmailReturnRoute } from '@/stores/accounts/pendingBinding'

/** A provider's answer comes to the same page, and must reach it. */
const CALLBACK_KEYS = [
  'code',
  'state',
  'provider',
  'error',
  'error_description',
  'oauth_token',
  'oauth_verifier',
  'apple_state',
]

export function isGenericAuthEntry(address: string): boolean {
  const { path, query } = splitAddress(address)
  return (
    `/${path.replace(/^\//, '')}` === AUTH_ENTRY &&
    !CALLBACK_KEYS.some((key) => key in query) &&
    query.mode !== 'bind' &&
    query.account_mode !== 'add'
  )
}

export function resolveAuthEntryNavigation(address: PageLink): PageLink {
  const binding = isGenericAuthEntry(address) && getPendingEmailBinding()
  if (!binding) return address
  const { query } = splitAddress(address)
  const wanted = normalizeAuthReturnRoute(query.url) || (binding.pageroute ? '' : getCurrentAuthReturnRoute())
  if (wanted) updatePendingEmailReturnRoute(wanted)
  return pageLink('/pages/user/auth/linkEmail', { invite_code: query.invite_code })
}
