/*
 * Signs in and links accounts through Google, X and Apple, against pretend provider pages whose
 * links stand for the user's choice. A round goes from the provider's button to its page, and back
 * to the app with an answer that is exchanged at one common address. The tests break that round at
 * different points and check the message, the user stored and the page reached. Later steps rely
 * on a failed round ending where the provider's button can be tapped again.
 */
import type { Page } from '@playwright/test'
import { expect, open, signIn, storedUser, test, toast } from './app'
import { ownBrowser } from './phone'
import { requestsTo } from './requests'
import { dev, loseNextCall } from './standIn'

test.use({ ...ownBrowser, tolerated: /ERR_FAILED|Not allowed to launch/ })

const wanted = '/pages/forum/v2/postList?category_id=3'
/**
 * The wanted address has a query of its own, so it is encoded to stay one parameter.
 */
const signInPage = `/#/pages/user/auth/auth?url=${encodeURIComponent(wanted)}`

/** From the provider's button to its own page, and what the user says there. */
async function answer(page: Page, provider: string, words: string): Promise<void> {
  await page.getByTestId(provider).click()
  await page.getByRole('link', { name: words }).click()
}

// The person chosen decides the way on. Linh goes straight to the wanted page, Dương is stored
// with isLogin false and must link an email first, and Aarav is signed in but has a profile page
// to pass.
for (const [provider, person, nickname, isLogin, next] of [
  ['google', 'Linh', 'Linh', true, wanted],
  ['x', 'Dương', 'Thùy Dương', false, '/pages/user/auth/linkEmail'],
  ['apple', 'Aarav', 'Aarav Shrestha', true, '/pages/user/auth/perfect'],
] as const)
  test(`${provider} signs in and leads on to ${next}`, async ({ page }) => {
    // The wanted page is opened first and sign-in above it without a url parameter, so the way on
    // has to come from the page beneath.
    await page.goto(`/#${wanted}`)
    await open(page, '/pages/user/auth/auth')
    await answer(page, provider, person)
    await expect(page).toHaveURL(`/#${next}`)
    expect(await storedUser(page)).toMatchObject({ nickname, isLogin })
  })

test('a no, a locked account and a lost connection are told, and the next try finds its way', async ({ page }) => {
  await page.goto(signInPage)
  for (const [provider, name] of [
    ['google', 'Google'],
    ['x', 'X'],
    ['apple', 'Apple'],
  ] as const) {
    await answer(page, provider, 'Cancel')
    await expect(toast(page)).toContainText(`${name}でのログインをキャンセルしました`)
  }
  await answer(page, 'apple', 'Marco')
  await expect(toast(page)).toContainText('ロックされています')

  // The star lets the pattern match with a query too. This call comes before the provider's page,
  // so a tap is enough here. The one lost below is the exchange after it, which needs a whole
  // round.
  await loseNextCall(page, '/kobanest/oauth/xAuthUrl*')
  await page.getByTestId('x').click()
  await expect(toast(page)).toContainText('通信エラー')
  await loseNextCall(page, '/kobanest/user/third')
  await answer(page, 'google', 'Linh')
  await expect(toast(page)).toContainText('通信エラー')

  // Six tries have failed by now: three cancelled, one locked and two lost. The wanted page must
  // still be known.
  await answer(page, 'google', 'Linh')
  await expect(page).toHaveURL(`/#${wanted}`)
})

test('an answer that nobody here has asked for signs nobody in', async ({ page }) => {
  const exchanges = requestsTo(page, '/kobanest/user/third')
  await page.goto('/#/pages/user/auth/auth')
  await page.getByTestId('google').click()
  // A sign-in is begun and left waiting, so the app has one open when an answer with a state of
  // another origin arrives.
  await page.getByRole('link', { name: 'Linh' }).waitFor()
  const foreign = 'lanternbrookia://google-auth/callback?code=c&state=app_webview.0123'
  // The home page would announce something of its own.
  await page.goto(`/?launch=${encodeURIComponent(foreign)}#/pages/user`)
  await expect(toast(page)).toContainText('ログインを確認できませんでした')
  // The message shows that the app has decided, so an empty list now means that the code was not
  // sent on.
  expect(exchanges).toEqual([])
})

async function openSecurityPage(page: Page): Promise<void> {
  await signIn(page, '/pages/user/setting/security')
  await expect(page.getByTestId('google')).toContainText('連携済み')
}

test('the security page links an account, and says why it can not', async ({ page }) => {
  await openSecurityPage(page)
  await page.getByTestId('google').click()
  await expect(toast(page)).toContainText('Googleは連携済みです')
  await answer(page, 'x', 'Dương')
  await expect(toast(page)).toContainText('別のユーザーと連携済みです')
  await answer(page, 'x', 'Cancel')
  await expect(toast(page)).toContainText('Xとの連携をキャンセルしました')
  await loseNextCall(page, '/kobanest/user/third')
  await answer(page, 'x', 'Linh')
  await expect(toast(page)).toContainText('通信エラー')
  await expect(page.getByTestId('x')).toContainText('未連携')

  // The HTTP status is a success, but the body refuses without giving a reason, so the app has to
  // use words of its own. The fault holds for one call, as the next round succeeds.
  await dev(page, '/dev/fault', { path: '/kobanest/user/third', answer: { status: 200, body: { code: 0, status: 0 } } })
  await answer(page, 'x', 'Linh')
  await expect(toast(page)).toContainText('Xと連携できませんでした')

  await answer(page, 'x', 'Linh')
  await expect(toast(page)).toContainText('アカウントを連携しました')
  await expect(page.getByTestId('x')).toContainText('連携済み')
  await expect(page).toHaveURL('/#/pages/user/setting/security')
})

test('a linking that one user has begun does not end at another', async ({ page, context }) => {
  await openSecurityPage(page)
  await page.getByTestId('apple').click()
  const choice = page.getByRole('link', { name: 'Linh' })
  // The first tab waits at the provider while the second, which shares its storage, changes the
  // user.
  await choice.waitFor()
  const other = await context.newPage()
  await other.goto('/#/debug')
  await other.getByTestId('sign-out').click()
  await other.getByTestId('sign-in-1048273').click()
  // The change must be complete before the first tab goes on, or the answer could still meet the
  // user who began.
  await expect(other.getByTestId('user')).toHaveText('佐々木 まゆ')

  await choice.click()
  await expect(toast(page)).toContainText('Appleと連携できませんでした')
  await expect(page.getByTestId('apple')).toContainText('未連携')
})

test("the callback pages hand a phone's answer to the app, and show a provider's words as text", async ({ page }) => {
  // What opens the phone's app leads nowhere in a browser, so the page never counts as loaded.
  const open = (address: string) => page.goto(`/static/pages/user/${address}`, { waitUntil: 'commit' })
  const back = page.getByRole('link', { name: 'App に戻る' })
  await open('auth.html?code=a%2Fb&state=app_webview.12')
  // The slash in the code stays encoded as %2F on its way into the app's address.
  await expect(back).toHaveAttribute('href', 'lanternbrookia://google-auth/callback?code=a%2Fb&state=app_webview.12')
  await open('twitter-auth.html#state=s&code=c+d')
  // This answer comes in the hash. The plus is read as a space and written as %20, and the state
  // is not passed on.
  await expect(back).toHaveAttribute('href', 'lanternbrookia://twitter-auth/callback?code=c%20d')
  await open('apple-auth.html')
  await expect(back).toHaveAttribute('href', 'lanternbrookia://apple-auth/callback?error=missing_auth_data')
  // The code ends in a broken percent sequence, which must not stop the message. The error holds
  // markup, and had it become an element, its text could not be read below.
  await open('auth.html?error=%3Cimg%20src%3Dx%3E&code=%E0%A4%A')
  await expect(page.locator('#err')).toHaveText('認証に失敗しました：<img src=x>')
  await expect(back).toBeHidden()
})
