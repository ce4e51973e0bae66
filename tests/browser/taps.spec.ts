// Fingers that tap twice, and fingers that tap fast.

import type { Locator, Page } from '@playwright/test'
import { expect, open, signIn, test, topPage } from './app'
import { dialog, sheet } from './controls'
import { photo, pickFiles } from './files'
import { requestsTo } from './requests'

const CHECKOUT = `/pages/user/order/addorder?order_type=goods&data=${encodeURIComponent('[{"goods_id":101,"sku_id":10101,"number":1}]')}`

/**
 * Taps the place where the control is now, whatever comes to lie there. Each tap says when it was made, so that a busy
 * machine changes nothing of the gap between two.
 */
async function tapAgain(
  page: Page,
  control: Locator,
  times: number,
  gap: number,
  // A finger doesn't wait for the page.
  between: (tapped: number) => Promise<unknown> = () => page.waitForTimeout(gap),
): Promise<void> {
  await control.tap({ trial: true })
  const { x, y, width, height } = (await control.boundingBox()) ?? { x: 0, y: 0, width: 0, height: 0 }
  const touchPoints = [{ x: x + width / 2, y: y + height / 2 }]
  const screen = await page.context().newCDPSession(page)
  const start = Date.now()
  const touches: Promise<unknown>[] = []
  for (let i = 0; i < times; i += 1) {
    if (i) await between(i)
    const timestamp = (start + i * gap) / 1000
    touches.push(screen.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints, timestamp }))
    touches.push(screen.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [], timestamp }))
  }
  await Promise.all(touches)
}

/** What has opened slides in first, and has to be seen. */
const look = (page: Page) => page.waitForTimeout(1000)

for (const gap of [60, 400])
  test(`a second tap after ${gap} ms presses nothing that has come to lie under the finger`, async ({ page }) => {
    const orders = requestsTo(page, '/order/addOrder')
    await signIn(page, CHECKOUT)
    await topPage(page).getByTestId('points-row').tap()
    await look(page)
    await tapAgain(page, sheet(page).getByTestId('apply'), 2, gap)
    await expect(sheet(page)).toHaveCount(0)

    await open(page, '/pages/user/order/order')
    await topPage(page).getByTestId('cancel').first().tap()
    await look(page)
    await tapAgain(page, dialog(page).getByRole('button').last(), 2, gap)
    await look(page)
    await expect(dialog(page)).toHaveCount(0)
    expect(orders).toEqual([])

    await open(page, '/pages/user/feedback/feedback')
    await pickFiles(page, topPage(page).getByTestId('add-picture'), ['a.png', 'b.png', 'c.png'].map(photo))
    await expect(topPage(page).getByTestId('picture')).toHaveCount(3)
    await look(page)
    const remove = topPage(page).getByTestId('picture').first().locator('.remove')
    await tapAgain(page, remove, 2, 60)
    await expect(topPage(page).getByTestId('picture')).toHaveCount(2)
    // Whoever sees the next one come, and taps again, means it.
    await page.waitForTimeout(300)
    await remove.tap()
    await expect(topPage(page).getByTestId('picture')).toHaveCount(1)
  })

test('tab after tab and "next" after "next" count as soon as they can be seen', async ({ page }) => {
  await signIn(page, '/pages/notice/notice')
  for (const tab of await topPage(page).locator('.k-tabs button').all()) {
    await tab.tap()
    await expect(tab).toHaveClass('is-on')
    await page.waitForTimeout(300)
  }

  await open(page, '/pages/article/details?id=25')
  const dock = topPage(page).getByTestId('article-dock')
  const place = async () => Number.parseInt(await dock.locator('.position').innerText(), 10)
  const first = await place()
  for (const gone of [1, 2, 3]) {
    await dock.getByRole('button', { name: '次へ' }).tap()
    await expect.poll(place).toBe(first + gone)
    await page.waitForTimeout(300)
  }
})

test('quick taps on what has stayed all count, and so do "next" after an answer and "back" after "back"', async ({
  page,
}) => {
  await signIn(page, '/pages/cart')
  const amount = topPage(page).getByTestId('line').last().locator('.stepper [aria-live]')
  const before = Number(await amount.innerText())
  await tapAgain(page, topPage(page).getByTestId('line').last().locator('.stepper button').last(), 6, 0)
  await expect(amount).toHaveText(String(before + 6))

  await open(page, '/pages/user/tools/gaimenQuiz')
  await page.getByTestId('start-mock').tap()
  for (let i = 0; i < 6; i += 1) for (const id of ['answer-true', 'next']) await page.getByTestId(id).tap()
  await expect(page.getByTestId('progress')).toHaveText('7問目 / 全50問')
  await expect(page.getByTestId('answer-sheet')).toContainText('6/50')

  const routes = ['/pages/user', '/pages/user/help', '/pages/user/theme', '/pages/user/footprint']
  for (const route of routes) {
    await open(page, route)
    await expect(topPage(page, route)).toBeVisible()
  }
  await look(page)
  async function seePageBelow(tapped: number): Promise<void> {
    await expect(topPage(page, routes[3 - tapped])).toBeVisible()
    await expect(page.locator('.page-leave-active')).toHaveCount(0)
  }
  await tapAgain(page, topPage(page).locator('.k-bar .k-iconbtn').first(), 3, 350, seePageBelow)
  await expect(topPage(page, '/pages/user')).toBeVisible()
})
