import { expect, test, vi } from 'vitest'
import { ref } from 'vue'
import { fakeNetwork } from '../../../../tests/fakeNetwork'
import { mountInPage } from '../../../../tests/mountInPage'
import { answer } from '../../../../tests/question'
import { useOrderList } from './useOrderList'

test('an order whose cancel got no answer shows what has become of it', async () => {
  let state = 1
  fakeNetwork(({ path }) => {
    if (path.endsWith('getMixedOrderList')) return { code: 1, data: [{ id: 8, order_type: 'goods', state }] }
    if (path.endsWith('cancelOrder')) state = 7
    return path.endsWith('cancelOrder') ? undefined : { code: 1 }
  })
  let orders!: ReturnType<typeof useOrderList>
  await mountInPage({
    setup() {
      orders = useOrderList(ref(0))
      return () => null
    },
  })
  await orders.allOrders.restart()
  const [order] = orders.filteredOrders.value
  expect(order.phase).toBe('unpaid')
  orders.onBtnTap('cancel', order)
  answer('confirmed')
  await vi.waitFor(() => expect(orders.filteredOrders.value[0].phase).toBe('closed'))
})
