import type { Aliases } from '@/lib/wire'

/** A notice; a system article has a part of these fields. */
export interface WireNotice
  extends Aliases<
    | ('user' | 'user_id' | 'from_user_id' | 'avatar' | 'count' | 'modulesId' | 'create_time')
    | ('postId' | 'bbs_post_id' | 'commentId' | 'reply_id' | 'msg' | 'desc' | 'description' | 'thumb' | 'poster')
  > {
  id: number
  type: 'notice' | 'order'
  /** The kind of notice, such as "bbs_comment" or "refund". */
  modules: string
  /** The post, order or refund that it is about. */
  modules_id: number
  post_id?: number
  comment_id?: number
  title: string
  content: string
  /** The shop or team that sends it. */
  come: string
  name?: string
  from_user?: object
  is_platform_notice: 0 | 1
  image: string
  url: string
  is_read: 0 | 1
  /** Seconds */
  createtime: number
}
