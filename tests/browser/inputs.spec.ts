// Pickers, stars and the input bar, and the app under a mouse and a keyboard.

import type { Locator, Page } from '@playwright/test'
import { expect, open, signIn, test, toast, topPage } from './app'
import { bodiesTo } from './requests'

test.use({ viewport: { width: 1280, height: 800 }, deviceScaleFactor: 1, isMobile: false, hasTouch: false })

async function drag(page: Page, element: Locator, x: number, y: number): Promise<void> {
  await element.hover()
  const box = await element.boundingBox()
  if (!box) throw new Error('Nothing to drag')
  await page.mouse.down()
  await page.mouse.move(box.x + box.width / 2 + x, box.y + box.height / 2 + y, { steps: 5 })
  // At rest before it is let go, so that nothing spins on.
  await page.waitForTimeout(350)
  await page.mouse.move(box.x + box.width / 2 + x, box.y + box.height / 2 + y)
  await page.mouse.up()
}

/** Types a word as a Japanese keyboard does, and as Android does with every word; it is still being composed. */
async function compose(field: Locator, word: string): Promise<void> {
  await field.focus()
  const keyboard = await field.page().context().newCDPSession(field.page())
  for (let end = 1; end <= word.length; end += 1)
    await keyboard.send('Input.imeSetComposition', {
      text: word.slice(0, end),
      selectionStart: end,
      selectionEnd: end,
    })
}

test('Tab reaches the tab bar, the wheel works beside the column, and a mouse drags a strip', async ({ page }) => {
  await page.goto('/')
  const goods = page.getByTestId('goods')
  await expect(goods.getByRole('button').first()).toBeVisible()
  await page.keyboard.press('Tab')
  await expect(page.getByTestId('tab-index')).toBeFocused()

  await page.mouse.move(100, 300)
  await page.mouse.wheel(0, 200)
  const scroller = topPage(page).locator('.page')
  await expect.poll(() => scroller.evaluate((element) => element.scrollTop)).toBeGreaterThan(100)

  await drag(page, goods, -150, 0)
  await expect.poll(() => goods.evaluate((element) => element.scrollLeft)).toBeGreaterThan(100)
  await expect(page.locator('.visit')).toHaveCount(1)
  await goods.getByRole('button').nth(2).click()
  await expect(page.locator('.visit')).toHaveCount(2)
})

test('a click into a long text that runs on under the foot bar leaves the page where it is', async ({ page }) => {
  await page.goto('/#/pages/user/feedback/feedback')
  const text = topPage(page).locator('textarea')
  await text.fill('Line\n'.repeat(60))
  await text.blur()
  const scroller = topPage(page).locator('.page')
  await scroller.evaluate((element) => element.scrollTo(0, 0))
  const box = await text.boundingBox()
  await page.mouse.move(box?.x ?? 0, (box?.y ?? 0) + 60)
  await page.mouse.down()
  await page.waitForTimeout(100)
  await page.mouse.up()
  await expect(text).toBeFocused()
  expect(await scroller.evaluate((element) => element.scrollTop)).toBe(0)
})

test('on a phone whose keyboard is open, its "next" key leads to a field that the foot bar leaves free', async ({
  page,
}) => {
  await page.setViewportSize({ width: 412, height: 450 })
  await signIn(page, '/pages/user/address/addressManage?type=add')
  const field = (name: string) => topPage(page).locator(`[name=${name}]`)
  await field('name').click()
  for (const next of ['mobile', 'code']) {
    await page.keyboard.press('Enter')
    await expect(field(next)).toBeFocused()
  }
  const bottomOfField = () => field('code').evaluate((input) => input.getBoundingClientRect().bottom)
  const topOfBar = await topPage(page)
    .locator('.k-dock')
    .evaluate((bar) => bar.getBoundingClientRect().top)
  await expect.poll(bottomOfField).toBeLessThan(topOfBar)
})

test('a date is picked by drag, wheel and keys; the back key leaves it as it was', async ({ page }) => {
  await page.goto('/#/debug')
  const field = page.getByRole('button', { name: 'Birthday' })
  const wheel = (name: string) => page.getByRole('spinbutton', { name })
  await field.click()
  await wheel('月').hover()
  await page.mouse.wheel(0, 100)
  await expect(wheel('日').locator('.van-picker-column__item--selected')).toHaveText('29')
  await drag(page, wheel('年'), 0, -88)
  await expect(wheel('年')).toHaveAttribute('aria-valuetext', '1998')
  await wheel('月').focus()
  await page.keyboard.press('Tab')
  await page.keyboard.press('ArrowUp')
  await page.getByRole('button', { name: '決定' }).click()
  await expect(field).toHaveText('1998-02-27')

  await expect(page.getByRole('dialog')).toHaveCount(0)
  await field.click()
  await wheel('年').press('ArrowDown')
  await page.goBack()
  await expect(page.getByRole('dialog')).toHaveCount(0)
  await expect(field).toHaveText('1998-02-27')
})

test('a column follows the one before it, and stars take clicks and keys', async ({ page }) => {
  await page.goto('/#/debug')
  const field = page.getByRole('button', { name: 'Place' })
  await field.click()
  await page.getByRole('dialog').getByText('大阪府').click()
  await page.getByRole('dialog').getByText('堺市').click()
  await page.getByRole('button', { name: '決定' }).click()
  await expect(field).toHaveText('大阪府 堺市')

  const stars = page.getByRole('slider', { name: 'Rating' })
  await stars.locator('.van-rate__item').nth(1).click()
  await page.keyboard.press('ArrowRight')
  await expect(stars).toHaveAttribute('aria-valuenow', '3')
})

test('the input bar stands on the keyboard, and sends on Enter what is neither being composed nor too long', async ({
  page,
}) => {
  await page.goto('/#/debug')
  await page.getByRole('button', { name: 'Input bar' }).click()
  const field = page.getByRole('textbox', { name: 'Message' })
  await field.fill(' にほん ')
  // As iOS does it: the window keeps its size.
  await page.evaluate(() => {
    Object.defineProperty(visualViewport, 'height', { value: 500 })
    visualViewport?.dispatchEvent(new Event('resize'))
  })
  const bar = page.getByTestId('input-bar')
  await expect.poll(() => bar.evaluate((element) => element.getBoundingClientRect().bottom)).toBe(500)

  await field.dispatchEvent('keydown', { key: 'Enter', isComposing: true })
  await expect(field).toHaveValue(' にほん ')
  await field.press('Enter')
  await expect(toast(page)).toHaveText('にほん')

  await field.fill('w'.repeat(200))
  await bar.getByRole('button', { name: '送信' }).click()
  await expect(field).toBeFocused()
  const long = page.locator('.k-toast', { hasText: 'www' })
  expect(await long.evaluate((element) => element.scrollWidth - element.clientWidth)).toBe(0)

  await field.fill('w'.repeat(601))
  await field.press('Enter')
  await expect(bar.getByRole('alert')).toHaveText('600文字まで')
  await expect(field).toHaveValue('w'.repeat(601))
  await field.press('Backspace')
  await expect(bar.getByRole('alert')).toHaveCount(0)
  await field.press('Enter')
  await expect(field).toHaveValue('')
})

test('on a phone that lays its keyboard over the window, a sheet keeps to the part in sight, and shows its field', async ({
  page,
}) => {
  await page.goto('/#/debug')
  await page.getByTestId('sheet').click()
  const sheet = page.getByRole('dialog')
  const field = sheet.getByRole('textbox')
  await field.click()
  // iOS has moved the window up by 350 pixels.
  await page.evaluate(() => {
    for (const [name, value] of Object.entries({ height: 210, offsetTop: 350 }))
      Object.defineProperty(visualViewport, name, { value })
    visualViewport?.dispatchEvent(new Event('resize'))
  })
  await expect.poll(async () => Math.round((await sheet.boundingBox())?.y ?? 0)).toBeGreaterThanOrEqual(350)
  const [all, inside, foot] = await Promise.all(
    [sheet, field, sheet.getByRole('button').last()].map((e) => e.boundingBox()),
  )
  expect(all && all.y + all.height).toBe(560)
  expect(foot && inside && inside.y + inside.height <= foot.y).toBe(true)
})

test('what the fields show is sent: typed, pasted, and a word that is still being composed', async ({ page }) => {
  await signIn(page, '/pages/user/settleIn')
  const sent = bodiesTo(page, '/merchant_interest/add')
  const field = (name: string) => topPage(page).locator(`[name=${name}]`)
  await field('name').pressSequentially('Linh Tran')
  await compose(field('phone'), '०９0-1234 5678')
  await expect(field('phone')).toHaveValue('०９0-1234 5678')
  await field('email').fill('shop@example.com')
  await expect(field('phone')).toHaveValue('09012345678')
  await compose(field('company'), 'リンの店')
  await topPage(page)
    .locator('form')
    .evaluate((form: HTMLFormElement) => form.requestSubmit())
  await expect
    .poll(() => sent)
    .toEqual([expect.objectContaining({ name: 'Linh Tran', mobile: '09012345678', company_name: 'リンの店' })])
})

test('the caret keeps its place where a field drops a letter, and a number may be spelt in any way', async ({
  page,
}) => {
  await signIn(page)
  for (const [address, name, start, typed, shown] of [
    ['/pages/user/setting/reset', 'code', ' 12 56', 'x34', '123456'],
    ['/pages/user/auth/linkEmail', 'invite', 'ab-ef', 'cd', 'ABCDEF'],
  ]) {
    await open(page, address)
    const field = topPage(page, address).locator(`[name=${name}]`)
    await field.fill(start)
    await field.press('ArrowLeft')
    await field.press('ArrowLeft')
    await field.pressSequentially(typed)
    await expect(field).toHaveValue(shown)
  }

  await open(page, '/pages/user/tools/hspCalculator')
  await page.getByTestId('technical').click()
  const income = topPage(page).locator('[name=income]')
  for (const typed of ['1.500', '1,500', '1500.00', '１５００', '१५००']) {
    await income.fill('')
    await income.pressSequentially(typed)
    await income.blur()
    await expect(income).toHaveValue('1500')
  }
})
