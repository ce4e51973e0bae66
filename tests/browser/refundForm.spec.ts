/*
 * Takes the refund form from the chosen units to the request that is sent, and checks what becomes
 * of the input when calls fail, the page reloads or the buyer leaves. The tests mostly begin at
 * the selection of order 30015, wait for its quoted sum and go on to the form. Recorders are set
 * up before the first tap, so the bodies they gather include those of lost calls. Sending ends on
 * the details of the request, except where the call is lost or the form is left before the answer.
 */
import { expect, open, signIn, test, toast, topPage } from './app'
import { agree } from './controls'
import { photo, pickFiles } from './files'
import { answer, form, selection, submit } from './refunds'
import { bodiesTo } from './requests'
import { holdNextCall, loseNextCall } from './standIn'

test.use({ tolerated: /ERR_FAILED|\[API\]/ })

const SELECT = '/pages/user/refund/select?order_id=30015&order_type=goods'

test('two of three lines are asked for, through a reload and a lost call', async ({ page }) => {
  const sent = bodiesTo(page, '/refund/addApply')
  await signIn(page, SELECT)
  const lines = selection(page).getByTestId('line')
  // The lines are ticked from the last upwards, yet the body sent below lists them in the order
  // they have on the page.
  await lines.nth(2).getByRole('checkbox').check()
  await lines.nth(1).getByRole('checkbox').check()
  // Takes this line from 3 units to 2. With the 2 of the other line that makes the 4 units of the
  // summary.
  await lines.nth(2).locator('.stepper button').first().click()
  await expect(selection(page).getByTestId('summary')).toHaveText('2種類・4点を選択')
  // The sum of these units: while it is on its way, "next" takes no tap.
  await expect(selection(page).getByTestId('total')).toHaveText('¥9,115')
  await selection(page).getByTestId('next').click()

  const money = form(page).locator('[name=money]')
  // The form starts with the highest sum allowed, and a larger entry is set back to it.
  const max = await money.inputValue()
  await page.reload()
  await expect(form(page).getByTestId('line')).toHaveCount(2)
  await money.fill('999999')
  await expect(toast(page)).toContainText('最大￥')
  await expect(money).toHaveValue(max)
  // Full-width digits, as a Japanese keyboard may give them, have to arrive as the plain number
  // 5000.
  await money.fill('５０００')
  await submit(page)
  await expect(form(page).getByRole('alert')).toHaveText('申請の種類を選択してください')
  await expect(form(page).getByLabel('申請の種類')).toBeFocused()

  await answer(page)
  await loseNextCall(page, '/common/uploadBatch')
  await pickFiles(page, form(page).getByTestId('add-picture'), [photo('a.png')])
  await expect(toast(page)).toContainText('通信エラー')
  // The failed upload must leave no picture behind: the two picked now make 2, not 3.
  await pickFiles(page, form(page).getByTestId('add-picture'), [photo('a.png'), photo('b.png')])
  await expect(form(page).getByTestId('picture')).toHaveCount(2)
  await form(page).locator('[name=content]').fill('ひびが入っていました')
  await loseNextCall(page, '/refund/addApply')
  await submit(page)
  // After a lost call nobody can tell whether the request arrived. The app therefore leads to the
  // orders, where the buyer can look, and asks before it sends the form a second time.
  await expect(toast(page)).toContainText('申請済みの場合があるため')
  await expect(topPage(page, '/pages/user/order/order')).toBeVisible()
  await page.goBack()
  await submit(page)
  await agree(page, 'もう一度申請する')
  await page.waitForURL(/refund\/details\?id=50014/)
  expect(sent).toHaveLength(2)
  expect(sent[1]).toEqual({
    id: 0,
    order_id: 30_015,
    order_type: 'goods',
    expressType: 1,
    type: 1,
    reason: 4,
    goods: 3_001_502,
    items: [
      { order_goods_id: 3_001_502, quantity: 2 },
      { order_goods_id: 3_001_503, quantity: 2 },
    ],
    money: 5000,
    images: [expect.any(String), expect.any(String)],
    refund_content: 'ひびが入っていました',
  })
  // The draft that brought the form through the reload has to be gone once the request is
  // accepted, or it would turn up in a later one.
  expect(await page.evaluate(() => Object.keys(localStorage).filter((key) => key.includes('refund:draft')))).toEqual([])
})

test('quick taps ask for one quote, and a failed quote leaves no sum', async ({ page }) => {
  const quotes = bodiesTo(page, '/refund/quoteApply')
  await signIn(page, SELECT)
  const line = selection(page).getByTestId('line').nth(2)
  const total = selection(page).getByTestId('total')
  await line.getByRole('checkbox').check()
  await expect(total).toHaveText(/\d,\d{3}/)

  await loseNextCall(page, '/refund/quoteApply')
  // The taps run inside the page with just a microtask between them, far quicker than a driven
  // click. Button 0 takes a unit away and button 1 adds one, so the count goes from 3 to 2, 1, 2,
  // 1 and 2.
  await line.locator('.stepper').evaluate(async (stepper) => {
    for (const button of [0, 0, 1, 0, 1]) {
      stepper.querySelectorAll('button')[button].click()
      await Promise.resolve()
    }
  })
  await expect(toast(page)).toContainText('返金額を計算できませんでした')
  await expect(total).toHaveText('¥--')
  // The second quote is the lost one, and it asks for the count at which the taps came to rest.
  // The lengths have to match too, so a quote for a step in between would fail here.
  expect(quotes.map(({ items }) => items)).toMatchObject([[{ quantity: 3 }], [{ quantity: 2 }]])
  // A failed quote shows no sum but does not bar the way, unlike one that is still under way.
  await selection(page).getByTestId('next').click()
  await expect(form(page).getByTestId('line')).toContainText('x2')
})

test('a payload opens the form for one whole line, and nothing is asked for only after a question', async ({
  page,
}) => {
  const sent = bodiesTo(page, '/refund/addApply')
  // The payload names no quantity, which stands for all units of the line.
  const payload = { order_id: 40_004, order_type: 'groups', goods: { id: 4_000_401 } }
  await signIn(page, `/pages/user/refund/apply?data=${encodeURIComponent(JSON.stringify(payload))}`)
  await expect(form(page).locator('[name=money]')).toHaveValue(/^[1-9]\d{3}$/)
  // An empty sum is allowed, but it takes a yes to the question below and is sent as an empty
  // string.
  await form(page).locator('[name=money]').fill('')
  await answer(page)
  await submit(page)
  await agree(page)
  await page.waitForURL(/refund\/details\?id=50014/)
  expect(sent).toMatchObject([{ order_type: 'groups', money: '' }])
})

for (const route of ['apply?mode=edit&', 'edit?'])
  test(`a rejected request is changed on ${route}, and its details stand once`, async ({ page }) => {
    const sent = bodiesTo(page, '/refund/editRefund')
    await signIn(page, '/pages/user/refund/lists')
    // The details are opened before the form, so that the history holds a page that would stand
    // twice if sending added another.
    for (const address of ['details?', route]) await open(page, `/pages/user/refund/${address}id=50010`)
    const money = topPage(page).locator('[name=money]')
    await money.fill('0')
    await submit(page)
    await expect(money).toHaveAccessibleDescription('返金金額を入力してください')
    await money.fill('3000')
    await submit(page)
    await page.waitForURL(/refund\/details\?id=50010/)
    // The reason and the text were not touched here, so they come from the request itself. There
    // is one body, as the sum of 0 was stopped in the form.
    expect(sent).toMatchObject([{ id: 50_010, price: 3000, reason: 4, refund_content: '箱を開けたら傷がありました。' }])
    await page.goBack()
    await expect(topPage(page, '/pages/user/refund/lists')).toBeVisible()
  })

test('a second request for the same order, begun from the first one, has a form of its own', async ({ page }) => {
  const sent = bodiesTo(page, '/refund/addApply')
  await signIn(page, SELECT)
  for (const [i, text] of ['ひびが入っていました', '色が違います'].entries()) {
    if (i) await open(page, SELECT)
    await selection(page).getByTestId('line').nth(i).getByRole('checkbox').check()
    await expect(selection(page).getByTestId('total')).toHaveText(/[1-9]/)
    await selection(page).getByTestId('next').click()
    // In the second round this shows that the text of the first request has not come along.
    await expect(form(page).locator('[name=content]')).toHaveValue('')
    await answer(page)
    await form(page).locator('[name=content]').fill(text)
    await submit(page)
    await expect(topPage(page, '/pages/user/refund/details')).toBeVisible()
  }
  expect(sent).toMatchObject([{ refund_content: 'ひびが入っていました' }, { refund_content: '色が違います' }])
})

test('who leaves the form too early reads that the request has arrived, and finds fewer units', async ({ page }) => {
  await signIn(page, SELECT)
  const line = selection(page).getByTestId('line').nth(1)
  await line.getByRole('checkbox').check()
  await line.locator('.stepper button').first().click()
  await expect(selection(page).getByTestId('total')).toHaveText('¥2,230')
  await selection(page).getByTestId('next').click()
  await answer(page)
  // The call is held back until release is called, so the buyer has left the form before any
  // answer comes.
  const release = await holdNextCall(page, '/refund/addApply')
  await submit(page)
  await page.goBack()
  // The request is still on its way, so the units count as before. When the answer comes, the page
  // has to learn of it by itself: 2/2 turns into 1/2 and the tick goes.
  await expect(line).toContainText('返品可能 2/2')
  await release()
  await expect(toast(page)).toContainText('返金申請を受け付けました')
  await expect(line).toContainText('返品可能 1/2')
  await expect(line.getByRole('checkbox')).not.toBeChecked()
})
