import { formatDateTimeText } from '@/areas/admin/dateTimeText'
import { readManagementImages } from '@/areas/admin/pictures'
import { firstOf, firstText, type Id, idOf, numberOf, recordOf } from '@/lib/fields'
import { type Unread, wireOf } from '@/lib/wire'
import type { WireReport, WireReportTarget } from './wire'

/** Where a report is read. */
export type Desk = 'centre' | 'workbench'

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

/** The two lists give `content`, `reason` and `action` different meanings. */
function wordsOf(row: Unread<WireReport>, desk: Desk) {
  const target = wireOf<WireReportTarget>(row.target)
  if (desk === 'workbench')
    return {
      reasonText: firstText(row.reason_text, row.reasonText, row.type_text),
      description: firstText(row.description, row.content, row.remark, row.note),
      quoteTitle: '',
      quoteContent: firstText(
        target.content,
        row.target_content,
        row.targetContent,
        row.post_title,
        row.comment_content,
      ),
      result: firstText(row.action, row.handle_action, row.handle_result_text, row.status_text),
    }
  const post = recordOf(row.post)
  const results = [row.handle_result_text, row.result_text, row.process_result, row.handle_result, row.action_text]
  return {
    reasonText: firstText(row.reason_text, row.reason, row.report_reason),
    description: firstText(target.content, row.content, row.description, row.desc, row.remark),
    quoteTitle: firstText(row.post_title, row.target_title, post.title, target.title),
    quoteContent: firstText(row.post_content, row.target_content, post.content, target.content, row.content),
    result: firstText(...results, row.action),
  }
}

export function readReport(item: unknown, desk: Desk): ReportRecord {
  const row = wireOf<WireReport>(item)
  const target = wireOf<WireReportTarget>(row.target)
  const operator = recordOf(row.operator)
  const inWorkbench = desk === 'workbench'
  const type = firstText(target.type, row.target_type, row.targetType, row.object_type).toLowerCase()
  const targetType = type || (inWorkbench ? 'post' : '')
  const targetId = idOf(target.id, row.target_id, row.targetId, row.object_id, targetType === 'post' && row.post_id)
  const targetImages = target.images ?? row.target_images ?? row.comment_images
  const time = firstOf(row.createtime_text, row.create_time_text, row.create_time, row.time, row.created_at)
  const opTime = firstOf(row.handle_time_text, row.process_time_text, row.update_time_text, row.updatetime_text)
  const people = [row.user, row.reporter].map((person) => recordOf(person).nickname)
  return {
    id: idOf(row.id, row.report_id),
    targetType,
    targetId,
    postId: targetType === 'post' ? targetId : idOf(target.post_id, row.target_post_id, row.post_id, row.postId),
    commentId: targetType === 'comment' ? targetId : '',
    status: getReportStatus(row),
    statusText: firstText(row.status_text, row.result_text, row.action_text, row.handle_text),
    time: formatDateTimeText(time ?? row.createtime),
    reporter: firstText(row.reporter_name, ...(inWorkbench ? people.reverse() : people), row.nickname, row.username),
    reasonCode: numberOf(row.reason_code),
    reasonKey: firstText(row.reason, row.reason_key, row.type) || 'other',
    images: readManagementImages(row.images ?? row.image ?? row.proofs),
    targetImages: inWorkbench || targetType === 'comment' ? readManagementImages(targetImages) : [],
    operator: firstText(
      row.handler_name,
      row.handler,
      operator.nickname,
      operator.name,
      row.operator_name,
      row.admin_name,
    ),
    opTime: formatDateTimeText(opTime ?? row.updatetime),
    ...wordsOf(row, desk),
  }
}
