// Points log, invitation, feedback, help, shop application and themes.

import type { Page } from '@playwright/test'
import { expect, open, signIn, test, toast, topPage } from './app'
import { notAPhoto, photo, pickFiles } from './files'
import { loseNextCall } from './standIn'

/**
 * Searches the top page only, so a button of the same name on a page beneath it does not count.
 */
const button = (page: Page, name: string | RegExp) => topPage(page).getByRole('button', { name })

// The permissions let the test read back what the app has copied; ERR_FAILED is what a
// deliberately lost call leaves behind.
test.use({ tolerated: /ERR_FAILED/, permissions: ['clipboard-read', 'clipboard-write'] })

test('the points log offers a retry, and loads further pages at a tap', async ({ page }) => {
  await signIn(page)
  // Armed after the sign-in, so that the first load of the log is the call that fails.
  await loseNextCall(page, '/user/scoreLog')
  await open(page, '/pages/user/scoreLog')
  await topPage(page).getByRole('alert').getByRole('button').click()
  const changes = page.getByTestId('change')
  await expect(changes.first()).toContainText('残高 1,280')
  await topPage(page).locator('.k-more').scrollIntoViewIfNeeded()
  // Scrolling to the end must not load anything by itself: each count is checked before the tap
  // that asks for more. The pages bring 20, 20 and 9 entries, 49 in all.
  for (const count of [20, 40]) {
    await expect(changes).toHaveCount(count)
    await topPage(page).locator('button.k-more').click()
  }
  await expect(changes).toHaveCount(49)
  // Raw texts from the server, such as Chinese words, brackets or ids, must not come through to
  // the reader.
  await expect(topPage(page)).not.toContainText(/积分|\[|_id=/)
})

test('the invitation’s link opens this app with the code; without a share sheet its text is copied', async ({
  page,
}) => {
  await signIn(page, '/pages/user/invite')
  await expect(page.getByTestId('invite-code')).toHaveText('87EXHT')
  // Polled by the checks below, because copying takes place some time after the click.
  const clipboard = () => page.evaluate(() => navigator.clipboard.readText())
  await button(page, '友だちに共有する').click()
  await expect.poll(clipboard).toContain('招待コード87EXHTで登録')
  await button(page, '招待リンクをコピー').click()
  await expect.poll(clipboard).toBe(new URL('/#/pages/user/auth/auth?invite_code=87EXHT&open_app=1', page.url()).href)
})

test('a feedback with two pictures outlasts a lost connection, and is listed with its answer', async ({ page }) => {
  await signIn(page, '/pages/user/feedback/feedback')
  await button(page, '送信').click()
  const description = page.locator('[name=description]')
  // An empty form is not sent; instead the focus goes to the field that is missing.
  await expect(description).toBeFocused()
  await description.fill('地図が白いままです')
  await pickFiles(page, page.getByTestId('add-picture'), [notAPhoto])
  await expect(toast(page)).toContainText('画像')
  await pickFiles(page, page.getByTestId('add-picture'), [photo('a.png'), photo('b.png')])
  await expect(page.getByTestId('picture')).toHaveCount(2)
  await loseNextCall(page, '/kobanest/feedback/add')
  await button(page, '送信').click()
  await expect(toast(page)).toContainText('通信エラー')
  // The button is busy until the app knows that nothing has arrived.
  await button(page, '送信').click({ trial: true })
  // Both clicks fall into one script call, before the button can turn busy again. A feedback sent
  // twice would show up further down, where the locator has to match a single entry.
  await button(page, '送信').evaluate((element: HTMLElement) => [element.click(), element.click()])
  await expect(topPage(page, '/pages/user')).toBeVisible()

  await open(page, '/debug')
  await page.getByTestId('answer-feedback').click()
  await expect(toast(page)).toContainText('answered')
  await button(page, 'feedback/lists').click()
  const sent = page.getByTestId('feedback').filter({ hasText: '地図が白いままです' })
  await expect(sent).toContainText('100ポイントを付与しました')
  await expect(sent.locator('.k-pic')).toHaveCount(2)
})

test('a feedback address with a target hands over to the report form', async ({ page }) => {
  await signIn(page, '/pages/user/feedback/feedback?targetType=comment&comment_id=7')
  // The old names are translated on the way: targetType becomes target_type, and comment_id
  // becomes id.
  await expect(page).toHaveURL(/forum\/report\?target_type=comment&id=7/)
})

test('help: a tab whose questions lie on a later page finds them', async ({ page }) => {
  await page.setViewportSize({ width: 390, height: 600 })
  await page.goto('/#/pages/user/help')
  await button(page, 'よくある質問').click()
  await expect(topPage(page).getByRole('heading', { level: 1 })).toHaveText('よくある質問')
  // A plain string would also match longer names that contain this word, so the pattern asks for
  // the whole name.
  await button(page, /^その他$/).click()
  await expect(page.getByTestId('question')).toHaveCount(3)
  await page.getByTestId('question').last().click()
  await expect(topPage(page).locator('article')).toContainText('画面の写真と一緒に')
})

test('a shop application names what is wrong, is sent once, and leaves', async ({ page }) => {
  await signIn(page, '/pages/user/settleIn')
  const bodies: unknown[] = []
  // Listens from the start and keeps the parsed bodies, so the last check sees both how often the
  // form was sent and what was in it.
  page.on(
    'request',
    (request) => request.url().endsWith('/merchant_interest/add') && bodies.push(request.postDataJSON()),
  )
  await page.locator('[name=name]').fill(' Linh ')
  await page.locator('[name=phone]').fill('90-1234')
  await button(page, '申し込む').click()
  await expect(topPage(page)).toContainText('10桁または11桁')
  // These are 12 digits with hyphens. The body below has 09012345678, so the hyphens are taken out
  // and the number ends at 11 digits. "90-1234" above has only 6 and is refused.
  await page.locator('[name=phone]').fill('090-1234-56789')
  await page.locator('[name=company]').fill('Sen')
  await button(page, '申し込む').click()
  await expect(toast(page)).toContainText('申込みを受け付けました')
  // Submits the form once more after its success, past the button. The optional call does nothing
  // if the form has already left.
  await page.evaluate(() => document.querySelector('form')?.requestSubmit())
  await expect(topPage(page, '/pages/user')).toBeVisible()
  // The name comes without its spaces, and the e-mail address was never typed here: the form had
  // filled it in itself.
  expect(bodies).toEqual([{ name: 'Linh', mobile: '09012345678', email: 'linh@example.com', company_name: 'Sen' }])
})

test('a theme shows at once, and saving goes back', async ({ page }) => {
  await signIn(page)
  await open(page, '/pages/user/theme')
  await button(page, '提灯').click()
  // The preview has to change before anything is saved; saving then only leads back to the page
  // from which the themes were opened.
  await expect(page.getByTestId('theme-preview').locator('.ground img')).toHaveAttribute('src', /lantern/)
  await button(page, '保存').click()
  await expect(topPage(page, '/debug')).toBeVisible()
})
