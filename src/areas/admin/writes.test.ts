/*
 * Pins down the request that each admin write sends: its method and path, and the exact body. Each
 * row of the table holds a function that submits, the expected request line and the expected
 * fields. The functions take ids as strings, while the bodies carry them as numbers, in a list
 * where the field is a plural. Writes named Own go to the moderator paths, their counterparts to
 * the admin ones.
 */
import { testWrites } from '../../../tests/writes'
import { submitAuditPost, submitOwnAuditPost } from './audit/api'
import { submitDocumentReview } from './documents/api'
import { submitFeedbackProcess } from './feedback/api'
import { submitHandleReport, submitOwnHandleReport } from './reports/api'
import type { ReportRecord } from './reports/report'
import { liftRestriction } from './restrictions/api'
import type { RestrictionRow } from './restrictions/restriction'
import { submitModerator, submitPenalty } from './users/api'
import { penalties } from './users/penalties'

/**
 * The cast lets the record hold its id alone, which is what ends up as report_id: 8.
 */
const report = { id: '8' } as ReportRecord
/**
 * The kind picks the path: 'mute' is lifted through unmuteUser. The user and board each become a
 * list of one, [9] and [2], and the reason goes out empty.
 */
const restriction = { kind: 'mute', userId: '9', boardId: '2' } as RestrictionRow
/**
 * One input serves all penalties, so the table also shows what each leaves out: a warning sends no
 * duration in spite of the 7 days, and globalUnmute sends no reason either. The bodies carry
 * 'Spam' without the spaces of typed.
 */
const given = { reason: 'Spam', typed: ' Spam ', days: 7 }
/**
 * Board 2 is handed to each penalty, yet only the category ones may send category_ids; a global
 * one that did would fail its row. The table wraps these calls in functions, so nothing is
 * submitted while it is being built.
 */
const punish = (name: keyof ReturnType<typeof penalties>) => submitPenalty(penalties()[name], '9', ['2'], given)

// biome-ignore format: a table
testWrites([
  [() => submitAuditPost('7', 'approve'), 'POST /bbs/admin/auditPost', { post_ids: [7], state: 1 }],
  [() => submitOwnAuditPost('7', 'reject', 'Spam'), 'POST /bbs/moderator/auditPost', { post_ids: [7], state: 2, reason: 'Spam' }],
  [() => submitDocumentReview('5', 'reject', 'Blurred'), 'POST /bbs/admin/reviewDocument', { document_id: 5, action: 'reject', reason: 'Blurred' }],
  [() => submitFeedbackProcess('4', { receipt: 'Thanks', reward: 10 }), 'POST /bbs/admin/processFeedback', { feedback_id: 4, receipt: 'Thanks', reward_score: 10 }],
  [() => submitHandleReport({ report, action: 'mute' }, given), 'POST /bbs/admin/handleReport', { report_id: 8, action: 'mute', remark: 'Spam', duration: 7 }],
  [() => submitOwnHandleReport({ report, action: 'warn' }, { reason: 'Spam' }), 'POST /bbs/moderator/handleReport', { report_id: 8, action: 'warn', remark: 'Spam', warn_content: 'Spam' }],
  [() => liftRestriction(restriction), 'POST /bbs/moderator/unmuteUser', { user_ids: [9], category_ids: [2], reason: '' }],
  [() => submitModerator(true, '9', ['2']), 'POST /bbs/admin/assignModerator', { user_id: 9, category_ids: [2] }],
  [() => submitModerator(false, '9', ['2']), 'POST /bbs/admin/revokeModerator', { user_id: 9, category_ids: [2] }],
  [() => punish('warn'), 'POST /bbs/admin/warnUser', { user_ids: [9], content: 'Spam' }],
  [() => punish('ban'), 'POST /bbs/admin/banUser', { user_ids: [9], duration: 7, reason: 'Spam' }],
  [() => punish('unban'), 'POST /bbs/admin/unbanUser', { user_ids: [9], reason: 'Spam' }],
  [() => punish('mute'), 'POST /bbs/admin/categoryMuteUser', { user_ids: [9], category_ids: [2], duration: 7, reason: 'Spam' }],
  [() => punish('globalMute'), 'POST /bbs/admin/globalMuteUser', { user_ids: [9], duration: 7, reason: 'Spam' }],
  [() => punish('block'), 'POST /bbs/admin/categoryBlockUser', { user_ids: [9], category_ids: [2], reason: 'Spam' }],
  [() => punish('globalBlock'), 'POST /bbs/admin/globalBlockUser', { user_ids: [9], reason: 'Spam' }],
  [() => punish('unmute'), 'POST /bbs/admin/categoryUnmuteUser', { user_ids: [9], category_ids: [2], reason: 'Spam' }],
  [() => punish('globalUnmute'), 'POST /bbs/admin/globalUnmuteUser', { user_ids: [9] }],
  [() => punish('unblock'), 'POST /bbs/admin/categoryUnblockUser', { user_ids: [9], category_ids: [2], reason: 'Spam' }],
  [() => punish('globalUnblock'), 'POST /bbs/admin/globalUnblockUser', { user_ids: [9], reason: 'Spam' }],
])
