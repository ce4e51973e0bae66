import { stored } from '@/platform/storage'
import { PENDING_INVITE_STORAGE_KEY, type PendingInvite, readPendingInvite } from './invite'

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
