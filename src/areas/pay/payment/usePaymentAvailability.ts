import { computed, ref, shallowRef, watch } from 'vue'
import type { PaymentMethod } from '@/areas/pay/payInfo'
import { useLatestRequest } from '@/composables/useLatestRequest'
import { usePageTimer } from '@/composables/usePageTimer'
import { onPageHide, onPageShow, usePage } from '@/platform/pages'
import { useUserStore } from '@/stores/user'
import { requestPaymentAvailability } from './api'
import { extractPaymentAvailability, type PaymentAvailability } from './paymentReply'

/** Whether card payment may be offered. It holds for one user, and only while the page is visible. */
export function usePaymentAvailability() {
  const page = usePage()
  const user = useUserStore()
  const latest = useLatestRequest()
  const retry = usePageTimer()
  const paymentMethod = ref<PaymentMethod>('paypay')
  const availability = shallowRef<PaymentAvailability | null>(null)
  const paymentAvailabilityIdentity = computed(() => `${user.id || ''}:${user.token || ''}`)
  const stripePaymentAllowed = computed(() => !!availability.value?.stripe.allowed)

  function getAvailablePaymentMethod(): PaymentMethod {
    if (!stripePaymentAllowed.value) paymentMethod.value = 'paypay'
    return paymentMethod.value
  }

  function apply(record: PaymentAvailability | null): void {
    availability.value = record
    getAvailablePaymentMethod()
    retry.stop()
    if (!record || record.stripe.allowed || !record.stripe.retry_at) return
    const delay = Math.max(1000, record.stripe.retry_at * 1000 - Date.now() + 1000)
    retry.after(delay, refreshPaymentAvailability)
  }

  async function refreshPaymentAvailability({ reset = true } = {}): Promise<void> {
    if (!page.isVisible()) return
    const isStale = latest.start()
    if (reset) availability.value = null
    const record = await requestPaymentAvailability()
    if (!isStale()) apply(record)
  }

  function applyPaymentAvailabilityResponse(reply: unknown, identity: string): void {
    const record = extractPaymentAvailability(reply)
    if (!record || !page.isVisible() || identity !== paymentAvailabilityIdentity.value) return
    latest.cancel()
    apply(record)
  }

  function invalidatePaymentAvailability(): void {
    latest.cancel()
    retry.stop()
    availability.value = null
  }

  onPageShow(() => void refreshPaymentAvailability())
  onPageHide(invalidatePaymentAvailability)
  watch(paymentAvailabilityIdentity, () => {
    invalidatePaymentAvailability()
    paymentMethod.value = 'paypay'
    void refreshPaymentAvailability()
  })

  return {
    paymentMethod,
    stripePaymentAllowed,
    paymentAvailabilityIdentity,
    getAvailablePaymentMethod,
    refreshPaymentAvailability,
    applyPaymentAvailabilityResponse,
  }
}
