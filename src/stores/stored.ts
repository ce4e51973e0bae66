import { stored } from '@/platform/storage'
import type { StatisticsState, UserState } from './records'

export const storedUser = stored<'record', Partial<UserState> | null>('kobanest:user', 'record', null)
export const storedStatistics = stored<'record', Partial<StatisticsState> | null>('kobanest:statis', 'record', null)
/** The chosen region, written by the home page. */
export const storedRegionId = stored('regionId', 'text', '')
