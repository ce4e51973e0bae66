import { afterEach, expect, test, vi } from 'vitest'
import { type FakeResponse, fakeNetwork } from '../../tests/fakeNetwork'
import {
  exchangeAccountSwitchSession,
  issueAccountSwitchSession,
  revokeAccountSwitchSession,
  sessionIsLost,
} from './sessionRequests'

const refreshToken = () => `asr1_${crypto.randomUUID().replaceAll('-', '').repeat(2)}`
const pair = { account_refresh_token: 'asr1_new', account_refresh_expires_at: 9 }
const good = { code: 1, data: { user_id: 7, token: 't', expires_in: 60, ...pair } }

afterEach(() => void vi.useRealTimers())

test('refresh sessions are issued one after another, once for each access token', async () => {
  const gates: ((answer: FakeResponse) => void)[] = []
  const calls = fakeNetwork(() => new Promise((answer) => gates.push(answer)))
  const first = issueAccountSwitchSession('b').catch((failure) => failure)
  const second = issueAccountSwitchSession('a')
  expect(issueAccountSwitchSession(' a ')).toBe(second)
  await vi.waitFor(() => expect(gates).toHaveLength(1))
  gates[0](undefined)
  expect(await first).toMatchObject({ ok: false, reason: 'network' })
  await vi.waitFor(() => expect(gates).toHaveLength(2))
  gates[1](good)
  expect(await second).toMatchObject({ accountRefreshToken: 'asr1_new', userId: 7 })
  expect(calls.map(({ headers }) => headers.token)).toEqual(['b', 'a'])
})

test('two exchanges of one refresh token share one call, whatever is left in storage', async () => {
  localStorage.setItem('kobanest:account_exchange_pending_v1', '{"old":null}')
  const calls = fakeNetwork(() => good)
  const token = refreshToken()
  const answers = await Promise.all([exchangeAccountSwitchSession(token), exchangeAccountSwitchSession(token)])
  expect(answers[0]).toBe(answers[1])
  expect(calls).toHaveLength(1)
})

test.each([
  ['no connection', undefined, 2, { reason: 'network' }, true, false],
  ['a server in trouble', { status: 503 }, 2, { statusCode: 503 }, true, false],
  ['an answer that says nothing', { status: 200, body: {} }, 2, { code: 0, reason: '' }, false, false],
  ['a refusal in words', { code: 0, msg: '请求过于频繁' }, 2, { code: 0, reason: '' }, false, false],
  ['a page of a proxy', { status: 200, body: '<html>' }, 2, { reason: 'unavailable' }, true, false],
  ['too many calls', { status: 429, body: { code: 429, msg: 'Wait' } }, 1, { code: 429 }, false, false],
  ['an ended session', { code: 0, data: { reason: 'refresh_expired' } }, 1, { reason: 'refresh_expired' }, false, true],
  ['no refresh token', { code: 1, data: { token: 't' } }, 1, { ok: false, code: 1 }, false, false],
  ['401', { status: 401, body: {} }, 1, { reason: 'expired' }, false, true],
])('an exchange that meets %s', async (_name, answer, times, failure, keepsId, lost) => {
  vi.useFakeTimers({ toFake: ['Date'] })
  const calls = fakeNetwork(() => answer)
  const token = refreshToken()
  const caught = await exchangeAccountSwitchSession(token).catch((reason) => reason)
  expect(caught).toMatchObject(failure)
  expect(sessionIsLost(caught)).toBe(lost)
  expect(calls).toHaveLength(times)

  // The server may have answered while the connection broke: then the same question gets the same answer.
  await exchangeAccountSwitchSession(token).catch(() => {})
  const [first, again] = [calls[0], calls[times]].map(({ body }) => body.request_id)
  expect(again === first).toBe(keepsId)
  vi.setSystemTime(Date.now() + 301_000)
  await exchangeAccountSwitchSession(token).catch(() => {})
  expect(calls.at(-1)?.body.request_id).not.toBe(first)
})

test('a blank refresh token is not revoked', async () => {
  const calls = fakeNetwork(() => ({ code: 1 }))
  await revokeAccountSwitchSession(' ')
  await revokeAccountSwitchSession('asr1_x')
  expect(calls.map(({ body }) => body)).toEqual([{ refresh_token: 'asr1_x' }])
})
