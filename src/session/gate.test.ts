import { flushPromises, mount } from '@vue/test-utils'
import { afterEach, expect, test, vi } from 'vitest'
import { ask } from '@/app/dialogs'
import { ENTRY_ROUTE, routes } from '@/app/routes'
import { shownToast } from '@/app/toast'
import PageStack from '@/components/frame/PageStack.vue'
import { nowInSeconds } from '@/lib/nowInSeconds'
import { pageLink } from '@/lib/pageLink'
import { addressOf, closePages, departing, openPage, startPages, topPage, visits } from '@/platform/pages'
import type { UserState } from '@/stores/records'
import { storedUser } from '@/stores/stored'
import { useUserStore } from '@/stores/user'
import { fakeNetwork } from '../../tests/fakeNetwork'
import { leaveSignInPage, startSignInGate } from './gate'
import { applyStoredUser } from './session'
import { signOutLocally } from './signOutLocally'

const ORDERS = '/pages/user/order/order'
const signInFor = (url: string) => pageLink('/pages/user/auth/auth', { url })
const stack = () => visits.value.map(addressOf)

/** Each mount of a page, with the user at that time: "/pages/cart 7". */
let mounts: string[] = []
let stopGate: () => void
afterEach(() => {
  vi.useRealTimers()
  stopGate()
})

/** As another tab does. */
function become(user: Partial<UserState>): void {
  storedUser.write({ token: `t${user.id}`, isLogin: true, ...user })
  applyStoredUser()
}

async function launch(address: string, below?: string[]): Promise<void> {
  mounts = []
  history.replaceState(below ? { place: 1, below } : null, '', `/#${address}`)
  stopGate = startSignInGate()
  const load = async (path: string) => ({
    setup() {
      mounts.push(`${path} ${useUserStore().id}`)
      return () => null
    },
  })
  startPages({ routes, entry: ENTRY_ROUTE, load })
  departing.value = []
  mount(PageStack)
  await flushPromises()
}

test.each([
  [`${ORDERS}?state=2`, signInFor(`${ORDERS}?state=2`)],
  ['/pages/user/auth/perfect', '/pages/user/auth/auth'],
  ['/pages/user/setting/reset?mode=Account', signInFor('/pages/user/setting/reset?mode=Account')],
  ['/pages/user/setting/reset?mode=recovery', '/pages/user/setting/reset?mode=recovery'],
  ['/pages/cart', '/pages/cart'],
])('a guest who follows a link to %s gets %s, and nothing else is mounted', async (address, shown) => {
  await launch(address)
  expect([stack(), mounts]).toEqual([[shown], [`${shown.split('?')[0]} 0`]])
})

test('a guest who comes back from the sign-in page is where they were', async () => {
  await launch('/pages/cart')
  openPage(ORDERS)
  expect(stack()).toEqual(['/pages/cart', signInFor(ORDERS)])
  closePages()
  await flushPromises()
  expect(stack()).toEqual(['/pages/cart'])
})

test('gated pages that a reload has left below are not mounted for a guest', async () => {
  await launch('/pages/cart', ['/pages/index', '/pages/user/invite', ORDERS])
  closePages()
  await flushPromises()
  expect(stack()).toEqual(['/pages/index', signInFor(ORDERS)])
  expect(mounts).toEqual(['/pages/cart 0', '/pages/user/auth/auth 0'])
})

test('a sign-out closes every gated page', async () => {
  become({ id: 7 })
  await launch(ORDERS, ['/pages/index', '/pages/user/invite'])
  signOutLocally()
  await flushPromises()
  expect(stack()).toEqual(['/pages/index', signInFor(ORDERS)])
})

test('a page that a sign-out elsewhere has closed is back when somebody signs in there', async () => {
  become({ id: 7 })
  await launch(`${ORDERS}?state=2`)
  storedUser.remove()
  applyStoredUser()
  await flushPromises()
  leaveSignInPage()
  expect(stack()).toEqual([signInFor(`${ORDERS}?state=2`)])
  become({ id: 8 })
  leaveSignInPage()
  await flushPromises()
  expect([stack(), mounts.at(-1)]).toEqual([[`${ORDERS}?state=2`], `${ORDERS} 8`])
})

const refresh = { account_refresh_token: `asr1_${'0f'.repeat(32)}`, account_refresh_expires_at: 4e9 }
test.each([
  { code: 1, data: { user_id: 7, token: 'new', expires_in: 7200, ...refresh } },
  { code: 0, data: { reason: 'refresh_expired' } },
  { code: 0, msg: '请求过于频繁' },
])('with an expired token the page waits for the renewal, and then comes in any case (%#)', async (body) => {
  const calls = fakeNetwork(async () => ({ status: 200, body }))
  become({ id: 7, expiretime: nowInSeconds() - 1, ...refresh })
  await launch(ORDERS)
  await expect.poll(() => mounts).toEqual([`${ORDERS} 7`])
  expect(calls).not.toEqual([])
})

test('a renewal that the server leaves hanging holds a page up for five seconds, which then says so', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout'] })
  fakeNetwork(() => new Promise(() => {}))
  become({ id: 7, expiretime: nowInSeconds() - 1, ...refresh })
  await launch(ORDERS)
  await vi.advanceTimersByTimeAsync(4900)
  expect(mounts).toEqual([])
  await vi.advanceTimersByTimeAsync(200)
  expect([mounts, shownToast.value?.message]).toEqual([[`${ORDERS} 7`], 'Waiting for the server…'])
})

test('pages about the user start anew for another one, a lower page when it shows again', async () => {
  become({ id: 7 })
  await launch('/pages/user/help')
  for (const path of ['/pages/cart', ORDERS] as const) {
    openPage(path)
    await flushPromises()
  }
  const former = topPage()
  const confirmed = ask({ title: 'Delete?' })
  mounts = []

  become({ id: 7, token: 'renewed' })
  await flushPromises()
  expect(mounts).toEqual([])

  become({ id: 8 })
  await flushPromises()
  expect([mounts, await confirmed, former?.close()]).toEqual([[`${ORDERS} 8`], false, false])
  for (let i = 0; i < 2; i += 1) {
    closePages()
    await flushPromises()
  }
  expect(mounts).toEqual([`${ORDERS} 8`, '/pages/cart 8'])
})
