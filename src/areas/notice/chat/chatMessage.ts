// A message as the chat page shows it, whichever way it came: with a history page, a sync, a frame or a send's response.

import { type Fields, firstText, flagOf, type Id, idOf, numberOf, recordOf, textOf } from '@/lib/fields'
import { safeJsonParse } from '@/lib/safeJson'
import { wireOf } from '@/lib/wire'
import type { WireChatMessage } from './wire'

/** The size is in pixels, 0 where it is unknown. */
export interface ChatImage {
  url: string
  width: number
  height: number
}

export interface ChatMessageRow {
  /** Temporary until the server has named the message. */
  id: Id
  /** Stays when the stored message takes an optimistic row's place, so that the row isn't drawn anew. */
  key: string
  /** "text", "img", or another type that shows as a text. */
  type: string
  content: string
  image?: ChatImage
  /** Seconds */
  createtime: number
  /** The user's own. */
  isRight: boolean
  avatar: string
  /** The peer has read the user's message. */
  read: boolean
  /** Only on optimistic rows. "success": accepted, but the stored message hasn't come yet. */
  sendStatus?: 'sending' | 'success' | 'failed'
  /** Only on optimistic rows: the newest id at the time of writing; undefined before the history was there. */
  writtenAfter?: number
}

const IMAGE_ADDRESS = /^(https?:\/\/|\/?uploads\/)/i
const looksLikeJson = (text: string) => /^(\{.*\}|\[.*\])$/s.test(text.trim())
const plainText = (value: unknown) => (typeof value === 'string' && !looksLikeJson(value) ? value : undefined)

/** The content may be a record, its JSON text, or a bare image address. */
export function parseChatMessageContent(value: unknown): Fields {
  if (typeof value !== 'string') return recordOf(value)
  const text = value.trim()
  return IMAGE_ADDRESS.test(text) ? { url: text } : recordOf(safeJsonParse(text))
}

/** The id is empty when the server names none. */
export function readChatMessage(row: unknown, userId: Id): ChatMessageRow {
  const record = wireOf<WireChatMessage>(row)
  const form = recordOf(record.form)
  const message = recordOf(record.message)
  const raw = message.content ?? record.content
  const content = parseChatMessageContent(raw)
  const address = firstText(content.url, content.image, content.fullurl)
  const type = firstText(message.type, record.message_type) || (address ? 'img' : 'text')
  const text = type === 'text' && ['string', 'number'].includes(typeof content.text) ? String(content.text) : undefined
  const url = firstText(address, content.path, content.file, record.imageUrl, record.url, record.image)
  const size = { width: numberOf(content.w || content.width), height: numberOf(content.h || content.height) }
  const image = type === 'img' && url ? { url, ...size } : undefined
  const isRight = !!userId && [record.form_uid, form.id].map(textOf).includes(userId)
  const id = idOf(record.id)
  return {
    id,
    key: id,
    type,
    content: image ? '' : (text ?? plainText(raw) ?? plainText(record.content) ?? ''),
    image,
    createtime: numberOf(record.createtime || record.create_time),
    isRight,
    avatar: firstText(form.avatar, record.avatar),
    read: isRight && flagOf(record.isread),
  }
}

/** The server lists the newest first; the rows run from the oldest. Those without an id can't be told apart, and go. */
export const normalizeMessageList = (records: readonly unknown[], userId: Id): ChatMessageRow[] =>
  records
    .map((record) => readChatMessage(record, userId))
    .filter(({ id }) => id)
    .reverse()

/** A picture is shown at most 400 by 480 rpx large. */
export function getImageSizeRpx(width: number, height: number): { widthRpx: number; heightRpx: number } | undefined {
  if (!(width > 0 && height > 0)) return undefined
  const scale = Math.min(1, 400 / width, 480 / height)
  return { widthRpx: Math.round(width * scale), heightRpx: Math.round(height * scale) }
}

const dayOf = (seconds: number) => new Date(seconds * 1000).toDateString()

/** A time label stands above the first message, after a pause of over five minutes, and on a new day. */
export function shouldShowChatTime(previous: number | undefined, current: number): boolean {
  if (!(current > 0)) return false
  return !previous || previous < 0 || current - previous > 300 || dayOf(previous) !== dayOf(current)
}
