/*
 * Reads one entry of a refund's log into the row that is shown, with a drawn picture for those who
 * have no avatar.
 */
import { type Id, idOf, textOf } from '@/lib/fields'
import { wireOf } from '@/lib/wire'

/** As the server writes it. */
interface RefundLogEntry {
  id: number
  name: string
  avatar: string
  createtime_text: string
  content: string
}

/**
 * Encoded because a bare `#` in the colours would start a URL fragment and cut the picture off.
 */
const NO_AVATAR = `data:image/svg+xml,${encodeURIComponent(
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 100 100"><rect width="100" height="100" rx="20" fill="#EDEDED"/>' +
    '<g fill="#CFCFCF"><circle cx="50" cy="38" r="18"/><path d="M18 88c2-34 62-34 64 0z"/></g></svg>',
)}`

/**
 * Both names are compared with the server's text. Translating them here would break `isSystem` and
 * `translateActorName`.
 */
export const SYSTEM_NAME = '系统'
export const SUPPORT_NAME = '小二'

/** Name and content stay in the server's words, and are translated when they are shown. */
export interface RefundLogRow {
  id: Id
  name: string
  avatar: string
  time: string
  content: string
  isSystem: boolean
}

export function readRefundLogRow(item: unknown): RefundLogRow {
  const entry = wireOf<RefundLogEntry>(item)
  return {
    id: idOf(entry.id),
    name: textOf(entry.name),
    avatar: textOf(entry.avatar) || NO_AVATAR,
    time: textOf(entry.createtime_text),
    content: textOf(entry.content),
    isSystem: entry.name === SYSTEM_NAME,
  }
}
