import { computed, type Ref, watch } from 'vue'
import { withFailureText } from '@/app/http/results'
import { loadMixedOrderPage } from '@/areas/order/api'
import texts from '@/areas/order/texts/orderList'
import { usePagedList } from '@/composables/usePagedList'
import { useText } from '@/i18n/useText'
import { ORDER_TABS } from '@/links/order'
import { type OrderListRow, sortMergedOrders, tabIndexOf } from './orderRows'
import { useOrderButtons } from './useOrderButtons'

const t = useText(texts)

/** The server has one list for the first four tabs, and each tab picks its orders from it. */
export function useOrderList(tab: Ref<number>) {
  const allOrders = usePagedList<OrderListRow>(
    async (page) => withFailureText(await loadMixedOrderPage(page), t('orderLoadFailed')),
    (order) => order.orderKey,
  )
  const { refresh, update, remove } = allOrders
  const buttons = useOrderButtons({
    refresh,
    onMoved: (orderKey, changes) => update(orderKey, { ...changes, cancelledHere: changes.phase === 'closed' }),
    onDeleted: remove,
  })

  const filteredOrders = computed(() =>
    sortMergedOrders(allOrders.rows.filter((order) => !tab.value || tabIndexOf(order) === tab.value)),
  )

  // With a row on screen, the list itself loads on while its foot is in sight.
  watch(filteredOrders, (rows) => {
    const wanted = !rows.length && tab.value !== ORDER_TABS.REFUNDS
    if (wanted && allOrders.state === 'idle' && allOrders.next > 1) void allOrders.loadMore()
  })

  return { allOrders, filteredOrders, ...buttons }
}
