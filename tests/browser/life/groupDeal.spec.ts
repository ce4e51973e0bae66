/*
 * Plays a group purchase from both sides in one browser: a new user starts the group and pays,
 * then Linh opens the copied link, joins and pays too. `life` drives the screens and changes
 * accounts, and the payment steps are shared by both buyers. The pickup slot's total is read
 * before the first payment and compared after the second, so the order of the steps matters.
 */
import { expect } from '../app'
import { dialog } from '../controls'
import { liveIn, test } from './life'
import { BUYER, enterAddress } from './shopping'

liveIn('phone')

test('a group with scheduled pickup is started and paid by PayPay, and a friend joins by its link', async ({
  life,
  page,
}) => {
  const { at, on, sheet } = life
  const slot = on('pickup-board').locator('[data-slot="211"]')
  // Reads `¥1,960` as 1960. Without a figure it gives NaN, which equals no expected sum, so a poll
  // goes on.
  const paidInSlot = async () => Number(/¥([\d,.]+)/.exec(await slot.innerText())?.[1].replace(/\D/g, ''))
  async function payForPickup(): Promise<void> {
    await life.tap(at('apps/groups/order/confirm').getByTestId('delivery').getByRole('button').last())
    await life.tap('point-21', 'slot-211')
    await life.expectFigure(on('pay'), 980)
    await life.tap('pay', page.getByRole('button', { name: 'Pay and return', exact: true }))
    await expect(at('apps/groups/order/details')).toContainText(/PP\d{15}/, { timeout: 30_000 })
    await life.expectFigure(on('total'), 980)
  }

  await life.launch()
  const leader = await life.register()
  await life.toTab('mall')
  const before = await paidInSlot()
  await life.tap(slot, at('shop/index').locator('.k-goods', { hasText: '¥980' }).first())
  await life.tap('buy', sheet().getByTestId('done'))
  await enterAddress(life)
  await payForPickup()
  await life.tap(page.getByTestId('invite'))
  const copied = () => page.evaluate(() => navigator.clipboard.readText())
  await expect.poll(copied).toContain('groups_id=')
  // Keeps the part from the `#` on, so the link opens on the tested host whatever host was copied.
  const link = /#\/pages\/\S+/.exec(await copied())?.[0]
  await page.keyboard.press('Escape')

  await life.addAccount('linh')
  await page.goto(`/${link}`)
  await expect(dialog(page)).toContainText(leader)
  await life.agree()
  await life.tap(sheet().getByTestId('done'))
  await expect(at('apps/groups/order/confirm').getByTestId('line')).toBeVisible()
  await expect(page.locator('body')).not.toContainText(BUYER)
  await payForPickup()
  await page.keyboard.press('Escape')
  await life.toTab('mall')
  // Two payments of 980 each: a slot that began at 0 must show 1,960.
  await expect.poll(paidInSlot).toBe(before + 2 * 980)

  await life.switchTo(leader)
  await life.tap('orders', at().locator('[data-order]').getByTestId('status'))
  await life.expectFigure(at('apps/groups/order/details').getByTestId('total'), 980)
  await life.tap('team')
  await expect(on('member')).toHaveCount(2)
})
