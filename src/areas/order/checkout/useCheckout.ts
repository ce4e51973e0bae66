import { computed, proxyRefs, shallowRef } from 'vue'
import { DROPPED, type Failure, type Result, tellFailure } from '@/app/http/results'
import { toast } from '@/app/toast'
import { refreshIdentityVerificationStatus, showIdentityVerificationGuide } from '@/areas/mall/identityGate'
import { isIdentityVerificationRequiredResponse } from '@/areas/mall/identityVerification'
import { addressChosen } from '@/areas/order/addresses/addressResult'
import texts from '@/areas/order/texts/checkout'
import { usePayment } from '@/areas/pay/usePayment'
import { useAction } from '@/composables/useAction'
import { useUnsentInput } from '@/composables/useUnsentInput'
import { useText } from '@/i18n/useText'
import { type Id, wireId } from '@/lib/fields'
import { addAddressLink, pickAddressLink } from '@/links/order'
import { addressOf, onPageLoad, openPage, reloadAs, usePage } from '@/platform/pages'
import { useStatisticsStore } from '@/stores/statistics'
import { createOrder, type OrderCreateResult } from './api'
import type { CheckoutKind } from './checkoutKind'
import type { CheckoutQuote, CheckoutShopOrder } from './quote'
import { buildShopSubmissions, submitDisabledReason } from './submission'
import { useOrderAmounts } from './useOrderAmounts'
import { unpaidOrders, usePlacedOrder } from './usePlacedOrder'
import { useQuote } from './useQuote'

const t = useText(texts)

/** The order may exist all the same. */
const isUnanswered = ({ why, status = 0, code }: Failure) =>
  why !== 'refused' && (status >= 500 || (code === undefined && status < 400))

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
  const remarks = useUnsentInput(`checkout:${page.query.data}`, () => new Map<Id, string>())
  const placed = usePlacedOrder()
  /** What a refusal has changed about the sum. */
  const change = shallowRef<{ before: number; now: number }>()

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
    // After a reload nobody knows whether the order exists.
    reloadAs(page, unpaidOrders)
    const result = await createOrder(kind.type, { order, token: data.token })
    if (!result.ok) reloadAs(page, addressOf(page))
    const couponCount = lists.filter(({ coupon_id }) => coupon_id).length
    return result.ok ? { ...result, data: { ...result.data, quote: data, couponCount } } : result
  }

  async function renewQuote(): Promise<void> {
    const before = amounts.payableAmount
    const chooseAgain = amounts.noteChoices()
    await quote.loadData()
    chooseAgain()
    change.value = { before, now: amounts.payableAmount }
  }

  function explain(failure: Failure): void {
    if (failure === DROPPED) return
    if (!kind.plain && isIdentityVerificationRequiredResponse(failure.body)) return void showIdentityVerificationGuide()
    void renewQuote()
    if (failure.told || !isUnanswered(failure)) return tellFailure(failure, t('createOrderFailed'))
    void toast(t('orderUnsure'), { icon: 'error' })
    openPage(unpaidOrders)
  }

  function addOrder(): void {
    if (placed.exists || action.busy() || quote.status.pageState !== 'loaded') return
    if (payment.resumePendingPayPayCheckout()) return
    change.value = undefined
    let tidying: unknown
    void action.run({
      call: placeOrder,
      sync({ quote: ordered, count, couponCount, payInfo }) {
        placed.place(payInfo)
        statistics.setDynamic({ coupon: Math.max(0, statistics.dynamic.coupon - couponCount) })
        tidying = kind.ordered(ordered, count)
      },
      async done({ payInfo }) {
        await tidying
        if (page.isOpen()) await payment.callPayment(payInfo)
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
    placed,
    submitting: action.busy,
    locked: computed(() => placed.exists || action.busy()),
    /** Only while it still holds. */
    change: computed(() => {
      const { before, now } = change.value ?? {}
      return before !== now && now === amounts.payableAmount ? change.value : undefined
    }),
    remarkOf,
    setRemark: (shop: CheckoutShopOrder, text: string) => void remarks.set(shop.shopId, text),
    addAddress,
    userAddress: () => openPage(pickAddressLink()),
    handlePageStateAction: () => (quote.status.needsAddress ? addAddress() : quote.retryLoadData()),
    addOrder,
  })
}

export type Checkout = ReturnType<typeof useCheckout>
