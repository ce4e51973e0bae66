import { formatDateTimeText } from '@/areas/admin/dateTimeText'
import { readManagementImages } from '@/areas/admin/pictures'
import { firstOf, firstText, type Id, idOf, numberOf, recordOf } from '@/lib/fields'
import { type Unread, wireOf } from '@/lib/wire'
import type { WireReport, WireReportTarget } from './wire'

export const REPORT_STATUS = { pending: 0, processed: 1, rejected: 2 } as const
export type ReportStatus = keyof typeof REPORT_STATUS

export interface ReportRecord {
  id: Id
  /** "post", "comment", "user", or what else the server names. */
  targetType: string
  targetId: Id
  /** The reported post, or the post of a reported comment. */
  postId: Id
  commentId: Id
  status: ReportStatus
  /** The server's own word for the status. */
  statusText: string
  time: string
  reporter: string
  reasonCode: number
  reasonKey: string
  /** The reporter's own words. */
  reasonText: string
  description: string
  images: string[]
  quoteTitle: string
  quoteContent: string
  targetImages: string[]
  /** The name of an action, or the server's text. */
  result: string
  operator: string
  opTime: string
}

function getReportStatus(row: Unread<WireReport>): ReportStatus {
  const { status_type, status, state_text, result_status, handle_status, process_status, action } = row
  const text = firstText(status_type, status, state_text, result_status, handle_status, process_status, action)
  const number = Number(row.state ?? status)
  if (/pending|wait|未対応/i.test(text) || number === REPORT_STATUS.pending) return 'pending'
  return /reject|dismiss|却下/i.test(text) || number === REPORT_STATUS.rejected ? 'rejected' : 'processed'
}

/** What both desks read alike. The other names mean different things in their lists. A target may lack its type. */
export function readReport(row: Unread<WireReport>, untyped = '') {
  const target = wireOf<WireReportTarget>(row.target)
  const operator = recordOf(row.operator)
  const targetType = firstText(target.type, row.target_type, row.targetType, row.object_type).toLowerCase() || untyped
  const targetId = idOf(target.id, row.target_id, row.targetId, row.object_id, targetType === 'post' && row.post_id)
  const time = firstOf(row.createtime_text, row.create_time_text, row.create_time, row.time, row.created_at)
  const opTime = firstOf(row.handle_time_text, row.process_time_text, row.update_time_text, row.updatetime_text)
  return {
    id: idOf(row.id, row.report_id),
    targetType,
    targetId,
    postId: targetType === 'post' ? targetId : idOf(target.post_id, row.target_post_id, row.post_id, row.postId),
    commentId: targetType === 'comment' ? targetId : '',
    status: getReportStatus(row),
    statusText: firstText(row.status_text, row.result_text, row.action_text, row.handle_text),
    time: formatDateTimeText(time ?? row.createtime),
    reasonCode: numberOf(row.reason_code),
    reasonKey: firstText(row.reason, row.reason_key, row.type) || 'other',
    images: readManagementImages(row.images ?? row.image ?? row.proofs),
    targetImages: readManagementImages(target.images ?? row.target_images ?? row.comment_images),
    operator: firstText(
      row.handler_name,
      row.handler,
      operator.nickname,
      operator.name,
      row.operator_name,
      row.admin_name,
    ),
    opTime: formatDateTimeText(opTime ?? row.updatetime),
  }
}
