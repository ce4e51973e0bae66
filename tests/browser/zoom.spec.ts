// A phone's page at 200 % zoom is half as wide. Nothing that can be tapped, typed in or paid may lie outside it.

import type { Page } from '@playwright/test'
import { expect, open, signIn, test, topPage } from './app'

test.use({ viewport: { width: 195, height: 422 } })

const cutOff = (page: Page) =>
  page.evaluate(() => {
    const shown = document.querySelector('.visit:not([inert], .page-leave-active)')
    return [...(shown?.querySelectorAll('button, input, textarea, h1, h2, .k-price') ?? [])]
      .filter((element) => {
        const { left, right, width } = element.getBoundingClientRect()
        const card = element.closest('.k-card')?.getBoundingClientRect()
        // Some rows scroll sideways; others hide inputs, or what waits for a swipe. The mall's menu waits at the edge.
        const isLoose = element.closest('.k-scroll, .k-tabs, .k-sr, .actions, .capsule, [inert]')
        // A button's room for the finger may reach over the edge.
        const room = element.matches('button') ? 12 : 1
        return width > 1 && !isLoose && (left < (card?.left ?? 0) - room || right > (card?.right ?? innerWidth) + room)
      })
      .map((element) => `${element.className} ${element.textContent?.trim()}`)
  })

const softly = expect.configure({ soft: true })

test('nothing is cut off at 200 % zoom', async ({ page }) => {
  test.slow()
  await signIn(page, '/pages/index')
  for (const address of [
    '/pages/cart',
    `/pages/user/order/addorder?order_type=goods&data=${encodeURIComponent('[{"goods_id":101,"number":1,"sku_id":10101}]')}`,
    '/pages/user/order/order',
    '/pages/user/refund/select?order_id=30017',
    '/pages/product/goods?id=108',
    '/pages/apps/groups/goods?id=48',
    '/pages/forum/v2/release',
    '/pages/forum/v2/postDetails?id=501',
    '/pages/forum/v2/homepage?user_id=1048303',
    '/pages/notice/notice',
    '/pages/user',
  ]) {
    await open(page, address)
    const shown = topPage(page, address.split('?')[0])
    await expect(shown.locator('.k-card, .k-btn').first()).toBeVisible()
    await expect(shown.locator('.k-skel')).toHaveCount(0)
    // A page slides in, and counts as cut off until it has arrived.
    await softly.poll(() => cutOff(page), address).toEqual([])
  }
})
