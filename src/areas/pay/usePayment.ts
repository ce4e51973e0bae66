// The payment client of all paying pages. It starts a payment, hands the buyer over to PayPay or a card payment, and
// leads back to the order, whose page shows what the back-end says.

import { reactive } from 'vue'
import { pickResponseMessage } from '@/app/http/apiError'
import {
  DROPPED,
  type Failure,
  failureOf,
  type Result,
  successOf,
  tellFailure,
  withFailureText,
} from '@/app/http/results'
import { toast } from '@/app/toast'
import { useAction } from '@/composables/useAction'
import { useText } from '@/i18n/useText'
import type { Id } from '@/lib/fields'
import { splitAddress } from '@/lib/query'
import { type OrderType, orderDetailsLink } from '@/links/order'
import { openExternally, systemInfo } from '@/platform/device'
import { onAppEvent } from '@/platform/events'
import { onPageShow, openPage, preloadPage, reloadAs, usePage } from '@/platform/pages'
import { noteUser } from '@/stores/stored'
import { useCardPayment } from './card/useCardPayment'
import { type OrderRef, orderKey, type PayInfo, type PaymentMethod } from './payInfo'
import { getPayInfo, requestPayment } from './payment/api'
import { USUAL_AVAILABILITY } from './payment/paymentReply'
import { paySuccess } from './payment/paySuccess'
import { usePaymentAvailability } from './payment/usePaymentAvailability'
import { usePaymentRecovery } from './payment/usePaymentRecovery'
import { usePaymentFollowUp, usePayPayReturnCheck } from './payment/usePayPayChecks'
import type { PaymentOutcome, WayToPay } from './payment/wayToPay'
import { clearPendingPayPayPayment, getPendingPayPayPayment, notePendingPayPayShown } from './paypay/stored'
import texts from './texts/payment'
import { WAYS_TO_PAY } from './waysToPay'

export type PayingPage =
  /** Offers the native card sheet first, and makes way for the order's details however the payment ends. */
  | { kind: 'checkout'; orderType?: OrderType }
  /** Pays by PayPay only. `onUnsettled`: the buyer came back, and the order is still unpaid. */
  | { kind: 'list'; onUnsettled?: () => unknown }
  /** `recoversPayment`: the page has `recoverPendingExternalPayment`, and its card watcher outlives the card form. */
  | { kind: 'details'; orderType: OrderType; orderId: Id; onPaid: () => unknown; recoversPayment?: boolean }

export type Payment = ReturnType<typeof usePayment>
type HandOver = () => unknown

const t = useText(texts)
const TAP_WINDOW = 2000
const LIST_TIMEOUTS = { payInfo: 15_000, payment: 20_000 }

const inBrowser = () => systemInfo().os === 'browser'
const getPaySuccessUrl = ({ orderType, orderId }: OrderRef) => orderDetailsLink(orderType, orderId)
const failure = (message: string): Failure => failureOf('unreadable', message)

export function usePayment(host: PayingPage) {
  const page = usePage()
  const action = useAction()
  const availability = usePaymentAvailability()
  const recovers = host.kind === 'details' && !!host.recoversPayment
  const card = useCardPayment({
    onUnpaid: afterUnpaidCard,
    sheetFirst: host.kind === 'checkout',
    outlivesView: recovers,
  })
  const followUp = host.kind === 'list' ? usePaymentFollowUp(host.onUnsettled) : undefined
  const timeouts = host.kind === 'list' ? LIST_TIMEOUTS : undefined
  let lastSubmitTime = 0
  let createdOrder: OrderRef | undefined
  let announced = false

  /** The return check and the recovery may both find the payment. */
  function announcePayment(): void {
    if (!announced) void toast(t('paySuccess'), { icon: 'success' })
    announced = true
  }

  /** A checkout whose order exists must not be sent again. */
  function leaveCheckout(order: OrderRef): void {
    if (host.kind !== 'checkout' || !page.isTop()) return
    notePendingPayPayShown(order)
    page.replace(getPaySuccessUrl(order))
  }

  /** Declined cards may have cost the buyer card payment: the page must not go on offering it. */
  function afterUnpaidCard(order: OrderRef): void {
    if (host.kind === 'checkout') leaveCheckout(order)
    else void availability.refreshPaymentAvailability({ reset: false })
  }

  /** A browser's tab leaves the app: its back key then finds the order. */
  async function openOutside(order: OrderRef, { isPaid }: WayToPay, url: string): Promise<void> {
    if (inBrowser() && host.kind === 'list') openPage(getPaySuccessUrl(order))
    if (inBrowser()) leaveCheckout(order)
    if (await openExternally(url)) return followUp?.({ order, isPaid })
    clearPendingPayPayPayment(order)
    void toast(t('payRequestFailed'), { icon: 'error' })
    leaveCheckout(order)
  }

  async function startPayment(info: PayInfo): Promise<Result<HandOver>> {
    const order = { orderType: info.orderType, orderId: info.orderId }
    if (!order.orderId) return failure(t('orderIdError'))
    preloadPage(splitAddress(getPaySuccessUrl(order)).path)
    const sameUser = noteUser()
    // What the back-end has offered, it may have withdrawn.
    if (!USUAL_AVAILABILITY[availability.paymentMethod.value].allowed)
      await availability.refreshPaymentAvailability({ reset: false })
    if (!sameUser()) return DROPPED
    const method = availability.getAvailablePaymentMethod()
    const way = WAYS_TO_PAY[method]
    const identity = availability.paymentAvailabilityIdentity.value
    const result = await requestPayment(info, method, way.returnUrl(order), timeouts?.payment)
    availability.applyPaymentAvailabilityResponse(result.body, identity)
    if (!result.ok) return withFailureText<HandOver>(result, t('payRequestFailed'))
    const handOver = way.handOver(order, result.data, { card, openOutside: (url) => openOutside(order, way, url) })
    return handOver ? { ...result, data: handOver } : failure(t('payDataFailed'))
  }

  /** A second payment must not begin while the first may arrive. */
  async function payAgain(order: OrderRef, earlierTry: Promise<PaymentOutcome>): Promise<Result<HandOver>> {
    const outcome = await earlierTry
    if (outcome === 'unpaid') return fetchAndStart(order)
    if (outcome === 'stopped') return DROPPED
    return successOf(() => {
      announcePayment()
      paySuccess(order)
    })
  }

  async function fetchAndStart(order: OrderRef): Promise<Result<HandOver>> {
    if (!order.orderId) return failure(t('orderIdError'))
    const result = await getPayInfo(order, timeouts?.payInfo)
    if (!result.ok)
      return result.why === 'unreachable' ? result : withFailureText<HandOver>(result, t('getPayInfoFailed'))
    const { orderId, token } = result.data
    if (!orderId && !token) return failure(pickResponseMessage(result.body, t('getPayInfoFailed')))
    return startPayment({ ...result.data, orderId: orderId || order.orderId })
  }

  /** The pay button of a list's row or of the details. */
  async function payOrder(order: OrderRef): Promise<void> {
    if (Date.now() - lastSubmitTime < TAP_WINDOW) return
    lastSubmitTime = Date.now()
    if (action.busy()) return
    const earlierTry = Object.values(WAYS_TO_PAY)
      .map((way) => way.earlierTry(order))
      .find(Boolean)
    await action.run({
      key: order.orderId,
      loading: t(earlierTry ? 'stripeConfirming' : 'payProcessing'),
      call: () => (earlierTry ? payAgain(order, earlierTry) : fetchAndStart(order)),
      done: (handOver) => handOver(),
    })
  }

  /** For a checkout, with the order that it has just created. */
  async function callPayment(info: PayInfo): Promise<void> {
    if (info.orderId) {
      createdOrder = info
      reloadAs(page, getPaySuccessUrl(info))
    }
    await action.run({
      call: () => startPayment(info),
      done: (handOver) => handOver(),
      failed(result) {
        tellFailure(result)
        if (createdOrder) leaveCheckout(createdOrder)
      },
    })
  }

  /** True when the checkout makes way for an order that exists already. */
  function resumePendingPayPayCheckout(): boolean {
    if (host.kind !== 'checkout') return false
    const pending = getPendingPayPayPayment()
    const unseen = pending?.orderType === (host.orderType ?? 'goods') && !pending.shown ? pending : undefined
    const order = createdOrder ?? unseen
    if (order) leaveCheckout(order)
    return !!order
  }

  // A card payment stays open while the buyer fetches a code from another app.
  onPageShow((first) => first || action.busy() || card.cardView.value || resumePendingPayPayCheckout())
  if (host.kind === 'details') {
    usePayPayReturnCheck(host, () => {
      announcePayment()
      host.onPaid()
    })
    onAppEvent('order-paid', (order) => orderKey(order) === orderKey(host) && host.onPaid())
  }

  return reactive({
    paymentMethod: availability.paymentMethod,
    isAllowed: availability.isAllowed,
    cardView: card.cardView,
    busy: action.busy,
    choose(method: PaymentMethod) {
      availability.paymentMethod.value = method
    },
    payOrder,
    callPayment,
    resumePendingPayPayCheckout,
    recoverPendingExternalPayment: recovers ? usePaymentRecovery(host, announcePayment) : undefined,
  })
}
