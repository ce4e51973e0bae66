/*
 * Checks how shop links become app routes or web addresses, and where the language is added.
 */
import { expect, it } from 'vitest'
import { splitAddress } from '@/lib/query'
import { appendAuthParams, getBaseUrl, resolveLocalShopRoute, resolveShopNavigationTarget } from './webShopLinks'

// The hash route is tried before the path: `#top` names no route, so `/goods/detail?id=3` decides
// and the fragment is dropped. `/cartoons` shows that paths match whole, not by prefix.
it.each([
  ['https://shop.example/#/pages/goods/detail?id=3', '/pages/product/goods?id=3'],
  ['HTTP://shop.example/goods/detail?id=3#top', '/pages/product/goods?id=3'],
  ['/cart?from=mail', '/pages/cart?from=mail'],
  ['/cartoons', ''],
  ['/pages/user/order', '/pages/user/order/order'],
  ['/pages/user/order/order', '/pages/user/order/order'],
  [' pages/cart ', '/pages/cart'],
  ['https://', ''],
  ['', ''],
])('%j is the route %j', (link, route) => {
  expect(resolveLocalShopRoute(link)).toBe(route)
})

// A bare `#/` holds no route, so the language goes into the query before it. A `lang` already
// present is kept.
it.each([
  ['https://a.example/#/sale?page=2', 'https://a.example/#/sale?page=2&lang=jp'],
  ['https://a.example/#/', 'https://a.example/?lang=jp#/'],
  ['https://a.example/?lang=vi', 'https://a.example/?lang=vi'],
  ['https://a.example/#/sale?lang=vi', 'https://a.example/#/sale?lang=vi'],
  ['no address', 'no address?lang=jp'],
])('%s gets the language as %s', (address, expected) => {
  expect(appendAuthParams(address, 'jp')).toBe(expected)
})

it('shows any other path in the web shop', () => {
  const target = resolveShopNavigationTarget('/sale', { title: 'Sale' })
  expect(target?.type).toBe('webview')
  // The link's leading slash is removed because `getBaseUrl` ends in one.
  expect({ ...splitAddress(target?.url ?? '').query }).toEqual({ url: `${getBaseUrl()}sale?lang=en`, title: 'Sale' })
})
