import { type LinkId, pageLink } from '@/lib/pageLink'

/** The peer of the conversation with the app's service desk. */
export const SERVICE_DESK_ID = '8080001'

export interface ChatQuery {
  /** Whose number the `id` is: a shop may have the same as some unrelated user. */
  peer?: 'user' | 'shop'
  /** The shop of a shop conversation. */
  chat_id?: LinkId
  /** With these two the chat shows a bar about that post. */
  post_id?: LinkId
  post_title?: string
}

export const chatLink = (userId: LinkId, query: Omit<ChatQuery, 'peer'> = {}) =>
  pageLink('/pages/notice/chat', { id: userId, ...query, peer: 'user' })

/** For a shop whose owner isn't known. */
export const chatWithShopLink = (shopId: LinkId) => pageLink('/pages/notice/chat', { id: shopId, peer: 'shop' })

export const systemNoticesLink = (type: 'order' | 'sys') => pageLink('/pages/notice/system/system', { type })

/** Without a source, the id is that of a system article. */
export const noticeDetailLink = (id: LinkId, source?: 'notice') =>
  pageLink('/pages/notice/system/systemD', { source, id })
