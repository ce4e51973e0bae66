/*
 * Joins the quote, the buyer's choices and the order into the state of one checkout page. Loading
 * or changing a quote feeds the amounts, and both decide whether something blocks the order. A tap
 * on the order button freezes the order first, then checks identity and obstacles, sends it, and
 * hands the payment over on success. A refusal renews the quote and keeps the old sum for
 * comparison.
 */
import { computed, proxyRefs, ref } from 'vue'
import { DROPPED, type Failure, isUnanswered, type Result, tellFailure } from '@/app/http/results'
import { toast } from '@/app/toast'
import { refreshIdentityVerificationStatus, showIdentityVerificationGuide } from '@/areas/mall/identityGate'
import { isIdentityVerificationRequiredResponse } from '@/areas/mall/identityVerification'
import { addressChosen } from '@/areas/order/addresses/addressResult'
import texts from '@/areas/order/texts/checkout'
import { useCheckoutPayment } from '@/areas/pay/useCheckoutPayment'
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
import { buildShopSubmissions, choiceToRepeat, submitDisabledReason } from './submission'
import { useOrderAmounts } from './useOrderAmounts'
import { unpaidOrders, usePlacedOrder } from './usePlacedOrder'
import { useQuote } from './useQuote'
import type { OrderSubmission } from './wire'

const t = useText(texts)

/** The order as it stood on the screen when the buyer tapped. */
interface TappedOrder {
  quote: CheckoutQuote
  submission: OrderSubmission
  /**
   * Goes to the payment as its amount, and is the former sum if the order is refused.
   */
  sum: number
  /** Why it can't be placed. */
  obstacle: string
}

/** A checkout page from its query to the hand-over to the payment. `CheckoutView` draws it. */
export function useCheckout(kind: CheckoutKind) {
  const page = usePage()
  const statistics = useStatisticsStore()
  const action = useAction()
  const payment = useCheckoutPayment()
  // `amounts` is declared in the next statement, so `useQuote` must not call this function before
  // it has returned.
  const quote = useQuote(kind, (next) => amounts.prepare(next))
  const amounts = useOrderAmounts(
    () => quote.data,
    () => quote.keepsChoices,
  )
  /** By shop id, so that they outlast a quote. */
  const { remarks } = useUnsentInput({ remarks: {} as Record<Id, string> })
  const placed = usePlacedOrder()
  // Undefined unless an order has failed since the last tap.
  const refusedSum = ref<number>()

  const remarkOf = (shop: CheckoutShopOrder) => remarks[shop.shopId] ?? shop.remarks
  const disabledReason = computed(() => submitDisabledReason(quote, amounts))
  const addAddress = () => openPage(addAddressLink(addressOf(page)))

  onPageLoad(() => quote.loadData())
  addressChosen.onReceive(quote.onAddressChange)

  // Reports a checkout in which no product has a number above zero first, then a missing address.
  // An address that has gone is left to `disabledReason`, which asks for a new choice.
  function findObstacle(): string {
    if (!quote.shops.some(({ products }) => products.some(({ number }) => number))) return t('orderError')
    return quote.address?.id || quote.addressGone ? disabledReason.value : t('addressRequired')
  }

  // Must run before anything is awaited. The submission, sum and obstacle then belong to the same
  // moment, even if the page changes during the identity check.
  function noteOrder(data: CheckoutQuote): TappedOrder {
    const lists = buildShopSubmissions(quote, amounts, remarkOf)
    const order = { lists, address_id: wireId(quote.address?.id ?? ''), ...kind.orderFields }
    return {
      quote: data,
      submission: { order, token: data.token },
      sum: amounts.payableAmount,
      obstacle: findObstacle(),
    }
  }

  // Works only from the noted order. An obstacle is reported after the identity check, and nothing
  // is sent.
  async function placeOrder({ quote: ordered, submission, obstacle }: TappedOrder): Promise<Result<OrderCreateResult>> {
    if (ordered.requiresIdentity && !(await refreshIdentityVerificationStatus())) {
      if (page.isTop()) void showIdentityVerificationGuide()
      return DROPPED
    }
    // The user may have left during the identity check.
    if (!page.isTop()) return DROPPED
    if (obstacle) {
      void toast(obstacle, { icon: 'error' })
      return DROPPED
    }

    // After a reload nobody knows whether the order exists.
    reloadAs(page, unpaidOrders)
    const result = await placed.send(createOrder(kind.type, submission))
    // An order that failed leaves the checkout's own address to be reloaded again; one that
    // succeeded keeps the unpaid orders.
    if (!result.ok) reloadAs(page, addressOf(page))
    return result
  }

  // A refusal for lack of identity only opens the guide, with no new quote and no sum to compare.
  // Any other failure renews the quote.
  function explain(failure: Failure, sum: number): void {
    if (!kind.plain && isIdentityVerificationRequiredResponse(failure.body)) return void showIdentityVerificationGuide()
    refusedSum.value = sum
    void quote.renew()
    // Without an answer the order may exist all the same, so unless the buyer has been told
    // already, the order is looked for.
    if (failure.told || !isUnanswered(failure)) return tellFailure(failure, t('createOrderFailed'))
    placed.lookForOrder()
  }

  function addOrder(): void {
    // Ignores a second tap during a submission, a tap after the order exists, and one while no
    // loaded quote is there to order from.
    if (placed.exists || action.busy() || quote.status.pageState !== 'loaded' || !quote.data) return
    const order = noteOrder(quote.data)
    refusedSum.value = undefined
    void action.run({
      confirm: placed.question,
      call: () => placeOrder(order),
      sync({ count, payInfo }) {
        placed.place(payInfo)
        // Shops without a coupon were sent with `coupon_id` 0, so this counts the coupons used,
        // and the statistic drops by that number but not below 0.
        const coupons = order.submission.order.lists.filter(({ coupon_id }) => coupon_id).length
        statistics.setDynamic({ coupon: Math.max(0, statistics.dynamic.coupon - coupons) })
        kind.ordered(order.quote, count)
      },
      done: ({ payInfo }) =>
        payment.callPayment(payInfo, { shops: order.quote.shops.map(({ name }) => name), amount: order.sum }),
      failure: t('createOrderFailed'),
      failed: (failure) => explain(failure, order.sum),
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
    /** The sum of a refused order, and the present one. */
    change: computed(() => {
      // Compares sums only once the quote has loaded and no choice has to be repeated, since the
      // sum may still move until then. A refused 1300 against a present 2150 gives both; equal
      // sums give undefined.
      const [before, now] = [refusedSum.value, amounts.payableAmount]
      const isFinal = quote.status.pageState === 'loaded' && !choiceToRepeat(quote, amounts)
      return isFinal && before !== undefined && before !== now ? { before, now } : undefined
    }),
    remarkOf,
    setRemark(shop: CheckoutShopOrder, text: string): void {
      // Stored even when empty, so a cleared remark does not bring the shop's own back.
      remarks[shop.shopId] = text
    },
    addAddress,
    userAddress: () => openPage(pickAddressLink()),
    // An error page offers a new address if that is what the quote lacks, and otherwise another
    // attempt to load.
    handlePageStateAction: () => (quote.status.needsAddress ? addAddress() : quote.retryLoadData()),
    addOrder,
  })
}

export type Checkout = ReturnType<typeof useCheckout>
