import { expect, test, topPage } from './app'

const SEARCH = '/pages/forum/v2/search'
const searchScript = /assets\/search-.*\.js$/

test.use({ tolerated: /Failed to load resource/ })

test('a likely next page is loaded before the tap', async ({ page }) => {
  const imported = page.waitForResponse(
    (response) => searchScript.test(response.url()) && response.request().resourceType() === 'script',
  )
  await page.goto('/')
  await imported
  await page.route(searchScript, (route) => route.abort())
  await page.getByTestId('search').click()
  await expect(topPage(page, SEARCH).locator('input')).toBeVisible()
})

test('a page whose prefetch has failed still opens', async ({ page }) => {
  await page.route(searchScript, (route) => route.abort(), { times: 1 })
  const failed = page.waitForEvent('requestfailed', (request) => searchScript.test(request.url()))
  await page.goto('/')
  await failed
  await page.getByTestId('search').click()
  await expect(topPage(page, SEARCH).locator('input')).toBeVisible()
})
