/*
 * Pins down how loosely shaped payment replies and return addresses are read, by giving plain
 * objects and strings to the pure readers and comparing what comes out. No request is made and no
 * state is shared, so the tests can run in any order. The replies vary in how deep the fields
 * stand and in how yes and no are spelt. The addresses vary in where the parameters stand and how
 * often they were encoded.
 */
import { expect, test } from 'vitest'
import { getStripePaymentIntentId, parseStripeReturnParams, withRedirectStatus } from '@/areas/pay/card/stripeReturn'
import { readPayInfo } from '@/areas/pay/payInfo'
import { parsePayPayReturnParams, recoverMalformedPayPayBrowserUrl } from '@/areas/pay/paypay/payPayReturn'
import {
  isPayPayStatusPaid,
  isStatusUnpaid,
  isStripePaymentStatusPaid,
  readPaymentAvailability,
  readPaymentIntent,
  readStripeUrl,
} from './paymentReply'
import { ownReturnUrl } from './returnParams'

test('of several created orders the first is named', () => {
  // The list wins over the outer `order_id` 9. Its first entry is named, the rest become `others`,
  // numbers turn into texts, and an entry without a type counts as goods.
  expect(readPayInfo({ token: 'T', order_id: 9, list: [{ id: 11, type: 'groups' }, { id: 12 }] })).toEqual({
    orderType: 'groups',
    orderId: '11',
    token: 'T',
    others: [{ orderType: 'goods', orderId: '12' }],
  })
})

// Each row is a report, then the three expected answers. 'yes' splits the readers: PayPay takes
// what isn't a known no, a card needs a clear yes. A given flag outranks a status, so `paid: 0`
// beats 'succeeded', while an empty `paid` lets `pay_status` speak.
test.each([
  [{ paid: true }, true, true, false],
  [{ data: { paid: 1 } }, true, true, false],
  [{ paid: false }, false, false, true],
  [{ paid: '0' }, false, false, true],
  [{ paid: 'false' }, false, false, true],
  [{ paid: 'yes' }, true, false, false],
  [{ paid: 'N' }, false, false, true],
  [{ paid: 0, status: 'succeeded' }, false, false, true],
  [{ paid: '', pay_status: ' Paid' }, false, true, false],
  [{ is_paid: 'TRUE' }, false, true, false],
  [{ paid: null, isPaid: 'no' }, false, false, true],
  [{ status: 1 }, false, false, false],
  [{ paid: '', status: 'pending' }, false, false, false],
  [null, false, false, false],
])('the status %j: paid by PayPay %s, by card %s; a clear no %s', (report, payPay, card, no) => {
  expect([isPayPayStatusPaid(report), isStripePaymentStatusPaid(report), isStatusUnpaid(report)]).toEqual([
    payPay,
    card,
    no,
  ])
})

test('a card payment needs secret and key, else it goes by the hosted page', () => {
  const reply = { data: { client_secret: 'pi_1_secret_x', publishable_key: 'pk' } }
  expect(readPaymentIntent(reply)?.paymentIntentId).toBe('pi_1')
  expect(readPaymentIntent({ client_secret: 'pi_1_secret_x' })).toBeNull()
  // 'none' doesn't start with http and is passed over; the nested address comes before
  // `checkout_url`.
  expect(readStripeUrl({ url: 'none', data: { url: 'https://a' }, checkout_url: 'https://b' })).toBe('https://a')
  expect(['pi_', 'pi_a-b', 'seti_1'].map(getStripePaymentIntentId)).toEqual(['', '', ''])
})

test('availability is a boolean within four levels', () => {
  const at = (allowed: unknown) => ({ payment_availability: { stripe: { allowed, retry_at: -5 } } })
  // The answer stands on the third level, and the negative time is raised to 0.
  expect(readPaymentAvailability({ data: { res: at(false) } })?.stripe).toEqual({ allowed: false, retry_at: 0 })
  // Four times `data` puts the answer on the fifth level, one beyond the last that is read.
  expect(readPaymentAvailability({ data: { data: { data: { data: at(true) } } } })).toBeNull()
  expect(readPaymentAvailability(at(1))).toBeNull()
})

test('returns are read from the query, the fragment and encoded texts', () => {
  // Encoded twice, so a single decoding would not yet show the parameters.
  const twice = encodeURIComponent(encodeURIComponent('lanternbrookia://paypay-return/callback?paypay_order_id=7'))
  expect(parsePayPayReturnParams(twice)).toEqual({ isPayPayReturn: true, orderType: 'groups', orderId: '7' })
  const url = withRedirectStatus(
    'https://a.test/?order_type=#/pages/pay/stripe-return?order_type=x&order_id=5',
    'pi_1_secret_x',
    'failed',
  )
  // `order_id` stands only in the fragment, and the intent is the part of the client secret before
  // `_secret`.
  expect(parseStripeReturnParams(url)).toMatchObject({
    orderType: '',
    orderId: '5',
    paymentIntent: 'pi_1',
    redirectStatus: 'failed',
  })
  const whole = '/pages/user/order/details?order_id=7&paypay_return=1&paypay_order_type=goods&paypay_order_id=7'
  expect(recoverMalformedPayPayBrowserUrl(`https://a.test/#${encodeURIComponent(whole)}`)).toBe(
    `https://a.test/#${whole}`,
  )
})

test.each([
  ['https://a.test/#/x', true],
  ['lanternbrookia://stripe-return/callback', true],
  ['javascript:alert(1)', false],
  ['//b.test/', false],
  ['https://a.test.b.test/', false],
  ['blob:https://a.test/1', false],
])('%s as a return address: %s', (url, followed) => {
  expect(ownReturnUrl(url, 'https://a.test')).toBe(followed ? url : '')
})
