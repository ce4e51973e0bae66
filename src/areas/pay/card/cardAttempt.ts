// One card payment, from the opening of its form, sheet or hosted page until the back-end has it as paid or the buyer
// gives up. Signals and return addresses only prompt a status check. It outlives a hide, and the page that began it
// while a payment is being confirmed.

import { watch } from 'vue'
import { toast } from '@/app/toast'
import { type OrderRef, orderKey } from '@/areas/pay/payInfo'
import { requestPaymentStatus } from '@/areas/pay/payment/api'
import { noteReported } from '@/areas/pay/payment/notes'
import { paySuccess } from '@/areas/pay/payment/paySuccess'
import texts from '@/areas/pay/texts/payment'
import { useText } from '@/i18n/useText'
import { appVisible } from '@/platform/appState'
import { onAppEvent } from '@/platform/events'
import { noteUser } from '@/stores/stored'
import { useUserStore } from '@/stores/user'
import { startStripePaymentWatcher } from './paymentWatcher'
import { consumeStoredStripeReturn } from './stored'
import { isMatchingStripeReturn, isStripeSuccessStatus } from './stripeReturn'

const t = useText(texts)

interface AttemptHooks {
  /** Closes the form, sheet or web view. */
  putAway: () => unknown
  /** The buyer is back on the paying page, and the order is not known to be paid. */
  onUnpaid: () => void
  /** When the buyer closes the view, the watcher goes on, in place of one last check. */
  outlivesView?: boolean
}

export type CardAttempt = ReturnType<typeof startCardAttempt>

let endFormer: (() => void) | undefined
let watched: { key: string; isRunning: () => boolean } | undefined

/** A card payment asks for this order anyway. */
export const isWatched = (order: OrderRef) => watched?.key === orderKey(order) && watched.isRunning()

export function startCardAttempt(order: OrderRef, paymentIntentId: string, hooks: AttemptHooks) {
  const { putAway, onUnpaid } = hooks
  endFormer?.()
  endFormer = end
  const user = useUserStore()
  const sameUser = noteUser()
  let state: 'open' | 'dismissed' | 'confirming' | 'closing' | 'settled' = 'open'
  const watcher = startStripePaymentWatcher(() => requestPaymentStatus('stripe', order, paymentIntentId), succeed)
  watched = { key: orderKey(order), isRunning: watcher.isRunning }
  const listeners = [
    watch(appVisible, (visible) => void (visible && watcher.check())),
    watch(() => user.id, end),
    onAppEvent('order-paid', (paid) => {
      if (orderKey(paid) !== orderKey(order)) return
      end()
      void putAway()
    }),
    onAppEvent('kobanest:stripe-return', (params) => {
      if (isMatchingStripeReturn(params, order))
        void (isStripeSuccessStatus(params.redirectStatus) ? confirm() : close())
    }),
  ]
  const isSettled = () => state === 'settled'

  function end(): void {
    state = 'settled'
    watcher.stop()
    for (const stop of listeners.splice(0)) stop()
  }

  async function succeed(): Promise<void> {
    end()
    consumeStoredStripeReturn(order)
    await putAway()
    if (sameUser()) paySuccess(order)
  }

  /** The provider says that it is paid. The buyer waits on the order until the back-end says so too. */
  async function confirm(): Promise<void> {
    if (state !== 'open') return
    state = 'confirming'
    noteReported(order)
    await watcher.check()
    if (isSettled()) return
    void toast(t('stripeConfirming'))
    await putAway()
    onUnpaid()
  }

  /**
   * The buyer has left. One last check: the payment may have gone through all the same. `withdraw` is for a payment that
   * was never sent.
   */
  async function close(intentId = paymentIntentId, withdraw?: () => void): Promise<void> {
    if (state !== 'open') return
    state = 'closing'
    watcher.stop()
    void putAway()
    const paid = await requestPaymentStatus('stripe', order, intentId)
    if (isSettled()) return
    end()
    consumeStoredStripeReturn(order)
    if (paid) return paySuccess(order)
    withdraw?.()
    onUnpaid()
  }

  /** The buyer has closed the form or the hosted page. */
  async function dismiss(withdraw?: () => void): Promise<void> {
    if (!hooks.outlivesView || state !== 'open') return close(undefined, withdraw)
    state = 'dismissed'
    withdraw?.()
    void putAway()
    onUnpaid()
  }

  /** The paying page is gone. */
  function abandon(): void {
    if (state === 'open' || state === 'dismissed') end()
  }

  return { confirm, close, dismiss, abandon, end, isOpen: () => state === 'open' }
}
