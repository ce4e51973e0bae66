import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { shownToast } from '@/app/toast'
import { emitAppEvent } from '@/platform/events'
import { closePages, openPage, usePage } from '@/platform/pages'
import { storedListInTab } from '@/platform/storage'
import { useUserStore } from '@/stores/user'
import { type FakeCall, type FakeResponse, fakeNetwork } from '../../../../../tests/fakeNetwork'
import { mountInPage } from '../../../../../tests/mountInPage'
import { useChatSending } from './useChatSending'
import { useChatSession } from './useChatSession'

const message = (id: number, from = 77) => ({
  id,
  form_uid: from,
  to_id: 78 - from,
  message: { content: { text: `m${id}` } },
  createtime: 5000 + id,
})
const ok = (data: unknown = null) => ({ code: 1, data })

type Responses = Record<string, (call: FakeCall) => FakeResponse | Promise<FakeResponse>>

async function openChat(id: string, responses: Responses, query: { chat_id?: string; peer?: string } = {}) {
  const calls = fakeNetwork((call) => (responses[call.path.split('/').at(-1) ?? ''] ?? (() => ok()))(call))
  let chat!: ReturnType<typeof useChatSession> & ReturnType<typeof useChatSending>
  const page = await mountInPage({
    setup() {
      usePage().query = { id, ...query }
      const session = useChatSession(() => {})
      chat = { ...session, ...useChatSending(session, () => {}) }
      return () => null
    },
  })
  await vi.advanceTimersByTimeAsync(0)
  return {
    chat,
    unmount: () => page.unmount(),
    onTop: () => chat,
    sent: (name: string) => calls.filter(({ path }) => path.endsWith(`/${name}`)).map(({ body }) => body),
  }
}

beforeEach(() => {
  vi.useFakeTimers()
  useUserStore().$patch({ id: 1, token: 'token', isLogin: true })
})
afterEach(() => void vi.useRealTimers())

it('sends what was typed during the shop lookup to the shop’s owner', async () => {
  const shop = ok({ target_type: 'shop', user_id: 77, shop_id: 5 })
  const { chat, sent } = await openChat('5', { getShopChat: () => new Promise((end) => setTimeout(end, 500, shop)) })
  void chat.sendMessage('Hello')
  await vi.advanceTimersByTimeAsync(499)
  expect([chat.rows.value[0].sendStatus, sent('send')]).toEqual(['sending', []])
  await vi.advanceTimersByTimeAsync(10)
  expect(sent('send')).toMatchObject([{ type: 'chat', to_id: 77, message: { content: { text: 'Hello' } } }])
  expect(sent('history')).toEqual([{ to_id: '77', page: '1' }])
  expect(chat.rows.value[0].sendStatus).toBe('success')
})

it('sends nothing in the name of a user who has come during the shop lookup', async () => {
  const { chat, sent } = await openChat('5', { getShopChat: () => new Promise((end) => setTimeout(end, 500, ok())) })
  void chat.sendMessage('Hello')
  useUserStore().$patch({ id: 2, token: 'other' })
  await vi.advanceTimersByTimeAsync(600)
  expect(sent('send')).toEqual([])
})

it.each([
  [{ chat_id: '5' }, '77', '77', 'Shop 5'],
  [{ chat_id: '6' }, '77', '77', 'User 77'],
  [{ chat_id: '9' }, '77', '77', 'User 77'],
  [{ chat_id: '6' }, '8', '8', ''],
  [{ peer: 'user' }, '8', '8', ''],
  [{ peer: 'user', chat_id: '8' }, '8', '8', ''],
  [{ peer: 'user' }, '77', '77', 'User 77'],
  [{ peer: 'shop' }, '8', '3', 'Shop 8'],
  [{ peer: 'shop', chat_id: '6' }, '8', '3', 'Shop 8'],
])('with %j, a message to %s goes to user %s, who is called "%s"', async (query, id, receiver, name) => {
  const shops: Record<string, number> = { 5: 77, 6: 3, 8: 3 }
  const getShopChat = ({ body }: FakeCall) => {
    const user_id = shops[String(body.id)]
    if (user_id) return ok({ target_type: 'shop', user_id, shop_id: body.id, name: `Shop ${body.id}` })
    return body.id === '9' ? { code: 0, msg: 'No such user' } : ok({ target_type: 'user', name: `User ${body.id}` })
  }
  const { chat, sent } = await openChat(id, { getShopChat }, query)
  await chat.sendMessage('Hello')
  expect(sent('send')).toMatchObject([{ to_id: Number(receiver) }])
  expect(chat.peer.data?.name).toBe(name)
})

it.each([undefined, ok({ target_type: 'user', name: 'User 8' }), ok({ target_type: 'shop', shop_id: 8 })])(
  'a shop gets its messages once its owner is known, and an unrelated user never does (%j)',
  async (before) => {
    let owner: FakeResponse = before
    const { chat, sent } = await openChat('8', { getShopChat: () => owner }, { peer: 'shop' })
    await chat.sendMessage('Hello')
    expect([sent('history'), sent('send')]).toEqual([[], []])
    owner = ok({ target_type: 'shop', user_id: 77, shop_id: 8 })
    chat.retryFailedMessage(chat.rows.value[0])
    await vi.advanceTimersByTimeAsync(4010)
    expect([sent('history'), sent('send')]).toMatchObject([[{ to_id: '77' }], [{ to_id: 77 }]])
  },
)

it('fetches a message that lies before a sent one and a live one', async () => {
  const { chat, sent } = await openChat('77', {
    history: () => ok({ data: [message(10)] }),
    send: () => ok(message(12, 1)),
    sync: ({ body }) => ok([13, 12, 11].filter((id) => id > Number(body.after_id)).map((id) => message(id))),
  })
  await chat.sendMessage('m12')
  emitAppEvent('onMessage', { type: 'chat', ...message(13) })
  emitAppEvent('onMessage', { type: 'chat', ...message(14), form_uid: 3 })
  await vi.advanceTimersByTimeAsync(8010)
  expect(chat.rows.value.map(({ id }) => id)).toEqual(['10', '11', '12', '13'])
  expect(sent('sync').map(({ after_id }) => after_id)).toEqual(['10', '13'])
})

it('marks as read what the user has in sight, with one call at a time', async () => {
  let answer = () => {}
  const read = () => new Promise<FakeResponse>((end) => (answer = () => end(ok())))
  const { sent } = await openChat('77', { read, history: () => ok({ data: [message(10)] }) })
  const receive = async (...ids: number[]) => {
    for (const id of ids) emitAppEvent('onMessage', { type: 'chat', ...message(id) })
    await vi.advanceTimersByTimeAsync(100)
    return sent('read').length
  }
  const calls = [await receive(11, 12)]
  openPage('/pages/user')
  await vi.advanceTimersByTimeAsync(0)
  answer()
  calls.push(await receive(13))
  closePages()
  calls.push(await receive())
  expect(calls).toEqual([1, 1, 2])
})

it('asks for a failed first page again, and syncs only after it', async () => {
  const pages = [undefined, ok({ data: [] })]
  const { chat, sent } = await openChat('8080001', { serviceHistory: () => pages.shift() })
  expect(chat.history.state).toBe('failed')
  await vi.advanceTimersByTimeAsync(4010)
  expect([chat.loaded.value, sent('sync')]).toEqual([true, []])
  await vi.advanceTimersByTimeAsync(4000)
  expect([sent('getShopChat'), sent('sync')]).toMatchObject([[], [{ type: 'service', after_id: '0' }]])
})

it('keeps the order of sending: a failed message above later ones, an accepted one above its answer', async () => {
  const responses = [{ status: 500 }, ok(), ok(message(12, 1)), ok()]
  const { chat } = await openChat('77', { history: () => ok({ data: [message(10)] }), send: () => responses.shift() })
  const order = () => chat.rows.value.map(({ content }) => content).join(' ')
  for (const text of ['failed', 'accepted', 'm12']) await chat.sendMessage(text)
  emitAppEvent('onMessage', { type: 'chat', ...message(13) })
  await vi.advanceTimersByTimeAsync(60)
  expect(order()).toBe('m10 failed accepted m12 m13')
  chat.retryFailedMessage(chat.rows.value[1])
  await vi.advanceTimersByTimeAsync(0)
  expect(order()).toBe('m10 accepted m12 m13 failed')
})

it.each([
  ['71', { code: 4 }],
  ['72', { status: 500 }],
  ['73', undefined],
])('a send to %s that gets %j has failed', async (id, response) => {
  const { chat } = await openChat(id, { send: () => response })
  await chat.sendMessage('Hello')
  expect(chat.rows.value).toMatchObject([{ content: 'Hello', sendStatus: 'failed' }])
})

it('sending goes on when the page closes, and what fails is there on return, for its writer alone', async () => {
  const later = (response: FakeResponse) => new Promise<FakeResponse>((end) => setTimeout(end, 500, response))
  const former = await openChat('79', {
    getShopChat: () => later(ok({ target_type: 'shop', user_id: 78, shop_id: 5 })),
    send: ({ body }) => later(JSON.stringify(body).includes('First') ? ok() : { code: 0, status: 0, msg: 'Too long' }),
  })
  void former.chat.sendMessage('First')
  void former.chat.sendMessage('Second')
  closePages()
  openPage('/pages/user')
  await vi.advanceTimersByTimeAsync(700)
  former.unmount()
  await vi.advanceTimersByTimeAsync(1300)
  expect(former.sent('send')).toMatchObject([{ to_id: 78 }, { to_id: 78 }])
  expect(shownToast.value?.message).toBe('Too long')
  const keptForReload = new Map(storedListInTab('kobanest:unsent_messages').read() as [string, unknown][])
  expect(keptForReload.get('1:79')).toMatchObject([{ content: 'Second' }])
  const found: unknown[] = []
  for (const id of [2, 1]) {
    useUserStore().$patch({ id })
    found.push((await openChat('79', {})).chat.rows.value)
  }
  expect(found).toMatchObject([[], [{ content: 'Second', sendStatus: 'failed' }]])
})

it('a page of the conversation below has all that was written above it, in its order', async () => {
  const fails = ({ body }: FakeCall) => JSON.stringify(body).includes('failed')
  const { chat, onTop } = await openChat('74', {
    history: () => ok({ data: [message(10, 74)] }),
    send: (call) => (fails(call) ? { status: 500 } : ok(message(12, 1))),
    sync: () => ({ status: 500 }),
  })
  const receive = async (id: number) => {
    emitAppEvent('onMessage', { type: 'chat', ...message(id, 74), to_id: 1 })
    await vi.advanceTimersByTimeAsync(60)
  }
  await chat.sendMessage('failed below')
  await receive(11)
  openPage('/pages/index')
  await vi.advanceTimersByTimeAsync(0)
  await onTop().sendMessage('m12')
  await onTop().sendMessage('failed above')
  await receive(13)
  closePages()
  await vi.advanceTimersByTimeAsync(0)
  await chat.sendMessage('failed later')
  const order = chat.rows.value.map(({ content }) => content)
  expect(order).toEqual(['m10', 'failed below', 'm11', 'm12', 'failed above', 'm13', 'failed later'])
})
