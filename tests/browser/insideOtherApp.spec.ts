// A link from a chat opens in a browser of the chat's own, which opens no windows and which Google refuses.

import { expect, test, topPage } from './app'
import { agree, dialog, on, topButton } from './controls'

const POST = '/pages/forum/v2/postDetails?id=501'

test.use({
  userAgent:
    'Mozilla/5.0 (iPhone; CPU iPhone OS 18_5 like Mac OS X) AppleWebKit/605.1.15 (KHTML, like Gecko) Mobile/15E148 Safari Line/15.9.0',
})

test('Google needs another browser, which learns from the address where the sign-in leads', async ({ page }) => {
  await page.goto(`/#${POST}`)
  await on(page, 'like').first().click()
  await on(page, 'google').click()
  await expect(dialog(page)).toContainText('SafariかChromeで開くか、メールアドレス')
  // The app's routes stand behind the `#`, so `search` would be empty and the query is cut out of
  // the hash. The post's address has a `?` of its own and must come encoded: a bare one would be
  // split off too, and `url` would read `/pages/forum/v2/postDetails` without its id.
  expect(new URLSearchParams(new URL(page.url()).hash.split('?')[1]).get('url')).toBe(POST)
  await agree(page)
  await expect(on(page, 'email')).toBeEnabled()
})

test('an outside page takes the place of the app, and the back key returns', async ({ page }) => {
  await page.goto('/#/pages/article/advert?url=/static/images/logo.svg')
  await topButton(page, 'ブラウザで開く').click()
  await expect(page).toHaveURL('/static/images/logo.svg')
  await page.goBack()
  await expect(topPage(page, '/pages/article/advert')).toBeVisible()
})

test('who comes from PayPay to a browser without their session reads where the order is', async ({ page }) => {
  const words = page.getByText('注文したアプリに戻るか')
  await page.goto('/#/pages/user/order/details?order_id=30002&paypay_return=1')
  await expect(words).toBeVisible()
  // `?again` changes the address before the `#`, so the browser loads the document anew. A change
  // of the hash alone would leave the first page's state in memory.
  await page.goto('/?again#/pages/user/order/details?order_id=30002')
  await expect(on(page, 'email')).toBeVisible()
  await expect(words).toBeHidden()
})
