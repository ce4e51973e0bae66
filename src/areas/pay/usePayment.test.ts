/*
 * Drives the payment client from a paying page to the order, with the network, the native shell
 * and the clock faked. The helper below opens a page of the wanted kind and returns handles on it;
 * a test then sets what the back-end says about the payment and moves the clock. Results are read
 * from the stack of visits, the paid counter, the toast and the recorded requests. The recurring
 * rule is that what a sheet, a web page or a return address claims counts for nothing until the
 * back-end reports the order paid.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { defineComponent } from 'vue'
import { hideToast, shownToast } from '@/app/toast'
import { pause } from '@/lib/time'
import { addressOf, startPages, topPage, visits } from '@/platform/pages'
import { useStatisticsStore } from '@/stores/statistics'
import { storedUser } from '@/stores/stored'
import { fakeNetwork } from '../../../tests/fakeNetwork'
import { fakeShell } from '../../../tests/fakeShell'
import { mountInPage } from '../../../tests/mountInPage'
import { showApp } from '../../../tests/showApp'
import { startStripePaymentWatcher } from './card/paymentWatcher'
import { handlePayPayReturnArgs, handleStripeReturnArgs, processPendingPayPayPayment } from './payment/paymentReturns'
import { type PayingPage, type Payment, usePayment } from './usePayment'

const INTENT = { client_secret: 'pi_1_secret_x', publishable_key: 'pk' }
const PAYPAY = { payment_url: 'https://pay.test/1' }
const wait = (ms = 0) => vi.advanceTimersByTimeAsync(ms)
/**
 * Raised before use, so the first order is 101 and no two pages share one. What is remembered
 * about an earlier test's order thus cannot match a later one.
 */
let lastId = 100

beforeEach(() => {
  vi.useFakeTimers()
  hideToast()
  showApp(true)
})
afterEach(() => void vi.useRealTimers())

async function openPayingPage(host: PayingPage, reply: object) {
  const order = { orderType: 'goods' as const, orderId: String(++lastId) }
  const server = { paid: false }
  const calls = fakeNetwork(({ path }) => {
    if (path.endsWith('Availability')) return { code: 1, data: { payment_availability: { stripe: { allowed: true } } } }
    // `server` is spread anew for each request, so a test that sets `server.paid` changes the next
    // answer. The same reply serves getPay, where the order id and token let the payment go on.
    return { code: 1, data: path.endsWith('/payment') ? reply : { ...server, order_id: order.orderId, token: 'T' } }
  })
  let payment!: Payment
  const page = defineComponent(() => {
    payment = usePayment(host)
    return () => null
  })
  await mountInPage({ render: () => null })
  const [entry, details] = ['/pages/user/order/addorder', '/pages/user/order/details'] as const
  history.replaceState(null, '', '/')
  startPages({
    routes: [entry, details].map((path) => ({ path, bar: 'own' })),
    entry,
    // The details page stays blank, so opening the order adds no payment code or requests of its
    // own to the counts.
    load: async (path) => (path === entry ? page : { render: () => null }),
  })
  // `payment` is set only when the entry page's setup runs, which has to happen before the object
  // below reads it.
  await wait(500)
  return {
    order,
    server,
    payment,
    sent: (name: string) => calls.filter(({ path }) => path === `/kobanest/pay/${name}`),
    // Compares the whole stack, not just its top: a paying page left beneath the order makes this
    // false.
    isOnOrder: () => visits.value.map(addressOf).join() === `${details}?order_id=${order.orderId}`,
    async payByCard() {
      payment.choose('stripe')
      void payment.callPayment({ ...order, token: 'T' })
      await wait()
    },
  }
}

/**
 * The tests expect 0 or 1 outright, so the counter has to stand at 0 when each of them begins.
 */
const paidCount = () => useStatisticsStore().order.delive

// Each row holds the sheet's answer, whether the back-end has the money, and the expected toast.
// The counter follows the second: "canceled" with a paid order counts 1, while a success of "1"
// with an unpaid order counts 0 and only asks the buyer to wait.
test.each([
  [{ native_status: 'Completed' }, true, undefined],
  [{ status: 'canceled' }, true, undefined],
  [{ status: 'canceled' }, false, undefined],
  [{ success: '1' }, false, 'Confirming your payment. Please wait'],
  [{ status: 'failed', message: 'No funds' }, false, 'No funds'],
])('the sheet answers %j, paid %s: the order opens', async (answer, paid, message) => {
  fakeShell({ os: 'ios' }, { 'Kobanest-Push.presentStripePayment': () => answer })
  const { server, payByCard, isOnOrder } = await openPayingPage({ kind: 'checkout' }, INTENT)
  server.paid = paid
  await payByCard()
  expect([isOnOrder(), paidCount(), shownToast.value?.message]).toEqual([true, Number(paid), message])
})

test.each([
  ['android', {}],
  ['ios', { code: 'stripe_activity_unavailable' }],
] as const)('on %s with %j the card page opens, and its watcher ends after 300 s', async (os, answer) => {
  fakeShell({ os }, { 'Kobanest-Push.presentStripePayment': () => answer })
  const { payment, payByCard, sent } = await openPayingPage({ kind: 'checkout' }, INTENT)
  await payByCard()
  expect(payment.cardView?.returnUrl).toMatch(/^lanternbrookia:\/\/stripe-return\/callback\?stripe_return=1&/)
  await wait(400_000)
  // A request every 5 s from 5 s to 295 s makes 59, and the 100 s after the limit add none.
  // Closing the card then causes one last check, the 60th.
  expect(sent('paymentStatus')).toHaveLength(59)
  payment.cardView?.close()
  await wait(20_000)
  expect(sent('paymentStatus')).toHaveLength(60)
})

test('a hosted page that ends on "/success" counts only once the back-end agrees', async () => {
  fakeShell({ os: 'ios' }, { 'webView.open': () => ({ url: 'https://pay.test/success' }) })
  const { server, payByCard, isOnOrder } = await openPayingPage({ kind: 'checkout' }, { url: 'https://pay.test/1' })
  await payByCard()
  // The order opens straight away, but the counter waits for the back-end.
  expect([isOnOrder(), paidCount()]).toEqual([true, 0])
  server.paid = true
  await wait(5000)
  expect([isOnOrder(), paidCount()]).toEqual([true, 1])
})

test('a card return opens the order once, and its secret is not stored', async () => {
  fakeShell({ os: 'android' }, {})
  const { order, server, payByCard, isOnOrder } = await openPayingPage({ kind: 'checkout' }, INTENT)
  await payByCard()
  server.paid = true
  const query = `order_id=${order.orderId}&redirect_status=succeeded&payment_intent_client_secret=pi_1_secret_x`
  // The same return is delivered twice. Both are recognised, yet the count below must stay at 1.
  for (const _ of [1, 2]) expect(handleStripeReturnArgs(`lanternbrookia://stripe-return/callback?${query}`)).toBe(true)
  // The secret came both in the payment's reply and in the return address, so neither path may
  // write it to storage.
  expect(JSON.stringify({ ...localStorage })).not.toContain('_secret_')
  await wait(10_000)
  expect([isOnOrder(), paidCount()]).toEqual([true, 1])
})

test.each(['by address', 'by switching back'])('a PayPay payment from the list returns %s', async (way) => {
  fakeShell({ os: 'ios' }, { 'app.openUrl': () => {} })
  const { order, server, payment, sent, isOnOrder } = await openPayingPage({ kind: 'list' }, PAYPAY)
  // The clock stands still between the taps, so the last four fall within the two-second tap
  // window and send nothing.
  for (let taps = 0; taps < 5; taps += 1) void payment.payOrder(order)
  await wait()
  expect(sent('payment')).toHaveLength(1)
  showApp(false)
  showApp(true)
  // Feeds back the very address that the payment request carried, which checks that what is built
  // can also be read. The other way has only the app's hiding and showing to go by.
  if (way === 'by address') handlePayPayReturnArgs(String(sent('payment')[0].body.return_url))
  processPendingPayPayPayment()
  await wait(1000)
  expect(isOnOrder()).toBe(false)
  server.paid = true
  await wait(1000)
  // Remembers the visit itself, as an order opened a second time would have the same address.
  const opened = topPage()
  await wait(10_000)
  expect([isOnOrder(), topPage() === opened, paidCount()]).toEqual([true, true, 1])
  expect(localStorage.getItem('kobanest:pending_paypay_payment')).toBeNull()
})

test('the watcher sends one request at a time, also when it is prompted', async () => {
  const isPaid = vi.fn(() => new Promise<boolean>((resolve) => setTimeout(resolve, 12_000, false)))
  const watcher = startStripePaymentWatcher(isPaid, () => {})
  // The counts fit a pause of 5 s before each request: the first goes out at 5 s and is answered
  // at 17 s, the second follows at 22 s. The prompt at 6 s falls into the first and must not add
  // another.
  await wait(6000)
  void watcher.check()
  await wait(15_000)
  expect(isPaid).toHaveBeenCalledTimes(1)
  await wait(1000)
  expect(isPaid).toHaveBeenCalledTimes(2)
  watcher.stop()
  await wait(60_000)
  expect(isPaid).toHaveBeenCalledTimes(2)
})

test('a card return that only claims success moves no counter', async () => {
  fakeShell({ os: 'android' }, {})
  const { order, payByCard, isOnOrder } = await openPayingPage({ kind: 'checkout' }, INTENT)
  await payByCard()
  handleStripeReturnArgs(`lanternbrookia://stripe-return/callback?order_id=${order.orderId}&redirect_status=succeeded`)
  await wait(400_000)
  expect([isOnOrder(), paidCount()]).toEqual([true, 0])
})

test('an address that is no web address is not opened', async () => {
  const opened = fakeShell({ os: 'ios' }, { 'app.openUrl': () => {} })
  const { order, payment } = await openPayingPage({ kind: 'list' }, { payment_url: 'javascript:alert(1)' })
  await payment.payOrder(order)
  // `busy` matters too: while it is true, `payOrder` ignores further taps.
  expect([opened, payment.busy(), shownToast.value?.type]).toEqual([[], false, 'error'])
})

// A code of 1 is not enough for getPay: without an order id or token it fails, in the back-end's
// own words if it sent some.
test.each([
  ['getPay', { code: 1, msg: 'Already paid' }, 'Already paid'],
  ['getPay', { code: 1 }, 'Couldn’t load the payment details'],
  ['getPay', { code: 0 }, 'Couldn’t load the payment details'],
  ['payment', { code: 0, msg: 'Closed' }, 'Closed'],
  ['payment', { code: 0 }, 'Couldn’t start the payment. Please try again later'],
])('%s responding %j ends with "%s"', async (call, response, text) => {
  const { order, payment } = await openPayingPage({ kind: 'list' }, PAYPAY)
  // Replaces the helper's network. Only the named call gets the row's response; the token in the
  // others carries the "payment" rows past getPay.
  fakeNetwork(({ path }) => (path.endsWith(`/${call}`) ? response : { code: 1, data: { token: 'T' } }))
  await payment.payOrder(order)
  expect(shownToast.value?.message).toBe(text)
})

test('the recovery asks at most every six seconds, and announces a payment once', async () => {
  const host = { kind: 'details', orderType: 'groups', orderId: '7', onPaid() {}, recoversPayment: true } as const
  const { server, payment, sent } = await openPayingPage(host, PAYPAY)
  async function recover(after: number) {
    await wait(after)
    hideToast()
    void payment.recoverPendingExternalPayment?.(
      async () => {},
      () => false,
    )
    await wait(10)
    return [sent('paymentStatus').length, !!shownToast.value]
  }
  // The rounds start at about 0, 5, 6 and 12 s. The second is too early to ask, so it misses that
  // the order is now paid; the third asks and announces it; the fourth asks again but stays
  // silent.
  expect(await recover(0)).toEqual([2, false])
  server.paid = true
  expect(await recover(5000)).toEqual([2, false])
  expect(await recover(1000)).toEqual([3, true])
  expect(await recover(6000)).toEqual([4, false])
})

test('a PayPay payment that is confirmed after the user has changed is nothing to the next one', async () => {
  storedUser.write({ id: 1, token: 'one' })
  const { order, isOnOrder } = await openPayingPage({ kind: 'list' }, PAYPAY)
  // The answer takes 200 ms, so the change of user at 100 ms falls between request and answer.
  const calls = fakeNetwork(() => pause(200).then(() => ({ code: 1, data: { paid: true } })))
  handlePayPayReturnArgs(`lanternbrookia://paypay-return/callback?order_type=goods&order_id=${order.orderId}`)
  await wait(100)
  storedUser.write({ id: 2, token: 'two' })
  await wait(10_000)
  expect([calls.map(({ headers }) => headers.token), isOnOrder(), paidCount()]).toEqual([['one'], false, 0])
})
