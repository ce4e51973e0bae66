// Ads and their measurement, with the stand-in's pretend shell.

import type { Page } from '@playwright/test'
import { expect, open, requestCode, signIn, test, topPage } from './app'
import { button, dialog } from './controls'
import { showApp, startShell } from './phone'

const FORUM = '/pages/forum/v2/home'
const ARTICLE = '/pages/article/details?id=12'
const ABOUT = '/pages/user/setting/about'

const banner = (page: Page) => page.getByTestId('test-banner')
const slot = (page: Page) => topPage(page).getByTestId('ad-slot')

const shellCalls = (page: Page, wanted: RegExp) =>
  page
    .evaluate(() => (window as unknown as { pretendShell: { calls: string[] } }).pretendShell.calls)
    .then((calls) => calls.filter((call) => wanted.test(call)))

/** Puts the slot's top edge at this distance from the window's, as far as the page scrolls. */
async function scrollSlotTo(page: Page, top: number): Promise<void> {
  await expect(slot(page)).toBeVisible()
  await slot(page).evaluate(
    (slot, top) => slot.closest('.page')?.scrollBy(0, slot.getBoundingClientRect().y - top),
    top,
  )
}

const expectBannerInSlot = (page: Page) =>
  expect(async () => {
    await expect(banner(page)).toBeVisible({ timeout: 500 })
    expect(await banner(page).boundingBox()).toEqual(await slot(page).boundingBox())
  }).toPass({ timeout: 10_000 })

async function register(page: Page): Promise<void> {
  await open(page, '/pages/user/auth/auth')
  await topPage(page).getByTestId('email').click()
  await page.locator('[name=email]').fill('newcomer@example.com')
  await page.locator('[name=code]').fill(await requestCode(page))
  await button(page, 'ログイン').click()
  await expect(page).toHaveURL(/auth\/perfect$/)
}

test('the banner follows its slot in the forum home, and leaves with the page and the app', async ({ page }) => {
  await page.goto(`/?shell=android#${FORUM}`)
  await scrollSlotTo(page, 0)
  await expectBannerInSlot(page)
  const { y } = (await slot(page).boundingBox()) ?? { y: 0 }
  await scrollSlotTo(page, y + 5)
  await expectBannerInSlot(page)
  await scrollSlotTo(page, y + 80)
  await expect(banner(page)).toBeHidden()
  await scrollSlotTo(page, 0)
  await expectBannerInSlot(page)

  await open(page, '/pages/forum/v2/search')
  await expect(banner(page)).toBeHidden()
  await page.goBack()
  await expectBannerInSlot(page)

  await showApp(page, false)
  await expect(banner(page)).toBeHidden()
  await showApp(page, true)
  await expectBannerInSlot(page)
})

test('an article over the forum home has the banner, but not under its bar, panel or sheet', async ({ page }) => {
  await startShell(page, 'ios')
  await signIn(page, FORUM)
  await expect(slot(page)).toBeVisible()
  await open(page, ARTICLE)
  // Without them the page is too short to scroll as far.
  await expect(topPage(page).getByTestId('comment').first()).toBeVisible()
  await scrollSlotTo(page, 40)
  await expect(banner(page)).toBeHidden()
  await scrollSlotTo(page, 50)
  await expectBannerInSlot(page)

  for (const opener of [
    topPage(page).getByTestId('write-comment'),
    topPage(page).getByTestId('comment').first().getByRole('button').last(),
  ]) {
    await opener.click()
    await expect(banner(page)).toBeHidden()
    await page.goBack()
    await expectBannerInSlot(page)
  }
})

test('on Android only an answer to the question changes the consent', async ({ page }) => {
  const measurement = () => shellCalls(page, /Measurement.*(setConsent|activate|pause)/).then(String)
  await startShell(page, 'android')
  await signIn(page, ABOUT)
  await expect.poll(measurement).toMatch(/^[\w.]+setConsent\(true\),[\w.]+activate\(\)$/)
  await expect(page.getByRole('switch')).toHaveCount(0)

  await button(page, '広告の効果測定').click()
  await expect(dialog(page)).toContainText('Google・Meta・TikTok')
  await page.keyboard.press('Escape')
  await expect(dialog(page)).toBeHidden()
  expect(await measurement()).toMatch(/activate\(\)$/)

  await button(page, '広告の効果測定').click()
  await button(page, '許可しない').click()
  await showApp(page, false)
  await showApp(page, true)
  await expect.poll(measurement).toMatch(/setConsent\(false\),[\w.]+pause\(\),[\w.]+pause\(\)$/)

  await button(page, '広告のプライバシー設定').click()
  await expect(page.getByTestId('pretend-screen')).toContainText('privacy form')
})

test('on iOS usage statistics have a switch, and measurement leads to the settings', async ({ page }) => {
  await startShell(page, 'ios')
  await signIn(page, ABOUT)
  const statistics = page.getByRole('switch', { name: '利用状況の統計' })
  await expect(statistics).toBeChecked()
  await statistics.click()
  await expect.poll(() => shellCalls(page, /Google.*setConsent\(false\)/)).toHaveLength(1)
  await page.reload()
  await expect(statistics).not.toBeChecked()

  await button(page, '広告の効果測定').click()
  await expect(page.getByTestId('pretend-screen')).toContainText('settings')
})

test('a registration is reported to Meta and to the usage statistics', async ({ page }) => {
  await page.goto('/?shell=android')
  await expect(topPage(page)).toContainText(/\S/)
  await register(page)
  await expect
    .poll(() => shellCalls(page, /completeRegistration/))
    .toEqual([expect.stringMatching(/Meta.*\(\d+\)/), expect.stringMatching(/Google.*\(\d+\)/)])
})

test('an account without an e-mail address is reported only after the binding', async ({ page }) => {
  await page.goto('/?shell=android#/pages/user/auth/auth')
  const [provider] = await Promise.all([page.waitForEvent('popup'), page.getByTestId('x').click()])
  // X answers to the app's own scheme, which a real shell hands in as launch arguments.
  const choice = await provider.getByRole('link', { name: 'Aarav' }).getAttribute('href')
  const answer = await page.request.get(new URL(choice ?? '', provider.url()).href, { maxRedirects: 0 })
  await page.goto(`/?launch=${encodeURIComponent(answer.headers().location)}`)
  await page.locator('[name=email]').fill('aarav@example.com')
  await page.locator('[name=code]').fill(await requestCode(page))
  await expect.poll(() => shellCalls(page, /(Meta|Google).*getConsent/)).toHaveLength(2)
  expect(await shellCalls(page, /completeRegistration/)).toEqual([])
  await topPage(page).locator('[type=submit]').click()
  await expect.poll(() => shellCalls(page, /completeRegistration/)).toHaveLength(2)
})

for (const fault of ['throw', 'never answer'])
  test(`bridges that ${fault} hold up neither a page nor a sign-in`, async ({ page }) => {
    await page.addInitScript((fault) => {
      window.kobanestSystem = { os: 'android' }
      window.kobanestShell = {
        has: (plugin) => plugin.endsWith('Bridge'),
        call: () => (fault === 'throw' ? Promise.reject(new Error('broken')) : new Promise(() => {})),
        on: () => () => {},
      }
    }, fault)
    await page.goto(`/#${FORUM}`)
    await expect(slot(page)).toBeAttached()
    await expect(slot(page)).toBeHidden()
    await register(page)
  })

test('a browser has no gap for a banner, no privacy row and no record of a registration', async ({ page }) => {
  await page.goto(`/#${FORUM}`)
  await expect(slot(page)).toBeAttached()
  await expect(slot(page)).toBeHidden()
  await register(page)
  await open(page, ABOUT)
  await expect(topPage(page).locator('.k-cell').last()).toHaveText('プライバシーポリシー')
  expect(await page.evaluate(() => Object.keys(localStorage).join())).not.toContain('pending-registration')
})
