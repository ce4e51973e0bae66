import { expect, test } from 'vitest'
import { readAccountSessions } from '@/stores/accounts/accountSessions'
import { useChatStore } from '@/stores/chat'
import { useCommonStore } from '@/stores/common'
import { createStatisticsInitialState, createUserInitialState } from '@/stores/records'
import { useStatisticsStore } from '@/stores/statistics'
import { useUserStore } from '@/stores/user'
import { fakeSockets } from '../../tests/fakeSockets'
import { signOutLocally } from './signOutLocally'

const refreshToken = `asr1_${'0f'.repeat(32)}`
const keys = () => Object.keys(localStorage).sort()

function signIn(account_refresh_token = refreshToken): void {
  useUserStore().setUserInfo({
    id: 7,
    token: 't7',
    pushs: true,
    managed_categories: [3],
    account_refresh_token,
    account_refresh_expires_at: 4e9,
  })
  useStatisticsStore().setOrder({ pay: 2 })
  localStorage.setItem('token', 'of an earlier version')
  for (const key of [
    'apple_id_token',
    'naisho_alias',
    'refund:draft:5',
    'third_bindings_status',
    'index_area_id',
    'push_cid',
    'pending_email_binding',
  ])
    localStorage.setItem(`kobanest:${key}`, '1')
}

test.each([
  ['a session that ends stays in the switcher while it can be renewed', {}, refreshToken, [7]],
  ['a session that ends and cannot be renewed is forgotten', {}, 'gone', []],
  ['an account that makes room for another stays', { saved: 'keep' as const }, 'gone', [7]],
  ['an account that was signed out is forgotten', { saved: 'forget' as const }, refreshToken, []],
])('%s', (_name, options, token, saved) => {
  signIn(token)
  signOutLocally(options)
  expect(readAccountSessions().map(({ id }) => id)).toEqual(saved)
  expect(useUserStore().$state).toEqual(createUserInitialState())
  expect(useStatisticsStore().$state).toEqual(createStatisticsInitialState())
  expect(keys()).toEqual(['kobanest:account_sessions_v1', 'kobanest:index_area_id', 'kobanest:push_cid'])
})

test('who signs out takes along the choices that were theirs', () => {
  signIn()
  localStorage.setItem('regionId', '3')
  signOutLocally({ saved: 'forget', leaving: true })
  expect(keys()).toEqual(['kobanest:account_sessions_v1', 'kobanest:signed_out_at', 'regionId'])
})

test('the chat connection closes', async () => {
  const sockets = fakeSockets()
  signIn()
  useUserStore().isLogin = true
  useCommonStore().appConfig = { im_instant_enabled: 'Y' }
  const connected = useChatStore().connectSocket()
  sockets[0].opens()
  expect(await connected).toBe(true)
  signOutLocally()
  expect(sockets[0].closed).toBe(true)
})

test('a guest in the middle of signing in with a provider can go on', () => {
  localStorage.setItem('kobanest:oauth_attempt_state', '{}')
  signOutLocally()
  expect(keys()).toEqual(['kobanest:oauth_attempt_state'])
})
