// What the payment calls respond with. Payloads may stand one level deeper, under `data`.

import { getStripePaymentIntentId, isStripeSuccessStatus } from '@/areas/pay/card/stripeReturn'
import type { PaymentMethod } from '@/areas/pay/payInfo'
import { config } from '@/config'
import { type Fields, firstGiven, firstText, flagOf, isRecord, numberOf, recordOf, textOf } from '@/lib/fields'
import { parseUrl } from '@/lib/query'

/**
 * `readPaymentIntent` gives this only with both secret and key filled; `paymentIntentId` may still
 * be empty.
 */
export interface PaymentIntentData {
  clientSecret: string
  publishableKey: string
  paymentIntentId: string
}

/** `retry_at` is in Unix seconds; 0 when no time is given. */
export type PaymentAvailability = Record<PaymentMethod, { allowed: boolean; retry_at: number }>

/** Until the back-end says otherwise. */
export const USUAL_AVAILABILITY: PaymentAvailability = {
  paypay: { allowed: true, retry_at: 0 },
  stripe: { allowed: false, retry_at: 0 },
}

/**
 * Where `data` is a record, the fields beside it are not seen through this; otherwise the reply's
 * own fields count.
 */
const inner = (reply: unknown): Fields => {
  const fields = recordOf(reply)
  return isRecord(fields.data) ? fields.data : fields
}

/**
 * Compared with a parsed address's protocol, hence the colons. Plain http counts only in debug.
 */
const WEB_SCHEMES = config.debug ? ['https:', 'http:'] : ['https:']

/** The address if the buyer may be sent there, else an empty text. */
export function payableUrl(url: unknown, appScheme = ''): string {
  const text = textOf(url)
  return [...WEB_SCHEMES, appScheme].includes(parseUrl(text)?.protocol ?? '') ? text : ''
}

export function extractPayPayPaymentData(reply: unknown): { url: string; deeplink: string } | null {
  const data = inner(reply)
  // Empty values fall through to the next name. The deeplink comes last, so a reply with nothing
  // else gives it as both `url` and `deeplink`.
  const url = data.payment_url || data.url || data.checkout_url || data.deeplink
  return typeof url === 'string' && url ? { url, deeplink: textOf(data.deeplink) } : null
}

export function readPaymentIntent(reply: unknown): PaymentIntentData | null {
  // Unlike `inner` alone, this looks at the outer level first and then under `data`, for each name
  // separately, so the secret and the key may stand on different levels.
  const field = (name: string) => firstText(recordOf(reply)[name], inner(reply)[name])
  const clientSecret = field('client_secret')
  const publishableKey = field('publishable_key')
  const paymentIntentId = field('payment_intent_id') || getStripePaymentIntentId(clientSecret)
  return clientSecret && publishableKey ? { clientSecret, publishableKey, paymentIntentId } : null
}

/** The address of a hosted checkout page. */
export function readStripeUrl(reply: unknown): string {
  const { url, data, checkout_url, payment_url } = recordOf(reply)
  // The reply or its `data` may itself be the address as bare text. What doesn't start with 'http'
  // is skipped, so a message in `url` doesn't hide an address further on.
  const web = [reply, url, data, recordOf(data).url].map(textOf).find((text) => text.startsWith('http'))
  return web ?? firstText(checkout_url, payment_url)
}

/**
 * Walks down one level at a time and stops at the first boolean `allowed`. Null means that no such
 * answer was found, which differs from "not allowed".
 */
export function readPaymentAvailability(reply: unknown): PaymentAvailability | null {
  let level = reply
  for (let depth = 0; depth < 4 && isRecord(level); depth += 1) {
    const { allowed, retry_at } = recordOf(recordOf(level.payment_availability).stripe)
    // Only Stripe's entry is read; PayPay keeps its usual value whatever the reply says.
    if (typeof allowed === 'boolean')
      return { paypay: USUAL_AVAILABILITY.paypay, stripe: { allowed, retry_at: Math.max(0, numberOf(retry_at)) } }
    level = level.res ?? level.data
  }
  return null
}

const NO = ['0', 'false', 'n', 'no']

export function isPayPayStatusPaid(report: unknown): boolean {
  const { paid } = inner(report)
  // Any text outside the list is a yes, so 'yes' and '1' count while an empty `paid` doesn't.
  return paid === true || !['', ...NO].includes(textOf(paid).toLowerCase())
}

/**
 * `{ paid: null, isPaid: 'no' }` gives 'no'. A given false or 0 must come through as a value,
 * since `isStatusUnpaid` compares its text with `NO`.
 */
function paidFlag(report: unknown): unknown {
  const { paid, is_paid, isPaid } = inner(report)
  return firstGiven(paid, is_paid, isPaid)
}

/** More than the lack of a yes. */
export const isStatusUnpaid = (report: unknown) => NO.includes(String(paidFlag(report)).trim().toLowerCase())

/**
 * The order matters: the first of these that is given decides, and later ones are not consulted.
 */
const STATUSES = [
  'status',
  'pay_status',
  'payStatus',
  'payment_status',
  'paymentStatus',
  'trade_status',
  'order_status',
]

export function isStripePaymentStatusPaid(report: unknown): boolean {
  const flag = paidFlag(report)
  // A given flag settles it, even against the status: `{ paid: 0, status: 'succeeded' }` is not
  // paid.
  if (flag !== undefined) return flagOf(flag) || textOf(flag).toLowerCase() === 'true'
  const fields = inner(report)
  return isStripeSuccessStatus(firstGiven(...STATUSES.map((name) => fields[name])))
}
