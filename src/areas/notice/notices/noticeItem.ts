// A row of the notice centre's forum tabs.

import { resolvePushRoute } from '@/areas/notice/push/pushRoute'
import { firstText, flagOf, type Id, idOf, isRecord, recordOf, textOf, timeOf, wholeOf } from '@/lib/fields'
import { wireOf } from '@/lib/wire'
import { noticeDetailLink } from '@/links/notice'
import { type NoticeSender, noticeKindOf } from './noticeKinds'
import type { WireNotice } from './wire'

export interface NoticeItem {
  id: Id
  /** Who it is from; the app has names of its own for the platform and for activities. */
  source: NoticeSender
  fromUserId: Id
  name: string
  avatar: string
  content: string
  /** Milliseconds */
  time: number
  badge: number
  unread: boolean
  /** The address that a tap opens; empty for none. */
  target: string
}

export const isUnread = (isRead: unknown) => isRead === 0 || isRead === '0'

export function readNoticeItem(row: unknown): NoticeItem {
  const record = wireOf<WireNotice>(row)
  const id = idOf(record.id)
  const modules = textOf(record.modules)
  const sender = recordOf([record.from_user, record.user, record.user_id].find(isRecord))
  const kind = noticeKindOf(modules)
  const source = flagOf(record.is_platform_notice) ? 'platform' : (kind?.sender ?? 'user')
  const isPlatform = source === 'platform'
  // Without the row's own id, which the route table would take for that of a post or order.
  const route = resolvePushRoute({
    url: record.url,
    modules,
    modules_id: record.modules_id,
    post_id: idOf(record.post_id, record.postId, record.bbs_post_id),
    comment_id: idOf(record.comment_id, record.commentId, record.reply_id),
  })
  return {
    id,
    source,
    fromUserId: isPlatform ? '' : idOf(recordOf(record.from_user).id, record.from_user_id),
    name: {
      platform: '',
      activity: textOf(record.come),
      user: firstText(sender.nickname, sender.name, record.name),
    }[source],
    avatar: isPlatform ? '' : firstText(sender.avatar, record.avatar),
    content: firstText(record.content, record.title, record.msg),
    time: timeOf(record.createtime, record.create_time),
    badge: wholeOf(record.count),
    unread: isUnread(record.is_read),
    target: route?.url ?? ((kind?.target === 'notice' || !modules) && id ? noticeDetailLink(id, 'notice') : ''),
  }
}

/** Rows that a read-all has covered get the marks; `keyOf` gives the id that counts. */
export function applyNoticeReadThrough<Row>(
  rows: readonly Row[],
  throughId: number,
  keyOf: (row: Row) => unknown,
  marks: Partial<Row>,
): Row[] {
  const covered = (key: number) => Number.isSafeInteger(key) && key > 0 && key <= throughId
  return rows.map((row) => (covered(Number(keyOf(row))) ? { ...row, ...marks } : row))
}
