// The reports that a world begins with: every kind of target, reason and outcome. The newest comes first.

import { nowInSeconds } from '../../../src/lib/nowInSeconds'
import type { World } from '../../world'
import { sampleUserId } from '../account/users'
import { boardCoded } from '../forum/boards'
import { comments } from '../forum/comments'
import { posts } from '../forum/posts'
import { newsComments } from '../home/newsComments'
import { type Reported, snapshotOf } from './reported'

/**
 * What sampleReports builds for one report. The state and handled always agree: handled is there
 * when state is 1 or 2 and missing while it is 0.
 */
export interface SampleReport {
  id: number
  userId: number
  targetType: string
  /**
   * Read together with targetType, as posts, comments and users each bring their own ids. Comments
   * on news also go under 'comment'.
   */
  targetId: number
  reasonCode: number
  reasonText: string
  images: string[]
  /** The target when it was reported. */
  snapshot?: Reported
  /** 0 pending, 1 processed, 2 rejected */
  state: number
  /**
   * The time is one hour after the report's createtime.
   */
  handled?: { action: string; operatorId: number; time: number }
  /** Seconds */
  createtime: number
}

/**
 * Without an action the report is still pending. A snapshot is given only for targets that can't
 * be looked up in the world; for the others sampleReports takes one.
 */
type Target = [type: string, id: number, action?: string, snapshot?: Reported]

const REPORTERS = ['emma', 'minh', 'jisoo', 'wangli', 'bikash', 'haruka', 'carlos']
/**
 * Dealt out in turn by position, so the eleventh report starts again with the first reason. An
 * empty text is a report whose sender added no words.
 */
const REASONS: [code: number, text: string][] = [
  [1, ''],
  [4, '特定の国の人をばかにした書き方です。'],
  [2, ''],
  [6, 'They asked me to pay in advance by gift card.'],
  [3, ''],
  [9, 'Trong ảnh thấy rõ địa chỉ nhà.'],
  [5, ''],
  [7, '这套房子早就租出去了。'],
  [8, ''],
  [99, '掲示板のテーマと関係がないと思います。'],
]

/** Deleted by the decision, and known from its report alone. */
const gone = (id: number, action: string, by: string, board: string, content: string): Target => [
  'post',
  id,
  action,
  { authorId: sampleUserId(by), board: boardCoded(board), content },
]

/**
 * The order decides nearly everything else about a report: sampleReports derives its age, id,
 * reporter, reason and pictures from the position. Targets without an action come first, so the
 * pending reports are the newest.
 */
function targets(world: World): Target[] {
  const all = posts(world).filter(
    ({ title, pendingAudit, userId }) => title && !pendingAudit && userId !== sampleUserId('admin'),
  )
  const inHelp = all.filter(({ board }) => board.code === 'tasukeai')
  const elsewhere = all.filter(({ board }) => ['housing', 'jobs', 'visa'].includes(board.code))
  // Answers to any of the posts in that board count, not only to the ten that are reported
  // themselves.
  const answers = comments(world).filter(({ postId }) => inHelp.some(({ id }) => id === postId))
  const withPicture = answers.filter(({ images }) => images?.length)
  const others = answers.filter(({ images }) => !images?.length)
  // The slices of one list don't overlap (0 to 32, then 32 to 36), so no comment is both pending
  // and decided. A slice merely gets shorter when the samples run out, but the news comments must
  // number at least four, as the fourth is read directly.
  return [
    ...withPicture.slice(0, 1).map(({ id }): Target => ['comment', id]),
    ...elsewhere.slice(0, 2).map(({ id }): Target => ['post', id]),
    ['user', sampleUserId('tuan')],
    ['comment', newsComments(world)[3].id],
    ...inHelp.slice(0, 10).map(({ id }): Target => ['post', id]),
    ...others.slice(0, 32).map(({ id }): Target => ['comment', id]),
    gone(39_001, 'mute', 'tuan', 'tasukeai', '簡単に稼げる副業あります。プロフィールのリンクから登録してください。'),
    gone(39_002, 'block', 'newbie', 'region-talk', '質問する前に自分で調べろ。迷惑だ。'),
    gone(39_003, 'delete', 'marco', 'second', 'Brand-new phone, half price. Payment first, no meetups.'),
    ...others.slice(32, 36).map(({ id }, i): Target => ['comment', id, i % 2 ? 'warn' : 'reject']),
    ['user', sampleUserId('marco'), 'warn'],
    ['user', sampleUserId('olga'), 'reject'],
    ...elsewhere.slice(2, 4).map(({ id }): Target => ['post', id, 'reject']),
  ]
}

export const sampleReports = (world: World): SampleReport[] =>
  targets(world).map(([targetType, targetId, action, kept], i, all) => {
    const [reasonCode, reasonText] = REASONS[i % REASONS.length]
    // The first report is 15 minutes old and each further one 70 minutes older: 85, 155 and so on.
    // At least two pending targets precede the decided ones, so a decision one hour after its
    // report never lies in the future.
    const createtime = nowInSeconds() - (15 + 70 * i) * 60
    // A snapshot from the target itself wins, since a deleted post is no longer in the world.
    const snapshot = kept ?? snapshotOf(world, targetType, targetId)
    // Worked out for pending reports too, but used only where there is an action. A target without
    // a board falls to admin.
    const operatorId = sampleUserId(
      ['tasukeai', 'region-talk'].includes(snapshot?.board?.code ?? '') ? 'mayu' : 'admin',
    )
    // Ids run down to 1 at the end of the list, so the newest report has the highest.
    return {
      id: all.length - i,
      userId: sampleUserId(REPORTERS[i % REPORTERS.length]),
      targetType,
      targetId,
      reasonCode,
      reasonText,
      images: i % 4 === 1 ? ['/uploads/paper.svg', '/uploads/papers.svg'] : [],
      snapshot,
      state: action ? (action === 'reject' ? 2 : 1) : 0,
      ...(action && { handled: { action, operatorId, time: createtime + 3600 } }),
      createtime,
    }
  })
