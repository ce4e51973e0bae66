import { expect, test } from 'vitest'
import {
  createPendingInvite,
  defaultInviteStatus,
  inviterScore,
  inviteWindow,
  normalizeInviteCode,
  PENDING_INVITE_TTL_MS,
  readPendingInvite,
} from './invite'

const now = 1_700_000_000_000
const inDays = (days: number) => now / 1000 + days * 86_400

test('codes are six letters and digits, however they are written', () => {
  expect(normalizeInviteCode('ab-c1 23x')).toBe('ABC123')
  expect(createPendingInvite('ab12c')).toBeNull()
  expect(createPendingInvite('ab12cd', now)).toEqual({ code: 'AB12CD', createdAt: now })
})

test.each([
  ['a fresh one', { code: 'ab12cd', createdAt: now - PENDING_INVITE_TTL_MS }, 'AB12CD'],
  ['one that is too old', { code: 'AB12CD', createdAt: now - PENDING_INVITE_TTL_MS - 1 }, ''],
  ['a bare code of an earlier version', 'ab12cd', 'AB12CD'],
  ['a record without a time', { code: 'AB12CD' }, ''],
  ['nothing', null, ''],
])('a code that a link has brought along: %s', (_name, value, code) => {
  expect(readPendingInvite(value, now)).toBe(code)
})

test.each([
  [{ bind_days_remaining: 2.2 }, { expired: false, window: 30, days: 3 }],
  [{ bind_deadline: inDays(2.5) }, { expired: false, window: 30, days: 3 }],
  [
    { bind_deadline: inDays(-1), bind_window_days: 0 },
    { expired: false, window: 30, days: 0 },
  ],
  [{ bind_block_reason: 'expired' as const }, { expired: true, window: 30, days: 0 }],
])('how long a code can still be bound: %o', (status, answer) => {
  expect(inviteWindow({ ...defaultInviteStatus(), ...status }, now)).toEqual(answer)
})

test('what a friend gets grows with the number of friends', () => {
  const status = defaultInviteStatus()
  expect(inviterScore(status)).toBe('100/200/300')
  expect(inviterScore({ ...status, inviter_reward_tiers: [0] })).toBe('100')
  expect(inviterScore({ ...status, inviter_reward_enabled: false })).toBe('0')
})
