import type { ForumNoticeKind } from '../../../src/areas/notice/notices/noticeKinds'
import type { Words } from '../../routes'

export type NoticeModule =
  ForumNoticeKind | 'order' | 'groupsorder' | 'refund' | 'groupsrefund' | 'coupon' | 'live' | 'goods'

export const ORDER_MODULES: readonly NoticeModule[] = ['order', 'groupsorder', 'refund', 'groupsrefund']

export interface NewNotice {
  modules: NoticeModule
  to: number
  from?: number
  /** The name that an anonymous sender goes by; the notice then doesn't say who it is. */
  alias?: string
  postId?: number
  commentId?: number
  /** The order, group order or refund. */
  objectId?: number
  /** What was written or liked; the post's title when absent. It follows the module's own sentence. */
  quote?: string
  /** For modules without a sentence of their own. */
  title?: string | Words
  content?: string | Words
  /** The shop or team that sends it. */
  come?: string
  image?: string
  /** Made from the post or object when absent. */
  url?: string
}

export interface SampleNotice extends NewNotice {
  id: number
  /** Seconds */
  createtime: number
  read: boolean
  deleted?: boolean
}
