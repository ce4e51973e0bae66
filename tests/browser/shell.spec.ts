import { expect, open, test, toast } from './app'
import { requestsTo } from './requests'

const LANGUAGES = [
  ['en-US', 'Home', 'Language changed'],
  ['vi-VN', 'Trang chủ', 'Đã chuyển ngôn ngữ'],
  ['zh-CN', '首页', '语言已切换'],
  ['zh-TW', '首頁', '已切換語言'],
  ['ko-KR', '홈', '언어를 변경했습니다'],
  ['ne-NP', 'होम', 'भाषा बदलियो'],
  ['ja-JP', 'ホーム', '言語を切り替えました'],
] as const

test('a chosen language reaches the whole running app at once, and stays', async ({ page }) => {
  // Not on the home page, whose announcement would take the place of what is said here.
  await page.goto('/#/pages/user')
  const home = page.getByTestId('tab-index')
  await expect(home).toHaveText('ホーム')
  await page.evaluate(() => Object.assign(window, { sameRun: true }))
  for (const [code, label, said] of LANGUAGES) {
    await open(page, '/pages/user/setting/multilingual')
    const telling = page.waitForRequest((request) => request.url().endsWith('/kobanest/user/language'))
    await page.getByTestId(code).click()
    const call = await telling
    expect(call.postData()).toBe(`language=${code}`)
    expect(call.headers()['accept-language']).toContain(code)
    await expect(toast(page)).toContainText(said)
    await expect(page.getByTestId(code)).toBeHidden()
    await expect(home).toHaveText(label)
    await expect(page.locator('html')).toHaveAttribute('lang', code)
  }
  expect(await page.evaluate(() => 'sameRun' in window)).toBe(true)

  await open(page, '/pages/user/setting/multilingual')
  await page.getByTestId('vi-VN').click()
  await expect(page.getByTestId('vi-VN')).toBeHidden()
  await page.reload()
  await expect(home).toHaveText('Trang chủ')
})

test('names that users typed are translated in one call, and kept', async ({ page }) => {
  let calls = 0
  page.on('request', (request) => {
    // Pages below this one translate names of their own.
    if (request.url().endsWith('/common/translation') && request.postData()?.includes('Learning')) calls += 1
  })
  await page.goto('/#/debug')
  const names = page.getByTestId('boards')
  await expect(names).toContainText('助け合い')
  await expect(names).toContainText('日本語学習')
  expect(calls).toBe(1)
  await page.getByTestId('ne-NP').click()
  await expect(names).toContainText('सहयोग')
  expect(calls).toBe(2)
  await page.reload()
  await expect(names).toContainText('सहयोग')
  await page.getByTestId('ja-JP').click()
  await expect(names).toContainText('助け合い')
  expect(calls).toBe(2)
})

test('a shared link opens its page, whether the app starts with it or runs already', async ({ page }) => {
  const link = (route: string) => `lanternbrookia://open?path=${encodeURIComponent(route)}`
  const routes = [
    '/pages/user/auth/auth?invite_code=K7',
    '/pages/activity/points-gift?code=a&key=b',
    '/pages/product/goods?id=7',
    '/pages/apps/groups/goods?id=7',
    '/pages/forum/v2/postDetails?id=7',
  ]
  const home = requestsTo(page, '/index/home')
  for (const route of routes) {
    await page.goto(`/?launch=${encodeURIComponent(link(`${route}&open_app=1`))}`)
    await expect(page).toHaveURL(`/#${route}`)
  }
  // The phone draws no page but the wanted one.
  expect(home).toEqual([])
  await page.goto(`/?launch=${encodeURIComponent(link('/pages/user/setting/multilingual'))}`)
  await expect(page.getByTestId('tab-index')).toBeVisible()
  await page.evaluate((launch) => postMessage({ launch }, location.origin), link(routes[2]))
  await expect(page).toHaveURL(`/#${routes[2]}`)
})

test('inside the phone a published build is offered, and the store opens', async ({ page }) => {
  await page.addInitScript(() => {
    Object.assign(window, {
      opened: [],
      kobanestSystem: { os: 'android', appVersion: '1.5.61', appVersionCode: '1249' },
      kobanestShell: {
        has: (_plugin: string, operation: string) => operation === 'openUrl',
        on: () => () => {},
        call: async (_plugin: string, _operation: string, argument: unknown) =>
          (window as unknown as { opened: unknown[] }).opened.push(argument),
      },
    })
  })
  const data = {
    versionName: '1.6.0',
    content: '新しい地図\n不具合の修正',
    androidLink: 'https://store.example/kobanest',
  }
  await page.route('**/kobanest/common/update*', (route) => route.fulfill({ json: { code: 1, data } }))
  await page.goto('/#/pages/user')
  const dialog = page.getByRole('alertdialog', { name: '新しいバージョンが見つかりました 1.6.0' })
  await expect(dialog).toContainText('不具合の修正')
  await dialog.getByRole('button', { name: '今すぐ更新' }).click()
  await expect(dialog).toBeHidden()
  expect(await page.evaluate(() => (window as unknown as { opened: unknown[] }).opened)).toEqual([
    { url: data.androidLink },
  ])
})
