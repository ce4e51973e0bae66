import { beforeEach, expect, it, vi } from 'vitest'
import { useUserStore } from '@/stores/user'
import { fakeNetwork } from '../../../../tests/fakeNetwork'
import { isAllowedMerchantConsoleUrl } from './consoleUrl'
import { fetchMerchantConsoleAccess, resetMerchantConsoleAccessCache } from './merchantConsole'

const PATH = '/index/kobanest.portal/index'
const ticket = 'aB'.repeat(32)

it.each([
  [`https://shop.app.example:8443${PATH}?a=1&TICKET=${ticket}&b=2#top`, true],
  [`http://localhost:5173${PATH}?ticket=${ticket}`, true],
  [`http://app.example${PATH}?ticket=${ticket}`, false],
  [`https://myapp.example${PATH}?ticket=${ticket}`, false],
  [`https://app.example@evil.example${PATH}?ticket=${ticket}`, false],
  [`https://evil.example\\.app.example${PATH}?ticket=${ticket}`, false],
  [`https://app.example${PATH}/?ticket=${ticket}`, false],
  [`https://app.example${PATH}?ticket=${ticket}0`, false],
  [`https://app.example${PATH}?ticket=${ticket.slice(1)}g`, false],
  [`https://app.example${PATH}?myticket=${ticket}`, false],
  [`https://app.example${PATH}#?ticket=${ticket}`, false],
])('%s is allowed: %j', (address, allowed) => {
  expect(isAllowedMerchantConsoleUrl(address, 'app.example')).toBe(allowed)
})

beforeEach(resetMerchantConsoleAccessCache)

it('asks once in 30 s unless forced, and never for a guest', async () => {
  vi.useFakeTimers({ toFake: ['Date'] })
  const calls = fakeNetwork(() => ({ code: 1, data: { hasShop: '1' } }))
  expect(await fetchMerchantConsoleAccess()).toBe(false)
  useUserStore().setUserInfo({ id: 7, token: 't' })
  expect(await Promise.all([fetchMerchantConsoleAccess(), fetchMerchantConsoleAccess()])).toEqual([true, true])
  await fetchMerchantConsoleAccess()
  expect(calls).toHaveLength(1)
  await fetchMerchantConsoleAccess({ force: true })
  vi.setSystemTime(Date.now() + 30_000)
  await fetchMerchantConsoleAccess()
  expect(calls).toHaveLength(3)
})

it('gives one user’s shop to no other', async () => {
  fakeNetwork(({ headers }) => ({ code: 1, data: { has_shop: headers.token === 'owner' } }))
  useUserStore().setUserInfo({ id: 7, token: 'owner' })
  const late = fetchMerchantConsoleAccess()
  useUserStore().setUserInfo({ id: 8, token: 'other' })
  expect([await late, await fetchMerchantConsoleAccess()]).toEqual([false, false])
})
