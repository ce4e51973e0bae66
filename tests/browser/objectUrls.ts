import type { Page } from '@playwright/test'

/** From the next load on, keeps count of the object URLs that the page has made and not yet revoked. */
export async function countObjectUrls(page: Page): Promise<() => Promise<number>> {
  await page.addInitScript(() => {
    const liveObjectUrls = new Set<string>()
    const { createObjectURL, revokeObjectURL } = URL
    Object.assign(window, { liveObjectUrls })
    URL.createObjectURL = (content) => {
      const url = createObjectURL(content)
      liveObjectUrls.add(url)
      return url
    }
    URL.revokeObjectURL = (url) => {
      liveObjectUrls.delete(url)
      revokeObjectURL(url)
    }
  })
  return () => page.evaluate<number>('liveObjectUrls.size')
}
