// On the secret-talk board people write what nobody they know may read.

import type { Page } from '@playwright/test'
import { expect, open, signIn, test, toast, topPage } from './app'
import { agree, choose, dialog, on, sheet } from './controls'
import { bodiesTo } from './requests'
import { callAs } from './standIn'

const COMPOSE = '/pages/forum/v2/release'
const OLDER = '/pages/forum/release'
const SECRET_BOARD = 8
const field = (page: Page, name: string) => topPage(page).locator(`[name=${name}]`)
const submit = (page: Page) => on(page, 'submit').click()

async function writeSecret(page: Page, route = COMPOSE): Promise<void> {
  await signIn(page, `${route}?category_id=${SECRET_BOARD}`)
  await field(page, 'displayName').fill('通りすがり')
  await field(page, 'title').fill('だれにも言えない話')
}

async function pickBoard(page: Page, name: string): Promise<void> {
  await topPage(page).getByRole('button', { name: '掲示板', exact: true }).click()
  await sheet(page).getByRole('button', { name }).click()
  await expect(page.getByRole('dialog')).toHaveCount(0)
}

const ROADS: Record<string, (page: Page) => Promise<void>> = {
  'opened from another board': async (page) => {
    await writeSecret(page)
    await signIn(page, `${COMPOSE}?category_id=1`)
  },
  'begun on the older page': async (page) => {
    await writeSecret(page, OLDER)
    await signIn(page, `${COMPOSE}?category_id=1`)
  },
  'moved to another board by hand': async (page) => {
    await writeSecret(page)
    await pickBoard(page, '生活シェア')
  },
}

for (const [name, take] of Object.entries(ROADS))
  test(`a secret that is ${name} asks before it names its author`, async ({ page }) => {
    await take(page)
    await expect(field(page, 'title')).toHaveValue('だれにも言えない話')
    await expect(field(page, 'displayName')).toBeHidden()
    const sent = bodiesTo(page, '/bbs/post/submit')
    await submit(page)
    await expect(dialog(page)).toContainText('通りすがり')
    await choose(page, 'キャンセル')
    await pickBoard(page, '内緒話')
    await expect(field(page, 'displayName')).toHaveValue('通りすがり')
    await submit(page)
    await expect.poll(() => sent).toMatchObject([{ category_id: SECRET_BOARD, display_name_override: '通りすがり' }])
  })

test('a secret whose board a moderator has changed asks before an edit names its author', async ({ page }) => {
  await signIn(page, '/debug', 'haruka')
  await callAs(page, 'admin', '/bbs/post_manage/moveCategory', { post_id: 529, category_id: 1 })
  await open(page, `${COMPOSE}?edit_post_id=529`)
  await field(page, 'content').fill('直しました')
  const sent = bodiesTo(page, '/bbs/post/updateOwn')
  await submit(page)
  await expect(dialog(page)).toContainText('しろくま')
  expect(sent).toEqual([])
  await agree(page)
  await expect.poll(() => sent).toHaveLength(1)
})

test('a name still being composed outlasts a reload, and none used earlier takes its place', async ({ page }) => {
  await signIn(page, `${COMPOSE}?category_id=${SECRET_BOARD}`)
  await page.evaluate(() => localStorage.setItem('kobanest:naisho_alias', '前の名前'))
  await field(page, 'displayName').focus()
  const devTools = await page.context().newCDPSession(page)
  await devTools.send('Input.imeSetComposition', { text: 'ねこ', selectionStart: 2, selectionEnd: 2 })
  await page.reload()
  await expect(field(page, 'displayName')).toHaveValue('ねこ')
})

test('who has answered an anonymous poll stays unknown', async ({ page }) => {
  await signIn(page)
  const poll = {
    post_type: 'poll',
    title: '本音は？',
    category_id: 1,
    poll_options: ['はい', 'いいえ'],
    response_anonymous: 1,
  }
  const { data } = await callAs(page, 'linh', '/bbs/post/submit', poll)
  await open(page, `${COMPOSE}?edit_post_id=${data.post_id}`)
  const anonymous = topPage(page).getByRole('switch', { name: '匿名で回答を集める' })
  await expect(anonymous).toBeChecked()
  await expect(anonymous).toBeDisabled()
})

test('an anonymous survey leaves no comment on the older page either', async ({ page }) => {
  await signIn(page)
  const survey = { post_type: 'survey', title: '本音は？', category_id: 1, questions: ['理由'], response_anonymous: 1 }
  const { data } = await callAs(page, 'haruka', '/bbs/post/submit', survey)
  await open(page, `/pages/forum/postDetails?post_id=${data.post_id}`)
  await topPage(page).getByRole('textbox', { name: '理由' }).fill('内緒です')
  const comments = bodiesTo(page, '/bbs/comment/submit')
  const reloaded = page.waitForResponse('**/bbs/post/detail?*')
  await on(page, 'send-answers').click()
  await expect(toast(page)).toContainText('送信')
  await reloaded
  expect(comments).toEqual([])
})

test('a secret opens on the page where its readers may hide, too', async ({ page }) => {
  await signIn(page)
  await open(page, '/pages/forum/postDetails?post_id=529')
  await expect(topPage(page, '/pages/forum/v2/postDetails')).toContainText('内緒話')
  await page.goBack()
  await expect(topPage(page, '/debug')).toBeVisible()
})
