/*
 * Loads more than a thousand posts at full speed, then slows the processor and measures flings and
 * the opening and closing of a page on top of the list.
 */
import { expect } from '@playwright/test'
import { open, topPage } from '../browser/app'
import { bench, lateFrames, longestFrame, record } from './bench'
import { slowToPhone } from './phone'

const LIST = '/pages/forum/v2/postList'

bench('a list of a thousand posts', async ({ page }) => {
  await page.goto(`/#${LIST}?scope=zenkoku`)
  const scroller = topPage(page, LIST).locator('.page')
  const loadMore = () =>
    scroller.evaluate((box) => {
      // Far beyond the end, so the browser stops at the bottom, where the list loads more; each
      // poll repeats this.
      box.scrollTo(0, 1e9)
      return box.getElementsByTagName('article').length
    })
  await expect.poll(loadMore, { intervals: [50], timeout: 150_000 }).toBeGreaterThan(1000)
  await slowToPhone(page)

  for (const distance of [-16_000, -16_000, 16_000])
    record('1,000 posts: late frames in a fling', await lateFrames(page, distance), { unit: '%', aim: 1 })
  for (let run = 0; run < 3; run++) {
    // The way back below leaves the list on top again, as the next run needs it.
    const cover = await longestFrame(page, () => open(page, '/pages/forum/v2/search'))
    record('1,000 posts: longest frame as a page opens over them', cover, { aim: 100 })
    record('1,000 posts: longest frame on the way back', await longestFrame(page, () => page.goBack()), { aim: 50 })
  }
})
