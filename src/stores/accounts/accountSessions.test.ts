import { expect, test } from 'vitest'
import { storedStatistics, storedUser } from '@/stores/stored'
import {
  applyAccountSessionToStorage,
  buildAccountSwitchLoginPayload,
  findAccountSession,
  forgetAccountSession,
  getPendingAccountSwitch,
  isAccountRefreshSessionUsable,
  isAccountTokenCheckSuccessful,
  normalizeAccountSessions,
  readAccountSessions,
  rememberAccountSession,
  setPendingAccountSwitch,
  updateAccountSessionCredentials,
} from './accountSessions'

const KEY = 'kobanest:account_sessions_v1'
const user = (id: number, more: object = {}) => ({ id, token: `t${id}`, nickname: `N${id}`, ...more })
const save = (value: unknown) => localStorage.setItem(KEY, JSON.stringify(value))
const ids = () => readAccountSessions().map(({ id }) => id)

test('keeps the ten accounts used last, each once and the newest first', () => {
  for (let id = 1; id <= 11; id++) rememberAccountSession(user(id))
  rememberAccountSession(user(5))
  expect(ids()).toEqual([5, 11, 10, 9, 8, 7, 6, 4, 3, 2])
  expect(forgetAccountSession('11').map(({ id }) => id)).not.toContain(11)
  expect(rememberAccountSession({ id: 12 })).toHaveLength(9)
})

test('a super administrator raises the limit of the device for good', () => {
  for (let id = 1; id <= 10; id++) rememberAccountSession(user(id))
  rememberAccountSession(user(11, { group_id: 3 }))
  forgetAccountSession(11)
  rememberAccountSession(user(12))
  expect(ids()).toHaveLength(11)
  expect(normalizeAccountSessions(readAccountSessions(), 50)).toHaveLength(10)
})

test.each([
  ['a record', { version: 1, accounts: [{ user: user(1), updatedAt: 5 }, { user: user(2) }] }, [2, 1]],
  ['a bare list with an account twice', [{ ...user(1), token: 'first' }, user(1)], [1]],
  ['text', JSON.stringify([user(3)]), [3]],
  ['broken entries', [null, 7, { id: -1, token: 'x' }, { id: 4, token: ' ' }], []],
  ['something else', 12, []],
])('reads %s', (_name, value, expected) => {
  save(value)
  expect(ids()).toEqual(expected)
  if (_name.includes('twice')) expect(findAccountSession(1)?.user.token).toBe('first')
})

test('an account without a name shows its number, and keeps its counters when none are given', () => {
  rememberAccountSession({ id: 7.9, token: ' t7 ', nickname: ' ', password: 'secret' }, { order: { pay: 2 } })
  rememberAccountSession({ id: 7, token: 't7' })
  expect(findAccountSession(7)).toMatchObject({
    nickname: 'UID7',
    user: { id: 7, token: 't7', isLogin: true },
    statistics: { order: { pay: 2 } },
  })
  expect(localStorage.getItem(KEY)).not.toContain('secret')
})

test('new credentials are written only while the account still has the token they were asked for with', () => {
  rememberAccountSession(user(7))
  const credentials = { token: 'new', expiresIn: 60, accountRefreshToken: 'r', accountRefreshExpiresAt: 9 }
  expect(updateAccountSessionCredentials(7, { ...credentials, expectedAccessToken: 'old' })).toBeNull()
  expect(updateAccountSessionCredentials(8, credentials)).toBeNull()
  expect(findAccountSession(7)?.user.token).toBe('t7')
  const updated = updateAccountSessionCredentials(7, { ...credentials, expectedAccessToken: 't7' })
  expect(updated?.user).toMatchObject({ token: 'new', account_refresh_token: 'r', account_refresh_expires_at: 9 })
  expect(updated?.user.expiretime).toBeGreaterThan(Date.now() / 1000 + 50)
})

test('a saved account becomes the stored user, without the counters of the former one', () => {
  storedStatistics.write({ order: {} } as never)
  rememberAccountSession(user(7))
  expect(applyAccountSessionToStorage(findAccountSession(7))).toBe(true)
  expect(storedUser.read()).toMatchObject({ id: 7, token: 't7' })
  expect(storedStatistics.read()).toBeNull()
  expect(applyAccountSessionToStorage(null)).toBe(false)
})

test('switching takes the profile of the same account, with the saved credentials', () => {
  rememberAccountSession(user(7, { account_refresh_token: 'r', level: 1 }), { order: { pay: 1 } })
  const session = findAccountSession(7)
  expect(buildAccountSwitchLoginPayload(session, { userinfo: { id: 8 } })).toBeNull()
  expect(buildAccountSwitchLoginPayload(session, {})).toBeNull()
  expect(
    buildAccountSwitchLoginPayload(session, { userinfo: { id: '7', token: 'x', level: 4 }, more: 1 }),
  ).toMatchObject({
    userinfo: { id: 7, token: 't7', level: 4, account_refresh_token: 'r', account_refresh_expires_at: 0 },
    statistics: { order: { pay: 1 } },
    more: 1,
  })
})

test('a refresh session is usable in its exact form until its last second', () => {
  const usable = (account_refresh_token: string, account_refresh_expires_at = 101) =>
    isAccountRefreshSessionUsable({ account_refresh_token, account_refresh_expires_at }, 100)
  expect(usable(`asr1_${'AF'.repeat(32)}`)).toBe(true)
  expect(usable(`asr1_${'AF'.repeat(32)}`, 100)).toBe(false)
  expect(usable(`asr1_${'a'.repeat(63)}`)).toBe(false)
  expect(isAccountRefreshSessionUsable(null)).toBe(false)
})

test.each([
  [{ code: '1', data: { token: 't' } }, true],
  [{ code: 1, token: 't' }, true],
  [{ code: 1, data: { token: ' ' } }, false],
  [{ code: 0, data: { token: 't' } }, false],
  [{ code: 1, data: true }, false],
])('a token check that answers %j means %s', (body, good) => {
  expect(isAccountTokenCheckSuccessful(body)).toBe(good)
})

test('remembers which account waits while another is added', () => {
  expect(setPendingAccountSwitch(0)).toBe(false)
  expect(setPendingAccountSwitch(7)).toBe(true)
  expect(getPendingAccountSwitch()).toBe(7)
  for (const [value, id] of [
    ['{"accountId":"12"}', 12],
    ['{"accountId":-3}', 0],
    ['nonsense', 0],
  ] as const) {
    localStorage.setItem('kobanest:account_switch_pending', value)
    expect(getPendingAccountSwitch()).toBe(id)
  }
})
