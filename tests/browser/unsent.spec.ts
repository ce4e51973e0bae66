// What was typed and not sent belongs to its page.

import type { Page } from '@playwright/test'
import { expect, open, signIn, test, toast, topPage } from './app'
import { agree, signInByForm } from './controls'
import { ownBrowser } from './phone'
import { bodiesTo } from './requests'
import { dev } from './standIn'

test.use(ownBrowser)

const POST = '/pages/forum/v2/postDetails?id=501'
const comment = (page: Page) => page.getByTestId('comment-panel').locator('textarea')

/** By another tab of the same browser, so that no request is under way. */
async function endSession(page: Page): Promise<void> {
  // The image has the app's origin but runs none of its code, so this tab only touches the shared
  // localStorage. The app's own tab hears of the removal through the storage event.
  const otherTab = await page.context().newPage()
  await otherTab.goto('/static/images/logo.svg')
  await otherTab.evaluate(() => localStorage.removeItem('kobanest:user'))
  await otherTab.close()
}

/**
 * Each entry breaks into the page under test and returns once the same user can go on there. The
 * loop below makes two tests out of each, one for a form and one for a reply.
 */
const INTERRUPTIONS: Record<string, (page: Page) => Promise<unknown>> = {
  'the end of the session': async (page) => {
    await endSession(page)
    // Where only members may be, the page has made room for the sign-in by itself.
    if (page.url().includes('postDetails')) await open(page, '/pages/user/auth/auth')
    await signInByForm(page)
  },
  'a reload': (page) => page.reload(),
  'a reload after the end of the session': async (page) => {
    // Here the stored user is left in place and the sessions are ended by a dev call instead, so
    // the page finds out only when it loads again.
    await dev(page, '/dev/endSessions', { refresh: true })
    await page.reload()
    await expect(toast(page)).toContainText('ログインの有効期限')
    if (page.url().includes('postDetails')) await open(page, '/pages/user/auth/auth')
    await page.getByTestId('google').click()
    await page.getByRole('link', { name: 'Linh' }).click()
  },
}

for (const [name, interrupt] of Object.entries(INTERRUPTIONS)) {
  test(`a form keeps all its fields through ${name}, and goes with its page`, async ({ page }) => {
    // The user page comes first so that the report form has a page beneath it, to which goBack can
    // return when the form is to be closed.
    await signIn(page, '/pages/user')
    await open(page, '/pages/forum/report?target_type=post&id=40900')
    const report = topPage(page, '/pages/forum/report')
    await report.getByText('詐欺').click()
    await report.getByRole('textbox').fill('前払いだけを求めます')
    await interrupt(page)
    await expect(report.getByRole('textbox')).toHaveValue('前払いだけを求めます')
    await expect(report.getByRole('radio', { name: '詐欺' })).toBeChecked()
    await page.goBack()
    // The old form has to be gone before a new one opens, or the last check could look at the
    // wrong one.
    await expect(report).toBeHidden()
    await open(page, '/pages/forum/report?target_type=post&id=40900')
    // The text field shows only after a reason was chosen, so a hidden field means that neither
    // the choice nor the text has survived the closing of the page.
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
    // The panel is opened by the general comment button and not by the reply button of the
    // comment. The target can therefore come only from what was kept with the text.
    await page.getByTestId('post-dock').getByRole('button', { name: 'コメントを入力' }).click()
    await expect(comment(page)).toHaveValue('助かりました')
    const sent = bodiesTo(page, '/comment/submit')
    await page.getByTestId('comment-panel').getByRole('button', { name: '送信' }).click()
    // toMatchObject also compares the length of arrays, so this asks for exactly one sent comment,
    // with the number from the anchor above.
    await expect.poll(() => sent).toMatchObject([{ reply_target_comment_id: 950_034 }])
  })
}

test('what a reload has brought back goes with its page, too', async ({ page }) => {
  await signIn(page, '/pages/index')
  await open(page, '/pages/user/feedback/feedback')
  await topPage(page).getByRole('textbox').fill('文字が小さい')
  // The feedback page now lies below the user page, so the reload has to bring back its text while
  // it is covered. The tab then leaves both pages, and with them the text has to go.
  await open(page, '/pages/user')
  await page.waitForTimeout(500)
  await page.reload()
  await topPage(page, '/pages/user').getByTestId('tab-mall').click()
  await expect(topPage(page, '/pages/home')).toBeVisible()
  await open(page, '/pages/user/feedback/feedback')
  await expect(topPage(page).getByRole('textbox')).toHaveValue('')
})

const COMPOSE = '/pages/forum/v2/release'
const field = (page: Page, name: string) => topPage(page).locator(`[name=${name}]`)

test('a secret stays under its name after a reload, on the older compose page too', async ({ page }) => {
  await signIn(page, `${COMPOSE}?category_id=8`)
  await field(page, 'displayName').fill('通りすがり')
  await field(page, 'title').fill('だれにも言えない話')
  await field(page, 'content').fill('聞いてください')
  await page.reload()
  await expect(field(page, 'displayName')).toHaveValue('通りすがり')
  // The older page opens on top of the newer one and has to pick up the same draft, name included.
  // If the name were lost on the way, the secret would go out under the account's own name.
  await open(page, '/pages/forum/release')
  await expect(topPage(page, '/pages/forum/release').locator('[name=displayName]')).toHaveValue('通りすがり')
  const sent = bodiesTo(page, '/bbs/post/submit')
  await topPage(page, '/pages/forum/release').getByTestId('submit').click()
  await expect.poll(() => sent).toMatchObject([{ display_name_override: '通りすがり' }])
  // The page below had the same draft.
  await expect(topPage(page, '/pages/forum/v2/postDetails')).toContainText('だれにも言えない話')
  await page.goBack()
  // Publishing from the upper page must empty the lower one as well, or the same post could be
  // sent a second time from there.
  await expect(topPage(page, COMPOSE).locator('[name=title]')).toHaveValue('')
})

test('a new post that was reloaded before its answer says that it may be out', async ({ page }) => {
  await signIn(page, COMPOSE)
  await field(page, 'title').fill('川沿いの桜')
  await field(page, 'content').fill('今日が満開です')
  // The request does reach the server, but the page never gets the response, since the route is
  // neither fulfilled nor continued. This is the state in which the app can't know whether the
  // post is out.
  await page.route('**/bbs/post/submit', async (route) => void (await route.fetch()))
  // The wait starts together with the click, so the request can't slip by before anybody listens
  // for it.
  await Promise.all([page.waitForRequest('**/bbs/post/submit'), topPage(page).getByTestId('submit').click()])
  // Gives the server time to take the post in; a reload at once would race with it.
  await page.waitForTimeout(500)
  await page.reload()
  await expect(field(page, 'title')).toHaveValue('川沿いの桜')
  await agree(page, '自分の投稿を見る')
  await expect(topPage(page, '/pages/forum/v2/homepage')).toContainText('川沿いの桜')
})

test('a comment that was reloaded before its answer is not offered again', async ({ page }) => {
  await signIn(page, POST)
  const write = page.getByTestId('post-dock').getByRole('button', { name: 'コメントを入力' })
  await write.click()
  await comment(page).fill('今日が満開です')
  await page.route('**/bbs/comment/submit', async (route) => void (await route.fetch()))
  const send = page.getByTestId('comment-panel').getByRole('button', { name: '送信' })
  await Promise.all([page.waitForRequest('**/bbs/comment/submit'), send.click()])
  await page.waitForTimeout(700)
  await page.reload()
  await write.click()
  // Unlike the new post above, the comment's text does not come back, because the reloaded page
  // already shows the comment itself.
  await expect(comment(page)).toHaveValue('')
  await expect(topPage(page)).toContainText('今日が満開です')
})

test('an edit is still there when the session has ended on saving it', async ({ page }) => {
  await signIn(page, COMPOSE)
  await field(page, 'title').fill('川沿いの桜')
  await field(page, 'content').fill('今日が満開です')
  await topPage(page).getByTestId('submit').click()
  const details = topPage(page, '/pages/forum/v2/postDetails')
  await expect(details).toContainText('川沿いの桜')
  // The app's route stands behind the "#", where URL.searchParams does not look, so the query is
  // cut off at the question mark by hand: from "…/postDetails?id=501" this takes 501.
  const id = new URLSearchParams(page.url().split('?')[1]).get('id')
  await open(page, `${COMPOSE}?edit_post_id=${id}`)
  await expect(field(page, 'title')).toHaveValue('川沿いの桜')
  await field(page, 'title').fill('川沿いの夜桜')
  // The session ends after the edit was typed and before it is saved, so the first submit leads to
  // the sign-in. The edit must be back in the field afterwards, and it takes a second submit to
  // save it.
  await dev(page, '/dev/endSessions', { refresh: true })
  await topPage(page).getByTestId('submit').click()
  await signInByForm(page)
  await expect(field(page, 'title')).toHaveValue('川沿いの夜桜')
  await topPage(page).getByTestId('submit').click()
  await expect(details).toContainText('川沿いの夜桜')
})

test('what is typed while a comment goes out stays, and so does a like while the post loads anew', async ({ page }) => {
  const held: Record<string, () => void> = {}
  const hold = (path: string) =>
    page.route(`**${path}`, async (route) => {
      // The response is fetched before the wait, so it shows the server's state at the time of the
      // request. The detail that is let go after the like was therefore made before it.
      const response = await route.fetch()
      await new Promise<void>((release) => {
        held[path] = release
      })
      await route.fulfill({ response })
    })
  const release = async (path: string) => {
    // The resolver exists only once the request has come in and been answered by the server, so
    // release waits for it instead of calling something undefined.
    await expect.poll(() => path in held).toBe(true)
    held[path]()
  }
  await signIn(page, POST)
  const dock = page.getByTestId('post-dock')
  await dock.getByRole('button', { name: 'コメントを入力' }).click()
  await comment(page).fill('助かりました')
  await hold('/comment/submit')
  await hold('/post/detail?*')
  await page.getByTestId('comment-panel').getByRole('button', { name: '送信' }).click()
  await comment(page).fill('助かりました それから')
  await release('/comment/submit')
  // Only the part that was sent is taken away: "助かりました それから" minus "助かりました" leaves "それから", without
  // the space between them.
  await expect(comment(page)).toHaveValue('それから')
  await page.goBack()
  const like = dock.getByRole('button', { name: /いいね/ })
  await like.click()
  await expect(like).toHaveAttribute('aria-pressed', 'true')
  await release('/post/detail?*')
  // The button is already pressed, so without a pause the next check would pass before the late
  // post detail had any chance to undo the like.
  await page.waitForTimeout(500)
  await expect(like).toHaveAttribute('aria-pressed', 'true')
})

test('a board’s new introduction outlives a reload', async ({ page }) => {
  await signIn(page, '/pages/forum/Introduction?category_id=5', 'admin')
  // A function and not a single click, because editing has to be opened again after the reload.
  const edit = () => topPage(page).getByRole('button', { name: '編集', exact: true }).click()
  await edit()
  await field(page, 'intro').fill('まずここを読んでください')
  await page.reload()
  await edit()
  await expect(field(page, 'intro')).toHaveValue('まずここを読んでください')
})
