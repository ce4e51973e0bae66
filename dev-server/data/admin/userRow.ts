// A user as the management centre's search answers.

import { inLanguage, say, type Words } from '../../routes'
import type { World } from '../../world'
import { isLocked, type SampleUser } from '../account/users'
import { timeText } from '../common/times'
import { boards } from '../forum/boards'
import { posts } from '../forum/posts'
import { homepageRow, levelOf } from '../forum/rows'
import type { LogAction } from './deed'
import { adminLog } from './log'
import { restrictionsOf } from './restrictions'
import type { RestrictionKind } from './sampleRestrictions'

/** What belongs in a user's history. */
const HISTORY: Partial<Record<LogAction, Words>> = {
  warn_user: say('警告', 'Warning', '警告'),
  mute_user: say('ミュート', 'Mute', '禁言'),
  unmute_user: say('ミュート解除', 'Mute lifted', '解除禁言'),
  block_user: say('ブロック', 'Block', '拉黑'),
  unblock_user: say('ブロック解除', 'Block lifted', '解除拉黑'),
  ban_user: say('アカウント停止', 'Ban', '封禁账号'),
  unban_user: say('アカウント停止解除', 'Ban lifted', '解除封禁'),
  assign_mod: say('モデレーターに任命', 'Appointed moderator', '任命版主'),
  revoke_mod: say('モデレーターを解除', 'Removed as moderator', '撤销版主'),
}

/**
 * The result follows the order of boards, not that of the ids. Repeated ids give one entry, ids
 * that match no board give none, and a missing list gives an empty one.
 */
const categoriesOf = (ids: readonly number[] = []) =>
  boards.filter(({ id }) => ids.includes(id)).map(({ id, name }) => ({ category_id: id, category_name: name }))

export const boardNames = (ids?: readonly number[]) => categoriesOf(ids).map(({ category_name }) => category_name)

/**
 * Goes through the whole log and keeps what concerns this user and has words in HISTORY; flatMap
 * drops the empty arrays of the rest. The order of the log is kept.
 */
function punishLogs(world: World, user: SampleUser, lang: string) {
  return adminLog(world).flatMap(({ userId, action, boardIds, reason, detail, createtime }) => {
    const words = HISTORY[action]
    if (userId !== user.id || !words) return []
    const where = boardNames(boardIds).join('、')
    // Joins the deed and its boards, as in "Mute · " followed by the board names. Without boards
    // the deed stands alone. An appointment leaves them out of this text, though category_name
    // still carries them.
    const action_text = [inLanguage(words, lang), action !== 'assign_mod' && where].filter(Boolean).join(' · ')
    return { action, action_text, category_name: where, reason, detail, createtime_text: timeText(createtime) }
  })
}

/**
 * Brings together what the forum, the restrictions and the log know of one user. The lang affects
 * only the words in punish_logs.
 */
export function managedUserRow(world: World, user: SampleUser, lang: string) {
  const { id, username, nickname, avatar, group_id, jointime, managed_categories } = user
  const { exp, next_required_exp } = homepageRow(world, user)
  // The 0 in front keeps the maximum of a user without posts at 0, which becomes an empty text
  // below; without it an empty world would give -Infinity.
  const lastPost = Math.max(0, ...posts(world).map(({ userId, createtime }) => (userId === id ? createtime : 0)))
  // Splits the restrictions of one kind: board id 0 sets global, and the other ids become
  // categories. Both can hold at once, for a user restricted on the whole site and in single
  // boards.
  const restricted = (kind: RestrictionKind) => {
    const ids = restrictionsOf(world, id).flatMap((one) => (one.kind === kind ? one.boardId : []))
    return { global: ids.includes(0), categories: categoriesOf(ids) }
  }
  // A lock without an end still gives is_banned 1, with null in ban_until, so null alone doesn't
  // mean that the user is free.
  return {
    ...{ id, username, nickname, avatar, group_id, exp },
    createtime_text: jointime,
    last_active_time_text: lastPost ? timeText(lastPost) : '',
    medal_level: { ...levelOf(user), next_level: { required_exp: next_required_exp } },
    ban: isLocked(user)
      ? { is_banned: 1, status: 'hidden', ban_until: user.lockedUntil || null }
      : { is_banned: 0, status: 'normal', ban_until: null },
    moderator_categories: categoriesOf(managed_categories.map((board) => board.id)),
    restrict: { mute: restricted('mute'), block: restricted('block') },
    punish_logs: punishLogs(world, user, lang),
  }
}
