import { ARRIVAL } from '@/areas/pay/payment/notes'

/** Asks whether the order is paid: some time after each response, and one request at a time. */
export function startStripePaymentWatcher(isPaid: () => Promise<boolean>, onPaid: () => unknown) {
  const endsAt = Date.now() + ARRIVAL.within
  let stopped = false
  let timer: ReturnType<typeof setTimeout> | undefined
  let inFlight: Promise<boolean> | undefined

  const isRunning = () => !stopped && Date.now() < endsAt

  function stop(): void {
    stopped = true
    clearTimeout(timer)
  }

  async function ask(): Promise<boolean> {
    clearTimeout(timer)
    const paid = await isPaid()
    inFlight = undefined
    if (stopped) return false
    if (paid) {
      stop()
      onPaid()
    } else timer = setTimeout(check, ARRIVAL.askedEvery)
    return paid
  }

  /** At once; while a request is under way, its response counts. */
  async function check(): Promise<boolean> {
    if (!isRunning()) return false
    inFlight ??= ask()
    return inFlight
  }

  timer = setTimeout(check, ARRIVAL.askedEvery)
  return { check, stop, isRunning }
}
