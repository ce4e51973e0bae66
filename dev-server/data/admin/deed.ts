// What the log keeps of each thing that an administrator or moderator has done.

export type LogAction =
  | `${'mute' | 'unmute' | 'block' | 'unblock' | 'ban' | 'unban' | 'warn'}_user`
  | `${'assign' | 'revoke'}_mod`
  | `set_${'top' | 'lock' | 'featured' | 'title'}`
  | `${'move' | 'limit' | 'delete'}_post`
  | `audit_${'pass' | 'reject'}`
  | `document_${'approve' | 'reject'}`
  | ('delete_comment' | 'post_audit_toggle' | 'feedback_process' | 'category_intro_update' | 'report_reject')

export interface Deed {
  action: LogAction
  /** Whom it concerns: the author, sender or penalised user. */
  userId?: number
  /** None for what holds everywhere. */
  boardIds?: number[]
  target?: { type: 'user' | 'post' | 'comment' | 'category' | 'user_document' | 'feedback'; id: number }
  reason?: string
  /** Named as they leave the server. */
  detail?: { title?: string; content?: string; post_audit?: number; duration_days?: number }
}

export interface LogEntry extends Deed {
  id: number
  operatorId: number
  /** Seconds */
  createtime: number
}
