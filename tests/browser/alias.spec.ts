// On the secret-talk board people write what nobody they know may read.

import type { Page } from '@playwright/test'
import { expect, signIn, test, topPage } from './app'
import { choose, dialog, sheet } from './controls'
import { bodiesTo } from './requests'

const COMPOSE = '/pages/forum/v2/release'
const OLDER = '/pages/forum/release'
const SECRET_BOARD = 8
const field = (page: Page, name: string) => topPage(page).locator(`[name=${name}]`)
const submit = (page: Page) => topPage(page).getByTestId('submit').click()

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
