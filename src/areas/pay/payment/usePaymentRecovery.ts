import type { OrderRef } from '@/areas/pay/payInfo'
import { clearPendingPayPayPayment } from '@/areas/pay/paypay/stored'
import { WAYS_TO_PAY } from '@/areas/pay/waysToPay'
import { usePage } from '@/platform/pages'
import { noteUser } from '@/stores/stored'

const THROTTLE = 6000

/** For the details of an unpaid order: finds a payment that was completed outside the app, and whose return was lost. */
export function usePaymentRecovery(order: OrderRef, announce: () => void) {
  const page = usePage()
  let paymentRecoveryInFlight = false
  let lastPaymentRecoveryAt = 0

  /** Asking may itself settle or close the order, so it is loaded again either way. */
  return async function recoverPendingExternalPayment(reload: () => Promise<void>, isClosed: () => boolean) {
    if (paymentRecoveryInFlight || !page.isOpen() || Date.now() - lastPaymentRecoveryAt < THROTTLE) return
    paymentRecoveryInFlight = true
    lastPaymentRecoveryAt = Date.now()
    const sameUser = noteUser()
    let paid = false
    for (const way of Object.values(WAYS_TO_PAY).reverse()) paid ||= sameUser() && (await way.isPaid(order))
    if (paid) clearPendingPayPayPayment(order)
    if (page.isOpen()) await reload()
    paymentRecoveryInFlight = false
    if (paid && page.isOpen() && !isClosed()) announce()
  }
}
