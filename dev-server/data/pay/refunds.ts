import { type Call, number, Refusal } from '../../routes'
import type { World } from '../../world'
import { orders, type SampleOrder } from '../order/orders'
import { missingRefund } from './refundRefusals'
import type { SampleRefund } from './sampleRefund'

export interface OrderRefund {
  order: SampleOrder
  refund: SampleRefund
}

/** Everybody's, newest first. */
export const refunds = (world: World): OrderRefund[] =>
  orders(world)
    .flatMap((order) => order.refunds.map((refund) => ({ order, refund })))
    .sort((a, b) => b.refund.id - a.refund.id)

export function findRefund({ world, body }: Call): OrderRefund {
  const found = refunds(world).find(({ refund }) => refund.id === number(body.id))
  if (!found) throw new Refusal(missingRefund)
  return found
}

/** One of the caller's own. */
export function requireRefund(call: Call): OrderRefund {
  const found = findRefund(call)
  if (found.order.userId !== call.user?.id) throw new Refusal(missingRefund)
  return found
}
