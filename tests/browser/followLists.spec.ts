import type { Page } from '@playwright/test'
import { expect, signIn, test, toast, topPage } from './app'
import { bodiesTo } from './requests'
import { loseNextCall } from './standIn'

test.use({ tolerated: /ERR_FAILED/ })

const lists = (page: Page) => topPage(page, '/pages/forum/follow')
const rows = (page: Page) => lists(page).getByTestId('person')

test('own lists: three pages, a search, a follow back, an unfollow', async ({ page }) => {
  await signIn(page, '/pages/user')
  await page.getByTestId('forumFollowers').click()
  await expect(async () => {
    await lists(page)
      .locator('.page')
      .evaluate((box) => box.scrollTo(0, box.scrollHeight))
    expect(await rows(page).count()).toBeGreaterThan(40)
  }).toPass()

  const field = lists(page).getByRole('searchbox')
  const searches: string[] = []
  page.on('request', (request) => searches.push(...(/(?<=keyword=)\w+/.exec(request.url()) ?? [])))
  await field.focus()
  // Letter by letter, but without the pauses that a busy machine makes between keys.
  await field.evaluate(() => [...'raj'].map((letter) => document.execCommand('insertText', false, letter)))
  await expect(rows(page)).toHaveText([/Rajesh Thapa/])
  expect(searches).toEqual(['raj'])

  const button = rows(page).getByTestId('follow')
  await loseNextCall(page, '/bbs/follow/toggle')
  await button.click()
  await expect(toast(page)).toContainText(/\S/)
  await expect(button).toHaveText('フォロー')
  const sent = bodiesTo(page, '/bbs/follow/toggle')
  await button.evaluate((element: HTMLElement) => [element.click(), element.click()])
  await expect(button).toHaveText('相互フォロー')
  expect(sent).toEqual([{ target_user_id: '1048303', follow: 1 }])

  await rows(page).getByText('Rajesh Thapa').click()
  await expect(topPage(page, '/pages/forum/v2/homepage')).toContainText('フォロー中')
  await page.goBack()
  await expect(field).toHaveValue('raj')

  await lists(page).getByRole('banner').getByRole('button', { name: 'フォロー', exact: true }).click()
  await button.click()
  await expect(lists(page)).toContainText('一致するユーザーはいません')
})

test('a guest reads somebody’s lists, and signs in to follow', async ({ page }) => {
  await page.goto('/#/pages/forum/follow?user_id=1048271&tab=following')
  await rows(page).getByTestId('follow').first().click()
  await expect(topPage(page, '/pages/user/auth/auth')).toBeVisible()
})
