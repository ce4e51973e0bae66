import type { Page } from '@playwright/test'
import { expect, open, test, topPage } from './app'
import { dev, misbehave } from './standIn'

const regionHeader = (page: Page) =>
  page
    .waitForRequest((request) => request.headers()['x-region-id'] !== undefined)
    .then((r) => r.headers()['x-region-id'])

test.describe('the very first launch', () => {
  test.use({ storageState: { cookies: [], origins: [] } })

  test('shows the map; a tapped region leads home, goes with every call and stays', async ({ page }) => {
    await page.goto('/')
    const map = topPage(page, '/pages/map')
    await expect(map.getByRole('heading')).toHaveText('常駐大区を選択')
    await map.getByRole('button', { name: '南西エリア' }).first().press('Enter')
    await expect(topPage(page, '/pages/index')).toBeVisible()
    await expect(page.locator('.visit')).toHaveCount(1)

    await page.reload()
    await expect(topPage(page, '/pages/index')).toBeVisible()
    await open(page, '/pages/map')
    await expect(map.getByTestId('southWest')).toHaveAttribute('aria-current', 'true')
    // The open home page takes up another choice.
    const header = regionHeader(page)
    const hokkaido = await map.locator('.plates rect').first().boundingBox()
    await page.mouse.click(hokkaido?.x ?? 0, hokkaido?.y ?? 0)
    await expect(topPage(page, '/pages/index')).toBeVisible()
    await expect(page.locator('.visit')).toHaveCount(1)
    await open(page, '/pages/map')
    expect(await header).toBe('19555')
    await expect(map.getByTestId('northJapan')).toHaveAttribute('aria-current', 'true')
  })

  test('a link that opens the app is not held up', async ({ page }) => {
    const link = 'lanternbrookia://open?path=%2Fpages%2Fproduct%2Fgoods%3Fid%3D7'
    await page.goto(`/?launch=${encodeURIComponent(link)}`)
    await expect(topPage(page, '/pages/product/goods')).toBeVisible()
  })

  test.describe('without regions', () => {
    test.use({ tolerated: /Failed to load resource/ })

    test('says so, tries again, and offers a way past the map', async ({ page, context }) => {
      await page.goto('/')
      const map = topPage(page, '/pages/map')
      await expect(map.getByTestId('northJapan')).toBeEnabled()
      await misbehave(page, { path: '/bbs/common/area', answer: { status: 200, body: { code: 0, msg: '点検中です' } } })
      await page.reload()
      await open(page, '/pages/map')
      await expect(map.getByRole('alert')).toContainText('点検中です')
      await dev(page, '/dev/behave')
      await map.getByRole('button', { name: '再読み込み' }).click()
      await expect(map.getByRole('alert')).toBeHidden()

      // A change of language brings the names anew, and so does the network's return.
      await map.getByTestId('language').click()
      await page.getByTestId('ne-NP').click()
      await expect(map.getByTestId('setouchi')).toContainText('सेतोउची')
      await page.route('**/bbs/common/area*', (route) => route.abort())
      await page.reload()
      await expect(map.getByRole('alert')).toBeVisible()
      await context.setOffline(true)
      await expect(map.getByRole('alert')).toContainText('इन्टरनेट जडान पुष्टि हुन सकेन')
      await map.getByRole('button', { name: 'नछानी' }).click()
      await expect(topPage(page, '/pages/index')).toBeVisible()
    })
  })
})
