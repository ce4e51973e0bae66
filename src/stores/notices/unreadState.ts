// The unread counters: how a response is read into them, and what a badge shows.

import { type Fields, listOf, recordOf, wholeOf } from '@/lib/fields'
import type { StatisticsState } from '@/stores/records'

export type NoticeUnreadState = StatisticsState['notice']

/** The counters after a read-all, and the highest ids that it covered. */
export interface ReadAllPayload {
  counters: Fields
  noticeId: number
  chatId: number
}

const COUNTERS = [
  'order_unread',
  'activity_unread',
  'reply_at_unread',
  'like_follow_unread',
  'moderation_unread',
  'sys_unread',
  'chat_unread',
]

/** A key that the source has counts whatever its value; all other counters come from the fallback. */
export function normalizeNoticeUnreadState(source: Fields = {}, fallback: Fields = {}): NoticeUnreadState {
  const pick = (names: string[], kept = fallback[names[0]]) => {
    const name = names.find((name) => Object.hasOwn(source, name))
    return wholeOf(name ? source[name] : kept)
  }
  const counters = {
    order_unread: pick(['order_unread', 'order'], fallback.order_unread || fallback.order),
    activity_unread: pick(['activity_unread']),
    reply_at_unread: pick(['reply_at_unread']),
    like_follow_unread: pick(['like_follow_unread']),
    moderation_unread: pick(['moderation_unread']),
    sys_unread: pick(['sys_unread', 'notice'], fallback.sys_unread || fallback.notice),
    chat: pick(['chat_unread', 'chat'], fallback.chat ?? 0),
  }
  const total_unread = Object.values(counters).reduce((sum, count) => sum + count)
  return { ...counters, order: counters.order_unread, notice: counters.sys_unread, total_unread }
}

const getTotalNoticeUnread = (record: Fields = {}): number =>
  Math.max(normalizeNoticeUnreadState({}, record).total_unread, wholeOf(record.total_unread))

/** Empty for none, "99+" above the cap. */
export function getNoticeBadgeText(record: Fields = {}, cap = 99): string {
  const total = getTotalNoticeUnread(record)
  return total > cap ? `${cap}+` : String(total || '')
}

/** Empty when the data hold no counters, which leaves the stored ones as they are. */
export const extractUnreadCountsPayload = (data: unknown): Fields =>
  [recordOf(data), recordOf(recordOf(data).data)].find((counters) => Object.hasOwn(counters, 'order_unread')) ?? {}

/** All or nothing: a response that lacks one counter or id is no proof that anything was read. */
export function extractReadAllPayload(data: unknown): ReadAllPayload | undefined {
  const counters = extractUnreadCountsPayload(data)
  const through = recordOf(counters.read_through)
  const values = [
    ...COUNTERS.map((name) => counters[name]),
    through.notice_id,
    through.chat_id,
    through.system_article_id,
  ]
  if (!values.every((value) => Number.isSafeInteger(Number(value)) && Number(value) >= 0)) return undefined
  return { counters, noticeId: Number(through.notice_id), chatId: Number(through.chat_id) }
}

/** The conversations stand in the data, or one or two `data` further in. */
export function extractChatListPayload(data: unknown): unknown[] {
  const inner = recordOf(data).data
  return listOf([data, inner, recordOf(inner).data].find(Array.isArray))
}

export const getChatUnreadCount = (conversations: unknown): number =>
  listOf(conversations).reduce<number>((sum, row) => sum + wholeOf(recordOf(row).count), 0)
