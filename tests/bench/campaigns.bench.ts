/*
 * Weighs two static campaign pages as they load, then times three spins of the wheel on one of
 * them with the processor slowed to a quarter.
 */
import { callAs } from '../browser/standIn'
import { bench, longestFrame, record } from './bench'

const PAGES = { 'Lucky draw': 'daily-lucky-wheel', 'Monthly ambassador': 'monthly-ambassador' }

for (const [title, name] of Object.entries(PAGES))
  bench(`the size of ${name}`, async ({ page }) => {
    await page.goto(`/static/pages/activity/${name}.html`)
    // The list holds the navigation itself besides the resources, so the HTML counts too. A name
    // with a query after its extension doesn't match and is left out.
    const bytes = await page.evaluate(() =>
      (performance.getEntries() as PerformanceResourceTiming[])
        .filter(({ name }) => /\.(html|js|css)$/.test(name))
        .reduce((sum, { encodedBodySize }) => sum + encodedBodySize, 0),
    )
    record(`${title}: compressed, without pictures`, bytes / 1000, { unit: 'KB', aim: 50 })
  })

bench('a spin', async ({ page }) => {
  // The fields of this answer become the query of the page, so the call has to come before the
  // page opens.
  const { data } = await callAs(page, 'linh', '/kobanest/advert_auth/entry', { time: '1' })
  await page.goto(`/static/pages/activity/daily-lucky-wheel.html?${new URLSearchParams(data)}`)
  await page.locator('#history-card').waitFor()
  const devTools = await page.context().newCDPSession(page)
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: 4 })
  for (let spins = 0; spins < 3; spins++) {
    const longest = await longestFrame(page, async () => {
      await page.locator('#spin-button').tap()
      await page.locator('#result-close').waitFor()
    })
    record('Lucky draw: longest frame of a spin, processor at a quarter', longest)
    await page.locator('#result-close').tap()
  }
})
