import type { Page } from '@playwright/test'
import { expect, open, signIn, test, toast, topPage } from './app'
import { dev, holdNextCall, misbehave } from './standIn'

const home = (page: Page) => topPage(page, '/pages/index')
const cards = (page: Page) => home(page).getByTestId('feed').getByRole('article')
const scrollTop = (page: Page) =>
  home(page)
    .locator('.page')
    .evaluate((scroller) => scroller.scrollTop)
const scrollTo = (page: Page, top: number) =>
  home(page)
    .locator('.page')
    .evaluate((scroller, top) => scroller.scrollTo(0, top), top)

const inTokyo = {
  regionId: '"19557"',
  'kobanest:index_region': '"東京都コアエリア"',
  'kobanest:index_region_lang': '"ja-JP"',
}
const remember = (page: Page, values: Record<string, string>) =>
  page.addInitScript((values) => {
    for (const [key, value] of Object.entries(values)) localStorage[key] ??= value
  }, values)

test.describe('a whole visit', () => {
  test.use({ storageState: { cookies: [], origins: [] }, tolerated: /ERR_INTERNET_DISCONNECTED/ })

  test('map, home, five pages of posts, a post and back, another region, offline and online', async ({
    page,
    context,
  }) => {
    await page.goto('/')
    await topPage(page, '/pages/map').getByTestId('tokyoMetroCore').click()
    await expect(home(page).getByTestId('region')).toHaveText('東京都コアエリア')
    // A link that somebody keeps doesn't bring this region back.
    await expect(page).toHaveURL(/#\/pages\/index$/)
    await expect(cards(page)).toHaveCount(15)

    const pages = new Set<string | null>()
    page.on('request', (request) => {
      const url = new URL(request.url())
      if (url.pathname.endsWith('/bbs/post/list') && !url.searchParams.get('is_banner_all'))
        pages.add(url.searchParams.get('page'))
    })
    await expect(async () => {
      await scrollTo(page, 1e6)
      expect(await cards(page).count()).toBeGreaterThanOrEqual(75)
    }).toPass()
    expect([...pages]).toEqual(expect.arrayContaining(['2', '3', '4', '5']))

    const card = cards(page).nth(40)
    await card.scrollIntoViewIfNeeded()
    const place = await scrollTop(page)
    const count = await cards(page).count()
    await card.getByRole('heading').click()
    await expect(topPage(page, '/pages/user/auth/auth')).toBeVisible()
    await page.goBack()
    await expect(home(page)).toBeVisible()
    expect(await scrollTop(page)).toBe(place)
    expect(await cards(page).count()).toBeGreaterThanOrEqual(count)

    await scrollTo(page, 0)
    await home(page).getByTestId('region').click()
    const summary = page.waitForRequest(/\/index\/home\?.*area_id=19555/)
    await topPage(page, '/pages/map').getByTestId('northJapan').click()
    await summary
    await expect(home(page).getByTestId('region')).toHaveText('北日本エリア')
    await expect(home(page).getByTestId('weather')).toContainText('北日本エリア')
    await expect(cards(page)).toHaveCount(15)

    await context.setOffline(true)
    await scrollTo(page, 1e6)
    await expect(home(page).getByRole('button', { name: '読み込めませんでした' })).toBeVisible()
    await expect(cards(page)).toHaveCount(15)
    await context.setOffline(false)
    await expect(cards(page)).toHaveCount(30)
  })
})

test('another place in the region brings its weather, its news and a fresh feed', async ({ page }) => {
  await remember(page, inTokyo)
  await page.goto('/')
  const weather = home(page).getByTestId('weather')
  await expect(weather).toContainText('体感')
  await weather.click()
  const picker = page.getByRole('dialog', { name: '地域を選択' })
  await expect(picker.getByRole('button', { name: 'エリア全域' })).toHaveAttribute('aria-pressed', 'true')
  await picker.getByRole('button', { name: '東京都' }).click()
  await picker.getByRole('button', { name: '豊島区' }).click()
  const asked = page.waitForRequest(/common\/weather/)
  await picker.getByRole('button', { name: 'この地域にする' }).click()
  const query = new URL((await asked).url()).searchParams
  expect([query.get('city'), query.get('region_id')]).toEqual(['豊島区', '19557'])
  await expect(weather).toContainText('豊島区')
  await expect(weather).toContainText('体感')
  await expect(home(page).getByRole('heading', { name: '地域のお知らせ' })).toContainText('豊島区')

  // The next visit shows the same place, at first with the weather of before.
  await page.route('**/common/weather*', () => {})
  await page.reload()
  await expect(weather).toContainText('豊島区')
  await expect(weather).toContainText(/\d{4}-\d\d-\d\d \d\d:\d\d/)
  await weather.click()
  await expect(picker.getByRole('button', { name: '豊島区' })).toHaveAttribute('aria-pressed', 'true')
  await page.keyboard.press('Escape')
  await expect(picker).toBeHidden()

  // The whole prefecture, chosen while the cities are on their way, stays chosen.
  const release = await holdNextCall(page, '/common/cities*')
  await Promise.all([page.waitForRequest('**/common/cities*'), weather.click()])
  const wholePrefecture = picker.getByRole('button', { name: '都道府県全域' })
  await wholePrefecture.click()
  await release()
  await expect(picker.getByRole('button', { name: '豊島区' })).toBeVisible()
  await expect(wholePrefecture).toHaveAttribute('aria-pressed', 'true')
})

test.describe(() => {
  test.use({ tolerated: /AreaPicker|async component loader/ })

  async function tapInVain(page: Page) {
    await remember(page, inTokyo)
    await page.route(/AreaPicker/, (route) => route.abort())
    // It would take the place of what the tap has to say.
    await page.route('**/common/announcements*', () => {})
    await page.goto('/')
    const weather = home(page).getByTestId('weather')
    await weather.click()
    await expect(toast(page)).toContainText('通信エラー')
    return weather
  }

  test('the area picker opens at the next tap when its file has not come', async ({ page }) => {
    const weather = await tapInVain(page)
    await page.unroute(/AreaPicker/)
    await weather.click()
    await expect(page.getByRole('dialog', { name: '地域を選択' })).toBeVisible()
  })

  test('the app loads anew when a release has taken the area picker’s file away', async ({ page }) => {
    const weather = await tapInVain(page)
    const loaded = page.waitForEvent('load')
    await weather.click()
    await loaded
  })
})

test('the local feed asks for the region; without one the map comes first', async ({ page }) => {
  await page.goto('/')
  const local = home(page).getByRole('button', { name: '地域', exact: true })
  await local.click()
  await topPage(page, '/pages/map').getByTestId('setouchi').click()
  await expect(home(page).getByTestId('region')).toHaveText('瀬戸内エリア')
  const asked = page.waitForRequest(/post\/list\?page=1&limit=15&area_id=19560/)
  await local.click()
  await asked
  await expect(cards(page).first()).toContainText(/県/)
})

test('a region chosen in the forum takes the home page along, name and all', async ({ page }) => {
  await remember(page, inTokyo)
  await page.goto('/')
  await expect(home(page).getByTestId('weather')).toContainText('体感')
  await open(page, '/debug')
  await topPage(page).getByTestId('region').getByRole('button', { name: 'Choose' }).click()
  await page.getByRole('dialog').getByRole('button', { name: '北日本' }).click()
  await page.goBack()
  await expect(home(page).getByTestId('region')).toHaveText('北日本エリア')
  await expect(home(page).getByTestId('weather')).toContainText('北日本エリア')
})

test.describe('when the server is down', () => {
  test.use({ tolerated: /Failed to load resource/ })

  test('the page offers another try and catches up on the next show', async ({ page }) => {
    await misbehave(page, { path: '/', answer: { status: 500 } })
    await page.goto('/')
    const retry = home(page).getByTestId('feed').getByRole('button', { name: '再読み込み' })
    await expect(retry).toBeVisible()
    await expect(home(page).getByText('まだ投稿がありません')).toBeHidden()
    await expect(home(page)).toContainText('--')
    await dev(page, '/dev/behave')
    // The page's end leaves the retry to the button.
    await scrollTo(page, 1e6)
    await retry.click()
    await expect(cards(page)).toHaveCount(15)
    await open(page, '/pages/user/setting/multilingual')
    await expect(topPage(page, '/pages/user/setting/multilingual')).toBeVisible()
    await page.goBack()
    await expect(home(page).locator('dd').first()).toHaveText(/^[\d,]+$/)
  })
})

test('an urgent announcement is told once a day', async ({ page }) => {
  await page.goto('/')
  await expect(toast(page)).toContainText('メンテナンス')
  const answered = page.waitForResponse(/common\/announcements/)
  await page.reload()
  await answered
  await expect(home(page).getByTestId('adverts')).toBeVisible()
  await expect(toast(page)).not.toContainText('メンテナンス')
})

test('picks, posts, goods and entries lead where they say; a like given there shows on the card', async ({ page }) => {
  await signIn(page, '/pages/index')
  await home(page).getByRole('group', { name: 'おすすめ', exact: true }).locator('.slide:not([inert])').click()
  await expect(topPage(page, '/pages/forum/v2/postDetails')).toBeVisible()
  await page.goBack()

  const card = cards(page).first()
  await card.click()
  await expect(topPage(page, '/pages/forum/v2/postDetails')).toBeVisible()
  await page.evaluate(() => {
    const [, post_id] = location.hash.split('id=')
    localStorage['kobanest:post_like_pending'] = JSON.stringify({ post_id, liked: true, likes: 1234 })
  })
  await page.goBack()
  await expect(card.getByRole('img', { name: 'いいね 1234' })).toHaveText('1.2k')

  await home(page).getByTestId('goods').getByRole('button').first().click()
  await expect(topPage(page, '/pages/product/goods')).toBeVisible()
  await page.goBack()
  await home(page).getByTestId('tavorine').click()
  await expect(topPage(page, '/pages/article/advert')).toBeVisible()
  await expect(topPage(page).frameLocator('iframe').getByText('信用スコア')).toBeVisible()
})

test('an upright portrait, a long headline and a link as a title stay in their places', async ({ page }) => {
  await page.setViewportSize({ width: 320, height: 568 })
  await remember(page, inTokyo)
  await page.route('**/bbs/post/list*', async (route) => {
    const body = await (await route.fetch()).text()
    await route.fulfill({ body: body.replaceAll('"title":"', `"title":"https://example.com/${'long/'.repeat(30)} `) })
  })
  await page.goto('/')
  const upright = cards(page).locator('img[src*="/p6.svg"]').first()
  await upright.scrollIntoViewIfNeeded()
  await upright.evaluate((portrait: HTMLImageElement) => portrait.decode())
  const rows = home(page).getByRole('article')
  await expect(rows.filter({ hasText: '日本語適応指導教室' })).toBeVisible()
  const tooLarge = await rows.locator('img, button').evaluateAll((parts: HTMLElement[]) =>
    parts
      .filter(({ offsetWidth, offsetHeight, parentElement: box }) => {
        return box && (offsetWidth > box.offsetWidth || offsetHeight > box.offsetHeight)
      })
      .map(({ outerHTML }) => outerHTML),
  )
  expect(tooLarge).toEqual([])
})
