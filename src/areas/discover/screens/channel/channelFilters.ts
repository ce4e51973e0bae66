import type { CarFilterQuery } from '@/areas/discover/vehicles/carFilters'
import type { ForumBoard } from '@/areas/forum/boards/forumBoard'
import type { DiscoverChannel } from '@/areas/forum/listings/channels'
import type { Listing } from '@/areas/forum/listings/listing'

export interface ChannelFilters {
  /** The region whose posts are listed; empty for the whole country. */
  regionId: string
  sort: 'latest' | 'hot'
  intent: string
  subcategory: string
  /** As last applied. */
  cars: CarFilterQuery
}

export function initialFilters(channel: DiscoverChannel, query: Record<string, string>): ChannelFilters {
  const known = (codes: readonly string[], code: string) => (codes.includes(code) ? code : 'all')
  return {
    regionId: '',
    sort: 'latest',
    intent: known(channel.intents, query.intent),
    subcategory: channel.fixedSubcategory ?? known(channel.subcategories, query.subcategory),
    cars: {},
  }
}

export const findChannelBoard = (channel: DiscoverChannel, boards: readonly ForumBoard[]) =>
  boards.find(({ code, name, title }) =>
    [code, name, title].some((word) => channel.categoryAliases.includes(word.toLowerCase())),
  )

interface ChipParams {
  intent_code?: string
  biz_status?: string
  sub_category_code?: string
}

/** The chips in the server's words. Those of mutual aid ask for a state in place of an intent. */
export function chipParams(channel: DiscoverChannel, { intent, subcategory }: ChannelFilters): ChipParams {
  const byIntent =
    channel.code === 'tasukeai'
      ? { biz_status: intent === 'resolved' ? 'resolved' : 'ongoing' }
      : { intent_code: intent }
  return { ...(intent !== 'all' && byIntent), ...(subcategory !== 'all' && { sub_category_code: subcategory }) }
}

export const listParams = (channel: DiscoverChannel, filters: ChannelFilters) => ({
  area_id: filters.regionId,
  order: filters.sort === 'hot' ? 'comments_count_desc' : 'time_desc',
  ...chipParams(channel, filters),
  ...filters.cars,
})

/** Older back-ends ignore the chips, so the rows are checked again. */
export const fitsChips = (listing: Listing, chips: ChipParams): boolean =>
  (!chips.biz_status || chips.biz_status === (listing.status || 'ongoing')) &&
  (!chips.intent_code || chips.intent_code === listing.intent) &&
  (!chips.sub_category_code || chips.sub_category_code === listing.subcategory)
