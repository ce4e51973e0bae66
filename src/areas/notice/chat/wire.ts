import type { Aliases } from '@/lib/wire'

export interface WireChatMessage
  extends Aliases<'create_time' | 'content' | 'message_type' | 'avatar' | 'imageUrl' | 'url' | 'image'> {
  id: number
  type: 'chat' | 'service'
  /** The sender. */
  form: { id: number; name: string; avatar: string; shop_id?: number }
  form_uid: number
  to_id: number
  message: { type: string; content: Record<string, unknown> }
  isread: 0 | 1
  /** Seconds */
  createtime: number
}

export interface WireConversation {
  /** The shop of a shop conversation, else the peer. */
  id: number
  user_id: number
  name: string
  avatar: string
  /** Preview of the newest message. */
  content: string
  /** Unread messages. */
  count: number
  latest_message_id: number
  createtime: number
}
