// A new post as it is stored between visits. The first-generation compose page reads and writes a part of this record,
// so its names and positions stay as they are.

import type { ForumBoard } from '@/areas/forum/boards/forumBoard'
import { isNaishoForumContent } from '@/areas/forum/posts/authorRules'
import { draftVideos, FORUM_MEDIA_LIMIT } from '@/areas/forum/posts/forumMedia'
import { type PostType, postTypeOptions, readEngagementSettings } from '@/areas/publish/engagement/engagement'
import { normalizeDraftQuestions } from '@/areas/publish/engagement/questions'
import { type ListingFields, readListingFields } from '@/areas/publish/listing/listingFields'
import { PRICE_MODES } from '@/areas/publish/listing/priceModes'
import { hasPlace, type PlaceLists, placeForDraft, placeOfDraft } from '@/areas/publish/place/composePlace'
import { storedNaishoAlias } from '@/areas/publish/stored'
import texts from '@/areas/publish/texts/compose'
import { useText } from '@/i18n/useText'
import { type Fields, idOf, isRecord, listOf, numberOf, rawTextOf, textOf } from '@/lib/fields'
import type { Region } from '@/stores/region'
import { type ComposeForm, emptyForm, selectedPostTypeValue } from './composeForm'
import { linkedGoodsInfoOf, readLinkedGoods } from './linkedGoods'

const t = useText(texts)

/**
 * What the form alone can't tell about its surroundings when it is stored.
 */
interface DraftContext {
  /** Undefined until they are loaded. */
  boards?: readonly ForumBoard[]
  lists: PlaceLists
  /**
   * Adds the board under `pickupHelpCategoryId`, which `formOfDraft` falls back on when `boardId`
   * is missing.
   */
  pickupHelp: boolean
}

/**
 * Stores most fields under the form's own names and the rest under the names that the older page
 * reads. A field added to the form lands in the draft through `fields`, but comes back only if
 * `formOfDraft` reads it too.
 */
export function toDraft(form: ComposeForm, { boards, lists, pickupHelp }: DraftContext) {
  // A draft is always a new post, so the edit id and the anonymity flag are left out and
  // `emptyForm` supplies them again. The vehicle notice is left out because it has to be confirmed
  // anew.
  const { editPostId, wasAnonymous, vehicleNoticeAgreed, postType, linkedGoods, place, ...others } = form
  const { intent, subcategory, channelCode, ...fields } = others
  const carsEntry = channelCode === 'cars'
  // The index keeps the type as chosen, the value the type that counts, and reading prefers the
  // value. A poll chosen before moving to the cars channel is stored as index 3 with 'post', and
  // comes back as 'post'.
  return {
    ...fields,
    selectedIntentCode: intent,
    selectedSubcategoryCode: subcategory,
    structuredChannelCode: channelCode,
    postTypeIndex: postTypeOptions.indexOf(postType),
    postTypeValue: selectedPostTypeValue(form),
    videos: draftVideos(form.videos),
    linkUrl: linkedGoods?.path ?? '',
    linkedGoodsInfo: linkedGoods && linkedGoodsInfoOf(linkedGoods),
    selectedIndex: boards?.findIndex(({ id }) => id === form.boardId) ?? 0,
    carsEntry,
    carsCategoryId: carsEntry ? form.boardId : '',
    ...placeForDraft(place, lists),
    ...(pickupHelp && { pickupHelpCategoryId: form.boardId, pickupHelpTypeDefaultApplied: true }),
  }
}

/** The older page knows no polls, so mutual aid is its fourth type. */
function postTypeOf({ postTypeValue, postTypeIndex }: Fields): PostType {
  // A bare index 3 comes from the older page and means position 4, 'mutual'. A poll written by
  // `toDraft` also has index 3, but its value 'poll' is found first.
  const position = numberOf(postTypeIndex)
  return (
    postTypeOptions.find((type) => type === postTypeValue) ?? postTypeOptions[position === 3 ? 4 : position] ?? 'post'
  )
}

/**
 * Vehicle fields are nested in newer drafts and lie flat in the draft itself in older ones. The
 * stored price mode beats the one derived from the amounts: 5000 and 7000 under 'fixed' would
 * otherwise come back as a range. The channel code has to return as well, since
 * `normalizeDiscoverFieldsForBoard` clears the amounts when it differs from the board's.
 */
function listingOfDraft(draft: Fields): ListingFields {
  const { selectedIntentCode: intent, selectedSubcategoryCode: subcategory, amountMin, amountMax, amountUnit } = draft
  const terms = { intent, subcategory, amountMin, amountMax, amountUnit }
  const fields = readListingFields(terms, draft.vehicleFields ?? draft)
  const amountMode = PRICE_MODES.find((mode) => mode === draft.amountMode) ?? fields.amountMode
  return { ...fields, amountMode, channelCode: textOf(draft.structuredChannelCode) }
}

const textsOf = (list: unknown) => listOf(list).map(textOf).filter(Boolean)
/**
 * Older drafts hold a single `video` instead of a list; where there is neither, `draftVideos`
 * drops the undefined entry.
 */
const videosOf = ({ videos, video }: Fields) => draftVideos(Array.isArray(videos) ? videos : [video])

/** What was begun under another name never goes out under the account's: not even where the draft has lost that name. */
function nameOfDraft({ displayNameOverride: name, boardId, title, content }: Fields): string | undefined {
  // An empty string counts too: it says that a name is still to be given, which differs from
  // undefined, the account's own name.
  if (typeof name === 'string') return name
  const hasLostName = isNaishoForumContent({ category_id: boardId }) && (textOf(title) || textOf(content))
  return hasLostName ? storedNaishoAlias.read() || t('anonymous') : undefined
}

/**
 * Accepts any record, however old or damaged. `emptyForm` comes first so that every field exists,
 * and the later spreads and fields override it. Videos are read ahead of the images because both
 * share one limit and the images get what is left.
 */
export function formOfDraft(draft: Fields): ComposeForm {
  const videos = videosOf(draft)
  const goods = readLinkedGoods(draft.linkedGoodsInfo)
  return {
    ...emptyForm(),
    ...readEngagementSettings(draft),
    ...listingOfDraft(draft),
    boardId: idOf(draft.boardId, draft.pickupHelpCategoryId, draft.carsCategoryId),
    postType: postTypeOf(draft),
    displayNameOverride: nameOfDraft(draft),
    title: rawTextOf(draft.title),
    content: rawTextOf(draft.content),
    images: textsOf(draft.images).slice(0, FORUM_MEDIA_LIMIT - videos.length),
    videos,
    tags: textsOf(draft.tags),
    tagInput: rawTextOf(draft.tagInput),
    linkedGoods: goods && { ...goods, path: goods.path || textOf(draft.linkUrl) },
    place: placeOfDraft(draft),
  }
}

/**
 * Looks at the raw draft, so it holds for records of either page. Questions are normalized first
 * because they may be stored as bare strings.
 */
export function draftHasMeaningfulContent(draft: Fields): boolean {
  const { title, content, peopleCount, tagInput, linkUrl } = draft
  const questions = normalizeDraftQuestions(draft.questions).map((question) => question.title)
  // Position 0, the first post type or the first board, is where a draft starts and counts as
  // nothing; any other position is a choice.
  return (
    [title, content, peopleCount, tagInput, linkUrl, ...questions].some(textOf) ||
    [draft.postTypeIndex, draft.selectedIndex].some(numberOf) ||
    [videosOf(draft), listOf(draft.images), listOf(draft.tags)].some((list) => list.length) ||
    isRecord(draft.linkedGoodsInfo)
  )
}

/** A draft that holds nothing but the place of another region follows the user to the present one. */
export function shouldRefreshDraftLocation(draft: Fields, region: Region): boolean {
  const place = placeOfDraft(draft)
  // An id or name that is missing on either side proves no move, so a region without a name is
  // compared by id alone.
  const differ = (one: string, other: string) => !!one && !!other && one !== other
  const moved = differ(region.id, place.regionId) || differ(region.name, place.regionName)
  return hasPlace(place) && moved && !draftHasMeaningfulContent(draft)
}
