/*
 * Reloads a list of documents fifty times by pulling it down, and compares the script's heap and
 * the live photo URLs before and after. What the 1,000 replaced cards leave behind shows as growth
 * between the two measurements.
 */
import { expect } from '@playwright/test'
import { signIn, topPage } from '../browser/app'
import { CENTRE } from '../browser/management'
import { countObjectUrls } from '../browser/objectUrls'
import { pullDown } from '../browser/pullDown'
import { bench, heap, record } from './bench'

bench('50 reloads of 20 documents', async ({ page }) => {
  // Each response names 20 other submissions, so that every reload replaces all cards and photos.
  let loads = 0
  await page.route('**/pendingDocuments?*', async (route) => {
    const json = await (await route.fetch()).json()
    loads += 1
    // The full stop keeps "load 1." from matching "load 10.", so the text proves which response is
    // on the screen.
    for (const row of json.data.list) row.createtime_text = `load ${loads}.`
    await route.fulfill({ json })
  })
  const liveObjectUrls = await countObjectUrls(page)
  const first = topPage(page).getByTestId('document').first()
  async function measure(when: string): Promise<void> {
    record(`Documents: heap ${when}`, await heap(page), { unit: 'MB' })
    record(`Documents: photos in memory ${when}`, await liveObjectUrls(), { unit: '' })
  }

  await signIn(page, CENTRE, 'admin')
  await expect(first).toBeVisible()
  await measure('at the first 20')
  // The sign-in has caused load 1, so loads 2 to 51 are the fifty reloads.
  for (let load = 2; load <= 51; load++) {
    // A pull counts only once the one before has sprung back.
    await expect.poll(() => pullDown(page).then(() => loads), { intervals: [150] }).toBe(load)
    await expect(first).toContainText(`load ${load}.`)
  }
  await measure('after 50 reloads')
})
