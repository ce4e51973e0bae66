// All that the author of a post types and picks, as one plain record.

import type { ForumVideoAttachment } from '@/areas/forum/posts/forumMedia'
import { type Engagement, type PostType, readEngagementSettings } from '@/areas/publish/engagement/engagement'
import { type ListingFields, listingFieldsOfPost } from '@/areas/publish/listing/listingFields'
import { type ComposePlace, NO_PLACE } from '@/areas/publish/place/composePlace'
import type { Id } from '@/lib/fields'
import type { LinkedGoods } from './linkedGoods'

export const TITLE_LIMIT = 250
export const CONTENT_LIMIT = 5000

export interface ComposeForm extends Engagement, ListingFields {
  /** The post that is edited; empty for a new one. */
  editPostId: Id
  /** It has been published as a poll or survey with anonymous answers. */
  wasAnonymous: boolean
  boardId: Id
  /** As chosen; `selectedPostTypeValue` is what counts. */
  postType: PostType
  /** The name to go by on the secret-talk board; undefined until that board is chosen. */
  displayNameOverride: string | undefined
  title: string
  content: string
  images: string[]
  videos: ForumVideoAttachment[]
  tags: string[]
  tagInput: string
  linkedGoods: LinkedGoods | null
  place: ComposePlace
}

export const emptyForm = (): ComposeForm => ({
  editPostId: '',
  wasAnonymous: false,
  boardId: '',
  postType: 'post',
  displayNameOverride: undefined,
  title: '',
  content: '',
  images: [],
  videos: [],
  tags: [],
  tagInput: '',
  linkedGoods: null,
  place: { ...NO_PLACE },
  ...readEngagementSettings({}),
  ...listingFieldsOfPost({}),
})

/** A published post keeps its type; a new one on a classified channel gets the channel's. */
export function selectedPostTypeValue({ editPostId, postType, channelCode }: ComposeForm): PostType {
  if (editPostId || !channelCode) return postType
  return channelCode === 'tasukeai' ? 'mutual' : 'post'
}

/** Whether a new post holds something worth asking about. Its board, place, product and switches don't count. */
export function isNewPostDirty(form: ComposeForm): boolean {
  const texts = [
    ...[form.title, form.content, form.tagInput, ...form.tags, ...form.images],
    ...[form.peopleCount, form.eventStartAt, form.signupEndAt, ...form.pollOptions],
    ...[form.intent, form.subcategory, form.amountMin, form.amountMax],
    ...form.questions.map(({ title }) => title),
  ]
  return form.postType !== 'post' || form.videos.length > 0 || texts.some((text) => text.trim())
}
