// The shell's web views, which show the payment companies' own pages.

import { recordOf, textOf } from '@/lib/fields'
import { callNative, hasNative } from '@/platform/native'

export const hasWebView = () => hasNative('webView', 'open')

/** The address on which the view ended; empty when it was closed, undefined when it could not be opened. */
export async function openStripeWebview(url: string, title: string): Promise<string | undefined> {
  const answer = await callNative('webView', 'open', {
    id: `stripe-checkout-${Date.now()}`,
    url,
    title,
    endsAt: '.*(stripe_return=1|stripe-return|/success|payment_status=success).*',
  })
  return answer.is === 'done' ? textOf(recordOf(answer.value).url) : undefined
}

const closeWebViews = (idPrefixes: string[], urlParts: string[]) =>
  void callNative('webView', 'close', { idPrefixes, urlParts })

export const closeStripePaymentWebviews = () =>
  closeWebViews(['stripe-pay-', 'stripe-checkout-'], [import.meta.env.VITE_STRIPE_HOST])

export const closePayPayPaymentWebviews = () =>
  closeWebViews(['paypay-pay-'], [import.meta.env.VITE_PAYPAY_HOST, '/static/paypay-return.html'])
