import type { Page } from '@playwright/test'
import { expect, open, requestCode, signIn, storedUser, test, toast, topPage } from './app'
import { dialog } from './controls'
import { requestsTo } from './requests'

const SECURITY = '/pages/user/setting/security'
const COMPOSE = '/pages/forum/v2/release'
const SEARCH = '/pages/page/search'
const CALCULATOR = '/pages/user/tools/hspCalculator'

const settings = (page: Page, name: string) => page.goto(`/?${Date.now()}#/pages/user/setting/${name}`)
/** With a password, on the sign-in page; one that is closing has this button, too, and so has each saved account. */
const chooseAccount = (page: Page) => topPage(page, '/pages/user/auth/auth').getByTestId('account').click()
const account = (page: Page, name: string) => page.getByTestId('account').filter({ hasText: name })
const confirm = (page: Page) => page.getByRole('alertdialog').getByRole('button').last()

async function signInWithPassword(page: Page, name: string, password: string): Promise<void> {
  await page.goto(`/?${Date.now()}#/pages/user/auth/name`)
  await page.locator('[name=account]').fill(name)
  await page.locator('[name=password]').fill(password)
  await page.locator('[type=submit]').click()
}

test('switches between two accounts and back, and drops one that can no longer sign in', async ({ page }) => {
  await signIn(page, SECURITY, 'minjun')
  await signIn(page, SECURITY)
  await page.getByTestId('switch').click()
  await account(page, '김민준').click()
  await expect(page).toHaveURL(/#\/pages\/user$/)
  expect(await storedUser(page)).toMatchObject({ nickname: '김민준', isLogin: true })
  await settings(page, 'accountSwitch')
  await expect(page.getByTestId('account').first()).toContainText('使用中')
  await account(page, 'Linh').click()
  await expect(page).toHaveURL(/#\/pages\/user$/)
  expect(await storedUser(page)).toMatchObject({ nickname: 'Linh' })

  await page.evaluate(() => {
    const key = 'kobanest:account_sessions_v1'
    const saved = JSON.parse(localStorage.getItem(key) ?? '')
    saved.accounts.find(({ nickname }: { nickname: string }) => nickname === '김민준').user.account_refresh_token =
      `asr1_${'0'.repeat(64)}`
    localStorage.setItem(key, JSON.stringify(saved))
  })
  await settings(page, 'accountSwitch')
  await account(page, '김민준').click()
  await expect(toast(page)).toContainText('ログイン期限が切れました')
  await expect(page.getByTestId('account')).toHaveCount(1)
  expect(await storedUser(page)).toMatchObject({ nickname: 'Linh', isLogin: true })
})

test('an account is added beside another, after a change of mind, and removed again', async ({ page }) => {
  await signIn(page, '/pages/user/setting/accountSwitch')
  await page.getByTestId('add').click()
  await expect(page).toHaveURL(/auth\/auth\?account_mode=add/)
  await expect(page.getByTestId('email')).toBeVisible()
  expect(await storedUser(page)).toBeNull()
  await page.goBack()
  await expect(account(page, 'Linh')).toContainText('使用中')

  await page.getByTestId('add').click()
  await chooseAccount(page)
  await page.locator('[name=account]').fill('minjun')
  await page.locator('[name=password]').fill('kobanest1')
  await page.locator('[type=submit]').click()
  await expect(page).toHaveURL(/#\/pages\/index$/)
  await settings(page, 'accountSwitch')
  await expect(account(page, '김민준')).toContainText('使用中')
  await page.getByTestId('manage').click()
  await page.getByTestId('remove').click()
  await confirm(page).click()
  await expect(page.getByTestId('account')).toHaveCount(1)
})

test('a guest signs in before a page about the account, also after a new password', async ({ page }) => {
  for (const name of ['security', 'accountSwitch', 'reset?mode=account']) {
    await settings(page, name)
    await expect(page.getByTestId('email')).toBeVisible()
  }
  await page.goto('/?invited#/pages/user/auth/perfect')
  await expect(page.getByTestId('email')).toBeVisible()
  await settings(page, 'deleteAccount')
  await chooseAccount(page)
  await page.locator('[name=account]').fill('linh@example.com')
  await page.getByRole('button', { name: 'パスワードをお忘れですか' }).click()
  const form = topPage(page, '/pages/user/setting/reset')
  await form.locator('[name=code]').fill(await requestCode(page))
  await form.locator('[name=password]').fill('neues-wort')
  await form.locator('[name=confirmPassword]').fill('neues-wort')
  await form.locator('[type=submit]').click()
  await confirm(page).click()
  await chooseAccount(page)
  await page.locator('[name=account]').fill('linh')
  await page.locator('[name=password]').fill('neues-wort')
  await page.locator('[type=submit]').click()
  await expect(topPage(page, '/pages/user/setting/deleteAccount')).toBeVisible()
  await expect(page.locator('[name=email]')).toHaveValue('linh@example.com')
})

test('a forgotten password is set anew with the code that came by e-mail', async ({ page }) => {
  await page.goto('/#/pages/user/auth/resetpwd?email=linh%40example.com')
  await expect(page.locator('[name=email]')).toHaveValue('linh@example.com')
  await page.locator('[type=submit]').click()
  await expect(page.getByRole('alert').first()).toContainText('認証コードを入力してください')

  const code = await requestCode(page)
  await page.locator('[name=code]').fill(code === '000000' ? '111111' : '000000')
  await page.locator('[name=password]').fill('neues-wort')
  await page.locator('[name=confirmPassword]').fill('neues-wort')
  await page.locator('[type=submit]').click()
  await confirm(page).click()
  await expect(toast(page)).toContainText('認証コードが違います')
  await expect(page.locator('[name=password]')).toHaveValue('neues-wort')
  await page.reload()
  await expect(page.getByTestId('send-code')).toBeDisabled()

  await page.locator('[name=code]').fill(` ${code.slice(0, 3)} ${code.slice(3)}`)
  await expect(page.locator('[name=code]')).toHaveValue(code)
  await page.locator('[name=password]').fill('neues-wort')
  await page.locator('[name=confirmPassword]').fill('neues-wort')
  await page.locator('[type=submit]').click()
  await confirm(page).click()
  await expect(page).toHaveURL(/#\/pages\/user\/auth\/auth$/)
  await signInWithPassword(page, 'linh', 'neues-wort')
  await expect(page).toHaveURL(/#\/pages\/index$/)
})

test('a deleted account is gone here and can not sign in again; the others stay', async ({ page }) => {
  await signIn(page, SECURITY, 'minjun')
  await signIn(page, SECURITY)
  await page.getByTestId('delete').click()
  await page.locator('[name=code]').fill(await requestCode(page))
  await page.locator('[type=submit]').click()
  await confirm(page).click()
  await expect(page).toHaveURL(/#\/pages\/user\/auth\/auth$/)
  await expect(toast(page)).toContainText('削除しました')
  expect(await storedUser(page)).toBeNull()

  await signInWithPassword(page, 'linh', 'kobanest1')
  await expect(toast(page)).toContainText('違います')
  await signInWithPassword(page, 'minjun', 'kobanest1')
  await expect(page).toHaveURL(/#\/pages\/index$/)
  await settings(page, 'accountSwitch')
  await expect(page.getByTestId('account')).toHaveCount(1)
})

test('signing out ends the session, and the next sign-in still wants pushes', async ({ page }) => {
  await signIn(page, SECURITY)
  await expect(page.getByTestId('google')).toContainText('連携済み')
  const telling = page.waitForRequest((request) => request.url().endsWith('/kobanest/user/logout'))
  const { token } = await storedUser(page)
  await page.getByTestId('sign-out').click()
  await confirm(page).click()
  expect((await telling).headers().token).toBe(token)
  await expect(page).toHaveURL(/#\/pages\/user$/)
  expect(await page.evaluate(() => Object.keys(localStorage).filter((key) => /user$|bindings/.test(key)))).toEqual([])

  await signInWithPassword(page, 'minjun', 'kobanest1')
  await expect(page).toHaveURL(/#\/pages\/index$/)
  expect(await storedUser(page)).toMatchObject({ nickname: '김민준', pushs: true, managed_categories: [] })
  await settings(page, 'security')
  await expect(page.getByTestId('google')).toContainText('未連携')
})

test('what was begun waits for its user after signing out, but for what was typed into a form', async ({ page }) => {
  const value = (name: string) => topPage(page).locator(`[name=${name}]`)
  async function found(): Promise<unknown[]> {
    await open(page, COMPOSE)
    await expect(value('title')).toBeVisible()
    const title = await value('title').inputValue()
    await open(page, SEARCH)
    await expect(topPage(page, SEARCH)).toContainText('人気')
    const words = await topPage(page).getByText('うさぎ').count()
    await open(page, CALCULATOR)
    await expect(topPage(page).getByTestId('total')).toBeVisible()
    return [title, words, await value('age').count()]
  }
  async function signOut(): Promise<void> {
    await open(page, SECURITY)
    await page.getByTestId('sign-out').click()
    await confirm(page).click()
    await expect(topPage(page, '/pages/user')).toBeVisible()
  }

  await signIn(page, COMPOSE)
  await value('title').fill('どこへ行く？')
  await open(page, SEARCH)
  await topPage(page).getByRole('searchbox').fill('うさぎ')
  await topPage(page).getByRole('searchbox').press('Enter')
  await open(page, CALCULATOR)
  await page.getByTestId('technical').click()
  await value('age').fill('34')
  await expect(page.getByTestId('privacy')).toContainText('保存しました')
  const otherTab = await page.context().newPage()
  await otherTab.goto('/#/pages/user/address/addressManage')
  await topPage(otherTab).locator('[name=name]').fill('グエン')
  const typed = () => otherTab.evaluate(() => JSON.stringify(sessionStorage))
  await expect.poll(typed).toContain('グエン')

  await signOut()
  await expect.poll(typed).not.toContain('グエン')
  await signInWithPassword(page, 'minjun', 'kobanest1')
  await expect(page).toHaveURL(/#\/pages\/index$/)
  expect(await found()).toEqual(['', 0, 0])
  await signOut()
  await signInWithPassword(page, 'linh', 'kobanest1')
  await expect(page).toHaveURL(/#\/pages\/index$/)
  expect(await found()).toEqual(['どこへ行く？', 1, 1])
})

test('another tab follows its user from account to account, and through the sign-in page', async ({
  page,
  context,
}) => {
  const ORDERS = '/pages/user/order/order'
  await signIn(page, SECURITY, 'minjun')
  await signIn(page, '/pages/user/setting/accountSwitch')
  const otherTab = await context.newPage()
  await otherTab.goto(`/#${ORDERS}`)
  await expect(topPage(otherTab, ORDERS)).toContainText(/\S/)

  const loadFor = async (change: Promise<void>) => {
    const request = otherTab.waitForRequest(/getMixedOrderList/)
    await change
    return (await request).headers().token === (await storedUser(otherTab)).token
  }
  expect(await loadFor(account(page, '김민준').click())).toBe(true)
  await expect(topPage(otherTab, ORDERS)).toBeVisible()
  await settings(page, 'security')
  await page.getByTestId('sign-out').click()
  await confirm(page).click()
  await expect(topPage(otherTab, '/pages/user/auth/auth')).toBeVisible()
  expect(await loadFor(signInWithPassword(page, 'linh', 'kobanest1'))).toBe(true)
  await expect(topPage(otherTab, ORDERS)).toBeVisible()
})

test('the deletion page starts anew when another tab signs somebody else in', async ({ page, context }) => {
  await signIn(page, '/pages/user/setting/deleteAccount')
  await page.locator('[name=code]').fill('123456')
  await page.locator('[type=submit]').click()
  await expect(dialog(page)).toBeVisible()

  const otherTab = await context.newPage()
  await signIn(otherTab, SECURITY, 'minjun')
  await expect(page.locator('[name=email]')).toHaveValue(/^minjun@/)
  await expect(page.locator('[name=code]')).toHaveValue('')
  await expect(dialog(page)).toBeHidden()

  await otherTab.getByTestId('sign-out').click()
  await confirm(otherTab).click()
  await expect(topPage(page, '/pages/user/auth/auth')).toBeVisible()
})

test('the page for an invite code names a daily limit only where there is one', async ({ page }) => {
  await signIn(page, '/pages/user/auth/perfect', 'yuki')
  await expect(topPage(page)).toContainText('友だちは+100/200/300ポイントを獲得します')
})

test('a gated page sends no request for a guest', async ({ page }) => {
  const requests = requestsTo(page, /./)
  await page.goto('/#/pages/user/auth/perfect')
  await expect(topPage(page, '/pages/user/auth/auth').getByTestId('account')).toBeVisible()
  expect(requests.filter((url) => url.includes('inviteStatus'))).toEqual([])
  await expect(toast(page)).toHaveText('')
})
