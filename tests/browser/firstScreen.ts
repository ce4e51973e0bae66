import { expect, type Page } from '@playwright/test'

export const FIRST_CARD = '[data-test=feed] article'

type Files = { name: string; bytes: number }[]

/** Opens the home page, and answers the scripts and styles requested until its first card, as they were compressed. */
export async function firstScreenFiles(page: Page): Promise<Files> {
  await page.addInitScript((selector) => {
    // What waits for an idle moment comes after the first card, however slow this machine is.
    window.requestIdleCallback = () => 0
    new MutationObserver((_, observer) => {
      if (!document.querySelector(selector)) return
      performance.mark('card')
      observer.disconnect()
    }).observe(document, { childList: true, subtree: true })
  }, FIRST_CARD)
  await page.goto('/')
  await expect(page.locator(FIRST_CARD).first()).toBeVisible()
  // A file is listed once it has arrived.
  await page.waitForLoadState('networkidle')
  const files = await page.evaluate(() => {
    const [card] = performance.getEntriesByName('card')
    return (performance.getEntriesByType('resource') as PerformanceResourceTiming[])
      .filter(({ name, startTime }) => /\.(js|css)$/.test(name) && startTime < card.startTime)
      .map(({ name, encodedBodySize }) => ({ name: new URL(name).pathname, bytes: encodedBodySize }))
  })
  await page.close()
  return files
}

export const kilobytes = (files: Files) => files.reduce((sum, { bytes }) => sum + bytes, 0) / 1024
