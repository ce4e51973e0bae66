import type { Page } from '@playwright/test'
import { expect, open, signIn, test, topPage } from './app'
import { pullDown } from './pullDown'
import { dev, holdNextCall, misbehave } from './standIn'

const HOME = '/pages/apps/groups/index'
const home = (page: Page) => topPage(page, HOME)
const cards = (page: Page) => home(page).getByTestId('goods').locator('article')
const tab = (page: Page, name: string) => home(page).getByRole('button', { name, exact: true })
const board = (page: Page) => topPage(page).getByTestId('pickup-board')
const inTokyo = (page: Page) =>
  page.addInitScript(() => {
    localStorage.regionId ??= '"19557"'
  })

test('a category has its second page, twelve of its children, and leads to a deal', async ({ page }) => {
  await page.goto(`/#${HOME}?id=600`)
  await expect(tab(page, '定番')).toHaveAttribute('aria-pressed', 'true')
  await expect(home(page).getByTestId('sub-categories').getByRole('button')).toHaveCount(12)
  await cards(page).nth(9).scrollIntoViewIfNeeded()
  await cards(page).nth(10).getByRole('button').first().click()
  await expect(page).toHaveURL(/groups\/goods\?id=\d+/)
  await page.goBack()
  await tab(page, 'お茶').click()
  await expect(topPage(page, '/pages/product/list').locator('article').first()).toContainText('共同購入')
})

test('the tab that was chosen last wins over a slow load; a failed one is tried again', async ({ page }) => {
  const release = await holdNextCall(page, '/recommend?cid=0*')
  await page.route('**/recommend?cid=500*', (route) => route.fulfill({ json: { code: 1, data: { data: [] } } }))
  await page.goto(`/#${HOME}`)
  await tab(page, 'ギフト').click()
  await expect(home(page)).toContainText('このカテゴリに共同購入の商品はありません')
  await Promise.all([page.waitForResponse('**/recommend?cid=0*'), release()])
  await expect(cards(page)).toHaveCount(0)

  await misbehave(page, { path: '/kobanest/groups/product/recommend', answer: { status: 200 } })
  await tab(page, 'キッチン').click()
  await expect(home(page).getByRole('alert')).toBeVisible()
  await dev(page, '/dev/behave')
  await tab(page, 'キッチン').click()
  await expect(cards(page).first()).toBeVisible()
})

test.describe('the pickup board', () => {
  test.use({ timezoneId: 'America/Sao_Paulo' })

  test('leads to a shop’s deal, and its bar moves with the payment', async ({ page }) => {
    await inTokyo(page)
    await signIn(page, '/pages/home')
    const slot = (id: number) => board(page).locator(`[data-slot="${id}"]`)
    await expect(slot(213)).toContainText('成立済み')
    await expect(slot(214)).toContainText(/23:00–\d+年\d+月\d+日 01:00/)
    await expect(slot(211)).toContainText(/成立待ち.*18:00–20:00/)
    const paid = async () => Number(/¥([\d,]+)/.exec(await slot(211).innerText())?.[1].replace(',', ''))
    const before = await paid()

    await slot(211).click()
    await topPage(page, '/pages/shop/index').locator('.k-goods', { hasText: '¥980' }).first().click()
    await topPage(page, '/pages/apps/groups/goods').getByTestId('buy').click()
    await page.locator('.k-sheet').getByTestId('done').click()
    const checkout = topPage(page, '/pages/apps/groups/order/confirm')
    await checkout.getByTestId('delivery').getByRole('button').last().click()
    await checkout.getByTestId('point-21').click()
    await checkout.getByTestId('slot-211').click()
    await expect(checkout.getByTestId('pay')).toContainText('¥980')
    await checkout.getByTestId('pay').click()
    await page.getByRole('button', { name: 'Pay and return' }).click()
    await expect(page.getByTestId('share-guide')).toBeVisible()
    await open(page, '/pages/home')
    await expect.poll(paid).toBe(before + 980)
  })

  test('comes back with the home page’s pull-down', async ({ page }) => {
    await inTokyo(page)
    await misbehave(page, { path: '/kobanest/common/pickupBoard', answer: { status: 200 } })
    await Promise.all([page.waitForResponse('**/pickupBoard?*'), page.goto('/')])
    await dev(page, '/dev/behave')
    await expect(board(page)).toHaveCount(0)
    await pullDown(page)
    await expect(board(page)).toBeAttached()
  })

  test('does not move the feed under a reader when it arrives late', async ({ page }) => {
    const release = await holdNextCall(page, '/pickupBoard?*')
    await inTokyo(page)
    await page.goto('/')
    // As in a browser that keeps no reader's place itself.
    await page.addStyleTag({ content: '.page { overflow-anchor: none }' })
    const post = topPage(page).getByTestId('feed').locator('article').nth(2)
    await expect(topPage(page).getByTestId('goods').getByRole('button').first()).toBeAttached()
    await page.waitForTimeout(1000)
    await post.evaluate((element) => element.scrollIntoView())
    await page.waitForTimeout(300)
    const top = async () => (await post.boundingBox())?.y ?? 0
    const before = await top()
    await release()
    await expect(board(page)).toBeAttached()
    expect(Math.abs((await top()) - before)).toBeLessThan(2)
  })
})
