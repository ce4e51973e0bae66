import { rowsOf } from '@/app/http/withPage'
import { formatDateTimeText } from '@/areas/admin/dateTimeText'
import {
  type Fields,
  firstGiven,
  firstOf,
  firstText,
  flagOf,
  type Id,
  idOf,
  innerData,
  isRecord,
  numberOf,
  recordOf,
  textOf,
} from '@/lib/fields'
import { nowInSeconds } from '@/lib/nowInSeconds'
import { USER_GROUP_ID } from '@/stores/userGroups'
import { readPunishLogs, type UserHistoryRecord } from './history'
import { type NamedBoard, readNamedBoards } from './userBoards'

export interface ManagementUserRow {
  id: Id
  name: string
  avatar: string
  registerTime: string
  lastActive: string
  banned: boolean
  /** The server's word for the state of somebody who is not banned. */
  statusText: string
  levelText: string
  currentExp: number
  nextLevelRequiredExp: number
  progressPercent: number
  moderatorBoards: NamedBoard[]
  /** The boards of each field that may hold them, in the order in which they count. */
  mutedIn: NamedBoard[][]
  blockedIn: NamedBoard[][]
  globalMuted: boolean
  globalBlocked: boolean
  history: UserHistoryRecord[]
}

const MUTE_FIELDS = [
  ...['mute', 'mute_info', 'mute_detail', 'mute_status', 'muted', 'muted_info', 'muted_status'],
  ...['category_mute', 'category_mutes', 'mute_categories', 'muted_categories'],
]
const BLOCK_FIELDS = [
  ...['block', 'block_info', 'block_detail', 'block_status', 'blocked', 'blocked_info', 'blocked_status'],
  ...['blacklist', 'blacklist_info', 'blacklist_detail', 'blacklist_status'],
  ...['category_block', 'category_blocks', 'block_categories', 'blocked_categories', 'blacklist_categories'],
]

function isRawUserBanned(row: Fields): boolean {
  const ban = recordOf(row.ban)
  return (
    flagOf(ban.is_banned) ||
    ['banned', 'hidden', 'disabled', 'blocked'].includes(firstText(ban.status, row.status).toLowerCase()) ||
    numberOf(firstOf(ban.ban_until, row.ban_until)) > nowInSeconds()
  )
}

function readLevel(row: Fields) {
  const medal = recordOf(row.medal_level)
  const medalText = textOf(medal.title) && `Lv${textOf(medal.level) || 1} ${textOf(medal.title)}`
  const currentExp = numberOf(firstGiven(row.exp, row.current_exp, row.user_exp, medal.required_exp))
  const next = firstGiven(recordOf(medal.next_level).required_exp, row.next_level_required_exp, row.required_exp)
  const nextLevelRequiredExp = numberOf(next) || currentExp
  const whole = nextLevelRequiredExp > 0 ? nextLevelRequiredExp : currentExp
  return {
    levelText: firstText(row.level_text, row.member_level_text, row.level_name, medalText),
    currentExp,
    nextLevelRequiredExp,
    progressPercent: whole > 0 ? Math.min(100, Math.max(0, Math.round((100 * currentExp) / whole))) : 0,
  }
}

function readRestrictions(row: Fields) {
  const { mute, block } = recordOf(row.restrict)
  return {
    mutedIn: [mute, ...MUTE_FIELDS.map((name) => row[name])].map(readNamedBoards),
    blockedIn: [block, ...BLOCK_FIELDS.map((name) => row[name])].map(readNamedBoards),
    globalMuted: flagOf(mute, recordOf(mute).global),
    globalBlocked: !!recordOf(firstOf(block, row.block, row.blacklist)).global,
  }
}

function readManagementUser(row: Fields): ManagementUserRow {
  const timeIn = (...names: string[]) => formatDateTimeText(firstOf(...names.map((name) => row[name])))
  const moderates = numberOf(row.group_id) === USER_GROUP_ID.MODERATOR
  return {
    id: idOf(row.id, row.user_id, row.uid),
    name: firstText(row.nickname, row.name, row.username, row.mobile),
    avatar: firstText(row.avatar, recordOf(row.user).avatar),
    registerTime: timeIn('createtime_text', 'register_time_text', 'create_time_text', 'register_time', 'createtime'),
    lastActive: timeIn(
      'last_active_time_text',
      'last_active_text',
      'last_login_text',
      'last_active_time',
      'last_login_time',
    ),
    banned: isRawUserBanned(row),
    statusText: firstText(row.status_text, row.state_text),
    ...readLevel(row),
    moderatorBoards: moderates ? readNamedBoards(row.moderator_categories) : [],
    ...readRestrictions(row),
    history: readPunishLogs(row.punish_logs),
  }
}

/** The matches of a search: a list, one user alone, or a list inside a record. */
export function readSearchedUsers(data: unknown): ManagementUserRow[] {
  const found = innerData(data)
  const { id, user_id, uid } = recordOf(found)
  return (idOf(id, user_id, uid) ? [found] : rowsOf(found)).filter(isRecord).map(readManagementUser)
}
