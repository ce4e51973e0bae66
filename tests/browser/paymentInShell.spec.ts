// Payments from the phone's app: the buyer leaves it for PayPay, and switches back by hand.

import type { Page } from '@playwright/test'
import { expect, open, signIn, test, toast, topPage } from './app'
import { agree, dialog, on } from './controls'
import { leaveAndReturn, showApp, startShell } from './phone'
import { requestsTo } from './requests'
import { dev, misbehave } from './standIn'

const lines = (line: object) => `data=${encodeURIComponent(JSON.stringify([{ number: 1, ...line }]))}`
const GOODS = `/pages/user/order/addorder?order_type=goods&${lines({ goods_id: 101, sku_id: 10101 })}`
const DEAL = { goods_id: 48, sku_id: 4801, groups_id: 0, ladder_id: 22, type: 'group' }
const GROUPS = `/pages/apps/groups/order/confirm?${lines(DEAL)}`
const LATE = 'Pay, reported 10 seconds later'

/** What the buyer does at PayPay, in another tab. */
async function atPayPay(page: Page, tap: () => Promise<unknown>, choice?: string): Promise<void> {
  const [payPay] = await Promise.all([page.waitForEvent('popup'), tap()])
  await expect(payPay.getByRole('heading', { name: 'PayPay' })).toBeVisible()
  await showApp(page, false)
  if (choice) await payPay.getByRole('button', { name: choice }).click()
  if (choice) await expect(payPay.getByRole('heading', { name: 'Paid' })).toBeVisible()
  await payPay.close()
  await showApp(page, true)
}

/** The back-end hears of the payment of this order now, however long the page before it has taken. */
async function report(page: Page): Promise<void> {
  const [, id] = /id=(\d+)/.exec(page.url()) ?? []
  await dev(page, '/dev/order', { type: page.url().includes('groups') ? 'groups' : 'goods', id, action: 'pay' })
}

for (const [name, checkout, details] of [
  ['goods', GOODS, '/pages/user/order/details'],
  ['a group deal', GROUPS, '/pages/apps/groups/order/details'],
])
  test(`an order of ${name} turns paid by itself when the payment is reported late`, async ({ page }) => {
    const payments = requestsTo(page, '/pay/payment')
    await startShell(page, 'ios')
    await signIn(page, checkout)
    await atPayPay(page, () => on(page, 'pay').click(), LATE)
    await expect(topPage(page, details).getByTestId('pay')).toBeVisible()
    await report(page)
    await expect(topPage(page, details)).toContainText(/PP\d{15}/)
    await expect(topPage(page, details).getByTestId('pay')).toHaveCount(0)
    expect(payments).toHaveLength(1)
    expect(await page.evaluate(() => localStorage['kobanest:pending_paypay_payment'])).toBeUndefined()
  })

test('a tap on pay waits for what the back-end hears, and begins no second payment', async ({ page }) => {
  const payments = requestsTo(page, '/pay/payment')
  await startShell(page, 'ios')
  await signIn(page, GOODS)
  await atPayPay(page, () => on(page, 'pay').click(), LATE)
  await topPage(page, '/pages/user/order/details').getByTestId('pay').click()
  await expect(dialog(page)).toContainText('お支払いはお済みですか')
  await report(page)
  await expect(toast(page)).toContainText('お支払いが完了しました')
  await expect(topPage(page, '/pages/user/order/details')).toContainText(/PP\d{15}/)
  expect(payments).toHaveLength(1)
})

test('a payment 10 seconds late stays the only one', async ({ page }) => {
  const payments = requestsTo(page, '/pay/payment')
  await startShell(page, 'ios')
  await signIn(page, GOODS)
  await atPayPay(page, () => on(page, 'pay').click(), LATE)
  await topPage(page, '/pages/user/order/details').getByTestId('pay').click()
  await agree(page, 'はい')
  await expect(topPage(page, '/pages/user/order/details')).toContainText(/PP\d{15}/, { timeout: 15_000 })
  expect(payments).toHaveLength(1)
})

test('a payment that arrives during another checkout leaves it open, and shows the way', async ({ page }) => {
  await startShell(page, 'ios')
  await signIn(page, '/pages/user/order/details?order_id=30002')
  await atPayPay(page, () => on(page, 'pay').click())
  await open(page, GROUPS)
  await expect(on(page, 'pay')).toContainText('¥')
  await dev(page, '/dev/order', { type: 'goods', id: 30_002, action: 'pay' })
  await leaveAndReturn(page)
  await expect(dialog(page)).toContainText('ご注文のお支払いが完了しました')
  await expect(topPage(page, GROUPS.split('?')[0])).toBeVisible()
  await agree(page)
  await expect(topPage(page, '/pages/user/order/details')).toContainText(/PP\d{15}/)
})

test('who paid nothing at PayPay can pay again from the order', async ({ page }) => {
  await startShell(page, 'ios')
  await signIn(page, GOODS)
  await atPayPay(page, () => on(page, 'pay').click())
  async function again(): Promise<void> {
    await topPage(page, '/pages/user/order/details').getByTestId('pay').click()
    await agree(page, 'いいえ')
  }
  await atPayPay(page, again, 'Pay and stay')
  await expect(topPage(page, '/pages/user/order/details')).toContainText(/PP\d{15}/)
})

test('who closes PayPay before it has loaded is on the order', async ({ page }) => {
  await startShell(page, 'ios')
  await signIn(page, GOODS)
  const [payPay] = await Promise.all([page.waitForEvent('popup'), on(page, 'pay').click()])
  await payPay.close()
  await expect(topPage(page, '/pages/user/order/details').getByTestId('pay')).toBeVisible()
})

test('an order without an id is made once, and found in the list', async ({ page }) => {
  const orders = requestsTo(page, '/order/addOrder')
  await signIn(page, GOODS)
  await misbehave(page, {
    path: '/kobanest/order/addOrder',
    answer: { status: 200, body: { code: 1, data: { token: 'T' } } },
  })
  await on(page, 'pay').click()
  await expect(toast(page)).toContainText('注文番号が正しくありません')
  await on(page, 'pay').click()
  await expect(topPage(page, '/pages/user/order/order')).toBeVisible()
  expect(orders).toHaveLength(1)
})

test('payments whose fields stand in the envelope work as well', async ({ page }) => {
  await startShell(page, 'ios')
  await signIn(page, '/pages/user/order/details?order_id=30002')
  await misbehave(page, { path: '/kobanest/pay/', answer: 'flat' })
  await atPayPay(page, () => on(page, 'pay').click(), 'Pay, reported 3 seconds later')
  await expect(topPage(page)).toContainText(/PP\d{15}/, { timeout: 10_000 })
})
