// The app as its browser tests see it. Use this `test` in place of Playwright's: it fails when the page complains in
// the console or asks any other host for something.

import { randomUUID } from 'node:crypto'
import { test as base, expect, type Frame, type Page } from '@playwright/test'
import { newSession } from './standIn'

interface Fixtures {
  /** Complaints that belong to the test: `test.use({ tolerated: /status of 500/ })`. */
  tolerated: RegExp | undefined
  problems: string[]
}

const HARMLESS = [
  // Somebody signs out or changes the account while the chat is still connecting.
  /WebSocket is closed before the connection is established/,
  // The test cuts the connection while a start-up step is still fetching its file.
  /^\[start\] TypeError: Failed to fetch dynamically imported module/,
]

export const test = base.extend<Fixtures>({
  tolerated: [undefined, { option: true }],
  // Without a cookie, the app's first calls and the test's own would each start a world, and the last one would stay.
  context: async ({ context, baseURL }, use) => {
    await context.addCookies([{ name: 'world', value: randomUUID(), url: baseURL }])
    await use(context)
    // A test may end while it still fetches what the page has asked for. That alone would fail the whole run.
    for (const page of context.pages()) await page.unrouteAll({ behavior: 'ignoreErrors' })
  },
  problems: [
    async ({ page, baseURL, tolerated }, use) => {
      const problems: string[] = []
      const add = (text: string) => [...HARMLESS, tolerated].some((known) => known?.test(text)) || problems.push(text)
      page.on('console', (message) => {
        if (['error', 'warning'].includes(message.type())) add(`${message.text()} ${message.location().url}`)
      })
      page.on('pageerror', (error) => add(error.stack ?? error.message))
      page.on('request', (request) => {
        const url = request.url()
        if (/^(https?|wss?):/.test(url) && new URL(url).host !== new URL(baseURL ?? '').host) add(`Asked ${url}`)
      })
      await use(problems)
      expect(problems).toEqual([])
    },
    { auto: true },
  ],
})

export { expect }

/** The page on top of the stack, by its route; not one that is sliding away. */
export const topPage = (page: Page, route = '') =>
  page.locator(`.visit:not([inert], .page-leave-active)${route && `[data-page="${route}"]`}`)

/** What the app says in passing. A mark comes first: "OK", "!" or none. */
export const toast = (page: Page) => page.locator('.toasts')

/** Opens a page on top of the others, as a link does. */
export const open = (page: Page | Frame, route: string) =>
  page.evaluate((hash) => {
    location.hash = hash
  }, route)

/** Starts the app at an address with a sample user signed in. */
export async function signIn(page: Page, address = '/debug', username = 'linh'): Promise<void> {
  if (page.url() !== 'about:blank') await page.goto('about:blank')
  const storing = await page.addInitScript(
    (user) => {
      if (window === top) localStorage['kobanest:user'] = JSON.stringify(user)
    },
    await newSession(page, username),
  )
  // The chat's greeting and the cart are the last requests of a launch.
  const launched = ['**/chat/shake', '**/cart/synchro'].map((url) => page.waitForResponse(url))
  await Promise.all([...launched, page.goto(`/#${address}`)])
  await storing.dispose()
  await expect(topPage(page)).toContainText(/\S/)
}

/** The signed-in user as this browser keeps them, or null. */
export const storedUser = (page: Page) =>
  page.evaluate(() => JSON.parse(localStorage.getItem('kobanest:user') ?? 'null'))

/** Asks for a code by e-mail; a development build shows it. */
export async function requestCode(page: Page): Promise<string> {
  await page.getByTestId('send-code').click()
  // The countdown starts when the new code is there; until then the page may show an earlier one.
  await expect(page.getByTestId('send-code')).toContainText(/\d/)
  return /\d{6}/.exec(await page.getByTestId('debug-code').innerText())?.[0] ?? ''
}
