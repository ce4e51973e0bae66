// The back-end may hear of a PayPay payment some seconds after the buyer is back in the app.

import { watch } from 'vue'
import { type OrderRef, orderKey } from '@/areas/pay/payInfo'
import { requestPayPayPaymentStatus } from '@/areas/pay/payment/api'
import type { PaymentOutcome } from '@/areas/pay/payment/wayToPay'
import { pause } from '@/lib/time'
import { appVisible } from '@/platform/appState'
import { noteUser } from '@/stores/stored'

/** Milliseconds after the return. */
const CHECKS = [0, 120, 350, 800, 1500, 2800, 5000, 8000]

/** By order. */
let running = new Map<string, Promise<PaymentOutcome>>()
watch(
  appVisible,
  (visible) => {
    if (!visible) running = new Map()
  },
  { flush: 'sync' },
)

async function ask(order: OrderRef): Promise<PaymentOutcome> {
  const [own, sameUser, start] = [running, noteUser(), Date.now()]
  const isOver = () => own !== running || !sameUser()
  for (const [i, delay] of CHECKS.entries()) {
    const next = CHECKS.at(i + 1)
    // A slow response has taken the time of this check.
    if (next && Date.now() - start >= next) continue
    await pause(start + delay - Date.now())
    if (isOver()) return 'stopped'
    if (await requestPayPayPaymentStatus(order)) return 'paid'
  }
  return isOver() ? 'stopped' : 'unpaid'
}

/** For a buyer who has just come back. */
export function pollPayPay(order: OrderRef): Promise<PaymentOutcome> {
  const own = running
  const key = orderKey(order)
  const poll = own.get(key) ?? ask(order).finally(() => own.delete(key))
  own.set(key, poll)
  return poll
}

export const isPolling = (order: OrderRef) => running.has(orderKey(order))

/** For a buyer who wants to pay again: asks once, unless checks are still under way. */
export const askPayPay = async (order: OrderRef): Promise<PaymentOutcome> =>
  running.get(orderKey(order)) ?? ((await requestPayPayPaymentStatus(order)) ? 'paid' : 'unpaid')
