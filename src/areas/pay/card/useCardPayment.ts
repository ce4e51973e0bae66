/*
 * Takes a card payment from an intent or a hosted address to its end: confirmed, closed by the
 * buyer, or failed. Each way of paying begins an attempt through start, and the outcome decides
 * which of confirm, close, dismiss or end is called on it. The native sheet gives way to the card
 * page when it brings no result; the hosted page is opened separately.
 */
import { onScopeDispose, shallowRef } from 'vue'
import { whileLoading } from '@/app/dialogs'
import { toast } from '@/app/toast'
import type { OrderRef } from '@/areas/pay/payInfo'
import type { PaymentIntentData } from '@/areas/pay/payment/paymentReply'
import { closeStripePaymentWebviews, openStripeWebview } from '@/areas/pay/payment/webViews'
import texts from '@/areas/pay/texts/payment'
import { useText } from '@/i18n/useText'
import { systemInfo } from '@/platform/device'
import { type CardAttempt, startCardAttempt } from './cardAttempt'
import { dismissStripeNativePayment, presentStripePayment } from './nativeSheet'
import { buildStripeReturnUrl, isStripeSuccessStatus, parseStripeReturnParams } from './stripeReturn'

const t = useText(texts)

/** What `CardPaymentLayer` draws. */
export interface CardView {
  intent: PaymentIntentData
  returnUrl: string
  /** The form has seen the payment succeed. */
  confirm: () => unknown
  /** The buyer has closed the form. Without `mayArrive` nothing was paid in it. */
  close: (mayArrive: boolean) => unknown
}

interface CardOptions {
  /** When one of the three has ended without a confirmed payment. */
  onUnpaid: (order: OrderRef) => void
  outlivesView?: boolean
}

/** Card payment in the app: by the phone's own sheet, our card page, or the provider's hosted page. */
export function useCardPayment({ onUnpaid, outlivesView }: CardOptions) {
  const cardView = shallowRef<CardView>()
  let attempt: CardAttempt | undefined

  // Keeps the newest attempt in the shared variable, because that is the one abandoned when the
  // scope is disposed.
  function start(order: OrderRef, paymentIntentId: string, putAway: () => unknown): CardAttempt {
    attempt = startCardAttempt(order, paymentIntentId, { putAway, onUnpaid: () => onUnpaid(order), outlivesView })
    return attempt
  }

  function openCardPage(order: OrderRef, intent: PaymentIntentData, withdraw: () => void): void {
    const { confirm, dismiss } = start(order, intent.paymentIntentId, () => {
      cardView.value = undefined
    })
    const returnUrl = buildStripeReturnUrl(order, intent, systemInfo().os === 'browser' ? location.origin : undefined)
    // Hands withdraw on just when nothing was paid in the form; with mayArrive true it is left
    // out, since a payment may still come in.
    const close = (mayArrive: boolean) => whileLoading('', dismiss(mayArrive ? undefined : withdraw))
    cardView.value = { intent, returnUrl, confirm, close }
  }

  async function openNativeSheet(order: OrderRef, intent: PaymentIntentData, withdraw: () => void): Promise<void> {
    // True while the sheet is up, so that putAway dismisses it then and not after it has answered.
    let presented = true
    const sheet = start(order, intent.paymentIntentId, () => presented && dismissStripeNativePayment(order))
    const result = await presentStripePayment(order, intent)
    presented = false
    // The attempt can end while the sheet is awaited, and a late result must then change nothing.
    if (!sheet.isOpen()) return
    if (!result) return openCardPage(order, intent, withdraw)
    if (result.success || ['completed', 'processing'].includes(result.status)) return sheet.confirm()
    if (result.status === 'canceled') return sheet.close(result.paymentIntentId || undefined, withdraw)
    sheet.end()
    void toast(result.errMsg || t('payFailed'), { icon: 'error' })
    onUnpaid(order)
  }

  async function openStripeCheckout(order: OrderRef, url: string, withdraw: () => void): Promise<void> {
    const hosted = start(order, '', closeStripePaymentWebviews)
    const endedAt = await openStripeWebview(url, t('securePay'))
    // Undefined is a page that did not open, so withdraw goes along. An empty string is an ending
    // without an address and reaches dismiss without it.
    if (endedAt === undefined) {
      void toast(t('payRequestFailed'), { icon: 'error' })
      return hosted.dismiss(withdraw)
    }
    const claimsSuccess =
      /\/success|payment_status=success/.test(endedAt) ||
      isStripeSuccessStatus(parseStripeReturnParams(endedAt).redirectStatus)
    if (claimsSuccess) await hosted.confirm()
    else await (endedAt ? hosted.close() : hosted.dismiss())
  }

  onScopeDispose(() => attempt?.abandon())

  return { cardView, openCardForm: openNativeSheet, openStripeCheckout }
}
