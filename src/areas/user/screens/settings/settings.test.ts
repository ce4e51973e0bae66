/*
 * Checks the two settings actions with the phone shell and the network replaced by fakes. The
 * first table fixes which route to notification settings is taken for each platform and
 * permission, by recording every step in one list. The second fixes what the version check says
 * and how many requests it makes. Each case sets up its fakes before calling the action, since the
 * action reads the platform through `systemInfo` as it runs.
 */
import { expect, it, vi } from 'vitest'
import { shownToast } from '@/app/toast'
import { fakeNetwork } from '../../../../../tests/fakeNetwork'
import { fakeShell } from '../../../../../tests/fakeShell'
import { checkVersionUpdate } from './checkVersionUpdate'
import { openNotificationSettings } from './notificationSettings'

/**
 * Stands for a shell operation that succeeds: it returns nothing and does not throw.
 */
const works = () => {}
/**
 * The rejected promise is made inside the function, so it exists only once the operation is
 * called. One shared promise, rejected at load time, could be reported as unhandled in rows that
 * never use it.
 */
const fails = () => Promise.reject(new Error('no'))

// Columns are platform, status, how `app.openSettings` behaves, the steps expected in order, and
// the result. On Android only `authorized` and `denied` count as decided, so `config error` still
// asks. On iOS the status makes no difference: `not determined` goes to the settings too. The two
// failing rows differ on purpose: Android stops after `app.openSettings` and gives false, while
// iOS goes on to `app.openUrl` and gives true.
it.each([
  ['android', 'not determined', works, ['ask'], true],
  ['android', 'config error', works, ['ask'], true],
  ['android', 'denied', works, ['app.openSettings'], true],
  ['android', 'authorized', fails, ['app.openSettings'], false],
  ['ios', 'not determined', works, ['app.openSettings'], true],
  ['ios', 'denied', fails, ['app.openSettings', 'app.openUrl'], true],
] as const)('notifications on %s with the permission %s', async (os, status, openSettings, steps, opened) => {
  // `app.openUrl` succeeds in every row, so the false expected for Android with `authorized` shows
  // that this fallback is not tried there.
  const calls = fakeShell({ os }, { 'app.openSettings': openSettings, 'app.openUrl': works })
  // The ask is pushed onto the same list as the shell calls, so a single comparison covers both.
  // `push` returns the new length, which is at least 1, so `!!` turns it into true: the permission
  // counts as granted.
  const requestPermission = vi.fn(async () => !!calls.push({ operation: 'ask', argument: undefined }))
  expect(await openNotificationSettings({ status, requestPermission })).toBe(opened)
  // The whole list is compared, so an extra step or a different order fails as well as a missing
  // one.
  expect(calls.map(({ operation }) => operation)).toEqual(steps)
})

// A browser needs no request to be told it is up to date. On iOS a reply with code 1 and null data
// counts as checked with no update, while no reply at all counts as a failed check. Both make one
// request, so the message is what tells them apart.
it.each([
  ['browser', undefined, 0, /latest/],
  ['ios', { code: 1, data: null }, 1, /latest/],
  ['ios', undefined, 1, /Couldn’t check/],
] as const)('the version check on %s with the response %j', async (os, response, requests, message) => {
  // No shell operation is given a handler, as none of these rows is expected to reach a download.
  fakeShell({ os }, {})
  const calls = fakeNetwork(() => response)
  await checkVersionUpdate()
  // Zero for the browser row proves that the function returned before asking the update store to
  // check.
  expect(calls).toHaveLength(requests)
  // `shownToast` is shared state, so it holds whatever was shown last. The patterns are English,
  // so these rows depend on the texts being resolved in English.
  expect(shownToast.value?.message).toMatch(message)
})
