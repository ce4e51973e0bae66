import { expect, open, signIn, test, toast, topPage } from './app'
import { choose } from './controls'
import { postAddress, postPage } from './postPage'
import { bodiesTo } from './requests'
import { dev } from './standIn'

test('links in a post open the older routes, and back returns to the post', async ({ page }) => {
  test.slow()
  await page.goto(`/#${postAddress(801)}`)
  for (const [link, lands = link] of [
    ['forum/follow?user_id=1048271'],
    ['forum/Introduction?category_id=10'],
    ['forum/postDetails?id=501'],
    ['forum/homepage?user_id=1048303'],
    ['forum/postSearch?q=VISA'],
    ['forum/forum', 'forum/v2/postList'],
    ['forum/postList?category_id=1', 'forum/v2/postList?category_id=1'],
    ['article/list'],
  ]) {
    await postPage(page).getByText(`/pages/${link}`).click()
    await expect(topPage(page, `/pages/${lands.split('?')[0]}`)).toContainText(/\S/)
    await expect(page).toHaveURL(`/#/pages/${lands}`)
    await page.goBack()
  }
  await expect(postPage(page)).toBeVisible()
})

test('the older list hands on six keys, each encoded once', async ({ page }) => {
  await page.goto('/#/pages/forum/postList?tag=a%20%25&id=3&user_id=&area_id=0&category_id=1')
  await expect(page).toHaveURL('/#/pages/forum/v2/postList?category_id=1&area_id=0&tag=a%20%25')
})

test('the older search marks what the box holds, and tells a failure from nothing found', async ({ page }) => {
  await page.goto('/#/pages/forum/postSearch?keyword=a.b')
  const top = topPage(page, '/pages/forum/postSearch')
  const field = top.getByRole('searchbox')
  await expect(top.locator('mark')).toHaveText(['a.b'])
  await field.fill('visa')
  await expect(top.locator('mark')).toHaveText(['VISA', 'Visa', 'VISA'])

  await top.getByRole('button', { name: '消去' }).click()
  await dev(page, '/dev/fault', {
    path: '/bbs/common/search',
    answer: { status: 200, body: { code: 0, msg: '混雑中' } },
  })
  await top.getByRole('button', { name: 'VISA' }).click()
  await expect(top.getByRole('alert')).toContainText('混雑中')
  await top.getByRole('button', { name: '再読み込み' }).click()
  await top.getByTestId('result').first().click()
  await expect(topPage(page, '/pages/forum/postDetails')).toBeVisible()
})

test('the older homepage: both tabs, follow, block', async ({ page }) => {
  await signIn(page, postAddress(801))
  await postPage(page).getByText('/pages/forum/homepage').click()
  const top = topPage(page, '/pages/forum/homepage')
  await expect(top.getByRole('article').first()).toContainText('Rajesh Thapa')
  const liked = page.waitForRequest(/user_id=1048303&include_pending_own=0&is_my_like=1/)
  await top.getByRole('button', { name: 'いいね済み' }).click()
  await liked
  await top.getByRole('article').first().locator('header').click()
  await expect(topPage(page, '/pages/forum/postDetails')).toBeVisible()
  await page.goBack()

  const sent = bodiesTo(page, '/setFindUser')
  await top.getByRole('button', { name: 'フォロー', exact: true }).click()
  await expect(top.getByRole('button', { name: 'フォロー中' })).toBeVisible()
  expect(sent).toEqual([{ id: '1048303', type: 'follow', follow: 1 }])
  await top.getByRole('button', { name: 'ユーザーをブロック' }).click()
  await choose(page, 'ユーザーをブロック')
  await expect(toast(page)).toContainText('ブロックしました')
  await expect(postPage(page)).toBeVisible()
})

test('one’s own older homepage is known by another number, too', async ({ page }) => {
  const user = { id: 1048271, nickname: 'Linh' }
  await page.route('**/find/user/userInfo', (route) => route.fulfill({ json: { code: 1, data: { user } } }))
  await signIn(page, '/pages/forum/homepage?user_id=7')
  await expect(topPage(page).getByRole('button', { name: 'プロフィールを編集' })).toBeVisible()
})

test('a page that forwards does so after the way back from one that has covered it, too', async ({ page }) => {
  await page.goto('/')
  await open(page, '/pages/forum/forum')
  await open(page, '/pages/user/setting/multilingual')
  await expect(topPage(page, '/pages/user/setting/multilingual')).toContainText('日本語')
  await page.goBack()
  await expect(topPage(page, '/pages/forum/v2/postList')).toBeVisible()
})
