/*
 * Drives the payment composables, the notes of started payments and the handlers of returns
 * against a fake network, a fake phone shell and a fake clock. openPayingPage mounts one
 * composable on an entry page and hands back server, whose paid flag is what the back-end knows:
 * tests flip it midway and move the clock until a status request sees it. Two results recur in the
 * expectations: whether the order's details page was opened, and whether the counter in the
 * statistics store moved, which tells a confirmed payment from one that was merely claimed.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { defineComponent } from 'vue'
import { hideToast, shownToast } from '@/app/toast'
import { pause } from '@/lib/time'
import { addressOf, startPages, topPage, type Visit, visits } from '@/platform/pages'
import { useStatisticsStore } from '@/stores/statistics'
import { storedUser } from '@/stores/stored'
import { fakeNetwork, noAnswer } from '../../../tests/fakeNetwork'
import { fakeShell } from '../../../tests/fakeShell'
import { mountInPage } from '../../../tests/mountInPage'
import { answer, question } from '../../../tests/question'
import { showApp } from '../../../tests/showApp'
import { closeCard, confirmCard, type OpenCard, openCard } from './card/cardPayment'
import { checkStripeReturn } from './card/checkStripeReturn'
import { parseStripeReturnParams } from './card/stripeReturn'
import { notePayment, noteReported, startedPayments } from './payment/notes'
import { followPayment, isBeingConfirmed, isPaid, mayCancel, mayPay, settlePayments } from './payment/orderPayments'
import { followStartedPayments, handlePayPayReturnArgs, handleStripeReturnArgs } from './payment/paymentReturns'
import { paySuccess } from './payment/paySuccess'
import { useCheckoutPayment } from './useCheckoutPayment'
import { useDetailsPayment } from './useDetailsPayment'
import { useListPayment } from './useListPayment'

/**
 * As the reply to "/payment" this leads to the card form. The intent id "pi_1" can be read from
 * the part of the secret before "_secret_".
 */
const INTENT = { client_secret: 'pi_1_secret_x', publishable_key: 'pk' }
const PAYPAY = { payment_url: 'https://pay.test/1' }
/**
 * Moves the fake clock and lets pending promises run between timers. With 0 it serves to let
 * answers that need no time arrive.
 */
const wait = (ms = 0) => vi.advanceTimersByTimeAsync(ms)
/**
 * Counts up with each page that openPayingPage opens, so notes and paid marks of one such order
 * cannot touch the next: the first is 101, then 102.
 */
let lastId = 100

beforeEach(() => {
  vi.useFakeTimers()
  hideToast()
  showApp(true)
})
// Closes a question that a test left open before the real clock returns, so that it does not stay
// for the next test.
afterEach(() => {
  answer('dismissed')
  vi.useRealTimers()
})

/**
 * Mounts the composable inside a component's setup, since it needs a scope to live in, and answers
 * its requests by the end of their path. The page is the entry page for every kind of composable,
 * so a later visit to the details page can be told from the start.
 */
async function openPayingPage<T>(useKind: (order: { orderType: 'goods'; orderId: string }) => T, reply: object) {
  const order = { orderType: 'goods' as const, orderId: String(++lastId) }
  const server = { paid: false }
  // The reply spreads server anew for each request, which is why setting server.paid in a test
  // changes the answers from then on.
  const calls = fakeNetwork(({ path }) => {
    if (path.endsWith('Availability')) return { code: 1, data: { payment_availability: { stripe: { allowed: true } } } }
    return { code: 1, data: path.endsWith('/payment') ? reply : { ...server, order_id: order.orderId, token: 'T' } }
  })
  // Assigned when the entry page is set up, which has happened by the end of the 500 ms wait
  // below.
  let payment!: T
  const page = defineComponent(() => {
    payment = useKind(order)
    return () => null
  })
  await mountInPage({ render: () => null })
  const [entry, details] = ['/pages/user/order/addorder', '/pages/user/order/details'] as const
  history.replaceState(null, '', '/')
  startPages({
    routes: [entry, details].map((path) => ({ path, bar: 'own' })),
    entry,
    load: async (path) => (path === entry ? page : { render: () => null }),
  })
  await wait(500)
  return {
    order,
    server,
    payment,
    // Filters when it is called, so it also counts requests that went out after the page was
    // opened.
    sent: (name: string) => calls.filter(({ path }) => path === `/kobanest/pay/${name}`),
    // Compares the whole address, so the details page of another order does not count.
    isOnOrder: () => addressOf(topPage() as Visit) === `${details}?order_id=${order.orderId}`,
  }
}

const BILL = { shops: ['Shop'], amount: 900 }
const CANCEL = { title: 'Cancel?', cancel: 'Keep it' }

async function openCheckout(reply: object) {
  const opened = await openPayingPage(useCheckoutPayment, reply)
  return {
    ...opened,
    async payByCard() {
      opened.payment.choose('stripe')
      // Not awaited, because the payment can stay pending until the buyer acts; the wait below
      // brings it as far as it gets by itself.
      void opened.payment.callPayment({ ...opened.order, token: 'T', others: [] }, BILL)
      await wait()
    },
  }
}

/**
 * The wrapper drops the order that openPayingPage passes, which useListPayment would otherwise
 * take for its refresh callback.
 */
const openList = (reply: object) => openPayingPage(() => useListPayment(), reply)

const paidCount = () => useStatisticsStore().order.delive

// The second row is the telling one: the sheet says "canceled", yet the back-end knows the order
// as paid, and the back-end wins. Unpaid, the same answer shows no message. A success that the
// back-end does not know yet moves no counter and shows that it is being confirmed.
test.each([
  [{ native_status: 'Completed' }, true, 'Payment received'],
  [{ status: 'canceled' }, true, 'Payment received'],
  [{ status: 'canceled' }, false, undefined],
  [{ success: '1' }, false, 'Confirming your payment. Please wait'],
  [{ status: 'failed', message: 'No funds' }, false, 'No funds'],
])('the sheet answers %j, paid %s: the order opens', async (answer, paid, message) => {
  fakeShell({ os: 'ios' }, { 'Kobanest-Push.presentStripePayment': () => answer })
  const { server, payByCard, isOnOrder } = await openCheckout(INTENT)
  server.paid = paid
  await payByCard()
  expect([isOnOrder(), paidCount(), shownToast.value?.message]).toEqual([true, Number(paid), message])
})

// Neither answer is a result of the sheet, so the payment falls through to the card page.
test.each([
  ['android', {}],
  ['ios', { code: 'stripe_activity_unavailable' }],
] as const)('on %s with %j the card page opens, and its watcher ends after 300 s', async (os, answer) => {
  fakeShell({ os }, { 'Kobanest-Push.presentStripePayment': () => answer })
  const { payByCard, sent } = await openCheckout(INTENT)
  await payByCard()
  const card = openCard.value as OpenCard
  // Outside a browser buildStripeReturnUrl gets no web origin, so the return leads into the app by
  // its own scheme.
  expect(card.form?.returnUrl).toMatch(/^lanternbrookia:\/\/stripe-return\/callback\?stripe_return=1&/)
  await wait(400_000)
  // 59 requests within 300 s are about one every five seconds. The clock runs to 400 s to show
  // that none follow after the limit.
  expect(sent('paymentStatus')).toHaveLength(59)
  // Closing the form asks one last time, which makes 60; the 20 s after it show that the asking
  // does not begin again.
  void closeCard(card, card.form?.withdraw)
  await wait(20_000)
  expect(sent('paymentStatus')).toHaveLength(60)
})

// The final address matches the "/success" pattern, so the attempt is confirmed and the order
// opens, but the counter stays at 0 until a later status request finds the order paid.
test('a hosted page that ends on "/success" counts only once the back-end agrees', async () => {
  fakeShell({ os: 'ios' }, { 'webView.open': () => ({ url: 'https://pay.test/success' }) })
  const { server, payByCard, isOnOrder } = await openCheckout({ url: 'https://pay.test/1' })
  await payByCard()
  expect([isOnOrder(), paidCount()]).toEqual([true, 0])
  server.paid = true
  await wait(5000)
  expect([isOnOrder(), paidCount()]).toEqual([true, 1])
})

// The rejected opening ends in the error message and takes the note back. With the note left,
// later checks would go on asking about a payment that never began.
test('a hosted page that never opened leaves nothing to ask about', async () => {
  fakeShell({ os: 'ios' }, { 'webView.open': () => Promise.reject(new Error('No view')) })
  const { payByCard, isOnOrder } = await openCheckout({ url: 'https://pay.test/1' })
  await payByCard()
  expect([isOnOrder(), shownToast.value?.type, startedPayments()]).toEqual([true, 'error', []])
})

test('an app that starts anew with a card return leaves the order alone until the back-end knows', async () => {
  const { order, isOnOrder } = await openDetails(INTENT)
  // Stands for the note that an earlier run of the app has left behind.
  notePayment([order], 'stripe', 'pi_1')
  handleStripeReturnArgs(`lanternbrookia://stripe-return/callback?order_id=${order.orderId}&redirect_status=succeeded`)
  await wait(5000)
  expect([isOnOrder(), isBeingConfirmed(order)]).toEqual([true, true])
})

test('a card return opens the order once, and its secret is not stored', async () => {
  fakeShell({ os: 'android' }, {})
  const { order, server, payByCard, isOnOrder } = await openCheckout(INTENT)
  await payByCard()
  server.paid = true
  const query = `order_id=${order.orderId}&redirect_status=succeeded&payment_intent_client_secret=pi_1_secret_x`
  // The same return can be delivered twice. Both deliveries are accepted as handled, while the
  // order must open and be counted once.
  for (const _ of [1, 2]) expect(handleStripeReturnArgs(`lanternbrookia://stripe-return/callback?${query}`)).toBe(true)
  // Spreading localStorage copies its stored entries, so this looks through all the values at
  // once, whatever their keys.
  expect(JSON.stringify({ ...localStorage })).not.toContain('_secret_')
  await wait(10_000)
  expect([isOnOrder(), paidCount()]).toEqual([true, 1])
})

test.each(['by address', 'by switching back'])('a PayPay payment from the list returns %s', async (way) => {
  fakeShell({ os: 'ios' }, { 'app.openUrl': () => {} })
  const { order, server, payment, sent, isOnOrder } = await openList(PAYPAY)
  // Five taps without waiting in between must lead to a single payment request.
  for (let taps = 0; taps < 5; taps += 1) void payment.payOrder(order)
  await wait()
  expect(sent('payment')).toHaveLength(1)
  // Hiding and showing the app is the buyer's way to the payment page and back, the sole sign of a
  // return when no address comes with it.
  showApp(false)
  showApp(true)
  // Feeds back the very return address that the payment request carried, so the two sides must
  // agree on its form.
  if (way === 'by address') handlePayPayReturnArgs(String(sent('payment')[0].body.return_url))
  followStartedPayments()
  await wait(1000)
  expect(isOnOrder()).toBe(false)
  server.paid = true
  await wait(1000)
  const opened = topPage()
  await wait(10_000)
  // Compares the visit object itself: had the order been opened a second time, the address would
  // be equal but the visit another one.
  expect([isOnOrder(), topPage() === opened, paidCount()]).toEqual([true, true, 1])
  expect(localStorage.getItem('kobanest:pending_paypay_payment')).toBeNull()
})

// Each answer takes 12 s. The tap at 6 s falls into the first request and sends none of its own;
// at 17 s there is still one request, and by 18 s the second has gone out.
test('an order is asked for by one request at a time, also when the buyer taps', async () => {
  const order = { orderType: 'goods', orderId: '900' } as const
  const calls = fakeNetwork(() => pause(12_000).then(() => ({ code: 1, data: { paid: false } })))
  notePayment([order], 'stripe')
  followPayment(order)
  await wait(6000)
  followPayment(order, true)
  await wait(11_000)
  expect(calls).toHaveLength(1)
  await wait(1000)
  expect(calls).toHaveLength(2)
})

// Nothing ever sets server.paid here, so even 400 s of waiting must leave the counter at 0,
// although the address says "succeeded".
test('a card return that only claims success moves no counter', async () => {
  fakeShell({ os: 'android' }, {})
  const { order, payByCard, isOnOrder } = await openCheckout(INTENT)
  await payByCard()
  handleStripeReturnArgs(`lanternbrookia://stripe-return/callback?order_id=${order.orderId}&redirect_status=succeeded`)
  await wait(400_000)
  expect([isOnOrder(), paidCount()]).toEqual([true, 0])
})

test('the page to which a hosted payment returns waits for the back-end', async () => {
  const { order, server } = await openDetails(INTENT)
  notePayment([order], 'stripe')
  const address = `https://app.test/?stripe_return=1&order_type=goods&order_id=${order.orderId}&redirect_status=succeeded`
  // Kept as a promise, because awaiting it here would stop the test before the fake clock has
  // moved.
  const result = checkStripeReturn(parseStripeReturnParams(address), { onWait() {}, isWanted: () => true })
  await wait(12_000)
  // After 12 s without a confirmation the check gives up with "processing", yet the order stays
  // held and is still asked for, as the counter shows later.
  expect([await result, isBeingConfirmed(order)]).toEqual(['processing', true])
  server.paid = true
  await wait(5000)
  expect(paidCount()).toBe(1)
})

// No note is written beforehand, as the payment began in another browser. The return itself must
// leave enough behind for the next tap to ask instead of paying again.
test('a card payment that returns to another browser than it began in is asked for, too', async () => {
  const { order, payment, sent } = await openDetails(INTENT)
  const address = `https://app.test/?stripe_return=1&order_type=goods&order_id=${order.orderId}&redirect_status=succeeded`
  void checkStripeReturn(parseStripeReturnParams(address), { onWait() {}, isWanted: () => true })
  await wait(100)
  void payment.payOrder(order)
  await wait(100)
  expect([question()?.title, sent('payment').length]).toEqual(['Have you already paid?', 0])
})

// The script address comes from the reply to the payment request. It must not reach app.openUrl,
// and the list has to be free for another try afterwards.
test('an address that is no web address is not opened', async () => {
  const opened = fakeShell({ os: 'ios' }, { 'app.openUrl': () => {} })
  const { order, payment } = await openList({ payment_url: 'javascript:alert(1)' })
  await payment.payOrder(order)
  expect([opened, payment.busy(), shownToast.value?.type]).toEqual([[], false, 'error'])
})

// A message from the back-end is shown even with code 1, when the pay info lacks its token;
// without one, a text of the app for that step takes its place.
test.each([
  ['getPay', { code: 1, msg: 'Already paid' }, 'Already paid'],
  ['getPay', { code: 1 }, 'Couldn’t load the payment details'],
  ['getPay', { code: 0 }, 'Couldn’t load the payment details'],
  ['payment', { code: 0, msg: 'Closed' }, 'Closed'],
  ['payment', { code: 0 }, 'Couldn’t start the payment. Please try again later'],
])('%s responding %j ends with "%s"', async (call, response, text) => {
  const { order, payment } = await openList(PAYPAY)
  // Replaces the network of openList. The call under test gets the row's response and the others a
  // token, so that the payment can get as far as the "payment" rows need.
  fakeNetwork(({ path }) => (path.endsWith(`/${call}`) ? response : { code: 1, data: { token: 'T' } }))
  await payment.payOrder(order)
  expect(shownToast.value?.message).toBe(text)
})

// The recovery runs at 0, 5.01, 6.02 and 12.03 s. The second is within six seconds of the first
// and sends nothing; the third and fourth are 6.02 and 6.01 s after the last request and do.
test('the recovery asks at most every six seconds, and announces a payment once', async () => {
  const host = { orderType: 'groups', orderId: '7', onPaid() {}, recoversPayment: true } as const
  const { server, payment, sent } = await openPayingPage(() => useDetailsPayment(host), PAYPAY)
  async function recover(after: number) {
    await wait(after)
    // Takes away the former message, so that one seen at the end was shown by this recovery.
    hideToast()
    void payment.recoverPendingExternalPayment?.(
      async () => {},
      () => false,
    )
    await wait(10)
    return [sent('paymentStatus').length, !!shownToast.value]
  }
  // Two requests while unpaid fit one for each entry of PAYMENT_METHODS; once paid, a single
  // further request is enough.
  expect(await recover(0)).toEqual([2, false])
  server.paid = true
  expect(await recover(5000)).toEqual([2, false])
  expect(await recover(1000)).toEqual([3, true])
  expect(await recover(6000)).toEqual([4, false])
})

// The user changes at 100 ms, while the answer is due at 200 ms. That answer must be dropped: no
// page opens, nothing is counted, and no request goes out with the token "two".
test('a PayPay payment that is confirmed after the user has changed is nothing to the next one', async () => {
  storedUser.write({ id: 1, token: 'one' })
  const { order, isOnOrder } = await openList(PAYPAY)
  const calls = fakeNetwork(() => pause(200).then(() => ({ code: 1, data: { paid: true } })))
  handlePayPayReturnArgs(`lanternbrookia://paypay-return/callback?order_type=goods&order_id=${order.orderId}`)
  await wait(100)
  storedUser.write({ id: 2, token: 'two' })
  await wait(10_000)
  expect([calls.map(({ headers }) => headers.token), isOnOrder(), paidCount()]).toEqual([['one'], false, 0])
})

/**
 * Tests further up can use this constant, because their bodies run after the whole module has been
 * evaluated.
 */
const openDetails = (reply: object) => openPayingPage((order) => useDetailsPayment({ ...order, onPaid() {} }), reply)

// Both ways are asked in the order of their notes, not in that of PAYMENT_METHODS, and the second
// is asked although the first answers "paid". Two such answers still count as one payment.
test('an order that was being paid an hour ago is asked for first, in each way that was tried', async () => {
  const { order, server, payment, sent } = await openDetails(PAYPAY)
  notePayment([order], 'paypay')
  notePayment([order], 'stripe', 'pi_7')
  await wait(3600_000)
  server.paid = true
  void payment.payOrder(order)
  await wait(100)
  expect(sent('paymentStatus').map(({ body }) => body)).toMatchObject([
    { type: 'paypay' },
    { type: 'stripe', payment_intent_id: 'pi_7' },
  ])
  expect([sent('payment').length, paidCount(), shownToast.value?.message]).toEqual([0, 1, 'Payment received'])
})

// The list still offers the order for payment, but paySuccess has marked it as paid, so a tap
// opens the order instead of starting a payment.
test('an order that is known to be paid is neither paid nor cancelled from a list that lags behind', async () => {
  const { order, payment, sent, isOnOrder } = await openList(PAYPAY)
  paySuccess(order)
  answer('dismissed')
  void payment.payOrder(order)
  await wait(1000)
  expect([sent('payment').length, isOnOrder()]).toEqual([0, true])
  expect(await mayCancel(order, CANCEL)).toBe(false)
})

test('a list that is open when an earlier payment arrives loads anew', async () => {
  const refresh = vi.fn()
  const { order, server } = await openPayingPage(() => useListPayment(refresh), PAYPAY)
  notePayment([order], 'paypay')
  server.paid = true
  followStartedPayments()
  await wait(1000)
  expect([question()?.title, refresh.mock.calls.length]).toEqual(['Payment received', 1])
})

// The PayPay request stays open while the card request answers. Had the check waited for both, the
// counter would still be at 0 after a second.
test('an order that was paid in one way is paid, though another way that was tried does not answer', async () => {
  const { order } = await openDetails(PAYPAY)
  fakeNetwork(({ body }) => (body.type === 'stripe' ? { code: 1, data: { paid: true } } : noAnswer()))
  notePayment([order], 'paypay')
  notePayment([order], 'stripe', 'pi_7')
  followStartedPayments()
  await wait(1000)
  expect(paidCount()).toBe(1)
})

test('one payment for two orders is noted for both, and asked for once', async () => {
  fakeShell({ os: 'ios' }, { 'app.openUrl': () => {} })
  const { order, payment, sent } = await openCheckout(PAYPAY)
  // Appending a digit makes, for example, 1012 from 101, which is far from the ids that the next
  // pages get.
  const second = { ...order, orderId: `${order.orderId}2` }
  void payment.callPayment({ ...order, token: 'T', others: [second] }, BILL)
  await wait()
  expect(startedPayments().map(({ orderId }) => orderId)).toEqual([order.orderId, second.orderId])
  followStartedPayments()
  await wait()
  // Only the first order is asked for, as the same payment covers the second. The id goes out as a
  // number, though notes hold it as text.
  expect(sent('paymentStatus').map(({ body }) => body.order_id)).toEqual([Number(order.orderId)])
})

test('one payment for two orders holds both once it was reported', async () => {
  const orders = ['901', '902', '903'].map((orderId) => ({ orderType: 'goods' as const, orderId }))
  notePayment(orders.slice(0, 2), 'stripe')
  // The fake clock stands still by itself; without this step both payments would begin at the same
  // moment.
  await wait(1)
  notePayment(orders.slice(2), 'stripe')
  // Reporting 901 also holds 902, which shares its payment, but not 903, whose payment is its own.
  noteReported(orders[0])
  expect(orders.map(isBeingConfirmed)).toEqual([true, true, false])
})

// Order 912 shares just the first payment with 911. The report comes after 911 has begun another
// one alone, so it must not hold 912.
test('an order is not held by the payment of another one with which it was once to be paid', async () => {
  fakeNetwork(() => ({ code: 1, data: { paid: false } }))
  const orders = ['911', '912'].map((orderId) => ({ orderType: 'goods' as const, orderId }))
  notePayment(orders, 'paypay')
  await wait(1)
  notePayment(orders.slice(0, 1), 'stripe')
  noteReported(orders[0])
  expect(orders.map(isBeingConfirmed)).toEqual([true, false])
})

test('a "pay again" of the former user begins no payment for the next one', async () => {
  storedUser.write({ id: 1, token: 'one' })
  const { order, payment, sent } = await openDetails(PAYPAY)
  notePayment([order], 'paypay')
  void payment.payOrder(order)
  await wait(100)
  storedUser.write({ id: 2, token: 'two' })
  answer('confirmed')
  await wait(100)
  expect(sent('payment')).toHaveLength(0)
})

// The status request gets no answer, so mayCancel is still waiting when the user changes. It must
// then settle on false by itself, without anyone answering a question.
test('a "cancel" of the former user cancels nothing for the next one', async () => {
  storedUser.write({ id: 1, token: 'one' })
  const { order } = await openDetails(PAYPAY)
  notePayment([order], 'paypay')
  fakeNetwork(() => noAnswer())
  const agreed = mayCancel(order, CANCEL)
  storedUser.write({ id: 2, token: 'two' })
  await wait(8100)
  expect(await agreed).toBe(false)
})

// The order goes on being asked for while the question is open. Within about five seconds of the
// payment arriving, the question closes and no second payment is sent.
test('a question whether an earlier payment was completed answers itself when it arrives', async () => {
  const { order, server, payment, sent } = await openList(PAYPAY)
  notePayment([order], 'paypay')
  void payment.payOrder(order)
  await wait(60_000)
  expect(question()?.title).toBe('Have you already paid?')
  server.paid = true
  await wait(5100)
  expect([question(), sent('payment').length, paidCount()]).toEqual([undefined, 0, 1])
})

// The buyer's word holds the order for 300 s. At about 3 s both paying and cancelling are refused
// without a question; at about 313 s the hold is over and mayCancel asks again.
test('who says "I have paid" can neither pay nor cancel for five minutes, and then is asked again', async () => {
  const { order, payment, sent } = await openDetails(PAYPAY)
  notePayment([order], 'paypay')
  void payment.payOrder(order)
  await wait(100)
  answer('cancelled')
  await wait(3000)
  void payment.payOrder(order)
  expect(await mayCancel(order, CANCEL)).toBe(false)
  expect([question(), payment.confirming, sent('payment').length]).toEqual([undefined, true, 0])
  await wait(310_000)
  expect(payment.confirming).toBe(false)
  const agreed = mayCancel(order, CANCEL)
  await wait(100)
  expect(question()?.title).toBe('Have you already paid?')
  answer('confirmed')
  expect(await agreed).toBe(true)
})

test('who keeps an order after all can still pay for it', async () => {
  const { order } = await openDetails(PAYPAY)
  notePayment([order], 'paypay')
  const agreed = mayCancel(order, CANCEL)
  await wait(100)
  // Here "cancelled" means keeping the order, not having paid as in the question of payOrder, so
  // it must not put the order into confirmation.
  answer('cancelled')
  expect([await agreed, isBeingConfirmed(order)]).toEqual([false, false])
})

// The one request stays unanswered, so the order is still starting after 20 s. Both checks refuse
// at once and send no request of their own.
test('nothing else can be done to an order whose payment is starting', async () => {
  const { order, payment } = await openDetails(PAYPAY)
  const calls = fakeNetwork(() => noAnswer())
  void payment.payOrder(order)
  await wait(20_000)
  expect([await mayPay(order), await mayCancel(order, CANCEL)]).toEqual([false, false])
  expect([calls.length, shownToast.value?.message]).toEqual([1, 'Starting the payment…'])
})

test('an order that was paid without a note of its payment is known to be paid after a reload, to its buyer', async () => {
  const { order } = await openDetails(PAYPAY)
  paySuccess(order)
  // Makes the import below evaluate its modules afresh, as a reload would. The paid mark can then
  // come from storage alone, and it belongs to the user who was signed in.
  vi.resetModules()
  const { isPaid } = await import('./payment/orderPayments')
  expect(isPaid(order)).toBe(true)
  storedUser.write({ id: 2 })
  expect(isPaid(order)).toBe(false)
})

test('a card form closes with its order, and says why', async () => {
  const { order, payment } = await openDetails(INTENT)
  payment.choose('stripe')
  void payment.payOrder(order, BILL)
  await wait(100)
  expect(payment.card?.form?.bill).toBe(BILL)
  // Settling the order as not paid ends everything that was open for it: the form goes, its note
  // goes, and the buyer is told why.
  settlePayments(order, false)
  await wait()
  expect([payment.card, startedPayments(), shownToast.value?.message]).toEqual([
    undefined,
    [],
    'This order is closed and can no longer be paid',
  ])
})

// The status request hangs, so the question appears after 8 s at the latest. Answering it after
// 8.1 s begins exactly one new payment.
test('who has not paid begins another payment, and a hanging server costs 8 seconds at most', async () => {
  fakeShell({ os: 'ios' }, { 'app.openUrl': () => {} })
  const { order, payment } = await openDetails(PAYPAY)
  notePayment([order], 'paypay')
  const calls = fakeNetwork(({ path }) =>
    path.endsWith('Status') ? noAnswer() : { code: 1, data: { ...PAYPAY, order_id: order.orderId, token: 'T' } },
  )
  void payment.payOrder(order)
  await wait(8100)
  answer('confirmed')
  await wait(100)
  expect(calls.filter(({ path }) => path.endsWith('/payment'))).toHaveLength(1)
})

test('what was reported to the buyer is neither paid nor cancelled before the back-end knows', async () => {
  const { order, server, payment, sent } = await openDetails(INTENT)
  notePayment([order], 'stripe', 'pi_1')
  // Marks the payment as reported to the buyer. That rules out the question, which a mere note
  // would have led to, and shows the waiting message instead.
  noteReported(order)
  void payment.payOrder(order)
  await wait(100)
  expect([question(), sent('payment').length, shownToast.value?.message]).toEqual([
    undefined,
    0,
    'Confirming your payment. Please wait',
  ])
  expect(await mayCancel(order, CANCEL)).toBe(false)
  server.paid = true
  // Refused again, now for another reason: this call itself learns from the back-end that the
  // order is paid, and thereby moves the counter.
  expect(await mayCancel(order, CANCEL)).toBe(false)
  expect(paidCount()).toBe(1)
})

// The last number counts payment requests after two taps. A completed sheet holds the order, so
// the second tap sends none and the total is 1; after a cancelled or failed one it sends another,
// which makes 2.
test.each([
  ['has the order confirmed, once', { status: 'completed' }, 'Confirming your payment. Please wait', 1],
  ['leaves it to be paid', { status: 'canceled' }, undefined, 2],
  ['says why it failed', { status: 'failed', message: 'No funds' }, 'No funds', 2],
])('the phone’s card sheet on an order’s own page %s', async (_what, answered, message, payments) => {
  const opened = fakeShell({ os: 'ios' }, { 'Kobanest-Push.presentStripePayment': () => answered })
  const { order, server, payment, sent } = await openDetails(INTENT)
  payment.choose('stripe')
  void payment.payOrder(order, BILL)
  await wait(100)
  expect([opened.length, shownToast.value?.message, payment.confirming]).toEqual([1, message, payments === 1])
  await wait(3000)
  void payment.payOrder(order, BILL)
  await wait(100)
  // Whether the second tap asks first depends on what the sheet left behind, so the answer is
  // given just when there is a question.
  if (question()) answer('confirmed')
  await wait(100)
  expect(sent('payment')).toHaveLength(payments)
  server.paid = true
  await wait(10_000)
  // Of a sheet that was closed nothing can arrive.
  expect([paidCount(), isPaid(order)]).toEqual(answered.status === 'canceled' ? [0, false] : [1, true])
})

// The notes are written before useDetailsPayment runs, so the page opens on an order that is
// already being confirmed. At 200 s it is still held, and the payment is found within the next
// five seconds.
test('an order that is shown turns paid by itself when its payment arrives minutes late', async () => {
  const { order, server, payment } = await openPayingPage((order) => {
    notePayment([order], 'stripe', 'pi_1')
    noteReported(order)
    return useDetailsPayment({ ...order, onPaid() {} })
  }, INTENT)
  await wait(200_000)
  expect([payment.confirming, paidCount()]).toEqual([true, 0])
  server.paid = true
  await wait(5000)
  expect([isPaid(order), paidCount()]).toEqual([true, 1])
})

// Soon after the return, at 6 s, the order turns paid without a question. After 60 s the buyer may
// be busy with something else, so a question comes first.
test.each([
  ['just after the return leads from the home page to the order', 6000, undefined],
  ['later asks first', 60_000, 'Payment received'],
])('a payment that arrives %s', async (_, after, asked) => {
  const { order, server } = await openDetails(PAYPAY)
  await mountInPage({ render: () => null })
  notePayment([order], 'paypay')
  followStartedPayments()
  await wait(after)
  server.paid = true
  await wait(5000)
  expect([isPaid(order), question()?.title]).toEqual([true, asked])
})

test('who needs longer than five minutes for the card form sees the order turn paid, too', async () => {
  const { order, server, payment } = await openDetails(INTENT)
  payment.choose('stripe')
  void payment.payOrder(order, BILL)
  // Longer than the 300 s for which the open form is watched, so the confirmation below has to
  // start the asking anew.
  await wait(400_000)
  void confirmCard(openCard.value as OpenCard)
  await wait(1000)
  expect([payment.confirming, paidCount()]).toEqual([true, 0])
  server.paid = true
  await wait(6000)
  expect([isPaid(order), paidCount()]).toEqual([true, 1])
})

test('an order counts as paid on its page before the page has loaded it, and on one that opens later', async () => {
  const { order, server, payment } = await openDetails(PAYPAY)
  notePayment([order], 'paypay')
  // A note alone does not hold the order. The flag becomes true once the payment is found, as it
  // covers paid orders as well as those being confirmed.
  expect(payment.confirming).toBe(false)
  server.paid = true
  followStartedPayments()
  await wait(100)
  expect(payment.confirming).toBe(true)
  // This page gets a new id of its own, but the earlier order is passed to the composable in its
  // place.
  const later = await openPayingPage(() => useDetailsPayment({ ...order, onPaid() {} }), PAYPAY)
  expect(later.payment.confirming).toBe(true)
})

// Two other orders turn out paid while the checkout is open. The buyer is asked and the checkout
// stays on top until they agree.
test('a payment takes over no page that is not about its order', async () => {
  const { order, server, isOnOrder } = await openCheckout(INTENT)
  const [older, other] = [`${order.orderId}1`, `${order.orderId}2`]
  notePayment([{ orderType: 'goods', orderId: older }], 'paypay')
  notePayment([{ orderType: 'goods', orderId: other }], 'paypay')
  showApp(false)
  showApp(true)
  followStartedPayments()
  await wait(100)
  expect(question()).toBeUndefined()
  server.paid = true
  await wait(1000)
  expect([question()?.text, isOnOrder(), topPage()?.path]).toEqual([
    'Your order has been paid',
    false,
    '/pages/user/order/addorder',
  ])
  answer('confirmed')
  await wait(10)
  // Agreeing puts the order of the earlier note on top of the checkout instead of replacing it,
  // hence two visits.
  expect([visits.value.length, topPage()?.query.order_id]).toEqual([2, older])
  answer('dismissed')
})

test('a payment leaves notes for all its orders, which only its buyer finds, for two hours', async () => {
  const orders = ['1', '2'].map((orderId) => ({ orderType: 'groups' as const, orderId }))
  const idsOf = () => startedPayments().map(({ orderId }) => orderId)
  // An entry of another form, with a numeric id and no user. It is read along with the rest, as
  // "3", and every user finds it.
  localStorage['kobanest:pending_paypay_payment'] = JSON.stringify({ orderId: 3, createdAt: Date.now() })
  storedUser.write({ id: 1 })
  notePayment(orders, 'paypay')
  const withdraw = notePayment([{ orderType: 'goods', orderId: '1' }], 'stripe')
  expect(idsOf()).toEqual(['3', '1', '2', '1'])
  // Takes back the card note alone; the PayPay note for an order with the same id but another type
  // stays.
  withdraw()
  storedUser.write({ id: 2 })
  expect(idsOf()).toEqual(['3'])
  storedUser.write({ id: 1 })
  // One second short of two hours all the notes are still there; two seconds later, at 7201 s,
  // they have expired.
  await wait(7_199_000)
  expect(idsOf()).toEqual(['3', '1', '2'])
  await wait(2000)
  expect(idsOf()).toEqual([])
})

// The user changes at 100 ms, during the first request, which takes 200 ms. The payment must stop
// when that answer arrives, so no request for an intent follows under the other user.
test('no card payment begins for another user than the one who has tapped', async () => {
  storedUser.write({ id: 1, token: 'one' })
  const { order, payment } = await openCheckout(INTENT)
  const calls = fakeNetwork(({ path }) =>
    pause(200).then(() => ({ code: 1, data: path.endsWith('/payment') && INTENT })),
  )
  payment.choose('stripe')
  void payment.callPayment({ ...order, token: 'T', others: [] }, BILL)
  await wait(100)
  storedUser.write({ id: 2, token: 'two' })
  await wait(1000)
  expect(calls.map(({ path }) => path)).toEqual(['/kobanest/pay/paymentAvailability'])
})
