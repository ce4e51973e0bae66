import { formatDateTimeText } from '@/areas/admin/dateTimeText'
import decisions from '@/areas/admin/texts/decisions'
import texts from '@/areas/admin/texts/log'
import { useText } from '@/i18n/useText'
import { type Fields, firstOf, firstText, type Id, idOf, listOf, numberOf, recordOf, textOf } from '@/lib/fields'
import { getAdminLogActionMeta } from './logActions'

const t = useText(texts)
const tDecisions = useText(decisions)

export interface AdminLogEntry {
  id: Id
  code: string
  actionText: string
  time: string
  operator: string
  reason: string
  user: string
  /** The server's name for the board comes first, then the centre's for one id or several, then what else there is. */
  board: { name: string; id: Id; ids: Id[]; otherNames: string[] }
  postAudit: boolean
  quoteTitle: string
  quoteContent: string
}

function resolveManagementLogUserName(row: Fields): string {
  const [target, detail] = [recordOf(row.target), recordOf(row.detail)]
  const type = firstText(target.type, row.target_type)
  const names = type === 'user' ? [target.name, target.summary, row.target_summary] : []
  const id = idOf(
    row.user_id,
    type === 'user' && firstOf(target.id, row.target_id),
    ['post', 'comment'].includes(type) && detail.author_id,
    ['user_document', 'feedback'].includes(type) && detail.user_id,
  )
  return firstText(row.user_name, target.nickname, ...names) || (numberOf(id) > 0 ? `UID${id}` : '')
}

export function readAdminLog(value: unknown): AdminLogEntry {
  const row = recordOf(value)
  const [target, detail] = [recordOf(row.target), recordOf(row.detail)]
  const categories = [...listOf(detail.categories), ...Object.values(recordOf(detail.categories))]
  const isWriting = target.type === 'post' || target.type === 'comment'
  return {
    id: idOf(row.id, row.log_id, row.record_id, row.admin_log_id),
    code: textOf(row.action).toLowerCase(),
    actionText: textOf(row.action_text),
    time: formatDateTimeText(
      firstOf(row.createtime_text, row.create_time_text, row.time, row.created_at, row.createtime),
    ),
    operator: firstText(row.operator_name, recordOf(row.who).name, recordOf(row.operator).name, row.admin_name, '--'),
    reason: firstText(row.reason, row.admin_remark, detail.reason),
    user: resolveManagementLogUserName(row),
    board: {
      name: firstText(row.category_name, detail.category_name),
      id: idOf(detail.category_id),
      ids: listOf(detail.category_ids).map((id) => idOf(id)),
      otherNames: (categories.length ? categories : [target.type === 'category' && target.summary]).map(textOf),
    },
    postAudit: numberOf(detail.post_audit) === 1,
    quoteTitle: firstText(
      detail.title,
      row.post_title,
      isWriting && `${textOf(target.type_text)} #${textOf(target.id)}`,
    ),
    quoteContent: firstText(detail.content, row.content, target.summary),
  }
}

function summaryOf({ code, user, postAudit }: AdminLogEntry, label: string, boardName: string): string {
  if (code === 'revoke_mod' && user && boardName) return t('revokeModeratorSummary', { userName: user, boardName })
  if (code === 'post_audit_toggle') {
    const status = t(postAudit ? 'auditStatusEnabled' : 'auditStatusDisabled')
    return boardName ? t('auditBoardSummary', { status, boardName }) : t('auditSummary', { status })
  }
  return ['audit_pass', 'audit_reject'].includes(code) && user ? label + t('colon') + user : ''
}

/** What depends on the language and on the centre's boards, which may arrive after the log. */
export function wordLogEntry(entry: AdminLogEntry, getBoardNameById: (id: Id) => string) {
  const { name, id, ids, otherNames } = entry.board
  const joined = (names: string[]) => names.filter(Boolean).join(tDecisions('nameSeparator'))
  const board = name || getBoardNameById(id) || joined(ids.map(getBoardNameById)) || joined(otherNames)
  const meta = getAdminLogActionMeta(entry.code, entry.actionText)
  return { ...meta, board, summary: summaryOf(entry, meta.label, board) }
}
