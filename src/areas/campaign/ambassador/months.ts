// The campaign counts in calendar months of Japan time, written "2026-08".

export const CAMPAIGN_START_AT = Date.parse('2026-08-01T00:00:00+09:00')
export const CAMPAIGN_START_MONTH = '2026-08'

/** Empty for anything but a month of the campaign. */
export const campaignMonthOf = (value: unknown): string =>
  typeof value === 'string' && /^\d{4}-\d{2}$/.test(value) && value >= CAMPAIGN_START_MONTH ? value : ''

export const normalizeCampaignMonth = (value: unknown): string => campaignMonthOf(value) || CAMPAIGN_START_MONTH

/** Japan has no summer time. */
export const currentJapanMonth = (now: number): string => new Date(now + 9 * 3_600_000).toISOString().slice(0, 7)
