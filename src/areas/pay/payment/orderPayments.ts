// What is known of an order's payment: is it paid, may it be paid, may it be cancelled? While a payment may arrive, the
// back-end is asked for it, whichever page shows. It may hear of it seconds after the buyer, or minutes.

import { type AskOptions, ask, choose, whileLoading } from '@/app/dialogs'
import { toast } from '@/app/toast'
import { type OrderRef, orderKey, PAYMENT_METHODS } from '@/areas/pay/payInfo'
import texts from '@/areas/pay/texts/payment'
import { useText } from '@/i18n/useText'
import { isYounger, pause } from '@/lib/time'
import { appVisible } from '@/platform/appState'
import { emitAppEvent, onAppEvent } from '@/platform/events'
import { noteUser } from '@/stores/stored'
import { requestPaymentStatus } from './api'
import {
  forgetPayments,
  noteReported,
  type PaymentNote,
  paidNotes,
  paymentsOf,
  renewNotes,
  reopenPayments,
} from './notes'
import { paySuccess } from './paySuccess'

declare module '@/platform/events' {
  interface AppEvents {
    /** Nothing can pay it any more. */
    'order-closed': OrderRef
  }
}

const t = useText(texts)

/** How often the back-end is asked, and for how long. */
export const ARRIVAL = { askedEvery: 5000, within: 300_000 }
/** For a buyer who has just come back; each further pause is twice as long. */
const FIRST_PAUSE = 125
/** No tap waits longer. */
const LONGEST_WAIT = 8000
/** The first questions, and their answers, come while the buyer still waits for them. */
const JUST_BACK = 10_000
/** For so long an order's record may lag behind its payment without a doubt. */
const LONGEST_LAG = 60_000

interface Asker {
  endsAt: number
  backAt: number
  pause: number
  timer?: ReturnType<typeof setTimeout>
  request?: Promise<void>
}

/** One for each order. */
const askers = new Map<string, Asker>()

/** Asks for each way in which the order was being paid. The first yes counts at once, a no only from all of them. */
function hasArrived(order: OrderRef, payments: readonly Pick<PaymentNote, 'method' | 'paymentIntentId'>[]) {
  const tries = new Map(payments.map((payment) => [payment.method + payment.paymentIntentId, payment]))
  const asked = [...tries.values()].map((each) => requestPaymentStatus(each.method, order, each.paymentIntentId))
  return new Promise<boolean | undefined>((resolve) => {
    for (const answer of asked) void answer.then((paid) => paid && resolve(true))
    void Promise.all(asked).then((answers) => resolve(answers.includes(undefined) ? undefined : false))
  })
}

onAppEvent('order-paid', (order) => void askers.delete(orderKey(order)))

async function askNow(order: OrderRef): Promise<void> {
  const asker = askers.get(orderKey(order))
  if (!asker) return
  clearTimeout(asker.timer)
  renewNotes()
  const isOver = Date.now() >= asker.endsAt && !isBeingConfirmed(order)
  if (isOver || !appVisible.value || !paymentsOf(order).length) {
    askers.delete(orderKey(order))
    // Another tab may have heard of it first.
    if (isPaid(order)) emitAppEvent('order-paid', order)
    return
  }
  asker.request ??= hasArrived(order, paymentsOf(order)).then((paid) => {
    asker.request = undefined
    if (paid) paySuccess(order, isYounger(asker.backAt, JUST_BACK))
  })
  await asker.request
  clearTimeout(asker.timer)
  asker.timer = setTimeout(askNow, asker.pause, order)
  asker.pause = Math.min(ARRIVAL.askedEvery, asker.pause * 2)
}

/** Asks for the next five minutes, while the app shows; at once, and often at first, for a buyer who `isBack`. */
export function followPayment(order: OrderRef, isBack = false): void {
  renewNotes()
  if (!paymentsOf(order).length) return
  const running = askers.get(orderKey(order))
  const asker: Asker = running ?? { endsAt: 0, backAt: 0, pause: ARRIVAL.askedEvery }
  askers.set(orderKey(order), asker)
  asker.endsAt = Date.now() + ARRIVAL.within
  if (isBack) {
    asker.backAt = Date.now()
    asker.pause = FIRST_PAUSE
    void askNow(order)
  } else if (!running) asker.timer = setTimeout(askNow, asker.pause, order)
}

/** The order's own record may say so later. */
export const isPaid = (order: OrderRef) => paidNotes(order).length > 0

/** For a paid order whose own record still says "unpaid". After a clear no its payment counts as one that may arrive. */
export async function doubtPayment(order: OrderRef): Promise<void> {
  const notes = paidNotes(order)
  if (notes.some(({ startedAt }) => isYounger(startedAt, LONGEST_LAG))) return
  const unnoted = PAYMENT_METHODS.map((method) => ({ method, paymentIntentId: '' }))
  if ((await hasArrived(order, [...notes, ...unnoted])) !== false) return
  reopenPayments(order)
  followPayment(order)
}

/** Asks at once, for a tap that waits. A later answer counts all the same. */
export async function checkPayment(order: OrderRef): Promise<boolean> {
  followPayment(order, true)
  await Promise.race([askers.get(orderKey(order))?.request, pause(LONGEST_WAIT)])
  return isPaid(order)
}

/** The buyer knows that it has gone through, and the back-end has yet to say so: the order is left alone meanwhile. */
export const isBeingConfirmed = (order: OrderRef) =>
  paymentsOf(order).some(({ reportedAt }) => isYounger(reportedAt, ARRIVAL.within))

export function reportPayment(order: OrderRef): void {
  noteReported(order)
  followPayment(order, true)
}

/** The order's own record tells how an awaited payment has ended. */
export function settlePayments(order: OrderRef, paid: boolean): void {
  if (paid && paymentsOf(order).length) paySuccess(order)
  if (paid) return
  forgetPayments(order)
  emitAppEvent('order-closed', order)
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

/** Only the buyer knows whether an earlier payment was completed. */
async function isUnpaid(order: OrderRef, question: AskOptions): Promise<boolean> {
  let stop = () => {}
  const until = new Promise<void>((resolve) => {
    stop = onAppEvent('order-paid', (paid) => orderKey(paid) === orderKey(order) && resolve())
  })
  const answer = await choose({ title: t('payAgainTitle'), cancel: t('awaitPayment'), until, ...question })
  stop()
  // Whoever only keeps the order has said nothing about a payment.
  if (answer === 'cancelled' && !question.cancel) {
    reportPayment(order)
    void toast(t('stripeConfirming'))
  }
  return answer === 'confirmed'
}

/** Whether a tap may change how the order stands. `usual` is asked where no earlier payment may arrive. */
async function isFree(order: OrderRef, question: AskOptions, usual?: AskOptions): Promise<boolean> {
  const sameUser = noteUser()
  const mayArrive = paymentsOf(order).length > 0
  if (mayArrive && (await whileLoading(t('stripeConfirming'), checkPayment(order)))) return false
  if (!sameUser()) return false
  const isStarting = starting.has(orderKey(order))
  if (isStarting || isPaid(order) || isBeingConfirmed(order)) {
    void toast(t(isStarting ? 'payProcessing' : 'stripeConfirming'))
    return false
  }
  const isAgreed = await (mayArrive ? isUnpaid(order, question) : !usual || ask(usual))
  return isAgreed && sameUser() && !isPaid(order)
}

export const mayPay = (order: OrderRef) => isFree(order, { text: t('payAgainDesc'), confirm: t('payAgain') })

export function mayCancel(order: OrderRef, usual: AskOptions, product = ''): Promise<boolean> {
  const asked = { title: t('payAgainTitle'), text: product + t('cancelPaidDesc'), confirm: t('cancelUnpaid') }
  return isFree(order, { ...usual, ...asked }, usual)
}
