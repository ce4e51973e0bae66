/*
 * Drives the account switcher against a fake server, with user 7 signed in and user 8 saved, and
 * checks who is the current user afterwards, what stays saved, which page is on top and which
 * toast shows. Each test opens the switcher with canned answers, keyed by the last part of the
 * request path, and then calls switchTo or add. The user store, the saved accounts and the pages
 * are the ones the switcher itself works on, so results are read back from there.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { effectScope } from 'vue'
import { shownToast } from '@/app/toast'
import { startPages, topPage } from '@/platform/pages'
import {
  findAccountSession,
  getPendingAccountSwitch,
  readAccountSessions,
  rememberAccountSession,
} from '@/stores/accounts/accountSessions'
import { useUserStore } from '@/stores/user'
import { type FakeCall, type FakeResponse, fakeNetwork } from '../../../../../tests/fakeNetwork'
import { useAccountSwitch } from './useAccountSwitch'

const refreshToken = (id: number) => `asr1_${String(id).repeat(64)}`
const person = (id: number, more: object = {}) => ({
  id,
  token: `t${id}`,
  nickname: `N${id}`,
  account_refresh_token: refreshToken(id),
  account_refresh_expires_at: 4e9,
  ...more,
})
/**
 * Belongs to user 8 but carries refreshToken(9), so that a renewed refresh token can be told from
 * the one that person(8) was saved with, just as new8 can be told from t8.
 */
const exchanged = {
  code: 1,
  data: {
    user_id: 8,
    token: 'new8',
    expires_in: 60,
    account_refresh_token: refreshToken(9),
    account_refresh_expires_at: 4e9,
  },
}
const profile = { code: 1, data: { userinfo: { id: 8, nickname: 'Fresh' } } }

beforeEach(() => {
  history.replaceState(null, '', '#')
  startPages({
    routes: ['/pages/user', '/pages/user/auth/auth', '/pages/user/setting/accountSwitch'].map((path) => ({
      path,
      bar: 'own',
    })),
    entry: '/pages/user/setting/accountSwitch',
    load: async () => ({ render: () => null }),
  })
})

/** 7 is signed in, 8 is saved. */
function open(answers: Record<string, FakeResponse | ((call: FakeCall) => FakeResponse)>, saved: object = person(8)) {
  rememberAccountSession(saved)
  useUserStore().isLogin = true
  useUserStore().setUserInfo(person(7, { pushs: false }))
  // A path that ends in /exchange gets answers.exchange. A function is run when the call arrives,
  // which lets a test change something in the middle of a request; a path without an entry gets
  // undefined.
  const calls = fakeNetwork((call) => {
    const answer = answers[call.path.split('/').at(-1) ?? '']
    return typeof answer === 'function' ? answer(call) : answer
  })
  // The switcher registers onScopeDispose, so it needs a scope around it; stopping that scope
  // plays the user leaving the page.
  const scope = effectScope()
  const accounts = scope.run(useAccountSwitch) as ReturnType<typeof useAccountSwitch>
  accounts.read()
  // The current account sorts first, so index 1 is user 8, provided that 7 is in the saved list
  // too when read runs.
  return { accounts, calls, scope, other: accounts.accounts.value[1] }
}

test('switches with a fresh session and profile, and keeps the account it leaves', async () => {
  const { accounts, calls, other } = open({ exchange: exchanged, userInfoV2: profile })
  await accounts.switchTo(other)
  // User 7 has pushs off and nothing sent or saved for 8 mentions it, so true here shows that 7's
  // choice did not leak into 8.
  expect(useUserStore().$state).toMatchObject({ id: 8, token: 'new8', nickname: 'Fresh', pushs: true, isLogin: true })
  // The exchange still goes out as user 7; the profile is asked for with the new token before 8
  // becomes the current user.
  expect(calls.map(({ headers }) => headers.token)).toEqual(['t7', 'new8'])
  expect(readAccountSessions().map(({ id }) => id)).toEqual([8, 7])
  expect(findAccountSession(7)?.user.pushs).toBe(false)
  expect(topPage()?.path).toBe('/pages/user')
})

/**
 * An expiry of 1 counts as over, where 4e9 counts as running, so renew skips the exchange and
 * checks the access token t8 instead.
 */
const old = person(8, { account_refresh_expires_at: 1 })
const refused = { code: 0, data: { reason: 'refresh_expired' } }

// The last column says whether 8 stays saved. Only a definite end of its session (refresh_expired,
// or a 401 on the check) drops it; a network failure or a mismatch, such as user_id 5 for account
// 8, keeps it for another try.
test.each([
  ['its refresh session has ended', { exchange: refused }, person(8), false],
  ['its access token is refused', { check: { status: 401 } }, old, false],
  ['its access token can not be checked', { check: undefined }, old, true],
  [
    'the answer is for somebody else',
    { exchange: { ...exchanged, data: { ...exchanged.data, user_id: 5 } } },
    person(8),
    true,
  ],
  ['the profile does not come', { exchange: exchanged, userInfoV2: { status: 502 } }, person(8), true],
  [
    'the profile is somebody else’s',
    { exchange: exchanged, userInfoV2: { code: 1, data: { userinfo: { id: 5 } } } },
    person(8),
    true,
  ],
])('stays when %s', async (_name, answers, saved, keeps) => {
  const { accounts, other } = open(answers, saved)
  await accounts.switchTo(other)
  expect(useUserStore().$state).toMatchObject({ id: 7, token: 't7', isLogin: true })
  expect(!!findAccountSession(8)).toBe(keeps)
  expect(accounts.accounts.value).toHaveLength(keeps ? 2 : 1)
  expect(shownToast.value?.message).toContain(keeps ? 'Couldn’t switch' : 'was signed out')
  expect(topPage()?.path).toBe('/pages/user/setting/accountSwitch')
})

test('an exchange without an access token switches nobody, and its refresh token is kept', async () => {
  // The exchange has used up the old refresh token, so the new one must be saved before the
  // missing access token makes renew fail; t8 stays as it was.
  const { token: _, ...data } = exchanged.data
  const { accounts, other } = open({ exchange: { ...exchanged, data } })
  await accounts.switchTo(other)
  expect(useUserStore().id).toBe(7)
  expect(findAccountSession(8)?.user).toMatchObject({ token: 't8', account_refresh_token: refreshToken(9) })
})

test('a page that is left while the profile is on its way changes nothing', async () => {
  const { accounts, scope, other } = open({
    exchange: exchanged,
    // Leaving here falls between the exchange and the login: signIn sees it once the profile is in
    // and returns before it signs 7 out.
    userInfoV2() {
      scope.stop()
      return profile
    },
  })
  await accounts.switchTo(other)
  expect(useUserStore().id).toBe(7)
  expect(topPage()?.path).toBe('/pages/user/setting/accountSwitch')
})

test('a sign-in that the phone can not store brings the former account back', async () => {
  const { accounts, other } = open({ exchange: exchanged, userInfoV2: profile })
  const user = useUserStore()
  const { save } = user
  user.save = () => {
    // Fails for 8 alone, so the second login, which brings 7 back from its saved session, gets
    // through.
    if (user.id === 8) throw new Error('full')
    save()
  }
  await accounts.switchTo(other)
  expect(user.$state).toMatchObject({ id: 7, token: 't7', pushs: false, isLogin: true })
})

test('adding an account leaves the current one saved and remembers the way back', () => {
  const { accounts } = open({})
  accounts.add()
  expect(useUserStore().isLoggedIn()).toBe(false)
  expect(getPendingAccountSwitch()).toBe(7)
  expect(findAccountSession(7)).not.toBeNull()
  expect(topPage()).toMatchObject({ path: '/pages/user/auth/auth', query: { account_mode: 'add' } })
})

test('on a full phone the current account stays, and the user reads why', () => {
  const { accounts } = open({})
  // With every write failing, rememberCurrent returns false and add stops before it signs anybody
  // out.
  const full = vi.spyOn(Storage.prototype, 'setItem').mockImplementation(() => {
    throw new Error('full')
  })
  accounts.add()
  // Restored before the expectations, so that a failing one can't leave storage broken for the
  // next test.
  full.mockRestore()
  expect(shownToast.value?.message).toContain('out of space')
  expect(useUserStore().isLoggedIn()).toBe(true)
})

test('a guest can neither switch nor add', async () => {
  const { accounts, calls, other } = open({})
  useUserStore().reset()
  await accounts.switchTo(other)
  accounts.add()
  // Without a current account there is nothing to come back to, so switchTo gives up before its
  // first request, although 8 is still saved.
  expect(calls).toHaveLength(0)
  expect(topPage()?.path).toBe('/pages/user/setting/accountSwitch')
})
