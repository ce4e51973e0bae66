// Takes phone-sized pictures of a page in Japanese and Nepali, and prints what the browser complained of:
//   PORT=5173 node scripts/picture.mjs "/pages/user" [languages] [widths] [--full] [--user]
// The app must run at PORT. --full takes the whole page, --user signs the first sample user in.

import { mkdirSync } from 'node:fs'
import { chromium, devices, selectors } from '@playwright/test'
import { ensureChromium } from './chromium.mjs'

selectors.setTestIdAttribute('data-test')
const options = process.argv.slice(2).filter((word) => word.startsWith('--'))
const [address = '/pages/index', languages = 'ja-JP,ne-NP', widths = '390'] = process.argv
  .slice(2)
  .filter((word) => !word.startsWith('--'))
const folder = 'node_modules/.cache/pictures'
mkdirSync(folder, { recursive: true })

const base = `http://127.0.0.1:${process.env.PORT ?? 5173}`
const browser = await chromium.launch({ executablePath: await ensureChromium() })
for (const locale of languages.split(','))
  for (const width of widths.split(',').map(Number)) {
    const context = await browser.newContext({
      ...devices['Pixel 7'],
      viewport: { width, height: 844 },
      deviceScaleFactor: 2,
      locale,
      timezoneId: 'Asia/Tokyo',
    })
    await context.addInitScript(() => localStorage.setItem('kobanest:first_launch_map_done', '1'))
    const page = await context.newPage()
    page.on(
      'console',
      (message) =>
        ['error', 'warning'].includes(message.type()) && console.log(locale, message.text(), message.location().url),
    )
    page.on('pageerror', (error) => console.log(locale, String(error)))
    if (options.includes('--user')) {
      await page.goto(`${base}/#/debug`)
      await page.getByTestId('sign-in').click()
      await page.waitForFunction(() => localStorage['kobanest:user']?.includes('asr1_'))
    }
    await page.goto(`${base}/?${Date.now()}#${address}`)
    // `npm run dev` makes a page's files only when they are first asked for.
    await page
      .locator('.visit')
      .filter({ hasText: /\S/ })
      .first()
      .waitFor()
      .catch(() => {})
    await page.waitForTimeout(1500)
    if (options.includes('--full')) {
      const height = await page.evaluate(() =>
        Math.max(844, ...[...document.querySelectorAll('.page')].map((p) => p.scrollHeight)),
      )
      await page.setViewportSize({ width, height: Math.min(height, 4000) })
      await page.waitForTimeout(300)
    }
    const file = `${folder}/${address.replace(/[^\w]+/g, '_').slice(1, 60)}-${locale}-${width}.png`
    await page.screenshot({ path: file })
    console.log(file)
    await context.close()
  }
await browser.close()
