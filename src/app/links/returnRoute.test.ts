/*
 * Checks the way from a route, through the sign-in entry, to the page that follows. Routes are
 * normalized and written into the entry's `url`; when the signed-in account still owes an e-mail
 * address, that target moves into the pending binding and the entry is swapped for the binding
 * page. The stored user and the open pages are shared state, so the order of writes, openings and
 * resolving within a test matters.
 */
import { beforeEach, expect, test } from 'vitest'
import { nowInSeconds } from '@/lib/nowInSeconds'
import { pageLink } from '@/lib/pageLink'
import { openPage, startPages } from '@/platform/pages'
import { isGenericAuthEntry, resolveAuthEntryNavigation } from '@/session/entryGuard'
import { getPendingEmailBinding, rememberPendingEmailBinding } from '@/stores/accounts/pendingBinding'
import { storedUser } from '@/stores/stored'
import { buildAuthEntryUrl, getCurrentAuthReturnRoute, normalizeAuthReturnRoute } from './returnRoute'

beforeEach(() => {
  startPages({
    routes: ['/pages/index', '/pages/forum/v2/postDetails'].map((path) => ({ path, bar: 'own' })),
    entry: '/pages/index',
    load: async () => ({ render: () => null }),
  })
})

// `%2Fpages%2F%E0` is decoded because it starts with an escaped slash, and `%E0` alone is no
// complete UTF-8, so decoding throws and the route becomes empty. `/pages/user/authx` passes since
// only the folder `/pages/user/auth/` is refused.
test.each([
  ['%2Fpages%2Fforum%2Fv2%2Fhome', '/pages/forum/v2/home'],
  [' /pages/forum/v2/postDetails?id=12 ', '/pages/forum/v2/postDetails?id=12'],
  ['/pages/user/authx', '/pages/user/authx'],
  ['%2Fpages%2F%E0', ''],
  ['pages/index', ''],
  ['/pages/index#top', ''],
  ['/pages/in dex', ''],
  ['/pages/index?a=\\', ''],
  ['/pages/index?a=\u0007', ''],
  ['/pages/user/auth/name', ''],
  ['//evil.example/pages/', ''],
  ['javascript:alert(1)', ''],
  [undefined, ''],
])('the return route %j becomes %j', (route, accepted) => {
  expect(normalizeAuthReturnRoute(route)).toBe(accepted)
})

test('the sign-in entry takes along only a route that may be returned to', () => {
  expect(buildAuthEntryUrl('/pages/user')).toBe('/pages/user/auth/auth?url=%2Fpages%2Fuser')
  expect(buildAuthEntryUrl('/pages/user/auth/name')).toBe('/pages/user/auth/auth')
  openPage(pageLink('/pages/forum/v2/postDetails', { id: '助', x: 1 }))
  expect(getCurrentAuthReturnRoute()).toBe('/pages/forum/v2/postDetails?id=%E5%8A%A9&x=1')
})

test.each([
  ['/pages/user/auth/auth', true],
  ['pages/user/auth/auth?url=%2Fpages%2Fuser', true],
  ['/pages/user/auth/auth?code=', false],
  ['/pages/user/auth/auth?account_mode=add', false],
  ['/pages/user/auth/auth?mode=bind', false],
  ['/pages/user/auth/name', false],
])('%s is the plain entry: %s', (address, generic) => {
  expect(isGenericAuthEntry(address)).toBe(generic)
})

const user = { id: 7, token: 't7' }
const entry = pageLink('/pages/user/auth/auth', { url: '/pages/user', invite_code: 'AB12' })

test('an account that owes an e-mail address is led to binding it, and on to where it wanted to go', () => {
  storedUser.write(user)
  expect(resolveAuthEntryNavigation(entry)).toBe(entry)
  expect(rememberPendingEmailBinding({ userinfo: { id: 7 } })).toBeNull()
  rememberPendingEmailBinding({ userinfo: user }, { loginType: 'google', pageroute: '/pages/cart' })
  // Remembering the same account again without options must not lose the login type and route of
  // the call before.
  rememberPendingEmailBinding({ userinfo: user })
  expect(getPendingEmailBinding()).toMatchObject({ userId: 7, loginType: 'google', pageroute: '/pages/cart' })
  expect(resolveAuthEntryNavigation(entry)).toBe('/pages/user/auth/linkEmail?invite_code=AB12')
  // The entry's `url` has replaced `/pages/cart`, while its `invite_code` went along in the
  // address.
  expect(getPendingEmailBinding()?.pageroute).toBe('/pages/user')
  // An entry with a `state` is left alone, though the binding is still pending.
  expect(resolveAuthEntryNavigation(pageLink('/pages/user/auth/auth', { state: 's1' }))).toBe(
    pageLink('/pages/user/auth/auth', { state: 's1' }),
  )
})

test('without a route of its own the binding leads back to the page that asked for the sign-in', () => {
  storedUser.write(user)
  rememberPendingEmailBinding({ userinfo: user })
  openPage(pageLink('/pages/forum/v2/postDetails', { id: 3 }))
  // This entry carries no `url`, so the post opened above becomes the target.
  resolveAuthEntryNavigation('/pages/user/auth/auth')
  expect(getPendingEmailBinding()?.pageroute).toBe('/pages/forum/v2/postDetails?id=3')
})

// An expired token leads nowhere, yet its binding is still found with `allowExpired`; for another
// account or none it is not found even so.
test.each([
  ['another account is signed in', { ...user, id: 8 }, false, false],
  ['nobody is signed in', null, false, false],
  ['the access token has expired', { ...user, expiretime: nowInSeconds() }, false, true],
  ['the access token is still good', { ...user, expiretime: nowInSeconds() + 60 }, true, true],
])('a binding when %s', (_name, stored, leads, counts) => {
  rememberPendingEmailBinding({ userinfo: user })
  storedUser.write(stored)
  expect(resolveAuthEntryNavigation(entry) !== entry).toBe(leads)
  expect(!!getPendingEmailBinding(null, { allowExpired: true })).toBe(counts)
})
