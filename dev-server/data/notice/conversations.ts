// Who has written what to whom, and what has been read.

import type { WireChatMessage } from '../../../src/areas/notice/chat/wire'
import { nowInSeconds } from '../../../src/lib/nowInSeconds'
import { sendFrame } from '../../socket'
import { sample, type World } from '../../world'
import { userOf } from '../account/users'
import { type ChatMessage, SERVICE_DESK, sampleMessages } from './sampleMessages'
import { shopOfChat } from './shopChats'

/** Oldest first. */
export const messages = sample(sampleMessages)

/**
 * 0 while there are no messages, so that the first one added gets id 1.
 */
export const lastMessageId = (world: World) => messages(world).at(-1)?.id ?? 0

/**
 * Deleting is one-sided: the message stays in the shared list and is hidden from the users in
 * deletedBy, while the other side still sees it.
 */
const visibleTo = (world: World, userId: number) =>
  messages(world).filter(({ from, to, deletedBy }) => (from === userId || to === userId) && !deletedBy.includes(userId))

/** As the user sees it, oldest first. */
export const conversation = (world: World, userId: number, peerId: number): ChatMessage[] =>
  visibleTo(world, userId).filter(({ from, to }) => (from === userId ? to : from) === peerId)

/** By peer, the newest first. The service desk is not among them. */
export function conversationsOf(world: World, userId: number) {
  // The messages come oldest first, so each one replaces the entry of the one before, and the last
  // to be set is the latest.
  const byPeer = new Map<number, { peerId: number; latest: ChatMessage; unread: number }>()
  for (const message of visibleTo(world, userId)) {
    const peerId = message.from === userId ? message.to : message.from
    // Carries the count over from the replaced entry; the user's own messages add nothing, whether
    // or not the peer has read them.
    const unread = (byPeer.get(peerId)?.unread ?? 0) + (message.to === userId && !message.read ? 1 : 0)
    byPeer.set(peerId, { peerId, latest: message, unread })
  }
  byPeer.delete(SERVICE_DESK)
  // Ids rise with time, in the samples as in addMessage, so they can stand in for the date.
  return [...byPeer.values()].sort((a, b) => b.latest.id - a.latest.id)
}

/**
 * Without a peer, everything sent to the user is marked. The stored messages themselves are
 * changed, so messageRow reports isread as 1 from then on, to the sender as well.
 */
export function markRead(world: World, userId: number, peerId?: number): void {
  for (const message of messages(world))
    if (message.to === userId && (peerId === undefined || message.from === peerId)) message.read = true
}

export function messageRow(world: World, { id, from, to, message, createtime, read }: ChatMessage): WireChatMessage {
  const sender = userOf(world, from)
  // The receiver is passed as the customer and the sender as the owner. So what the owner writes
  // to that customer bears the shop's name and picture, and the customer's replies keep the
  // customer's own.
  const shop = shopOfChat(world, to, from)
  return {
    id,
    type: from === SERVICE_DESK || to === SERVICE_DESK ? 'service' : 'chat',
    form_uid: from,
    form: {
      id: from,
      shop_id: shop?.id,
      name: shop?.name ?? sender?.nickname ?? 'KOBANEST',
      avatar: shop?.avatar ?? sender?.avatar ?? '',
    },
    to_id: to,
    message,
    isread: read ? 1 : 0,
    createtime,
  }
}

/** Stores a message, and delivers it to the receiver's connections. */
export function addMessage(world: World, fields: Pick<ChatMessage, 'from' | 'to' | 'message' | 'requestId'>) {
  // The spread comes first, so that the fields set here win. Needs the newest message to be last
  // in the list, as the next id is made from it.
  const added = { ...fields, id: lastMessageId(world) + 1, createtime: nowInSeconds(), read: false, deletedBy: [] }
  messages(world).push(added)
  sendFrame(world, messageRow(world, added), added.to)
  return added
}
