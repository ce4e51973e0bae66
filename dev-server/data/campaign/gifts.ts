/*
 * Provides one sample gift for each state that stateOf can tell.
 */
import { nowInSeconds } from '../../../src/lib/nowInSeconds'
import { sample } from '../../world'
import { DAY } from '../common/times'

export interface SampleGift {
  code: string
  key: string
  title: string
  quantity: number
  remaining: number
  /** Unix seconds */
  expires_at: number
  paused: boolean
  claimedBy: Set<number>
}

export const gifts = sample((): SampleGift[] => {
  const now = nowInSeconds()
  // The eight characters given become a code of 32. The overrides come last and so beat the
  // defaults, and each gift gets a Set of its own.
  const gift = (code: string, key: string, more: Partial<SampleGift> = {}): SampleGift => ({
    code: code.repeat(4),
    key,
    title: '专享福利 · 1000 积分（限 500 份）',
    quantity: 500,
    remaining: 137,
    expires_at: now + 14 * DAY,
    paused: false,
    claimedBy: new Set(),
    ...more,
  })
  return [
    gift('a1b2c3d4', 'WELCOME-1000'),
    gift('b2c3d4e5', 'PAUSED', { paused: true }),
    gift('c3d4e5f6', 'ENDED', { expires_at: now - DAY, title: '秋の感謝祭ギフト' }),
    gift('d4e5f6a7', 'SOLD_OUT', { remaining: 0 }),
  ]
})

/**
 * The order of the checks matters: a paused gift stays paused even when it has expired or run out,
 * and an expired one is never sold_out.
 */
export function stateOf(gift: SampleGift) {
  if (gift.paused) return 'paused'
  if (gift.expires_at <= Date.now() / 1000) return 'expired'
  return gift.remaining ? 'available' : 'sold_out'
}
