// The five lists of the notice centre, and what keeps them current: live frames, polling, a return, a read-all.

import { watch } from 'vue'
import { toast } from '@/app/toast'
import { fetchConversations } from '@/areas/notice/chat/api'
import { conversationKey, mergeRealtimeChatConversation } from '@/areas/notice/chat/conversation'
import { fetchForumNotices, readAll } from '@/areas/notice/notices/api'
import { applyNoticeReadThrough } from '@/areas/notice/notices/noticeItem'
import { kindsInTab, type NoticeTab } from '@/areas/notice/notices/noticeKinds'
import texts from '@/areas/notice/texts/centre'
import chatTexts from '@/areas/notice/texts/chat'
import { useAction } from '@/composables/useAction'
import { useListTabs } from '@/composables/useListTabs'
import { type PagedRows, usePagedList } from '@/composables/usePagedList'
import { usePageTimer } from '@/composables/usePageTimer'
import { useText } from '@/i18n/useText'
import { nowInSeconds } from '@/lib/nowInSeconds'
import { onAppEvent } from '@/platform/events'
import { onPageLoad, onPageShow, usePage } from '@/platform/pages'
import { useChatStore } from '@/stores/chat'
import { isIncoming } from '@/stores/notices/chatFrame'
import { syncChatUnreadToStore } from '@/stores/notices/unreadCounters'
import type { ReadAllPayload } from '@/stores/notices/unreadState'
import { useUserStore } from '@/stores/user'

const POLL_EVERY = 5000
const RELOAD_DELAY = 350

/** A response on its way is older than the change, and is dropped. */
function replaceRows<Row>(list: PagedRows<Row>, rows: Row[]): void {
  list.restore({ rows, next: list.next, more: list.state !== 'complete' })
}

export function useNoticeCentre() {
  const t = useText(texts)
  const tChat = useText(chatTexts)
  const page = usePage()
  const chat = useChatStore()
  const readingAll = useAction()
  const liveReload = usePageTimer()

  const forumList = (tab: NoticeTab) => usePagedList((number) => fetchForumNotices(kindsInTab(tab), number))
  const messages = usePagedList(fetchConversations, conversationKey)
  const noticeLists = {
    activities: forumList('activities'),
    mentions: forumList('mentions'),
    likes: forumList('likes'),
    reports: forumList('reports'),
  } satisfies Record<NoticeTab, unknown>
  const tabs = useListTabs({ messages, ...noticeLists })

  const restart = () => Promise.all([chat.refreshNoticeUnreadCounts(), tabs.restart()])

  function reload(list: Pick<PagedRows<unknown>, 'revalidate'>): void {
    if (readingAll.busy()) return
    void chat.refreshNoticeUnreadCounts()
    void list.revalidate()
  }

  function pollMessages(): void {
    if (readingAll.busy()) return
    void chat.refreshNoticeUnreadCounts()
    void messages.poll()
  }

  function applyReadAll({ chatId, noticeId }: ReadAllPayload): void {
    replaceRows(
      messages,
      applyNoticeReadThrough(messages.rows, chatId, (row) => row.latestMessageId, { badge: 0 }),
    )
    for (const list of Object.values(noticeLists))
      replaceRows(
        list,
        applyNoticeReadThrough(list.rows, noticeId, (row) => row.id, { badge: 0, unread: false }),
      )
    for (const list of Object.values(tabs.lists)) if (list !== tabs.list) list.clear()
  }

  async function markAllAsRead(): Promise<void> {
    if (readingAll.busy()) return
    await readingAll.run({
      async call() {
        const bulk = chat.beginReadAll()
        const result = await readAll()
        chat.finishReadAll(bulk, result.ok ? result.data : undefined)
        return result
      },
      success: t('allMarkedAsRead'),
      done: applyReadAll,
      failed: ({ told }) => told || toast(t('markAllReadFailed'), { icon: 'error' }),
    })
    // After a failure too: the reloads that it has held up are due.
    if (page.isOpen()) reload(tabs.list)
  }

  onAppEvent('onMessage', (frame) => {
    if (!isIncoming(frame, String(useUserStore().id))) return
    replaceRows(messages, mergeRealtimeChatConversation(messages.rows, frame, { text: tChat, now: nowInSeconds() }))
    liveReload.after(RELOAD_DELAY, pollMessages)
  })
  // Under an open chat the badges are stale: that page reads messages, and keeps the counter itself.
  watch(
    () => messages.rows,
    (rows) => {
      if (messages.next > 1 && page.isVisible()) syncChatUnreadToStore(rows.reduce((sum, row) => sum + row.badge, 0))
    },
  )
  // What came while the connection was lost brings no frame.
  watch(
    () => chat.socketConnected,
    (connected) => connected && page.isVisible() && !readingAll.busy() && void messages.revalidate(),
  )
  usePageTimer().every(POLL_EVERY, () => chat.socketConnected || pollMessages())
  onPageLoad(restart)
  onPageShow((first) => {
    if (!first) reload(tabs.list)
  })

  return { tabs, messages, noticeLists, restart, reload, markAllAsRead, markingAll: () => readingAll.busy() }
}
