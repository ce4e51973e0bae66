import { computed, reactive, shallowRef } from 'vue'
import { tellFailure } from '@/app/http/results'
import { toast } from '@/app/toast'
import type { OrderRef } from '@/areas/pay/payInfo'
import { fetchRefundQuote, fetchSelectableItems } from '@/areas/refunds/form/api'
import { saveRefundDraft } from '@/areas/refunds/form/refundDrafts'
import type { RefundableOrderLine, RefundQuote } from '@/areas/refunds/form/refundQuote'
import texts from '@/areas/refunds/texts/refundSelect'
import { useLatestRequest } from '@/composables/useLatestRequest'
import { usePageTimer } from '@/composables/usePageTimer'
import { useRecord } from '@/composables/useRecord'
import { useText } from '@/i18n/useText'
import type { Id } from '@/lib/fields'
import { refundDraftLink } from '@/links/refunds'
import { onAppEvent } from '@/platform/events'
import { openPage, usePage } from '@/platform/pages'

const QUOTE_DELAY = 180

export type RefundSelection = ReturnType<typeof useRefundSelection>

/** Which units of an order go into a request, and the quote that follows the choice. */
export function useRefundSelection(order: OrderRef) {
  const t = useText(texts)
  const page = usePage()
  const timer = usePageTimer()
  const latest = useLatestRequest()
  const items = useRecord(() => fetchSelectableItems(order, t('loadFailed')))
  const quantities = reactive(new Map<Id, number>())
  const quote = shallowRef<RefundQuote>()
  const quoting = shallowRef(false)

  const selectable = computed(() => items.data?.lines.filter(({ refundable }) => refundable) ?? [])
  const requestItems = computed(() =>
    [...quantities].map(([id, quantity]) => ({ id, quantity })).sort((a, b) => Number(a.id) - Number(b.id)),
  )
  const allSelected = computed(() => quantities.size > 0 && selectable.value.every(({ id }) => quantities.has(id)))

  async function loadQuote() {
    quoting.value = true
    const result = await latest.send(() => fetchRefundQuote(order, requestItems.value, t('quoteFailed')))
    if (!result) return
    quoting.value = false
    quote.value = result.ok ? result.data.quote : undefined
    tellFailure(result)
    return result.ok ? result.data.draft : undefined
  }

  function scheduleQuote(): void {
    latest.cancel()
    timer.after(QUOTE_DELAY, loadQuote)
    if (quantities.size) return
    timer.stop()
    quote.value = undefined
    quoting.value = false
  }

  function changeQuantity({ id }: RefundableOrderLine, quantity: number): void {
    if (quantity) quantities.set(id, quantity)
    else quantities.delete(id)
    scheduleQuote()
  }

  function toggleAll(): void {
    if (allSelected.value) quantities.clear()
    else for (const { id, refundable } of selectable.value) quantities.set(id, refundable)
    scheduleQuote()
  }

  onAppEvent('refund-sent', () => {
    quantities.clear()
    scheduleQuote()
    void items.load()
  })

  async function goNext(): Promise<void> {
    if (!quantities.size) return toast(t('chooseFirst'))
    if (quoting.value) return
    timer.stop()
    const draft = await loadQuote()
    if (!draft || !page.isTop()) return
    const draftId = saveRefundDraft(draft)
    if (draftId) openPage(refundDraftLink(draftId))
    else void toast(t('quoteFailed'))
  }

  return reactive({ items, quantities, requestItems, allSelected, quote, quoting, changeQuantity, toggleAll, goNext })
}
