import type { Page } from '@playwright/test'
import { expect, signIn, test, toast, topPage } from './app'
import { dev, loseNextCall } from './standIn'

const DETAILS = '/pages/user/order/details'
const UNPAID = `${DETAILS}?order_id=30002`
const payButton = (page: Page) => topPage(page, DETAILS).getByTestId('pay')
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click()
const cardForm = (page: Page) => page.frameLocator('[data-test=card-view] iframe')

async function expectPaid(page: Page): Promise<void> {
  await expect(topPage(page, DETAILS)).toContainText(/(PP|ST)\d{15}/, { timeout: 20_000 })
  await expect(payButton(page)).toHaveCount(0)
}

async function startCardPayment(page: Page): Promise<void> {
  await signIn(page, UNPAID)
  await page.getByTestId('pay-by-stripe').click()
  await payButton(page).click()
}

async function payWith(page: Page, card: string): Promise<void> {
  await cardForm(page).locator(`[value=${card}]`).check()
  await cardForm(page).locator('#confirm').click()
}

test('PayPay is cancelled from the list, then paid from the order', async ({ page }) => {
  await signIn(page, '/pages/user/order/order')
  await page.locator('[data-order=goods-30002]').getByTestId('pay').click()
  await press(page, 'Cancel')
  await expect(payButton(page)).toBeVisible()
  await expect(page).not.toHaveURL(/paypay_return/)
  await payButton(page).click()
  await press(page, 'Pay and return')
  await expect(toast(page)).toContainText('お支払いが完了しました')
  await expectPaid(page)
})

test('who pays and stays at PayPay finds the paid order by the back key', async ({ page }) => {
  await signIn(page, '/pages/user/order/order')
  await page.locator('[data-order=goods-30002]').getByTestId('pay').click()
  await press(page, 'Pay and stay')
  await expect(page.getByRole('heading', { name: 'Paid' })).toBeVisible()
  await page.goBack()
  await expectPaid(page)
})

test('a card is declined, and another pays in the same form', async ({ page }) => {
  const logged: string[] = []
  page.on('console', (message) => logged.push(message.text()))
  await startCardPayment(page)
  await payWith(page, 'declined')
  await expect(cardForm(page).getByRole('alert')).toContainText('declined')
  await payWith(page, 'pays')
  await expectPaid(page)
  expect(logged + page.url() + (await page.evaluate(() => JSON.stringify(localStorage)))).not.toContain('_secret_')
})

test('a card goes by the bank and the return page', async ({ page }) => {
  await startCardPayment(page)
  await payWith(page, 'bank')
  await press(page, 'Approve')
  await expectPaid(page)
  await expect(page).not.toHaveURL(/_secret_|stripe_return/)
})

test('the watcher finds a slow capture', async ({ page }) => {
  await startCardPayment(page)
  await payWith(page, 'slow')
  await expectPaid(page)
})

test('a card form that is closed leaves the order unpaid', async ({ page }) => {
  await startCardPayment(page)
  await expect(cardForm(page).locator('#confirm')).toBeEnabled()
  await page.goBack()
  await expect(page.getByTestId('card-view')).toHaveCount(0)
  await expect(payButton(page)).toBeVisible()
})

test('a withdrawn card is offered again without a reload', async ({ page }) => {
  await dev(page, '/dev/withdrawCard', { seconds: 5 })
  await signIn(page, UNPAID)
  await expect(page.getByTestId('pay-by-stripe')).toBeVisible({ timeout: 15_000 })
})

test('hand-made addresses earn no success and run no script', async ({ page }) => {
  await signIn(page, UNPAID)
  await page.goto(
    '/?stripe_return=1&order_type=goods&order_id=30002&redirect_status=succeeded#/pages/pay/stripe-return',
  )
  await expect(page.getByTestId('return-processing')).toBeVisible()
  await page.goto(
    '/static/paypay-return.html?paypay_order_type=goods&paypay_order_id=30002&fallback_url=javascript:alert(1)',
  )
  await page.getByRole('link', { name: 'ブラウザで注文を確認' }).click()
  await expect(payButton(page)).toBeVisible()
})

test.describe('without a connection', () => {
  test.use({ tolerated: /ERR_FAILED/ })

  for (const [call, message] of [
    ['getPay', '通信エラー'],
    ['payment', 'お支払いを開始できませんでした'],
  ])
    test(`a lost ${call} is told, and the next tap pays`, async ({ page }) => {
      await signIn(page, UNPAID)
      await loseNextCall(page, `/pay/${call}`)
      await payButton(page).click()
      await expect(toast(page)).toContainText(message)
      // Taps within two seconds of the last one are ignored.
      await page.clock.setFixedTime(Date.now() + 3000)
      await payButton(page).click()
      await expect(page.getByRole('heading', { name: 'PayPay' })).toBeVisible()
    })
})
