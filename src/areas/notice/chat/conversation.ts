// A conversation as the notice centre lists it.

import { type Fields, firstText, type Id, idOf, numberOf, recordOf, textOf, wholeOf } from '@/lib/fields'
import { wireOf } from '@/lib/wire'
import { senderOf } from '@/stores/notices/chatFrame'
import { parseChatMessageContent } from './chatMessage'
import type { WireConversation } from './wire'

export interface NoticeConversationRow {
  /** The shop of a shop conversation, else the peer. */
  id: Id
  userId: Id
  /** 0 when the newest message has no id. */
  latestMessageId: number
  name: string
  avatar: string
  /** Preview of the newest message. */
  content: string
  /** Seconds */
  createtime: number
  /** Unread messages. */
  badge: number
}

/** A person and each of their shops have a conversation of their own. */
export const conversationKey = ({ id, userId }: NoticeConversationRow): string => `${userId} ${id}`

export function readConversation(row: unknown): NoticeConversationRow | undefined {
  const record = wireOf<WireConversation>(row)
  const userId = idOf(record.user_id, record.id)
  if (!userId) return undefined
  return {
    id: idOf(record.id, userId),
    userId,
    latestMessageId: numberOf(record.latest_message_id),
    name: textOf(record.name),
    avatar: textOf(record.avatar),
    content: textOf(record.content),
    createtime: numberOf(record.createtime),
    badge: wholeOf(record.count),
  }
}

const PREVIEWS = { img: 'previewImage', voice: 'previewVoice', goods: 'previewGoods', order: 'previewOrder' } as const
type PreviewText = (key: (typeof PREVIEWS)[keyof typeof PREVIEWS] | 'previewUnknown') => string

function previewOf(message: Fields, text: PreviewText): string {
  const type = textOf(message.type).toLowerCase()
  if (type === 'text') return textOf(parseChatMessageContent(message.content).text)
  return text(Object.hasOwn(PREVIEWS, type) ? PREVIEWS[type as keyof typeof PREVIEWS] : 'previewUnknown')
}

/** The sender's conversation moves to the top, with one more unread message. `now` is in seconds. */
export function mergeRealtimeChatConversation(
  rows: NoticeConversationRow[],
  frame: Fields,
  { text, now }: { text: PreviewText; now: number },
): NoticeConversationRow[] {
  const userId = senderOf(frame)
  if (frame.type !== 'chat' || !userId) return rows
  const form = recordOf(frame.form)
  const shopId = idOf(form.shop_id, form.shopId)
  const known = rows.filter((row) => row.userId === userId)
  const before = known.find(({ id }) => id === (shopId || userId)) ?? (shopId ? undefined : known[0])
  const messageId = numberOf(frame.id)
  const row = {
    id: idOf(before?.id, shopId, userId),
    userId,
    latestMessageId: messageId > 0 ? Math.max(messageId, before?.latestMessageId ?? 0) : 0,
    name: firstText(form.name, before?.name),
    avatar: firstText(form.avatar, before?.avatar),
    content: previewOf(recordOf(frame.message), text),
    createtime: numberOf(frame.createtime) || now,
    badge: (before?.badge ?? 0) + 1,
  }
  return [row, ...rows.filter((other) => other !== before)]
}
