import { expect, test } from 'vitest'
import { openPage, startPages, visits } from '@/platform/pages'
import { goBack } from './navigation'
import { routes } from './routes'

test.each([
  [{}, '/pages/home,/pages/cart'],
  [{ delta: 2 }, '/pages/home'],
  [{ delta: 0 }, '/pages/home,/pages/cart'],
  [{ delta: 'x' as never }, '/pages/home,/pages/cart'],
  [{ delta: 3 }, '/pages/index'],
  [{ delta: 3, fallbackUrl: '/pages/user' as const }, '/pages/user'],
])('going back by %j leads to %s', (options, left) => {
  history.replaceState(null, '', '/#/pages/home')
  startPages({ routes, entry: '/pages/index', load: () => new Promise(() => {}) })
  openPage('/pages/cart')
  openPage('/pages/user/help')
  goBack(options)
  expect(visits.value.map(({ path }) => path).join()).toBe(left)
})
