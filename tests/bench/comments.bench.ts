/*
 * Fills a post with 500 comments made from one real answer, then measures flings through them and
 * typing in the comment field. The address names the last comment, and all 500 must be there
 * before the processor is slowed.
 */
import { expect } from '@playwright/test'
import { signIn, topPage } from '../browser/app'
import { bench, lateFrames, longestFrame, record } from './bench'
import { slowToPhone } from './phone'

bench('a post with 500 comments', async ({ page }) => {
  // The sample post's first ten comments, fifty times over.
  let first: object[] | undefined
  await page.route('**/bbs/comment/list?*', async (route) => {
    const url = new URL(route.request().url())
    const number = Number(url.searchParams.get('page'))
    first ??= (await (await route.fetch()).json()).data.data
    // Ids rise while floors fall: page 1 starts with id 10 on floor 500, and page 50 ends with id
    // 509 on floor 1.
    const data = first?.map((row, i) => ({ ...row, id: number * 10 + i, floor: 510 - number * 10 - i }))
    await route.fulfill({ json: { code: 1, data: { data, total: 500, last_page: 50 } } })
  })
  await signIn(page, '/pages/forum/v2/postDetails?id=501&commentId=509')
  await expect(topPage(page).getByTestId('comment')).toHaveCount(500, { timeout: 120_000 })
  await slowToPhone(page)

  // It starts near comment 509 at the end, so the first two flings lead up and the third back
  // down.
  for (const distance of [-12_000, -12_000, 12_000]) {
    // One fling yields both rows, as the inner measurement runs within the outer one.
    const longest = await longestFrame(page, async () =>
      record('500 comments: late frames in a fling', await lateFrames(page, distance), { unit: '%', aim: 1 }),
    )
    record('500 comments: longest frame while scrolling', longest, { aim: 50 })
  }
  await page.getByTestId('write-comment').tap()
  await page.waitForTimeout(700)
  for (let run = 0; run < 3; run++) {
    const typing = await longestFrame(page, () => page.keyboard.type('Thank you, that helped. ', { delay: 60 }))
    record('500 comments: longest frame while typing', typing, { aim: 50 })
  }
})
