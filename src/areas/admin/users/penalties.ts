// What an administrator can do to a user, and undo: for each, its call, what is asked first, and its words.

import type { MANAGEMENT_REASON_TEMPLATES } from '@/areas/admin/reasonTemplates'
import decisions from '@/areas/admin/texts/decisions'
import texts from '@/areas/admin/texts/penalties'
import userTexts from '@/areas/admin/texts/users'
import { useText } from '@/i18n/useText'
import type { ManagementUserRow } from './managementUser'

const t = useText(texts)
const tDecisions = useText(decisions)
const tUser = useText(userTexts)

export interface Penalty {
  path: `/bbs/admin/${string}`
  /** Of its button and its sheet. */
  title: string
  /** Why it makes no sense for this user. */
  obstacle?: (user: ManagementUserRow) => string | false
  /** It holds in boards, which a field of the user names. A relief is offered for these alone. */
  boards?: { title: string; field: 'mutedIn' | 'blockedIn'; relieves?: boolean }
  /** Asks for a reason, which may stay empty without `missing`. */
  sheet?: {
    label: string
    template: keyof typeof MANAGEMENT_REASON_TEMPLATES
    missing?: string
    sentAs?: 'content'
    duration?: { label: string; missing: string }
    confirm: string
  }
  /** A question in place of the sheet. */
  question?: { title: string; text: string; confirm: string }
  success: string
  failure: string
  /** Site-wide, it starts its twin for boards anew. */
  unticks?: 'mute' | 'block' | 'unblock'
  /** What it makes of the user. */
  changes?: Partial<ManagementUserRow>
}

/** In the reader's language, so ask where it is drawn. */
export function penalties() {
  const muteSheet = {
    template: 'mute',
    duration: { label: tDecisions('muteDurationLabel'), missing: tDecisions('selectMuteDuration') },
    confirm: t('confirmMute'),
  } as const
  const blockSheet = {
    label: t('blockReasonLabel'),
    template: 'blacklist',
    missing: t('enterBlockReason'),
    confirm: t('confirmBlock'),
  } as const
  const reliefSheet = { label: t('relieveReasonLabel'), missing: t('enterRelieveReason'), confirm: t('confirmRelieve') }

  return {
    warn: {
      path: '/bbs/admin/warnUser',
      title: tUser('warn'),
      sheet: {
        label: tDecisions('warningContentLabel'),
        template: 'warn',
        missing: t('enterWarningContent'),
        sentAs: 'content',
        confirm: t('confirmWarning'),
      },
      success: t('warnSuccess'),
      failure: t('warnFailedRetry'),
    },
    ban: {
      path: '/bbs/admin/banUser',
      title: tUser('banAccount'),
      sheet: {
        label: t('banReasonLabel'),
        template: 'ban',
        missing: t('enterBanReason'),
        duration: { label: t('banDurationLabel'), missing: t('selectBanDuration') },
        confirm: t('confirmBan'),
      },
      success: t('banSuccess'),
      failure: t('banFailedRetry'),
      changes: { banned: true },
    },
    mute: {
      path: '/bbs/admin/categoryMuteUser',
      title: tUser('mute'),
      boards: { title: t('selectMuteBoard'), field: 'mutedIn' },
      sheet: { ...muteSheet, label: t('muteReasonLabel'), missing: t('enterMuteReason') },
      success: t('muteSuccess'),
      failure: t('muteFailedRetry'),
    },
    globalMute: {
      path: '/bbs/admin/globalMuteUser',
      unticks: 'mute',
      title: t('globalMuteUser'),
      obstacle: (user) => user.globalMuted && t('userAlreadyGlobalMuted'),
      sheet: { ...muteSheet, label: t('remarkLabel') },
      success: t('globalMuteSuccess'),
      failure: t('globalMuteFailedRetry'),
      changes: { globalMuted: true },
    },
    block: {
      path: '/bbs/admin/categoryBlockUser',
      title: t('boardBlock'),
      boards: { title: t('selectBlockBoard'), field: 'blockedIn' },
      sheet: blockSheet,
      success: t('blockSuccess'),
      failure: t('blockFailedRetry'),
    },
    globalBlock: {
      path: '/bbs/admin/globalBlockUser',
      unticks: 'block',
      title: t('globalBlockUser'),
      sheet: blockSheet,
      success: t('globalBlockSuccess'),
      failure: t('globalBlockFailedRetry'),
      changes: { globalBlocked: true },
    },
    unban: {
      path: '/bbs/admin/unbanUser',
      title: t('unbanAccount'),
      sheet: { ...reliefSheet, template: 'unban', confirm: t('confirmUnban') },
      success: t('unbanSuccess'),
      failure: t('unbanFailedRetry'),
      changes: { banned: false, statusText: '' },
    },
    unmute: {
      path: '/bbs/admin/categoryUnmuteUser',
      title: t('unmuteTitle'),
      boards: { title: t('selectUnmuteBoard'), field: 'mutedIn', relieves: true },
      sheet: { ...reliefSheet, template: 'unmute' },
      success: t('unmuteSuccess'),
      failure: t('unmuteFailedRetry'),
    },
    globalUnmute: {
      path: '/bbs/admin/globalUnmuteUser',
      title: t('globalUnmuteUser'),
      obstacle: (user) => !user.globalMuted && t('userNoGlobalMute'),
      question: { title: t('unmuteAllTitle'), text: t('unmuteAllContent'), confirm: t('confirmRelieve') },
      success: t('globalUnmuteSuccess'),
      failure: t('globalUnmuteFailedRetry'),
      changes: { globalMuted: false },
    },
    unblock: {
      path: '/bbs/admin/categoryUnblockUser',
      title: t('unblockTitle'),
      boards: { title: t('selectUnblockBoard'), field: 'blockedIn', relieves: true },
      sheet: { ...reliefSheet, template: 'unblacklist' },
      success: t('unblockSuccess'),
      failure: t('unblockFailedRetry'),
    },
    globalUnblock: {
      path: '/bbs/admin/globalUnblockUser',
      unticks: 'unblock',
      title: t('globalUnblockUser'),
      obstacle: (user) => !user.globalBlocked && t('userNoGlobalBlock'),
      sheet: { ...reliefSheet, template: 'unblacklist' },
      success: t('globalUnblockSuccess'),
      failure: t('globalUnblockFailedRetry'),
      changes: { globalBlocked: false },
    },
  } satisfies Record<string, Penalty>
}

export type PenaltyName = keyof ReturnType<typeof penalties>
