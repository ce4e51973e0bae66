// The server notes why points have changed as "[code] text", or as a free text in Chinese.

const CODES = new Map([
  ['register', 'scoreReasonRegister'],
  ['invitee_bonus', 'scoreReasonInviteeBonus'],
  ['invite_success', 'scoreReasonInviteSuccess'],
  ['invite_channel_direct', 'scoreReasonChannelDirect'],
  ['invite_channel_indirect', 'scoreReasonChannelIndirect'],
  ['realname_verify', 'scoreReasonRealnameVerify'],
  ['post_submit', 'scoreReasonPostSubmit'],
  ['comment_submit', 'scoreReasonCommentSubmit'],
  ['post_submit_reversal', 'scoreReasonPostSubmitReversal'],
  ['comment_submit_reversal', 'scoreReasonCommentSubmitReversal'],
  ['signin_day_1', 'scoreReasonSigninDay1'],
  ['signin_day_7', 'scoreReasonSigninDay7'],
  ['signin_day_30', 'scoreReasonSigninDay30'],
  ['signin_day_100', 'scoreReasonSigninDay100'],
  ['post_featured', 'scoreReasonPostFeatured'],
  ['post_banner', 'scoreReasonPostBanner'],
  ['moderator_pin', 'scoreReasonModeratorPin'],
  ['report_valid', 'scoreReasonReportValid'],
  ['feedback_reward', 'scoreReasonFeedbackReward'],
  ['activity_win', 'scoreReasonActivityWin'],
] as const)

/** The first that matches counts: a group deal's text contains an order's. */
const PATTERNS = [
  [/管理员变更积分/, 'scoreReasonAdminAdjustment'],
  [/拼团下单预扣积分/, 'scoreReasonGroupOrderDeduct'],
  [/下单预扣积分/, 'scoreReasonOrderDeduct'],
  [/售后退款返还积分/, 'scoreReasonAfterSaleRefund'],
  [/订单(取消|自动取消|关闭)?返还积分/, 'scoreReasonOrderRefund'],
  [/签到补签/, 'scoreReasonCheckinMakeup'],
] as const

/**
 * Taken from the map's own entries, so a code added there widens the type by itself.
 */
type CodeKey = NonNullable<ReturnType<typeof CODES.get>>
type ReasonKey = CodeKey | (typeof PATTERNS)[number][1] | 'scoreReasonGenericDeduction' | 'scoreReasonGenericReward'

/**
 * The cast lets any string be looked up, where the map's own type takes only the listed codes.
 * Trimming and lower-casing let "[ REGISTER ]" find "register"; an unknown code gives undefined.
 */
const keyOfCode = (code: string) => (CODES as ReadonlyMap<string, CodeKey>).get(code.trim().toLowerCase())

/** Without the server's own notes, such as "order_id=5" or an order number at the end. */
const cleaned = (text: string) =>
  text
    .replace(/(^|\s)[a-z]\w*=\S+/gi, ' ')
    .replace(/[:：]\d{10,}$/, '')
    .replace(/\s{2,}/g, ' ')
    .trim()

/**
 * Goes from the most certain source to the least: the code, a known phrase, the server's own
 * words, and at last a general text chosen by isDeduction.
 */
export function displayScoreMemo(row: { memo: string; isDeduction: boolean }, t: (key: ReasonKey) => string): string {
  // Without a leading "[code]" nothing matches, so the code is empty and the whole memo counts as
  // text.
  const [, code = '', rest = row.memo] = /^\[([^\]]+)\]\s*(.*)$/.exec(row.memo) ?? []
  // 'id=1 Shop  gift a_b=2 now：1234567890' becomes 'Shop gift now'.
  const text = cleaned(rest)
  // The phrases are tried only when the code is unknown: '[order] 下单预扣积分 order_id=5' gets its
  // reason from the text.
  const key = keyOfCode(code) ?? PATTERNS.find(([pattern]) => pattern.test(text))?.[1]
  if (key) return t(key)
  // A bare number such as "+50" names no reason, and neither does "custom_score", so both go on to
  // the general text, as an empty memo does.
  if (text && text !== 'custom_score' && !/^[+-]?[\d.]+$/.test(text)) return text
  return t(row.isDeduction ? 'scoreReasonGenericDeduction' : 'scoreReasonGenericReward')
}
