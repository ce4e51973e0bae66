import type { CDPSession, Page } from '@playwright/test'

/** What a mid-range phone needs for the work below. */
const PHONE_MS = 250

/** Makes the browser as slow as a mid-range phone: a quick computer a quarter as fast, a slow one less. */
export async function slowToPhone(page: Page, devTools: CDPSession): Promise<void> {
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
