/*
 * Builds the sample mutes and blocks from a fixed table, newest first. Each call counts the times
 * back from the present moment, so the restrictions keep their age however long the server runs.
 * Usernames and board codes in the table become ids on the way.
 */
import { nowInSeconds } from '../../../src/lib/nowInSeconds'
import { sampleUserId } from '../account/users'
import { DAY } from '../common/times'
import { boardCoded } from '../forum/boards'

export type RestrictionKind = 'mute' | 'block'

/**
 * A record stays in the list after its end has passed, so whoever reads it has to compare until
 * with the present.
 */
export interface Restriction {
  id: number
  userId: number
  kind: RestrictionKind
  /** 0 for the whole site. */
  boardId: number
  /** Seconds; 0 for no end. */
  until: number
  /**
   * May be empty, as in the fifth row.
   */
  reason: string
  operatorId: number
  /** Seconds */
  createtime: number
}

/** Who, what, in which board, how many days ago, for how many days, by whom, why. */
const rows: [string, RestrictionKind, string, number, number, string, string][] = [
  ['tuan', 'mute', 'tasukeai', 1, 7, 'mayu', '同じ宣伝を繰り返し投稿したため。'],
  ['sita', 'mute', '', 2, 30, 'admin', '複数の掲示板で勧誘を行ったため。'],
  ['newbie', 'block', 'region-talk', 3, 0, 'mayu', '他のユーザーへの暴言が続いたため。'],
  ['tuan', 'mute', 'visa', 4, 30, 'yuki', '無資格で申請代行を募集したため。'],
  ['newbie', 'mute', 'region-talk', 5, 0, 'mayu', ''],
  ['tuan', 'block', 'second', 6, 0, 'admin', '前払いを求める出品が通報されたため。'],
  ['marco', 'block', '', 12, 0, 'admin', '詐欺の疑いがあるメッセージを多数送信したため。'],
  ['marco', 'mute', 'tasukeai', 20, 3, 'rajesh', '個人情報を書き込んだため。'],
  ['olga', 'block', 'tasukeai', 45, 30, 'mayu', '同じ内容の連続投稿。'],
]

export const sampleRestrictions = (): Restriction[] =>
  rows.map(([username, kind, board, ago, days, operator, reason], i) => {
    const createtime = nowInSeconds() - ago * DAY
    // Ids fall from 9 to 1 down the table. The mute of 20 days ago for 3 days ended 17 days ago,
    // while 0 days stays 0 and so means no end rather than an end at createtime.
    return {
      id: rows.length - i,
      userId: sampleUserId(username),
      kind,
      boardId: board ? boardCoded(board).id : 0,
      until: days && createtime + days * DAY,
      reason,
      operatorId: sampleUserId(operator),
      createtime,
    }
  })
