import { ref, watch } from 'vue'
import { toast } from '@/app/toast'
import { fetchOrder, orderLoader } from '@/areas/order/api'
import texts from '@/areas/order/texts/orderDetails'
import { useOrderId } from '@/areas/order/useOrderId'
import { ARRIVAL, doubtPayment, isPaid, settlePayments } from '@/areas/pay/payment/orderPayments'
import { useOverdue } from '@/composables/useOverdue'
import { usePageTimer } from '@/composables/usePageTimer'
import { useRecord } from '@/composables/useRecord'
import { useText } from '@/i18n/useText'
import { isYounger } from '@/lib/time'
import { onPageShow } from '@/platform/pages'
import { expireReloadDelay } from './countdown'
import type { DetailsKind } from './detailsKind'

const t = useText(texts)

const SHOW_THROTTLE = 1500

/**
 * The page's order. It reloads when the page shows again, and when the time for paying is over.
 * `onUnpaid` runs whenever the page has shown, and its order is still to be paid.
 */
export function useOrderDetails({ orderType, orderList, keepsOmitted }: DetailsKind, onUnpaid: () => unknown) {
  const orderId = useOrderId(orderList)
  const order = { orderType, orderId }
  const request = keepsOmitted ? orderLoader(orderType, orderId) : fetchOrder.bind(null, orderType, orderId)
  const record = useRecord(() => request({ quiet: true }), { immediate: false, quiet: true })
  const expiry = usePageTimer()
  /** What the countdown is counted from. */
  const loadedAt = ref(Date.now())
  watch(
    () => record.data,
    () => {
      loadedAt.value = Date.now()
    },
    { flush: 'sync' },
  )
  const { overdue, load } = useOverdue(record)
  let lastOrderLoadAt = 0

  /** Says nothing of a failure. For one that the user has just read about, or a load that nobody has asked for. */
  async function lookAgain(): Promise<void> {
    lastOrderLoadAt = Date.now()
    await load()
    // Its payment has arrived, and the record has yet to follow.
    const isBehind = record.data?.phase === 'unpaid' && isPaid(order)
    if (isBehind) expiry.after(ARRIVAL.askedEvery, lookAgain)
    if (record.state !== 'loaded') return
    const phase = record.data?.phase
    if (phase && phase !== 'unpaid') settlePayments(order, phase !== 'closed')
    if (isBehind) return void doubtPayment(order)
    if (record.data?.phase === 'unpaid' && record.data.limits.cancel)
      expiry.after(expireReloadDelay(record.data, Date.now()), loadData)
    else expiry.stop()
  }

  async function loadData(): Promise<void> {
    await lookAgain()
    if (record.state === 'failed' && record.data) void toast(t('orderLoadFailed'), { icon: 'error' })
  }

  async function show(reload: boolean): Promise<void> {
    if (reload) await loadData()
    if (record.data?.phase === 'unpaid') onUnpaid()
  }

  onPageShow(() => void show(!!orderId && !isYounger(lastOrderLoadAt, SHOW_THROTTLE)))

  return { orderId, record, loadedAt, overdue, loadData, retry: () => show(true) }
}
