import type { Words } from '../../routes'

/** The modules that each unread counter counts. */
export const COUNTED_MODULES = {
  order_unread: ['order', 'groupsorder', 'refund', 'groupsrefund'],
  activity_unread: ['bbs_activity'],
  reply_at_unread: ['bbs_mention', 'bbs_comment'],
  like_follow_unread: ['bbs_post_like', 'bbs_comment_like', 'bbs_follow', 'find_follow'],
  moderation_unread: ['bbs_report_result', 'bbs_warn', 'bbs_moderation'],
} as const

export type NoticeModule = (typeof COUNTED_MODULES)[keyof typeof COUNTED_MODULES][number] | 'coupon' | 'live' | 'goods'

export const ORDER_MODULES: readonly NoticeModule[] = COUNTED_MODULES.order_unread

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
