/*
 * Checks when the store offers a new build, when it keeps quiet and when it leaves the turn to the
 * resource package. The fake network serves `data` for the build and null for other paths, while
 * the fake shell records opened links and removed packages. Choices are put into localStorage
 * before the check that reads them.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { dismissDialog } from '@/platform/dialogs'
import { fakeNetwork } from '../../../tests/fakeNetwork'
import { fakeShell, type ShellCall } from '../../../tests/fakeShell'
import { answer, question } from '../../../tests/question'
import { useUpdateStore } from './useUpdateStore'

const build = {
  versionName: '9.0.0',
  versionCode: 9000,
  content: 'Faster<br>Safer',
  androidLink: 'https://store.test/',
}
let data: object | null
let network: ReturnType<typeof fakeNetwork>
let shell: ShellCall[]

beforeEach(() => {
  vi.useFakeTimers()
  data = build
  network = fakeNetwork(({ path }) => ({ code: 1, data: path.endsWith('/common/update') ? data : null }))
  shell = fakeShell(
    { os: 'android', appVersion: '1.5.61' },
    { 'app.openUrl': () => undefined, 'package.remove': () => undefined },
  )
})
// Confirming an enforced build sets a timer that asks again after 1500 ms, so the timers are
// cleared once the questions are closed.
afterEach(() => {
  while (question()) answer('confirmed')
  vi.clearAllTimers()
  vi.useRealTimers()
})

const soon = (time = 0) => vi.advanceTimersByTimeAsync(time)

test('a new build is offered before any package, and waits when the user says later', async () => {
  const store = useUpdateStore()
  await store.checkAll()
  expect(network.map(({ path }) => path)).toEqual(['/kobanest/common/update'])
  expect(question()).toMatchObject({ title: expect.stringMatching(/ 9\.0\.0$/), text: 'Faster\nSafer' })
  dismissDialog()
  await soon()
  // Putting it off leaves `update` raised and opens nothing; `download` lowers it and opens the
  // link in the same call.
  expect([store.update, shell.length]).toEqual([true, 0])
  store.download()
  expect([store.update, shell[0].argument]).toEqual([false, { url: 'https://store.test/' }])
})

test('an enforced build can not be put off, and asks again after the store', async () => {
  data = { ...build, enforce: '1' }
  // The stored `ignore` would silence an ordinary build, but an enforced one is asked about
  // regardless.
  localStorage.setItem('kobanest:update', '{"path":null,"ignore":true}')
  await useUpdateStore().checkAll()
  dismissDialog()
  expect(question()?.cancel).toBeUndefined()
  answer('confirmed')
  await soon()
  expect([shell.length, question()]).toEqual([1, undefined])
  // Matches the delay that `download` sets before it asks an enforced user again.
  await soon(1500)
  expect(question()).toBeDefined()
})

// `hasUpdate` tells whether there is a newer build with a usable link, not whether the user was
// asked, so the ignored build still reports true. In the last case the higher code 9001 does not
// outweigh the lower name 1.0.
test.each([
  ['ignored once', {}, { ignore: true }, { checked: true, hasUpdate: true }],
  ['without a link for this phone', { androidLink: 'com.kobanest.app' }, {}, { checked: true, hasUpdate: false }],
  ['with an empty code', { versionCode: '' }, {}, { checked: true, hasUpdate: false }],
  ['not newer', { versionName: '1.0', versionCode: 9001 }, { path: '/old.wgt' }, { checked: true, hasUpdate: false }],
])('a build %s is not offered', async (_case, info, choice, result) => {
  data = { ...build, ...info }
  localStorage.setItem('kobanest:update', JSON.stringify(choice))
  expect(await useUpdateStore().checkBuild()).toEqual(result)
  expect(question()).toBeUndefined()
  // A leftover package is removed together with the stored choice, and only when the build is not
  // newer.
  expect(localStorage.getItem('kobanest:update')).toBe('path' in choice ? null : JSON.stringify(choice))
})

test('shows that follow each other ask once; the user may ask at any time', async () => {
  data = null
  const { checkBuild } = useUpdateStore()
  await checkBuild()
  expect(await checkBuild({ source: 'show' })).toEqual({ checked: false, hasUpdate: false })
  expect(await checkBuild({ source: 'manual', prompt: false })).toEqual({ checked: true, hasUpdate: false })
  // The clock stands still, so the `show` falls within its 3000 ms and sends no request; the first
  // check and the manual one make two.
  expect(network).toHaveLength(2)
})
