import type { Page } from '@playwright/test'
import { expect, open, test, topPage } from './app'
import { agree, dialog, signInByForm } from './controls'
import { dev, holdNextCall, misbehave } from './standIn'

/** Taps a region of the map on its number. */
async function tapRegion(page: Page, number: number): Promise<void> {
  const map = topPage(page, '/pages/map')
  await map.getByTestId('language').click({ trial: true }) // it has slid in and takes taps
  const plate = await map
    .locator('.plate')
    .nth(number - 1)
    .boundingBox()
  await page.mouse.click(plate?.x ?? 0, plate?.y ?? 0)
}

test.describe('the very first launch', () => {
  test.use({ storageState: { cookies: [], origins: [] } })

  test('shows the map; a tapped region leads home, goes with every call and stays', async ({ page }) => {
    // A choice made before the regions have arrived counts as well.
    const release = await holdNextCall(page, '/common/area?pid=0')
    // After 600 ms of waiting a veil covers the map. The test stays in the moment before, however slow the machine.
    await page.addInitScript(() => {
      const sheet = new CSSStyleSheet()
      sheet.replaceSync('.veil { animation-play-state: paused !important }')
      document.adoptedStyleSheets = [sheet]
    })
    await page.goto('/')
    const map = topPage(page, '/pages/map')
    await expect(map.getByRole('heading')).toHaveText('お住まいのエリアを選択')
    await tapRegion(page, 8)
    await release()
    await expect(topPage(page, '/pages/index')).toBeVisible()
    await expect(page.locator('.visit')).toHaveCount(1)

    await page.reload()
    await expect(topPage(page, '/pages/index')).toBeVisible()
    await open(page, '/pages/map')
    await expect(map.getByTestId('southWest')).toHaveAttribute('aria-current', 'true')
    // The open home page takes up another choice.
    const sent = page.waitForRequest((request) => request.headers()['x-region-id'] === '19557')
    // Tokyo is too small for its number, which stands in the sea.
    await tapRegion(page, 3)
    await expect(topPage(page, '/pages/index')).toBeVisible()
    await expect(page.locator('.visit')).toHaveCount(1)
    await open(page, '/pages/map')
    await sent
    await expect(map.getByTestId('tokyoMetroCore')).toHaveAttribute('aria-current', 'true')
  })

  test('a link that opens the app is not held up', async ({ page }) => {
    const link = 'lanternbrookia://open?path=%2Fpages%2Fproduct%2Fgoods%3Fid%3D7'
    await page.goto(`/?launch=${encodeURIComponent(link)}`)
    await expect(topPage(page, '/pages/product/goods')).toBeVisible()
  })

  test.describe('without regions', () => {
    test.use({ tolerated: /Failed to load resource/ })

    test('says so, tries again, and offers a way past the map', async ({ page, context }) => {
      await page.goto('/')
      const map = topPage(page, '/pages/map')
      await expect(map.getByTestId('northJapan')).toBeEnabled()
      await misbehave(page, { path: '/bbs/common/area', answer: { status: 200, body: { code: 0, msg: '点検中です' } } })
      await page.reload()
      await open(page, '/pages/map')
      await expect(map.getByRole('alert')).toContainText('点検中です')
      await dev(page, '/dev/behave')
      await map.getByRole('button', { name: '再読み込み' }).click()
      await expect(map.getByRole('alert')).toBeHidden()

      // A change of language brings the names anew, and so does the network's return.
      await map.getByTestId('language').click()
      await page.getByTestId('ne-NP').click()
      await expect(map.getByTestId('setouchi')).toContainText('सेतोउची')
      await page.route('**/bbs/common/area*', (route) => route.abort())
      await page.reload()
      await expect(map.getByRole('alert')).toBeVisible()
      await context.setOffline(true)
      await expect(map.getByRole('alert')).toContainText('इन्टरनेट जोडिएको छैन')
      await map.getByRole('button', { name: 'नछानी' }).click()
      await expect(topPage(page, '/pages/index')).toBeVisible()
    })
  })
})

const localNews = '/pages/article/local-rss?selection={"region_id":19557,"pref_id":115}&label=東京都'

test('local news by place and category; a notice is translated, and opens its source inside the app', async ({
  page,
}) => {
  await page.goto(`/#${localNews}`)
  const top = topPage(page)
  const notices = top.locator('article')
  await expect(notices.first()).toContainText('固定')
  await top.getByRole('button', { name: 'イベント' }).click()
  await expect(notices.first()).toContainText('イベント')
  await expect(notices.filter({ hasText: 'くらし' })).toHaveCount(0)
  await top.getByTestId('place').click()
  await page.getByText('新宿区').click()
  await expect(notices.first()).toContainText('（新宿区）')
  await expect(top.getByTestId('place')).toHaveText('新宿区')

  await page.goto(`/#/pages/user/setting/multilingual`)
  await page.getByTestId('ne-NP').click()
  await page.goto(`/#${localNews}`)
  await notices.first().getByRole('button', { name: 'अनुवाद' }).click()
  await expect(notices.first()).toContainText('Tokyo: ')

  await notices.first().getByRole('button').first().click()
  const frame = topPage(page, '/pages/article/advert').frameLocator('iframe')
  await expect(frame.getByRole('heading')).toContainText('（東京都）')
  const opened = page.waitForEvent('popup')
  await topPage(page).getByRole('button', { name: 'ब्राउजरमा खोल्नुहोस्' }).click()
  expect((await opened).url()).toContain('/api/web/notice?id=')
  await page.goBack()
  await expect(notices.first()).toBeVisible()

  // The town that the page was opened for is among those that the server offers.
  await open(page, localNews.replace('115', '115,"city":"新宿区"').replace('東京都', 'Shinjuku'))
  await expect(notices.first()).toContainText('新宿区')
  await expect(top.getByTestId('place')).toHaveText('Shinjuku')
})

test.describe('a page that somebody has uploaded', () => {
  test.use({ tolerated: /sandbox|SecurityError|localStorage/i })

  test('shows, but reaches neither the app nor its storage', async ({ page }) => {
    await page.route('**/uploads/evil.html', (route) =>
      route.fulfill({
        contentType: 'text/html',
        body: `<p>hello</p><script>
          for (const act of [() => { parent.document.body.innerHTML = 'mine' }, () => { localStorage.lang }, () => { top.location = '/taken' }])
            try { act(); document.body.append(' reached') } catch { document.body.append(' kept out') }
        </script>`,
      }),
    )
    await page.goto('/#/pages/article/advert?url=%2Fuploads%2Fevil.html')
    await expect(topPage(page).frameLocator('iframe').locator('body')).toHaveText(/hello( kept out){3}/)
    expect(page.url()).toContain('#/pages/article/advert')
  })
})

test('an advert gets the credentials after a tap, also across a sign-in and a reload; a link never does', async ({
  page,
  baseURL,
}) => {
  const webPage = topPage(page, '/pages/article/advert').frameLocator('iframe')
  await page.goto('/')
  await topPage(page).getByTestId('tavorine').click()
  await expect(topPage(page, '/pages/user/auth/auth')).toBeVisible()
  await page.reload()
  await signInByForm(page, 'linh')
  await expect(webPage.getByText('信用スコア')).toBeVisible()
  await page.reload()
  await expect(webPage.getByText('信用スコア')).toBeVisible()

  const url = encodeURIComponent(`${baseURL}/api/providers/sister/pages/home/index.html?token=`)
  await open(page, `/pages/article/advert?auth_entry=1&url=${url}`)
  await expect(webPage.getByText('ログインが必要です')).toBeVisible()
})

test('links followed in a web page cost the back key nothing once it has been closed', async ({ page }) => {
  await page.route('**/uploads/step*', (route) => {
    const next = Number(/step(\d)/.exec(route.request().url())?.[1]) + 1
    return route.fulfill({ contentType: 'text/html', body: `<a href="/uploads/step${next}">to ${next}</a>` })
  })
  await page.goto('/#/pages/index')
  await open(page, '/pages/guide')
  // Some servers encode a title twice.
  await open(
    page,
    `/pages/article/advert?url=%2Fuploads%2Fstep1&title=${encodeURIComponent(encodeURIComponent('案内'))}`,
  )
  await expect(topPage(page, '/pages/article/advert')).toContainText('案内')
  const frame = topPage(page, '/pages/article/advert').frameLocator('iframe')
  for (const next of [2, 3, 4]) await frame.getByText(`to ${next}`).click()
  await expect(frame.getByText('to 5')).toBeVisible()
  await page.getByRole('button', { name: '戻る' }).last().click()
  await expect(topPage(page, '/pages/guide')).toBeVisible()
  await expect.poll(() => page.evaluate(() => history.state.place)).toBe(1)
  await page.goBack()
  await expect(topPage(page, '/pages/index')).toBeVisible()
})

test('the guide leads to the mall', async ({ page }) => {
  await page.goto('/#/pages/guide')
  await topPage(page).getByRole('button', { name: 'スキップ' }).click()
  await expect(topPage(page, '/pages/home')).toBeVisible()
})

test.describe('without a network', () => {
  // The app fetches its phrases after a while.
  test.use({ tolerated: /ERR_INTERNET_DISCONNECTED/ })

  test('the fifth try offers the app as it is', async ({ page, context }) => {
    await page.goto('/#/pages/page/no_network')
    const refresh = topPage(page, '/pages/page/no_network').getByRole('button', { name: '再読み込み' })
    await expect(refresh).toBeVisible()
    await context.setOffline(true)
    for (let tries = 1; tries < 5; tries += 1) await refresh.click()
    await expect(dialog(page)).toBeHidden()
    await refresh.click()
    await agree(page, 'キャンセル')
    await context.setOffline(false)
    await refresh.click()
    await expect(topPage(page, '/pages/index')).toBeVisible()
  })
})
