import { expect, test } from 'vitest'
import { ENTRY_ROUTE, routes } from '@/app/routes'
import { config } from '@/config'
import { addressOf, startPages, visits } from '@/platform/pages'
import { openForumAppLink } from './useForumLinks'

test('a shop’s links from a developer’s machine open in the app, and no other local address does', () => {
  startPages({ routes, entry: ENTRY_ROUTE, load: async () => ({}) })
  for (const url of [
    `${config.mainSiteOrigin}/#/pages/shop/index?id=3`,
    config.shopOriginOf('tea'),
    'http://localhost:1/',
  ])
    openForumAppLink(url)
  expect(visits.value.slice(1).map(addressOf)).toEqual([
    '/pages/shop/index?id=3',
    '/pages/shop/index?slug=tea&from_subdomain=1',
  ])
})
