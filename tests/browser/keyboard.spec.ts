// The main roads without a mouse. After every step the focus is on something that the user can see.

import type { Locator, Page } from '@playwright/test'
import { expect, signIn, storedUser, test, toast, topPage } from './app'
import { dialog, on, sheet } from './controls'
import { addMedia, photo } from './files'
import { CENTRE } from './management'

/** What is wrong with the place of the focus, in words. */
const lost = (page: Page) =>
  page.evaluate(() => {
    // Runs inside the page and answers an empty string when all is well, so that a failed poll
    // prints the reason. The checks go from the plainest fault to the subtlest: no focus, focus in
    // a part that is inert or fading out, focus that something covers.
    const focused = document.activeElement
    // Browsers fall back to the body when the focused element is removed, so this also catches a
    // deleted row or a closed dialog that handed the focus to nobody.
    if (!focused || focused === document.body) return 'nothing has the focus'
    const name = `${focused.tagName} ${focused.className} ${focused.textContent?.trim().slice(0, 40)}`
    if (focused.closest('[inert], .fade-leave-active')) return `out of reach: ${name}`
    // An unseen input lies over the tick or row that stands for it.
    const box = (focused.matches('.k-sr') ? focused.parentElement : focused)?.getBoundingClientRect()
    if (!box) return name
    // The middle of the part within the window, not of the whole box. A box from 500 to 1500 in a
    // window 800 high has its middle at 1000, where nothing can be hit; clipped, it is (500 + 800)
    // / 2 = 650. A box wholly below, from 900 to 1000, gives 850, which is still outside, so it is
    // reported.
    const x = (Math.max(0, box.left) + Math.min(innerWidth, box.right)) / 2
    const y = (Math.max(0, box.top) + Math.min(innerHeight, box.bottom)) / 2
    const seen = document.elementFromPoint(x, y)
    const own = focused.matches('.k-sr') ? focused.parentElement : focused
    // The point may hit an icon inside the control or an element around it, and both count as
    // seen. Outside the window `elementFromPoint` answers null, which ends in the message.
    return seen && (own?.contains(seen) || seen.contains(own)) ? '' : `covered or outside: ${name}`
  })

/**
 * Polls because the focus may move only after a transition or an answer from the server.
 */
const expectInSight = (page: Page) => expect.poll(() => lost(page)).toBe('')

/** Goes there by Tab alone, forwards or back. */
async function tabTo(page: Page, target: Locator, key: 'Tab' | 'Shift+Tab' = 'Tab'): Promise<void> {
  await expect(target.first()).toBeAttached({ timeout: 30_000 })
  for (let i = 0; i < 80; i++) {
    // Looks before it presses, so a target that already has the focus costs no key. The bound of
    // the loop turns a focus trap or an unreachable control into the error below instead of an
    // endless run.
    if (await target.first().evaluate((element) => element === document.activeElement)) return
    await page.keyboard.press(key)
    // Past the last stop the keys belong to the browser's own bar for once.
    await expect.poll(() => lost(page)).toMatch(/^$|^nothing has/)
  }
  throw new Error(`The Tab key does not come to ${target}`)
}

/**
 * Ends with a check of the focus in the app, so it does not suit a key that leads out of the app.
 * Those steps call `tabTo` and press the key themselves.
 */
async function press(page: Page, target: Locator, key = 'Enter'): Promise<void> {
  await tabTo(page, target)
  await page.keyboard.press(key)
  await expectInSight(page)
}

/**
 * `exact` matters for names given as text; Playwright ignores it for a regular expression.
 */
const named = (page: Page, name: string | RegExp) => topPage(page).getByRole('button', { name, exact: true })

test('signs in', async ({ page }) => {
  await page.goto('/#/pages/user/auth/auth?url=%2Fpages%2Fuser')
  await press(page, page.getByTestId('account'))
  await tabTo(page, page.locator('[name=account]'))
  await page.keyboard.type('linh')
  await page.keyboard.press('Enter')
  await expectInSight(page)
  // No `tabTo` here on purpose: Enter in the account field has to move the focus on to the
  // password. If it stayed, these letters would be added to the account name and the sign-in would
  // fail.
  await page.keyboard.type('kobanest1')
  await page.keyboard.press('Enter')
  await expect.poll(() => storedUser(page)).toMatchObject({ isLogin: true })
  await expectInSight(page)
})

test('chooses a region', async ({ page }) => {
  await page.goto('/#/pages/map')
  await press(page, page.getByTestId('northJapan'))
  await expect(topPage(page, '/pages/index')).toBeVisible()
  await expectInSight(page)
})

test('writes a comment and deletes it', async ({ page }) => {
  await signIn(page, '/pages/forum/v2/postDetails?id=701')
  const comments = topPage(page).getByTestId('comment')
  await press(page, on(page, 'write-comment'))
  // Typed without going to the field first, so the panel must take the focus when it opens.
  await page.keyboard.type('キーボードから')
  await press(page, page.getByTestId('comment-panel').getByRole('button', { name: '送信' }))
  const own = comments.filter({ hasText: 'キーボードから' })
  await expect(own).toBeVisible()
  await press(page, own.getByRole('button', { name: 'その他' }))
  await press(page, sheet(page).getByRole('button', { name: '削除' }))
  await press(page, dialog(page).getByRole('button', { name: '削除' }))
  await expect(own).toHaveCount(0)
  // The button that opened the menu went away with the comment, so the focus needs a new home.
  await expectInSight(page)
})

test('buys one of a thing', async ({ page }) => {
  await signIn(page, '/pages/product/goods?id=106')
  await press(page, on(page, 'add'))
  await expect(toast(page)).toContainText('カートに追加しました')
  await press(page, on(page, 'cart'))
  const line = on(page, 'line').filter({ hasText: 'ケトル' })
  await press(page, line.getByRole('checkbox'), 'Space')
  const [fewer, more] = [
    line.getByRole('button', { name: '1つ減らす' }),
    line.getByRole('button', { name: '1つ増やす' }),
  ]
  await press(page, more)
  // The button for fewer stands before the one for more, hence the way back.
  await tabTo(page, fewer, 'Shift+Tab')
  // Goes down to one from whatever the cart held. The attribute is read again before each Enter,
  // and the button must keep the focus at the limit, as the next line demands; one that lost it
  // would leave the user nowhere.
  while ((await fewer.getAttribute('aria-disabled')) !== 'true') await page.keyboard.press('Enter')
  await expect(fewer).toBeFocused()
  await press(page, on(page, 'settle'))
  // This one leaves the app.
  await tabTo(page, on(page, 'pay'))
  await page.keyboard.press('Enter')
  // `tabTo` asks only for the document's focused element, so it works on the payment page as well.
  await tabTo(page, page.getByRole('button', { name: 'Pay and return', exact: true }))
  await page.keyboard.press('Enter')
  await expect(topPage(page)).toContainText(/PP\d{15}/, { timeout: 20_000 })
  await expectInSight(page)
})

test('takes a thing out of the cart', async ({ page }) => {
  await signIn(page, '/pages/cart')
  const lines = on(page, 'line')
  await expect(lines.first()).toBeVisible()
  // `count()` does not wait, so the first line has to be visible before it is taken.
  const count = await lines.count()
  await press(page, on(page, 'manage'))
  await press(page, lines.first().getByRole('checkbox'), 'Space')
  await press(page, on(page, 'settle'))
  await expect(lines).toHaveCount(count - 1)
  await expect(page.getByTestId('announced')).toHaveText('削除しました')
  await expectInSight(page)
})

test('chooses what goes back, and why', async ({ page }) => {
  await signIn(page, '/pages/user/refund/select?order_id=30015&order_type=goods')
  await press(page, on(page, 'line').nth(1).getByRole('checkbox'), 'Space')
  await expect(on(page, 'summary')).toContainText('1種類')
  // The quote follows the choice after a moment.
  await expect(topPage(page)).toContainText('商品代金')
  await press(page, on(page, 'next'))
  await press(page, topPage(page, '/pages/user/refund/apply').getByLabel('申請の種類'))
  await press(page, sheet(page).getByTestId('receipt-1'))
  // The sheet has to be gone from the document first, so that the focus is judged on the page
  // beneath and not on a sheet that is closing.
  await expect(page.locator('.sheet')).toHaveCount(0)
  await expectInSight(page)
  await tabTo(page, topPage(page).locator('[name=content]'))
})

test('orders photos by the arrow keys, and removes one', async ({ page }) => {
  await signIn(page, '/pages/forum/v2/release')
  const photos = topPage(page).getByTestId('photo-tile')
  await addMedia(page, '写真', [photo('1.png'), photo('2.png')])
  await expect(photos).toHaveCount(2)
  const sources = () =>
    photos.locator('img').evaluateAll((images) => images.map((image) => (image as HTMLImageElement).src))
  const before = await sources()
  await tabTo(page, photos.first().getByRole('button').first())
  await page.keyboard.press('ArrowRight')
  // `reverse()` turns the array round in place, which does no harm as `before` is not used again.
  // With two photos the reversed order is exactly one step to the right.
  await expect.poll(sources).toEqual(before.reverse())
  // The focus travels with the photo that was moved, from the first place to the last, so that a
  // further arrow key would move the same one.
  await expect(photos.last().getByRole('button').first()).toBeFocused()
  await press(page, photos.last().getByRole('button').last())
  await expect(photos).toHaveCount(1)
  await expectInSight(page)
})

test('deletes a conversation', async ({ page }) => {
  await signIn(page, '/pages/notice/notice')
  const rows = topPage(page).getByTestId('notice-row')
  // The words at the end of the list show that all rows have loaded. A count taken sooner could
  // grow and spoil the comparison with `count - 1`.
  await expect(topPage(page)).toContainText('これで全部です')
  const count = await rows.count()
  await press(page, rows.first().getByRole('button', { name: '削除' }))
  await press(page, dialog(page).getByRole('button', { name: '削除' }))
  await expect(rows).toHaveCount(count - 1)
  await expectInSight(page)
  // Stricter than being in sight: after the deletion the focus must be within the row that is now
  // first, so the user can go on from there.
  expect(await rows.first().evaluate((row) => row.contains(document.activeElement))).toBe(true)
})

test('sits in the quiz, and hands in from the answer sheet', async ({ page }) => {
  await page.goto('/#/pages/user/tools/gaimenQuiz')
  await press(page, page.getByTestId('start-mock'))
  await expect(page.getByTestId('statement')).toBeVisible()
  await press(page, page.getByTestId('answer-true'))
  await press(page, page.getByTestId('answer-sheet'))
  await press(page, page.getByTestId('submit'))
  await press(page, dialog(page).getByRole('button', { name: '提出する' }))
  await expect(page.getByTestId('result')).toBeVisible()
  await expectInSight(page)
})

test('pauses the next video by the space bar', async ({ page }) => {
  await page.goto('/#/pages/forum/v2/postDetails?id=701')
  const player = topPage(page, '/pages/forum/nativeVideo')
  await press(page, on(page, 'post-video').getByRole('button'))
  await expect(player.getByTestId('rail')).toBeVisible()
  const first = await player.locator('[data-src]').getAttribute('data-src')
  await page.keyboard.press('ArrowDown')
  await expect(player.locator('[data-src]')).not.toHaveAttribute('data-src', first ?? '')
  await expect(page.getByTestId('announced')).not.toBeEmpty()
  // The space bar toggles, so the test waits until the button offers a pause, which means that the
  // new video plays. A key pressed sooner could start it instead.
  await expect(player.getByRole('button', { name: '一時停止' })).toBeVisible()
  // Pressed wherever the focus happens to be, without a way to the pause button.
  await page.keyboard.press('Space')
  await expect(player.getByTestId('play-disc')).toBeVisible()
})

test('bans somebody', async ({ page }) => {
  await signIn(page, CENTRE, 'admin')
  await press(page, named(page, 'ユーザー管理'))
  await tabTo(page, page.getByRole('searchbox'))
  await page.keyboard.type('minjun@example.com')
  await page.keyboard.press('Enter')
  await press(page, on(page, 'ban'))
  await press(page, sheet(page).getByRole('button', { name: '7日', exact: true }))
  await press(page, sheet(page).getByTestId('confirm'))
  await expect(on(page, 'status')).not.toHaveText('正常')
  await expectInSight(page)
})
