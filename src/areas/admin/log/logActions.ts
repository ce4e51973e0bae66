import texts from '@/areas/admin/texts/log'
import { useText } from '@/i18n/useText'

const t = useText(texts)

type ActionType = 'mute' | 'pass' | 'delete' | 'appoint'

/** In the order of the filter. */
const LOG_ACTIONS: [code: string, label: Parameters<typeof t>[0], type: ActionType][] = [
  ['mute_user', 'logActionMuteUser', 'mute'],
  ['unmute_user', 'logActionUnmuteUser', 'mute'],
  ['block_user', 'logActionBlockUser', 'mute'],
  ['unblock_user', 'logActionUnblockUser', 'mute'],
  ['post_audit_toggle', 'logActionTogglePostAudit', 'pass'],
  ['ban_user', 'logActionBanUser', 'mute'],
  ['unban_user', 'logActionUnbanUser', 'mute'],
  ['assign_mod', 'logActionAssignModerator', 'appoint'],
  ['revoke_mod', 'logActionRevokeModerator', 'pass'],
  ['warn_user', 'logActionWarnUser', 'mute'],
  ['set_top', 'logActionPinPost', 'pass'],
  ['set_lock', 'logActionLockPost', 'delete'],
  ['set_featured', 'logActionSetFeatured', 'pass'],
  ['set_title', 'logActionEditTitle', 'pass'],
  ['move_post', 'logActionMovePost', 'pass'],
  ['limit_post', 'logActionLimitPost', 'mute'],
  ['delete_post', 'logActionDeletePost', 'delete'],
  ['delete_comment', 'logActionDeleteComment', 'delete'],
  ['audit_pass', 'logActionAuditPass', 'pass'],
  ['audit_reject', 'logActionAuditReject', 'delete'],
  ['document_approve', 'logActionDocumentApprove', 'pass'],
  ['document_reject', 'logActionDocumentReject', 'delete'],
  ['feedback_process', 'logActionFeedbackProcess', 'pass'],
  ['category_intro_update', 'logActionCategoryIntroUpdate', 'pass'],
  ['report_reject', 'logActionReportReject', 'delete'],
]

export const localizedActionOptions = () => [
  { id: '', name: t('logActionAllTypes') },
  ...LOG_ACTIONS.map(([id, label]) => ({ id, name: t(label) })),
]

/** `text` is the server's label, for a code that the app doesn't know. */
export function getAdminLogActionMeta(code: string, text: string): { label: string; type: ActionType } {
  const known = LOG_ACTIONS.find(([one]) => one === code)
  return known ? { label: t(known[1]), type: known[2] } : { label: text || code || t('operationLogs'), type: 'pass' }
}
