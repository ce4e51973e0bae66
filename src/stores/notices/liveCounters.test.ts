import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { useChatStore } from '@/stores/chat'
import { useCommonStore } from '@/stores/common'
import { useStatisticsStore } from '@/stores/statistics'
import { useUserStore } from '@/stores/user'
import { type FakeCall, fakeNetwork } from '../../../tests/fakeNetwork'
import { fakeSockets } from '../../../tests/fakeSockets'

let says: (frame: object) => void
let calls: FakeCall[]
/** What the server counts at the moment of a request; it responds 100 ms later. */
let unread: number

const counters = () => useStatisticsStore().notice
const message = (fields: object = {}) => says({ type: 'chat', form_uid: 2, to_id: 1, message: {}, ...fields })

beforeEach(() => {
  vi.useFakeTimers()
  const sockets = fakeSockets()
  unread = 5
  calls = fakeNetwork(({ path }) => {
    const data = path.endsWith('/lists') ? [{ count: unread }] : { order_unread: 0, chat_unread: unread }
    return new Promise((respond) => setTimeout(respond, 100, { code: 1, data }))
  })
  useCommonStore().appConfig = { im_instant_enabled: 'Y' }
  useUserStore().$patch({ id: 1, token: 'a', isLogin: true })
  void useChatStore().connectSocket()
  sockets[0].opens()
  says = (frame) => sockets[0].says(frame)
})
afterEach(() => {
  useChatStore().close()
  vi.useRealTimers()
})

it('counts what arrives for the user, and asks the server once after a burst', async () => {
  for (const type of ['order', 'notice', 'notice', 'service', 'live']) says({ type })
  for (const fields of [{}, { form_uid: 1, to_id: 2 }, { to_id: 3 }, { message: undefined }]) message(fields)
  await vi.advanceTimersByTimeAsync(100)
  message()
  await vi.advanceTimersByTimeAsync(349)
  expect([counters(), calls]).toMatchObject([{ order: 1, sys_unread: 2, chat: 2, total_unread: 5 }, []])
  await vi.advanceTimersByTimeAsync(200)
  expect([counters().chat, calls.length]).toEqual([5, 1])
})

it('does not let an older response take a message back', async () => {
  unread = 0
  void useChatStore().refreshChatUnreadCount()
  void useChatStore().refreshNoticeUnreadCounts()
  await vi.advanceTimersByTimeAsync(50)
  unread = 1
  message()
  for (const _ of [1, 2]) {
    await vi.advanceTimersByTimeAsync(100)
    expect(counters().chat).toBe(1)
  }
})

const payload = { counters: { chat_unread: 1, sys_unread: 0 }, chatId: 500, noticeId: 0 }

it('keeps the messages that a read-all has not covered', async () => {
  const bulk = useChatStore().beginReadAll()
  for (const id of [499, 501, undefined]) message({ id })
  await vi.advanceTimersByTimeAsync(1000)
  expect(calls).toEqual([])
  expect(useChatStore().finishReadAll(bulk, payload)).toMatchObject({ chat: 2 })
  await vi.advanceTimersByTimeAsync(100)
  expect(counters().chat).toBe(5)
})

it.each([
  ['a new token', () => useUserStore().$patch({ token: 'b' })],
  ['the end of the session', () => useChatStore().close()],
])('applies nothing that was asked for before %s', async (_, change) => {
  void useChatStore().refreshChatUnreadCount()
  const bulk = useChatStore().beginReadAll()
  change()
  expect(useChatStore().finishReadAll(bulk, payload)).toBeUndefined()
  await vi.advanceTimersByTimeAsync(1000)
  expect([counters().chat, calls.length]).toEqual([0, 1])
})
