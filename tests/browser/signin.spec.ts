import type { Page } from '@playwright/test'
import { expect, open, requestCode, storedUser, test, toast, topPage } from './app'
import { dev, loseNextCall } from './standIn'

test.use({ tolerated: /ERR_FAILED/ })

const submit = (page: Page) => page.getByRole('button', { name: 'ログイン', exact: true })

test('a returning user signs in with a password and is back on the page that asked for it', async ({ page }) => {
  await page.goto('/#/pages/forum/v2/postList?id=3')
  await open(page, '/pages/user/auth/auth')
  await page.getByTestId('account').click()
  await submit(page).click()
  await expect(page.getByRole('alert').first()).toHaveText('アカウント名かメールアドレスを入力してください')

  const account = page.locator('[name=account]')
  const password = page.locator('[name=password]')
  await account.fill(' linh ')
  await account.press('Enter')
  await expect(password).toBeFocused()
  await password.fill('wrong-one')
  await submit(page).click()
  await expect(toast(page)).toContainText('アカウント名またはパスワードが違います')
  await password.fill('kobanest1')
  await loseNextCall(page, '/kobanest/user/login')
  await submit(page).click()
  await expect(toast(page)).toContainText('通信エラー')
  await expect(account).toHaveValue(' linh ')
  await expect(password).toHaveValue('kobanest1')

  await submit(page).click()
  await expect(page).toHaveURL(/#\/pages\/forum\/v2\/postList\?id=3$/)
  expect(await storedUser(page)).toMatchObject({ nickname: 'Linh', isLogin: true })
  await expect(topPage(page, '/pages/forum/v2/postList').locator('.k-post').first()).toBeVisible()
  // The pages on the way here are closed; the back key doesn't leave the app for that.
  await page.goBack()
  await expect(topPage(page, '/pages/forum/v2/home')).toBeVisible()
})

test('a development build fills the form with a sample user', async ({ page }) => {
  await page.goto('/#/pages/user/auth/name')
  await page.getByRole('button', { name: '김민준' }).click()
  await submit(page).click()
  await expect.poll(() => storedUser(page)).toMatchObject({ nickname: '김민준', isLogin: true })
})

test('a locked account reads why it can not sign in', async ({ page }) => {
  await page.goto('/#/pages/user/auth/name?name=marco')
  await page.locator('[name=password]').fill('kobanest1')
  await submit(page).click()
  await expect(toast(page)).toContainText('アカウントはロックされています')
  expect(await storedUser(page)).toBeNull()
})

test('a code that is wrong, too old or never sent says so, and nothing typed is lost', async ({ page }) => {
  await page.goto('/#/pages/user/auth/auth?url=%2Fpages%2Fuser')
  await page.getByTestId('email').click()
  const email = page.locator('[name=email]')
  const code = page.locator('[name=code]')
  await email.fill('linh@example')
  await page.getByTestId('send-code').click()
  await expect(page.getByRole('alert').first()).toHaveText('メールアドレスの形式が正しくありません')
  await email.fill('linh@example.com')
  await loseNextCall(page, '/ems/send')
  await page.getByTestId('send-code').click()
  await expect(toast(page)).toContainText('通信エラー')

  await dev(page, '/dev/fault', {
    path: '/ems/send',
    answer: { status: 200, body: { code: 0, status: 0, msg: 'smtp' } },
  })
  await page.getByTestId('send-code').click()
  await expect(toast(page)).toContainText('認証コードを送信できませんでした')

  const sent = await requestCode(page)
  await expect(toast(page)).toContainText('認証コードを送信しました')
  await expect(code).toBeFocused()
  await code.fill('12a3')
  await expect(code).toHaveValue('123')
  await submit(page).click()
  await expect(page.getByRole('alert').first()).toHaveText('認証コードを最後まで入力してください')
  await code.fill(sent === '000000' ? '111111' : '000000')
  await submit(page).click()
  await expect(toast(page)).toContainText('認証コードが違います')

  await dev(page, '/dev/expireCodes')
  await code.fill(sent)
  await submit(page).click()
  await expect(toast(page)).toContainText('有効期限が切れました')
  await expect(email).toHaveValue('linh@example.com')

  await page.clock.install()
  await page.clock.fastForward(61_000)
  await expect(page.getByTestId('send-code')).toHaveText('コードを再送信')
  await code.fill(await requestCode(page))
  await submit(page).click()
  await expect(page).toHaveURL(/#\/pages\/user$/)
})

test('a newcomer registers with an e-mail code and binds the invite code of the link', async ({ page }) => {
  await page.goto('/#/pages/user/auth/auth?invite_code=87-exht')
  await page.getByTestId('email').click()
  await page.locator('[name=email]').fill('newcomer@example.com')
  await page.locator('[name=code]').fill(await requestCode(page))
  await submit(page).click()
  await expect(page).toHaveURL(/#\/pages\/user\/auth\/perfect$/)

  const invite = page.locator('[name=invite]')
  await expect(invite).toHaveValue('87EXHT')
  await invite.fill('zz-zz99')
  const claim = page.getByRole('button', { name: '登録して+200ptを受け取る' })
  await claim.click()
  await expect(toast(page)).toContainText('この招待コードは存在しません')
  await invite.fill('87exht')
  await loseNextCall(page, '/kobanest/user/inviteBind')
  await claim.click()
  await expect(toast(page)).toContainText('通信エラー')
  await claim.click()
  const dialog = page.getByRole('alertdialog')
  await expect(dialog).toContainText('あなた：+200 pt')
  await expect(dialog).toContainText('友だち：+100 pt')
  await dialog.getByRole('button').click()
  await expect(page).toHaveURL(/#\/pages\/index$/)
  expect(await storedUser(page)).toMatchObject({ email: 'newcomer@example.com', isLogin: true })
  expect(await page.evaluate(() => localStorage.getItem('kobanest:pending_invite_code'))).toBeNull()
})

test('an account without an e-mail address adds one before it counts as signed in', async ({ page }) => {
  await page.goto('/#/pages/user/auth/auth?url=%2Fpages%2Fuser%2Fhelp')
  await page.getByTestId('account').click()
  await page.locator('[name=account]').fill('thuy')
  await page.locator('[name=password]').fill('kobanest1')
  await submit(page).click()
  await expect(page).toHaveURL(/#\/pages\/user\/auth\/linkEmail$/)
  expect(await storedUser(page)).toMatchObject({ isLogin: false })

  // Another try to sign in, even after a restart with a session that has run out, leads back here.
  await page.evaluate(() => {
    const user = JSON.parse(localStorage.getItem('kobanest:user') ?? '{}')
    localStorage.setItem('kobanest:user', JSON.stringify({ ...user, expiretime: 1 }))
  })
  await page.goto('/?again#/pages/user/auth/auth')
  await expect(page).toHaveURL(/#\/pages\/user\/auth\/linkEmail$/)

  const email = page.locator('[name=email]')
  await email.fill('linh@example.com')
  await page.getByTestId('send-code').click()
  await expect(toast(page)).toContainText('別のアカウントで使われています')
  await email.fill('thuy@example.com')
  await page.locator('[name=code]').fill('AB12-3456')
  await expect(page.locator('[name=code]')).toHaveValue('AB12-3456')
  await page.locator('[name=code]').fill(await requestCode(page))
  await expect(toast(page)).toContainText('認証コードを送信しました')
  await page.locator('[name=invite]').fill('nobody')
  await page.getByRole('button', { name: '確認して+200ptを受け取る' }).click()
  const dialog = page.getByRole('alertdialog')
  await expect(dialog).toContainText('この招待コードは存在しません')
  await dialog.getByRole('button').click()
  await expect(page.locator('[name=invite]')).toHaveValue('NOBODY')
  expect(await storedUser(page)).toMatchObject({ email: 'thuy@example.com', isLogin: true })
  await page.getByTestId('skip').click()
  await expect(page).toHaveURL(/#\/pages\/index$/)
})

test('an address without an invite code leads on to where the user wanted to go', async ({ page }) => {
  await page.goto('/#/pages/user/auth/name?url=%2Fpages%2Fuser%2Fhelp')
  const signIn = async () => {
    await page.locator('[name=account]').fill('thuy')
    await page.locator('[name=password]').fill('kobanest1')
    await submit(page).click()
  }
  await signIn()
  // Nobody is held to an account that they did not mean.
  await page.getByTestId('other-account').click()
  await page.getByTestId('account').click()
  await signIn()
  await page.locator('[name=email]').fill('thuy@example.com')
  await page.locator('[name=code]').fill(await requestCode(page))
  await loseNextCall(page, '/kobanest/user/completeProfile')
  const bind = page.getByRole('button', { name: '確認して続ける' })
  await bind.click()
  await expect(toast(page)).toContainText('通信エラー')
  await bind.click()
  await expect(page).toHaveURL(/#\/pages\/user\/help$/)
})

test('the terms and the privacy policy open over the sign-in page', async ({ page }) => {
  await page.goto('/#/pages/user/auth/auth')
  for (const name of ['利用規約', 'プライバシーポリシー']) {
    await page.getByRole('button', { name }).click()
    await expect(topPage(page).frameLocator('iframe').getByRole('heading', { level: 1 })).toHaveText(name)
    await page.goBack()
    await expect(page.getByTestId('email')).toBeVisible()
  }
})
