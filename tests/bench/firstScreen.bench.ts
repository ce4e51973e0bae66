import { expect } from '@playwright/test'
import { FIRST_CARD, firstScreenFiles, kilobytes } from '../browser/firstScreen'
import { bench, record } from './bench'
import { slowTo4G, slowToPhone } from './phone'

bench('script and style', async ({ browser, baseURL }) => {
  const files = await firstScreenFiles(await browser.newPage({ baseURL, locale: 'ne-NP' }))
  record('First screen: script and style, in Nepali', kilobytes(files), { unit: 'KB', aim: 150 })
})

bench('the first card', async ({ context, page: first }) => {
  // The stand-in writes a new browser's posts when it is first asked for them; a real server has them.
  await first.goto('/')
  await expect(first.locator(FIRST_CARD).first()).toBeVisible()
  await first.close()

  await context.addInitScript((selector) => {
    const seen = { card: 0, shift: 0 }
    Object.assign(window, { seen })
    new PerformanceObserver((list) => {
      for (const entry of list.getEntries()) seen.shift += (entry as unknown as { value: number }).value
    }).observe({ type: 'layout-shift', buffered: true })
    const look = () => {
      if (document.querySelector(selector)?.getBoundingClientRect().height) seen.card = performance.now()
      else requestAnimationFrame(look)
    }
    look()
  }, FIRST_CARD)

  for (let run = 0; run < 3; run++) {
    const page = await context.newPage()
    await (await context.newCDPSession(page)).send('Network.clearBrowserCache')
    await slowTo4G(page)
    await slowToPhone(page)
    await page.goto('/', { waitUntil: 'commit' })
    await page.waitForFunction('window.seen?.card', null, { polling: 500 })
    await page.waitForTimeout(1500)
    const { card, shift } = await page.evaluate<{ card: number; shift: number }>('seen')
    record('First screen: first card over 4G', card, { aim: 2000 })
    record('First screen: layout shift', shift, { unit: '', aim: 0.02 })
    await page.close()
  }
})
