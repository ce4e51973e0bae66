// The campaign counts in calendar months of Japan time, written "2026-08".

import { japanTimeText } from '@/lib/time'

export const CAMPAIGN_START_AT = Date.parse('2026-08-01T00:00:00+09:00')
export const CAMPAIGN_START_MONTH = '2026-08'

/** Empty for anything but a month of the campaign. */
export const campaignMonthOf = (value: unknown): string =>
  typeof value === 'string' && /^\d{4}-\d{2}$/.test(value) && value >= CAMPAIGN_START_MONTH ? value : ''

export const normalizeCampaignMonth = (value: unknown): string => campaignMonthOf(value) || CAMPAIGN_START_MONTH

export const currentJapanMonth = (now: number): string => japanTimeText(now).slice(0, 7)
