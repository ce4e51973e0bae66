import { computed, ref, shallowRef, watch } from 'vue'
import type { PaymentMethod } from '@/areas/pay/payInfo'
import { useLatestRequest } from '@/composables/useLatestRequest'
import { usePageTimer } from '@/composables/usePageTimer'
import { onPageHide, onPageShow, usePage } from '@/platform/pages'
import { useUserStore } from '@/stores/user'
import { requestPaymentAvailability } from './api'
import { type PaymentAvailability, readPaymentAvailability, USUAL_AVAILABILITY } from './paymentReply'

export interface PaymentChoice {
  paymentMethod: PaymentMethod
  isAllowed: (method: PaymentMethod) => boolean
  choose: (method: PaymentMethod) => void
}

/** Which ways to pay may be offered. It holds for one user, and only while the page is visible. */
export function usePaymentAvailability() {
  const page = usePage()
  const user = useUserStore()
  const latest = useLatestRequest()
  const retry = usePageTimer()
  const paymentMethod = ref<PaymentMethod>('paypay')
  const availability = shallowRef(USUAL_AVAILABILITY)
  /** The time that has come by the phone's clock. Where the server names it again, that clock is ahead. */
  let passed = 0
  const paymentAvailabilityIdentity = computed(() => `${user.id || ''}:${user.token || ''}`)

  function getAvailablePaymentMethod(): PaymentMethod {
    if (!availability.value[paymentMethod.value].allowed) paymentMethod.value = 'paypay'
    return paymentMethod.value
  }

  function apply(record: PaymentAvailability | null): void {
    availability.value = record ?? USUAL_AVAILABILITY
    getAvailablePaymentMethod()
    retry.stop()
    const withdrawn = Object.values(availability.value).find(({ allowed, retry_at }) => !allowed && retry_at)
    if (!withdrawn) return
    const { retry_at } = withdrawn
    const delay = retry_at === passed ? 60_000 : Math.max(1000, retry_at * 1000 - Date.now() + 1000)
    retry.after(delay, () => {
      passed = retry_at
      return refreshPaymentAvailability()
    })
  }

  async function refreshPaymentAvailability({ reset = true } = {}): Promise<void> {
    if (!page.isVisible()) return
    const isStale = latest.start()
    if (reset) availability.value = USUAL_AVAILABILITY
    const record = await requestPaymentAvailability()
    if (!isStale()) apply(record)
  }

  function applyPaymentAvailabilityResponse(reply: unknown, identity: string): void {
    const record = readPaymentAvailability(reply)
    if (!record || !page.isVisible() || identity !== paymentAvailabilityIdentity.value) return
    latest.cancel()
    apply(record)
  }

  function invalidatePaymentAvailability(): void {
    latest.cancel()
    retry.stop()
    availability.value = USUAL_AVAILABILITY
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
    /** What `PaymentMethods` draws. */
    choice: {
      paymentMethod,
      isAllowed: (method: PaymentMethod) => availability.value[method].allowed,
      choose(method: PaymentMethod) {
        paymentMethod.value = method
      },
    },
    paymentAvailabilityIdentity,
    getAvailablePaymentMethod,
    refreshPaymentAvailability,
    applyPaymentAvailabilityResponse,
  }
}
