import { expect, test } from 'vitest'
import { config } from '@/config'
import { appendShopReturnContext, goodsLink } from '@/links/mall'
import { appendPickupShareContext } from '@/links/pickupContext'
import { fakeNetwork } from '../../../../tests/fakeNetwork'
import { fetchShops, loadShopInfo } from './api'
import { buildShopShareUrl } from './shopDomain'
import { toggleShopFollow } from './shopFollow'
import { readShopInfo } from './shopInfo'

test.each([
  [
    { find_user: { user_id: 7, is_follow: 'true', fans: 3 }, user_id: 8 },
    { ownerId: '7', followed: true, fans: 3 },
  ],
  [
    { follow: 'maybe', find_user: { isFollow: 1 }, user_id: 8 },
    { ownerId: '8', followed: false, fans: 0 },
  ],
  [
    { store: { title: 'Tea', subtitle: 'Tea', thumb: 'a.png', verify: 3 } },
    { name: 'Tea', description: '', avatar: 'a.png', verified: true },
  ],
  [
    { name: 'Tea', bio: '<p>Since</p><p>1900</p>' },
    { description: 'Since 1900', bio: '<p>Since</p><p>1900</p>' },
  ],
  [
    { banner: [{ link: '/a' }, { image: 'b.png', href: '/b', need_login: 1 }] },
    { banners: [{ image: 'b.png', link: '/b', item: { need_login: 1 } }] },
  ],
  [
    { menus: [{ cid: 1, title: 'Cups', children: [{ id: 2, childlist: [{ id: 1 }] }, { id: 3 }] }, { name: 'New' }] },
    {
      categories: [
        { name: 'Cups', filterValue: '1,2,3' },
        { name: 'New', filterValue: 'New' },
      ],
    },
  ],
])('shop %#', (payload, shop) => expect(readShopInfo(payload, '5')).toMatchObject(shop))

test('a shop without a record has failed; the directory keeps id 0 and drops a row without one', async () => {
  fakeNetwork(() => ({ code: 1, data: [{ id: 0 }, { name: 'a' }, { shop_id: 4, isself: '1' }] }))
  expect(await loadShopInfo('5')).toMatchObject({ ok: false })
  expect(await fetchShops('', 1)).toMatchObject({
    data: { rows: [{ id: '0' }, { id: '4', selfOperated: true }], more: false },
  })
})

test.each([
  [{ data: { isFollow: 1, fans_count: '10' } }, false, { data: { followed: true, fans: 10 } }],
  [{ data: 0, followers: 2 }, false, { data: { followed: false, fans: 2 } }],
  [{ data: null }, false, { data: { followed: true, fans: undefined } }],
  [{ data: null }, true, { ok: false }],
])('the follow response %j, a state needed: %s', async (body, needsState, result) => {
  fakeNetwork(() => ({ code: 1, ...body }))
  expect(await toggleShopFollow(7, false, { needsState })).toMatchObject(result)
})

test.each([
  [{ shopId: 5, domainSlug: ' Tea ', domainStatus: ' ACTIVE ' }, `${config.shopOriginOf('tea')}/`],
  [{ shopId: 5, domainSlug: 'www', domainStatus: 'active' }, `${config.mainSiteOrigin}/#/pages/shop/index?id=5`],
  [{ shopId: 5, domainSlug: 'tea', domainStatus: 'disabled' }, `${config.mainSiteOrigin}/#/pages/shop/index?id=5`],
  [{}, `${config.mainSiteOrigin}/#/pages/home`],
])('the link of %j', (shop, url) => expect(buildShopShareUrl(shop)).toBe(url))

test('a product’s link carries the shop, and the pickup ids that are numbers', () => {
  const link = appendPickupShareContext(appendShopReturnContext(goodsLink(5), 12), {
    pickup_point_id: '03',
    pickup_slot_id: 7,
  })
  expect(link).toBe('/pages/product/goods?id=5&from_shop_id=12&pickup_slot_id=7')
  expect(appendShopReturnContext(goodsLink(5), '0')).toBe(goodsLink(5))
})
