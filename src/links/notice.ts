import { type LinkId, pageLink } from '@/lib/pageLink'

/** The peer of the conversation with the app's service desk. */
export const SERVICE_DESK_ID = '8080001'

/** `chat_id` is the shop of a shop conversation; with `post_id` and `post_title` the chat shows a bar about that post. */
export const chatLink = (userId: LinkId, query: { chat_id?: LinkId; post_id?: LinkId; post_title?: string } = {}) =>
  pageLink('/pages/notice/chat', { id: userId, ...query })

export const systemNoticesLink = (type: 'order' | 'sys') => pageLink('/pages/notice/system/system', { type })

/** Without a source, the id is that of a system article. */
export const noticeDetailLink = (id: LinkId, source?: 'notice') =>
  pageLink('/pages/notice/system/systemD', { source, id })
