// Whether a payment that has begun has arrived. The back-end may hear of it some seconds after the buyer is back, or
// minutes.

import { watch } from 'vue'
import { choose, whileLoading } from '@/app/dialogs'
import { DROPPED, type Failure, failureOf } from '@/app/http/results'
import { toast } from '@/app/toast'
import { startStripePaymentWatcher } from '@/areas/pay/card/paymentWatcher'
import { type OrderRef, orderKey } from '@/areas/pay/payInfo'
import texts from '@/areas/pay/texts/payment'
import { useText } from '@/i18n/useText'
import { pause } from '@/lib/time'
import { appVisible } from '@/platform/appState'
import { onAppEvent } from '@/platform/events'
import { noteUser } from '@/stores/stored'
import { requestPaymentStatus } from './api'
import { ARRIVAL, paymentsOf } from './notes'
import { isPaymentCompleted, paySuccess } from './paySuccess'

const t = useText(texts)

/** Milliseconds after the return. */
const CHECKS = [0, 120, 350, 800, 1500, 2800, 5000, 8000]
/** No tap waits longer. */
const LONGEST_WAIT = 8000

/** By order. */
let running = new Map<string, Promise<boolean>>()
watch(
  appVisible,
  (visible) => {
    if (!visible) running = new Map()
  },
  { flush: 'sync' },
)

/** Asks for each way in which the order was being paid; by PayPay when nobody knows. The first yes counts at once. */
function hasArrived(order: OrderRef): Promise<boolean> {
  const notes = paymentsOf(order)
  const tries = new Map(notes.map((note) => [note.method + note.paymentIntentId, note]))
  const asked = tries.size
    ? [...tries.values()].map(({ method, paymentIntentId }) => requestPaymentStatus(method, order, paymentIntentId))
    : [requestPaymentStatus('paypay', order)]
  return new Promise((resolve) => {
    for (const answer of asked) void answer.then((paid) => paid && resolve(true))
    void Promise.all(asked).then(() => resolve(false))
  })
}

/** Asks once, and ends the payment that has arrived. */
export async function checkPayment(order: OrderRef, options?: { arriving?: boolean }): Promise<boolean> {
  const paid = (await Promise.race([hasArrived(order), pause(LONGEST_WAIT)])) === true
  if (paid) paySuccess(order, options)
  return paid
}

async function check(order: OrderRef, options?: { arriving?: boolean }): Promise<boolean> {
  const [own, sameUser, start] = [running, noteUser(), Date.now()]
  for (const [i, delay] of CHECKS.entries()) {
    const next = CHECKS.at(i + 1)
    // A slow response has taken the time of this check.
    if (next && Date.now() - start >= next) continue
    await pause(start + delay - Date.now())
    if (own !== running || !sameUser()) return false
    if (isPaymentCompleted(order) || (await checkPayment(order, options))) return true
  }
  return false
}

/** For a buyer who has just come back: asks for 8 s, unless the app is left or another user comes. */
export function followPayment(order: OrderRef, options?: { arriving?: boolean }): Promise<boolean> {
  const own = running
  const key = orderKey(order)
  const checks = own.get(key) ?? check(order, options).finally(() => own.delete(key))
  own.set(key, checks)
  return checks
}

/** The buyer was told that it has gone through, and the back-end has yet to say so: the order is left alone meanwhile. */
export const isBeingConfirmed = (order: OrderRef) =>
  paymentsOf(order).some(({ reportedAt }) => Date.now() - reportedAt < ARRIVAL.within)

/** Whether a tap on "pay" may begin a payment. Only the buyer knows whether an earlier one was completed. */
export async function mayPay(order: OrderRef): Promise<boolean> {
  if (isPaymentCompleted(order)) return false
  if (!paymentsOf(order).length) return true
  const sameUser = noteUser()
  if (await whileLoading(t('stripeConfirming'), checkPayment(order))) return false
  if (!sameUser()) return false
  if (isBeingConfirmed(order)) {
    void toast(t('stripeConfirming'))
    return false
  }
  let stop = () => {}
  const arrived = new Promise<void>((resolve) => {
    stop = onAppEvent('order-paid', (paid) => orderKey(paid) === orderKey(order) && resolve())
  })
  void followPayment(order)
  // The buyer may think about it for longer than that.
  const watcher = startStripePaymentWatcher(
    () => checkPayment(order),
    () => {},
  )
  const answer = await choose({
    title: t('payAgainTitle'),
    text: t('payAgainDesc'),
    confirm: t('payAgain'),
    cancel: t('awaitPayment'),
    until: arrived,
  })
  stop()
  watcher.stop()
  return answer === 'confirmed' && !isPaymentCompleted(order) && sameUser()
}

const starting = new Set<string>()

/** Nothing else can be done to the order meanwhile. */
export async function whileStarting<T>(order: OrderRef, work: Promise<T>): Promise<T> {
  starting.add(orderKey(order))
  try {
    return await work
  } finally {
    starting.delete(orderKey(order))
  }
}

/** Why an order can't be cancelled now, if it can't. */
export async function refusalToCancel(order: OrderRef): Promise<Failure | undefined> {
  const isHeld = () => starting.has(orderKey(order)) || isPaymentCompleted(order)
  if (!isHeld() && !paymentsOf(order).length) return undefined
  const sameUser = noteUser()
  if (!isHeld() && ((await checkPayment(order)) || !sameUser())) return DROPPED
  return isHeld() || isBeingConfirmed(order) ? failureOf('refused', t('stripeConfirming')) : undefined
}
