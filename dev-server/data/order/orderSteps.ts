// An order's way from the checkout to its end. A step that the order is not ready for is refused.

import type { OrderPhase } from '../../../src/areas/order/orderStates'
import type { PaymentMethod } from '../../../src/areas/pay/payInfo'
import { nowInSeconds } from '../../../src/lib/nowInSeconds'
import { Refusal } from '../../routes'
import type { World } from '../../world'
import { seatOrder } from '../groups/groupPurchases'
import { COMPANIES } from '../pay/companies'
import { wrongOrderState } from './orderRefusals'
import type { SampleOrder } from './sampleOrder'

export function requirePhase(order: SampleOrder, ...phases: OrderPhase[]): void {
  if (!phases.includes(order.phase)) throw new Refusal(wrongOrderState)
}

function move(order: SampleOrder, from: OrderPhase, changes: Partial<SampleOrder>): void {
  requirePhase(order, from)
  Object.assign(order, changes, { updatetime: nowInSeconds() })
}

export function payOrder(world: World, order: SampleOrder, payType: PaymentMethod = 'paypay'): void {
  const paymenttime = nowInSeconds()
  const payNo = `${COMPANIES[payType].orderPrefix}${paymenttime}${order.id}`
  move(order, 'unpaid', { phase: order.lines[0].group ? 'forming' : 'toShip', paymenttime, payType, payNo })
  seatOrder(world, order)
}

/** Hands it to the carrier or the shop's courier, or makes it ready for pickup. */
export function shipOrder(order: SampleOrder): void {
  const now = nowInSeconds()
  move(order, 'toShip', { phase: 'toReceive', delivertime: now, steps: order.deliveryMethod > 2 ? [] : [now] })
}

export function receiveOrder(order: SampleOrder): void {
  const now = nowInSeconds()
  move(order, 'toReceive', { phase: 'toReview', taketime: now, pickupAt: order.deliveryMethod > 2 ? now : 0 })
}

/** After its review. */
export function completeOrder(order: SampleOrder): void {
  requirePhase(order, 'toReview', 'traded')
  move(order, order.phase, { phase: 'completed', dealtime: nowInSeconds() })
}
