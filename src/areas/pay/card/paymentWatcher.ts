const INTERVAL = 5000
const LIMIT = 300_000

/** Asks whether the order is paid: 5 s after each response, one request at a time, for 300 s at most. */
export function startStripePaymentWatcher(isPaid: () => Promise<boolean>, onPaid: () => unknown) {
  const endsAt = Date.now() + LIMIT
  let stopped = false
  let timer: ReturnType<typeof setTimeout> | undefined
  let inFlight: Promise<boolean> | undefined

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
    } else timer = setTimeout(check, INTERVAL)
    return paid
  }

  /** At once; while a request is under way, its response counts. */
  async function check(): Promise<boolean> {
    if (stopped || Date.now() >= endsAt) return false
    inFlight ??= ask()
    return inFlight
  }

  timer = setTimeout(check, INTERVAL)
  return { check, stop }
}
