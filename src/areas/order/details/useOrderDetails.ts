import { ref } from 'vue'
import { toast } from '@/app/toast'
import { orderLoader } from '@/areas/order/orderApi'
import type { OrderType } from '@/areas/order/orderStates'
import texts from '@/areas/order/texts/orderDetails'
import { useOrderId } from '@/areas/order/useOrderId'
import { usePageTimer } from '@/composables/usePageTimer'
import { useRecord } from '@/composables/useRecord'
import { useText } from '@/i18n/useText'
import { onPageShow } from '@/platform/pages'
import { expireReloadDelay } from './countdown'

const t = useText(texts)

const LOAD_LIMIT = 8000
const SHOW_THROTTLE = 1500

/** The page's order. It reloads when the page shows again, and when the time for paying is over. */
export function useOrderDetails(type: OrderType) {
  const orderId = useOrderId()
  const fetchOrder = orderLoader(type, orderId)
  const record = useRecord(() => fetchOrder({ quiet: true }), { immediate: false, quiet: true })
  const [guard, expiry] = [usePageTimer(), usePageTimer()]
  /** What the countdown is counted from. */
  const loadedAt = ref(Date.now())
  /** The response is overdue; it still shows when it comes. */
  const overdue = ref(false)
  let lastOrderLoadAt = 0

  async function loadData(): Promise<void> {
    lastOrderLoadAt = Date.now()
    overdue.value = false
    guard.after(LOAD_LIMIT, () => {
      overdue.value = record.state === 'loading'
    })
    await record.load()
    if (record.state === 'loading') return
    guard.stop()
    overdue.value = false
    if (record.state === 'failed') {
      if (record.data) void toast(t('orderLoadFailed'), { icon: 'error' })
      return
    }
    loadedAt.value = Date.now()
    if (record.data?.phase === 'unpaid' && record.data.limits.cancel)
      expiry.after(expireReloadDelay(record.data, Date.now()), loadData)
    else expiry.stop()
  }

  onPageShow(() => {
    if (orderId && Date.now() - lastOrderLoadAt >= SHOW_THROTTLE) void loadData()
  })

  return { orderId, record, loadedAt, overdue, loadData }
}
