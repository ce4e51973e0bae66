// Several windows of one browser share what is stored. What they must not do at once, they do one after another.

/** Whoever holds the lock may be frozen or hang: then the work begins without it. */
const PATIENCE = 5000

/** Runs the work while no other window runs any of this name. Only secure pages have locks; elsewhere it runs at once. */
export async function inOneWindow<T>(name: string, work: () => Promise<T>): Promise<T> {
  let running: Promise<T> | undefined
  const start = () => (running ??= work())
  const patience = new Promise((goOn) => setTimeout(goOn, PATIENCE))
  await Promise.race([navigator.locks?.request(name, start), patience]).catch(() => {})
  return start()
}
