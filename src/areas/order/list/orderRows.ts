// What the order list says about each order, and which buttons it offers.

import { DELIVERY_METHODS } from '@/areas/mall/deliveryMethods'
import { getRefundStateFromGoodsStatus, hasApplicableAfterSales } from '@/areas/order/afterSales/afterSales'
import { getRefundStateInfo, getRefundStateText } from '@/areas/order/afterSales/refundStateTexts'
import type { OrderButton, OrderInfoBox } from '@/areas/order/orderCard'
import type { OrderRecord } from '@/areas/order/orderRecord'
import actionTexts from '@/areas/order/texts/orderActions'
import texts from '@/areas/order/texts/orderList'
import { isTrackable } from '@/areas/order/useOrderActions'
import { scheduledPickupFormation } from '@/areas/pickup/formation'
import pickupTexts from '@/areas/pickup/texts/pickup'
import { useText } from '@/i18n/useText'
import { ORDER_TABS } from '@/links/order'

const t = useText(texts)
const tAction = useText(actionTexts)
const tPickup = useText(pickupTexts)

/** `cancelledHere` lasts until the list is loaded again. */
export type OrderListRow = OrderRecord & { cancelledHere?: boolean }

/** The tab that lists it besides the first. A group deal counts as on its way only once it is shipped. */
export function tabIndexOf({ orderType, phase }: OrderRecord): number {
  if (phase === 'unpaid') return ORDER_TABS.UNPAID
  if (phase === 'toReceive' || (phase === 'toShip' && orderType === 'goods')) return ORDER_TABS.TO_RECEIVE
  return phase === 'toReview' || phase === 'traded' ? ORDER_TABS.TO_REVIEW : ORDER_TABS.ALL
}

export const sortMergedOrders = (orders: readonly OrderRecord[]): OrderRecord[] =>
  [...orders].sort((a, b) => b.sortTime - a.sortTime || (a.orderKey < b.orderKey ? 1 : -1))

const STATUS_KEYS = {
  unpaid: 'waitingPayment',
  forming: 'statusWaitGroup',
  toShip: 'waitingShipment',
  toReceive: 'pendingReceipt',
  toReview: 'pendingComment',
  traded: 'tradeSuccess',
  completed: 'orderCompleted',
  closed: 'closed',
} as const

/** Of the first line that has a refund. */
const refundStateOf = ({ goods }: OrderRecord) =>
  getRefundStateFromGoodsStatus(goods.find((line) => line.refundStatus > 0)?.refundStatus ?? 0)

/** Empty unless the buyer fetches the order at the shop. */
export function selfPickupStatusOf({ deliveryMethod, pickup, phase }: OrderRecord): string {
  if (deliveryMethod !== DELIVERY_METHODS.PICKUP || phase === 'closed') return ''
  if (pickup.done || phase === 'toReview' || phase === 'completed') return t('pickupCompleted')
  if (phase === 'toShip') return t('pickupPending')
  return phase === 'toReceive' ? t('pickupReady') : ''
}

export function statusTextOf(order: OrderListRow): string {
  const { phase, deliveryMethod } = order
  if (order.cancelledHere && order.orderType === 'groups') return `${t('groupOrderBadge')} · ${t('closed')}`
  if (phase === 'closed') {
    const refund = refundStateOf(order)
    return refund === undefined ? t('closed') : getRefundStateText(refund)
  }
  const isBooked = deliveryMethod === DELIVERY_METHODS.SCHEDULED_PICKUP && phase === 'toShip'
  if (isBooked && scheduledPickupFormation(order.scheduledPickup).waiting) return tPickup('waitingFormationTitle')
  return selfPickupStatusOf(order) || (phase && t(STATUS_KEYS[phase]))
}

export function statusColorOf({ orderType, phase }: OrderRecord): string {
  if (phase === 'unpaid') return 'var(--danger)'
  if (phase === 'closed') return 'var(--ink-3)'
  if (orderType === 'goods') return 'var(--ink)'
  if (phase === 'toReceive') return 'var(--brand-strong)'
  return phase === 'toReview' || phase === 'completed' ? 'var(--success)' : 'var(--ink)'
}

export function infoBoxOf(order: OrderRecord): OrderInfoBox | undefined {
  if (order.phase === 'forming') return { label: t('groupWaitingLabel'), text: t('groupWaitingDesc') }
  if (order.phase === 'toShip' && order.orderType === 'groups')
    return { label: t('waitingShipment'), text: t('groupWaitingShipmentDesc') }
  const refund = refundStateOf(order)
  if (refund === undefined) return undefined
  const [label, text] = [getRefundStateText(refund), getRefundStateInfo(refund)]
  return { label, text: text === label ? '' : text }
}

const LABELS = {
  cancel: () => tAction('cancelOrder'),
  groupCancel: () => tAction('cancelGroupTitle'),
  pay: () => t('payNow'),
  chat: () => t('contactMerchant'),
  logistics: () => tAction('viewLogistics'),
  confirm: () => tAction('confirmReceipt'),
  comment: () => tAction('commentNow'),
  detail: () => t('viewDetails'),
  delete: () => tAction('deleteOrder'),
  groupTeam: () => t('viewGroup'),
  afterSales: () => tAction('applyAfterSales'),
}

export type RowAction = keyof typeof LABELS

/** The secondary ones, and the primary one. */
function actionsOf(order: OrderRecord): [(RowAction | false)[], RowAction?] {
  const isDeal = order.orderType === 'groups'
  const team = isDeal && !order.goods.at(0)?.alone && 'groupTeam'
  const logistics = isTrackable(order) && 'logistics'
  const afterSales = hasApplicableAfterSales(order) && 'afterSales'
  switch (order.phase) {
    case 'unpaid':
      return [[isDeal ? 'groupCancel' : 'cancel'], 'pay']
    case 'forming':
      return [[], 'groupTeam']
    case 'toShip':
      return isDeal ? [[team], 'detail'] : [['chat']]
    case 'toReceive':
      return [[team, logistics], order.deliveryMethod >= DELIVERY_METHODS.PICKUP ? 'detail' : 'confirm']
    case 'toReview':
      return [[afterSales, logistics], 'comment']
    case 'completed':
      return [[afterSales]]
    case 'closed':
      return [['delete']]
    case 'traded':
    case '':
      return [[]]
  }
}

export const rowButton = (action: RowAction, primary = false): OrderButton<RowAction> => ({
  action,
  text: LABELS[action](),
  primary,
})

export function getButtons(order: OrderRecord): OrderButton<RowAction>[] {
  const [secondary, primary] = actionsOf(order)
  return [...secondary, primary].flatMap((action) => (action ? rowButton(action, action === primary) : []))
}
