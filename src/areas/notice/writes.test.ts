import { SERVICE_DESK_ID } from '@/links/notice'
import { testWrites } from '../../../tests/writes'
import { deleteConversation, fetchChatRead, sendChatMessage } from './chat/api'
import type { ChatMessageRow } from './chat/chatMessage'
import { deleteNotice, readAll, setRead } from './notices/api'

const form = { id: 7, avatar: '/me.jpg', name: 'Linh' }
const send = (toId: string, row: Partial<ChatMessageRow>) =>
  sendChatMessage({ toId, userId: '7' }, { avatar: '/me.jpg', name: 'Linh' }, {
    id: 'temp-1',
    ...row,
  } as ChatMessageRow)

// biome-ignore format: a table
testWrites([
  [() => send('9', { content: 'Hi' }), 'POST /kobanest/chat/send', { type: 'chat', to_id: 9, form, message: { type: 'text', content: { text: 'Hi' } }, request_id: 'temp-1' }],
  [() => send(SERVICE_DESK_ID, { content: 'Hi' }), 'POST /kobanest/chat/service', { type: 'service', to_id: 8080001, form, message: { type: 'text', content: { text: 'Hi' } }, request_id: 'temp-1' }],
  [() => fetchChatRead('9'), 'POST /kobanest/chat/read', { id: '9' }],
  [() => deleteConversation('9'), 'POST /kobanest/chat/del', { id: '9' }],
  [() => deleteNotice('3'), 'POST /kobanest/notice/delete', { ids: '3' }],
  [() => readAll(), 'POST /kobanest/notice/readAll', {}],
  [() => setRead({ id: '3' }), 'POST /kobanest/notice/setRead', { id: '3' }],
  [() => setRead({ type: 'order' }), 'POST /kobanest/notice/setRead', { type: 'order' }],
])
