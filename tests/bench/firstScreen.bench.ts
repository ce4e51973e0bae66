/*
 * Measures what a visitor waits for: the size of script and style, and then when the content
 * appears and how far the layout shifts over 4G on a slow phone. For the timings, a first visit
 * prepares the data, an init script puts its findings in window.seen, and three new pages read
 * them with an empty cache.
 */
import { expect } from '@playwright/test'
import { FIRST_CARD, firstScreenFiles, kilobytes } from '../browser/firstScreen'
import { bench, record } from './bench'
import { slowTo4G, slowToPhone } from './phone'

bench('script and style', async ({ browser, baseURL }) => {
  // A page made this way has a context of its own, so the region that `bench` stores isn't there.
  const files = await firstScreenFiles(await browser.newPage({ baseURL, locale: 'ne-NP' }))
  record('First screen: script and style, in Nepali', kilobytes(files), { unit: 'KB', aim: 150 })
})

for (const [what, address, content, aim] of [
  ['First screen: first card', '/', FIRST_CARD, 2000],
  ['A shared link: the post', '/#/pages/forum/v2/postDetails?id=701', '[data-test=post]', 2500],
] as const)
  bench(what, async ({ context, page: first }) => {
    // The stand-in writes a new browser's posts when it is first asked for them; a real server has them.
    await first.goto(address)
    await expect(first.locator(content).first()).toBeVisible()
    await first.close()

    await context.addInitScript((selector) => {
      const seen = { content: 0, shift: 0 }
      Object.assign(window, { seen })
      // Buffered, so that shifts from before the observer started count as well.
      new PerformanceObserver((list) => {
        for (const entry of list.getEntries()) seen.shift += (entry as unknown as { value: number }).value
      }).observe({ type: 'layout-shift', buffered: true })
      const look = () => {
        // The time counts from the start of the navigation. Zero means "not yet", which is what
        // the wait below relies on.
        if (document.querySelector(selector)?.getBoundingClientRect().height) seen.content = performance.now()
        else requestAnimationFrame(look)
      }
      look()
    }, content)

    for (let run = 0; run < 3; run++) {
      const page = await context.newPage()
      // The runs share one context, so the files of the run before would otherwise come from the
      // cache.
      await (await context.newCDPSession(page)).send('Network.clearBrowserCache')
      await slowTo4G(page)
      await slowToPhone(page)
      // Returns once the navigation is committed; the init script does the timing, so the slow
      // polling below doesn't blur it.
      await page.goto(address, { waitUntil: 'commit' })
      await page.waitForFunction('window.seen?.content', null, { polling: 500 })
      // Leaves time for late shifts to be added.
      await page.waitForTimeout(1500)
      const { content, shift } = await page.evaluate<{ content: number; shift: number }>('seen')
      record(`${what} over 4G`, content, { aim })
      record(`${what}, layout shift`, shift, { unit: '', aim: 0.02 })
      await page.close()
    }
  })
