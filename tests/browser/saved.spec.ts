/*
 * Goes through the pages of what a user has kept: footprints, favourites and followed shops, and
 * in the last test a poster for sharing. The lists are checked both as they stand after a tap and
 * after they are loaded anew.
 */
import { expect, open, signIn, test, toast, topPage } from './app'
import { loseNextCall } from './standIn'

test('footprints page on, and each tab opens its own kind of page', async ({ page }) => {
  await signIn(page, '/pages/user/footprint')
  const visits = topPage(page, '/pages/user/footprint').locator('button.k-goods')
  await expect(visits.first()).toBeVisible()
  // Bringing the end of the list into view loads the next page, with no tap.
  await topPage(page).locator('.k-more').scrollIntoViewIfNeeded()
  await expect.poll(() => visits.count()).toBeGreaterThan(10)
  const days = await topPage(page).locator('h2').allTextContents()
  // A day that runs on into the next page of the list must not get a second heading.
  expect(new Set(days).size).toBe(days.length)

  await topPage(page)
    .locator('main')
    .evaluate((target) => {
      // The finger moves from 300 to 100, a swipe to the left, which leads to the next tab. At its
      // end no finger is left on the screen, so the point is given in changedTouches alone.
      const at = (clientX: number) => [new Touch({ identifier: 1, target, clientX, clientY: 300 })]
      target.dispatchEvent(new TouchEvent('touchstart', { touches: at(300) }))
      target.dispatchEvent(new TouchEvent('touchend', { changedTouches: at(100) }))
    })
  await expect(visits).toHaveCount(2)
  await visits.first().click()
  await expect(page).toHaveURL(/apps\/groups\/goods\?id=31/)
})

test('a shop that is unfollowed stays until the list is loaded again', async ({ page }) => {
  await signIn(page, '/pages/user/collection/collection')
  await expect(topPage(page).getByTestId('favorite').filter({ hasText: '販売終了' })).toHaveCount(1)
  await topPage(page).getByRole('button', { name: '店舗', exact: true }).click()
  // Tied to no path, so the same locator serves below on the page of followed shops.
  const shop = topPage(page).getByTestId('shop').filter({ hasText: 'ヒマラヤ食材店' })
  await shop.getByTestId('follow').click()
  await expect(toast(page)).toContainText('フォローを解除しました')
  await expect(shop.getByTestId('follow')).toHaveText('フォロー')

  await open(page, '/pages/user/follow')
  const rows = topPage(page, '/pages/user/follow').getByTestId('shop')
  await expect(rows).toHaveCount(12)
  // The list loaded anew lacks the shop, whereas the row unfollowed next just changes its button.
  await expect(shop).toHaveCount(0)
  await rows.first().getByTestId('follow').click()
  await expect(rows.first().getByTestId('follow')).toHaveText('フォロー')
})

test.describe(() => {
  // Set inside the group, so the other tests of the file do not tolerate failed requests.
  test.use({ tolerated: /ERR_FAILED/ })

  test('a poster that failed is drawn at the next tap, and saved as a file', async ({ page }) => {
    await signIn(page)
    await page.getByRole('button', { name: 'Share with a price' }).click()
    // The exact name matters, as ポスター is also the beginning of ポスターを保存.
    const entry = (name: string) => page.getByRole('dialog').getByRole('button', { name, exact: true })
    await loseNextCall(page, '/common/qrcode*')
    await entry('ポスター').click()
    await expect(toast(page)).toContainText('ポスターの生成に失敗しました')
    await entry('ポスター').click()
    await expect(page.getByTestId('poster')).toBeVisible()
    // The download can begin at once, so the wait for it is set up before the click.
    const [file] = await Promise.all([page.waitForEvent('download'), entry('ポスターを保存').click()])
    expect(file.suggestedFilename()).toBe('kobanest-poster.png')
    await expect(page.getByRole('dialog')).toHaveCount(0)
  })
})
