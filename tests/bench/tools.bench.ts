import { expect, type Page } from '@playwright/test'
import { bench, record } from './bench'
import { slowToPhone } from './phone'

/** Opens a tool from the list, and returns the compressed size in KB of the files that came for it. */
async function openTool(page: Page, place: number): Promise<number> {
  await page.goto('/#/pages/user/tools/index')
  await expect(page.getByTestId('tool')).toHaveCount(2)
  await page.waitForTimeout(3000)
  await page.evaluate(() => performance.clearResourceTimings())
  await page.getByTestId('tool').nth(place).click()
  await expect(page.getByTestId('disclaimer')).toBeVisible()
  return page.evaluate(() =>
    (performance.getEntriesByType('resource') as PerformanceResourceTiming[])
      .filter(({ name }) => name.includes('/assets/'))
      .reduce((sum, { encodedBodySize }) => sum + encodedBodySize / 1024, 0),
  )
}

bench('the quiz', async ({ page }) => {
  record('The quiz with its bank, compressed', await openTool(page, 1), { unit: 'KB', aim: 100 })
})

bench('the points calculator', async ({ page }) => {
  record('The points calculator, compressed', await openTool(page, 0), { unit: 'KB' })
  await page.getByTestId('technical').click()
  await page.locator('input[name="age"]').fill('29')
  await page.locator('input[name="income"]').focus()
  await slowToPhone(page)
  for (const income of ['400', '500', '600', '700', '800', '900', '1000']) {
    await page.waitForTimeout(300)
    const time = await page.locator('input[name="income"]').evaluate(async (field: HTMLInputElement, income) => {
      const total = document.querySelector('[data-test="total"]') as HTMLElement
      const changed = new Promise((seen) =>
        new MutationObserver(seen).observe(total, { childList: true, characterData: true, subtree: true }),
      )
      const start = performance.now()
      field.value = income
      field.dispatchEvent(new Event('input'))
      await changed
      total.getBoundingClientRect()
      return performance.now() - start
    }, income)
    record('From a key to the new total, laid out', time, { aim: 16 })
  }
})
