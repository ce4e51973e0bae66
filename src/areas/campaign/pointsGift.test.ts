/*
 * Checks how gift links are built, how long a key survives in storage, and where a sign-in leads
 * afterwards. The storage tests go through the real module and localStorage, with a fake clock
 * where expiry matters. The remaining cases pin the order in which failures are told, a translated
 * toast and the deadline's format.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { normalizeVisibleText } from '@/i18n/phrases'
import { formatDeadline } from '@/lib/time'
import { giftErrorKey } from './gift/giftErrors'
import {
  buildPointsGiftRoute,
  clearGiftLoginReturn,
  forgetGiftKey,
  rememberGiftKey,
  rememberGiftLoginReturn,
  restoreGiftKey,
  takeGiftLoginReturn,
} from './pointsGift'

/**
 * Both are valid codes, being 32 lowercase hex digits; in capitals the first is refused.
 */
const [code, other] = ['a'.repeat(32), 'b'.repeat(32)]
const route = `/pages/activity/points-gift?code=${code}`
afterEach(() => void vi.useRealTimers())

test.each([
  [code.toUpperCase(), 'k', ''],
  [code, 'k'.repeat(64), `${route}&key=${'k'.repeat(64)}`],
  [code, 'k'.repeat(65), route],
  [code, 'a b', route],
])('the route of %s with the key %s', (code, key, expected) => {
  expect(buildPointsGiftRoute(code, key)).toBe(expected)
})

test('a key is kept for half an hour', () => {
  vi.useFakeTimers()
  rememberGiftKey(code, ' KEY ')
  // One millisecond short of 30 minutes. The next one makes the expiry equal to now, which no
  // longer counts as fresh.
  vi.advanceTimersByTime(1_799_999)
  expect(restoreGiftKey(code)).toBe('KEY')
  vi.advanceTimersByTime(1)
  expect(restoreGiftKey(code)).toBe('')
  // Reading the expired key also removed its record.
  expect(localStorage.getItem(`kobanest:points-gift:${code}`)).toBeNull()
})

test('a sign-in leads back to the later gift, unless that one was forgotten', () => {
  rememberGiftLoginReturn(other, 'OLD')
  rememberGiftLoginReturn(code, 'KEY')
  // Has no effect, because the single stored return already belongs to the later gift.
  clearGiftLoginReturn(other)
  expect(takeGiftLoginReturn()).toBe(`${route}&key=KEY`)
  // Needed again, since taking the return used it up.
  rememberGiftLoginReturn(code, 'KEY')
  forgetGiftKey(code)
  expect([takeGiftLoginReturn(), restoreGiftKey(code)]).toEqual(['/pages/index', ''])
})

test.each([
  [{ status: 429, body: { msg: '活动已暂停' } }, 'rateLimited'],
  [{ code: 401, body: { msg: '活动已暂停' } }, 'loginRequired'],
  [{ body: { msg: '活动已暂停' } }, 'paused'],
  [{ body: { msg: '活动已暂停 ' } }, 'serviceUnavailable'],
  [{ why: 'unreachable' as const }, 'networkError'],
])('%j is told as %s', (failure, key) => {
  // The case is spread last, so its own `why` replaces the default.
  expect(giftErrorKey({ why: 'withheld', ...failure })).toBe(key)
})

test('toasts know the words of the gift service', () => {
  expect(normalizeVisibleText('福利已领完')).toBe('All gifts have been claimed')
})

test('the deadline pads its time, not its date', () => {
  // Months count from 0, so 8 is September.
  expect(formatDeadline(new Date(2026, 8, 1, 8, 5).getTime())).toBe('2026/9/1 08:05')
})
