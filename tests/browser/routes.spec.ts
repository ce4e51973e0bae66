import type { Page, Request } from '@playwright/test'
import { ENTRY_ROUTE, type RoutePath, routes } from '../../src/app/routes'
import { expect, open, signIn, test, topPage } from './app'

/** The query that a page needs to show sample data, by area. */
const QUERIES: Partial<Record<RoutePath, string>> = {
  // account

  // admin

  // ads
  '/pages/article/advert': 'id=301',

  // campaign
  '/pages/activity/points-gift': `code=${'a1b2c3d4'.repeat(4)}&key=WELCOME-1000`,

  // discover
  '/pages/discover/channel': 'channel=cars',

  // forum
  '/pages/forum/follow': 'user_id=1048271',
  '/pages/forum/homepage': 'user_id=1048303',
  '/pages/forum/Introduction': 'category_id=10',
  '/pages/forum/postSearch': 'q=VISA',
  '/pages/forum/report': 'target_type=post&id=40900',
  '/pages/forum/v2/homepage': 'user_id=1048303',
  '/pages/forum/v2/postDetails': 'id=501',
  '/pages/forum/postDetails': 'id=504',
  '/pages/forum/v2/search': 'q=ビザ',

  // groups
  '/pages/apps/groups/goods': 'id=48',
  '/pages/apps/groups/order/comment': 'order_id=40004',
  '/pages/apps/groups/order/confirm': `data=${encodeURIComponent('[{"goods_id":48,"number":1,"sku_id":4801,"groups_id":0,"ladder_id":22,"type":"group"}]')}`,
  '/pages/apps/groups/order/details': 'id=40001',
  '/pages/apps/groups/order/logistics': 'id=40003',
  '/pages/apps/groups/team': 'id=T70803',

  // home
  '/pages/article/details': 'id=12',
  '/pages/article/local-rss': `selection=${encodeURIComponent('{"region_id":19557}')}`,

  // mall
  '/pages/page/index': 'id=1',
  '/pages/product/comment': 'id=102',
  '/pages/product/goods': 'id=108',
  '/pages/shop/index': 'id=6',
  '/pages/shop/info': 'id=1',
  '/pages/shop/product/list': 'shop_id=6',

  // notice
  '/pages/notice/chat': 'id=1048301&chat_id=2',
  '/pages/notice/system/system': 'type=sys',
  '/pages/notice/system/systemD': 'id=819',

  // order
  '/pages/user/order/comment': 'order_id=30011',
  '/pages/user/order/addorder': `order_type=goods&data=${encodeURIComponent('[{"goods_id":101,"number":1,"sku_id":10101}]')}`,
  '/pages/user/address/addressManage': 'type=add',
  '/pages/user/order/details': 'order_id=30003',
  '/pages/user/order/logistics': 'id=30001',

  // pay
  '/pages/user/refund/details': 'id=50011',
  '/pages/pay/stripe-return': 'order_type=goods&order_id=30003',
  '/pages/user/refund/apply': 'id=50013&mode=edit',
  '/pages/user/refund/log': 'id=50009',
  '/pages/user/refund/edit': 'id=50010',
  '/pages/user/refund/select': 'order_id=30017',

  // publish
  '/pages/forum/v2/release': 'edit_post_id=513',

  // tools

  // user
  '/pages/user/setting/helpDetails': 'id=602',

  // video
  '/pages/forum/nativeVideo': 'id=701',
}

function pendingRequests(page: Page): Set<Request> {
  const pending = new Set<Request>()
  page.on('request', (request) => {
    pending.add(request)
    // Requests of the document before never report their end.
    if (request.isNavigationRequest() && request.frame() === page.mainFrame())
      page.once('framenavigated', () => pending.clear())
  })
  page.on('requestfinished', (request) => pending.delete(request))
  page.on('requestfailed', (request) => pending.delete(request))
  return pending
}

// A browser opens one page after the other, so the table is dealt out to a few tests.
const HANDS = 4
/** Guests start the app with the page, as a link does; users open it from another one. */
const visitors = {
  guest: (page: Page, address: string) => page.goto(`/?${encodeURIComponent(address)}#${address}`),
  user: async (page: Page, address: string) => {
    await open(page, address)
    await page.evaluate(() => new Promise(requestAnimationFrame))
  },
}
for (const [visitor, visit] of Object.entries(visitors))
  for (let hand = 0; hand < HANDS; hand += 1)
    test(`every route opens: ${visitor}, part ${hand + 1}`, async ({ page, problems }) => {
      test.slow()
      const pending = pendingRequests(page)
      if (visitor === 'user') await signIn(page)
      for (const { path } of routes.filter((_, i) => i % HANDS === hand)) {
        await test.step(path, async () => {
          await visit(page, path in QUERIES ? `${path}?${QUERIES[path]}` : path)
          const top = topPage(page)
          await expect(top).toContainText(/\S/)
          await expect.poll(() => [...pending].map((request) => request.url()), { intervals: [30] }).toEqual([])
          // Some lead on at once, to sign in or to their newer form. The home page stands for "no such page".
          if (path !== ENTRY_ROUTE) expect.soft(await top.getAttribute('data-page')).not.toBe(ENTRY_ROUTE)
          expect.soft(problems.splice(0), path).toEqual([])
        })
      }
    })

test('an address outside the table opens the home page', async ({ page }) => {
  for (const address of ['/pages/nowhere', '/pages/user/', 'constructor', '//example.com/pages/user'])
    await test.step(address, async () => {
      await page.goto(`/?${encodeURIComponent(address)}#${address}`)
      await expect(topPage(page, '/pages/index')).toBeVisible()
    })
})
