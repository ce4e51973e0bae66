import type { Page, Route } from '@playwright/test'
import { expect, open, signIn, test, toast, topPage } from './app'
import { addFirstAddress, payAndReturn, sumOnButton } from './buying'
import { agree, choose, dialog, sheet, signInByForm } from './controls'
import { photo, pickFiles } from './files'
import { requestsTo } from './requests'
import { dev, holdNextCall, loseNextAnswer, loseNextCall } from './standIn'

const CHECKOUT = '/pages/user/order/addorder'
const checkout = (page: Page) => topPage(page, CHECKOUT)
const pay = (page: Page) => checkout(page).getByTestId('pay')
const details = (page: Page) => topPage(page, '/pages/user/order/details')
const delivery = (page: Page) => checkout(page).getByTestId('delivery').getByRole('button')
const linkFor = (goods_id: number, sku_id: number) =>
  `${CHECKOUT}?order_type=goods&data=${encodeURIComponent(JSON.stringify([{ goods_id, sku_id, number: 1 }]))}`

test.use({ tolerated: /ERR_FAILED/ })

test('a first order, from the cart over address, coupon and points to its review', async ({ page }) => {
  test.slow()
  await signIn(page, '/pages/product/goods?id=106', 'sunita')
  await topPage(page).getByTestId('add').click()
  await expect(toast(page)).toContainText('カートに追加しました')
  await topPage(page).getByTestId('cart').click()
  await topPage(page, '/pages/cart').getByTestId('line').getByRole('checkbox').check()
  await topPage(page).getByTestId('settle').click()
  await checkout(page).locator('[name=remarks]').fill('午後にお願いします')
  await pay(page).click()
  await expect(toast(page)).toContainText(/住所|お届け先/)
  await checkout(page).getByTestId('address').click()
  await addFirstAddress(page)
  await expect(page.locator(`[data-page="${CHECKOUT}"]`)).toHaveCount(1)
  const fullSum = await sumOnButton(page)

  await checkout(page).getByTestId('coupon-row').click()
  const coupon = sheet(page).getByTestId('coupon').first().getByRole('button')
  const receive = await coupon.innerText()
  await coupon.click()
  await expect(coupon).not.toHaveText(receive)
  await expect(coupon).toHaveAttribute('aria-busy', 'false')
  await sheet(page).getByTestId('coupon').first().click()
  await expect.poll(() => sumOnButton(page)).not.toBe(fullSum)
  await expect(sheet(page)).toHaveCount(0)
  await checkout(page).getByTestId('points-row').click()
  await sheet(page).getByTestId('points-option').nth(1).click()
  await sheet(page).getByTestId('apply').click()

  const [order, id] = await Promise.all([page.waitForRequest('**/order/addOrder'), payAndReturn(page)])
  expect(order.postData()).toContain('午後にお願いします')

  for (const action of ['ship', 'step']) await dev(page, '/dev/order', { id, action })
  await page.reload()
  await details(page).getByTestId('logistics').click()
  await expect(topPage(page).getByTestId('step')).toHaveCount(2)
  await page.goBack()
  await details(page).getByTestId('confirm').click()
  await agree(page)
  await details(page).getByTestId('comment').click()

  const line = page.getByTestId('review-line')
  const send = topPage(page).locator('.k-dock button')
  await line.locator('[name=comment]').fill('毎日使っています')
  await pickFiles(page, line.getByTestId('add-picture'), [photo('a.png'), photo('b.png')])
  await expect(line.getByTestId('picture')).toHaveCount(2)
  await expect(send).toHaveAttribute('aria-busy', 'false')
  await loseNextCall(page, '/order/commentOrder')
  await send.click()
  await expect(toast(page)).toContainText(/通信|ネットワーク|接続|送信でき/)
  await send.click()
  const review = topPage(page, '/pages/user/comment/comment')
    .getByTestId('review')
    .filter({ hasText: '毎日使っています' })
  await expect(review.getByTestId('picture')).toHaveCount(2)

  await open(page, '/pages/cart')
  await expect(topPage(page, '/pages/cart')).toContainText('カートに商品がありません')
})

test('special-points goods name the missing points, and can be bought with enough', async ({ page }) => {
  await signIn(page, linkFor(109, 10901))
  await expect(pay(page)).toContainText('ポイント')
  await signIn(page, linkFor(110, 11001))
  await expect(pay(page)).toContainText('¥300')
  await pay(page).click()
  await page.getByRole('button', { name: 'Cancel', exact: true }).click()
  await expect(details(page).getByTestId('total')).toContainText('300')
})

test('special-points goods send an unverified buyer to the documents, and no order', async ({ page }) => {
  await signIn(page, linkFor(109, 10901), 'sunita')
  await checkout(page).getByTestId('address').click()
  await addFirstAddress(page)
  await pay(page).click()
  await expect(dialog(page)).toContainText('本人確認')
})

test('delivery by the shop is not quoted without an address', async ({ page }) => {
  await signIn(page, linkFor(113, 11301), 'sunita')
  await checkout(page).getByTestId('add-address').click()
  await addFirstAddress(page)
  await expect(pay(page)).toContainText('¥')
})

test('a shared slot is chosen, and home delivery costs what the button says', async ({ page }) => {
  await signIn(page, `${linkFor(102, 10201)}&pickup_point_id=22&pickup_slot_id=224`)
  await delivery(page).last().click()
  await expect(checkout(page).getByTestId('slot-224')).toHaveAttribute('aria-pressed', 'true')
  await expect(checkout(page).getByTestId('slot-222')).toBeDisabled()
  await expect(pay(page)).toContainText('¥1,280')
  await checkout(page).getByTestId('pickup').locator('[role=switch], [role=checkbox], [type=checkbox]').click()
  await expect(pay(page)).toContainText('¥1,580')
  await payAndReturn(page)
  await expect(details(page).getByTestId('subtitle')).toContainText('成立まであと¥')
})

test('quick changes of delivery end on the last one, which the shop then delivers', async ({ page }) => {
  await signIn(page, linkFor(102, 10201))
  const remark = checkout(page).locator('[name=remarks]')
  await remark.fill('玄関前に')
  await loseNextCall(page, '/order/getOrderGoodsList')
  await delivery(page).nth(2).click()
  await expect(checkout(page).getByRole('alert')).toBeVisible()
  await pay(page).click()
  await expect(pay(page)).toContainText('¥1,280')

  await delivery(page).evaluateAll((chips: HTMLElement[]) => [0, 3, 1].map((i) => chips[i].click()))
  await expect(pay(page)).toContainText(/¥(?!1,280)/)
  await expect(remark).toHaveValue('玄関前に')
  const id = await payAndReturn(page)
  for (const action of ['ship', 'step', 'step', 'step']) await dev(page, '/dev/order', { id, action })
  await page.reload()
  await expect(details(page).getByTestId('merchant-delivery')).toContainText('お届け済み')
  await details(page).getByTestId('confirm').click()
  await agree(page)
  await expect(details(page).getByTestId('comment')).toBeVisible()
})

test('broken goods lines ask for no quote', async ({ page }) => {
  const asked = requestsTo(page, /./)
  await signIn(page, `${CHECKOUT}?data=%5B%7B`)
  await checkout(page).getByRole('alert').getByRole('button').click()
  await expect(checkout(page).getByRole('alert')).toBeVisible()
  expect(asked.join()).not.toContain('getOrderGoodsList')
})

test('an order whose answer is lost is found in the list, and the checkout quotes anew', async ({ page }) => {
  await signIn(page, linkFor(101, 10101))
  await expect(pay(page)).toContainText('¥')
  await loseNextAnswer(page, '/order/addOrder')
  const quotes = requestsTo(page, '/getOrderGoodsList')
  await pay(page).click()
  await expect(toast(page)).toContainText('通信が途切れました')
  const newest = topPage(page, '/pages/user/order/order').locator('[data-order]').first()
  await expect(newest.getByTestId('pay')).toBeVisible()
  await expect(newest).not.toHaveAttribute('data-order', 'goods-30002')
  await page.goBack()
  await expect(pay(page)).toContainText('¥')
  expect(quotes).toHaveLength(1)
  await pay(page).click()
  await choose(page, '注文を見る')
  await expect(newest).toBeVisible()
})

test('an order on its way is paid for as chosen at the tap, and a reload leads to the list', async ({ page }) => {
  await signIn(page, linkFor(101, 10101))
  await page.route('**/order/addOrder', () => {}, { times: 1 })
  await Promise.all([page.waitForRequest('**/order/addOrder'), pay(page).click()])
  await expect(checkout(page).locator('[inert]').getByTestId('pay-by-paypay')).toBeVisible()
  await page.reload()
  await expect(topPage(page, '/pages/user/order/order')).toBeVisible()
})

for (const call of ['order/addOrder', 'pay/payment'])
  test(`who leaves during ${call} reads that an order waits, and finds it`, async ({ page }) => {
    await signIn(page, '/pages/product/goods?id=101')
    await open(page, linkFor(101, 10101))
    await expect(pay(page)).toContainText('¥')
    const release = await holdNextCall(page, `/${call}`)
    await Promise.all([page.waitForRequest(`**/${call}`), pay(page).click()])
    await page.goBack()
    await expect(topPage(page, '/pages/product/goods')).toBeVisible()
    await expect(checkout(page)).toHaveCount(0)
    await release()
    await expect(dialog(page)).toContainText('注文がお支払い待ちです')
    await agree(page)
    await expect(details(page).getByTestId('pay')).toBeVisible()
  })

test('who leaves during an order whose answer is lost reads that it may exist', async ({ page }) => {
  await signIn(page, '/pages/product/goods?id=101')
  await open(page, linkFor(101, 10101))
  await expect(pay(page)).toContainText('¥')
  let lose = () => {}
  const left = new Promise<void>((resolve) => (lose = resolve))
  await page.route('**/order/addOrder', (route) => route.fetch().then(() => left.then(() => route.abort())), {
    times: 1,
  })
  await Promise.all([page.waitForRequest('**/order/addOrder'), pay(page).click()])
  await page.goBack()
  await expect(checkout(page)).toHaveCount(0)
  lose()
  await expect(dialog(page)).toContainText('注文済みの場合がある')
  await agree(page)
  await expect(
    topPage(page, '/pages/user/order/order').locator('[data-order]').first().getByTestId('pay'),
  ).toBeVisible()
})

test('a session that ends before the payment leads to the order, and to no second one', async ({ page }) => {
  await signIn(page, linkFor(101, 10101))
  const end = async (route: Route) => {
    await dev(page, '/dev/endSessions', { refresh: true })
    await route.continue()
  }
  await page.route('**/pay/payment', end, { times: 1 })
  await pay(page).click()
  await signInByForm(page)
  await expect(details(page).getByTestId('pay')).toBeVisible()
})

test('a session that ends before the order is answered leads to the list, where the order may be', async ({ page }) => {
  await signIn(page, linkFor(101, 10101))
  await page.route('**/order/addOrder', (route) => route.fetch().then(endSession), { times: 1 })
  const endSession = async () => {
    const otherTab = await page.context().newPage()
    await otherTab.goto('/static/images/logo.svg')
    await otherTab.evaluate(() => localStorage.removeItem('kobanest:user'))
    await otherTab.close()
  }
  await pay(page).click()
  await signInByForm(page)
  await expect(toast(page)).toContainText('注文済みの場合がある')
  await expect(
    topPage(page, '/pages/user/order/order').locator('[data-order]').first().getByTestId('pay'),
  ).toBeVisible()
})

test('an order that the end of the session has refused leads back to the checkout', async ({ page }) => {
  await signIn(page, linkFor(101, 10101))
  await expect(pay(page)).toContainText('¥')
  await dev(page, '/dev/endSessions', { refresh: true })
  await pay(page).click()
  await signInByForm(page)
  await expect(pay(page)).toContainText('¥')
})

test('a price that has changed meanwhile is refused, and the new sum stands beside the old one', async ({ page }) => {
  await dev(page, '/dev/price', { goods_id: 106, price: 4000 })
  await signIn(page, linkFor(106, 10601))
  await checkout(page).getByTestId('coupon-row').click()
  await sheet(page).getByTestId('coupon').getByRole('button', { name: '使う' }).first().click()
  const before = await sumOnButton(page)
  await dev(page, '/dev/price', { goods_id: 106, price: 9000 })
  await pay(page).click()
  await expect(toast(page)).toContainText('注文内容が変わりました')
  await expect(checkout(page).locator('.k-dock')).toContainText(`合計が¥${before}から¥`)
  await expect(checkout(page).getByTestId('coupon-row')).toContainText('15%オフ')
  await payAndReturn(page)
})
