/*
 * Checks that files of likely next pages are fetched ahead, and that a failure to do so does not
 * keep a page from opening. Waits for requests are set up before the navigation that causes them,
 * since an early request would otherwise be missed.
 */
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
  // From here on the script can't be fetched, so the page opens from what was loaded before the
  // tap.
  await page.route(searchScript, (route) => route.abort())
  await page.getByTestId('search').click()
  await expect(topPage(page, SEARCH).locator('input')).toBeVisible()
})

for (const [part, file] of Object.entries({
  file: searchScript,
  'place in the list of pages': /assets\/otherPages-.*\.js$/,
}))
  test(`a page opens though its ${part} has failed to load ahead`, async ({ page }) => {
    await page.route(file, (route) => route.abort(), { times: 1 })
    const failed = page.waitForEvent('requestfailed', (request) => file.test(request.url()))
    await page.goto('/')
    await failed
    await page.getByTestId('search').click()
    await expect(topPage(page, SEARCH).locator('input')).toBeVisible()
  })

test("a shared link's page is asked for before the app's script is there", async ({ page }) => {
  // The handler never answers, so the app's script stays away and can't be what asks for the
  // post's files.
  await page.route(/assets\/app-.*\.js$/, () => {})
  const asked = Promise.all(
    [/post-.*\.js$/, /post-.*\.css$/, /texts-forum-.*ja-JP\.js$/].map((file) => page.waitForRequest(file)),
  )
  await page.goto('/#/pages/forum/v2/postDetails?id=701', { waitUntil: 'commit' })
  await asked
})
