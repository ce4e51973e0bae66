// Reviews, custom pages, categories and the way into the shop console.

import type { Page } from '@playwright/test'
import { expect, open, signIn, test, toast, topPage } from './app'
import { sheet, topButton } from './controls'
import { dev, misbehave } from './standIn'

async function follow(page: Page, tap: () => Promise<void>, route: string): Promise<void> {
  const from = (await topPage(page).getAttribute('data-page')) ?? ''
  await tap()
  await expect.poll(() => decodeURIComponent(page.url())).toContain(`#${route}`)
  await page.goBack()
  await expect(topPage(page, from)).toBeVisible()
}

test('"with photos" finds the reviews of a later page, and one is translated and back', async ({ page }) => {
  await page.goto('/#/pages/product/goods?id=102')
  await page.getByTestId('reviews').getByRole('button').click()
  const reviews = topPage(page, '/pages/product/comment').getByTestId('review')
  await expect(reviews).toHaveCount(10)
  await page.getByTestId('with-pictures').click()
  await expect(reviews).toHaveCount(3)

  const review = reviews.last()
  await review.getByTestId('translate').click()
  await expect(review.getByTestId('translate')).toHaveText('原文を見る')
  await review.getByTestId('translate').click()
  await expect(review.getByText('Fine, but delivery took a week.', { exact: true })).toBeVisible()
  await review.getByTestId('picture').first().click()
  await page.getByRole('dialog').press('Escape')
  await follow(page, () => review.getByTestId('open').click(), '/pages/product/goods?id=102')
})

test('the mall’s menu gives way to what scrolls by, and opens from there', async ({ page }) => {
  await signIn(page, '/pages/user/order/order')
  const menu = topPage(page).getByTestId('capsule')
  const hidden = async () => ((await menu.boundingBox())?.x ?? 0) + 30 > (page.viewportSize()?.width ?? 0)
  await expect(topPage(page).getByTestId('status').first()).toBeVisible()
  expect(await hidden()).toBe(false)
  await topPage(page).getByTestId('status').nth(4).scrollIntoViewIfNeeded()
  await expect.poll(hidden).toBe(true)
  await menu.click({ position: { x: 10, y: 26 } })
  await expect(menu).toHaveAttribute('aria-expanded', 'true')
})

test('each block of a campaign leads on', async ({ page }) => {
  test.slow()
  // Keeps the carousels at their first slide.
  await page.emulateMedia({ reducedMotion: 'reduce' })
  await page.goto('/#/pages/page/index?id=1')
  await expect(page.locator('[data-test^=block-]')).toHaveCount(17)
  const first = (type: string) => page.getByTestId(`block-${type}`).locator('button:not([inert] *)').first()
  const links = {
    banner: '/pages/shop/info?id=2',
    search: '/pages/page/search?type=goods',
    notice: '/pages/product/goods?id=104',
    headlines: '/pages/article/advert?id=30',
    activity: '/pages/apps/groups/goods?id=',
    categoryTitle: '/pages/product/list',
    goods: '/pages/product/goods?id=104',
    classify: '/pages/product/goods?id=101',
    image: '/pages/product/goods?id=102',
    article: '/pages/article/advert?id=302',
    likes: '/pages/product/goods?id=',
  }
  for (const [type, route] of Object.entries(links)) await follow(page, () => first(type).click(), route)
  await page.getByTestId('block-activity').getByRole('button').last().click()
  await expect(toast(page)).toContainText('コンポーネントでエラーが発生しました')

  const video = page.getByTestId('block-video').locator('video')
  await video.evaluate((player: HTMLVideoElement) => Object.assign(player, { loop: true }).play())
  await topButton(page, '写真で見る').click()
  await expect(topPage(page).getByTestId('block-image')).toHaveCount(12)
  await expect(video).toHaveJSProperty('paused', true)

  await open(page, '/pages/page/index?id=9')
  await expect(topPage(page).getByRole('alert')).toContainText('公開が終了しました')
})

test('a leaf pages on, and each layout opens the goods of a category', async ({ page }) => {
  await page.goto('/#/pages/category')
  const cards = page.getByTestId('leaf-goods').locator('article')
  await expect(cards).toHaveCount(10)
  await page.getByTestId('pane').evaluate((pane) => pane.scrollTo(0, 1e9))
  await expect.poll(() => cards.count()).toBeGreaterThan(10)

  for (const [style, name, id] of [
    [4, 'モモ', 2],
    [3, '冷凍食品', 220],
    [2, '食品', 200],
    [1, '- 食品 -', 200],
  ] as const) {
    await dev(page, '/dev/categoryLayout', { style })
    await page.reload()
    if (style > 2) await topButton(page, '食品').click()
    const tap = () => topPage(page).getByText(name, { exact: true }).click()
    await follow(page, tap, `/pages/product/list?data={"category_id":${id},`)
  }
})

test.describe(() => {
  test.use({ tolerated: /status of 500/ })

  test('without a tree the preview shows, recovers from a failure, and shares itself', async ({ page }) => {
    await dev(page, '/dev/categoryLayout', { style: 0 })
    await misbehave(page, { path: '/kobanest/product/lists', answer: { status: 500 } })
    await page.goto('/#/pages/category')
    await expect(topPage(page).getByRole('alert')).toBeVisible()
    await dev(page, '/dev/behave')
    await topButton(page, '再読み込み').click()
    await expect(page.getByTestId('deals').locator('article')).toHaveCount(6)
    await expect(page.getByTestId('products').locator('article')).toHaveCount(8)

    await page.getByTestId('menu').click()
    await follow(page, () => page.getByTestId('service').click(), '/pages/user/auth/auth')
    await page.getByTestId('menu').click()
    await sheet(page).getByTestId('share').click()
    await topButton(page, 'ポスター').click()
    await expect(page.getByTestId('poster')).toBeVisible()
  })
})

test('only the owner enters the console from the mall, also after a reload', async ({ page }) => {
  await signIn(page, '/pages/home', 'mayu')
  await page.getByTestId('console').click()
  const portal = topPage(page).frameLocator('iframe').locator('body')
  await expect(portal).toContainText('ログインしました')
  await page.reload()
  await expect(portal).toContainText('ログインしました')
  expect(await page.evaluate(() => JSON.stringify([location.href, history.state, sessionStorage]))).not.toContain(
    'ticket',
  )
  await page.goBack()
  await expect(page.getByTestId('console')).toBeVisible()

  await open(page, '/debug')
  await page.getByTestId('sign-in-1048276').click()
  await expect(page.getByTestId('user')).toHaveText('KOBANEST 運営')
  await page.goBack()
  await expect(topPage(page, '/pages/home').getByTestId('feed').locator('article').first()).toBeVisible()
  await expect(page.getByTestId('console')).toBeHidden()
})
