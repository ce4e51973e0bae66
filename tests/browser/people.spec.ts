import type { Page } from '@playwright/test'
import { expect, open, signIn, test, toast, topPage } from './app'
import { agree } from './controls'
import { dev, misbehave } from './standIn'

const refused = { answer: { status: 200, body: { code: 0, msg: 'ただいま混み合っています' } } }
const refuseOnce = (page: Page, path: string) => dev(page, '/dev/fault', { path, ...refused })

test('search finds posts and people; a failed page can be tried again', async ({ page }) => {
  await page.goto('/#/pages/forum/v2/search')
  const top = topPage(page, '/pages/forum/v2/search')
  const field = top.getByRole('searchbox')
  await expect(field).toBeFocused()
  await field.fill('  ')
  await field.press('Enter')
  await expect(toast(page)).toContainText('検索キーワードを入力してください')

  await refuseOnce(page, '/bbs/search/posts')
  await field.fill(' 部屋 ')
  await top.getByRole('button', { name: '検索', exact: true }).click()
  await expect(field).toHaveValue('部屋')
  await expect(top.getByText('ただいま混み合っています')).toBeVisible()
  await top.getByRole('button', { name: '再読み込み' }).click()
  await expect(top.getByRole('article').first()).toContainText('部屋探しで最初に聞かれる5つのこと')
  await expect(top.getByRole('button', { name: '投稿 4' })).toBeVisible()

  // Pages follow until the end; one that fails on the way waits for the reader.
  await field.fill('エリア')
  await field.press('Enter')
  const cards = top.getByRole('article')
  await expect(cards.first()).toBeVisible()
  await refuseOnce(page, '/bbs/search/posts')
  const end = () => top.locator('.page').evaluate((page) => page.scrollTo(0, page.scrollHeight))
  await expect(async () => {
    await end()
    await expect(top.getByRole('button', { name: /タップで再試行/ })).toBeVisible({ timeout: 500 })
  }).toPass()
  const before = await cards.count()
  await top.getByRole('button', { name: /タップで再試行/ }).click()
  await expect.poll(() => cards.count()).toBeGreaterThan(before)

  await top.getByRole('button', { name: '消去' }).click()
  await expect(cards).toHaveCount(0)
  await field.fill('rajesh')
  await field.press('Enter')
  await top.getByRole('button', { name: 'ユーザー 1' }).click()
  await top.getByRole('button', { name: /Rajesh Thapa/ }).click()
  await expect(topPage(page, '/pages/forum/v2/homepage').getByRole('heading', { name: 'Rajesh Thapa' })).toBeVisible()
})

test('a homepage of somebody else: tabs, follow, block', async ({ page }) => {
  const address = '/pages/forum/v2/homepage?user_id=1048303&tab=likes'
  await page.goto(`/#${address}`)
  const top = topPage(page, '/pages/forum/v2/homepage')
  // Only its owner sees what was liked.
  await expect(top.getByRole('button', { name: '投稿', exact: true })).toHaveAttribute('aria-pressed', 'true')
  await expect(top.getByRole('button', { name: 'お気に入り' })).toHaveCount(0)
  await top.getByRole('button', { name: 'フォロー', exact: true }).click()
  await expect(page).toHaveURL(/user\/auth\/auth/)

  await signIn(page)
  await open(page, address)
  const fans = top.getByText(/^\d+フォロワー$/)
  await expect(fans).toBeVisible()
  const before = Number.parseInt(await fans.innerText(), 10)
  const follow = top.getByRole('button', { name: 'フォロー', exact: true })
  const followed = top.getByRole('button', { name: 'フォロー中' })
  await follow.click()
  await expect(toast(page)).toContainText('フォローしました')
  await expect(fans).toHaveText(`${before + 1}フォロワー`)
  await followed.click()
  await agree(page, '解除する')
  await expect(fans).toHaveText(`${before}フォロワー`)
  await expect(follow).toBeVisible()

  await top.getByRole('button', { name: 'コメント', exact: true }).click()
  await top.getByRole('article').first().click()
  await expect(page).toHaveURL(/postDetails\?id=\d+&commentId=\d+/)
  await page.goBack()
  await top.getByRole('button', { name: 'バッジを見る' }).click()
  await expect(top.getByText('フォーラムでの活動')).toBeVisible()

  await top.getByRole('button', { name: 'ユーザーをブロック' }).click()
  await agree(page, 'ユーザーをブロック')
  await expect(topPage(page, '/debug')).toBeVisible()
  await open(page, address)
  await top.getByRole('button', { name: 'ブロック解除' }).click()
  await agree(page, 'ブロック解除')
  await expect(follow).toBeVisible()
})

test('posts of a user who gets blocked leave the list below', async ({ page }) => {
  await signIn(page)
  await open(page, '/pages/forum/v2/postList?category_id=2')
  const list = topPage(page, '/pages/forum/v2/postList')
  const author = list.getByRole('button', { name: /はるか/ })
  await author.first().click()
  await topPage(page).getByRole('button', { name: 'ユーザーをブロック' }).click()
  await agree(page, 'ユーザーをブロック')
  await expect(list.getByRole('article').first()).toBeVisible()
  await expect(author).toHaveCount(0)
})

test('one’s own homepage: four lists; when the session ends, a guest looks at it', async ({ page }) => {
  await signIn(page)
  await misbehave(page, { path: '/bbs/post/list', ...refused })
  await open(page, '/pages/forum/v2/homepage')
  const top = topPage(page, '/pages/forum/v2/homepage')
  await expect(top.getByRole('button', { name: 'プロフィールを編集' })).toBeVisible()
  await expect(top.getByText('ただいま混み合っています')).toBeVisible()
  await dev(page, '/dev/behave')
  await top.getByRole('button', { name: '再読み込み' }).click()
  const cards = top.getByRole('article')
  await expect(cards.filter({ hasText: '公開中の投稿' }).first()).toBeVisible()
  for (const [tab, note] of [
    ['コメント', '投稿を見る'],
    ['いいね済み', 'いいね済みの投稿'],
    ['お気に入り', '保存した投稿'],
  ]) {
    await top.getByRole('button', { name: tab, exact: true }).click()
    await expect(cards.filter({ hasText: note }).first()).toBeVisible()
  }

  await dev(page, '/dev/endSessions', { refresh: true })
  await top.getByRole('button', { name: 'コメント', exact: true }).click()
  await top.getByRole('button', { name: 'お気に入り', exact: true }).click()
  await expect(page).toHaveURL(/user\/auth\/auth/)
  await page.goBack()
  await expect(top.getByRole('button', { name: 'フォロー', exact: true })).toBeVisible()
  await expect(top.getByRole('button', { name: 'お気に入り', exact: true })).toHaveCount(0)
})

test('a guest who asks for their own homepage can leave the sign-in page again', async ({ page }) => {
  await page.goto('/#/pages/forum/v2/home')
  await open(page, '/pages/forum/v2/homepage')
  await topPage(page, '/pages/forum/v2/homepage').getByRole('button', { name: '再読み込み' }).click()
  await expect(topPage(page, '/pages/user/auth/auth')).toBeVisible()
  await page.goBack()
  await expect(topPage(page, '/pages/forum/v2/homepage')).toBeVisible()
  await page.goBack()
  await expect(topPage(page, '/pages/forum/v2/home')).toBeVisible()
})

test('the region picker stores the choice for all later calls, and works without the server', async ({ page }) => {
  await page.goto('/#/debug')
  const choose = page.getByTestId('region').getByRole('button', { name: 'Choose' })
  await choose.click()
  const sheet = page.getByRole('dialog')
  await sheet.getByRole('button', { name: /関門・北九州エリア.*福岡県・/ }).click()
  await expect(sheet).toHaveCount(0)
  await expect(page.getByTestId('region')).toContainText('19561')

  await misbehave(page, { path: '/bbs/common/area', ...refused })
  const call = page.waitForRequest(/areaByCoord/)
  await choose.click()
  expect(await (await call).headerValue('X-Region-Id')).toBe('19561')
  await expect(sheet.getByRole('button', { name: /関門・北九州/ })).toHaveAttribute('aria-pressed', 'true')
  await expect(sheet.getByRole('button', { name: /南西 沖縄・鹿児島・熊本/ })).toBeVisible()
})
