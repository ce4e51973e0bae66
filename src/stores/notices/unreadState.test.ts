import { expect, it } from 'vitest'
import { useStatisticsStore } from '@/stores/statistics'
import { clearNoticeUnreadInStore, syncChatUnreadToStore, syncNoticeUnreadToStore } from './unreadCounters'
import {
  extractChatListPayload,
  extractReadAllPayload,
  extractUnreadCountsPayload,
  getNoticeBadgeText,
  normalizeNoticeUnreadState,
} from './unreadState'

it.each([
  [{ order: 4, notice: 2 }, {}, { order_unread: 4, sys_unread: 2, order: 4, notice: 2, chat: 0, total_unread: 6 }],
  [{ activity_unread: null, total_unread: 9 }, { activity_unread: 5 }, { activity_unread: 0, total_unread: 0 }],
  [{}, { chat_unread: 7, order: 3, order_unread: 0 }, { chat: 0, order_unread: 3 }],
  [{ chat_unread: '2', chat: 9, sys_unread: 2.9, order_unread: -4 }, {}, { chat: 2, sys_unread: 2, order_unread: 0 }],
])('normalizes %j against %j', (source, fallback, counters) => {
  expect(normalizeNoticeUnreadState(source, fallback)).toMatchObject(counters)
})

it.each([
  [{}, undefined, ''],
  [{ chat: 99 }, undefined, '99'],
  [{ chat: 99, sys_unread: 1 }, undefined, '99+'],
  [{ chat: 12 }, 9, '9+'],
  [{ total_unread: 15 }, undefined, '15'],
  [{ order_unread: 20, total_unread: 5 }, undefined, '20'],
])('the badge of %j', (record, cap, text) => expect(getNoticeBadgeText(record, cap)).toBe(text))

it('changes only the counters that a response names', () => {
  syncNoticeUnreadToStore(extractUnreadCountsPayload({ data: { order_unread: 1, sys_unread: 2 } }))
  syncNoticeUnreadToStore(extractUnreadCountsPayload({ sys_unread: 9 }))
  syncChatUnreadToStore(extractChatListPayload({ data: { data: [{ count: '3' }, { count: -1 }, null, { count: 1 }] } }))
  expect(useStatisticsStore().notice).toMatchObject({ order: 1, notice: 2, chat: 4, total_unread: 7 })
  expect(Object.values(clearNoticeUnreadInStore())).toEqual(Array(10).fill(0))
})

it.each([
  [{}, true],
  [{ chat_unread: undefined }, false],
  [{ moderation_unread: -1 }, false],
  [{ sys_unread: 0.5 }, false],
  [{ read_through: { notice_id: 120, chat_id: 500 } }, false],
])('a read-all response with %j is accepted: %s', (change, accepted) => {
  const payload = extractReadAllPayload({
    order_unread: '0',
    activity_unread: 0,
    reply_at_unread: 0,
    like_follow_unread: 0,
    moderation_unread: 0,
    sys_unread: 0,
    chat_unread: 1,
    read_through: { notice_id: '120', chat_id: 500, system_article_id: 0 },
    ...change,
  })
  expect(payload && [payload.noticeId, payload.chatId]).toEqual(accepted ? [120, 500] : undefined)
})
