/*
 * Assembles the record that is sent for a new or an edited post from the parts that the
 * engagement, listing, vehicle, place and media modules build. It changes nothing in the form and
 * checks nothing; `findSubmitProblem` does the checking.
 */
import type { ForumBoard } from '@/areas/forum/boards/forumBoard'
import { findChannelForCategory } from '@/areas/forum/listings/channels'
import { buildVehiclePayload } from '@/areas/forum/listings/vehicleFields'
import { buildForumMedia } from '@/areas/forum/posts/forumMedia'
import { engagementPayload } from '@/areas/publish/engagement/engagement'
import { listingPayload } from '@/areas/publish/listing/listingFields'
import { areaIdOf, selectedLocationName } from '@/areas/publish/place/composePlace'
import { wireId } from '@/lib/fields'
import { type ComposeForm, selectedPostTypeValue } from './composeForm'
import { splitTags } from './typing'

/** `alias` is the name that it goes out under, where that isn't the account's. */
export function buildSubmitPayload(form: ComposeForm, board: ForumBoard, alias: string) {
  const { place, linkedGoods } = form
  const type = selectedPostTypeValue(form)
  // Taken from the board, while the post type above follows `form.channelCode`. The two have to
  // agree, which `normalizeDiscoverFieldsForBoard` sees to.
  const channel = findChannelForCategory(board)
  const goodsId = wireId(linkedGoods?.id ?? '')
  // An edited post sends its id and no type, as the type can't change. Text still in the tag input
  // counts as tags: ['a'] with 'b c' typed gives a, b and c. A product's id goes under one of two
  // keys, by its type, and the other stays empty. Without a city name the city id is 0.
  return {
    ...(form.editPostId ? { post_id: wireId(form.editPostId) } : { post_type: type }),
    title: form.title.trim(),
    content: form.content.trim(),
    category_id: wireId(board.id),
    ...engagementPayload(form, type),
    area_id: areaIdOf(place),
    city_area_id: (place.cityName && place.cityAreaId) || 0,
    city_name: place.cityName,
    location_name: selectedLocationName(place),
    latitude: '',
    longitude: '',
    goods_id: linkedGoods?.type === 'groups' ? '' : goodsId,
    groups_goods_id: linkedGoods?.type === 'groups' ? goodsId : '',
    media: buildForumMedia(form.images, form.videos),
    tags: [...form.tags, ...splitTags(form.tagInput)],
    ...buildVehiclePayload(form.vehicleFields, form.intent, channel?.code === 'cars'),
    ...(channel && listingPayload(form, channel)),
    ...(alias && { display_name_override: alias }),
  }
}

/**
 * Derived from the builder, so a field added there shows up in the type by itself.
 */
export type ForumPostSubmitPayload = ReturnType<typeof buildSubmitPayload>
