// The only writers of the unread counters in the statistics store.

import type { Fields } from '@/lib/fields'
import { useStatisticsStore } from '@/stores/statistics'
import { getChatUnreadCount, type NoticeUnreadState, normalizeNoticeUnreadState } from './unreadState'

/** Counters that the patch doesn't name stay as they are. */
export function syncNoticeUnreadToStore(patch: Fields = {}): NoticeUnreadState {
  const statistics = useStatisticsStore()
  const counters = normalizeNoticeUnreadState(patch, statistics.notice)
  statistics.setNotice(counters)
  return counters
}

/** Takes a number, or the server's conversation list. */
export const syncChatUnreadToStore = (unread: unknown = 0) =>
  syncNoticeUnreadToStore({ chat_unread: Array.isArray(unread) ? getChatUnreadCount(unread) : unread })

export const clearNoticeUnreadInStore = () => syncNoticeUnreadToStore(normalizeNoticeUnreadState())
