// Another tab signs Minjun in while a request of the former user is under way.

import type { Page } from '@playwright/test'
import { expect, signIn, test, toast, topPage } from './app'
import { signInByForm } from './controls'
import { addMedia, photo } from './files'
import { selection } from './refunds'
import { requestsTo } from './requests'
import { dev, newSession } from './standIn'

const COMPOSE = '/pages/forum/v2/release'

/** Ends when the page has opened a chat connection for the new user. */
async function signInElsewhere(page: Page): Promise<void> {
  const otherTab = await page.context().newPage()
  await otherTab.goto('/static/images/logo.svg')
  const session = await newSession(page, 'minjun')
  // The wait starts before the user is stored, since the app may react to the storage event at
  // once. The token in the request then proves that the connection belongs to the new session and
  // not to the former one.
  const greeting = page.waitForRequest('**/chat/shake')
  await otherTab.evaluate((user) => localStorage.setItem('kobanest:user', JSON.stringify(user)), session)
  expect(session).toMatchObject({ token: (await greeting).headers().token })
}

/** Holds the responses from this address back. The function that it returns changes the user, then lets them go. */
async function holdResponses(page: Page, path: string, json?: object) {
  const held: (() => Promise<void>)[] = []
  // The server answers at once and for the former user; only the delivery to the page waits. If
  // json is given, it takes the place of the body.
  await page.route(`**${path}`, async (route) => {
    const response = await route.fetch()
    held.push(() => route.fulfill({ response, json }))
  })
  return async () => {
    await expect.poll(() => held.length).toBeGreaterThan(0)
    await signInElsewhere(page)
    // The old response is still held at this point, so the loading sign has to go because of the
    // change of user and not because an answer came.
    await expect(page.locator('.loading')).toBeHidden({ timeout: 2000 })
    for (const release of held) await release()
    // What is to be shown is that nothing follows.
    await page.waitForTimeout(700)
  }
}

test('a post that waits for the identity check is not published by the next user', async ({ page }) => {
  await signIn(page, `${COMPOSE}?channel=jobs`, 'sunita')
  await topPage(page).locator('[name=title]').fill('キッチンスタッフ募集')
  const changeUser = await holdResponses(page, '/user/refresh')
  const posts = requestsTo(page, '/bbs/post/submit')
  await topPage(page).getByTestId('submit').click()
  await changeUser()
  // Submitting first refreshes the user and would post only after that. The post would therefore
  // follow within the pause in changeUser, if it followed at all.
  expect(posts).toEqual([])
  await expect(topPage(page).locator('[name=title]')).toHaveValue('')
})

test('waiting photos are not uploaded for the next user, and uploaded ones do not show', async ({ page }) => {
  await signIn(page, COMPOSE)
  const changeUser = await holdResponses(page, '/common/uploadBatch')
  const uploads = requestsTo(page, '/common/uploadBatch')
  await addMedia(page, '写真', [photo(), photo(), photo()])
  // Three photos are picked but only two are on their way at once. The third would start when one
  // of them is answered, so the count has to remain at two after the release.
  await expect.poll(() => uploads).toHaveLength(2)
  await changeUser()
  expect(uploads).toHaveLength(2)
  await expect(topPage(page).getByTestId('photo-tile')).toHaveCount(0)
})

test('a gift key stays in its field, and is claimed for the next user', async ({ page }) => {
  await signIn(page, `/pages/activity/points-gift?code=${'a1b2c3d4'.repeat(4)}`)
  await page.locator('[name=giftKey]').fill('WELCOME-1000')
  await signInElsewhere(page)
  // Nobody presses a button here: the claim follows from the sign-in alone and uses the key that
  // was typed before it.
  await expect(page.getByTestId('gift-title')).toHaveText('1,000ポイントを受け取りました！')
})

test('a payment is not started for the next user', async ({ page }) => {
  await signIn(page, '/pages/user/order/details?order_id=30002')
  // Paying takes two calls. The first one is held back, and the second, which starts the payment,
  // must not be made with the new user's session.
  const changeUser = await holdResponses(page, '/pay/getPay')
  const payments = requestsTo(page, '/pay/payment')
  await topPage(page).getByTestId('pay').click()
  await changeUser()
  expect(payments).toEqual([])
  await expect(topPage(page).getByTestId('pay')).toHaveCount(0)
})

test('the next user does not read why a request was refused', async ({ page }) => {
  await signIn(page, '/pages/user/setting/deleteAccount')
  // The refusal names the former user, so any toast made from it would tell the next one something
  // about her.
  const changeUser = await holdResponses(page, '/sendCloseAccountCode', { code: 0, msg: 'No mail to Linh' })
  await page.getByTestId('send-code').click()
  await changeUser()
  // Read once and without waiting, which is enough because changeUser has already paused after the
  // release.
  expect(await toast(page).innerText()).toBe('')
})

test('an address is not shown to whoever signs in after its user', async ({ page }) => {
  const EDITOR = '/pages/user/address/addressManage'
  await signIn(page, '/pages/user/address/address')
  await topPage(page).getByTestId('edit').first().click()
  await expect(topPage(page, EDITOR).locator('[name=name]')).toHaveValue('Nguyen Thi Linh')
  // The pattern ends at the id, so the address of the page holds nothing of the person's data, not
  // even in encoded form.
  expect(decodeURIComponent(page.url())).toMatch(/addressManage\?type=edit&id=\d+$/)
  await dev(page, '/dev/endSessions', { refresh: true })
  await topPage(page).getByRole('button', { name: '保存', exact: true }).click()
  await signInByForm(page, 'minjun')
  // Minjun signs in where Linh's save was refused, and has to arrive at his own list instead of
  // the editor with her fields.
  await expect(topPage(page, '/pages/user/address/address')).toContainText('お届け先')
  await expect(topPage(page)).not.toContainText('Linh')
})

test('a refund request that stands in the address is for the owner of its order', async ({ page }) => {
  const goods = { id: 4_000_401, title: '電気ケトル', actual_payment: 1599 }
  // All that the form shows stands in the page's address, which outlives the change of user. The
  // app must therefore compare the order's owner with the new user and not just draw what it
  // reads.
  const request = { order_id: 40_004, order_type: 'groups', actual_payment: 1599, goods }
  await signIn(page, `/pages/user/refund/apply?data=${encodeURIComponent(JSON.stringify(request))}`)
  await expect(topPage(page)).toContainText('電気ケトル')
  await signInElsewhere(page)
  await expect(topPage(page).getByRole('button', { name: '再読み込み' })).toBeVisible()
  await expect(topPage(page)).not.toContainText('電気ケトル')
})

const LINES = encodeURIComponent('[{"goods_id":101,"sku_id":10101,"number":1}]')
/**
 * Each pair is a page's address and the name of one field on it; the loop makes a test of each.
 */
const FORMS = [
  ['/pages/user/address/addressManage?type=edit&id=1', 'name'],
  ['/pages/user/refund/select?order_id=30015&order_type=goods', 'content'],
  ['/pages/user/refund/details?id=50011', 'express_no'],
  [`/pages/user/order/addorder?data=${LINES}`, 'remarks'],
]
for (const [address, name] of FORMS)
  test(`the field ${name} waits for its user when the session ends`, async ({ page }) => {
    await signIn(page, address)
    // This field belongs to the second step of the refund. A line has to be ticked first, and the
    // total must show a digit other than 0 before going on.
    if (name === 'content') {
      await selection(page).getByTestId('line').nth(2).getByRole('checkbox').check()
      await expect(selection(page).getByTestId('total')).toHaveText(/[1-9]/)
      await selection(page).getByTestId('next').click()
    }
    const field = topPage(page).locator(`[name=${name}]`)
    await field.fill('1234')
    const otherTab = await page.context().newPage()
    await otherTab.goto('/static/images/logo.svg')
    // Only the stored user is removed, and the same user signs in again. What was typed has to
    // wait for her meanwhile.
    await otherTab.evaluate(() => localStorage.removeItem('kobanest:user'))
    await signInByForm(page)
    await expect(field).toHaveValue('1234')
  })
