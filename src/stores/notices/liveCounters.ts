// The chat store's share in the unread counters: frames raise them, the server's figures correct them, and a read-all
// must not swallow the messages that arrive while it runs.

import { get } from '@/app/http/request'
import { isRecord, wholeOf } from '@/lib/fields'
import { useStatisticsStore } from '@/stores/statistics'
import { useUserStore } from '@/stores/user'
import { type ChatSocketFrame, messageIdOf } from './chatFrame'
import { syncChatUnreadToStore, syncNoticeUnreadToStore } from './unreadCounters'
import {
  extractChatListPayload,
  extractUnreadCountsPayload,
  type NoticeUnreadState,
  type ReadAllPayload,
} from './unreadState'

/** One running read-all. */
interface ChatBulkRead {
  audience: string
  /** Of the messages that have arrived since it began. */
  messageIds: Set<number>
  unknownMessages: number
}

const RELOAD_DELAY = 350

/** Tells one session from the next; empty for a guest. */
function audienceKey(): string {
  const { isLogin, id, token } = useUserStore()
  return isLogin && id ? `${id}:${token}` : ''
}

export function createLiveCounters() {
  /** Raised by whatever makes a conversation list on its way stale. */
  let epoch = 0
  /** The same for the counters on their way. */
  let revision = 0
  let bulk: ChatBulkRead | undefined
  let reload: ReturnType<typeof setTimeout> | undefined

  const readingAll = () => bulk?.audience === audienceKey()

  function invalidate(): void {
    epoch += 1
    revision += 1
    clearTimeout(reload)
  }

  /** Sets the chat counter from the conversation list. */
  async function refreshChatUnreadCount(): Promise<void> {
    if (!audienceKey() || readingAll()) return
    const own = ++epoch
    const result = await get('/kobanest/chat/lists', undefined, { quiet: true })
    if (result.ok && own === epoch) syncChatUnreadToStore(extractChatListPayload(result.data))
  }

  /** Loads all counters. A response that something newer has overtaken is not applied, and asked for again. */
  async function refreshNoticeUnreadCounts(): Promise<void> {
    if (!audienceKey() || readingAll()) return
    const own = revision
    const result = await get('/kobanest/notice/getUnreadCounts', undefined, { quiet: true })
    if (!result.ok) return
    if (own !== revision) return refreshNoticeUnreadCounts()
    syncNoticeUnreadToStore(extractUnreadCountsPayload(result.data ?? result.body))
  }

  function raise(counter: 'chat' | 'order_unread' | 'sys_unread'): void {
    revision += 1
    syncNoticeUnreadToStore({ [counter]: useStatisticsStore().notice[counter] + 1 })
  }

  function countMessage(frame: ChatSocketFrame): void {
    const id = messageIdOf(frame)
    if (bulk && id) bulk.messageIds.add(id)
    else if (bulk) bulk.unknownMessages += 1
    if (!isRecord(frame.message)) return
    invalidate()
    raise('chat')
    reload = setTimeout(refreshChatUnreadCount, RELOAD_DELAY)
  }

  /** Hand the result to `finishReadAll`, however the request ends. */
  function beginReadAll(): ChatBulkRead {
    invalidate()
    bulk = { audience: audienceKey(), messageIds: new Set(), unknownMessages: 0 }
    return bulk
  }

  /** The counters as applied; undefined without a payload, and when the session has changed meanwhile. */
  function finishReadAll(begun: ChatBulkRead, payload?: ReadAllPayload): NoticeUnreadState | undefined {
    if (begun !== bulk) return undefined
    bulk = undefined
    if (begun.audience !== audienceKey()) return undefined
    invalidate()
    void refreshChatUnreadCount()
    if (!payload) return undefined
    const uncovered = [...begun.messageIds].filter((id) => id > payload.chatId).length + begun.unknownMessages
    const chat_unread = Math.max(wholeOf(payload.counters.chat_unread), uncovered)
    return syncNoticeUnreadToStore({ ...payload.counters, chat_unread })
  }

  function reset(): void {
    invalidate()
    bulk = undefined
  }

  return { refreshChatUnreadCount, refreshNoticeUnreadCounts, beginReadAll, finishReadAll, raise, countMessage, reset }
}
