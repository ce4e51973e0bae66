import { flagOf, numberOf, rawTextOf, recordOf, textOf } from '@/lib/fields'

export interface PointsGiftCampaign {
  /** "available", "paused", "expired" or "sold_out" */
  state: string
  title: string
  quantity: number
  remaining: number
  /** Milliseconds; 0 for none. */
  expiresAt: number
  /** The signed-in account holds this gift. */
  claimed: boolean
  /** It did so before this claim. */
  alreadyClaimed: boolean
  /** The account's points after a claim. */
  balance?: number
}

export function readGiftCampaign(data: unknown): PointsGiftCampaign {
  const row = recordOf(data)
  const balance = Number.parseFloat(rawTextOf(row.balance))
  return {
    state: textOf(row.state),
    title: textOf(row.title),
    quantity: numberOf(row.quantity),
    remaining: numberOf(row.remaining),
    expiresAt: new Date(numberOf(row.expires_at) * 1000).getTime() || 0,
    claimed: flagOf(row.claimed),
    alreadyClaimed: flagOf(row.already_claimed),
    balance: Number.isFinite(balance) ? balance : undefined,
  }
}

const CLOSED = new Map<string, 'paused' | 'expired' | 'soldOut'>([
  ['paused', 'paused'],
  ['expired', 'expired'],
  ['sold_out', 'soldOut'],
])

/** The key of the text that says why the gift can't be claimed, if there is a reason. */
export const closedReasonOf = (campaign?: PointsGiftCampaign) => CLOSED.get(campaign?.state ?? '')

/** The server's default titles are Chinese; other languages get a summary in their place. */
export const hasDefaultTitle = ({ title }: PointsGiftCampaign): boolean => /^(专享福利|好友专享)/.test(title)
