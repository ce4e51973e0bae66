/*
 * Walks through the user centre and the settings behind it, with the English texts. The first
 * tests check which entries a guest, a member, a moderator and an administrator get and where each
 * entry leads; visit opens an entry and comes back, so that entries can be tried one after
 * another. The later ones change something (check-in, profile, identity documents, blocked users)
 * and read the result back from the page, often after a reload, a lost call or a change made
 * elsewhere.
 */
import type { Page } from '@playwright/test'
import { expect, open, signIn, test, toast, topPage } from './app'
import { agree, button, on } from './controls'
import { notAPhoto, photo, pickFiles } from './files'
import { requestsTo } from './requests'
import { callAs, loseNextAnswer, loseNextCall } from './standIn'

const TAB = '/pages/user'

/**
 * Remembers the page it starts from by its data-page attribute, opens the entry, and goes back
 * until that page is on top again. The next visit can so start at once. The id is also given to
 * expect as its message, so that a failure in a loop names the entry.
 */
async function visit(page: Page, id: string, route: string): Promise<void> {
  const from = (await topPage(page).getAttribute('data-page')) ?? ''
  await on(page, id).click()
  await expect(topPage(page, route), id).toBeVisible()
  await page.goBack()
  await expect(topPage(page, from)).toBeVisible()
}

// The app takes its language from the browser here, and the expected texts in this file are mostly
// English.
test.use({ locale: 'en-US' })

test('a guest sees placeholders, and signs in first', async ({ page }) => {
  await page.goto(`/#${TAB}`)
  await expect(on(page, 'profile')).toHaveText('Sign in or sign up')
  await expect(on(page, 'pointsLabel')).toContainText('--')
  await expect(on(page, 'invite')).toHaveCount(0)
  // The four entries lead a guest to the sign-in, while the tools in the next line open without an
  // account.
  for (const id of ['profile', 'checkin', 'cart', 'settings']) await visit(page, id, '/pages/user/auth/auth')
  await visit(page, 'tools', '/pages/user/tools/index')
})

test('every entry opens its page', async ({ page }) => {
  // Triples the time limit, since the test below goes to 17 pages and back in one run.
  test.slow()
  await signIn(page, TAB)
  await expect(on(page, 'invite')).toContainText('87EXHT')
  const entries = {
    profile: 'forum/v2/homepage',
    medal: 'forum/v2/homepage',
    verification: 'user/setting/certificate',
    language: 'user/setting/multilingual',
    forumFollowers: 'forum/follow',
    pointsLabel: 'user/scoreLog',
    tavorine: 'article/advert',
    activity: 'user/activity/index',
    notices: 'notice/notice',
    favorites: 'forum/v2/homepage',
    invite: 'user/invite',
    mall: 'home',
    orders: 'user/order/order',
    refunds: 'user/refund/lists',
    cart: 'cart',
    coupons: 'user/coupon/list',
    settings: 'user/setting/setting',
  }
  for (const [id, route] of Object.entries(entries)) await visit(page, id, `/pages/${route}`)
})

test('each account has its own entries, and nothing of the one before', async ({ page }) => {
  await signIn(page, TAB, 'mayu')
  await visit(page, 'workbench', '/pages/forum/v2/mod/index')
  await on(page, 'merchant-console').click()
  await expect(topPage(page).frameLocator('iframe').locator('body')).toContainText('ログインしました')
  // The console is signed in through its frame; the ticket must not show up in the address of the
  // app itself, where history would keep it.
  expect(page.url()).not.toContain('ticket')
  await page.goBack()

  await open(page, '/debug')
  // The account changes on a page above the user centre, which stays open below. Going back has to
  // show it with the new account's data, with no reload to clear the old.
  await page.getByTestId('sign-in-1048276').click()
  await expect(page.getByTestId('user')).toHaveText('KOBANEST 運営')
  await page.goBack()
  await expect(on(page, 'management')).toBeVisible()
  await expect(on(page, 'pointsLabel')).toHaveText(/^0/)
  await expect(topPage(page)).not.toContainText(/まゆ|Moderator panel|Shop console/)
})

test('a double tap checks in once', async ({ page }) => {
  await signIn(page, TAB)
  await expect(on(page, 'checkin')).toContainText('3-day streak')
  const calls = requestsTo(page, '/checkin/sign')
  // Both clicks happen in one script call, so neither a redraw nor an answer can come between
  // them. A lock that works only after the next redraw would let the second one through.
  await on(page, 'checkin').evaluate((row: HTMLElement) => [row.click(), row.click()])
  await expect(toast(page)).toContainText('+5 pt · 4-day streak')
  await expect(on(page, 'pointsLabel')).toContainText('1,285')
  // Counted only after the toast and the new points are there. 1,285 is one bonus of 5 on top of
  // 1,280; the next tap gets a different message.
  expect(calls).toHaveLength(1)
  await on(page, 'checkin').click()
  await expect(toast(page)).toContainText('already checked in')
})

test('avatar, nickname and region are saved, and a refused value is not', async ({ page }) => {
  await signIn(page, TAB)
  await open(page, '/pages/user/setting/user')
  await pickFiles(page, on(page, 'avatar'), [notAPhoto])
  await expect(toast(page)).toContainText('Unsupported image format')
  await pickFiles(page, on(page, 'avatar'), [photo()])
  await expect(toast(page)).toContainText('Avatar updated')

  await on(page, 'region').click()
  const columns = page.getByRole('dialog').getByRole('group')
  // Choosing the second entry of the first column decides what the last column offers. The name is
  // read before the click, because the dialog may be gone after it, and it is compared again after
  // the reload.
  await columns.first().getByRole('button').nth(1).click()
  const child = columns.last().getByRole('button').last()
  const area = await child.innerText()
  await child.click()
  await expect(on(page, 'region')).toContainText(area)

  const field = page.getByRole('textbox')
  await on(page, 'bio').click()
  await field.fill('From Hanoi.\nAsk me about paperwork.')
  await page.goBack()
  // The same locator fits whichever text field is open. Without this wait, the next check could
  // still find the field that is just closing and pass on its old value.
  await expect(field).toHaveCount(0)
  await on(page, 'bio').click()
  // Going back closes the field without saving, yet the typed text is there when it is opened
  // again.
  await expect(field).toHaveValue(/paperwork/)
  await page.goBack()
  await expect(field).toHaveCount(0)

  await on(page, 'nickname').click()
  await field.fill('Marco')
  await on(page, 'save').click()
  await expect(toast(page)).toContainText('taken')
  await expect(field).toHaveValue('Marco')
  // The refused name stays in the field to be corrected, while the row still shows the saved one.
  await expect(on(page, 'nickname')).toContainText('Linh')
  await field.fill('Linh Trần ')
  await field.press('Enter')
  await expect(field).toHaveCount(0)
  await on(page, 'nickname').click()
  // The space at the end is cut off on saving, and Enter has saved just as the button does.
  await expect(field).toHaveValue('Linh Trần')
  await page.goBack()
  await expect(field).toHaveCount(0)

  // Changes the profile behind the page's back, as another device would. Saving the gender
  // afterwards must send no stale nickname or bio along: the bio is checked right below, and the
  // nickname "Linh T." after the reload.
  await callAs(page, 'linh', '/kobanest/user/profile', { nickname: 'Linh T.', bio: 'On the laptop', birthday: '' })
  await on(page, 'gender').click()
  await page.getByRole('dialog').getByText('Private').click()
  await on(page, 'save').click()
  await expect(on(page, 'gender')).toContainText('Private')
  await expect(on(page, 'bio')).toContainText('On the laptop')

  await page.reload()
  await expect(on(page, 'region')).toContainText(area)
  await page.goBack()
  await expect(on(page, 'profile')).toHaveText('Linh T.')
  await expect(topPage(page).locator('header img')).toHaveAttribute('src', /\.jpg/)
  await on(page, 'profile').click()
  await expect(topPage(page, '/pages/forum/v2/homepage')).toContainText('Linh T.')
})

test.describe('documents', () => {
  // A call that is lost on purpose shows up in the browser as ERR_FAILED, which this pattern
  // matches.
  test.use({ tolerated: /ERR_FAILED/ })

  test('a rejected card is handed in again, outlasts a lost connection, and verifies its owner', async ({ page }) => {
    await signIn(page, TAB, 'sunita')
    await on(page, 'verification').click()
    const card = on(page, 'residence_card')
    await card.click()
    await expect(page.getByRole('dialog')).toContainText('ぼやけて')
    await pickFiles(page, on(page, 'select'), [photo('front.png')])
    // Armed between the two pictures, because picking the second one sends the card at once,
    // without a button. Set later, it would miss that call.
    await loseNextCall(page, '/user_document/add')
    await pickFiles(page, button(page, 'Add more'), [photo('back.png')])
    await expect(card).toContainText('Not sent yet')
    await card.click()
    // No picture is picked again here, so the app must have kept both from the failed attempt.
    await on(page, 'resend').click()
    await expect(card).toContainText('In review')

    await card.click()
    await expect(on(page, 'locked')).toBeVisible()
    // While a document is in review it can be looked at but not replaced.
    await expect(on(page, 'select')).toHaveCount(0)
    await on(page, 'preview').click()
    await expect(page.locator('img[src^="blob:"]').first()).toBeVisible()
    await page.keyboard.press('Escape')

    await open(page, '/debug')
    await page.getByTestId('approve-document').click()
    await expect(toast(page)).toContainText('approved')
    await open(page, TAB)
    await expect(on(page, 'verification')).toHaveText('ID verified')
  })

  test('a passport goes out by its button only', async ({ page }) => {
    await signIn(page, '/pages/user/setting/certificate')
    const passport = on(page, 'passport')
    await pickFiles(page, passport, [photo()])
    await expect(button(page, 'Submit now')).toBeVisible()
    await page.keyboard.press('Escape')
    // The single photo from before was dropped when the dialog was closed with Escape, so the
    // count below says 2 and not 3.
    await pickFiles(page, passport, [photo(), photo('second.png')])
    await expect(page.getByText('2 of up to 6')).toBeVisible()
    // The answer is lost, but the document is not: the list tells.
    await loseNextAnswer(page, '/user_document/add')
    await button(page, 'Submit now').click()
    await expect(passport).toContainText('In review')
  })
})

test('somebody who was blocked is found under security, and unblocked', async ({ page }) => {
  await signIn(page, TAB, 'hoa')
  await open(page, '/pages/forum/v2/homepage?user_id=1048303')
  await topPage(page)
    .getByRole('button', { name: /^Block/ })
    .click()
  await agree(page)
  await expect(topPage(page, TAB)).toBeVisible()

  await open(page, '/pages/user/setting/security')
  await button(page, 'Blocked users').click()
  // A locator and not a fixed row: after the unblocking it means whoever is first then, which is
  // why the name must no longer be found in it.
  const first = on(page, 'blocked').first()
  await expect(first).toContainText('Rajesh Thapa')
  await first.getByRole('button', { name: 'Unblock' }).click()
  await agree(page)
  await expect(toast(page)).toContainText('User unblocked')
  await expect(first).not.toContainText('Rajesh Thapa')
  // Reaching the last row lets the list load the rest. 24 remain after Rajesh Thapa is gone.
  await on(page, 'blocked').last().scrollIntoViewIfNeeded()
  await expect(on(page, 'blocked')).toHaveCount(24)
})

test('settings answer in a browser, and old addresses leave no page behind', async ({ page }) => {
  await signIn(page, '/pages/user/setting/currency')
  await on(page, 'notifications').click()
  await expect(toast(page)).toContainText('Could not open settings')
  await on(page, 'version').click()
  await expect(toast(page)).toContainText('latest version')
  // Each old address hands over to a new page. One step back then has to reach the settings; if
  // the old address had stayed in the history, it would hand over again and hold the user there.
  for (const [from, to] of [
    ['user/setting/privacy', 'article/advert'],
    ['user/collect', 'user/collection/collection'],
    ['user/distribution/distribution', 'user'],
  ]) {
    await open(page, `/pages/${from}`)
    await expect(topPage(page, `/pages/${to}`)).toBeVisible()
    await page.goBack()
    await expect(topPage(page, '/pages/user/setting/setting')).toBeVisible()
  }
})
