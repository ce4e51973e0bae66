/*
 * Checks that values which change on screen still change after a translator has swapped the page's
 * text nodes for elements of its own. The script is installed before each test and runs in every
 * document that the page loads; the tests then read their values from the inserted font elements.
 */
import { expect, signIn, test, topPage } from './app'

test.beforeEach(({ page }) =>
  // As Chrome's translator does it, again and again: an element of its own takes the place of each text.
  page.addInitScript(() => {
    setInterval(() => {
      const walker = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT)
      // The texts are collected first, because replacing a node during the walk would take the
      // walker's current position out of the document.
      const texts: Text[] = []
      while (walker.nextNode()) texts.push(walker.currentNode as Text)
      for (const text of texts) {
        // Text that is already inside a font element is skipped; otherwise each round would wrap
        // its own output again.
        if (!text.data.trim() || text.parentElement?.closest('font, script')) continue
        const translation = document.createElement('font')
        translation.textContent = text.data
        text.replaceWith(translation)
      }
    }, 50)
  }),
)

test('a translated price follows the delivery', async ({ page }) => {
  const goods = JSON.stringify([{ goods_id: 102, sku_id: 10201, number: 1 }])
  await signIn(page, `/pages/user/order/addorder?order_type=goods&data=${encodeURIComponent(goods)}`)
  const price = topPage(page).getByTestId('pay').locator('font').last()
  // The dearer delivery comes second, so the sum has to move from 1,280 to 1,830 after the first
  // text was already replaced.
  for (const [delivery, sum] of [
    [2, '¥1,280'],
    [0, '¥1,830'],
  ] as const) {
    await topPage(page).getByTestId('delivery').getByRole('button').nth(delivery).click()
    await expect(price).toContainText(sum)
  }
})

test('a translated clock runs on', async ({ page }) => {
  // The clock has to be installed before the page loads, so that the page's timers run on it and
  // ten minutes can pass at once: 29:5x becomes 19:xx.
  await page.clock.install()
  await page.goto('/#/pages/user/tools/gaimenQuiz')
  await page.getByTestId('start-mock').click()
  const clock = page.getByRole('timer').locator('font').last()
  await expect(clock).toHaveText(/29:5/)
  await page.clock.fastForward('10:00')
  await expect(clock).toHaveText(/19:/)
})
