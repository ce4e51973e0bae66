import { stored } from '@/platform/storage'
import { PENDING_INVITE_STORAGE_KEY, type PendingInvite, readPendingInvite } from './invite'
import type { LinkedAccountStatus } from './linkedAccounts'

/** Of the signed-in user: it goes with every sign-in and sign-out. */
export const storedLinkedAccounts = stored<{ status?: LinkedAccountStatus; cachedAt?: number } | null>(
  'kobanest:third_bindings_status',
  null,
)

/** The code that an invitation link has brought along, until it is bound. */
export const storedPendingInvite = stored<PendingInvite | null>(PENDING_INVITE_STORAGE_KEY, null)
/** Earlier versions kept the bare code. */
const storedInviteCode = stored(PENDING_INVITE_STORAGE_KEY, '')

/** The code, or an empty text; what is too old or broken goes. */
export function readInviteCode(): string {
  const code = readPendingInvite(storedPendingInvite.read() ?? storedInviteCode.read())
  if (!code) storedPendingInvite.remove()
  return code
}
