// What administrators and moderators have done. The newest comes first.
import { nowInSeconds } from '../../../src/lib/nowInSeconds'
import { sample, type World } from '../../world'
import type { SampleUser } from '../account/users'
import type { SamplePost } from '../forum/posts'
import { sampleLog } from './sampleLog'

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

export const adminLog = sample(sampleLog)

export function writeLog(world: World, operator: SampleUser, deed: Deed): void {
  const log = adminLog(world)
  log.unshift({ ...deed, id: log.length + 1, operatorId: operator.id, createtime: nowInSeconds() })
}

/** The fields of a deed that was done to a post. */
export const aboutPost = ({ id, userId, board, title, content }: SamplePost): Omit<Deed, 'action'> => ({
  userId,
  boardIds: [board.id],
  target: { type: 'post', id },
  detail: { title, content: content.slice(0, 140) },
})
