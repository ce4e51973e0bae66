import type { Page } from '@playwright/test'
import { expect, open, signIn, test, toast, topPage } from './app'
import { addFirstAddress, payAndReturn, sumOnButton } from './buying'
import { agree, dialog, sheet, signInByForm } from './controls'
import { dev, loseNextCall } from './standIn'

const GROUPS = '/pages/apps/groups'
const deal = (page: Page) => topPage(page, `${GROUPS}/goods`)
const team = (page: Page) => topPage(page, `${GROUPS}/team`)
const checkout = (page: Page) => topPage(page, `${GROUPS}/order/confirm`)
const details = (page: Page) => topPage(page, `${GROUPS}/order/details`)
const option = (page: Page, name: string) => sheet(page).getByRole('button', { name, exact: true })
const asShop = (page: Page, id: string | number, action: string, more = {}) =>
  dev(page, '/dev/order', { type: 'groups', id, action, ...more })
const copiedRoute = async (page: Page) =>
  /\/pages\/\S+/.exec(await page.evaluate(() => navigator.clipboard.readText()))?.[0] ?? 'nothing copied'

async function confirm(page: Page, ...options: string[]): Promise<void> {
  for (const name of options) await option(page, name).click()
  await sheet(page).getByTestId('done').click()
}

test.use({ tolerated: /ERR_FAILED/, actionTimeout: 20_000, permissions: ['clipboard-read', 'clipboard-write'] })

test('Linh starts a group, Sunita joins by her link, and the order goes on to its review', async ({ page }) => {
  test.slow()
  await signIn(page, `${GROUPS}/index`)
  const cards = topPage(page).getByTestId('goods').locator('article')
  const ladder = cards.filter({ hasText: '電気ケトル' }).filter({ hasText: '¥2,190' })
  await Promise.all([page.waitForResponse(/recommend.*cid=600/), page.getByRole('button', { name: '定番' }).click()])
  await expect(async () => {
    await cards.last().scrollIntoViewIfNeeded()
    await expect(ladder).toBeAttached({ timeout: 500 })
  }).toPass()
  await ladder.getByRole('button').first().click()
  await deal(page).getByTestId('buy').click()
  await confirm(page, '白')
  await expect(toast(page)).toContainText('グループの人数を選んでください')
  await option(page, '3人グループ').click()
  await expect(sheet(page).getByTestId('sku-price')).toHaveText('¥1,862')
  await sheet(page).getByRole('textbox').or(sheet(page).getByRole('spinbutton')).fill('2')
  await confirm(page)

  await expect(checkout(page).getByTestId('line')).toContainText(/共同購入価格.*×2.*¥1,862/)
  await checkout(page).getByTestId('coupon-row').click()
  await sheet(page).getByTestId('coupon').last().getByRole('button').click()
  await expect(sheet(page)).toHaveCount(0)
  await checkout(page).getByTestId('points-row').click()
  await sheet(page).getByRole('textbox').fill('100')
  await sheet(page).getByTestId('apply').click()
  // 85 % of ¥3,724, with freight, less the points.
  await expect.poll(() => sumOnButton(page)).toBe('3,615')
  const linhsOrder = await payAndReturn(page)
  await sheet(page).getByTestId('invite').click()
  await expect(toast(page)).toContainText('コピー')
  const link = await copiedRoute(page)

  await test.step('the link says nothing to the leader', async () => {
    await open(page, link)
    await expect(deal(page).getByTestId('group')).toHaveCount(2)
    await expect(dialog(page)).toHaveCount(0)
  })

  await test.step('Sunita comes as a guest, and pays the group’s price by card', async () => {
    await page.goto('/static/paypay-return.html')
    await page.evaluate(() => localStorage.removeItem('kobanest:user'))
    await page.goto(`/#${link}`)
    await agree(page)
    await confirm(page, '白')
    await signInByForm(page, 'sunita')
    await expect(dialog(page)).toContainText(/Linhさん.*あと2人/)
    await agree(page)
    await expect(option(page, '5人グループ')).toBeDisabled()
    await expect(sheet(page).getByTestId('sku-price')).toHaveText('¥1,862')
    await confirm(page, '白')
    await addFirstAddress(page)
    await expect.poll(() => sumOnButton(page)).toBe('2,412')
    await page.getByTestId('pay-by-stripe').click()
    await checkout(page).getByTestId('pay').click()
    const form = page.frameLocator('[data-test=card-view] iframe')
    await form.locator('[value=pays]').check()
    await form.locator('#confirm').click()
    await expect(details(page).getByTestId('total')).toHaveText('¥2,412', { timeout: 20_000 })
    await page.getByTestId('guide-team').click()
  })

  await test.step('the team page shows both, and once the group is full leads to the orders to ship', async () => {
    await expect(team(page).getByTestId('member')).toHaveCount(2)
    await expect(team(page).getByTestId('open-seat')).toHaveCount(1)
    const countdown = team(page).getByTestId('countdown')
    await expect(countdown).toContainText('23:5')
    await expect(countdown).not.toHaveText((await countdown.textContent()) ?? '')
    await asShop(page, linhsOrder, 'fillGroup')
    await page.reload()
    await team(page).getByTestId('shipment').click()
  })

  await test.step('shipped, tracked, received, reviewed', async () => {
    const card = topPage(page, `${GROUPS}/order/order`).locator('[data-order]')
    await expect(page).toHaveURL(/state=3/)
    await card.getByTestId('status').click()
    await expect(details(page).getByTestId('total')).toBeVisible()
    await asShop(page, /id=(\d+)/.exec(page.url())?.[1] ?? '', 'ship')
    await page.reload()
    await details(page).getByTestId('logistics').click()
    await expect(topPage(page).getByTestId('step')).toHaveCount(1)
    await page.goBack()
    await details(page).getByTestId('confirm').click()
    await agree(page)
    await details(page).getByTestId('comment').click()
    await page.locator('[name=comment]').fill('みんなで買えてよかった')
    await topPage(page, `${GROUPS}/order/comment`).locator('.k-dock button').click()
    await expect(topPage(page, '/pages/user/comment/comment')).toContainText('みんなで買えてよかった')
  })

  await open(page, link)
  await expect(dialog(page)).toContainText('このグループには参加できません')
})

test('a guest signs in to join a group, and is asked about that one', async ({ page }) => {
  await page.goto(`/#${GROUPS}/goods?id=48`)
  const group = deal(page).getByTestId('group').last()
  const leader = await group.locator('.k-cell__title').textContent()
  await group.getByRole('button').click()
  await option(page, '白').click()
  await confirm(page)
  await signInByForm(page, 'sunita')
  await expect(dialog(page)).toContainText(`${leader}`)
})

test('the leader invites from the team page, until the group runs out and the order is refunded', async ({ page }) => {
  await page.clock.install()
  await signIn(page, `${GROUPS}/team?id=T30004`)
  await team(page).getByTestId('action').click()
  await sheet(page).getByRole('button', { name: 'リンクをコピー' }).click()
  await expect.poll(() => copiedRoute(page)).toBe(`${GROUPS}/goods?id=33&groups_id=807&open_app=1`)

  await asShop(page, 30_004, 'expireGroup', { seconds: 600 })
  await page.reload()
  const countdown = team(page).getByTestId('countdown')
  await expect(countdown).toContainText(/\d/)
  await page.clock.fastForward(600_000)
  await expect(countdown).toHaveText('受付は終了しました')
  await asShop(page, 30_004, 'expireGroup', { seconds: 0 })
  await page.reload()
  await expect(team(page).getByTestId('members')).toContainText('成立しませんでした')
  await open(page, `${GROUPS}/order/details?id=30004`)
  await expect(details(page).getByRole('heading').first()).toContainText('返金')
})

test('bought alone: no tier, no guide, no group; a lost call keeps the choice, and quick taps make one order', async ({
  page,
}) => {
  const calls: string[] = []
  page.on('request', (request) => calls.push(request.url().split('/').at(-1) ?? ''))
  const tapFiveTimes = (button: HTMLElement) => {
    for (let taps = 0; taps < 5; taps += 1) button.click()
  }
  await signIn(page, `${GROUPS}/goods?id=48`)
  await deal(page).getByTestId('alone').click()
  await expect(sheet(page).getByTestId('sku-price')).toHaveText('¥2,680-2,980')
  await expect(sheet(page).getByTestId('tiers')).toHaveCount(0)
  await loseNextCall(page, '/address/getaddress?*')
  await confirm(page, '黒')
  await expect(toast(page)).toContainText(/お届け先|住所/)
  await expect(sheet(page)).toHaveCount(0)
  await deal(page).getByTestId('alone').click()
  await sheet(page).getByTestId('done').evaluate(tapFiveTimes)
  await expect(checkout(page).getByTestId('line')).toHaveText(/黒\s*×1\s*¥2,980/)
  const pay = checkout(page).getByTestId('pay')
  await expect(pay).toBeEnabled()
  await pay.evaluate(tapFiveTimes)
  await page.getByRole('button', { name: 'Pay and return', exact: true }).click()
  await expect(details(page)).toContainText(/PP\d{15}/, { timeout: 20_000 })
  await expect(page.getByTestId('share-guide').or(details(page).getByTestId('team'))).toHaveCount(0)
  expect(calls.filter((call) => /^(getOrderGoodsList|addOrder)$/.test(call))).toHaveLength(2)
})

test('over the limit, the server says why and the page stays', async ({ page }) => {
  await signIn(page, `${GROUPS}/goods?id=50`)
  await deal(page).getByTestId('buy').click()
  await confirm(page)
  await expect(checkout(page).getByTestId('line')).toBeVisible()
  await payAndReturn(page)
  await open(page, `${GROUPS}/goods?id=50`)
  await deal(page).getByTestId('buy').click()
  await confirm(page)
  await expect(toast(page)).toContainText('お一人様1点までです')
  await expect(deal(page)).toBeVisible()
})

const slotLinks: Record<string, (page: Page) => Promise<void>> = {
  async 'a slot’s link'(page) {
    await topPage(page).getByTestId('share-slot').click()
    await expect(toast(page)).toContainText('コピー')
    await open(page, await copiedRoute(page))
  },
  async 'a help post’s link'(page) {
    await topPage(page).getByTestId('help-post').click()
    await topPage(page, '/pages/forum/v2/release').getByTestId('submit').click()
    await topPage(page, '/pages/forum/v2/postDetails')
      .getByText(/pickup_slot_id/)
      .click()
  },
}

for (const [name, follow] of Object.entries(slotLinks))
  test(`${name} leads through the shop to a deal’s checkout, with point and slot chosen`, async ({ page }) => {
    await signIn(page, '/pages/user/order/details?order_id=30003')
    await follow(page)
    await topPage(page, '/pages/shop/index').locator('.k-goods', { hasText: '¥980' }).first().click()
    await expect(deal(page).getByTestId('buy')).toBeVisible()
    await expect(deal(page).getByTestId('alone')).toHaveCount(0)
    await deal(page).getByTestId('buy').click()
    await confirm(page)
    await checkout(page).getByTestId('delivery').getByRole('button').last().click()
    await expect(checkout(page).getByTestId('slot-211')).toHaveAttribute('aria-pressed', 'true')
  })

test('without a connection each page says so and recovers; what is unknown or broken gets its card', async ({
  page,
}) => {
  await signIn(page)
  const line = encodeURIComponent('[{"goods_id":31,"number":1,"sku_id":3101,"type":"group"}]')
  for (const [route, call, shown] of [
    ['goods?id=31', '/groups/product/goods?*', 'buy'],
    ['team?id=T70802', '/getGroupsDetails?*', 'countdown'],
    [`order/confirm?data=${line}`, '/getOrderGoodsList', 'pay'],
  ]) {
    await loseNextCall(page, call)
    await open(page, `${GROUPS}/${route}`)
    await topPage(page, `${GROUPS}/${route.split('?')[0]}`)
      .getByRole('alert')
      .getByRole('button')
      .click()
    await expect(topPage(page).getByTestId(shown)).toBeVisible()
  }
  for (const [route, text] of [
    ['goods?id=101', '販売が終了'],
    ['team?id=802', '共同購入の情報がありません'],
    ['order/confirm?data=%7B', '注文'],
  ]) {
    await open(page, `${GROUPS}/${route}`)
    await expect(topPage(page, `${GROUPS}/${route.split('?')[0]}`).locator('.k-state')).toContainText(text)
  }
})

test('a refused order keeps its coupon; the slot that has gone is for the buyer to choose', async ({ page }) => {
  const line = { goods_id: 49, sku_id: 4901, number: 1, groups_id: 0, ladder_id: null, type: 'group' }
  await signIn(page, `${GROUPS}/order/confirm?data=${encodeURIComponent(JSON.stringify([line]))}`)
  const pay = checkout(page).getByTestId('pay')
  await checkout(page).getByTestId('delivery').getByRole('button').last().click()
  await checkout(page).getByTestId('point-21').click()
  await checkout(page).getByTestId('slot-211').click()
  await expect(pay).toContainText('¥980')
  await checkout(page).getByTestId('coupon-row').click()
  await sheet(page).getByTestId('coupon').getByRole('button', { name: '使う' }).first().click()
  await expect(pay).not.toContainText('¥980')
  const sum = await pay.innerText()

  const refusal = { code: 0, msg: 'この便は満員になりました', data: null }
  await page.route('**/order/addOrder', (route) => route.fulfill({ json: refusal }), { times: 1 })
  await page.route('**/order/getOrderGoodsList', async (route) => {
    const response = await route.fetch()
    const quote = await response.json()
    for (const { slots } of quote.data.orderData.lists[0].scheduled_pickup_options)
      slots.forEach((slot: { id: number; capacity: number; remaining: number }) => {
        if (slot.id !== 214) Object.assign(slot, { capacity: 5, remaining: 0 })
      })
    await route.fulfill({ response, json: quote })
  })
  await pay.click()
  await expect(toast(page)).toContainText('満員')
  await expect(pay).toContainText('受取場所と時間帯を選んでください')
  await expect(checkout(page).getByTestId('pickup').locator('[data-test^=slot][aria-pressed=true]')).toHaveCount(0)
  await expect(checkout(page).getByTestId('coupon-row')).toContainText(/-¥|オフ/)
  await checkout(page).getByTestId('slot-214').click()
  await expect(pay).toHaveText(sum)
  const [order] = await Promise.all([page.waitForRequest('**/order/addOrder'), pay.click()])
  const [sent] = order.postDataJSON().order.lists
  expect(sent).toMatchObject({ delivery_method: 4, scheduled_pickup_slot_id: 214, coupon_id: expect.any(Number) })
  expect(sent.coupon_id).toBeGreaterThan(0)
})
