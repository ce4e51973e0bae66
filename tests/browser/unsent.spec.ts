// What was typed and not sent belongs to its page.

import type { Page } from '@playwright/test'
import { expect, open, signIn, test, topPage } from './app'
import { signInByForm } from './controls'
import { bodiesTo } from './requests'

const POST = '/pages/forum/v2/postDetails?id=501'
const comment = (page: Page) => page.getByTestId('comment-panel').locator('textarea')

/** By another tab of the same browser, so that no request is under way. */
async function endSession(page: Page): Promise<void> {
  const otherTab = await page.context().newPage()
  await otherTab.goto('/static/images/logo.svg')
  await otherTab.evaluate(() => localStorage.removeItem('kobanest:user'))
  await otherTab.close()
}

const INTERRUPTIONS: Record<string, (page: Page) => Promise<unknown>> = {
  'the end of the session': async (page) => {
    await endSession(page)
    // Where only members may be, the page has made room for the sign-in by itself.
    if (page.url().includes('postDetails')) await open(page, '/pages/user/auth/auth')
    await signInByForm(page)
  },
  'a reload': (page) => page.reload(),
}

for (const [name, interrupt] of Object.entries(INTERRUPTIONS)) {
  test(`a form keeps all its fields through ${name}, and goes with its page`, async ({ page }) => {
    await signIn(page, '/pages/user')
    await open(page, '/pages/forum/report?target_type=post&id=40900')
    const report = topPage(page, '/pages/forum/report')
    await report.getByText('詐欺').click()
    await report.getByRole('textbox').fill('前払いだけを求めます')
    await interrupt(page)
    await expect(report.getByRole('textbox')).toHaveValue('前払いだけを求めます')
    await expect(report.getByRole('radio', { name: '詐欺' })).toBeChecked()
    await page.goBack()
    await expect(report).toBeHidden()
    await open(page, '/pages/forum/report?target_type=post&id=40900')
    await expect(report.getByRole('textbox')).toBeHidden()
  })

  test(`a reply keeps whom it answers through ${name}`, async ({ page }) => {
    await signIn(page, POST)
    await topPage(page)
      .locator('[data-anchor="comment-950034"]')
      .getByRole('button', { name: '返信', exact: true })
      .click()
    await comment(page).fill('助かりました')
    await interrupt(page)
    await page.getByTestId('post-dock').getByRole('button', { name: 'コメントを入力' }).click()
    await expect(comment(page)).toHaveValue('助かりました')
    const sent = bodiesTo(page, '/comment/submit')
    await page.getByTestId('comment-panel').getByRole('button', { name: '送信' }).click()
    await expect.poll(() => sent).toMatchObject([{ reply_target_comment_id: 950_034 }])
  })
}
