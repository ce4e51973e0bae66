/*
 * Measures the shop with made-up answers: taps on the options of a product with 500 SKUs, and
 * flings through two lists of 500 cards. The lists share one path: serveRows answers the calls
 * page by page, and flingThrough500 scrolls to the end until every card is there, slows the
 * processor and flings.
 */
import { expect, type Page } from '@playwright/test'
import { topPage } from '../browser/app'
import { bench, lateFrames, record } from './bench'
import { slowToPhone } from './phone'

bench('a product with four spec groups and 500 SKUs', async ({ page }) => {
  // Adding 625, which is 10000 in base 5, keeps the leading zeros once the first digit is cut. So
  // 0 gives A-0 B-0 C-0 D-0 and 499 gives A-3 B-4 C-4 D-4: 4 × 5 × 5 × 5 different combinations.
  const sku = Array.from({ length: 500 }, (_, i) => ({
    id: i + 1,
    price: 1000 + i,
    stock: 9,
    difference: [...(i + 625).toString(5).slice(1)].map((digit, group) => `${'ABCD'[group]}-${digit}`),
  }))
  await page.route('**/product/goods?*', (route) => route.fulfill({ json: { code: 1, data: { id: 1, sku } } }))
  await page.goto('/#/pages/product/goods?id=1')
  await page.getByTestId('specs').click()
  await slowToPhone(page)

  // The first four complete a combination, SKU 195; the last three each replace an option already
  // chosen.
  for (const name of ['A-1', 'B-2', 'C-3', 'D-4', 'A-2', 'B-0', 'C-1']) {
    await page.waitForTimeout(400)
    const time = await page.getByRole('button', { name, exact: true }).evaluate(async (button: HTMLElement) => {
      const start = performance.now()
      button.click()
      // The timeout queued in the frame's callback runs after that frame's layout.
      await new Promise((resolve) => requestAnimationFrame(() => setTimeout(resolve)))
      return performance.now() - start
    })
    record('500 SKUs: from a tap on an option to its frame', time, { aim: 50 })
  }
})

/** Ten rows for each call to this address, up to the last page. */
const serveRows = (page: Page, address: string, lastPage: number) =>
  page.route(address, (route) => {
    const at = Number(new URL(route.request().url()).searchParams.get('page'))
    // Ids don't repeat from page to page: page 1 has 10 to 19, page 2 has 20 to 29.
    const data = Array.from({ length: 10 }, (_, i) => ({
      id: at * 10 + i,
      title: `波佐見焼 湯のみ 青釉 日本製 ${at}-${i}`,
      image: `/uploads/${['cup', 'rice', 'momo', 'spice', 'kettle'][i % 5]}.svg`,
      price: 1980,
      shop: { id: 1, shopname: 'くらし雑貨 木の実', avatar: '/uploads/s1.svg' },
    }))
    return route.fulfill({ json: { code: 1, data: { data, last_page: lastPage } } })
  })

async function flingThrough500(page: Page, list: string, label: string): Promise<void> {
  const loadMore = () =>
    topPage(page)
      .locator('.page')
      .evaluate((box, list) => {
        box.scrollTo(0, 1e9)
        return box.querySelectorAll(`[data-test=${list}] article`).length
      }, list)
  // The exact number holds because the list stops at last_page.
  await expect.poll(loadMore, { intervals: [50], timeout: 150_000 }).toBe(500)
  await slowToPhone(page)

  for (const distance of [-16_000, -16_000, 16_000])
    record(`${label}: late frames in a fling`, await lateFrames(page, distance), { unit: '%', aim: 1 })
}

bench('a feed of 500 products', async ({ page }) => {
  await serveRows(page, '**/mallproduct/index?type=goods*', 50)
  await page.goto('/#/pages/home')
  await flingThrough500(page, 'feed', '500 products')
})

bench('a merged list of 500 products and group deals', async ({ page }) => {
  // The pattern has to serve both merged lists: 25 pages of ten are 250 rows each, 500 together.
  await serveRows(page, '**/product/lists?*', 25)
  await page.goto('/#/pages/product/list?type=all')
  await flingThrough500(page, 'goods', '500 merged cards')
})
