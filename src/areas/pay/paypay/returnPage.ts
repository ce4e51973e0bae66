// The script of /static/paypay-return.html, where a browser lands after PayPay and leads back into the app.

import { ownReturnUrl } from '@/areas/pay/payment/returnParams'
import { orderTypeOf } from '@/links/order'
import { buildPayPayAppReturnUrl, buildPayPayIntentUrl, buildPayPayReturnUrl } from './payPayReturn'

const query = new URLSearchParams(location.search)
const order = {
  orderType: orderTypeOf(query.get('paypay_order_type'), 'groups'),
  orderId: query.get('paypay_order_id') ?? '',
}
const appUrl = buildPayPayAppReturnUrl(order)
const fallbackUrl =
  ownReturnUrl(query.get('fallback_url') ?? '', location.origin) || buildPayPayReturnUrl(order, location.origin)
const isVisible = () => document.visibilityState === 'visible'

document
  .getElementById('app-link')
  ?.setAttribute('href', /android/i.test(navigator.userAgent) ? buildPayPayIntentUrl(order, fallbackUrl) : appUrl)
document.getElementById('browser-link')?.setAttribute('href', fallbackUrl)

if (query.get('app_return') === '1') {
  setTimeout(() => location.assign(appUrl), 80)
  setTimeout(() => isVisible() && location.assign(appUrl), 900)
  setTimeout(() => {
    if (isVisible())
      document
        .getElementById('status')
        ?.replaceChildren('自動的に戻れませんでした。「KOBANESTへ戻る」を押してください。')
  }, 1800)
}
