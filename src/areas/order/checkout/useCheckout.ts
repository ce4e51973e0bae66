import { computed, proxyRefs, ref, shallowReactive } from 'vue'
import { type Failure, type Result, tellFailure } from '@/app/http/request'
import { DROPPED } from '@/app/http/results'
import { toast } from '@/app/toast'
import { refreshIdentityVerificationStatus, showIdentityVerificationGuide } from '@/areas/mall/identityGate'
import { isIdentityVerificationRequiredResponse } from '@/areas/mall/identityVerification'
import { addressChosen } from '@/areas/order/addresses/addressResult'
import texts from '@/areas/order/texts/checkout'
import { usePayment } from '@/areas/pay/usePayment'
import { useAction } from '@/composables/useAction'
import { useText } from '@/i18n/useText'
import { type Id, wireId } from '@/lib/fields'
import { addAddressLink, pickAddressLink } from '@/links/order'
import { addressOf, onPageLoad, openPage, usePage } from '@/platform/pages'
import { useStatisticsStore } from '@/stores/statistics'
import { createOrder, type OrderCreateResult } from './api'
import type { CheckoutKind } from './checkoutKind'
import type { CheckoutQuote, CheckoutShopOrder } from './quote'
import { buildShopSubmissions, submitDisabledReason } from './submission'
import { useOrderAmounts } from './useOrderAmounts'
import { useQuote } from './useQuote'

const t = useText(texts)

type PlacedOrder = OrderCreateResult & { quote: CheckoutQuote; couponCount: number }

/** A checkout page from its query to the hand-over to the payment. `CheckoutView` draws it. */
export function useCheckout(kind: CheckoutKind) {
  const page = usePage()
  const statistics = useStatisticsStore()
  const action = useAction()
  const payment = usePayment({ kind: 'checkout', orderType: kind.type })
  const quote = useQuote(kind)
  const amounts = useOrderAmounts(() => quote.data)
  /** By shop id, so that they outlast a quote. */
  const remarks = shallowReactive(new Map<Id, string>())
  /** Once the order exists, this page makes no other. */
  const ordered = ref(false)

  const remarkOf = (shop: CheckoutShopOrder) => remarks.get(shop.shopId) ?? shop.remarks
  const disabledReason = computed(() => submitDisabledReason(quote, amounts))
  const addAddress = () => openPage(addAddressLink(addressOf(page)))

  onPageLoad(() => quote.loadData())
  addressChosen.onReceive(quote.onAddressChange)

  function obstacle({ shops, address }: CheckoutQuote): string {
    if (!shops.some(({ products }) => products.some(({ number }) => number))) return t('orderError')
    return address?.id ? disabledReason.value : t('addressRequired')
  }

  async function placeOrder(): Promise<Result<PlacedOrder>> {
    if (quote.data?.requiresIdentity && !(await refreshIdentityVerificationStatus())) {
      if (page.isTop()) void showIdentityVerificationGuide()
      return DROPPED
    }
    // The user may have left or changed something during the identity check.
    const { data } = quote
    if (!data || quote.status.pageState !== 'loaded' || !page.isTop()) return DROPPED
    const message = obstacle(data)
    if (message) {
      void toast(message, { icon: 'error' })
      return DROPPED
    }

    const lists = buildShopSubmissions(quote, amounts, remarkOf)
    const order = { lists, address_id: wireId(data.address?.id ?? ''), ...kind.orderFields }
    const result = await createOrder(kind.type, { order, token: data.token })
    const couponCount = lists.filter(({ coupon_id }) => coupon_id).length
    return result.ok ? { ...result, data: { ...result.data, quote: data, couponCount } } : result
  }

  function explain(failure: Failure): void {
    if (!kind.plain && isIdentityVerificationRequiredResponse(failure.body)) void showIdentityVerificationGuide()
    else if (failure.why === 'unreachable' && !failure.told) void toast(t('networkRetry'), { icon: 'error' })
    else tellFailure(failure, t('createOrderFailed'))
  }

  function addOrder(): void {
    if (ordered.value || action.busy() || quote.status.pageState !== 'loaded') return
    if (payment.resumePendingPayPayCheckout()) return
    let tidying: unknown
    void action.run({
      call: placeOrder,
      sync(placed) {
        ordered.value = true
        statistics.setDynamic({ coupon: Math.max(0, statistics.dynamic.coupon - placed.couponCount) })
        tidying = kind.ordered(placed.quote, placed.count)
      },
      async done({ payInfo }) {
        await tidying
        await payment.callPayment(payInfo)
      },
      failed: explain,
    })
  }

  return proxyRefs({
    kind,
    quote,
    amounts,
    payment,
    disabledReason,
    submitting: computed(() => ordered.value || action.busy()),
    remarkOf,
    setRemark: (shop: CheckoutShopOrder, text: string) => void remarks.set(shop.shopId, text),
    addAddress,
    userAddress: () => openPage(pickAddressLink()),
    handlePageStateAction: () => (quote.status.needsAddress ? addAddress() : quote.retryLoadData()),
    addOrder,
  })
}

export type Checkout = ReturnType<typeof useCheckout>
