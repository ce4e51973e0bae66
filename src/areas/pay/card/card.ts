import { CreditCard } from '@lucide/vue'
import { redact } from '@/app/http/redact'
import { payableUrl, readPaymentIntent, readStripeUrl } from '@/areas/pay/payment/paymentReply'
import type { WayToPay } from '@/areas/pay/payment/wayToPay'
import { hasWebView } from '@/areas/pay/payment/webViews'
import texts from '@/areas/pay/texts/payment'
import { useText } from '@/i18n/useText'
import { openCardForm, openStripeCheckout } from './cardPayment'

const t = useText(texts)

export const card: WayToPay = {
  name: () => t('bankCard'),
  desc: () => t('cardPay'),
  tag: () => t('securePay'),
  logo: CreditCard,
  color: 'var(--ink-2)',
  returnUrl: () => '',
  handOver(order, reply, { bill, openOutside }) {
    const intent = readPaymentIntent(reply)
    if (intent)
      return {
        paymentIntentId: intent.paymentIntentId,
        start: (withdraw) => openCardForm(order, { intent, bill, withdraw }),
      }
    const url = payableUrl(readStripeUrl(reply))
    if (url)
      return {
        start: (withdraw) => (hasWebView() ? openStripeCheckout(order, url, withdraw) : openOutside(url, withdraw)),
      }
    console.log('[Stripe] Missing payment data, response:', JSON.stringify(redact(reply)))
    return undefined
  },
}
