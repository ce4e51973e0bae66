/*
 * Loads 500 made-up orders at full speed, then slows the processor and measures how many frames
 * come late in two flings up from the end and one back down.
 */
import { expect } from '@playwright/test'
import { signIn, topPage } from '../browser/app'
import { bench, lateFrames, record } from './bench'
import { slowToPhone } from './phone'

bench('a list of 500 orders', async ({ page }) => {
  await page.route('**/order/getMixedOrderList*', (route) => {
    const at = Number(new URL(route.request().url()).searchParams.get('page'))
    // Ids fall without a gap, from 950 at the top of page 1 to 451 at the end of page 10, and the
    // states run through 1 to 7.
    const data = Array.from({ length: 50 }, (_, i) => ({
      id: 1000 - at * 50 - i,
      state: (i % 7) + 1,
      shop: { shopname: 'くらし雑貨 木の実' },
      goods: [{ title: '波佐見焼 湯のみ 青釉 日本製', difference: '青,160ml', image: '/uploads/cup.svg' }],
      pay: { price: 1980 },
    }))
    return route.fulfill({ json: { code: 1, data: { data, last_page: 10 } } })
  })
  await signIn(page, '/pages/user/order/order')
  const loadMore = () =>
    topPage(page)
      .locator('.page')
      .evaluate((box) => {
        box.scrollTo(0, 1e9)
        return box.querySelectorAll('[data-order]').length
      })
  // Ten pages of fifty; each poll scrolls to the end again to bring the next.
  await expect.poll(loadMore, { intervals: [50], timeout: 150_000 }).toBe(500)
  await slowToPhone(page)

  for (const distance of [-16_000, -16_000, 16_000])
    record('500 orders: late frames in a fling', await lateFrames(page, distance), { unit: '%', aim: 1 })
})
