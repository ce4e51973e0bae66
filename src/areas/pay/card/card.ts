import { CreditCard } from '@lucide/vue'
import { redact } from '@/app/http/redact'
import { requestStripePaymentStatus } from '@/areas/pay/payment/api'
import { payableUrl, readPaymentIntent, readStripeUrl } from '@/areas/pay/payment/paymentReply'
import type { WayToPay } from '@/areas/pay/payment/wayToPay'
import { hasWebView } from '@/areas/pay/payment/webViews'
import texts from '@/areas/pay/texts/payment'
import { useText } from '@/i18n/useText'

const t = useText(texts)

export const card: WayToPay = {
  name: () => t('bankCard'),
  desc: () => t('cardPay'),
  tag: () => t('securePay'),
  logo: CreditCard,
  color: 'var(--ink-2)',
  returnUrl: () => '',
  handOver(order, reply, desk) {
    const intent = readPaymentIntent(reply)
    if (intent) return () => desk.card.openCardForm(order, intent)
    const url = payableUrl(readStripeUrl(reply))
    if (url) return () => (hasWebView() ? desk.card.openStripeCheckout(order, url) : desk.openOutside(url))
    console.log('[Stripe] Missing payment data, response:', JSON.stringify(redact(reply)))
    return undefined
  },
  isPaid: requestStripePaymentStatus,
  // A card payment has a watcher of its own; see cardAttempt.ts.
  earlierTry: () => undefined,
}
