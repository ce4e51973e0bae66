import type { Page } from '@playwright/test'
import { expect, open, signIn, test, toast, topPage } from './app'
import { agree, choose } from './controls'
import { addMedia, photo, video } from './files'
import { bodiesTo } from './requests'
import { loseNextCall } from './standIn'

const OLDER = '/pages/forum/release'
const CURRENT = '/pages/forum/v2/release'
const field = (page: Page, name: string) => topPage(page).locator(`[name=${name}]`)
const storedDraft = (page: Page) => page.evaluate(() => localStorage.getItem('kobanest:forum_release_draft'))

async function pickIn(page: Page, label: string, ...rows: string[]): Promise<void> {
  await topPage(page).getByRole('button', { name: label, exact: true }).click()
  for (const row of rows)
    await page.getByRole('dialog').locator('button, label').filter({ hasText: row }).last().click()
  await expect(page.getByRole('dialog')).toHaveCount(0)
}

async function leaveKeeping(page: Page): Promise<void> {
  await topPage(page).getByTestId('cancel').click()
  await agree(page)
  await expect(topPage(page, '/debug')).toBeVisible()
}

test.use({ tolerated: /ERR_FAILED/ })

test('a poll of the current page stays whole until the user changes or discards it', async ({ page }) => {
  await signIn(page)
  await open(page, CURRENT)
  await field(page, 'title').fill('どこへ行く？')
  await pickIn(page, '投稿の種類', '投票', '決定')
  await leaveKeeping(page)
  const poll = await storedDraft(page)
  expect(poll).toContain('"postTypeValue":"poll"')

  await open(page, OLDER)
  await expect(field(page, 'title')).toHaveValue('どこへ行く？')
  await expect(topPage(page)).toContainText('生活シェア')
  await leaveKeeping(page)
  await open(page, `${OLDER}?channel=cars&intent_code=sell`)
  await expect(page).toHaveURL(/v2\/release\?channel=cars&intent_code=sell/)
  await expect(field(page, 'title')).toBeVisible()
  await page.goBack()
  await expect(topPage(page, '/debug')).toBeVisible()
  expect(await storedDraft(page)).toBe(poll)

  await open(page, OLDER)
  await topPage(page, OLDER).getByTestId('cancel').click()
  await choose(page, '保存しない')
  await expect.poll(() => storedDraft(page)).toBeNull()
})

test('an activity with photos and a video is there on the current page, and is published from the older', async ({
  page,
}) => {
  test.slow()
  await signIn(page)
  await open(page, OLDER)
  const submit = topPage(page, OLDER).getByTestId('submit')
  await pickIn(page, '掲示板', '同郷会')
  await pickIn(page, '投稿の種類', 'イベント', '決定')
  for (const [name, value, complaint] of [
    ['title', ' 花見 ', 'タイトル'],
    ['peopleCount', '12', '定員'],
    ['question0', 'お名前', '質問'],
  ]) {
    await submit.click()
    await expect(topPage(page, OLDER).getByRole('alert')).toContainText(complaint)
    await field(page, name).fill(value)
  }
  await addMedia(page, '写真', [photo(), photo()])
  await expect(topPage(page).getByTestId('photo-tile')).toHaveCount(2)
  await addMedia(page, '動画', [video()])
  await expect(page.getByTestId('video-tile')).toContainText(/送信済み|準備完了/)
  await pickIn(page, '地域', '東京都コア', '千葉県', '決定')
  await leaveKeeping(page)

  await open(page, OLDER)
  await expect(topPage(page, OLDER)).toContainText('同郷会')
  await leaveKeeping(page)
  await open(page, CURRENT)
  await expect(field(page, 'question0')).toHaveValue('お名前')
  await expect(topPage(page).getByTestId('media-count')).toHaveText('3/30')
  await leaveKeeping(page)

  await open(page, `${OLDER}?category_id=4`)
  await expect(topPage(page, OLDER)).toContainText('同郷会')
  await field(page, 'tags').fill('桜')
  await loseNextCall(page, '/bbs/post/submit')
  await submit.click()
  await expect(toast(page)).toContainText('通信エラー')
  const sent = bodiesTo(page, '/bbs/post/submit')
  await submit.evaluate((button: HTMLElement) => [button.click(), button.click()])
  await agree(page, 'もう一度投稿')
  await expect(topPage(page, '/pages/forum/postDetails').getByTestId('question')).toContainText('お名前')
  expect(sent).toEqual([
    {
      title: '花見',
      post_type: 'activity',
      limit_count: 12,
      questions: ['お名前'],
      content: '',
      area_id: expect.stringMatching(/^\d+$/),
      category_id: 4,
      location_name: '東京都コアエリア · 千葉県',
      latitude: '',
      longitude: '',
      goods_id: '',
      groups_goods_id: '',
      media: [1, 2, 3].map((sort) => expect.objectContaining({ sort })),
      tags: ['桜'],
      publish_user_language: 'ja',
    },
  ])
  expect(await storedDraft(page)).toBeNull()
})
