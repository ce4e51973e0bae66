import { type LinkId, pageLink } from '@/lib/pageLink'

/** The compose page for a new post, set to a board. */
export const composeLink = (
  query: {
    category_id?: LinkId
    category_name?: string
    channel?: string
    intent_code?: string
    sub_category_code?: string
  } = {},
) => pageLink('/pages/forum/v2/release', query)

export const editPostLink = (postId: LinkId) => pageLink('/pages/forum/v2/release', { edit_post_id: postId })
