// What the list of group-deal orders says about each, and which buttons it offers.

import texts from '@/areas/groups/texts/groupOrders'
import { DELIVERY_METHODS } from '@/areas/mall/deliveryMethods'
import { hasApplicableAfterSales } from '@/areas/order/afterSales/afterSales'
import { getRefund } from '@/areas/order/details/orderHeading'
import { type RowAction, rowButton, selfPickupStatusOf } from '@/areas/order/list/orderRows'
import type { OrderButton, OrderInfoBox } from '@/areas/order/orderCard'
import type { OrderRecord } from '@/areas/order/orderRecord'
import { isTrackable } from '@/areas/order/useOrderActions'
import { useText } from '@/i18n/useText'

const t = useText(texts)

const STATUS_KEYS = {
  unpaid: 'statusWaitPay',
  forming: 'statusWaitGroup',
  toShip: 'statusWaitShipment',
  toReceive: 'statusShipped',
  toReview: 'statusTradeSuccess',
  traded: 'statusTradeSuccess',
  completed: 'statusCompleted',
  closed: 'statusClosed',
} as const

export const statusTextOf = (order: OrderRecord): string =>
  selfPickupStatusOf(order) || (order.phase && t(STATUS_KEYS[order.phase]))

export function infoBoxOf({ goods }: OrderRecord): OrderInfoBox | undefined {
  const line = goods.find(({ refundStatus }) => refundStatus)
  return line && { label: getRefund(line.refundStatus) || getRefund(0), text: t('refundViewDetail') }
}

export function getButtons(order: OrderRecord): OrderButton<RowAction>[] {
  const team = order.goods.at(0)?.alone ? [] : [rowButton('groupTeam', true)]
  const logistics = isTrackable(order) ? [rowButton('logistics')] : []
  const afterSales = hasApplicableAfterSales(order) ? [rowButton('afterSales')] : []
  switch (order.phase) {
    case 'unpaid':
      return [rowButton('groupCancel'), rowButton('pay', true)]
    case 'forming':
      return [rowButton('chat'), { action: 'groupTeam', text: t('inviteGroup'), primary: true }]
    case 'toShip':
      return [rowButton('chat'), ...team]
    case 'toReceive':
      return [
        ...team,
        ...logistics,
        rowButton(order.deliveryMethod >= DELIVERY_METHODS.PICKUP ? 'detail' : 'confirm', true),
      ]
    case 'toReview':
      return [...afterSales, ...logistics, ...team, rowButton('comment')]
    case 'completed':
      return afterSales
    case 'closed':
      return [rowButton('delete')]
    case 'traded':
    case '':
      return []
  }
}
