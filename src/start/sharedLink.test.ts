import { expect, test, vi } from 'vitest'
import { config } from '@/config'
import { addressOf, startPages, topPage, type Visit } from '@/platform/pages'
import { handleSharedAppOpenArgs, parseKobanestAppOpenArgs } from './sharedLink'

const link = (route: string) => `lanternbrookia://open?path=${encodeURIComponent(route)}`

test.each([
  [
    'a route with its own query, without the mark of shared web links',
    link('/pages/product/goods?id=7&Open_App=1&a=b'),
    '/pages/product/goods?id=7&a=b',
  ],
  [
    'capitals in the prefix and the name',
    'LANTERNBROOKIA://OPEN?x=1&PATH=pages%2Fproduct%2Fgoods',
    '/pages/product/goods',
  ],
  ['a hash route', link('#/pages/activity/points-gift?code=a&key=b'), '/pages/activity/points-gift?code=a&key=b'],
  ['escaped slashes after the first', link('/pages%2Fproduct%2Fgoods'), '/pages/product/goods'],
  ['an escaped first slash', link('%2Fpages/product/goods'), ''],
  [
    'a route that was not encoded, up to its first &',
    'lanternbrookia://open?path=/pages/product/goods?id=7&a=b',
    '/pages/product/goods?id=7',
  ],
  ['another page', link('/pages/forum/postDetails?id=1'), ''],
  ['more after an allowed page', link('/pages/forum/v2/postDetails/x'), ''],
  ['a way up', link('/pages/product/../product/goods'), ''],
  ['an address inside the query', link('/pages/product/goods?id=https://evil.example'), ''],
  ['a backslash', link('/pages/product/goods?id=\\'), ''],
  ['a broken escape in the path', 'lanternbrookia://open?path=%252Fpages%25ZZ', ''],
  [
    'a route of 2048 letters',
    link(`/pages/product/goods?id=${'7'.repeat(2024)}`),
    `/pages/product/goods?id=${'7'.repeat(2024)}`,
  ],
  ['a longer one', link(`/pages/product/goods?id=${'7'.repeat(2025)}`), ''],
  ['a push', 'lanternbrookia://push/open?payload=%7B%7D', ''],
  ['another scheme', link('/pages/product/goods').replace('lanternbrookia', 'https'), ''],
])('reads %s', (_name, text, route) => {
  expect(parseKobanestAppOpenArgs(text)).toBe(route)
})

test('a web address of ours opens its page, and no other web address does', () => {
  const routes = ['/pages/index', '/pages/product/goods'].map((path) => ({ path, bar: 'own' as const }))
  startPages({ routes, entry: '/pages/index', load: async () => ({ render: () => null }) })
  const goods = '/#/pages/product/goods?id=9&open_app=1'
  expect(handleSharedAppOpenArgs(`https://elsewhere.example${goods}`, true)).toBe(false)
  expect(handleSharedAppOpenArgs(`${config.mainH5Origin}/app/google-auth?code=1`, true)).toBe(false)
  expect(handleSharedAppOpenArgs(config.mainH5Origin + goods, true)).toBe(true)
  expect(addressOf(topPage() as Visit)).toBe('/pages/product/goods?id=9')
})

test('a link opens its page once, and again only when it arrives again', () => {
  vi.useFakeTimers()
  const routes = ['/pages/index', '/pages/product/goods'].map((path) => ({ path, bar: 'own' as const }))
  const start = () => startPages({ routes, entry: '/pages/index', load: async () => ({ render: () => null }) })
  const shown = () => addressOf(topPage() as Visit)
  const text = link('/pages/product/goods?id=7')
  location.hash = ''
  start()
  expect(handleSharedAppOpenArgs('lanternbrookia://push/open', true)).toBe(false)
  expect(handleSharedAppOpenArgs(text, false)).toBe(true)
  expect(shown()).toBe('/pages/product/goods?id=7')

  location.hash = ''
  start()
  expect(handleSharedAppOpenArgs(text, false)).toBe(true)
  expect(handleSharedAppOpenArgs(text, true)).toBe(true)
  expect(shown()).toBe('/pages/index')
  vi.advanceTimersByTime(1500)
  expect(handleSharedAppOpenArgs(text, true)).toBe(true)
  expect(shown()).toBe('/pages/product/goods?id=7')
  vi.useRealTimers()
})
