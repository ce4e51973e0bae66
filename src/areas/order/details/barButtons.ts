// The buttons at the foot of an order's details: those of a goods order, and the ones that both kinds have.

import { DELIVERY_METHODS } from '@/areas/mall/deliveryMethods'
import { hasAfterSalesEntry, hasApplicableAfterSales } from '@/areas/order/afterSales/afterSales'
import type { OrderButton } from '@/areas/order/orderCard'
import type { OrderRecord } from '@/areas/order/orderRecord'
import actionTexts from '@/areas/order/texts/orderActions'
import texts from '@/areas/order/texts/orderDetails'
import { useText } from '@/i18n/useText'

const t = useText(texts)
const tAction = useText(actionTexts)

export type BarAction = 'cancel' | 'pay' | 'afterSales' | 'chat' | 'team' | 'pickup' | 'confirm' | 'comment'
export type BarButtons = OrderButton<BarAction>[]

/**
 * A function and not a constant, so the texts are looked up whenever the buttons are built and not
 * once as the module loads.
 */
export const payButtons = (): BarButtons => [
  { action: 'cancel', text: tAction('cancelOrder') },
  { action: 'pay', text: t('continuePay'), primary: true },
]

/**
 * Two separate questions: whether the order has an entry at all decides on the button, and whether
 * something can still be applied for decides only on its text. The list is empty or holds one
 * button, so callers can spread it without a check.
 */
export function afterSalesButton(order: OrderRecord): BarButtons {
  const text = hasApplicableAfterSales(order) ? tAction('applyAfterSales') : t('viewAfterSales')
  return hasAfterSalesEntry(order) ? [{ action: 'afterSales', text }] : []
}

export const chatButton = (): BarButtons => [{ action: 'chat', text: t('contactSeller') }]

/** A scheduled pickup is confirmed by the shop. */
export function receiptButton({ deliveryMethod, pickup }: OrderRecord): BarButtons {
  if (deliveryMethod === DELIVERY_METHODS.SCHEDULED_PICKUP) return []
  // A pickup that is already done falls through to the plain receipt, as does any other delivery
  // method that gets this far.
  return deliveryMethod === DELIVERY_METHODS.PICKUP && !pickup.done
    ? [{ action: 'pickup', text: tAction('confirmPickedUp'), primary: true }]
    : [{ action: 'confirm', text: tAction('confirmReceipt'), primary: true }]
}

export const reviewButton = (): BarButtons => [{ action: 'comment', text: tAction('commentNow'), primary: true }]

/**
 * The chat is offered only along with the after-sales button; a closed order without that entry
 * has an empty bar.
 */
export const closedButtons = (order: OrderRecord): BarButtons =>
  hasAfterSalesEntry(order) ? [...afterSalesButton(order), ...chatButton()] : []

/**
 * The order of the spreads is the order of the buttons. An order in `toReview` with an after-sales
 * entry gets after-sales, chat and comment. In `toReceive` the receipt button takes the place of
 * the chat. Without a phase, state 3 gives nothing, while state 5 gives the chat, after the
 * after-sales button if there is an entry.
 */
export function barButtonsOf(order: OrderRecord): BarButtons {
  const { phase } = order
  // A state beyond the known ones counts as one after the delivery.
  if (!phase && order.state < 4) return []
  if (phase === 'unpaid') return payButtons()
  if (phase === 'closed') return closedButtons(order)
  return [
    ...afterSalesButton(order),
    ...(phase === 'toReceive' ? receiptButton(order) : chatButton()),
    ...(phase === 'toReview' || phase === 'traded' ? reviewButton() : []),
  ]
}
