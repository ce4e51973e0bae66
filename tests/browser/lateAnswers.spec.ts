// Answers that come when the user has gone on: to another page, or to a new session.

import type { Page } from '@playwright/test'
import { expect, open, signIn, storedUser, test, toast, topPage } from './app'
import { agree, button, on, sheet, signInByForm } from './controls'
import { photo, pickFiles } from './files'
import { openTab } from './management'
import { bodiesTo, requestsTo } from './requests'
import { dev, holdNextCall, misbehave } from './standIn'

test.use({ tolerated: /Failed to load resource|account-switch/ })

const POST = '/pages/forum/v2/postDetails?id=501'
const AUTH = '/pages/user/auth/auth'
const COMPOSE = '/pages/forum/v2/release'

/** Linh's token has run out. The function that it returns lets the renewal go through. */
async function holdRenewal(page: Page) {
  // The server forgets the session and the stored expiry is put into the past, so the app must
  // renew before it can go on. The changed store counts only after a fresh load, which is why
  // callers go to an address with a new query afterwards. The hold is set last, ready for that
  // load's renewal.
  await signIn(page)
  await dev(page, '/dev/endSessions')
  await page.evaluate(() => {
    const user = JSON.parse(localStorage['kobanest:user'])
    localStorage['kobanest:user'] = JSON.stringify({ ...user, expiretime: 1 })
  })
  return holdNextCall(page, '/account_session/exchange')
}

const panel = (page: Page) => page.getByTestId('comment-panel')

async function comment(page: Page, text: string): Promise<void> {
  await topPage(page).getByTestId('comment').first().getByRole('button', { name: '返信', exact: true }).click()
  await panel(page).locator('textarea').fill(text)
  await panel(page).getByRole('button', { name: '送信' }).click()
}

test('a comment that the end of the session has stopped is not sent again by the next sign-in', async ({ page }) => {
  await signIn(page, POST)
  const sent = bodiesTo(page, '/comment/submit')
  // Both the recorder and the hold must be in place before the comment is sent, or the call would
  // slip past them.
  const answer = await holdNextCall(page, '/comment/submit')
  await comment(page, 'ありがとうございます')
  // With `refresh` the session can not be renewed either, so the sign-in form appears.
  // `holdRenewal` leaves it out, because there the renewal has to succeed.
  await dev(page, '/dev/endSessions', { refresh: true })
  await open(page, '/pages/user/scoreLog')
  await signInByForm(page)
  await expect(topPage(page, '/pages/user/scoreLog')).toContainText('1,280')
  // The refusal belongs to the old session but arrives in the new one. An app that took it for a
  // fresh 401 might renew and send the comment a second time.
  await answer((call) => call.fulfill({ json: { code: 401 }, status: 401 }))
  // That nothing happens can not be polled for, so a resend gets a fixed time to show itself
  // before the calls are counted.
  await page.waitForTimeout(700)
  expect(sent).toHaveLength(1)
  expect(await toast(page).innerText()).not.toContain('!')
})

test('a post left before its answer says that it may be out, and makes room once it is', async ({ page }) => {
  await signIn(page, '/pages/index')
  await page.evaluate(() => Object.assign(localStorage, { regionId: 19555 }))
  const areas = page.waitForResponse('**/common/area*')
  await open(page, COMPOSE)
  await areas
  const title = topPage(page, COMPOSE).locator('[name=title]')
  await title.fill('川沿いの桜')
  const answer = await holdNextCall(page, '/bbs/post/submit')
  await on(page, 'submit').click()
  await page.goBack()
  // The old field must be gone first; otherwise the value read after reopening could be that of
  // the page just left, not of the restored draft.
  await expect(title).toHaveCount(0)
  await open(page, COMPOSE)
  await expect(title).toHaveValue('川沿いの桜')
  await agree(page, '自分の投稿を見る')
  await expect(topPage(page, '/pages/forum/v2/homepage')).toContainText('Linh')
  await answer()
  // A missing key read as a property of `localStorage` is undefined, whereas `getItem` would
  // answer null.
  await expect.poll(() => page.evaluate(() => localStorage['kobanest:forum_release_draft'])).toBeUndefined()
  // Goes back to the form that still lay under the homepage with the old title in it. Clearing the
  // stored draft is not enough; the open form must be emptied too.
  await page.goBack()
  await expect(title).toHaveValue('')
})

test('a refusal is told after its page has closed', async ({ page }) => {
  await openTab(page, 'ユーザー管理')
  await page.getByRole('searchbox').fill('minjun@example.com')
  await on(page, 'search-user').click()
  const answer = await holdNextCall(page, '/bbs/admin/banUser')
  await on(page, 'ban').click()
  await sheet(page).getByRole('button', { name: '7日', exact: true }).click()
  await sheet(page).getByTestId('confirm').click()
  await sheet(page).getByRole('button', { name: '閉じる' }).click()
  await topPage(page).getByRole('button', { name: '戻る' }).first().click()
  // Proves that the page is closed before the refusal is let out, so the toast can not come from
  // it while it is open.
  await expect(on(page, 'user-profile')).toHaveCount(0)
  await answer((call) => call.fulfill({ json: { code: 4, msg: 'この利用者は停止できません' } }))
  await expect(toast(page)).toContainText('この利用者は停止できません')
})

test('a reader stays where they are while their session is renewed, and a tap waits for it', async ({ page }) => {
  const renew = await holdRenewal(page)
  await page.goto(`/?again#${POST}`)
  const dock = page.getByTestId('post-dock')
  const like = dock.getByRole('button', { name: /いいね/ })
  // The ninth comment lies far enough down to need scrolling. Its box is measured against the
  // window, so the equal box at the end rules out both a jump of the scroll and a shift of the
  // layout.
  const row = topPage(page).getByTestId('comment').nth(8)
  await row.scrollIntoViewIfNeeded()
  const before = await row.boundingBox()
  const pressed = await like.getAttribute('aria-pressed')
  await like.click()
  await expect(topPage(page, AUTH)).toHaveCount(0)
  await renew()
  // The state was read before the tap, so the test holds whether the post was liked or not at the
  // start.
  await expect(like).not.toHaveAttribute('aria-pressed', String(pressed))
  expect(await storedUser(page)).not.toMatchObject({ expiretime: 1 })
  expect(await row.boundingBox()).toEqual(before)
})

test('a link that opens the app is followed while the session is still being renewed', async ({ page }) => {
  const renew = await holdRenewal(page)
  // The address is encoded twice, once as the link's `path` and once as part of `launch`.
  // `?id=501` becomes `%3Fid%3D501` and then `%253Fid%253D501`, so each reader undoes one layer
  // and the id stays with the post.
  const link = `lanternbrookia://open?path=${encodeURIComponent(POST)}`
  await page.goto(`/?launch=${encodeURIComponent(link)}`)
  await expect(topPage(page, '/pages/forum/v2/postDetails')).toBeVisible()
  await renew()
  await expect(topPage(page, '/pages/forum/v2/postDetails').getByTestId('comment').first()).toBeVisible()
})

test('a page that polls is silent while the session can not be renewed', async ({ page }) => {
  await signIn(page, '/pages/notice/notice')
  await expect(topPage(page)).toContainText('通知')
  await dev(page, '/dev/liveChat', { enabled: false })
  await dev(page, '/dev/cutSocket')
  // The failing renewal is set up before the sessions end, so that no poll in between can renew
  // successfully. Live chat is off and the socket cut by then, which leaves the page to its
  // polling.
  await misbehave(page, { path: '/kobanest/account_session/exchange', answer: { status: 503 } })
  await dev(page, '/dev/endSessions')
  const asked = requestsTo(page, '/account_session/exchange')
  // More than one attempt shows that the page goes on asking after a failure, and the silence is
  // judged after that.
  await expect.poll(() => asked.length, { timeout: 20_000 }).toBeGreaterThan(1)
  await page.waitForTimeout(300)
  expect(await toast(page).innerText()).toBe('')
})

test('a question goes when the session ends', async ({ page }) => {
  await signIn(page, POST)
  // The held like is the call that will learn of the ended session. It is released only when the
  // question is open, so the refusal arrives while the dialog stands there.
  const answer = await holdNextCall(page, '/post/like')
  await page
    .getByTestId('post-dock')
    .getByRole('button', { name: /いいね/ })
    .click()
  const own = topPage(page).getByTestId('comment').filter({ hasText: '消します' })
  await comment(page, '消します')
  await own.locator('.more').click()
  await button(page, 'コメントを削除').click()
  await expect(page.getByRole('alertdialog')).toBeVisible()
  await dev(page, '/dev/endSessions', { refresh: true })
  await answer()
  await expect(topPage(page, AUTH)).toBeVisible()
  await expect(page.getByRole('alertdialog')).toHaveCount(0)
})

test('a guest whom the server refuses picks a language all the same', async ({ page }) => {
  await page.goto('/#/pages/map')
  await open(page, '/pages/user/setting/multilingual')
  await misbehave(page, { path: '/kobanest/user/language', answer: { status: 401 } })
  await topPage(page).getByTestId('en-US').click()
  await expect(toast(page)).toContainText('Language changed')
  // The sign-in page could still open a moment after the toast, so its absence is checked with a
  // delay.
  await page.waitForTimeout(700)
  await expect(topPage(page, AUTH)).toHaveCount(0)
})

test('a chat that is left sends its pictures to the last', async ({ page }) => {
  await signIn(page, '/pages/notice/notice')
  await open(page, '/pages/notice/chat?id=1048275')
  await expect(topPage(page).getByTestId('message')).toHaveCount(6)
  const sent = requestsTo(page, '/chat/send')
  // Holds the first upload, so the user leaves while no picture has been sent. All four messages
  // must then go out from a page that is closed.
  const answer = await holdNextCall(page, '/uploadBatch')
  const files = [1, 2, 3, 4].map((i) => photo(`${i}.png`))
  await pickFiles(page, topPage(page).getByRole('button', { name: '写真を送る' }), files)
  await page.goBack()
  await answer()
  await expect.poll(() => sent.length).toBe(4)
})

test('an address that is verified by an answer without a user keeps its user signed in', async ({ page }) => {
  await signIn(page, '/pages/user/auth/linkEmail')
  // The answer reports success but carries no user. Storing its empty data over the present user
  // would lose the name and the session, which the last check looks for.
  await page.route('**/completeProfile', (route) => route.fulfill({ json: { code: 1, msg: 'OK', data: {} } }))
  await page.locator('[name=email]').fill('linh@example.com')
  await page.locator('[name=code]').fill('123456')
  await page.locator('[name=code]').press('Enter')
  await expect(topPage(page, '/pages/index')).toBeVisible()
  expect(await storedUser(page)).toMatchObject({ nickname: 'Linh', isLogin: true })
})
