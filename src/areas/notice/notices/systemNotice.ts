// Order notices, system articles and announcements: as a row of their list, and in full.

import { firstText, type Id, idOf, listOf, numberOf, recordOf, textOf, timeOf } from '@/lib/fields'
import { wireOf } from '@/lib/wire'
import { isUnread } from './noticeItem'
import type { WireNotice } from './wire'

export interface OrderNoticeTarget {
  kind: 'order' | 'groupsorder' | 'refund'
  id: Id
}

export interface SystemNoticeRow {
  id: Id
  title: string
  desc: string
  /** Milliseconds */
  time: number
  unread: boolean
  image: string
  /** The sender's name. */
  come: string
  url: string
  target?: OrderNoticeTarget
}

function kindOf(modules: string): OrderNoticeTarget['kind'] {
  if (modules === 'groupsorder') return modules
  return ['refund', 'groupsrefund'].includes(modules) ? 'refund' : 'order'
}

export function readSystemNoticeRow(row: unknown): SystemNoticeRow {
  const record = wireOf<WireNotice>(row)
  const targetId = idOf(record.modules_id, record.modulesId)
  return {
    id: idOf(record.id),
    title: firstText(record.title, record.name, record.msg),
    desc: firstText(record.desc, record.content, record.description),
    time: timeOf(record.createtime, record.create_time),
    unread: isUnread(record.is_read),
    image: textOf(record.image),
    come: textOf(record.come),
    url: textOf(record.url),
    target: targetId ? { kind: kindOf(textOf(record.modules).toLowerCase()), id: targetId } : undefined,
  }
}

/** Whether the data of a target's check are an order or refund. */
export function isTargetRecord(kind: OrderNoticeTarget['kind'], data: unknown): boolean {
  const { id, refund_no, order_id, order_no, goods } = recordOf(data)
  return kind === 'refund' ? !!(id || refund_no || order_id) : !!(id || order_no || listOf(goods).length)
}

export interface NoticeDetail {
  title: string
  /** Plain text; an article may hold what an editor has written: `isHtml` tells. */
  content: string
  /** Milliseconds; 0 for none. */
  time: number
  image: string
}

/** Null when the data hold no notice. */
export function readNoticeDetail(data: unknown): NoticeDetail | null {
  const record = wireOf<WireNotice>(recordOf(data).data || data)
  if (!idOf(record.id)) return null
  return {
    title: firstText(record.title, record.name),
    content: firstText(record.content, record.description, record.desc),
    time: numberOf(record.createtime || record.create_time) * 1000,
    image: firstText(record.image, record.thumb, record.poster),
  }
}
