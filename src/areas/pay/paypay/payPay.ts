import type { OrderRef } from '@/areas/pay/payInfo'
import { requestPayPayPaymentStatus } from '@/areas/pay/payment/api'
import { extractPayPayPaymentData, payableUrl } from '@/areas/pay/payment/paymentReply'
import type { WayToPay } from '@/areas/pay/payment/wayToPay'
import texts from '@/areas/pay/texts/payment'
import { useText } from '@/i18n/useText'
import { systemInfo } from '@/platform/device'
import { askPayPay, isPolling } from './payPayPoll'
import { buildPayPayAppReturnUrl, buildPayPayReturnUrl } from './payPayReturn'
import { isPayPayPending, rememberPendingPayPayPayment } from './stored'

const t = useText(texts)

function returnUrl(order: OrderRef): string {
  if (systemInfo().os === 'browser') return buildPayPayReturnUrl(order, location.origin)
  rememberPendingPayPayPayment(order)
  return buildPayPayAppReturnUrl(order)
}

export const payPay: WayToPay = {
  name: () => 'PayPay',
  desc: () => t('paypayPay'),
  tag: () => t('recommendedPay'),
  logo: 'P',
  color: 'var(--tint-rose)',
  returnUrl,
  handOver(_order, reply, { openOutside }) {
    const url = payableUrl(extractPayPayPaymentData(reply)?.url, 'paypay:')
    return url ? () => openOutside(url) : undefined
  },
  isPaid: requestPayPayPaymentStatus,
  earlierTry: (order) => (isPayPayPending(order) || isPolling(order) ? askPayPay(order) : undefined),
}
