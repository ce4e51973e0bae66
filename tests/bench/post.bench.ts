import { expect } from '@playwright/test'
import { topPage } from '../browser/app'
import { POST } from '../browser/postPage'
import { bench, record, timeTap } from './bench'
import { slowTo4G, slowToPhone } from './phone'

bench('from a card to the text of its post', async ({ page }) => {
  await page.goto('/#/pages/forum/v2/postList?category_id=1')
  const titles = topPage(page, '/pages/forum/v2/postList').getByRole('heading', { level: 3 })
  await expect(titles.first()).toBeVisible()
  // Time to read, and for the app to prefetch.
  await page.waitForTimeout(4000)
  await slowTo4G(page)
  await slowToPhone(page)

  for (let run = 0; run < 6; run++) {
    await page.evaluate(() => performance.clearResourceTimings())
    const time = await timeTap(titles.nth(run), POST, '[data-test=post-body]')
    const call = await page.evaluate(
      () =>
        performance.getEntriesByType('resource').find(({ name }) => name.includes('/bbs/post/detail'))?.duration ?? 0,
    )
    if (run) record('Open a post, beyond its call', time - call, { aim: 100 })
    else record('Open a post, beyond its call, the first time', time - call)
    await page.goBack()
  }
})
