import { numberOf, recordOf, textOf } from '@/lib/fields'
import { stored } from '@/platform/storage'

/** A new account that has yet to be reported to a bridge. */
export interface PendingRegistrationRecord {
  id: string
  /** Milliseconds since the epoch. */
  expiresAt: number
}

function read(value: unknown): PendingRegistrationRecord {
  const { id, expiresAt } = recordOf(value)
  return { id: textOf(id), expiresAt: numberOf(expiresAt) }
}

const pendingRegistration = (key: string) => stored<PendingRegistrationRecord | null>(key, null, { read })

export const storedGoogleRegistration = pendingRegistration('kobanest:google:pending-registration')
export const storedMetaRegistration = pendingRegistration('kobanest:meta:pending-registration')
