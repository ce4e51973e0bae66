// The points ledger. Whatever changes a user's `score` does it through `changeScore`, so that the log adds up.

import { nowInSeconds } from '../../../src/lib/nowInSeconds'
import { sample, type World } from '../../world'
import { type SampleUser, users } from '../account/users'
import { DAY } from '../common/times'

interface ScoreRow {
  id: number
  user_id: number
  /** The signed change. */
  score: number
  after: number
  /** "[code] text", or a free text in Chinese. */
  memo: string
  /** Unix seconds */
  createtime: number
}

type Change = [score: number, memo: string]

const checkins = (days: number): Change[] => Array.from({ length: days }, () => [5, '[signin_day_1] 每日签到'])

/** Oldest first, with every kind of memo. */
const LINH: Change[] = [
  [200, '[invitee_bonus] 填写邀请码 inviter_id=1048275'],
  [300, '[realname_verify] 实名认证通过'],
  [10, '[post_submit] 发布帖子 post_id=3121'],
  [2, '[comment_submit] 发表评论 comment_id=9012'],
  ...checkins(6),
  [30, '[signin_day_7] 连续签到7天'],
  [100, '[invite_success] 邀请好友'],
  [-10, '[post_submit_reversal] 删除帖子 post_id=3121'],
  [-2, '[comment_submit_reversal] 删除评论'],
  [-300, '下单预扣积分:1727930000123'],
  [300, '订单取消返还积分 order_id=5'],
  [50, '[post_featured] 帖子加精'],
  ...checkins(6),
  [-20, '签到补签'],
  [100, '[signin_day_30] 连续签到30天'],
  [80, '[post_banner] 首页推荐'],
  [20, '[moderator_pin] 帖子置顶'],
  [-500, '拼团下单预扣积分：1729930000456'],
  [120, '售后退款返还积分 refund_id=18'],
  [10, '[report_valid] 举报属实'],
  [150, '[invite_channel_direct] 渠道直接邀请'],
  [50, '[invite_channel_indirect] 渠道二级邀请'],
  ...checkins(5),
  [300, '[signin_day_100] 连续签到100天'],
  [-400, '管理员变更积分'],
  [15, 'custom_score'],
  [-15, ''],
  [30, 'Sen Việt 来店ポイント'],
  [200, '[activity_win] 秋季抽奖'],
  [-120, '[order] 下单预扣积分 order_id=31'],
  [300, '[feedback_reward] 反馈被采纳'],
  ...checkins(3),
]

/** Newest first. Each sample user's rows begin with what makes them add up to today's balance. */
const ledger = sample((world): ScoreRow[] => {
  const now = nowInSeconds()
  const rows: ScoreRow[] = []
  for (const user of users(world).filter(({ score }) => score)) {
    const later = user.username === 'linh' ? LINH : []
    const opening = later.reduce((rest, [score]) => rest - score, user.score)
    const changes: Change[] = [[opening, '[register] 新用户注册'], ...later]
    let after = 0
    for (const [i, [score, memo]] of changes.entries()) {
      after += score
      const createtime = now - (changes.length - i) * DAY
      rows.unshift({ id: rows.length + 1, user_id: user.id, score, after, memo, createtime })
    }
  }
  return rows
})

export const scoreRowsOf = (world: World, userId: number): ScoreRow[] =>
  ledger(world).filter(({ user_id }) => user_id === userId)

/** Adds points, or takes them with a negative amount, and writes the row. */
export function changeScore(world: World, user: SampleUser, score: number, memo: string): void {
  const rows = ledger(world)
  user.score += score
  const createtime = nowInSeconds()
  rows.unshift({ id: rows.length + 1, user_id: user.id, score, after: user.score, memo, createtime })
}
