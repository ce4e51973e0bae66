import { failureOf, type Result } from '@/app/http/results'
import type { RefundRecord } from '@/areas/order/afterSales/refundRecord'
import { readCachedRefund, storedSnapshot } from '@/areas/order/afterSales/stored'
import { fetchRefund } from '@/areas/refunds/api'
import { withLoadProblem } from '@/areas/refunds/loadProblem'
import texts from '@/areas/refunds/texts/refundDetails'
import { useRecord } from '@/composables/useRecord'
import { useTurnAway } from '@/composables/useTurnAway'
import { useText } from '@/i18n/useText'
import { isYounger } from '@/lib/time'
import { ORDER_TABS, orderListLink } from '@/links/order'
import { onPageLoad, onPageShow, relaunch, usePage } from '@/platform/pages'

const FRESH_FOR = 800

export type RefundDetails = ReturnType<typeof useRefundDetails>

/** The page's refund: its snapshot at once, then the server's record. What is shown outlasts a failed reload. */
export function useRefundDetails() {
  const t = useText(texts)
  const { query } = usePage()
  const turnAway = useTurnAway()
  let currentRefundId = query.id || query.refund_id || query.refundId || ''
  let lastRefundRefreshAt = 0

  async function fetchCurrent(): Promise<Result<RefundRecord>> {
    const result = withLoadProblem(await fetchRefund(currentRefundId))
    if (!result.ok) return result
    if (!result.data) return failureOf('refused', t('missingInfo'))
    storedSnapshot(result.data.id).remove()
    lastRefundRefreshAt = Date.now()
    return { ...result, data: result.data }
  }

  const record = useRecord(fetchCurrent, { immediate: false, quiet: true, initial: readCachedRefund(currentRefundId) })

  /** After a step that has outdated what is shown. */
  function loadAnew(id = currentRefundId): Promise<void> {
    currentRefundId = id
    record.clear()
    return record.load()
  }

  onPageLoad(() => {
    if (currentRefundId) return record.load()
    turnAway(t('missingInfo'), () => relaunch(orderListLink(ORDER_TABS.REFUNDS)))
  })
  onPageShow((first) => {
    if (first || !currentRefundId || record.state === 'loading') return
    if (!isYounger(lastRefundRefreshAt, FRESH_FOR)) void record.load()
  })

  return { record, loadAnew }
}
