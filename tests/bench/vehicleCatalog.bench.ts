import { expect } from '@playwright/test'
import { bench, record } from './bench'
import { slowToPhone } from './phone'

bench('the catalog of cars', async ({ page }) => {
  await page.goto('/#/debug')
  const form = page.getByTestId('vehicle-fields')
  await form.getByRole('button', { name: 'メーカー', exact: true }).click()
  await page.getByRole('dialog').getByRole('button', { name: 'トヨタ' }).click()
  await expect(page.getByRole('dialog')).toHaveCount(0)
  await form.getByRole('button', { name: '車種', exact: true }).click()
  const bytes = await page.evaluate(() =>
    (performance.getEntriesByType('resource') as PerformanceResourceTiming[])
      .filter(({ name }) => name.includes('/vehicleCatalog-'))
      .reduce((sum, { encodedBodySize }) => sum + encodedBodySize, 0),
  )
  record('The catalog of cars, compressed', bytes / 1024, { unit: 'KB' })

  await slowToPhone(page)
  for (const query of ['c', 'co', 'cor', 'c', '', 'ク', 'クラ', '']) {
    await page.waitForTimeout(300)
    const time = await page
      .getByRole('searchbox', { name: '車種を検索' })
      .evaluate(async (field: HTMLInputElement, query) => {
        const start = performance.now()
        field.value = query
        field.dispatchEvent(new Event('input'))
        await new Promise((drawn) => requestAnimationFrame(() => setTimeout(drawn)))
        return performance.now() - start
      }, query)
    record('From a keystroke to Toyota’s models', time, { aim: 50 })
  }
})
