import type { Page } from '@playwright/test'
import { expect, open, signIn, test, toast, topPage } from './app'
import { agree, dialog } from './controls'
import { photo, pickFiles } from './files'
import { bodiesTo } from './requests'
import { dev, misbehave } from './standIn'

const CHAT = '/pages/notice/chat'
const USERS = { takumi: 1048327, xiaomei: 1048275, tom: 1048319, quiet: 1048341 }

const chat = (page: Page) => topPage(page, CHAT)
const messages = (page: Page) => chat(page).getByTestId('message')
const field = (page: Page) => chat(page).getByRole('textbox')

async function write(page: Page, text: string): Promise<void> {
  await field(page).fill(text)
  await field(page).press('Enter')
}

test('writes to somebody from their homepage, and reads the answer in translation', async ({ page }) => {
  await signIn(page, `/pages/forum/v2/homepage?user_id=${USERS.tom}`)
  await topPage(page)
    .getByRole('button', { name: /メッセージ|チャット/ })
    .click()
  await expect(chat(page)).toContainText('メッセージはまだありません')

  await field(page).fill('  はじめまして ')
  await field(page).dispatchEvent('keydown', { key: 'Enter', isComposing: true })
  await expect(messages(page)).toHaveCount(0)
  await field(page).press('Enter')
  await expect(messages(page)).toHaveText([/はじめまして/, /Thanks for your message!/])
  await expect(chat(page)).not.toContainText('送信中')

  await chat(page).getByRole('button', { name: '翻訳' }).click()
  await chat(page).getByRole('button', { name: '日本語' }).click()
  await expect(messages(page).last()).toContainText('メッセージありがとうございます！')
  await chat(page).getByRole('heading').getByRole('button').click()
  await expect(topPage(page, '/pages/forum/v2/homepage')).toContainText('Tom from Sapporo')
})

test('sends nine of twelve pictures, and shows one large', async ({ page }) => {
  await signIn(page, `${CHAT}?id=${USERS.xiaomei}`)
  await expect(messages(page)).toHaveCount(6)
  let release = () => {}
  const held = new Promise<void>((resolve) => (release = resolve))
  let uploads = 0
  await page.route('**/uploadBatch', async (route) => {
    if (++uploads > 2) await held
    await route.continue()
  })
  const files = Array.from({ length: 12 }, (_, i) => photo(`${i}.png`))
  await pickFiles(page, chat(page).getByRole('button', { name: '写真を送る' }), files)
  await expect(dialog(page)).toContainText('12枚のうち、最初の9枚だけを使います')
  await agree(page)
  await expect(page.getByText('画像を送信中 2/9')).toBeVisible()
  expect(uploads).toBeLessThanOrEqual(5)
  release()
  await expect(page.getByText('画像を送信中')).toBeHidden()
  const pictures = chat(page).getByRole('button', { name: '[画像メッセージ]', exact: true })
  await expect(pictures).toHaveCount(10)
  await pictures.last().click()
  await expect(page.getByRole('dialog', { name: '画像10' })).toBeVisible()
})

test('loads older pages above the line being read', async ({ page }) => {
  await signIn(page, `${CHAT}?id=${USERS.takumi}&post_id=501&post_title=100%2525`)
  await expect(messages(page)).toHaveCount(20)
  await expect(messages(page).last()).toBeInViewport()
  const line = await messages(page).nth(2).elementHandle()
  const before = await chat(page)
    .getByTestId('messages')
    .evaluate((box, line) => {
      box.scrollTop = -1e6
      return line?.getBoundingClientRect().top ?? 0
    }, line)
  await expect(messages(page)).toHaveCount(40)
  expect((await line?.boundingBox())?.y).toBeCloseTo(before, -0.5)

  await chat(page).getByRole('button', { name: '「100%25」' }).click()
  await expect(page).toHaveURL(/postDetails\?id=501/)
})

test('a shop can be entered; the service desk answers by polling when live chat is off', async ({ page }) => {
  await signIn(page, `${CHAT}?id=2`)
  await expect(chat(page).getByRole('heading')).toHaveText('ヒマラヤ食材店')
  await expect(messages(page)).toHaveCount(4)
  await chat(page).getByRole('button', { name: '店舗へ' }).click()
  await expect(page).toHaveURL(/shop\/index\?id=2/)

  await dev(page, '/dev/liveChat', { enabled: false })
  await open(page, `${CHAT}?id=8080001`)
  await page.reload()
  await expect(chat(page).getByRole('heading')).toHaveText('KOBANESTサポート')
  await write(page, 'ポイントについて')
  await expect(messages(page).last()).toContainText('お問い合わせを受け付けました', { timeout: 15_000 })
  await expect(chat(page).getByRole('button', { name: '店舗へ' })).toHaveCount(0)
})

test.describe('without a connection', () => {
  test.use({ tolerated: /ERR_INTERNET_DISCONNECTED/ })

  test('a message fails, outlives its page and a reload, and goes out once at a tap', async ({ page, context }) => {
    await signIn(page, '/pages/notice/notice')
    await open(page, `${CHAT}?id=${USERS.xiaomei}`)
    await expect(messages(page)).toHaveCount(6)
    const sent = bodiesTo(page, '/chat/send')
    await context.setOffline(true)
    await write(page, '土曜日で大丈夫です')
    await expect(toast(page)).toContainText('メッセージを送信できませんでした')
    await context.setOffline(false)
    await page.goBack()
    await expect(chat(page)).toHaveCount(0)
    await page.reload()
    await open(page, `${CHAT}?id=${USERS.xiaomei}`)
    await Promise.all([
      page.waitForResponse('**/chat/send'),
      chat(page).getByRole('button', { name: 'タップして再送' }).click(),
    ])
    expect(sent.map(({ request_id }) => request_id)).toEqual([sent[0].request_id, sent[0].request_id])
    await page.reload()
    await expect(messages(page).filter({ hasText: '土曜日で大丈夫です' })).toHaveCount(1)
  })
})

test('a refusal as spam says why, and for how long', async ({ page }) => {
  await signIn(page, `${CHAT}?id=${USERS.quiet}`)
  await write(page, 'こんにちは')
  await write(page, 'いますか')
  await expect(toast(page)).toContainText('相手の返信後にメッセージを続けられます')
  await expect(chat(page).getByRole('button', { name: 'タップして再送' })).toHaveCount(1)

  await open(page, `${CHAT}?id=${USERS.xiaomei}`)
  await expect(messages(page)).toHaveCount(6)
  for (let i = 0; i < 3; i++) await write(page, 'はい')
  await expect(chat(page).getByRole('timer')).toContainText(/同じ内容を繰り返し送信しています · 00:5\d/)
})

test('a conversation that the server withholds says why, and blames no connection', async ({ page }) => {
  await signIn(page)
  await misbehave(page, {
    path: '/kobanest/chat/history',
    answer: { status: 200, body: { code: 0, msg: '閲覧できません' } },
  })
  await open(page, `${CHAT}?id=${USERS.tom}`)
  await expect(chat(page).getByRole('alert')).toContainText('閲覧できません')
})
