// A user's penalties and appointments.

import { formatDateTimeText } from '@/areas/admin/dateTimeText'
import texts from '@/areas/admin/texts/users'
import { useText } from '@/i18n/useText'
import { firstOf, firstText, listOf, numberOf, recordOf, textOf } from '@/lib/fields'

const t = useText(texts)

export type HistoryType = 'mute' | 'ban' | 'warn' | 'blacklist' | 'appoint'

export interface UserHistoryRecord {
  type: HistoryType
  title: string
  time: string
  desc: string
}

interface Meta {
  type: HistoryType
  title: string
}

function getHistoryTypeMeta(code: string, actionText: string): Meta {
  if (code === 'block_user') return { type: 'blacklist', title: t('allBoardBlock') }
  if (code === 'mute_user') return { type: 'mute', title: t('mute') }
  if (code === 'ban_user') return { type: 'ban', title: t('banAccount') }
  if (code === 'warn_user') return { type: 'warn', title: t('warn') }
  // The text of a revocation names the moderator too.
  const revokes = code.startsWith('revoke') || actionText.includes('解除')
  if (/^(set|appoint|assign)_mod(erator)?$/.test(code) || (actionText.includes('モデレーター') && !revokes))
    return { type: 'appoint', title: t('appointModerator') }
  return { type: 'warn', title: t('historyTitle') }
}

function buildHistoryDesc(entry: Record<string, unknown>, { type, title }: Meta): string {
  const detail = recordOf(entry.detail)
  const reason = textOf(entry.reason)
  const days = numberOf(detail.duration_days)
  const boardName = firstText(entry.category_name, entry.board_name, entry.board, entry.category, entry.category_title)

  if (type === 'appoint' && boardName) return t('historyAppointDesc', { boardName })
  if (type === 'warn') return firstText(detail.content, reason, detail.title) || '--'
  if (type === 'ban' && days > 0) {
    const duration = t('historyBanDuration', { days })
    return reason ? t('historyBanWithReason', { duration, reason }) : duration
  }
  const { content, desc, remark, message, msg } = entry
  const general = firstText(reason, detail.content, detail.title, content, desc, remark, message, msg)
  return general || (boardName && type === 'mute' ? t('historyBoardDesc', { title, boardName }) : '--')
}

export const readPunishLogs = (list: unknown): UserHistoryRecord[] =>
  listOf(list)
    .map(recordOf)
    .map((entry) => {
      const { action, type, action_type, punish_type, log_type, name } = entry
      const actionText = textOf(entry.action_text)
      const code = firstText(action, type, action_type, punish_type, log_type, name).toLowerCase()
      const meta = getHistoryTypeMeta(code, actionText)
      const { time, date, createtime_text, create_time_text, created_at_text, created_at, createtime } = entry
      const when = firstOf(time, date, createtime_text, create_time_text, created_at_text, created_at, createtime)
      return {
        type: meta.type,
        title: actionText || meta.title,
        time: formatDateTimeText(when),
        desc: buildHistoryDesc(entry, meta),
      }
    })
