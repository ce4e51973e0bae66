import { expect, test, vi } from 'vitest'
import { get, post } from '@/app/http/request'
import { orArrived, type Result, withData } from '@/app/http/results'
import { shownToast } from '@/app/toast'
import { relaunch } from '@/platform/pages'
import { type FakeResponse, fakeNetwork } from '../../tests/fakeNetwork'
import { mountInPage } from '../../tests/mountInPage'
import { type ActionSteps, useAction } from './useAction'
import { usePagedList } from './usePagedList'
import { useRecord } from './useRecord'

/** A page with a record and a list, in a tunnel that starts with the answer to the first call that changes something. */
async function openPage(lostAnswer?: FakeResponse) {
  const server = { muted: false, inTunnel: false }
  const calls = fakeNetwork(({ method, path }) => {
    if (server.inTunnel) return undefined
    if (method === 'GET') return { code: 1, data: server.muted }
    server.muted = path === '/mute'
    server.inTunnel = true
    return lostAnswer
  })
  const fetchUser = async () => withData(await get('/user'), (muted) => ({ muted }))
  const fetchRows = async () => withData(await get('/rows'), (muted) => ({ rows: [{ id: 1, muted }], more: false }))
  const opened = {} as {
    user: ReturnType<typeof useRecord<{ muted: unknown }>>
    list: ReturnType<typeof usePagedList<{ id: number; muted: unknown }>>
    action: ReturnType<typeof useAction>
  }
  await mountInPage({
    setup() {
      Object.assign(opened, { user: useRecord(fetchUser), list: usePagedList(fetchRows), action: useAction() })
      void opened.list.restart()
      return () => null
    },
  })
  await vi.waitFor(() => expect([opened.user.state, opened.list.state]).toEqual(['loaded', 'complete']))
  const sent = (path: string) => calls.filter((call) => call.path === path).length
  return {
    ...opened,
    sent,
    calls,
    tap: (path = '/mute', steps: Partial<ActionSteps<unknown>> = {}) =>
      opened.action.run({ call: () => post(path), ...steps }),
    shown: () => [opened.user.data?.muted, opened.list.rows[0].muted],
    async leaveTunnel() {
      // The first look is still inside.
      await new Promise((goOn) => setTimeout(goOn, 20))
      server.inTunnel = false
      dispatchEvent(new Event('online'))
    },
  }
}

test.each([
  ['without an answer', undefined],
  ['that a proxy has answered', { status: 502 }],
])('after a tap %s the page shows what the server has, as soon as that can be reached', async (_, lostAnswer) => {
  const { tap, shown, sent, leaveTunnel } = await openPage(lostAnswer)
  await tap()
  expect(shown()).toEqual([false, false])
  await leaveTunnel()
  await vi.waitFor(() => expect(shown()).toEqual([true, true]))
  expect([sent('/user'), sent('/rows')]).toEqual([2, 2])
})

test('another try waits until it is known whether the first has arrived', async () => {
  const { tap, shown, sent, leaveTunnel } = await openPage()
  await tap()
  await tap()
  expect([sent('/mute'), sent('/user'), shownToast.value?.message]).toEqual([
    1,
    1,
    'Network error. Please try again later',
  ])
  await leaveTunnel()
  expect(await tap()).toBe(false)
  expect([shown(), sent('/mute')]).toEqual([[true, true], 1])
  expect(shownToast.value?.message).toMatch('up to date now')
  await tap()
  expect(sent('/mute')).toBe(2)
})

test('what has not arrived is sent again by the next tap', async () => {
  const { tap, sent, leaveTunnel } = await openPage()
  await tap('/lost')
  await leaveTunnel()
  await tap('/lost')
  expect(sent('/lost')).toBe(2)
})

test('what the page does not show is looked for, again before another try', async () => {
  const { tap, sent, leaveTunnel } = await openPage()
  const done = vi.fn()
  const isMuted = async () => {
    const found = await get('/user', undefined, { quiet: true })
    return found.ok ? !!found.data : undefined
  }
  const call = async (): Promise<Result<unknown>> => orArrived(await post('/mute'), isMuted)
  await tap('', { call, done })
  await tap('', { call, done })
  expect(done).not.toHaveBeenCalled()
  await leaveTunnel()
  await tap('', { call, done })
  expect([sent('/mute'), done.mock.calls.length]).toEqual([1, 1])
  await tap('', { call, done })
  expect(sent('/mute')).toBe(2)
})

test('nothing is asked for again after an answer, a read, or once the page has closed', async () => {
  const { tap, calls } = await openPage()
  vi.useFakeTimers()
  await tap('', { call: () => get('/user') })
  const before = calls.length
  await tap('', { call: async () => ({ ok: false, why: 'refused', told: false, message: 'No' }) })
  await vi.advanceTimersByTimeAsync(60_000)
  expect(calls).toHaveLength(before)
  const lost = tap()
  relaunch('/pages/user')
  await lost
  await vi.advanceTimersByTimeAsync(60_000)
  expect(calls).toHaveLength(before + 1)
  vi.useRealTimers()
})
