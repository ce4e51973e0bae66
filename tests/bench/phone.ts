import type { Page } from '@playwright/test'

/** What a mid-range phone needs for the work below. */
const PHONE_MS = 250

/** Makes the browser as slow as a mid-range phone: a quick computer a quarter as fast, a slow one less. */
export async function slowToPhone(page: Page): Promise<void> {
  const devTools = await page.context().newCDPSession(page)
  const own = await page.evaluate(() => {
    const times = Array.from({ length: 5 }, () => {
      const start = performance.now()
      const words = Array.from({ length: 150_000 }, (_, i) => `k${(i * 7919) % 150_001}`)
      words.sort()
      return performance.now() - start
    })
    return Math.min(...times)
  })
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: Math.min(4, Math.max(1, PHONE_MS / own)) })
}

export async function slowTo4G(page: Page): Promise<void> {
  const devTools = await page.context().newCDPSession(page)
  await devTools.send('Network.enable')
  const speed = { downloadThroughput: 1.6e6 / 8, uploadThroughput: 750e3 / 8 }
  await devTools.send('Network.emulateNetworkConditions', { offline: false, latency: 150, ...speed })
}
