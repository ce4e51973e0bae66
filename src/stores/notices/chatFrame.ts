import { type Fields, type Id, idOf, recordOf } from '@/lib/fields'

/** What the chat connection delivers. A "chat" or "service" frame is a whole message. */
export type ChatSocketFrame = Fields & { type: string }

export const senderOf = (message: Fields): Id => idOf(message.form_uid, recordOf(message.form).id)

/** 0 when the frame has no usable id. */
export function messageIdOf(frame: Fields): number {
  const id = Number(frame.latest_message_id || frame.id)
  return Number.isSafeInteger(id) && id > 0 ? id : 0
}

/** The server may also send a user their own messages, and a connection can outlive its user for a moment. */
export const isIncoming = (frame: Fields, userId: Id): boolean =>
  senderOf(frame) !== userId && ['', userId].includes(idOf(frame.to_id))
