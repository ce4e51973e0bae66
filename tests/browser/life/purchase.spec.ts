import { expect, toast } from '../app'
import { dev } from '../standIn'
import { liveIn, test } from './life'
import { BUYER, enterAddress, orderIdOf } from './shopping'

liveIn('desktop')

const KETTLE = /電気ケトル|Ấm đun siêu tốc/
const TEACUP = /湯のみ|Chén trà/

test('two things are bought with a coupon and points; one goes back, the other is reviewed', async ({ life, page }) => {
  const { at, on, say, field, button, sheet } = life
  const details = at('user/order/details')
  async function toSearch(): Promise<void> {
    await life.toTab('mall')
    await life.tap(at().locator('.k-search').first())
  }
  async function toOrder(): Promise<void> {
    await life.toOwn('orders', at().locator('[data-order]').getByTestId('status'))
    await expect(details.getByTestId('total')).toBeVisible()
  }

  await life.launch()
  const buyer = await life.register()
  await toSearch()
  await at('page/search').getByRole('searchbox').fill('0.8L')
  await at().getByRole('searchbox').press('Enter')
  await life.tap(
    at('product/list')
      .locator('article')
      .filter({ hasText: /2[,.]380/ })
      .getByRole('button')
      .first(),
  )
  await life.tap('add')
  await expect(toast(page)).toContainText(say('カートに追加しました'))
  await life.tap('shop')
  await life.tap(
    at('shop/index')
      .locator('.k-goods', { hasText: TEACUP })
      .filter({ hasText: /1[,.]980/ })
      .first(),
  )
  await life.tap(
    'add',
    sheet().getByRole('button', { name: /^(青|Xanh.*)$/ }),
    sheet().getByRole('button', { name: '160ml' }),
  )
  await life.tap(sheet().getByTestId('done'))
  await life.expectFigure(on('cart'), 2)

  await test.step('another account has a cart and searches of its own', async () => {
    await life.addAccount('sunita')
    await life.tap('cart')
    await expect(at('cart')).toContainText(say('カートに商品がありません'))
    await toSearch()
    await expect(on('hot').getByRole('button').first()).toBeVisible()
    await expect(on('history')).toHaveCount(0)
    await life.switchTo(buyer)
  })

  await life.tap('cart')
  await expect(on('line')).toHaveCount(2)
  for (const line of await on('line').all()) await line.getByRole('checkbox').check()
  await life.expectFigure(on('total'), 4360)
  await life.tap('settle', 'address')
  await enterAddress(life)
  await life.tap('coupon-row')
  const coupon = sheet().getByTestId('coupon').first().getByRole('button')
  const receive = await coupon.innerText()
  await life.tap(coupon)
  await expect(coupon).not.toHaveText(receive)
  await expect(coupon).toHaveAttribute('aria-busy', 'false')
  await life.tap(coupon)
  await expect(sheet()).toHaveCount(0)
  await life.tap('points-row')
  await sheet().getByRole('textbox').fill('200')
  await life.tap(sheet().getByTestId('apply'), 'pay-by-stripe')
  // With ¥550 of freight, less the coupon's ¥200 and the points.
  const paid = 4360 + 550 - 200 - 200
  await life.expectFigure(on('pay'), paid)
  await life.tap('pay')
  const card = page.frameLocator('[data-test=card-view] iframe')
  await life.tap(card.locator('[value=pays]'), card.locator('#confirm'))
  await expect(details).toContainText(/ST\d{15}/, { timeout: 30_000 })
  await life.expectFigure(on('total'), paid)
  const id = orderIdOf(life)
  await life.expectPoints(0)

  await test.step('another account has neither the order nor the address', async () => {
    await life.switchTo('सुनिता')
    await life.tap('orders')
    await expect(at('user/order/order').locator('.k-state')).toBeVisible()
    await expect(page.locator('body')).not.toContainText(BUYER)
    for (const action of ['ship', 'step']) await dev(page, '/dev/order', { id, action })
    await life.switchTo(buyer)
  })

  await toOrder()
  await life.tap('logistics')
  await expect(on('step')).toHaveCount(2)
  await page.goBack()
  await life.tap(details.getByTestId('confirm'))
  await life.agree()
  await expect(on('comment')).toBeVisible()

  await test.step('the kettle goes back, with its share of money and points', async () => {
    await life.tap(
      'afterSales',
      at('user/refund/select').getByTestId('line').filter({ hasText: KETTLE }).getByRole('checkbox'),
    )
    await expect(on('total')).toHaveText(/[1-9]/)
    await life.tap('next', at('user/refund/apply').getByLabel(say('申請の種類')), sheet().getByTestId('receipt-1'))
    await life.tap(at().getByLabel(say('返金理由')), sheet().getByText(say('品質の問題')), button('確定', sheet()))
    const money = Number(await field('money').inputValue())
    await life.tap(on('submit').getByRole('button'))
    await life.expectFigure(at('user/refund/details').getByTestId('amount'), money)
    const refund = { id: orderIdOf(life) }
    await dev(page, '/dev/refund', { ...refund, action: 'agree' })
    await page.reload()
    await life.tap(at().getByLabel(say('配送会社')), sheet().locator('label').first())
    await field('express_no').fill('1234567890')
    await life.tap('ship')
    await expect(on('state')).toContainText(say('販売者の受け取り待ち'))
    for (const action of ['receiveReturn', 'refundSucceeds']) await dev(page, '/dev/refund', { ...refund, action })
    await page.reload()
    await expect(on('state')).toContainText(say('返金完了'))
    await life.expectFigure(on('amount'), money)
    await life.expectPoints(109)
  })

  await toOrder()
  await life.tap('comment')
  await on('review-line').filter({ hasText: TEACUP }).locator('[name=comment]').fill('Lovely glaze')
  await life.tap(at().locator('.k-dock button'))
  await expect(at('user/comment/comment').getByTestId('review').filter({ hasText: 'Lovely glaze' })).toBeVisible()
  await life.toOwn('cart')
  await expect(at('cart')).toContainText(say('カートに商品がありません'))
})
