/*
 * Turns a post fetched for editing into a compose form, and reduces such a form to a string by
 * which two states can be compared. Reading takes every value as unverified and goes through the
 * field readers, so a missing or odd field ends up as a default. The snapshot reuses the payload
 * rules for amounts and vehicle fields, so that leftovers of other choices don't look like edits.
 */
import { buildVehiclePayload } from '@/areas/forum/listings/vehicleFields'
import { aliasOf, canEditForumPost } from '@/areas/forum/posts/authorRules'
import { FORUM_MEDIA_LIMIT, readMedia, splitForumMedia } from '@/areas/forum/posts/forumMedia'
import { engagementOfPost, postTypeOptions } from '@/areas/publish/engagement/engagement'
import { amountsOf, listingFieldsOfPost } from '@/areas/publish/listing/listingFields'
import { placeOfPost } from '@/areas/publish/place/composePlace'
import { flagOf, idOf, listOf, numberOf, rawTextOf, recordOf, textOf } from '@/lib/fields'
import type { Unread } from '@/lib/wire'
import type { ComposeForm } from './composeForm'
import { readLinkedGoods } from './linkedGoods'
import type { WireEditedPost } from './wire'

/**
 * A group deal wins where both ids are set, and without a positive id there is no product. The id
 * is spread in after the nested record, so it holds even if that record is missing or carries
 * another.
 */
function goodsOfPost({ goods, goods_id, groups_goods, groups_goods_id }: Unread<WireEditedPost>) {
  if (numberOf(groups_goods_id) > 0)
    return readLinkedGoods({ ...recordOf(groups_goods), goods_id: groups_goods_id, type: 'groups' })
  return numberOf(goods_id) > 0 ? readLinkedGoods({ ...recordOf(goods), goods_id, type: 'goods' }) : null
}

export interface EditedPost {
  editable: boolean
  /** Its listing fields still have to meet the channel of its board. */
  form: ComposeForm
}

export function readEditedPost(post: Unread<WireEditedPost>, id: string): EditedPost {
  // An unknown type is read as a plain post, and the engagement fields below are then read for
  // that type.
  const postType = postTypeOptions.find((type) => type === post.post_type) ?? 'post'
  const { images, videos } = splitForumMedia(readMedia(post.media))
  const form: ComposeForm = {
    editPostId: id,
    wasAnonymous: flagOf(post.response_anonymous),
    boardId: idOf(post.category_id),
    postType,
    displayNameOverride: aliasOf(post),
    title: rawTextOf(post.title),
    content: rawTextOf(post.content),
    images: images.slice(0, FORUM_MEDIA_LIMIT - videos.length),
    videos,
    tags: listOf(post.tags)
      .map((tag) => textOf(recordOf(tag).name ?? tag))
      .filter(Boolean),
    tagInput: '',
    linkedGoods: goodsOfPost(post),
    place: placeOfPost(post),
    ...engagementOfPost(post, postType),
    ...listingFieldsOfPost(post),
  }
  // The form is filled in even for a post that may not be edited, so callers have to look at
  // `editable` themselves.
  return { editable: canEditForumPost(post), form }
}

/** Equal for two forms that would save the same. The names of a place arrive later, and are no change. */
export function getEditFormSnapshot(edited: ComposeForm): string {
  // The raw amounts and the mode are swapped for what `amountsOf` makes of them: 5000 to 7000
  // under a fixed price equals a plain 5000. The result is compared as text, so both forms need
  // the same key order; changing a form in place keeps it.
  const { vehicleNoticeAgreed, place, amountMin, amountMax, amountMode, ...form } = edited
  const { vehicleFields, intent, channelCode } = form
  return JSON.stringify({
    ...form,
    amounts: amountsOf(edited),
    vehicleFields: buildVehiclePayload(vehicleFields, intent, channelCode === 'cars'),
    place: [place.regionId, place.prefectureId, place.cityName],
  })
}
