import { stored } from '@/platform/storage'
import type { StatisticsState, UserState } from './records'

export const storedUser = stored<'record', Partial<UserState> | null>('kobanest:user', 'record', null)
export const storedStatistics = stored<'record', Partial<StatisticsState> | null>('kobanest:statis', 'record', null)
