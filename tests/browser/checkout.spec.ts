import type { Page } from '@playwright/test'
import { expect, open, signIn, test, toast, topPage } from './app'
import { photo, pickFiles } from './files'
import { loseNextCall } from './standIn'

const CHECKOUT = '/pages/user/order/addorder'
const checkout = (page: Page) => topPage(page, CHECKOUT)
const pay = (page: Page) => checkout(page).getByTestId('pay')
const sheet = (page: Page) => page.getByRole('dialog')
const details = (page: Page) => topPage(page, '/pages/user/order/details')
const sumOnButton = async (page: Page) => /¥([\d,]+)/.exec(await pay(page).innerText())?.[1] ?? 'no sum'
const linkFor = (goods_id: number, sku_id: number) =>
  `${CHECKOUT}?order_type=goods&data=${encodeURIComponent(JSON.stringify([{ goods_id, sku_id, number: 1 }]))}`

test.use({ tolerated: /ERR_FAILED/ })

test('a cart becomes a paid order of the button’s sum, with coupon and points', async ({ page }) => {
  await signIn(page, '/pages/cart')
  const kettle = page.getByTestId('line').filter({ hasText: 'ケトル' })
  await kettle.getByRole('checkbox').click()
  await topPage(page)
    .getByRole('button', { name: /購入手続き/ })
    .click()
  await checkout(page).locator('textarea, input[type=text]').first().fill('午後にお願いします')
  const fullSum = await sumOnButton(page)

  await checkout(page).getByTestId('coupon-row').click()
  const coupon = sheet(page).getByTestId('coupon').first().getByRole('button')
  const receive = await coupon.innerText()
  await coupon.click()
  await expect(coupon).not.toHaveText(receive)
  await expect(coupon).toHaveAttribute('aria-busy', 'false')
  await coupon.click()
  await expect.poll(() => sumOnButton(page)).not.toBe(fullSum)
  await expect(sheet(page)).toHaveCount(0)
  await checkout(page).getByTestId('points-row').click()
  await sheet(page).getByTestId('points-option').nth(1).click()
  await sheet(page).getByTestId('apply').click()
  const sum = await sumOnButton(page)

  await loseNextCall(page, '/order/addOrder')
  await pay(page).click()
  await expect(toast(page)).toContainText('通信エラー')
  const [order] = await Promise.all([page.waitForRequest('**/order/addOrder'), pay(page).click()])
  expect(order.postData()).toContain('午後にお願いします')
  await page.getByRole('button', { name: 'Pay and return', exact: true }).click()
  await expect(details(page)).toContainText(/PP\d{15}/, { timeout: 20_000 })
  await expect(details(page).getByTestId('total')).toContainText(sum)
  await expect(details(page)).toContainText('東京都')
  await open(page, '/pages/cart')
  await expect(topPage(page, '/pages/cart').getByTestId('line').first()).toBeVisible()
  await expect(topPage(page, '/pages/cart')).not.toContainText('ケトル')
})

test('special-points goods name the missing points, and can be bought with enough', async ({ page }) => {
  await signIn(page, linkFor(109, 10901))
  await expect(pay(page)).toContainText('ポイント')
  await signIn(page, linkFor(110, 11001))
  await expect(pay(page)).toContainText('¥300')
  await pay(page).click()
  await page.getByRole('button', { name: 'Cancel', exact: true }).click()
  await expect(details(page).getByTestId('total')).toContainText('300')
})

test('a buyer without an address is asked for one', async ({ page }) => {
  await signIn(page, linkFor(101, 10101), 'sunita')
  await checkout(page).getByTestId('add-address').click()
  await expect(topPage(page, '/pages/user/address/addressManage')).toBeVisible()
})

test('a scheduled pickup with home delivery costs what the button says', async ({ page }) => {
  await signIn(page, '/pages/cart')
  await page.getByTestId('line').filter({ hasText: 'モモ' }).getByRole('checkbox').click()
  await topPage(page)
    .getByRole('button', { name: /購入手続き/ })
    .click()
  await checkout(page).getByTestId('delivery').getByRole('button').last().click()
  await checkout(page).locator('[data-test^=point-]').first().click()
  await checkout(page).locator('[data-test^=slot-]').first().click()
  await expect(pay(page)).toContainText('¥2,560')
  await checkout(page).getByTestId('pickup').locator('[role=switch], [role=checkbox], [type=checkbox]').click()
  await expect(pay(page)).toContainText(/¥(?!2,560)/)
  const sum = await sumOnButton(page)
  await pay(page).click()
  await page.getByRole('button', { name: 'Pay and return', exact: true }).click()
  await expect(details(page)).toContainText(/PP\d{15}/, { timeout: 20_000 })
  await expect(details(page).getByTestId('total')).toContainText(sum)
})

test('a review with a photo is found under the buyer’s reviews', async ({ page }) => {
  await signIn(page, '/pages/user/order/comment?order_id=30011')
  const line = page.getByTestId('review-line').first()
  await line.locator('[name=comment]').fill('毎日使っています')
  await pickFiles(page, line.getByTestId('add-picture'), [photo()])
  await expect(line.getByTestId('picture')).toHaveCount(1)
  await expect(line.locator('.k-spin, [aria-busy=true]')).toHaveCount(0)
  await Promise.all([page.waitForResponse('**/commentOrder'), topPage(page).locator('.k-dock button').click()])
  await signIn(page, '/pages/user/comment/comment')
  await expect(topPage(page)).toContainText('毎日使っています')
})
