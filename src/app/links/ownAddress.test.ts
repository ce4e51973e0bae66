/*
 * Checks which web addresses mean a page of the app, on the main site and on a shop's own, and
 * that all others open in the in-app web page. The pages are registered first, because `ownPageOf`
 * hands each route it finds to `toPageLink`; that is where `/pages/gone` is turned down.
 */
import { expect, test } from 'vitest'
import { routes } from '@/app/routes'
import { config } from '@/config'
import { startPages } from '@/platform/pages'
import { fakeShell } from '../../../tests/fakeShell'
import { webPageRoute } from './advertLink'
import { ownPageOf } from './ownAddress'

startPages({ routes, entry: '/pages/index', load: async () => ({}) })
const main = config.mainH5Origin
const shop = `https://tea.${config.rootDomain}`

test.each([
  [`${main}/#/pages/product/goods?id=5&name=a%26b`, '/pages/product/goods?id=5&name=a%26b'],
  [` ${main}/pages/product/goods?id=5#top`, '/pages/product/goods?id=5'],
  [`${shop}/#/pages/product/goods?id=5`, '/pages/product/goods?id=5'],
  [`${shop}/?pickup_point_id=7`, '/pages/shop/index?slug=tea&from_subdomain=1&pickup_point_id=7'],
  [main, '/pages/index'],
  [`${main}/#/pages/gone`, undefined],
  [`${main}/static/pages/legal/terms.html`, undefined],
  [`${shop}/?token={token}`, undefined],
  ['https://evil.test/#/pages/user', undefined],
  ['/pages/user', undefined],
])('%s is %s', (address, page) => {
  expect(ownPageOf(address)).toBe(page)
  // `webPageRoute` must agree with `ownPageOf`: the in-app web page is used exactly when no page
  // was found.
  expect(webPageRoute(address).startsWith('/pages/article/advert')).toBe(!page)
})

test("the phone's app opens a tool itself, not the web page that frames it", () => {
  const frame = `${main}/static/pages/tools/gaimen-quiz.html?token=`
  // Read before `fakeShell` changes the system to ios, since the frame counts as a tool only
  // outside the browser. The tool's route then drops the `token` query.
  expect(ownPageOf(frame)).toBeUndefined()
  fakeShell({ os: 'ios' }, {})
  expect(ownPageOf(frame)).toBe('/pages/user/tools/gaimenQuiz')
})
