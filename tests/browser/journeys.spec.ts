// Flows that cross areas: what is done in one must show in another.

import { expect, open, requestCode, signIn, test, topPage } from './app'
import { agree } from './controls'

test('a check-in stands in the points log', async ({ page }) => {
  await signIn(page, '/pages/user')
  await topPage(page).getByTestId('checkin').click()
  // The sample balance is 1,280 in the other specs, so a check-in is worth 5 here. The same 1,285
  // must then stand in the newest row of the log, which ties the label to the entry.
  await expect(topPage(page).getByTestId('pointsLabel')).toContainText('1,285')
  await topPage(page).getByTestId('pointsLabel').click()
  await expect(page.getByTestId('change').first()).toContainText('残高 1,285')
})

test('both sides of an invitation find their points in the log', async ({ page }) => {
  await page.goto('/#/pages/user/auth/auth?invite_code=87EXHT&open_app=1')
  await page.getByTestId('email').click()
  await page.locator('[name=email]').fill('friend@example.com')
  await page.locator('[name=code]').fill(await requestCode(page))
  await topPage(page).locator('[type=submit]').click()
  await page.getByRole('button', { name: '登録して+200ptを受け取る' }).click()
  await agree(page)
  await expect(topPage(page, '/pages/index')).toBeVisible()
  await open(page, '/pages/user/scoreLog')
  await expect(page.getByTestId('change').first()).toContainText('+200')

  // The inviter now signs in on the same page, in place of the friend. The reward for the inviter
  // is 100, not the friend's 200: 1,280 + 100 = 1,380.
  await signIn(page, '/pages/user/scoreLog')
  await expect(page.getByTestId('change').first()).toContainText('残高 1,380')
})

test('a product that was opened and favoured is in the footprints and the favourites', async ({ page }) => {
  await signIn(page, '/pages/product/goods?id=108', 'sunita')
  const favorite = topPage(page).getByTestId('favorite')
  await favorite.click()
  // The button must have settled before the page is left, or the favourites could be asked for
  // while the change is still under way. A pressed look alone might come before the server's
  // answer.
  await expect(favorite).toHaveAttribute('aria-busy', 'false')
  await expect(favorite).toHaveAttribute('aria-pressed', 'true')
  await open(page, '/pages/user/collection/collection')
  await expect(topPage(page, '/pages/user/collection/collection')).toContainText('波佐見焼')
  await open(page, '/pages/user/footprint')
  await expect(topPage(page, '/pages/user/footprint').getByRole('button', { name: '1,980' })).toBeVisible()
})

test('a message to a post’s author names the post, and leads back to it', async ({ page }) => {
  await signIn(page, '/pages/forum/v2/postDetails?id=501')
  await topPage(page).getByRole('button', { name: 'DMを送る' }).click()
  await topPage(page, '/pages/notice/chat')
    .getByRole('button', { name: /粗大ごみの出し方/ })
    .click()
  await expect(topPage(page, '/pages/forum/v2/postDetails')).toContainText('粗大ごみの出し方')
})

test('after a switch of account neither cart nor conversations of the former user are left', async ({ page }) => {
  // Two sign-ins in a row leave both accounts in the list of the switch page. Sunita, who came
  // first, is the last row there, which the greeting after the switch confirms.
  await signIn(page, '/pages/user', 'sunita')
  await signIn(page, '/pages/cart')
  await expect(page.getByTestId('line').first()).toBeVisible()
  await open(page, '/pages/notice/notice')
  await expect(topPage(page, '/pages/notice/notice')).toContainText('ヒマラヤ食材店')
  await open(page, '/pages/user/setting/accountSwitch')
  await page.getByTestId('account').last().click()
  await expect(topPage(page, '/pages/user')).toContainText('सुनिता')
  await open(page, '/pages/cart')
  await expect(topPage(page, '/pages/cart')).toContainText('カートに商品がありません')
  // An empty list also lacks the shop's name, so the check below would pass before anything had
  // loaded. The wait for the answer starts together with the navigation, since a wait begun
  // afterwards could miss it.
  await Promise.all([page.waitForResponse('**/chat/lists*'), open(page, '/pages/notice/notice')])
  await expect(topPage(page, '/pages/notice/notice')).not.toContainText('ヒマラヤ食材店')
})

test.describe(() => {
  // Requests that the test aborts are reported by Chromium as `net::ERR_FAILED`, which this
  // pattern matches.
  test.use({ tolerated: /ERR_FAILED/ })

  test('without a connection the user’s lists offer a retry, which loads them', async ({ page }) => {
    await signIn(page)
    const lists = ['setting/blockedUsers', 'setting/certificate', 'setting/helpList', 'feedback/lists', 'footprint']
    for (const list of [...lists, 'follow', 'collection/collection'])
      await test.step(list, async () => {
        // The block is laid before the list opens, so that its first load fails, and lifted before
        // the tap on retry, so that the second can succeed. Each turn of the loop lays it again.
        // Signing in stands ahead of the loop because it needs the server.
        await page.route('**/api/**', (route) => route.abort())
        await open(page, `/pages/user/${list}`)
        const retry = topPage(page, `/pages/user/${list}`).getByRole('alert').getByRole('button')
        await expect(retry).toBeVisible()
        await page.unroute('**/api/**')
        await retry.click()
        await expect(retry).toBeHidden()
      })
  })
})
