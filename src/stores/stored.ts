import { stored } from '@/platform/storage'
import type { LinkedAccountStatus } from './accounts/linkedAccounts'
import type { StatisticsState, UserState } from './records'

export const storedUser = stored<Partial<UserState> | null>('kobanest:user', null)
export const storedStatistics = stored<Partial<StatisticsState> | null>('kobanest:statis', null)

/** Of the signed-in user: it goes with every sign-in and sign-out. */
export const storedLinkedAccounts = stored<{ status?: LinkedAccountStatus; cachedAt?: number } | null>(
  'kobanest:third_bindings_status',
  null,
)
