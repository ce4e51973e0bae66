import type { Page } from '@playwright/test'
import { expect, open, signIn, storedUser, test, toast, topPage } from './app'
import { firstScreenFiles, kilobytes } from './firstScreen'
import { leaveAndReturn } from './phone'
import { callAs, dev, misbehave } from './standIn'

const HOME = {
  'ja-JP': 'ホーム',
  'en-GB': 'Home',
  'vi-VN': 'Trang chủ',
  'zh-HK': '首頁',
  'ne-NP': 'होम',
  'fr-FR': 'ホーム',
}

/** Changes how long a call may take from now on: a minute, times the factor. */
function stretchTimeouts(factor: number): void {
  const { set } = Object.getOwnPropertyDescriptor(XMLHttpRequest.prototype, 'timeout') ?? {}
  Object.defineProperty(XMLHttpRequest.prototype, 'timeout', {
    set(this: XMLHttpRequest, time: number) {
      set?.call(this, time * factor)
    },
  })
}

test("opens in the browser's language", async ({ browser, baseURL }) => {
  for (const [locale, label] of Object.entries(HOME)) {
    const page = await browser.newPage({ baseURL, locale })
    await page.goto('/')
    await expect(page.getByTestId('tab-index')).toHaveText(label)
    await page.close()
  }
})

test('the tab bar moves between the main pages, back leaves the way one came, a reload keeps the page', async ({
  page,
}) => {
  await page.goto('/')
  for (const [tab, route] of [
    ['discover', '/pages/forum/v2/home'],
    ['mall', '/pages/home'],
    ['user', '/pages/user'],
    ['index', '/pages/index'],
  ]) {
    await page.getByTestId(`tab-${tab}`).click()
    await expect(topPage(page, route)).toBeVisible()
    await expect(page.locator('.visit')).toHaveCount(1)
    expect(page.url()).toContain(`#${route}`)
  }
  // A guest is asked to sign in first, and led to the composer then.
  await page.getByTestId('tab-publish').click()
  await expect(topPage(page, '/pages/user/auth/auth')).toBeVisible()
  expect(decodeURIComponent(page.url())).toContain('/pages/forum/v2/release?return_scope=zenkoku&return_from=home')

  await page.goBack()
  await open(page, '/pages/user/help')
  await expect(topPage(page, '/pages/user/help')).toBeVisible()
  await open(page, '/pages/user/setting/about')
  await page.reload()
  await expect(topPage(page, '/pages/user/setting/about')).toBeVisible()
  await page.goBack()
  await expect(topPage(page, '/pages/user/help')).toBeVisible()
  await page.goto('/#/pages/index')
  await open(page, '/pages/user/help')
  await open(page, '/pages/user/setting/about')
  for (const route of ['/pages/user/help', '/pages/index']) {
    await page.goBack()
    await expect(topPage(page, route)).toBeVisible()
  }
})

test('a double tap opens one page, and on back closes one', async ({ page }) => {
  await signIn(page)
  await page.goto('/#/pages/forum/v2/home')
  await topPage(page).getByRole('button', { name: '生活シェア' }).dblclick({ delay: 50 })
  await expect(topPage(page, '/pages/forum/v2/postList').getByRole('article').first()).toBeVisible()
  await page.goBack()
  await expect(topPage(page, '/pages/forum/v2/home')).toBeVisible()

  await page.goto('/#/pages/index')
  await open(page, '/pages/user/setting/about')
  await open(page, '/pages/user/help')
  await topPage(page, '/pages/user/help').locator('.k-iconbtn').dblclick()
  await expect(topPage(page, '/pages/user/setting/about')).toBeVisible()
  await page.goBack()
  await expect(topPage(page, '/pages/index')).toBeVisible()
})

test('the middle button opens the composer, which knows when the home page sent it', async ({ page }) => {
  await signIn(page)
  for (const [from, query] of [
    ['/pages/index', '?return_scope=zenkoku&return_from=home'],
    ['/pages/home', ''],
  ]) {
    await page.goto(`/?${from}#${from}`)
    await page.getByTestId('tab-publish').click()
    await expect(page).toHaveURL(new RegExp(`#/pages/forum/v2/release${query.replace('?', '\\?')}$`))
  }
})

test('the back key closes a sheet over the first page, then leaves the app', async ({ page }) => {
  await page.goto('/#/debug')
  await page.getByTestId('sheet').click()
  const sheet = page.getByRole('dialog')
  await expect(sheet).toBeVisible()
  await page.goBack()
  await expect(sheet).toBeHidden()
  await expect(topPage(page, '/debug')).toBeVisible()
  await page.goBack()
  await expect(page).toHaveURL('about:blank')
})

test('a stored session survives a reload and is renewed before it ends', async ({ page }) => {
  await page.clock.install()
  await signIn(page)
  const token = () => page.evaluate(() => JSON.parse(localStorage['kobanest:user']).token)
  const first = await token()
  // The session's life counts from the answer.
  await Promise.all([page.waitForResponse('**/token/check'), page.reload()])
  await expect(page.getByTestId('user')).toHaveText('Linh')
  expect(await token()).toBe(first)

  // The token lives for two hours.
  const renewed = page.waitForResponse(/account_session\/exchange/)
  await page.clock.runFor('01:10:00')
  await renewed
  await expect.poll(token).not.toBe(first)
  await page.getByTestId('calls').click()
  await expect(toast(page)).toContainText('10 answers')
})

test('a slow token check keeps the profile that came meanwhile', async ({ page }) => {
  await signIn(page)
  const answered = new Promise<() => Promise<void>>((hold) => {
    void page.route('**/token/check', async (route) => {
      const response = await route.fetch()
      hold(() => route.fulfill({ response }))
    })
  })
  await page.goto('/?again#/pages/index')
  const release = await answered
  await callAs(page, 'linh', '/kobanest/user/profile', { nickname: 'Linh Tran' })
  await open(page, '/pages/user')
  await expect(topPage(page, '/pages/user')).toContainText('Linh Tran')
  const settings = page.waitForResponse(/common\/init/)
  await release()
  await settings
  await expect(topPage(page, '/pages/user')).toContainText('Linh Tran')
  expect(await storedUser(page)).toMatchObject({ nickname: 'Linh Tran' })
})

test.describe('when something is wrong', () => {
  test.use({ tolerated: /Failed to load resource|account-switch/ })

  test('a dead session ends in one message and one sign-in page, however many calls notice', async ({ page }) => {
    await signIn(page)
    await dev(page, '/dev/endSessions', { refresh: true })
    await page.getByTestId('calls').click()
    await expect(toast(page)).toHaveText('!ログインの有効期限が切れました。再度ログインしてください')
    await expect(topPage(page, '/pages/user/auth/auth')).toBeVisible()
    await expect(page.locator('.visit')).toHaveCount(2)
    await page.goBack()
    await expect(page.getByTestId('user')).toHaveText('nobody')
    await page.getByTestId('sign-in').click()
    await expect(page.getByTestId('user')).toHaveText('Linh')
  })

  test('a page that needs somebody signed in asks for it when the stored session is dead', async ({ page }) => {
    await signIn(page)
    await dev(page, '/dev/endSessions', { refresh: true })
    await page.goto('/?again#/pages/user/scoreLog')
    await expect(topPage(page, '/pages/user/auth/auth')).toBeVisible()
  })

  /** The server turns every exchange of a refresh token down without a reason. */
  const refuseExchanges = (page: Page, status: number, msg = '') =>
    misbehave(page, { path: '/kobanest/account_session/exchange', answer: { status, body: { code: 0, msg } } })

  for (const address of ['/pages/cart', '/pages/user/scoreLog', '/pages/user/setting/about'])
    test(`a launch on ${address} that can not renew a dead session says so and asks to sign in`, async ({ page }) => {
      await signIn(page)
      await dev(page, '/dev/endSessions')
      await refuseExchanges(page, 403)
      await page.goto(`/?again#${address}`)
      await expect(toast(page)).toHaveText('!ログインの有効期限が切れました。再度ログインしてください')
      await expect(topPage(page, '/pages/user/auth/auth')).toBeVisible()
      expect(await storedUser(page)).toBeNull()
    })

  test('a refusal that may pass signs nobody out', async ({ page }) => {
    await signIn(page)
    await dev(page, '/dev/endSessions')
    await refuseExchanges(page, 200, '请求过于频繁')
    await page.getByTestId('calls').click()
    await expect(toast(page)).toHaveText('!通信エラーです。しばらくしてからもう一度お試しください')
    await expect(page.getByTestId('user')).toHaveText('Linh')
    await dev(page, '/dev/behave')
    await page.getByTestId('calls').click()
    await expect(toast(page)).toContainText('10 answers')
  })

  const FAULTS = [
    ['an HTML page', { answer: 'html' }, 'リクエストに失敗しました。しばらくしてからもう一度お試しください'],
    ['no answer', { answer: 'drop' }, '通信エラーです。しばらくしてからもう一度お試しください'],
    ['silence', { answer: 'silence' }, '通信エラーです。しばらくしてからもう一度お試しください'],
    [
      'a fault of the server',
      { answer: { status: 503 } },
      'サーバーが混み合っています。しばらくしてからもう一度お試しください',
    ],
  ] as const
  for (const [name, fault, words] of FAULTS)
    test(`${name} in place of data ends in one message, and the next try works`, async ({ page }) => {
      await signIn(page)
      await misbehave(page, { path: '/kobanest/account_session', ...fault })
      if (name === 'silence') await page.evaluate(stretchTimeouts, 1 / 30)
      await page.getByTestId('calls').click()
      await expect(toast(page)).toHaveText(`!${words}`)
      if (name === 'silence') await page.evaluate(stretchTimeouts, 30)
      await dev(page, '/dev/behave')
      await page.getByTestId('calls').click()
      await expect(toast(page)).toContainText('10 answers')
    })

  test('the app starts without a back-end, and gets its settings once there is one', async ({ page }) => {
    await misbehave(page, { path: '/kobanest', answer: 'drop' })
    await page.goto('/')
    await expect(toast(page)).toContainText('通信エラーです')
    await page.getByTestId('tab-user').click()
    await expect(topPage(page, '/pages/user')).toBeVisible()
    await dev(page, '/dev/behave')
    const settings = page.waitForResponse(/common\/init/)
    // The user leaves the app and comes back.
    await leaveAndReturn(page)
    expect((await settings).ok()).toBe(true)
  })
})

test('the first screen needs at most 114 KB of compressed script and style', async ({ browser, baseURL }) => {
  const files = await firstScreenFiles(await browser.newPage({ baseURL, locale: 'ne-NP' }))
  expect(kilobytes(files), files.map(({ name, bytes }) => `${bytes} ${name}`).join('\n')).toBeLessThan(114)
  expect(kilobytes(files)).toBeGreaterThan(30)
})

test.describe('when the HTML cleaner can not be loaded', () => {
  test.use({ tolerated: /ERR_FAILED/ })

  test('an article says so, and can be tried again', async ({ page }) => {
    await page.route(/purify/, (route) => route.abort(), { times: 1 })
    await page.goto('/#/pages/article/advert?id=301')
    await expect(page.getByRole('alert')).toContainText('本文を読み込めませんでした')
    await page.getByRole('button', { name: '再読み込み' }).click()
    await expect(page.locator('.rich')).toContainText(/\S/)
  })
})

test.describe('when a release has taken a file away', () => {
  test.use({ tolerated: /ERR_FAILED/ })

  test('another try to open a wheel loads the app anew', async ({ page }) => {
    await page.route(/PickerWheel/, (route) => route.abort())
    await page.goto('/#/debug')
    await page.getByRole('button', { name: 'Birthday' }).click()
    const loaded = page.waitForEvent('load')
    await page.getByRole('dialog').getByRole('button', { name: '再読み込み' }).click()
    await loaded
  })
})

test('a pick reaches the page below after a reload', async ({ page }) => {
  await page.goto('/#/debug')
  await page.getByTestId('pick-city').click()
  await expect(page).toHaveURL(/pick=1/)
  await page.reload()
  await page.getByRole('button', { name: 'Osaka' }).click()
  await expect(page.getByTestId('pick-city')).toHaveText('Osaka')
})

test('the Tab key comes to a foot bar first, and shows the cards of a strip whole', async ({ page }) => {
  await page.goto('/#/pages/forum/v2/postDetails?id=501')
  const comment = topPage(page).getByTestId('write-comment')
  await expect(comment).toBeVisible()
  await page.keyboard.press('Tab')
  await expect(comment).toBeFocused()

  await open(page, '/pages/index')
  const cards = topPage(page, '/pages/index').getByTestId('goods').getByRole('button')
  await cards.nth(1).focus()
  await page.keyboard.press('Tab')
  await expect(cards.nth(2)).toBeFocused()
  await expect(cards.nth(2)).toBeInViewport({ ratio: 1 })
})

test('a page scrolls an element to just below its bar', async ({ page }) => {
  await page.goto('/#/debug')
  await page.getByRole('button', { name: 'Scroll here' }).click()
  const gap = async () => {
    const bar = await page.locator('.k-bar').first().boundingBox()
    const section = await page.getByTestId('frame').boundingBox()
    return Math.round(Number(section?.y) - Number(bar?.y) - Number(bar?.height))
  }
  await expect.poll(gap).toBe(8)
})

test.describe('a page that throws while it is drawn', () => {
  test.use({ tolerated: /Broken on purpose/ })

  // A release of Vue names the place of an error by a code, which the unit tests never see.
  test('has a bar and can be tried again', async ({ page }) => {
    await page.goto('/#/debug')
    await page.getByRole('button', { name: 'Throw' }).click()
    await expect(page.getByRole('alert')).toContainText('ページを読み込めませんでした')
    await expect(page.getByRole('button', { name: 'ホームへ' })).toBeVisible()
    await page.getByRole('button', { name: '再読み込み' }).click()
    await expect(page.getByTestId('frame')).toBeVisible()
  })
})
