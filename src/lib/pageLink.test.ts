import { expect, test } from 'vitest'
import { type PageLink, pageLink } from './pageLink'

test.each([
  [{}, '/pages/cart'],
  [{ a: '', b: null, c: undefined }, '/pages/cart'],
  [{ tab: 0, name: 'a&b=助' }, '/pages/cart?tab=0&name=a%26b%3D%E5%8A%A9'],
])('a link with %j is %s', (query, link) => {
  expect(pageLink('/pages/cart', query)).toBe(link)
})

test('a link can be given more values', () => {
  expect(pageLink(pageLink('/pages/cart', { a: 1 }), { b: 2 })).toBe('/pages/cart?a=1&b=2')
})

// @ts-expect-error: no such route
'/pages/user/hlep' satisfies PageLink
// @ts-expect-error: a query is a record
'/pages/user/help?id=1' satisfies PageLink
