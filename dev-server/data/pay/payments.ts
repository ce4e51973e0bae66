// Pay tokens, and the payments that PayPay and the card provider hold for us.

import { randomUUID } from 'node:crypto'
import type { PaymentMethod } from '../../../src/areas/pay/payInfo'
import { nowInSeconds } from '../../../src/lib/nowInSeconds'
import { sample, type World } from '../../world'
import { payOrder } from '../order/orderSteps'
import type { SampleOrder } from '../order/orders'
import { COMPANIES } from './companies'

export interface SamplePayment {
  id: string
  /** Whoever knows it may pay. */
  secret: string
  type: PaymentMethod
  orders: SampleOrder[]
  returnUrl: string
  status: 'requires_payment_method' | 'requires_action' | 'requires_capture' | 'succeeded' | 'canceled'
}

export const PUBLISHABLE_KEY = 'pk_test_standin'
/** Its card payments go by the provider's hosted page only. */
export const HOSTED_SHOP_ID = 20
const MOST_DECLINES = 3
const WITHDRAWN_SECONDS = 60

const payTokens = sample(() => new Map<string, SampleOrder[]>())
const payments = sample((): SamplePayment[] => [])
const declines = sample(() => new Map<number, { count: number; retryAt: number }>())
const randomId = () => randomUUID().replaceAll('-', '')

/** One payment with this token pays all these orders. */
export function issuePayToken(world: World, orders: SampleOrder[]): string {
  const token = randomId()
  payTokens(world).set(token, orders)
  return token
}

export const ordersOfToken = (world: World, token: string): SampleOrder[] => payTokens(world).get(token) ?? []

export function addPayment(world: World, plan: Pick<SamplePayment, 'type' | 'orders' | 'returnUrl'>): SamplePayment {
  const id = `${COMPANIES[plan.type].paymentPrefix}_${randomId()}`
  const payment: SamplePayment = { ...plan, id, secret: randomId(), status: 'requires_payment_method' }
  payments(world).push(payment)
  return payment
}

export const clientSecretOf = ({ id, secret }: SamplePayment) => `${id}_secret_${secret}`

export const findPayment = (world: World, matches: (payment: SamplePayment) => boolean) => payments(world).find(matches)

export const isOpen = ({ status }: SamplePayment) =>
  status === 'requires_payment_method' || status === 'requires_action'

/** An order that was closed or paid in another way meanwhile takes no money. The back-end may hear of it later. */
export function capture(world: World, payment: SamplePayment, reportedAfter = 0): void {
  const payable = payment.orders.every(({ phase }) => phase === 'unpaid')
  payment.status = payable ? 'succeeded' : 'canceled'
  const report = () => {
    for (const order of payment.orders) if (order.phase === 'unpaid') payOrder(world, order, payment.type)
  }
  if (payable && reportedAfter) setTimeout(report, reportedAfter).unref()
  else if (payable) report()
}

export function cardAvailability(world: World, userId: number) {
  const retryAt = declines(world).get(userId)?.retryAt ?? 0
  const allowed = retryAt <= nowInSeconds()
  return { payment_availability: { stripe: { allowed, retry_at: allowed ? 0 : retryAt }, paypay: { allowed: true } } }
}

export function withdrawCard(world: World, userId: number, seconds = WITHDRAWN_SECONDS): void {
  declines(world).set(userId, { count: 0, retryAt: nowInSeconds() + seconds })
}

export function countDecline(world: World, userId: number): void {
  const { count = 0, retryAt = 0 } = declines(world).get(userId) ?? {}
  if (count + 1 >= MOST_DECLINES) withdrawCard(world, userId)
  else declines(world).set(userId, { count: count + 1, retryAt })
}
