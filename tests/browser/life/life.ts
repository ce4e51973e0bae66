// Long roads from an empty browser, through the screens alone. Each is written for any language and device and names
// the setting that it runs in; `SETTING=phone` or `SETTING=desktop` runs them all in one.

import { devices, type Locator, type Page } from '@playwright/test'
import { test as base, expect, requestCode, storedUser, topPage } from '../app'
import { dialog, sheet } from '../controls'
import { type Language, wording } from './wording'

const SETTINGS = {
  phone: { locale: 'vi-VN' },
  desktop: {
    locale: 'ja-JP',
    userAgent: devices['Desktop Chrome'].userAgent,
    viewport: { width: 1280, height: 800 },
    deviceScaleFactor: 1,
    isMobile: false,
    hasTouch: false,
  },
}
type Setting = keyof typeof SETTINGS

const TABS = { index: '/pages/index', discover: '/pages/forum/v2/home', mall: '/pages/home', user: '/pages/user' }
const ANNOUNCEMENTS = 2
const LINHS_INVITATION = '/#/pages/user/auth/auth?invite_code=87EXHT&open_app=1'

/** The last number of a text, however its digits are grouped. */
const figureIn = (text: string) =>
  Number(
    text
      .match(/\d[\d,.]*/g)
      ?.at(-1)
      ?.replace(/\D/g, ''),
  )

export class Life {
  /** What went out with the session of a user who had left. */
  readonly leaks: string[] = []
  private formerToken = ''
  private touched = [0, 0]

  constructor(
    readonly page: Page,
    private readonly language: Language,
    private readonly hasTouch: boolean,
  ) {
    page.on('request', (request) => {
      const sent = JSON.stringify([request.url(), request.headers(), request.postData()])
      if (this.formerToken && sent.includes(this.formerToken)) this.leaks.push(request.url())
    })
  }

  say = (japanese: string) => wording(japanese, this.language)
  at = (route = '') => topPage(this.page, route && `/pages/${route}`)
  on = (testId: string) => this.at().getByTestId(testId)
  field = (name: string) => this.at().locator(`[name=${name}]`)
  sheet = () => sheet(this.page).last()
  button = (japanese: string, within = this.at()) =>
    within.getByRole('button', { name: new RegExp(`^(${this.say(japanese).source})$`) })

  /** Each in turn, with a finger or the mouse. A text is a test id of the page on top. */
  async tap(...targets: (Locator | string)[]): Promise<void> {
    for (const target of targets) {
      const control = typeof target === 'string' ? this.on(target) : target
      if (this.hasTouch) await this.touch(control)
      else await control.click()
    }
  }

  /** Whoever taps the same place again has first seen what lies there now. */
  private async touch(control: Locator): Promise<void> {
    await control.scrollIntoViewIfNeeded()
    const { x = 0, y = 0, width = 0, height = 0 } = (await control.boundingBox()) ?? {}
    const [left, top] = [x + width / 2, y + height / 2]
    if (Math.hypot(left - this.touched[0], top - this.touched[1]) < 24) await this.page.waitForTimeout(700)
    await control.tap()
    this.touched = [left, top]
  }

  agree = () => this.tap(dialog(this.page).getByRole('button').last())

  /** In each place that the locator finds. */
  expectFigure = (places: Locator, figure: number) =>
    expect.poll(async () => [...new Set((await places.allInnerTexts()).map(figureIn))], `${places}`).toEqual([figure])

  /** Goes back until there is a tab bar. */
  async toTab(tab: keyof typeof TABS): Promise<void> {
    const arrived = topPage(this.page, TABS[tab])
    const inTabBar = this.at().locator(`[data-test=tab-${tab}]:not([aria-current])`)
    const way = inTabBar.or(this.button('戻る')).or(this.at().locator('button:has(.lucide-house):not(nav *)'))
    await expect(async () => {
      if (!(await arrived.isVisible())) await way.first().click({ timeout: 2000 })
      await expect(arrived).toBeVisible({ timeout: 500 })
    }).toPass({ intervals: [0], timeout: 30_000 })
  }

  /** Through a row of the user's own tab. */
  async toOwn(...targets: (Locator | string)[]): Promise<void> {
    await this.toTab('user')
    await this.tap(...targets)
  }

  /** The first launch, in Tokyo. */
  async launch(): Promise<void> {
    await this.page.goto('/')
    await this.tap('tokyoMetroCore')
    await expect(this.at('index').getByTestId('feed').locator('article').first()).toBeAttached()
  }

  /** By Linh's invitation, which brings 200 points. Answers the new user's name. */
  async register(): Promise<string> {
    await this.page.goto(LINHS_INVITATION)
    await this.tap('email')
    await this.field('email').fill('newcomer@example.com')
    await this.field('code').fill(await requestCode(this.page))
    await this.tap(this.at().locator('[type=submit]'))
    await expect(this.at('user/auth/perfect').locator('[name=invite]')).toHaveValue('87EXHT')
    await this.tap(this.at().locator('[type=submit]'))
    await this.agree()
    await expect(this.at('index')).toBeVisible()
    return (await storedUser(this.page)).nickname
  }

  /** Signs a sample user in beside the accounts that are there. */
  addAccount = (username: string) =>
    this.changeUser(async () => {
      await this.tap('add', this.at('user/auth/auth').getByTestId('account'))
      await this.field('account').fill(username)
      await this.field('password').fill('kobanest1')
      await this.tap(this.at().locator('[type=submit]'), this.at('index').getByTestId('tab-user'))
    })

  switchTo = (name: string) => this.changeUser(() => this.tap(this.on('account').filter({ hasText: name })))

  private async changeUser(change: () => Promise<void>): Promise<void> {
    await this.toOwn('settings', 'security', 'switch')
    await expect(this.on('add')).toBeVisible()
    const former = await storedUser(this.page)
    this.formerToken = ''
    await change()
    await expect(this.at('user').getByTestId('profile')).not.toHaveText(former.nickname)
    this.formerToken = former.token
  }

  /** How many are unread on the user's tab, beside the announcements that every newcomer finds. */
  async expectNotices(unread: number): Promise<void> {
    await this.toTab('user')
    await this.expectFigure(this.on('notices'), unread + ANNOUNCEMENTS)
  }

  /** On the user's tab, above the log and in its newest row. */
  async expectPoints(points: number): Promise<void> {
    await this.toTab('user')
    await this.expectFigure(this.on('pointsLabel'), points)
    await this.tap('pointsLabel')
    await this.expectFigure(this.on('balance'), points)
    await this.expectFigure(this.on('change').first(), points)
  }
}

export const test = base.extend<{ life: Life }>({
  life: async ({ page, locale, hasTouch }, use) => {
    const life = new Life(page, locale as Language, hasTouch)
    await use(life)
    expect(life.leaks).toEqual([])
  },
})

export function liveIn(setting: Setting): void {
  test.describe.configure({ timeout: 300_000 })
  test.use({
    ...SETTINGS[(process.env.SETTING as Setting | undefined) ?? setting],
    storageState: { cookies: [], origins: [] },
    permissions: ['clipboard-read', 'clipboard-write'],
    actionTimeout: 20_000,
  })
}
