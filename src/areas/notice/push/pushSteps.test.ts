import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { shownToast } from '@/app/toast'
import { startPages, topPage, visits } from '@/platform/pages'
import { useUserStore } from '@/stores/user'
import { type FakeCall, type FakeResponse, fakeNetwork, noAnswer } from '../../../../tests/fakeNetwork'
import { emitNative, fakeShell } from '../../../../tests/fakeShell'
import { initNativePush } from './nativePush'
import { flushNativePushEvents } from './nativePushEvents'
import { getPushPermissionStatus } from './pushChannels'
import { handleNativePushLaunchArgs, registerPushForUser, startPush } from './pushSteps'

const TOKEN = 'token-0123456789-abcdefghij'
const CID = 'cid-0123456789-abcdefghij'

let calls: FakeCall[]
let respond: (call: FakeCall) => FakeResponse

const phone = (os: 'android' | 'ios', services: Parameters<typeof fakeShell>[1] = {}) =>
  fakeShell(
    { os, model: 'Pixel 7' },
    {
      'Kobanest-Push.getToken': () => ({ token: TOKEN }),
      'kitPush.getClientId': () => ({ clientid: CID }),
      'app.getNotificationPermission': () => 'Authorized',
      ...services,
    },
  )

const sent = (name: string) => calls.filter(({ path }) => path === `/kobanest/device/${name}`).map(({ body }) => body)
const providers = () => sent('register').map(({ provider }) => provider)
const stages = () => sent('report').map(({ stage }) => stage)

async function finish(step: Promise<unknown>, ms = 0): Promise<void> {
  await vi.advanceTimersByTimeAsync(ms)
  await step
  await vi.advanceTimersByTimeAsync(0)
}

beforeEach(() => {
  vi.useFakeTimers()
  respond = () => ({ code: 1 })
  calls = fakeNetwork((call) => respond(call))
  shownToast.value = undefined
  history.replaceState(null, '', '/')
  const routes = ['/pages/index', '/pages/notice/chat'].map((path) => ({ path, bar: 'own' as const }))
  startPages({ routes, entry: '/pages/index', load: async () => ({}) })
})
afterEach(() => void vi.useRealTimers())

it.each([
  ['android', ['fcm', 'kit']],
  ['ios', ['apns']],
] as const)('%s registers each token once, and again at a sign-in', async (os, channels) => {
  phone(os)
  await finish(startPush())
  await finish(startPush())
  expect(providers().sort()).toEqual(channels)
  expect(sent('register')).toContainEqual(expect.objectContaining({ platform: os, device_token: TOKEN }))

  useUserStore().id = 7
  await finish(registerPushForUser())
  useUserStore().reset()
  await finish(startPush())
  expect(providers().sort()).toEqual([...channels, ...channels].sort())
  expect(JSON.parse(localStorage['kobanest:native_push_token'])).toMatchObject({ userId: 7, uploaded: true })
  expect(stages()).toContain('login-trigger')
})

it('says nothing of a refusal, tries again at the next start, and reports no whole token', async () => {
  phone('android')
  localStorage['kobanest:push_cid'] = `old-${CID}`
  respond = ({ body }) => ({ code: 0, msg: `Unknown: ${body.device_token}` })
  await finish(startPush())
  await finish(startPush())
  expect(providers()).toHaveLength(4)
  expect(stages()).toEqual(expect.arrayContaining(['native-register-response-abnormal', 'register-response-abnormal']))
  expect(JSON.stringify(sent('report'))).toContain('token-012345...efghij')
  expect(JSON.stringify(sent('report'))).not.toContain('0123456789-abc')
  expect(shownToast.value).toBeUndefined()
})

it('waits for a late token', async () => {
  phone('ios', { 'Kobanest-Push.getToken': () => ({ stage: 'asking' }) })
  const attempt = initNativePush()
  await vi.advanceTimersByTimeAsync(19_000)
  emitNative('Kobanest-Push.token', { apnsToken: TOKEN })
  await finish(attempt, 5000)
  expect(providers()).toEqual(['apns'])
  expect(stages()).toContain('native-register-plugin-pending-result')
})

it.each([
  ['is silent for 20 s', noAnswer],
  ['has an empty token', () => ({ token: '' })],
  ['throws', () => Promise.reject(new Error('no services'))],
])('falls back to the kit when the plug-in %s', async (_, getToken) => {
  phone('android', { 'Kobanest-Push.getToken': getToken })
  await finish(initNativePush(), 20_000)
  expect(providers()).toEqual(['kit'])
  expect(stages()).toContain('native-register-plugin-fail')
})

it('registers the kit only with the permission, and nothing with pushes switched off', async () => {
  phone('android', { 'app.getNotificationPermission': () => 'not determined' })
  await finish(startPush())
  localStorage.clear()
  phone('android')
  useUserStore().pushs = false
  await finish(startPush())
  expect([providers(), stages().at(-1)]).toEqual([['fcm'], 'native-register-skip-disabled'])
})

it('does nothing in a browser', async () => {
  await finish(registerPushForUser())
  expect([calls, await getPushPermissionStatus()]).toEqual([[], 'unknown'])
})

it('reports a native event once, and acknowledges it when the report was taken', async () => {
  const events = [
    { event_id: 'a', stage: 'native-fcm-received' },
    { event_id: 'b', stage: 'two words' },
  ]
  const shell = fakeShell(
    { os: 'android' },
    { 'KobanestNativePush.getPendingEvents': () => ({ events }), 'KobanestNativePush.acknowledgeEvents': () => {} },
  )
  respond = ({ body }) => ({ code: body.stage === 'native-push-event' ? 4 : 1 })
  await finish(Promise.all([flushNativePushEvents(), flushNativePushEvents()]))
  expect(shell.slice(2).map(({ argument }) => argument)).toEqual([{ event_ids: ['a'] }])
  events.shift()
  await finish(flushNativePushEvents())
  expect(stages()).toEqual(['native-fcm-received', 'native-push-event', 'native-push-event'])
})

it('shows a received push, opens it at a tap and clears the badge', async () => {
  const shell = phone('android', { 'kitPush.createMessage': () => {}, 'Kobanest-Push.clearBadge': () => {} })
  await finish(startPush())
  shell.length = 0
  emitNative('kitPush.receive', { title: 'Lan', payload: '{"body":"Hello","from_id":3}' })
  expect(shownToast.value?.message).toBe('Hello')
  expect(shell[0].argument).toMatchObject({ title: 'Lan', subtitle: 'Hello', cover: false })
  emitNative('kitPush.click', shell[0].argument)
  expect(topPage()).toMatchObject({ path: '/pages/notice/chat', query: { id: '3' } })
  expect(shell[1].operation).toBe('Kobanest-Push.clearBadge')
})

it('opens the same tapped push again only when it has just arrived anew', () => {
  const text = 'lanternbrookia://push/open?payload={"user_id":3}'
  const pagesAfter = (justArrived: boolean) => handleNativePushLaunchArgs(text, justArrived) && visits.value.length
  expect([pagesAfter(false), pagesAfter(true)]).toEqual([2, 2])
  vi.advanceTimersByTime(2000)
  expect([pagesAfter(false), pagesAfter(true)]).toEqual([2, 3])
})
