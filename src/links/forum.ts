import { type LinkId, pageLink } from '@/lib/pageLink'

/** With `commentId` the page scrolls to that comment. */
export const postLink = (id: LinkId, query: { commentId?: LinkId } = {}) =>
  pageLink('/pages/forum/v2/postDetails', { id, ...query })

export const postListLink = (query: {
  category_id?: LinkId
  region_id?: LinkId
  scope?: 'zenkoku' | 'regional'
  from?: 'home'
}) => pageLink('/pages/forum/v2/postList', query)

export const postSearchLink = (query: { category_id?: LinkId; sub_category_code?: string; area_id?: LinkId }) =>
  pageLink('/pages/forum/v2/search', query)

/** A board's introduction, which its moderators can edit. */
export const boardIntroLink = (boardId: LinkId) => pageLink('/pages/forum/Introduction', { category_id: boardId })

/** A member's public page. */
export const homepageLink = (userId: LinkId, tab?: 'badges' | 'favorites') =>
  pageLink('/pages/forum/v2/homepage', { user_id: userId, tab })

export const followListLink = (userId: LinkId, list: 'followers' | 'following') =>
  pageLink('/pages/forum/follow', { user_id: userId, tab: list === 'followers' ? 0 : 1 })

/** The report page as a form for feedback. */
export const feedbackFormLink = () => pageLink('/pages/forum/report', { target_type: 'feedback' })

/**
 * `target` is "post", "comment" or what else the server takes. With `namesReason`, a report without words of its own
 * carries the name of its reason.
 */
export const reportLink = (target: string, id: LinkId, namesReason?: true) =>
  pageLink('/pages/forum/report', { target_type: target, id, names_reason: namesReason && 1 })

/** A post on the first-generation page. */
export const olderPostLink = (id: LinkId) => pageLink('/pages/forum/postDetails', { id })

/** The first-generation list, which forwards to the current one. */
export const olderPostListLink = (boardId: LinkId) => pageLink('/pages/forum/postList', { category_id: boardId })
