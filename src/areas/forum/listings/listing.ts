import type { WirePerson } from '@/areas/forum/people/wire'
import { finiteOf, firstText, isRecord, recordOf, textOf } from '@/lib/fields'
import { wireOf } from '@/lib/wire'
import { type ChannelCode, type DiscoverChannel, getChannelByCode } from './channels'
import { hasCertifiedDealerIdentity, isUsedCarPost } from './dealers'
import { readVehicleFields, type VehicleFieldValues } from './vehicleFields'
import type { DiscoverListingFields } from './wire'

/** What its author states. The compose form takes its fields from here, so none is lost when a post is edited. */
export interface ListingTerms {
  intent: string
  subcategory: string
  /** Yen; null when it isn't given. */
  amountMin: number | null
  amountMax: number | null
  /** In lower case; empty for the usual one of the channel. */
  amountUnit: string
}

/** What a post on a channel's board offers or looks for. */
export interface Listing extends ListingTerms {
  channelCode: ChannelCode
  /** In lower case: "ongoing", "reserved", "completed", "resolved", or empty. */
  status: string
  /** Null for all but a used car. */
  vehicle: VehicleFieldValues | null
  /** The author's guarantee text, when the author shows as a certified dealer. */
  guarantee: string
}

/** A post, as far as the rules of listings need it. */
export interface Listed {
  listing: Listing | null
}

export function readListingTerms(post: unknown): ListingTerms {
  const row = wireOf<DiscoverListingFields>(post)
  return {
    intent: firstText(row.intent_code, row.intent),
    subcategory: firstText(row.sub_category_code, row.subcategory_code),
    amountMin: finiteOf(row.amount_min),
    amountMax: finiteOf(row.amount_max),
    amountUnit: textOf(row.amount_unit).toLowerCase(),
  }
}

export function readListing(post: unknown, channel: DiscoverChannel): Listing {
  const { user } = recordOf(post)
  return {
    ...readListingTerms(post),
    channelCode: channel.code,
    status: textOf(wireOf<DiscoverListingFields>(post).biz_status).toLowerCase(),
    vehicle: isUsedCarPost(post) ? readVehicleFields(post) : null,
    guarantee: hasCertifiedDealerIdentity(user, post) ? textOf(wireOf<WirePerson>(user).dealer_guarantee_summary) : '',
  }
}

/** A record of ours that comes back from storage. */
export function readCachedListing(cached: unknown): Listing | null {
  if (!isRecord(cached)) return null
  return {
    channelCode: getChannelByCode(textOf(cached.channelCode)).code,
    intent: textOf(cached.intent),
    subcategory: textOf(cached.subcategory),
    amountMin: finiteOf(cached.amountMin),
    amountMax: finiteOf(cached.amountMax),
    amountUnit: textOf(cached.amountUnit),
    status: textOf(cached.status),
    vehicle: cached.vehicle ? readVehicleFields(cached.vehicle) : null,
    guarantee: textOf(cached.guarantee),
  }
}
