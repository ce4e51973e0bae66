/*
 * Takes the gift page through its outcomes: a newcomer who registers on the way, a link inside a
 * post, a key typed by hand, a key carried by the link, and codes that give a reason instead of a
 * claim button. Addresses are built from a code and, where wanted, a key. The results are read
 * from the page, from the stored user's score and from the requests sent. A refusal or a lost call
 * has to be arranged before the tap or page that meets it. The last test turns to the activity
 * list and its answers.
 */
import { expect, open, requestCode, signIn, storedUser, test, toast, topPage } from './app'
import { loseNextCall } from './standIn'

test.use({ tolerated: /ERR_FAILED|status of 429/ })

/**
 * The code is written four times over, so an eight-character one such as a1b2c3d4 gives 32
 * characters, while "broken" gives 24.
 */
const gift = (code = 'a1b2c3d4') => `/pages/activity/points-gift?code=${code.repeat(4)}`
const withKey = `${gift()}&key=WELCOME-1000`

test.describe('on a new phone', () => {
  test.use({ storageState: undefined })

  test('a gift claims itself for somebody who has to register first', async ({ page }) => {
    await page.goto(`/#${withKey}&open_app=1`)
    await page.getByRole('button', { name: 'ログインして1,000ポイントを受け取る' }).click()
    await page.getByTestId('email').click()
    await page.locator('[name=email]').fill('friend@example.com')
    // The mail address has to be filled in first: requestCode runs while the argument is worked
    // out, before anything is typed into this field.
    await page.locator('[name=code]').fill(await requestCode(page))
    await page.locator('[name=code]').press('Enter')
    await page.getByRole('button', { name: '入力せずにホームへ' }).click()
    await expect(topPage(page).getByTestId('gift-title')).toHaveText('1,000ポイントを受け取りました！')
    expect(await storedUser(page)).toMatchObject({ score: 1000 })
    await page.getByRole('button', { name: 'ポイントを確認' }).click()
    await expect(topPage(page)).toContainText('+1,000')
    await open(page, withKey)
    await expect(topPage(page).getByTestId('gift-title')).toHaveText('この特典は受け取り済みです')
  })
})

test('the link in a post opens the gift', async ({ page }) => {
  await signIn(page, '/pages/forum/v2/postDetails?id=540')
  await topPage(page).getByTestId('post-link').click()
  await expect(page.getByTestId('gift-title')).toHaveText('1,000ポイントを受け取りました！')
})

test('a typed key: malformed, wrong, lost on the way, and right', async ({ page }) => {
  const calls: string[] = []
  // Requests to other addresses add an empty string, which filter(Boolean) drops before the
  // comparison.
  page.on('request', (request) => calls.push(/points_gift\/(preview|claim)/.exec(request.url())?.[1] ?? ''))
  await signIn(page, gift())
  const [key, claim, error] = [
    page.locator('[name=giftKey]'),
    page.getByTestId('claim'),
    page.getByTestId('gift-error'),
  ]
  await key.fill('a b')
  await claim.click()
  await expect(error).toContainText('有効なコード')
  await key.fill('WRONG')
  await key.press('Enter')
  await expect(error).toContainText('コードが正しくありません')
  await expect(key).toHaveValue('WRONG')
  await key.fill('WELC')
  await page.reload()
  await expect(key).toBeEnabled()
  await expect(key).toHaveValue('WELC')
  // Spaces around a key do no harm, while the one inside "a b" was refused above.
  await key.fill(' WELCOME-1000 ')
  await loseNextCall(page, '/points_gift/preview')
  await claim.click()
  await expect(error).toContainText('接続できません')
  await claim.dblclick()
  await expect.poll(() => storedUser(page)).toMatchObject({ score: 2280 })
  // "a b" sends nothing. WRONG, the lost try and the double tap send one preview each, and a
  // single claim follows, so the second tap of the pair starts nothing.
  expect(calls.filter(Boolean)).toEqual(['preview', 'preview', 'preview', 'claim'])
  await page.reload()
  await expect(page.getByTestId('gift-title')).toHaveText('この特典は受け取り済みです')
})

test('each link claims its own key, also above the page of another', async ({ page }) => {
  await signIn(page, `${gift()}&key=WRONG`)
  await expect(page.locator('[name=giftKey]')).toHaveValue('WRONG')
  await open(page, withKey)
  // Two gift pages now lie on each other, so the title is looked for in the top one.
  await expect(topPage(page).getByTestId('gift-title')).toHaveText('1,000ポイントを受け取りました！')
})

test.describe('in Korean', () => {
  test.use({ locale: 'ko-KR' })

  test('a wrong key in the link that starts the app is told without any Chinese', async ({ page }) => {
    await page.goto(`/#${gift()}&key=WRONG`)
    await expect(toast(page)).toContainText('코드가 올바르지 않습니다')
    await expect(page.locator('[name=giftKey]')).toHaveValue('WRONG')
    await expect(topPage(page)).not.toContainText(/\p{Script=Han}/u)
  })
})

test('a gift that can not be claimed says why', async ({ page }) => {
  const titles = { b2c3d4e5: '一時休止中', c3d4e5f6: '終了しました', d4e5f6a7: 'すべて配布', broken: 'リンクが無効' }
  for (const [code, title] of Object.entries(titles)) {
    // The differing query makes each address a new document. With a change in the hash alone, the
    // browser would stay in the page it has.
    await page.goto(`/?${code}#${gift(code)}`)
    await expect(page.getByTestId('gift-title')).toContainText(title)
    await expect(page.getByTestId('claim')).toHaveCount(0)
  }
  await page.getByRole('button', { name: '戻る' }).click()
  await expect(topPage(page, '/pages/index')).toBeVisible()
})

test('the activity list tells a refusal, and has its own entry without a connection', async ({ page }) => {
  await signIn(page, '/pages/user')
  // The refusal is in the body: the HTTP status is 200, and code 0 with its msg is what the list
  // has to show.
  await page.route('**/common/adverts', (route) => route.fulfill({ json: { code: 0, msg: '点検中です' } }))
  await open(page, '/pages/user/activity/index')
  await expect(topPage(page).getByRole('alert')).toContainText('点検中です')
  await loseNextCall(page, '/common/adverts')
  await topPage(page).getByRole('alert').getByRole('button').click()
  // Given an array, toHaveText also checks the number of entries, so this one must stand alone.
  await expect(topPage(page).getByTestId('activity')).toHaveText(['月間プロモーション大使'])
})
