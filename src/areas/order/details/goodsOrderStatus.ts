// The heading and the buttons of a goods order's details.

import { scheduledPickupFormation } from '@/areas/groups/pickup/formation'
import { scheduledPickupHomeDeliverySnapshot } from '@/areas/groups/pickup/homeDelivery'
import pickupTexts from '@/areas/groups/texts/pickup'
import slotTexts from '@/areas/groups/texts/pickupInvitation'
import { DELIVERY_METHODS } from '@/areas/mall/deliveryMethods'
import {
  getPrimaryAfterSalesGoods,
  hasAfterSalesEntry,
  hasApplicableAfterSales,
  isRefundCompletedOrder,
} from '@/areas/order/afterSales'
import type { OrderButton } from '@/areas/order/orderCard'
import type { OrderRecord } from '@/areas/order/orderRecord'
import actionTexts from '@/areas/order/texts/orderActions'
import texts from '@/areas/order/texts/orderDetails'
import { useText } from '@/i18n/useText'
import { formatYenAmount } from '@/lib/prices'
import { orderCountdown } from './countdown'

const t = useText(texts)
const actionT = useText(actionTexts)
const slotT = useText(slotTexts)
const spT = useText(pickupTexts)

/**
 * The position is the refund status: 0 reads `refund`, 3 reads `refundCompleted`. Inserting or
 * sorting entries would give orders the wrong title.
 */
const REFUND_KEYS = [
  'refund',
  'refunding',
  'pendingReturn',
  'refundCompleted',
  'refundClosed',
  'refundRejected',
] as const

/**
 * Without an after-sales line the index is -1, which finds nothing, just as a status of 6 or more
 * does. Both end at `tradeClosed`, chosen before the text is looked up.
 */
export const getClosedOrderTitle = (order: OrderRecord): string =>
  t(REFUND_KEYS[getPrimaryAfterSalesGoods(order)?.refundStatus ?? -1] ?? 'tradeClosed')

/**
 * The first match wins. A completed refund is tested before the mere presence of an after-sales
 * line, which would otherwise hide it behind the general hint. Only then does `paidAt` part an
 * order that was closed after payment from one that was cancelled unpaid.
 */
export function getClosedOrderDesc(order: OrderRecord): string {
  if (isRefundCompletedOrder(order)) return t('refundInfoDone')
  if (getPrimaryAfterSalesGoods(order)) return t('pleaseViewAfterSalesDetails')
  return t(order.paidAt > 0 ? 'orderClosedStatus' : 'orderCancelledStatus')
}

type Heading = [title: string, subtitle: string]

/**
 * Undefined when the slot is neither waiting nor formed; the caller then falls back to the
 * ordinary shipping heading.
 */
function pickupHeading({ scheduledPickup }: OrderRecord): Heading | undefined {
  const { waiting, formed, remaining } = scheduledPickupFormation(scheduledPickup)
  if (waiting)
    return [spT('waitingFormationTitle'), slotT('waitingFormationDesc', { amount: formatYenAmount(remaining) })]
  // Home delivery changes only the subtitle of a formed slot. While the slot is waiting, the
  // remaining amount is shown whatever was chosen.
  const atHome = scheduledPickupHomeDeliverySnapshot(scheduledPickup).selected
  return formed ? [spT('slotFormedTitle'), atHome ? spT('homeDeliveryOrderDesc') : slotT('slotFormedDesc')] : undefined
}

/**
 * `now` is in milliseconds and comes from the caller, so a countdown moves only when this is
 * called again. With 90,000 ms left, the subtitle is built from 90 seconds, rounded up to 2
 * minutes. It is empty where the order has no limit.
 */
export function headingOf(order: OrderRecord, now: number): Heading {
  switch (order.phase) {
    case 'unpaid':
      return [t('pendingPayment'), orderCountdown(order, now)]
    case 'toShip': {
      // False for another delivery method and undefined for a slot without a heading; `||` below
      // treats both alike.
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
    default:
      // Reached by an order without a known phase. State 0 has its own text, any other state shows
      // the order's `statetime`.
      return [t('title'), order.state ? order.statetime : t('remainingTimeZero')]
  }
}

export type BarAction = 'cancel' | 'pay' | 'afterSales' | 'chat' | 'pickup' | 'confirm' | 'comment'

export function barButtonsOf(order: OrderRecord): OrderButton<BarAction>[] {
  const { phase, deliveryMethod } = order
  // Nothing can be done with an order that has no number, nor with one whose phase is missing
  // while its state is below 4. From state 4 on, a missing phase passes and gets at least the
  // chat.
  if (!order.orderNo || (!phase && order.state < 4)) return []
  if (phase === 'unpaid')
    return [
      { action: 'cancel', text: actionT('cancelOrder') },
      { action: 'pay', text: t('continuePay'), primary: true },
    ]
  // Buttons appear in the order in which they are pushed, so the steps below also fix the layout.
  const buttons: OrderButton<BarAction>[] = []
  // A closed order goes on only with an after-sales entry, and then gets the chat as well. Without
  // one it returns here, before the chat is added.
  if (hasAfterSalesEntry(order)) {
    const text = hasApplicableAfterSales(order) ? actionT('applyAfterSales') : t('viewAfterSales')
    buttons.push({ action: 'afterSales', text })
  } else if (phase === 'closed') return []
  // One chain, so at most one of chat, pickup and receipt is added. A scheduled pickup in
  // `toReceive` matches no branch and leaves the buyer nothing to confirm, while a pickup that is
  // done asks for the receipt.
  if (phase !== 'toReceive') buttons.push({ action: 'chat', text: t('contactSeller') })
  else if (deliveryMethod === DELIVERY_METHODS.PICKUP && !order.pickup.done)
    buttons.push({ action: 'pickup', text: actionT('confirmPickedUp'), primary: true })
  else if (deliveryMethod !== DELIVERY_METHODS.SCHEDULED_PICKUP)
    buttons.push({ action: 'confirm', text: actionT('confirmReceipt'), primary: true })
  if (phase === 'toReview' || phase === 'traded')
    buttons.push({ action: 'comment', text: actionT('commentNow'), primary: true })
  return buttons
}
