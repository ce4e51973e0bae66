import type { OrderRef } from '@/areas/pay/payInfo'
import { extractPayPayPaymentData, payableUrl } from '@/areas/pay/payment/paymentReply'
import type { WayToPay } from '@/areas/pay/payment/wayToPay'
import texts from '@/areas/pay/texts/payment'
import { useText } from '@/i18n/useText'
import { systemInfo } from '@/platform/device'
import { buildPayPayAppReturnUrl, buildPayPayReturnUrl } from './payPayReturn'

const t = useText(texts)

const returnUrl = (order: OrderRef) =>
  systemInfo().os === 'browser' ? buildPayPayReturnUrl(order, location.origin) : buildPayPayAppReturnUrl(order)

export const payPay: WayToPay = {
  name: () => 'PayPay',
  desc: () => t('paypayPay'),
  tag: () => t('recommendedPay'),
  logo: 'P',
  color: 'var(--tint-rose)',
  returnUrl,
  handOver(_order, reply, { openOutside }) {
    const url = payableUrl(extractPayPayPaymentData(reply)?.url, 'paypay:')
    return url ? { start: (withdraw) => openOutside(url, withdraw) } : undefined
  },
}
