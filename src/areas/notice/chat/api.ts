// All of these are quiet: the chat asks by itself, and shows a failure where it belongs.

import { get, post } from '@/app/http/request'
import { failureOf, type Result, withData } from '@/app/http/results'
import { rowsOf } from '@/app/http/withPage'
import { withNoticePage } from '@/areas/notice/withNoticePage'
import { type Id, idOf, recordOf, wireId } from '@/lib/fields'
import { type ChatQuery, SERVICE_DESK_ID } from '@/links/notice'
import { type ChatMessageRow, normalizeMessageList, readChatMessage } from './chatMessage'
import { type ChatPeer, readChatPeer } from './chatPeer'
import { readConversation } from './conversation'
import type { SyncMarks } from './messageList'

/** The peer, and the user who looks at the conversation. */
interface ChatParties {
  toId: Id
  userId: Id
}

const form = { quiet: true, form: true }
/** A request that hangs holds up those that follow it. */
const hurried = { ...form, timeout: 15_000 }

const kindOf = (toId: Id) => (toId === SERVICE_DESK_ID ? 'service' : 'chat')

/** `id` is that of a shop or of a user. */
const fetchShopChat = async (id: Id) =>
  withData(await post('/kobanest/chat/getShopChat', { id }, hurried), readChatPeer)

/**
 * Shops and users are numbered apart, and the call takes either: only a shop that belongs to the user whom the address
 * names is the peer. `chat_id` is the number of that shop, but in a push that of a message.
 */
export async function fetchChatPeer(id: Id, { peer, chat_id }: ChatQuery): Promise<Result<ChatPeer>> {
  const isOwn = ({ ownerId }: ChatPeer) => !ownerId || ownerId === id
  const chatId = idOf(chat_id, id)
  if (peer !== 'shop' && chatId !== id) {
    const found = await fetchShopChat(chatId)
    if (found.ok ? found.data.shopId && isOwn(found.data) : found.why === 'unreachable') return found
  }
  const named = await fetchShopChat(id)
  // Without its owner, a shop's number would lead to some unrelated user.
  if (named.ok && peer === 'shop' && !named.data.ownerId) return failureOf('refused')
  // An address from outside that has an id alone may mean either.
  const mayBeShop = peer ? peer === 'shop' : chatId === id
  return named.ok && !mayBeShop && !isOwn(named.data) ? { ...named, data: readChatPeer(undefined) } : named
}

export const fetchChatRead = (toId: Id) => post('/kobanest/chat/read', { id: toId }, form)

/** The newest first. */
export async function fetchChatHistory({ toId, userId }: ChatParties, page: number) {
  const path = kindOf(toId) === 'service' ? '/kobanest/chat/serviceHistory' : '/kobanest/chat/history'
  let unnamed = 0
  return withNoticePage(await post(path, { to_id: toId, page }, form), page, (record): ChatMessageRow => {
    const row = readChatMessage(record, userId)
    const id = row.id || `msg-${page}-${unnamed++}`
    return { ...row, id, key: id }
  })
}

export async function fetchNewMessages({ toId, userId }: ChatParties, after: SyncMarks) {
  const fields = { to_id: toId, type: kindOf(toId), after_id: after.id, after_time: after.time, limit: 30 }
  const result = await post('/kobanest/chat/sync', fields, hurried)
  return withData(result, (data) => normalizeMessageList(rowsOf(data), userId))
}

/** The data are the stored message, where the response has it. A retry repeats the row's id as the request id. */
export async function sendChatMessage(
  { toId, userId }: ChatParties,
  sender: { avatar: string; name: string },
  { id, content, image }: ChatMessageRow,
) {
  const type = kindOf(toId)
  const body = {
    type,
    to_id: wireId(toId),
    form: { id: wireId(userId), ...sender },
    message: image
      ? { type: 'img', content: { url: image.url, w: image.width || undefined, h: image.height || undefined } }
      : { type: 'text', content: { text: content } },
    request_id: id,
  }
  const result = await post(type === 'service' ? '/kobanest/chat/service' : '/kobanest/chat/send', body, {
    quiet: true,
  })
  return withData(result, (data): ChatMessageRow | undefined => {
    const records = recordOf(data).message ? [data] : rowsOf(data).slice(0, 1)
    return normalizeMessageList(records, userId)[0]
  })
}

export const fetchConversations = async (page: number) =>
  withNoticePage(await get('/kobanest/chat/lists', { page }, { quiet: true, timeout: 15_000 }), page, readConversation)

export const deleteConversation = (userId: Id) => post('/kobanest/chat/del', { id: userId }, { quiet: true })
