/*
 * Times single keystrokes in a post form that a stored draft has filled almost to 5,000 characters
 * and 30 photos. The same keys are timed at full speed and then on the slowed processor; in that
 * order, because the slowdown stays on.
 */
import { expect } from '@playwright/test'
import { signIn, topPage } from '../browser/app'
import { bench, record } from './bench'
import { slowToPhone } from './phone'

bench('a keystroke in a full post', async ({ page }) => {
  // Eighty lines are more than enough, so the cut sets the length; the forty keys below take it
  // from 4,950 to 4,990.
  const content = '在留カードの**更新**は https://example.com/visa で予約できます。Đặt lịch *trước* nhé.\n'
    .repeat(80)
    .slice(0, 4950)
  const images = Array.from({ length: 30 }, (_, i) => `/uploads/p${(i % 6) + 1}.svg`)
  // Runs before the app's own scripts, so the form finds the draft when it opens.
  await page.addInitScript(
    (draft) => {
      localStorage['kobanest:forum_release_draft'] = JSON.stringify(draft)
    },
    { content, images },
  )
  await signIn(page, '/pages/forum/v2/release')
  await expect(topPage(page).getByTestId('photo-tile')).toHaveCount(30)
  await expect(topPage(page).getByTestId('preview')).toContainText('在留カード')
  await topPage(page).locator('[name=content]').focus()
  await page.keyboard.press('Control+End')

  // From the key going down until the draft is stored, the preview changed and the page laid out.
  async function timeKey(): Promise<number> {
    const watch = await page.evaluateHandle(() => {
      let start = 0
      // Capturing on the window starts the clock before the handlers further down see the key.
      addEventListener('keydown', () => (start = performance.now()), { capture: true, once: true })
      const time = new Promise<number>((resolve) => {
        const preview = document.querySelector('[data-test=preview]') as HTMLElement
        const observer = new MutationObserver(() => {
          observer.disconnect()
          // Forces the layout now, so that its cost falls within the measured time.
          preview.getBoundingClientRect()
          resolve(performance.now() - start)
        })
        observer.observe(preview, { childList: true, subtree: true, characterData: true })
      })
      // The promise is wrapped because a bare one would be awaited here, before the key that
      // resolves it is pressed.
      return { time }
    })
    await page.keyboard.press('a')
    return watch.evaluate(({ time }) => time)
  }

  const row = 'A keystroke with 5,000 characters and 30 photos'
  for (let key = 0; key < 20; key++) record(`${row}, this computer`, await timeKey(), { aim: 16 })
  await slowToPhone(page)
  for (let key = 0; key < 20; key++) record(row, await timeKey(), { aim: 16 })
})
