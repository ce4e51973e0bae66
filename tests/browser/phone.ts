// What a phone does beside the app. Another tab hides no page of these tests.

import { devices, type Page } from '@playwright/test'

/** For what only a phone's own browser does, such as to print or to sign in with Google: `test.use(ownBrowser)`. */
export const ownBrowser = { userAgent: devices['Pixel 7'].userAgent }

/** The tab keeps the stand-in's pretend shell from here on. */
export const startShell = (page: Page, os: 'android' | 'ios') =>
  page.addInitScript((os) => sessionStorage.setItem('pretend-shell:os', os), os)

export const showApp = (page: Page, visible: boolean) =>
  page.evaluate(
    (value) => {
      Object.defineProperty(document, 'visibilityState', { value, configurable: true })
      document.dispatchEvent(new Event('visibilitychange'))
    },
    visible ? 'visible' : 'hidden',
  )

export async function leaveAndReturn(page: Page): Promise<void> {
  await showApp(page, false)
  await showApp(page, true)
}
