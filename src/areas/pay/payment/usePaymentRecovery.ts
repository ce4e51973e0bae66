import { type OrderRef, PAYMENT_METHODS } from '@/areas/pay/payInfo'
import { isYounger } from '@/lib/time'
import { usePage } from '@/platform/pages'
import { noteUser } from '@/stores/stored'
import { requestPaymentStatus } from './api'
import { paySuccess } from './paySuccess'

const THROTTLE = 6000

/** For the details of an unpaid order: finds a payment that was completed outside the app, and whose return was lost. */
export function usePaymentRecovery(order: OrderRef) {
  const page = usePage()
  let paymentRecoveryInFlight = false
  let lastPaymentRecoveryAt = 0

  /** Asking may itself settle or close the order, so it is loaded again either way. */
  return async function recoverPendingExternalPayment(reload: () => Promise<void>, isClosed: () => boolean) {
    if (paymentRecoveryInFlight || !page.isOpen() || isYounger(lastPaymentRecoveryAt, THROTTLE)) return
    paymentRecoveryInFlight = true
    lastPaymentRecoveryAt = Date.now()
    const sameUser = noteUser()
    let paid: boolean | undefined
    for (const method of PAYMENT_METHODS) paid ||= sameUser() && (await requestPaymentStatus(method, order))
    if (page.isOpen()) await reload()
    paymentRecoveryInFlight = false
    if (paid && page.isOpen() && !isClosed()) paySuccess(order)
  }
}
