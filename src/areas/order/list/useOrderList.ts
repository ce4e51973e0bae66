import { computed, type Ref, shallowReactive, watch } from 'vue'
import { tellFailure } from '@/app/http/request'
import { groupTeamLink } from '@/areas/groups/links'
import { ORDER_TABS, orderDetailsLink } from '@/areas/order/links'
import { fetchMixedOrders } from '@/areas/order/orderApi'
import type { OrderRecord } from '@/areas/order/orderRecord'
import { stateOf } from '@/areas/order/orderStates'
import actionTexts from '@/areas/order/texts/orderActions'
import texts from '@/areas/order/texts/orderList'
import { commentOrder, goToLogistics, toChat, useOrderActions } from '@/areas/order/useOrderActions'
import { openAfterSales } from '@/areas/pay/refunds/afterSalesMenu'
import { usePayment } from '@/areas/pay/usePayment'
import { usePagedList } from '@/composables/usePagedList'
import { useText } from '@/i18n/useText'
import { openPage } from '@/platform/pages'
import { type RowAction, sortMergedOrders, tabIndexOf } from './orderRows'

const t = useText(texts)
const actionT = useText(actionTexts)

export const orderDetails = (order: OrderRecord) => openPage(orderDetailsLink(order.orderType, order.id))

function onGroupTeamDetails(order: OrderRecord): void {
  const team = order.goods.at(0)?.groupNo
  if (team) openPage(groupTeamLink(team))
  else orderDetails(order)
}

/** The server has one list for the first four tabs, and each tab picks its orders from it. */
export function useOrderList(tab: Ref<number>) {
  const allOrders = usePagedList(fetchMixedOrders, (order) => order.orderKey)
  const actions = useOrderActions()
  const payment = usePayment({ kind: 'list', onUnsettled: allOrders.refresh })

  const filteredOrders = computed(() =>
    sortMergedOrders(allOrders.rows.filter((order) => !tab.value || tabIndexOf(order) === tab.value)),
  )

  // With a row on screen, the list itself loads on while its foot is in sight.
  watch(filteredOrders, (rows) => {
    const wanted = !rows.length && tab.value !== ORDER_TABS.REFUNDS
    if (wanted && allOrders.state === 'idle' && allOrders.next > 1) void allOrders.loadMore()
  })

  const cancel = (order: OrderRecord) =>
    actions.cancelOrder(order, {
      failure: t('cancelOrderFailed'),
      done: () => allOrders.update(order.orderKey, { phase: 'closed', state: stateOf(order.orderType, 'closed') }),
    })

  const handlers: Record<RowAction, (order: OrderRecord) => unknown> = {
    cancel,
    groupCancel: cancel,
    pay: ({ orderType, id }) => payment.payOrder({ orderType, orderId: id }),
    chat: toChat,
    logistics: goToLogistics,
    confirm: (order) =>
      actions.confirmOrder(order, {
        confirm: { text: t('confirmReceiptDesc'), cancel: t('confirmLater') },
        done: allOrders.refresh,
        failed(result) {
          tellFailure(result, actionT('confirmReceiptFailed'))
          void allOrders.revalidate()
        },
      }),
    comment: commentOrder,
    detail: orderDetails,
    delete: (order) => actions.deleteOrder(order, { done: () => allOrders.remove(order.orderKey) }),
    groupTeam: onGroupTeamDetails,
    afterSales: openAfterSales,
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

  return { allOrders, filteredOrders, onBtnTap, pendingAction }
}
