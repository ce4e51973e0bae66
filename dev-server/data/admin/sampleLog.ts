// A busy last day, which leaves everybody as they are, and before it what led to the sample restrictions and the ban.

import { nowInSeconds } from '../../../src/lib/nowInSeconds'
import { sampleUserId } from '../account/users'
import { DAY, MINUTE } from '../common/times'
import { boardCoded } from '../forum/boards'
import type { Deed, LogAction, LogEntry } from './deed'
import { sampleRestrictions } from './sampleRestrictions'

/** By whom, what, about whom, in which board, why, and the title of the post. */
type Row = [operator: string, action: LogAction, user: string, board?: string, reason?: string, title?: string]

/**
 * A board's code, not its id; `entry` resolves it through `boardCoded`.
 */
const HELP = 'tasukeai'
const SPAM = '宣伝目的の投稿のため。'
const MISTAKE = '内容を再確認し、誤りだったため。'

/** The newest comes first. */
const lastDay = (one: string, other: string): Row[] => [
  ['mayu', 'audit_pass', other, HELP, '', '区役所で通訳を頼めますか'],
  ['admin', 'revoke_mod', other, 'seikatsu'],
  ['mayu', 'unmute_user', one, HELP, MISTAKE],
  ['admin', 'post_audit_toggle', '', 'housing'],
  ['mayu', 'delete_post', one, HELP, SPAM, '誰でも簡単に月30万円'],
  ['admin', 'document_approve', 'xiaomei'],
  ['admin', 'unban_user', one, '', MISTAKE],
  ['rajesh', 'set_top', other, HELP, '', '年末年始の窓口まとめ'],
  ['yuki', 'unblock_user', one, 'visa', MISTAKE],
  ['admin', 'feedback_process', other, '', 'ご提案ありがとうございます。'],
  ['yuki', 'set_featured', other, 'visa', '', '永住申請にかかった日数'],
  ['mayu', 'mute_user', one, HELP, SPAM],
  ['admin', 'assign_mod', other, 'seikatsu'],
  ['mayu', 'delete_comment', one, HELP, '他のユーザーへの暴言のため。', '敷金が返ってきません'],
  ['admin', 'ban_user', one, '', '不正なログインの疑いがあるため。'],
  ['yuki', 'set_title', other, 'tax', '', '確定申告の書き方'],
  ['admin', 'document_reject', one, '', '有効期限が切れています。'],
  ['rajesh', 'set_lock', one, 'hometown', '議論が過熱したため。', '会費の使い道について'],
  ['yuki', 'block_user', one, 'visa', '無資格で申請代行を募集したため。'],
  ['admin', 'limit_post', one, 'second', SPAM, '新品スマホ、前払いのみ'],
  ['mayu', 'move_post', other, HELP, '', '自転車を譲ります'],
  ['mayu', 'audit_reject', one, HELP, SPAM, '格安送金サービス'],
  ['yuki', 'category_intro_update', '', 'school'],
  ['mayu', 'report_reject', other, HELP, '違反には当たりません。', 'ゴミの分別を教えてください'],
  ['admin', 'warn_user', one, '', '個人情報の書き込みはお控えください。'],
]

/**
 * Makes a log entry from a row, still without an id, dated `ago` seconds before now. An empty user
 * name gives id 0, which becomes undefined, and an empty board gives an empty list, the form for
 * deeds that hold everywhere. Names are resolved through the fixed sample ids, so an account
 * deleted since then is still found.
 */
function entry([operator, action, user, board, reason, title]: Row, ago: number, more?: Deed['detail']) {
  return {
    action,
    operatorId: sampleUserId(operator),
    userId: sampleUserId(user) || undefined,
    boardIds: board ? [boardCoded(board).id] : [],
    reason,
    detail: { title, ...(action === 'post_audit_toggle' && { post_audit: 1 }), ...more },
    createtime: nowInSeconds() - ago,
  }
}

/**
 * Ids can only be given after sorting, when the place of each entry is known. The newest gets the
 * highest and the oldest gets 1, so `writeLog` can go on with the length plus one without a clash.
 */
export function sampleLog(): LogEntry[] {
  // Two rounds of 25 rows make 50, spaced 26 minutes apart: the first lies 7 minutes back and the
  // last 7 + 26 × 49 = 1281, a little over 21 hours, so all fit into one day. Earlier rows are
  // newer, which is why an undoing stands above its deed: the first unmute is 59 minutes old, its
  // mute 293.
  const today = [...lastDay('kaixin', 'emma'), ...lastDay('lucas', 'jisoo')]
  // The entries made from restrictions carry times of their own, so the joined list has to be
  // sorted. Their duration is worked back from start and end; an `until` of 0, for no end, stays 0
  // instead of turning into a negative number of days.
  return [
    ...today.map((row, i) => entry(row, (7 + 26 * i) * MINUTE)),
    entry(['admin', 'ban_user', 'marco', '', '警告後も詐欺の疑いがある勧誘を続けたため。'], 11 * DAY),
    entry(['admin', 'warn_user', 'marco', '', '外部サイトへの勧誘はお控えください。'], 25 * DAY),
    ...sampleRestrictions().map(({ kind, userId, operatorId, boardId, reason, until, createtime }) => ({
      ...{ userId, operatorId, reason, createtime },
      action: `${kind}_user` as const,
      boardIds: boardId ? [boardId] : [],
      detail: { duration_days: until && (until - createtime) / DAY },
    })),
  ]
    .sort((a, b) => b.createtime - a.createtime)
    .map((row, i, all) => ({ ...row, id: all.length - i }))
}
