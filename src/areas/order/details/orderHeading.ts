// The heading of an order's details, by its phase.

import { DELIVERY_METHODS } from '@/areas/mall/deliveryMethods'
import { getPrimaryAfterSalesGoods, isRefundCompletedOrder } from '@/areas/order/afterSales/afterSales'
import { selfPickupStatusOf } from '@/areas/order/list/orderRows'
import type { OrderRecord } from '@/areas/order/orderRecord'
import groupTexts from '@/areas/order/texts/groupOrderDetails'
import texts from '@/areas/order/texts/orderDetails'
import { scheduledPickupFormation } from '@/areas/pickup/formation'
import { scheduledPickupHomeDeliverySnapshot } from '@/areas/pickup/homeDelivery'
import pickupTexts from '@/areas/pickup/texts/pickup'
import slotTexts from '@/areas/pickup/texts/pickupInvitation'
import { useText } from '@/i18n/useText'
import { formatYenAmount } from '@/lib/prices'
import { orderCountdown } from './countdown'

const t = useText(texts)
const tGroup = useText(groupTexts)
const tSlot = useText(slotTexts)
const tPickup = useText(pickupTexts)

/**
 * Looked up by refund status, so the sequence is part of the meaning: status 1 gives `refunding`,
 * status 5 `refundRejected`.
 */
const REFUND_KEYS = [
  'refund',
  'refunding',
  'pendingReturn',
  'refundCompleted',
  'refundClosed',
  'refundRejected',
] as const

/** Empty for a status that the app doesn't know. */
export const getRefund = (status: number): string => (REFUND_KEYS[status] ? t(REFUND_KEYS[status]) : '')

/**
 * The -1 stands for no after-sales line. It has no key, so `getRefund` returns an empty string and
 * `||` moves on to the general title; an unknown status takes the same way.
 */
const getClosedOrderTitle = (order: OrderRecord): string =>
  getRefund(getPrimaryAfterSalesGoods(order)?.refundStatus ?? -1) || t('tradeClosed')

/**
 * Goes from the most specific to the most general: a refund that is complete, then any after-sales
 * line, then whether the order was ever paid. With `paidAt` at 0 it reads as cancelled.
 */
function getClosedOrderDesc(order: OrderRecord): string {
  if (isRefundCompletedOrder(order)) return t('refundInfoDone')
  if (getPrimaryAfterSalesGoods(order)) return t('pleaseViewAfterSalesDetails')
  return t(order.paidAt > 0 ? 'orderClosedStatus' : 'orderCancelledStatus')
}

type Heading = [title: string, subtitle: string]

/**
 * Waiting is tested first and names the amount still lacking. A slot that is neither waiting nor
 * formed yields undefined, so that the caller can put its own heading.
 */
function pickupHeading({ scheduledPickup }: OrderRecord): Heading | undefined {
  const { waiting, formed, remaining } = scheduledPickupFormation(scheduledPickup)
  if (waiting)
    return [tPickup('waitingFormationTitle'), tSlot('waitingFormationDesc', { amount: formatYenAmount(remaining) })]
  const atHome = scheduledPickupHomeDeliverySnapshot(scheduledPickup).selected
  return formed
    ? [tPickup('slotFormedTitle'), atHome ? tPickup('homeDeliveryOrderDesc') : tSlot('slotFormedDesc')]
    : undefined
}

/**
 * Takes the time as an argument, so the caller has to call again for a countdown to advance. The
 * three phases with a countdown have an empty subtitle if the order carries no limit for that
 * step.
 */
export function headingOf(order: OrderRecord, now: number): Heading {
  switch (order.phase) {
    case 'unpaid':
      return [t('pendingPayment'), orderCountdown(order, now)]
    case 'forming':
      return [tGroup('grouping'), tGroup('waitShareGroup')]
    case 'toShip': {
      // Comes before the scheduled pickup and the shipping texts: any status text found here
      // settles the heading. The hint about preparing is dropped once the pickup is done.
      const atShop = selfPickupStatusOf(order)
      if (atShop) return [atShop, order.pickup.done ? '' : t('preparingForPickup')]
      // Only a scheduled pickup asks for its slot's heading. False and undefined both lead to the
      // shipping heading in the next line.
      const booked = order.deliveryMethod === DELIVERY_METHODS.SCHEDULED_PICKUP && pickupHeading(order)
      return booked || [t('pendingShipment'), t('sellerShipping')]
    }
    case 'toReceive':
      return [t('pendingReceipt'), orderCountdown(order, now)]
    case 'toReview':
      return [t('waitingComment'), orderCountdown(order, now)]
    case 'traded':
      return [t('refundOrder'), order.statetime]
    case 'completed':
      return [t('orderCompleted'), order.completedText]
    case 'closed':
      return [getClosedOrderTitle(order), getClosedOrderDesc(order)]
    // The empty phase has its own case in place of a `default`, so under strict checks TypeScript
    // reports a newly added phase that returns no heading.
    case '':
      return [t('title'), order.state ? order.statetime : t('remainingTimeZero')]
  }
}
