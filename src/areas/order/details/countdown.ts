import type { OrderRecord } from '@/areas/order/orderRecord'
import texts from '@/areas/order/texts/orderCountdown'
import { useText } from '@/i18n/useText'

const t = useText(texts)

type Family = 'countdownClose' | 'countdownReceipt' | 'countdownComment'

export function getCountdownText(seconds: number, family: Family): string {
  const left = Math.max(0, Math.ceil(seconds))
  const days = Math.floor(left / 86_400)
  const hours = Math.floor((left % 86_400) / 3600)
  if (!days && !hours) return t(`${family}Minutes`, { minutes: Math.ceil(left / 60) })
  return t(`${family}${days ? 'Days' : 'Hours'}`, { days, hours, minutes: Math.floor((left % 3600) / 60) })
}

/** The time until the order takes its next step by itself; empty where the server names no limit. */
export function orderCountdown({ phase, limits, ...order }: OrderRecord, now: number): string {
  const text = (since: number, limit: number, family: Family) =>
    limit ? getCountdownText((since + limit - now) / 1000, family) : ''
  if (phase === 'unpaid') return text(order.createdAt, limits.cancel, 'countdownClose')
  if (phase === 'toReceive') return text(order.shippedAt, limits.receiving, 'countdownReceipt')
  return phase === 'toReview' ? text(order.receivedAt, limits.comment, 'countdownComment') : ''
}

/**
 * When to ask whether an unpaid order has been closed: just after its deadline, then every three seconds. One that is still
 * open a minute later was judged by a wrong clock, and is asked for once a minute.
 */
export function expireReloadDelay({ createdAt, limits }: OrderRecord, now: number): number {
  const left = createdAt + limits.cancel - now
  if (left > 0) return Math.ceil(left) + 1500
  return left > -60_000 ? 3000 : 60_000
}
