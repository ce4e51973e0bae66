import { stored } from '@/platform/storage'
import type { StatisticsState, UserState } from './records'

export const storedUser = stored<Partial<UserState> | null>('kobanest:user', null)
export const storedStatistics = stored<Partial<StatisticsState> | null>('kobanest:statis', null)
