import { shallowReactive } from 'vue'
import { showAfterSalesMenu } from '@/areas/order/afterSales/afterSalesMenu'
import type { OrderRecord } from '@/areas/order/orderRecord'
import { type OrderPhase, stateOf } from '@/areas/order/orderStates'
import texts from '@/areas/order/texts/orderList'
import { commentOrder, goToLogistics, toChat, useOrderActions } from '@/areas/order/useOrderActions'
import { useListPayment } from '@/areas/pay/useListPayment'
import { useText } from '@/i18n/useText'
import { groupTeamLink } from '@/links/groups'
import { orderDetailsLink } from '@/links/order'
import { openPage } from '@/platform/pages'
import type { RowAction } from './orderRows'

const t = useText(texts)

export const orderDetails = (order: OrderRecord) => openPage(orderDetailsLink(order.orderType, order.id))

function onGroupTeamDetails(order: OrderRecord): void {
  const team = order.goods.at(0)?.groupNo
  if (team) openPage(groupTeamLink(team))
  else orderDetails(order)
}

/** How a list follows what its buttons have done. */
interface OrderListHost {
  refresh(): Promise<void>
  onMoved(orderKey: string, changes: Pick<OrderRecord, 'phase' | 'state'>): void
  onDeleted(orderKey: string): void
  /** The toasts of a list that tells of a success. */
  successOf?(action: 'confirm' | 'delete'): string
  /** In place of the chat that takes a shop's id where its owner is unknown. */
  toChat?(order: OrderRecord): void
}

/** The buttons on the cards of an order list. */
export function useOrderButtons(list: OrderListHost) {
  const actions = useOrderActions()
  const payment = useListPayment(list.refresh)

  const move = ({ orderKey, orderType }: OrderRecord, phase: OrderPhase) =>
    list.onMoved(orderKey, { phase, state: stateOf(orderType, phase) })

  const cancel = (order: OrderRecord) =>
    actions.cancelOrder(order, {
      failure: t('cancelOrderFailed'),
      done: () => move(order, 'closed'),
    })

  const handlers: Record<RowAction, (order: OrderRecord) => unknown> = {
    cancel,
    groupCancel: cancel,
    pay: ({ orderType, id }) => payment.payOrder({ orderType, orderId: id }),
    chat: list.toChat ?? toChat,
    logistics: goToLogistics,
    confirm: (order) =>
      actions.confirmOrder(order, {
        confirm: { text: t('confirmReceiptDesc'), cancel: t('confirmLater') },
        success: list.successOf?.('confirm'),
        done() {
          move(order, 'toReview')
          return list.refresh()
        },
      }),
    comment: commentOrder,
    detail: orderDetails,
    delete: (order) =>
      actions.deleteOrder(order, {
        success: list.successOf?.('delete'),
        done: () => list.onDeleted(order.orderKey),
      }),
    groupTeam: onGroupTeamDetails,
    afterSales: showAfterSalesMenu,
  }

  /** The button of each order that was tapped last, which shows the wait. */
  const tapped = shallowReactive(new Map<string, RowAction>())

  function onBtnTap(action: RowAction, order: OrderRecord): void {
    tapped.set(order.orderKey, action)
    handlers[action](order)
  }

  function pendingAction(order: OrderRecord): RowAction | undefined {
    const action = tapped.get(order.orderKey)
    return (action === 'pay' ? payment.busy(order.id) : actions.busy(order)) ? action : undefined
  }

  return { onBtnTap, pendingAction }
}
