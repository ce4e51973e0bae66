import type { Page } from '@playwright/test'
import { expect, open, signIn, test, toast, topPage } from './app'
import { choose } from './controls'
import { bodiesTo } from './requests'
import { callAs, dev, loseNextCall } from './standIn'

test.use({ tolerated: /ERR_FAILED/ })

const INTRO = '/pages/forum/Introduction'
const intro = (page: Page) => topPage(page, INTRO)
const button = (page: Page, name: string) => intro(page).getByRole('button', { name, exact: true })

test.describe(() => {
  test.use({ locale: 'en-US' })

  test('a reader has the text translated once, and writes to a moderator', async ({ page }) => {
    await signIn(page, `${INTRO}?category_id=10`)
    const asked = bodiesTo(page, '/bbs/common/translation')
    await expect(intro(page).getByTestId('board')).toContainText('Moderators 2')
    await expect(intro(page).getByTestId('board').getByRole('heading')).toHaveText(/^[ -~]+$/)
    await expect(button(page, 'Edit')).toHaveCount(0)
    await button(page, 'Translate').click()
    await expect(intro(page).getByTestId('intro')).toContainText('Translation')
    await button(page, 'Show original').click()
    await expect(intro(page).getByTestId('intro')).toHaveText(/^在留カード/)
    await button(page, 'Show translation').click()
    expect(asked).toEqual([{ type: 'category', id: 10, lang: 'en' }])
    await button(page, 'Chat').first().click()
    await expect(topPage(page, '/pages/notice/chat')).toBeVisible()
  })
})

test('a moderator manages her own board only; after a failure the switch is back', async ({ page }) => {
  await signIn(page, `${INTRO}?category_id=1`, 'mayu')
  const review = intro(page).getByRole('switch')
  await loseNextCall(page, '/bbs/Moderator/toggleCategoryPostAudit')
  await review.click()
  await expect(toast(page)).toContainText('投稿審査の設定に失敗しました')
  await expect(review).not.toBeChecked()
  await review.click()
  await expect(toast(page)).toContainText('投稿審査を有効にしました')
  const { data } = await callAs(page, 'hoa', '/bbs/post/submit', {
    post_type: 'post',
    category_id: 1,
    title: '質問',
    content: '教えてください',
  })
  expect(data).toMatchObject({ pending_audit: 1 })

  await dev(page, '/dev/fault', {
    path: '/bbs/common/category',
    answer: { status: 200, body: { code: 0, msg: '混雑中' } },
  })
  await open(page, `${INTRO}?category_id=5`)
  await expect(intro(page)).toContainText('混雑中')
  await button(page, '再読み込み').click()
  await expect(intro(page)).toContainText('モデレーターはまだいません')
  await expect(review).toHaveCount(0)
})

test('the administrator’s new text shows in the board’s channel', async ({ page }) => {
  await signIn(page, '/pages/discover/channel?channel=cars', 'admin')
  await page.getByTestId('manage').click()
  await button(page, '編集').click()
  const field = page.getByRole('dialog').getByRole('textbox')
  await expect(field).toBeFocused()
  await field.fill(' 車検の残りを書いてください。 ')
  await loseNextCall(page, '/bbs/admin/editCategoryIntro')
  await choose(page, '確定')
  await expect(toast(page)).toContainText('保存に失敗しました')
  await choose(page, '確定')
  await expect(intro(page).getByTestId('intro')).toHaveText('車検の残りを書いてください。')
  await expect(field).toHaveCount(0)
  await button(page, '戻る').click()
  await expect(topPage(page, '/pages/discover/channel')).toContainText('車検の残りを書いてください。')
})
