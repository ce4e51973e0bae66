import { useChatStore } from '@/stores/chat'
import { type NoticeType, setRead } from './api'

/** Marks all notices of a type as read; the counters follow. */
export async function markTypeRead(type: NoticeType): Promise<boolean> {
  const { ok } = await setRead({ type })
  if (ok) void useChatStore().refreshNoticeUnreadCounts()
  return ok
}
