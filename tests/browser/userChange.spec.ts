// Another tab signs Minjun in while a request of the former user is under way.

import type { Page } from '@playwright/test'
import { expect, signIn, test, toast, topPage } from './app'
import { addMedia, photo } from './files'
import { requestsTo } from './requests'

const COMPOSE = '/pages/forum/v2/release'

/** Holds the responses from this address back. The function that it returns changes the user, then lets them go. */
async function holdResponses(page: Page, path: string, json?: object) {
  const held: (() => Promise<void>)[] = []
  await page.route(`**${path}`, async (route) => {
    const response = await route.fetch()
    held.push(() => route.fulfill({ response, json }))
  })
  return async () => {
    await expect.poll(() => held.length).toBeGreaterThan(0)
    await signIn(await page.context().newPage(), '/debug', 'minjun')
    await expect(page.locator('.loading')).toBeHidden()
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
  expect(posts).toEqual([])
  await expect(topPage(page).locator('[name=title]')).toHaveValue('')
})

test('waiting photos are not uploaded for the next user, and uploaded ones do not show', async ({ page }) => {
  await signIn(page, COMPOSE)
  const changeUser = await holdResponses(page, '/common/uploadBatch')
  const uploads = requestsTo(page, '/common/uploadBatch')
  await addMedia(page, '写真', [photo(), photo(), photo()])
  await changeUser()
  expect(uploads).toHaveLength(2)
  await expect(topPage(page).getByTestId('photo-tile')).toHaveCount(0)
})

test('a payment is not started for the next user', async ({ page }) => {
  await signIn(page, '/pages/user/order/order')
  const changeUser = await holdResponses(page, '/pay/getPay')
  const payments = requestsTo(page, '/pay/payment')
  await page.locator('[data-order=goods-30002]').getByTestId('pay').click()
  await changeUser()
  expect(payments).toEqual([])
  await expect(page.locator('[data-order=goods-30002]')).toHaveCount(0)
})

test('the next user does not read why a request was refused', async ({ page }) => {
  await signIn(page, '/pages/user/setting/deleteAccount')
  const changeUser = await holdResponses(page, '/sendCloseAccountCode', { code: 0, msg: 'No mail to Linh' })
  await page.getByTestId('send-code').click()
  await changeUser()
  expect(await toast(page).innerText()).toBe('')
})
