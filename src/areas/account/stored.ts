import { stored } from '@/platform/storage'
import type { LinkedAccountStatus } from './linkedAccounts'

/** Of the signed-in user: it goes with every sign-in and sign-out. */
export const storedLinkedAccounts = stored<'record', { status?: LinkedAccountStatus; cachedAt?: number } | null>(
  'kobanest:third_bindings_status',
  'record',
  null,
)
