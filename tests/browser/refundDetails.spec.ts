/*
 * Plays refund requests through the buyer's pages, from choosing units and filling in the form to
 * the details, the log and the two lists that show a request. The buyer's moves are made by hand
 * in the page, while those of the seller, the platform and the passing deadline come from dev
 * calls, after which the page is loaded again. Tests either file a request of their own, which
 * gets the id 50014, or start from a sample one such as 50011 or 50013. Where the number of calls
 * matters, the requests are recorded from before the tap and compared at the end.
 */
import type { Page } from '@playwright/test'
import { expect, open, signIn, test, toast, topPage } from './app'
import { agree, dialog, sheet } from './controls'
import { photo, pickFiles } from './files'
import { answer, form, selection, submit } from './refunds'
import { bodiesTo, requestsTo } from './requests'
import { dev, loseNextCall, misbehave } from './standIn'

// This holds for the whole file, so the tests that lose no call tolerate such messages too.
test.use({ tolerated: /ERR_FAILED|\[API\]/ })

const DETAILS = '/pages/user/refund/details'
const LIST = '/pages/user/refund/lists'
const TAB = '/pages/user/order/order?state=4'
/**
 * These are simplified forms that Japanese does not use, such as 买 where it has 買. One match is
 * enough to betray Chinese text on a Japanese or Nepali page, while kanji common to both languages
 * do not count.
 */
const HAN_ONLY_IN_CHINESE = /[买卖请货单额们]/

const details = (page: Page) => topPage(page, DETAILS)
const state = (page: Page) => details(page).getByTestId('state').getByRole('heading')
/**
 * No path is given, so the card is sought on whichever page is on top, be it the list or the order
 * tab.
 */
const card = (page: Page, id: number) => topPage(page).locator(`[data-refund="${id}"]`)

/** The other side acts, and the buyer looks again. */
async function decide(page: Page, action: string, reason = ''): Promise<void> {
  // The id is fixed, so this helper fits just those tests that have filed one request before.
  await dev(page, '/dev/refund', { id: 50_014, action, reason })
  await page.reload()
}

/** After more than one change, give the sum that they lead to: while it is on its way, "next" takes no tap. */
async function goNext(page: Page, sum: string | RegExp = /[1-9]/): Promise<void> {
  // The default is content with any digit from 1 to 9. It waits through "¥--", but the sum of an
  // earlier choice would pass it too, which is why several changes in a row need the exact sum.
  await expect(selection(page).getByTestId('total')).toHaveText(sum)
  await selection(page).getByTestId('next').click()
}

test('a request is rejected twice, upheld by the platform, sent back and refunded', async ({ page, browser }) => {
  // Triples the time limit, as this one test goes through the whole life of a request.
  test.slow()
  await signIn(page, '/pages/user/order/details?order_id=30015')
  await topPage(page, '/pages/user/order/details').getByTestId('afterSales').click()
  const lines = selection(page).getByTestId('line')
  await lines.nth(0).getByRole('checkbox').check()
  await lines.nth(2).getByRole('checkbox').check()
  // A ticked line starts with all its units, so the first stepper button takes the last line from
  // 3 to 2. That is the reason for 1/3 at the end of the test.
  await lines.nth(2).locator('.stepper button').first().click()
  await goNext(page, '¥6,592')
  await answer(page)
  await form(page).locator('[name=money]').fill('2000')
  // The braces look like a placeholder of a translated text. The log has to show them as typed,
  // which is checked further down.
  await form(page).locator('[name=content]').fill('{amount} broken')
  await pickFiles(page, form(page).getByTestId('add-picture'), [photo('a.png'), photo('b.png')])
  await expect(form(page).getByTestId('picture')).toHaveCount(2)
  await submit(page)
  await expect(state(page)).toHaveText('販売者の承認待ち')

  await decide(page, 'reject', 'No scratch')
  await expect(details(page)).toContainText('No scratch')
  await details(page).getByTestId('edit').click()
  // The form for changes begins with the pictures already sent, so nothing is picked again and the
  // sum alone is changed.
  await expect(form(page).getByTestId('picture')).toHaveCount(2)
  await form(page).locator('[name=money]').fill('1800')
  await submit(page)
  await expect(details(page).getByTestId('amount')).toContainText('¥1,800')

  await decide(page, 'reject', 'Still none')
  await details(page).getByTestId('arbitrate').click()
  await agree(page)
  await expect(state(page)).toHaveText('運営が確認中')

  await decide(page, 'platformAgree')
  await details(page).getByLabel('配送会社').click()
  await sheet(page).getByText('佐川急便').click()
  await details(page).locator('[name=express_no]').fill('1234567890')
  await details(page).getByTestId('ship').click()
  await expect(state(page)).toHaveText('販売者の受け取り待ち')
  // No look is needed between these two changes, so the first one goes without a reload and the
  // next one brings the page up to date.
  await dev(page, '/dev/refund', { id: 50_014, action: 'receiveReturn' })
  await decide(page, 'refundSucceeds')
  await expect(state(page)).toHaveText('返金完了')

  await details(page).getByTestId('log').click()
  // One step for each move: filed, rejected, changed, rejected again, taken to the platform,
  // upheld, sent back, received and refunded make 9.
  await expect(topPage(page).getByTestId('step')).toHaveCount(9)
  await expect(topPage(page)).toContainText('補足：{amount} broken')
  await expect(topPage(page)).not.toContainText(HAN_ONLY_IN_CHINESE)
  const { cookies } = await page.context().storageState()
  // A page from the browser gets a context of its own. It takes over the cookies but no local
  // storage, so nothing that the Japanese page stored there can decide the language in place of
  // the locale.
  const nepali = await browser.newPage({ locale: 'ne-NP', storageState: { cookies, origins: [] } })
  await signIn(nepali, '/pages/user/refund/log?id=50014')
  await expect(topPage(nepali)).toContainText('ट्र्याकिङ नम्बर: 1234567890')
  await expect(topPage(nepali)).not.toContainText(HAN_ONLY_IN_CHINESE)
  await nepali.close()

  for (const list of [LIST, TAB]) {
    await open(page, list)
    // The sum is the changed one, not the 2000 first asked for, and it has to stand before the
    // state in the text of the card.
    await expect(card(page, 50_014)).toContainText(/1,800.*返金完了/)
  }
  // One unit of the last line is left.
  await open(page, '/pages/user/order/details?order_id=30015')
  await topPage(page, '/pages/user/order/details').getByTestId('afterSales').click()
  // The locator made at the start is looked up anew here, so it finds the lines of the page opened
  // now. The s flag lets the pattern reach across line breaks between the count and the link to
  // the history.
  await expect(lines).toHaveText([/0\/1.*返品履歴を見る/s, /2\/2/, /1\/3/])
  await lines.nth(2).getByRole('checkbox').check()
  await goNext(page)
  await answer(page)
  await submit(page)
  await expect(details(page).getByTestId('line')).toContainText('×1')
})

test('a group deal is refunded from the order list, and back never leads into the sent form', async ({ page }) => {
  await signIn(page, '/pages/user/order/order?state=3')
  await topPage(page).locator('[data-order*="40004"]').getByTestId('afterSales').click()
  await selection(page).getByTestId('line').getByRole('checkbox').check()
  await goNext(page)
  await answer(page)
  await submit(page)
  await expect(state(page)).toHaveText('販売者の承認待ち')
  await decide(page, 'agree')
  await details(page).getByLabel('配送会社').click()
  await sheet(page).getByText('日本郵便').click()
  // No tracking number is filled in here: the courier alone is enough to ship.
  await details(page).getByTestId('ship').click()
  await expect(state(page)).toHaveText('販売者の受け取り待ち')
  await decide(page, 'deadline')
  await expect(state(page)).toHaveText('返金完了')
  // The form and the selection came before the details, yet back has to pass over both.
  await details(page).getByRole('button', { name: '戻る' }).click()
  await expect(topPage(page, '/pages/user')).toBeVisible()
  await open(page, '/pages/user/order/order?state=3')
  await expect(topPage(page).locator('[data-order*="40004"]')).toContainText('返金完了')
})

// The three pages close the same request. The lists hold a card for each request, so there the
// button is sought within the card of 50013.
for (const [address, button] of [
  [`${DETAILS}?id=50013`, '[data-test=close]'],
  [LIST, '[data-refund="50013"] [data-test=closeRefund]'],
  [TAB, '[data-refund="50013"] [data-test=closeRefund]'],
])
  test(`a request is closed on ${address} after a lost call, and its units are free`, async ({ page }) => {
    const sent = bodiesTo(page, '/refund/closeRefund')
    await signIn(page, address)
    const close = topPage(page).locator(button)
    await loseNextCall(page, '/refund/closeRefund')
    await close.click()
    await agree(page)
    await expect(toast(page)).toContainText('取り下げられませんでした')
    await close.click()
    await agree(page)
    await expect(toast(page)).toContainText('取り下げました')
    await expect(close).toHaveCount(0)
    // A request is recorded when it goes out, so the lost call counts as well, and the second try
    // has to repeat the same body.
    expect(sent).toEqual([{ id: 50_013 }, { id: 50_013 }])

    await open(page, '/pages/user/refund/select?order_id=30017')
    // Each line offers all its units again, as in 3/3, since a closed request holds none back.
    await expect(selection(page).getByTestId('line')).toHaveText([/1\/1/, /2\/2/, /3\/3/])
  })

for (const address of [LIST, TAB])
  test(`${address} learns by one request what was done in the details`, async ({ page }) => {
    await signIn(page, address)
    await card(page, 50_013).getByTestId('state').click()
    await details(page).getByTestId('close').click()
    await agree(page)
    await expect(toast(page)).toContainText('取り下げました')
    // Recording begins after the request is closed, so that the one load counted is the one caused
    // by going back.
    const loads = requestsTo(page, '/refund/refundList')
    await page.goBack()
    await expect(card(page, 50_013)).toBeVisible()
    await expect(card(page, 50_013).getByTestId('closeRefund')).toHaveCount(0)
    expect(loads).toHaveLength(1)
  })

test('courier and tracking number outlast a silent reload and a lost call', async ({ page }) => {
  const sent = bodiesTo(page, '/refund/toExpress')
  await signIn(page, `${DETAILS}?id=50011`)
  // Nothing may be sent without a courier. The comparison at the end proves it, as it has room for
  // just the two later calls.
  await details(page).getByTestId('ship').click()
  await expect(toast(page)).toContainText('配送会社を選んでください')
  await details(page).getByLabel('配送会社').click()
  await sheet(page).getByText('佐川急便').click()
  await details(page).locator('[name=express_no]').fill('1234567890')

  await details(page).getByTestId('log').click()
  await expect(topPage(page).getByTestId('step')).toHaveCount(2)
  await page.clock.setSystemTime(Date.now() + 1000)
  // The wait starts together with the step back, because a response that came before the wait
  // began would be missed.
  await Promise.all([page.waitForResponse(/getRefundInfo/), page.goBack()])
  await loseNextCall(page, '/refund/toExpress')
  await details(page).getByTestId('ship').click()
  await expect(toast(page)).toContainText('保存できませんでした')
  await details(page).getByTestId('ship').click()
  await expect(details(page).getByTestId('ship')).toHaveText('変更を保存')
  // Both the name and the code carry the key of the courier, not the Japanese label that was
  // tapped.
  const shipment = { id: 50_011, express_no: '1234567890', express_name: 'jp.sagawa', express_code: 'jp.sagawa' }
  expect(sent).toEqual([shipment, shipment])
})

test('the details stand from the snapshot while the server is silent', async ({ page }) => {
  await signIn(page, LIST)
  // The details get no answer at all, so the state shown below can only come from what the app
  // already held.
  await misbehave(page, { path: '/kobanest/refund/getRefundInfo', answer: 'silence' })
  await card(page, 50_010).getByTestId('refundDetail').click()
  await expect(state(page)).toHaveText('販売者が返金を拒否しました')
  // The question is read but not agreed to, so the request stays open.
  await details(page).getByTestId('close').click()
  await expect(dialog(page)).toContainText('選び直せます')
})

test('whoever has no request yet is led to the orders', async ({ page }) => {
  await signIn(page, LIST, 'sunita')
  await topPage(page).getByRole('button', { name: '注文を見る' }).click()
  await expect(topPage(page, '/pages/user/order/order')).toBeVisible()
})

test('an unknown id is not found, and none leads to the list', async ({ page }) => {
  await signIn(page, `${DETAILS}?id=1`)
  await expect(details(page).getByRole('alert')).toContainText('申請が見つかりません')
  // Without an id there is nothing to show, so the page gives way to the order tab, whereas an
  // unknown id keeps its page and shows an alert.
  await open(page, DETAILS)
  await expect(toast(page)).toContainText('申請が見つかりません')
  await page.waitForURL(/order\/order\?state=4/)
})
