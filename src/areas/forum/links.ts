import { type Id, pageLink } from '@/lib/pageLink'

/** With `commentId` the page scrolls to that comment. */
export const postLink = (id: Id, query: { commentId?: Id } = {}) =>
  pageLink('/pages/forum/v2/postDetails', { id, ...query })

export const postListLink = (query: {
  category_id?: Id
  region_id?: Id
  scope?: 'zenkoku' | 'regional'
  from?: 'home'
}) => pageLink('/pages/forum/v2/postList', query)

export const postSearchLink = (query: { category_id?: Id; sub_category_code?: string; area_id?: Id }) =>
  pageLink('/pages/forum/v2/search', query)

/** A board's introduction, which its moderators can edit. */
export const boardIntroLink = (boardId: Id) => pageLink('/pages/forum/Introduction', { category_id: boardId })

/** A member's public page. */
export const homepageLink = (userId: Id, tab?: 'badges' | 'favorites') =>
  pageLink('/pages/forum/v2/homepage', { user_id: userId, tab })

export const followListLink = (userId: Id, list: 'followers' | 'following') =>
  pageLink('/pages/forum/follow', { user_id: userId, tab: list === 'followers' ? 0 : 1 })

/** The report page as a form for feedback. */
export const feedbackFormLink = () => pageLink('/pages/forum/report', { target_type: 'feedback' })

/** `target` is "post", "comment" or what else the server takes. */
export const reportLink = (target: string, id: Id) => pageLink('/pages/forum/report', { target_type: target, id })

/** A post on the first-generation page. */
export const olderPostLink = (id: Id) => pageLink('/pages/forum/postDetails', { id })

/** The first-generation list, which forwards to the current one. */
export const olderPostListLink = (boardId: Id) => pageLink('/pages/forum/postList', { category_id: boardId })
