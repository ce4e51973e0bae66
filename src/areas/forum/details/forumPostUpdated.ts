import type { LinkId } from '@/lib/pageLink'
import { definePageResult } from '@/platform/pageResult'

/** The compose page has saved an edit of the post that the page below shows. */
export const forumPostUpdated = definePageResult<{ post_id: LinkId }>()
