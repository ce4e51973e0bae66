/*
 * Starts the app while its script, its styles or a page's file is lost, late or hanging, and
 * checks that it recovers by itself or offers a reload button. Routes decide the fate of each
 * file, and counted navigations tell whether the document was really loaded again. Tests about
 * lateness install a fake clock before the first navigation, so that waits of up to a minute pass
 * at once.
 */
import type { Page } from '@playwright/test'
import { expect, open, test, topPage } from './app'

test.use({ tolerated: /ERR_FAILED|Failed to fetch/ })

/** Each answer comes in time, however busy the machine is. */
const onQuickLine = (page: Page) =>
  page.addInitScript(() => {
    // The signal belongs to a controller that nobody aborts, so a limit set this way never passes.
    AbortSignal.timeout = () => new AbortController().signal
    // The empty setter swallows the assignment, and the request stays without a limit.
    Object.defineProperty(XMLHttpRequest.prototype, 'timeout', { set() {} })
  })

const SIGN_IN_RETURN = '/static/pages/user/auth.html?code=abc&state=xyz'

for (const [part, file, address, leadsTo] of [
  ["the app's script", /assets\/app-.*\.js$/, '/', '/pages/index'],
  ["the app's styles", /assets\/app-.*\.css$/, '/', '/pages/index'],
  ["a sign-in return's script", /assets\/auth-.*\.js$/, SIGN_IN_RETURN, '/pages/user/auth/auth'],
] as const) {
  test(`${part}, lost once, is had by another try`, async ({ page }) => {
    await page.route(file, (route) => route.abort(), { times: 1 })
    await page.goto(address)
    // A computed style is asked for because the markup could be there without its stylesheet.
    await expect(topPage(page, leadsTo)).toHaveCSS('position', 'fixed')
  })

  test(`${part}, lost for good, ends in a message after one more try`, async ({ page }) => {
    let starts = 0
    // While this is infinite, no start is greater and the file is aborted each time. With lastLost
    // at 2, the tap makes start 3, and the file gets through.
    let lastLost = Number.POSITIVE_INFINITY
    page.on('request', (request) => {
      if (request.isNavigationRequest()) starts += 1
    })
    await page.route(file, (route) => (starts > lastLost ? route.continue() : route.abort()))
    await page.goto(address)
    const retry = page.getByRole('alert').getByRole('button', { name: '再読み込み' })
    await expect(retry).toBeVisible()
    // Time for a further reload to show itself, should the page go on trying without a tap.
    await page.waitForTimeout(3000)
    expect(starts).toBeLessThanOrEqual(2)
    lastLost = starts
    await retry.click()
    await expect(topPage(page, leadsTo)).toHaveCSS('position', 'fixed')
  })
}

for (const line of ['quick', 'slow']) {
  test(`another try for an app whose script is late, on a ${line} line`, async ({ page }) => {
    let starts = 0
    let arrive = () => {}
    const arrival = new Promise<void>((done) => {
      arrive = done
    })
    if (line === 'quick') await onQuickLine(page)
    await page.clock.install()
    await page.route(/assets\/app-.*\.js$/, async (route) => {
      // The first start's script alone is held. After a second navigation starts is 2, and the
      // file passes straight on.
      if (starts === 1) await arrival
      await route.continue()
    })
    await page.route('/', async (route) => {
      // On the slow line, a request for the address that is no navigation gets its answer after
      // the app is up, too late to be needed.
      if (route.request().isNavigationRequest()) starts += 1
      else if (line === 'slow') await topPage(page).waitFor()
      await route.continue()
    })
    // The held script would keep the load event away, so the navigation is awaited just until its
    // answer begins.
    await page.goto('/', { waitUntil: 'commit' })
    await expect(page.locator('#app')).toBeAttached()
    await page.clock.runFor(60_000)
    const retry = page.getByRole('alert').getByRole('button', { name: '再読み込み' })
    await retry.click()
    if (line === 'slow') {
      // The button is back at once, and the script comes while the second answer is on its way.
      await retry.click()
      arrive()
    }
    await expect(topPage(page, '/pages/index')).toBeVisible()
    await page.waitForTimeout(1000)
    await expect(retry).toBeHidden()
    // On the quick line the tap loads a second document. On the slow one the late script starts
    // the app in the first, and the open try must not reload it.
    expect(starts).toBe(line === 'quick' ? 2 : 1)
  })
}

test('a page whose file hangs is had by a tap, which loads the app anew at once', async ({ page }) => {
  await onQuickLine(page)
  await page.clock.install()
  await page.goto('/')
  await expect(topPage(page, '/pages/index')).toBeVisible()
  let hangs = true
  // A handler that returns without continuing or aborting leaves the request hanging.
  await page.route(/assets\/about-/, (route) => (hangs ? undefined : route.continue()))
  const asked = page.waitForRequest(/assets\/about-/)
  await open(page, '/pages/user/setting/about')
  await asked
  await page.clock.runFor(15_000)
  const retry = topPage(page, '/pages/user/setting/about').getByRole('button', { name: '再読み込み' })
  await expect(retry).toBeVisible()
  hangs = false
  // The wait begins before the tap, or a quick load could be over unseen. A load event also proves
  // a new document, not just another try for the file.
  const loaded = page.waitForEvent('load')
  await retry.click()
  await loaded
  await expect(topPage(page, '/pages/user/setting/about').getByRole('alert')).toBeHidden()
})
