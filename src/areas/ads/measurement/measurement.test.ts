/*
 * Runs the measurement modules against a fake shell with fixed answers and compares what the
 * bridges were told with what each consent permits. `bridge` installs the answers and returns a
 * reader of the calls, so it comes before the action and its reader is called after it. The
 * modules keep their state from one test to the next, which matters most for the reports already
 * sent.
 */
import { flushPromises } from '@vue/test-utils'
import { describe, expect, test, vi } from 'vitest'
import { hideToast, shownToast } from '@/app/toast'
import { currentLang } from '@/i18n/catalog'
import { currentDialog } from '@/platform/dialogs'
import { fakeShell } from '../../../../tests/fakeShell'
import { activateAdMeasurement, pauseTikTokAndroid } from './adMeasurement'
import { chooseAdMeasurement } from './chooseAdMeasurement'
import { getIosAnalyticsPreference, setIosAnalyticsPreference } from './iosAnalytics'
import { trackGoogleRegistration, trackMetaRegistration } from './registrations'
import { storedGoogleRegistration, storedMetaRegistration } from './stored'

/**
 * As an answer, this makes the operation reject instead of returning a value.
 */
const BROKEN = new Error('broken')

/** A bridge with fixed answers. Returns what it has been told, leaving out what it has been asked. */
function bridge(name: string, os: 'ios' | 'android', answers: Record<string, unknown>) {
  // The name `AdMeasurement` with the operation `pause` becomes
  // `KobanestAdMeasurementBridge.pause`.
  const services = Object.entries(answers).map(([operation, answer]) => [
    `Kobanest${name}Bridge.${operation}`,
    () => (answer === BROKEN ? Promise.reject(answer) : answer),
  ])
  const calls = fakeShell({ os }, Object.fromEntries(services))
  // A call reads like `setConsent(true)`, or `activate()` without an argument. Operations that
  // start with `get` or `is` are dropped as questions, but `requestSystemConsent` stays.
  return () =>
    calls
      .map(({ operation, argument }) => `${operation.split('.')[1]}(${argument ?? ''})`)
      .filter((call) => !/^(get|is)/.test(call))
}

const pendingFor = (id: number, left = 1000) => ({ id: String(id), expiresAt: Date.now() + left })

describe('ad measurement', () => {
  const answers = { getConsentVersion: 3, getConsent: 1, setConsent: true, activate: 0, pause: 0 }
  const measurement = (os: 'ios' | 'android', changes = {}) =>
    bridge('AdMeasurement', os, { ...answers, requestSystemConsent: true, ...changes })

  // Only the exact answer `true` counts when a consent is stored or requested, so 1 leaves
  // measurement off. An unknown consent such as 5 does nothing on Android, while iOS asks the
  // system. With version 4 not even the declined consent leads to a pause.
  test.each([
    ['android', {}, true, ['activate()']],
    ['android', { getConsent: 0 }, false, ['pause()']],
    ['android', { getConsent: -1 }, true, ['setConsent(true)', 'activate()']],
    ['android', { getConsent: -1, setConsent: 1 }, false, ['setConsent(true)']],
    ['android', { getConsent: 5 }, false, []],
    ['android', { getConsent: 0, getConsentVersion: 4 }, false, []],
    ['ios', {}, true, ['activate()']],
    ['ios', { getConsent: -1 }, true, ['requestSystemConsent()']],
    ['ios', { getConsent: 5, requestSystemConsent: 1 }, false, ['requestSystemConsent()']],
    ['ios', { getConsent: BROKEN }, false, []],
  ] as const)('on %s with %o', async (os, changes, active, expected) => {
    const told = measurement(os, changes)
    expect(await activateAdMeasurement()).toBe(active)
    expect(told()).toEqual(expected)
  })

  test('is not activated when the app hides meanwhile', async () => {
    const told = measurement('android')
    const activation = activateAdMeasurement()
    // The activation is still waiting for the consent version here. The pause raises the counter
    // that it compares after the wait, so it gives up before `activate`.
    pauseTikTokAndroid()
    expect(await activation).toBe(false)
    expect(told()).toEqual(['pause()'])
  })

  // A saving that answers 1 or nothing passes silently; `false` and a failing bridge bring the
  // message. After `cancelled` the records are gone even where saving failed, and `dismissed`
  // changes nothing.
  test.each([
    ['confirmed', true, ['setConsent(true)'], true, undefined],
    ['confirmed', 1, ['setConsent(true)'], true, undefined],
    ['confirmed', undefined, ['setConsent(true)'], true, undefined],
    ['dismissed', true, [], true, undefined],
    ['cancelled', true, ['setConsent(false)'], false, undefined],
    ['cancelled', false, ['setConsent(false)'], false, 'Không lưu được. Vui lòng thử lại.'],
    ['confirmed', BROKEN, ['setConsent(true)'], true, 'Không lưu được. Vui lòng thử lại.'],
  ] as const)('asks once; %s, and saving answers %s', async (answer, setConsent, expected, keepsRecords, message) => {
    currentLang.value = 'vi-VN'
    const told = measurement('android', { setConsent })
    const records = [storedGoogleRegistration, storedMetaRegistration]
    for (const record of records) record.write(pendingFor(1))
    // The second call finds the question open and returns, so settling one dialog ends both.
    const asking = Promise.all([chooseAdMeasurement(), chooseAdMeasurement()])
    await flushPromises()
    currentDialog()?.settle(answer as never)
    await asking
    expect(told()).toEqual(expected)
    expect(records.map((record) => !!record.read())).toEqual([keepsRecords, keepsRecords])
    expect(shownToast.value?.message).toBe(message)
    hideToast()
  })
})

describe('a registration', () => {
  // Rises with each new account, because `registrations.ts` remembers accepted reports by bridge
  // and id; a repeated id would be passed over.
  let id = 0
  const signIn = (more = {}) => ({ userinfo: { id, token: 't' }, ...more })
  const register = (more = {}) => {
    id += 1
    return signIn({ is_new_registration: true, ...more })
  }
  const receiver = (name: string, os: 'ios' | 'android', changes = {}) =>
    bridge(name, os, { getConsent: 1, completeRegistrationForAccount: true, ...changes })

  // The first call only writes the record, as the address is missing. Of the two overlapping
  // sign-ins one sends the report and the other finds it under way; the last finds it accepted.
  test('waits for the e-mail address, and is reported once', async () => {
    const told = receiver('Google', 'android')
    await trackGoogleRegistration(register({ need_complete: ['email'] }))
    expect(told()).toEqual([])
    await Promise.all([trackGoogleRegistration(signIn()), trackGoogleRegistration(signIn())])
    await trackGoogleRegistration(signIn())
    expect(told()).toEqual([`completeRegistrationForAccount(${id})`])
    expect(storedGoogleRegistration.read()).toBeNull()
  })

  // Google's bridge must answer `true` or 1, while Meta's may give any truthy value such as `ok`.
  // On iOS Meta follows `isTrackingAuthorized` and ignores `getConsent`; on Android it is the
  // other way round.
  test.each([
    ['Google', 'android', { completeRegistrationForAccount: 'ok' }, false],
    ['Google', 'ios', { getConsent: true }, false],
    ['Meta', 'android', { completeRegistrationForAccount: 'ok' }, true],
    ['Meta', 'android', { getConsent: 0, isTrackingAuthorized: true }, false],
    ['Meta', 'ios', { getConsent: 0, isTrackingAuthorized: 'yes' }, true],
    ['Meta', 'ios', { isTrackingAuthorized: false }, false],
  ] as const)('to %s on %s with %o is accepted: %s', async (name, os, changes, accepted) => {
    receiver(name, os, changes)
    expect(await (name === 'Meta' ? trackMetaRegistration : trackGoogleRegistration)(register())).toBe(accepted)
  })

  // The record written at time 0 expires at 86,400,000 ms, and that very millisecond is already
  // too late. A refused report is forgotten as sent, which makes the second try possible.
  test.each([
    [86_399_999, true],
    [86_400_000, false],
  ])('that the bridge refused is tried again %i ms later: %s', async (later, reported) => {
    const now = vi.spyOn(Date, 'now').mockReturnValue(0)
    receiver('Google', 'android', { completeRegistrationForAccount: BROKEN })
    await trackGoogleRegistration(register())
    now.mockReturnValue(later)
    receiver('Google', 'android')
    expect(await trackGoogleRegistration(signIn())).toBe(reported)
    now.mockRestore()
  })

  // In the first three rows the consent of 0 would remove the record, so its survival shows that a
  // bad id or a missing token ends the call before the consent is read. A consent that can't be
  // read removes nothing; only the last row's plain refusal does.
  test.each([
    [{ userinfo: { id: 0, token: 't' } }, 0, true],
    [{ userinfo: { id: '7a', token: 't' } }, 0, true],
    [{ userinfo: { id: 7 } }, 0, true],
    [{ is_new_registration: 1 }, 1, true],
    [{}, BROKEN, true],
    [{}, 0, false],
  ])("with %o and consent %s is not reported; another account's record stays: %s", async (more, getConsent, stays) => {
    const told = receiver('Google', 'android', { getConsent })
    storedGoogleRegistration.write(pendingFor(999))
    await trackGoogleRegistration(register(more))
    expect(told()).toEqual([])
    expect(storedGoogleRegistration.read()?.id).toBe(stays ? '999' : undefined)
  })
})

// Switching off needs a readable preference first, so -1, another version and Android all save
// nothing. The waiting registration is dropped only when the bridge confirms: 1 does, `ok` does
// not.
test.each([
  ['ios', {}, true, true],
  ['ios', { getConsent: 0, setConsent: 'ok' }, false, false],
  ['ios', { getConsent: -1 }, null, false],
  ['ios', { getAnalyticsConsentVersion: 2 }, null, false],
  ['android', {}, null, false],
] as const)('usage statistics on %s with %o read %s, and are switched off: %s', async (os, changes, read, saved) => {
  bridge('Google', os, { getAnalyticsConsentVersion: 1, getConsent: 1, setConsent: 1, ...changes })
  storedGoogleRegistration.write(pendingFor(1))
  expect(await getIosAnalyticsPreference()).toBe(read)
  expect(await setIosAnalyticsPreference(false)).toBe(saved)
  expect(!storedGoogleRegistration.read()).toBe(saved)
})
