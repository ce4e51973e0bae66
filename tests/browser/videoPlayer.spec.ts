import type { Page } from '@playwright/test'
import { expect, signIn, test, toast, topPage } from './app'
import { agree, choose } from './controls'
import { showApp } from './phone'
import { bodiesTo } from './requests'
import { loseNextCall } from './standIn'

const POST = '/pages/forum/v2/postDetails'
const player = (page: Page) => topPage(page, '/pages/forum/nativeVideo')
const button = (page: Page, name: string | RegExp) => player(page).getByRole('button', { name })
const slide = (page: Page) => player(page).locator('[data-src]').getAttribute('data-src')
const time = (page: Page) =>
  player(page)
    .locator('video')
    .evaluate((video: HTMLVideoElement) => video.currentTime)
const rows = (page: Page) => player(page).getByTestId('video-comment')
const field = (page: Page) => player(page).getByPlaceholder('コメントを入力…')

async function plays(page: Page): Promise<void> {
  const before = await time(page)
  await expect.poll(() => time(page)).toBeGreaterThan(before)
}

async function openVideo(page: Page, nth = 0): Promise<void> {
  await topPage(page, POST).getByTestId('post-video').nth(nth).click()
  await expect(player(page).getByTestId('rail')).toBeVisible()
}

/** A real finger, which scrolls. */
async function swipe(page: Page, x: number, from: number, to: number): Promise<void> {
  const cdp = await page.context().newCDPSession(page)
  await cdp.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [{ x, y: from }] })
  for (let i = 1; i <= 8; i += 1) {
    const touchPoints = [{ x, y: from + ((to - from) * i) / 8 }]
    await cdp.send('Input.dispatchTouchEvent', { type: 'touchMove', touchPoints })
  }
  await cdp.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] })
}

const seekTo = (page: Page, share: number) =>
  player(page)
    .getByRole('slider')
    .tap({ position: { x: 380 * share, y: 22 } })

test('taps pause, swipes move on, the end starts the next, and the place is kept', async ({ page }) => {
  await page.goto(`/#${POST}?id=701`)
  await openVideo(page, 1)
  await plays(page)
  await button(page, '一時停止').tap()
  await expect(page.getByTestId('play-disc')).toBeVisible()
  await seekTo(page, 0.4)
  await expect.poll(() => time(page)).toBeCloseTo(4, 0)
  const onBar = async () => Number(await player(page).getByRole('slider').getAttribute('aria-valuenow'))
  const sought = await onBar()
  await button(page, '再生').tap()
  await expect.poll(onBar).toBeGreaterThan(sought)

  const seen = [await slide(page)]
  const moves = [
    () => swipe(page, 200, 640, 100),
    async () => swipe(page, 60, ((await page.getByTestId('caption').boundingBox())?.y ?? 0) + 20, 500),
    () => page.keyboard.press('ArrowDown'),
    () => page.mouse.move(200, 300).then(() => page.mouse.wheel(0, 100)),
    () => seekTo(page, 0.97),
  ]
  // Safari lets only the element that a tap has started go on with sound.
  const element = await page.locator('video').elementHandle()
  for (const move of moves) {
    await move()
    await expect.poll(async () => seen.includes(await slide(page))).toBe(false)
    seen.push(await slide(page))
    await plays(page)
    await expect.poll(async () => (await page.locator('video').boundingBox())?.y).toBeCloseTo(0, -1)
  }
  expect(await element?.evaluate((video) => video.isConnected)).toBe(true)

  await button(page, '閉じる').click()
  await openVideo(page, 1)
  const startedAt = (video: HTMLVideoElement) => video.played.length && video.played.start(0)
  await expect.poll(() => player(page).locator('video').evaluate(startedAt)).toBeGreaterThan(3.5)
})

test('after another tab or the details, the video stands paused where it was', async ({ page }) => {
  const details = async () => {
    await button(page, 'その他の操作').click()
    await choose(page, '詳細')
  }
  await page.goto(`/#${POST}?id=701`)
  await openVideo(page)
  await button(page, '一時停止').tap()
  await seekTo(page, 0.5)
  for (const [leave, back] of [
    [() => showApp(page, false), () => showApp(page, true)],
    [details, () => page.goBack()],
  ]) {
    await leave()
    await expect(page.locator('video[src]')).toHaveCount(0)
    await back()
    await expect(player(page).getByTestId('play-disc')).toBeVisible()
    await expect.poll(() => time(page)).toBeCloseTo(6, 0)
  }
})

test('like, favourite, follow and a reply reach the post, each sent once', async ({ page }) => {
  const sent: string[] = []
  page.on('request', (request) => sent.push(...(/post\/like|comment\/submit/.exec(request.url()) ?? [])))
  const tapTwice = (name: string | RegExp) =>
    button(page, name).evaluate((element: HTMLElement) => [element.click(), element.click()])
  await signIn(page, `${POST}?id=701`)
  await openVideo(page)
  await tapTwice(/^いいね/)
  await button(page, /^保存/).click()
  await expect(player(page).getByRole('button', { pressed: true })).toHaveCount(2)
  await button(page, 'フォロー').click()
  await expect(button(page, 'フォロー中')).toBeVisible()

  await button(page, /^コメント/).click()
  await rows(page).first().getByRole('button', { name: '返信', exact: true }).click()
  await page.keyboard.insertText('きれいですね')
  await field(page).dispatchEvent('keydown', { key: 'Enter', isComposing: true })
  await tapTwice('送信')
  await expect(rows(page).first()).toContainText(/42番に返信[\s\S]*きれいですね/)
  await expect(field(page)).toHaveValue('')
  expect(sent).toEqual(['post/like', 'comment/submit'])

  await page.goBack()
  await expect(rows(page)).toHaveCount(0)
  await expect(button(page, 'コメント 43')).toBeVisible()
  await page.goBack()
  await expect(topPage(page, POST).getByTestId('comment').first()).toContainText('きれいですね')
  for (const name of [/いいね/, /お気に入り/])
    await expect(topPage(page, POST).getByRole('button', { name, pressed: true }).first()).toBeVisible()
})

test('below a video of their own secret, authors stay who they are', async ({ page }) => {
  const secret = {
    category_id: 8,
    category: { id: 8 },
    is_owner: 1,
    is_anonymous: 1,
    display_name_override: 'しろくま',
  }
  await page.route('**/bbs/post/detail?*', async (route) => {
    const response = await route.fetch()
    const { data, ...envelope } = await response.json()
    await route.fulfill({ response, json: { ...envelope, data: { ...data, ...secret } } })
  })
  const sent = bodiesTo(page, '/comment/submit')
  await signIn(page, `${POST}?id=701`)
  await openVideo(page)
  await button(page, /^コメント/).click()
  // Nothing is sent while they load.
  await expect(rows(page).first()).toBeVisible()
  await field(page).fill('きれいですね')
  const alias = player(page).getByLabel('匿名の名前（任意）')
  await expect(alias).toHaveValue('しろくま')
  await alias.fill('')
  const devTools = await page.context().newCDPSession(page)
  await devTools.send('Input.imeSetComposition', { text: 'ねこ', selectionStart: 2, selectionEnd: 2 })
  await button(page, '送信').tap()
  await expect.poll(() => sent).toMatchObject([{ display_name_override: 'ねこ' }])
})

test('comments are paged, liked, deleted, blocked and reported', async ({ page }) => {
  const act = async (floor: number, name: string) => {
    await player(page)
      .locator(`#video-comment-${951_000 + floor}`)
      .getByLabel('その他の操作')
      .click()
    await choose(page, name)
  }
  await signIn(page, `${POST}?id=701`)
  await openVideo(page)
  await button(page, /^コメント/).click()
  await rows(page).nth(19).scrollIntoViewIfNeeded()
  await expect(rows(page)).toHaveCount(40)
  await rows(page).first().getByLabel('いいね').click()
  await expect(rows(page).first().getByLabel('いいね')).toHaveAttribute('aria-pressed', 'true')

  await act(40, 'コメントを削除')
  await agree(page, 'コメントを削除')
  await expect(toast(page)).toContainText('コメントを削除しました')
  await expect(player(page).getByRole('heading', { name: 'コメント 41' })).toBeVisible()
  await act(42, 'ユーザーをブロック')
  await agree(page, 'ユーザーをブロック')
  await expect(toast(page)).toContainText('ブロックしました')
  await expect(player(page).getByText('読み込み中')).toHaveCount(0)
  await expect(page.locator('#video-comment-951042')).toHaveCount(0)
  await act(35, '通報')
  await expect(page).toHaveURL(/report\?target_type=comment&id=951035/)
})

test('a dismissed post leaves the slides, and stays away after a reload', async ({ page }) => {
  const title = () => player(page).getByRole('heading', { level: 1 })
  async function firstRecommended(): Promise<string> {
    await openVideo(page, 2)
    const own = await title().innerText()
    await page.keyboard.press('ArrowDown')
    await expect(title()).not.toHaveText(own)
    return title().innerText()
  }
  await signIn(page, `${POST}?id=701`)
  const dismissed = await firstRecommended()
  await button(page, 'その他の操作').click()
  await choose(page, '興味がない')
  await expect(toast(page)).toContainText('おすすめから除外しました')
  await expect(title()).not.toHaveText(dismissed)
  await plays(page)

  await page.reload()
  await expect(topPage(page, POST)).toBeVisible()
  expect(await firstRecommended()).not.toBe(dismissed)
})

test('a guest reads the comments, and a like leads to the sign-in page', async ({ page }) => {
  await page.goto(`/#${POST}?id=701`)
  await openVideo(page)
  await button(page, /^コメント/).click()
  await expect(rows(page)).toHaveCount(20)
  await page.keyboard.press('Escape')
  await expect(rows(page)).toHaveCount(0)
  await button(page, /^いいね/).click()
  await expect(toast(page)).toContainText('ログインしてください')
  await expect(page).toHaveURL(/auth\/auth\?url=.*postDetails/)
})

test.describe('on a bad connection', () => {
  test.use({ tolerated: /ERR_FAILED/ })

  test('the video, the feed and a comment can each be tried again', async ({ page }) => {
    await page.route('**/*.mp4*', (route) => route.abort())
    await page.route('**/feed?*', (route) => route.abort())
    await signIn(page, `${POST}?id=701`)
    await openVideo(page)
    await expect(page.getByTestId('video-tap')).toContainText('再試行')
    await expect(page.getByTestId('feed-hint')).toContainText('再試行')
    await page.unrouteAll()
    // Not in the middle, where the tap on the post's video may just have been: this one would count as its double.
    await page.getByTestId('video-tap').tap({ position: { x: 100, y: 300 } })
    await plays(page)
    await page.getByTestId('feed-hint').tap()
    await expect(page.getByTestId('feed-hint')).toHaveCount(0)

    await button(page, /^コメント/).click()
    await rows(page).first().getByRole('button', { name: '返信', exact: true }).click()
    await field(page).fill('もう一度')
    await loseNextCall(page, '/comment/submit')
    await field(page).press('Enter')
    await expect(toast(page)).toContainText('失敗しました')
    await expect(page.getByTestId('reply-target')).toBeVisible()
    await field(page).press('Enter')
    await expect(rows(page).first()).toContainText('もう一度')
  })
})
