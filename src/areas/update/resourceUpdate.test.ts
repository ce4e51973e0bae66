/*
 * Drives checkResourceUpdate from offer to restart against a fake network, a fake shell and a fake
 * clock. The network answers with whatever `data` holds, the shell serves the bytes of `content`,
 * and each test reads the outcome from the recorded shell calls, the open question, the toast and
 * the stored records. The module under test keeps its flags and the time of its last check between
 * tests, so the hooks must close what a test leaves open and move the clock on.
 */
import { createHash } from 'node:crypto'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { hideLoading, shownLoading } from '@/app/dialogs'
import { hideToast, shownToast } from '@/app/toast'
import { dismissDialog } from '@/platform/dialogs'
import { fakeNetwork } from '../../../tests/fakeNetwork'
import { fakeShell, type ShellCall } from '../../../tests/fakeShell'
import { answer, question } from '../../../tests/question'
import {
  type ResourceCandidate,
  readResourceCandidate,
  storedAttempt,
  storedInstalled,
  storedStaged,
} from './resourcePackage'
import { checkResourceUpdate } from './resourceUpdate'

/**
 * At 600,000 bytes the file takes three reads of at most 262,144 bytes, so digesting across slices
 * and progress between them are exercised.
 */
const file = Buffer.alloc(600_000, 'kobanest')
const offer = {
  id: 5,
  wgtVersion: '1.6.0',
  wgtUrl: '/packages/5',
  sha256: createHash('sha256').update(file).digest('hex').toUpperCase(),
  packageSize: file.length,
  content: 'Fixes',
}
/**
 * Stands for a shell that gives no answer; only the time limits of the caller end the wait.
 */
const never = () => new Promise(() => {})

/**
 * The fakes read these when they are called, not when they are set up, so a test can change the
 * offer, the file or the installer between two checks.
 */
let data: unknown
let content: Buffer
let install: () => unknown
let restart: () => unknown
let calls: ShellCall[]

beforeEach(() => {
  hideToast()
  vi.useFakeTimers()
  // Past the pause that earlier tests have begun.
  vi.setSystemTime(Date.now() + 120_000)
  data = offer
  content = file
  install = () => undefined
  restart = never
  fakeNetwork(() => ({ code: 1, data }))
  calls = fakeShell(
    { os: 'android', packageVersion: '1.5.9' },
    {
      'package.download': ({ name }: { name: string }) => `/files/${name}`,
      'package.size': () => content.length,
      'package.read': ({ offset, length }: { offset: number; length: number }) =>
        content.subarray(offset, offset + length).toString('base64'),
      'package.remove': () => undefined,
      'package.install': () => install(),
      'app.restart': () => restart(),
    },
  )
})
// A question left open would keep `asking` set in the module, and the next test would be offered
// nothing.
afterEach(() => {
  while (question()) answer('cancelled')
  hideLoading()
  vi.useRealTimers()
})

/**
 * Reads and size queries are left out because their number depends on the length of the file, not
 * on the order of steps under test.
 */
const done = () =>
  calls.map(({ operation }) => operation.split('.')[1]).filter((name) => name !== 'read' && name !== 'size')
/**
 * The async variant lets promise callbacks run between timers, which the chain of awaits in an
 * installation needs.
 */
const soon = (time = 1000) => vi.advanceTimersByTimeAsync(time)

test('offered, downloaded, agreed to, verified, installed with progress, and applied by a restart', async () => {
  // Four seconds cover two ticks of the 1500 ms interval, so the figure passes 80, 81 and 82 while
  // the installer works.
  install = () => new Promise((finish) => setTimeout(finish, 4000))
  expect(await checkResourceUpdate()).toBe('ready')
  expect(calls).toEqual([
    {
      operation: 'package.download',
      argument: { url: 'http://back-end.test/packages/5', name: expect.stringMatching(/^kobanest_1\.6\.0_\d+\.wgt$/) },
    },
  ])
  expect(question()?.text).toMatch(/^Fixes\n\n/)

  const progress = new Set<string>()
  answer('confirmed')
  for (let i = 0; i < 50; i += 1) {
    await soon(100)
    progress.add(shownLoading.value?.title ?? '')
  }
  expect([...progress].filter((title) => title.includes('%')).length).toBeGreaterThan(2)
  expect(done()).toEqual(['download', 'install', 'remove', 'restart'])
  // Written before the restart, so the new version is on record even if the restart does not come.
  expect(storedInstalled.read()).toMatchObject({ wgtVersion: '1.6.0', resourceId: 5 })
  expect(storedAttempt.read() ?? storedStaged.read()).toBeNull()

  // The restart gives no answer, so after its limit of 2500 ms the loading gives way to a notice
  // without a cancel button.
  await soon(2500)
  expect(question()?.cancel).toBeUndefined()
  expect(shownLoading.value).toBeUndefined()
  answer('confirmed')
  // The shell still reports 1.5.9, but an installation noted since the start counts as the running
  // version, and 1.6.0 is not newer than 1.6.0.
  expect(await checkResourceUpdate()).toBe('none')
})

test('a package of the right length with other content is never installed', async () => {
  // Buffer.from copies, so `file` keeps the content behind the digest. The changed byte lies in
  // the second slice, and the equal length gets it past the size check.
  content = Buffer.from(file).fill('x', 300_000, 300_001)
  await checkResourceUpdate()
  answer('confirmed')
  await soon()
  expect(done()).toEqual(['download', 'remove'])
  expect(shownToast.value?.message).toBe('Update package verification failed')
  expect(storedStaged.read()).toBeNull()
})

test('a declined package waits on the phone, an enforced one takes no for no answer', async () => {
  await checkResourceUpdate()
  dismissDialog()
  await soon()
  // One second after the last check is within the 60 seconds that a `show` has to wait; the next
  // minute brings it past them.
  expect(await checkResourceUpdate({ source: 'show' })).toBe('throttled')
  await soon(60_000)
  data = { ...offer, enforce: 1 }
  expect(await checkResourceUpdate({ source: 'show' })).toBe('ready')
  dismissDialog()
  expect(question()?.cancel).toBeUndefined()
  // The second offer matches the staged package, so only the stored candidate is renewed, now with
  // `enforce`, and nothing is downloaded again.
  expect(done()).toEqual(['download'])
  answer('confirmed')
  await soon()
  expect(done()).toEqual(['download', 'install', 'remove', 'restart'])
})

test('an installer that takes too long leaves the package on the phone, one that fails does not', async () => {
  install = never
  await checkResourceUpdate()
  answer('confirmed')
  await soon()
  expect(storedAttempt.read()).toMatchObject({ wgtVersion: '1.6.0' })
  expect(await checkResourceUpdate()).toBe('busy')
  // With the second already passed this exceeds the installer's limit of 60 seconds. Until then
  // `installing` makes other checks answer `busy`.
  await soon(60_000)
  expect(shownToast.value?.message).toContain('timed out')
  expect(storedAttempt.read()).toBeNull()

  install = () => Promise.reject({ code: 'NO_SPACE' })
  await checkResourceUpdate()
  answer('confirmed')
  await soon()
  expect(storedAttempt.read()).toMatchObject({ error: 'NO_SPACE' })
  // One download serves both installations because the timeout kept the file; the failure then
  // removes it.
  expect(done()).toEqual(['download', 'install', 'install', 'remove'])
})

// The version that the shell reports decides: 1.5.9 is below the attempted 1.6.0, so the staged
// file is dropped and fetched again, while 1.6.0 settles the attempt.
test.each([
  ['did not take effect: the package is downloaded anew', '1.5.9', 'ready', ['remove', 'download']],
  ['took effect: it is noted, and nothing is left to do', '1.6.0', 'none', ['remove']],
])('the app ended during an installation that %s', async (_case, packageVersion, outcome, operations) => {
  storedAttempt.write({ wgtVersion: '1.6.0', resourceId: 5, sha256: '', startedAt: 77 })
  const candidate = readResourceCandidate(offer) as ResourceCandidate
  storedStaged.write({ candidate, path: '/files/old.wgt', deferredUntil: 0, downloadedAt: 1, verified: false })
  Object.assign(window.kobanestSystem ?? {}, { packageVersion })
  expect(await checkResourceUpdate()).toBe(outcome)
  expect(done()).toEqual(operations)
  expect(storedAttempt.read()).toBeNull()
  // The time of installation is taken from the start of the attempt, 77, since its end was not
  // noted.
  expect(storedInstalled.read()?.installedAt).toBe(outcome === 'none' ? 77 : undefined)
})

test.each([
  ['no package', null, 'none'],
  ['a package without a digest', { ...offer, sha256: offer.sha256.slice(1) }, 'none'],
  ['the running version', { ...offer, wgtVersion: '1.5.9' }, 'none'],
])('%s', async (_case, offered, outcome) => {
  data = offered
  expect(await checkResourceUpdate()).toBe(outcome)
  expect(done()).toEqual([])
})

test('an installed package that did not take effect by the next start is offered again', async () => {
  // One millisecond before the start of this run, so the record no longer counts as waiting for a
  // restart and the shell's 1.5.9 is compared with the offer.
  storedInstalled.write({ wgtVersion: '1.6.0', resourceId: 5, installedAt: performance.timeOrigin - 1 })
  expect(await checkResourceUpdate()).toBe('ready')
})

test('a browser has nothing to update', async () => {
  // Without the shell's object the platform is empty, and the check ends before it asks the
  // server.
  vi.stubGlobal('kobanestSystem', undefined)
  expect(await checkResourceUpdate()).toBe('unsupported')
})
