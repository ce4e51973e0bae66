// One open conversation: its peer, its history, and the new messages that polling and the live frames bring.

import { computed, shallowRef, watch } from 'vue'
import { failureOf } from '@/app/http/results'
import { fetchChatHistory, fetchChatPeer, fetchChatRead, fetchNewMessages } from '@/areas/notice/chat/api'
import { type ChatMessageRow, normalizeMessageList } from '@/areas/notice/chat/chatMessage'
import { mergeMessages, updateLastSyncedFromMessages } from '@/areas/notice/chat/messageList'
import { useAction } from '@/composables/useAction'
import { usePagedList } from '@/composables/usePagedList'
import { usePageTimer } from '@/composables/usePageTimer'
import { useRecord } from '@/composables/useRecord'
import { idOf } from '@/lib/fields'
import { SERVICE_DESK_ID } from '@/links/notice'
import { onAppEvent } from '@/platform/events'
import { onPageLoad, onPageShow, usePage } from '@/platform/pages'
import { useChatStore } from '@/stores/chat'
import { type ChatSocketFrame, senderOf } from '@/stores/notices/chatFrame'
import { useUserStore } from '@/stores/user'

const POLL_EVERY = 4000
/** Live messages join the list together: so many at a time, that a flood of them never stops the page. */
const JOIN_AT_MOST = 30
const JOIN_EVERY = 50

export type ChatSession = ReturnType<typeof useChatSession>

/** `onNewMessage` runs when a message has joined the end of the list. */
export function useChatSession(onNewMessage: () => void) {
  const page = usePage()
  const id = idOf(page.query.id)
  const userId = String(useUserStore().id)
  const isSpecialNoShopChat = id === SERVICE_DESK_ID
  const peer = useRecord(() => fetchChatPeer(id, page.query), { immediate: false, quiet: true })
  // Where the address names a shop alone, messages go to its owner.
  const toId = computed(() => peer.data?.ownerId || id)
  const parties = () => ({ toId: toId.value, userId })
  /** Until its owner is known, the shop's number would lead to some unrelated user. */
  const lacksOwner = () => page.query.peer === 'shop' && !peer.data

  const rows = shallowRef<readonly ChatMessageRow[]>([])
  const history = usePagedList(async (number) =>
    lacksOwner()
      ? failureOf(peer.refused ? 'refused' : 'unreachable', peer.problem)
      : fetchChatHistory(parties(), number),
  )
  const loaded = computed(() => history.next > 1)
  const syncing = useAction()
  const timer = usePageTimer()
  const joining = usePageTimer()
  const joiners: ChatMessageRow[] = []
  let lookup: Promise<void> | undefined
  // Raised by history and sync alone: after a send or a frame, a message just before it may still be missing.
  let marks = { id: 0, time: 0 }
  /** What the peer has written: unread until the user has it in sight. */
  let unread = false
  let marking = false

  function merge(arrived: readonly ChatMessageRow[], answers?: string): ChatMessageRow[] {
    const merged = mergeMessages(rows.value, arrived, answers)
    rows.value = merged.rows
    return merged.added
  }

  /** One call at a time; those that arrive meanwhile share the next one. */
  async function markRead(): Promise<void> {
    if (!unread || marking || !page.isVisible()) return
    unread = false
    marking = true
    if ((await fetchChatRead(toId.value)).ok) await useChatStore().refreshNoticeUnreadCounts()
    marking = false
    void markRead()
  }

  function appendIncomingMessages(arrived: readonly ChatMessageRow[]): void {
    const added = merge(arrived)
    if (added.length) onNewMessage()
    unread ||= added.some((row) => !row.isRight)
    void markRead()
  }

  /** Also the retry after a failed first page. */
  async function initChatSession(): Promise<void> {
    if (!id || peer.state === 'loading' || history.state === 'loading') return
    if (!isSpecialNoShopChat && !peer.data) {
      lookup = peer.load()
      await lookup
    }
    if (!page.isOpen()) return
    await history.restart()
    unread = loaded.value
    void markRead()
  }

  function syncNewMessages(): void {
    // Without the marks of the first page, a sync would begin with the oldest message.
    if (!loaded.value) return void initChatSession()
    void syncing.run({
      call: () => fetchNewMessages(parties(), marks),
      done(arrived) {
        marks = updateLastSyncedFromMessages(marks, arrived)
        appendIncomingMessages(arrived)
      },
      unbidden: true,
    })
  }

  function handleRealtimeChatMessage(frame: ChatSocketFrame): void {
    const [from, to] = [senderOf(frame), idOf(frame.to_id)]
    const between = (from === toId.value && to === userId) || (from === userId && to === toId.value)
    if (!isSpecialNoShopChat && !between) return
    joiners.push(...normalizeMessageList([frame], userId))
    if (joiners.length === 1) joining.after(JOIN_EVERY, joinMessages)
  }

  function joinMessages(): void {
    appendIncomingMessages(joiners.splice(0, JOIN_AT_MOST))
    if (joiners.length) joining.after(JOIN_EVERY, joinMessages)
  }

  watch(
    () => history.rows,
    (all, before) => {
      const arrived = all.slice(before.length).reverse()
      // The first page alone: new messages shift the further ones, which may then lie beyond a gap.
      if (!before.length) marks = updateLastSyncedFromMessages(marks, arrived)
      merge(arrived)
      // What was written before the first page was there follows it.
      if (!before.length)
        rows.value = rows.value.map((row) =>
          row.sendStatus ? { ...row, writtenAfter: row.writtenAfter ?? marks.id } : row,
        )
    },
    { flush: 'sync' },
  )

  if (id) {
    onPageLoad(initChatSession)
    onAppEvent(isSpecialNoShopChat ? 'onService' : 'onMessage', handleRealtimeChatMessage)
    onPageShow((first) => {
      if (!first) syncNewMessages()
      void markRead()
      timer.every(POLL_EVERY, syncNewMessages)
    })
  }

  return {
    isSpecialNoShopChat,
    peer,
    toId,
    rows,
    history,
    loaded,
    initChatSession,
    merge,
    /** Waits for the shop lookup. After a failure, or where the page has closed meanwhile, it is asked for again. */
    async whenPeerKnown() {
      await lookup
      if (peer.data || isSpecialNoShopChat || (page.isOpen() && !lacksOwner())) return parties()
      const found = await fetchChatPeer(id, page.query)
      return found.ok ? { userId, toId: found.data.ownerId || id } : undefined
    },
  }
}
