// A card payment in the app: by the phone's own sheet, our card form, or the company's hosted page. One is open at a
// time, over the page of its order. What it or a return address says only prompts a look at what the back-end knows.

import { shallowRef } from 'vue'
import { whileLoading } from '@/app/dialogs'
import { toast } from '@/app/toast'
import { type OrderRef, orderKey } from '@/areas/pay/payInfo'
import { checkPayment, reportPayment } from '@/areas/pay/payment/orderPayments'
import type { PaymentIntentData } from '@/areas/pay/payment/paymentReply'
import type { Bill } from '@/areas/pay/payment/wayToPay'
import { closeStripePaymentWebviews, openStripeWebview } from '@/areas/pay/payment/webViews'
import texts from '@/areas/pay/texts/payment'
import { useText } from '@/i18n/useText'
import { systemInfo } from '@/platform/device'
import { onAppEvent } from '@/platform/events'
import { dismissStripeNativePayment, presentStripePayment } from './nativeSheet'
import { consumeStoredStripeReturn } from './stored'
import {
  buildStripeReturnUrl,
  isMatchingStripeReturn,
  isStripeSuccessStatus,
  parseStripeReturnParams,
} from './stripeReturn'

const t = useText(texts)

/** What our form shows and needs. */
export interface CardForm {
  intent: PaymentIntentData
  returnUrl: string
  bill?: Bill
  /** For a payment that was never sent. */
  withdraw: () => void
}

export interface OpenCard {
  order: OrderRef
  form?: CardForm
  /** Closes the sheet or the hosted page. */
  putAway?: () => unknown
}

export const openCard = shallowRef<OpenCard>()

/** False when that has happened. */
export function putAway(card: OpenCard): boolean {
  if (openCard.value !== card) return false
  openCard.value = undefined
  consumeStoredStripeReturn(card.order)
  void card.putAway?.()
  return true
}

/** The company says that it is paid. The buyer waits on the order until the back-end says so too. */
export async function confirmCard(card: OpenCard): Promise<void> {
  if (openCard.value !== card) return
  reportPayment(card.order)
  if (!(await checkPayment(card.order)) && putAway(card)) void toast(t('stripeConfirming'))
}

/** The buyer has left. The payment may have gone through all the same, unless it is withdrawn. */
export async function closeCard(card: OpenCard, withdraw?: () => void): Promise<void> {
  if (putAway(card) && !(await whileLoading('', checkPayment(card.order)))) withdraw?.()
}

const onOrder = (name: 'order-paid' | 'order-closed', run?: () => unknown) =>
  onAppEvent(name, (order) => {
    const card = openCard.value
    if (card && orderKey(card.order) === orderKey(order) && putAway(card)) run?.()
  })
onOrder('order-paid')
onOrder('order-closed', () => toast(t('orderClosed'), { icon: 'error' }))
onAppEvent('kobanest:stripe-return', (params) => {
  const card = openCard.value
  if (card && isMatchingStripeReturn(params, card.order))
    void (isStripeSuccessStatus(params.redirectStatus) ? confirmCard(card) : closeCard(card))
})

export async function openCardForm(order: OrderRef, form: Omit<CardForm, 'returnUrl'>): Promise<void> {
  let presented = true
  const sheet: OpenCard = { order, putAway: () => presented && dismissStripeNativePayment(order) }
  openCard.value = sheet
  const result = await presentStripePayment(order, form.intent)
  presented = false
  if (openCard.value !== sheet) return
  if (!result) {
    const webOrigin = systemInfo().os === 'browser' ? location.origin : undefined
    openCard.value = { order, form: { ...form, returnUrl: buildStripeReturnUrl(order, form.intent, webOrigin) } }
  } else if (result.success || ['completed', 'processing'].includes(result.status)) await confirmCard(sheet)
  else if (result.status === 'canceled') await closeCard(sheet, form.withdraw)
  else {
    putAway(sheet)
    void toast(result.errMsg || t('payFailed'), { icon: 'error' })
  }
}

export async function openStripeCheckout(order: OrderRef, url: string, withdraw: () => void): Promise<void> {
  const hosted: OpenCard = { order, putAway: closeStripePaymentWebviews }
  openCard.value = hosted
  const endedAt = await openStripeWebview(url, t('securePay'))
  if (endedAt === undefined) {
    withdraw()
    putAway(hosted)
    void toast(t('payRequestFailed'), { icon: 'error' })
    return
  }
  const claimsSuccess =
    /\/success|payment_status=success/.test(endedAt) ||
    isStripeSuccessStatus(parseStripeReturnParams(endedAt).redirectStatus)
  await (claimsSuccess ? confirmCard(hosted) : closeCard(hosted))
}
