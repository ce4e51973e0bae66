// The fields of a post on a classified channel, and how they follow the board, the intent and the price mode.

import { amountUnitsFor, type DiscoverChannel, tradesGoods } from '@/areas/forum/listings/channels'
import { type ListingTerms, readListingTerms } from '@/areas/forum/listings/listing'
import { emptyVehicleFields, readVehicleFields, type VehicleFieldValues } from '@/areas/forum/listings/vehicleFields'
import type { DiscoverListingFields } from '@/areas/forum/listings/wire'
import {
  getDefaultDiscoverPriceMode,
  type PriceMode,
  supportsDiscoverPriceMode,
} from '@/areas/publish/listing/priceModes'
import { type Fields, rawTextOf, textOf } from '@/lib/fields'
import { formatPrice } from '@/lib/prices'

/**
 * The terms of a listing as they are typed, amounts as digits, and what goes with them. They stay while the author looks
 * at another choice: `amountsOf` tells what counts.
 */
export interface ListingFields extends Record<keyof ListingTerms, string> {
  /** The channel that these fields were filled in for. */
  channelCode: string
  amountMode: PriceMode
  vehicleFields: VehicleFieldValues
  /** Never taken over: the seller confirms the notice each time. */
  vehicleNoticeAgreed: boolean
}

export function readListingFields(terms: Record<keyof ListingTerms, unknown>, vehicle: unknown): ListingFields {
  const intent = textOf(terms.intent)
  // The 0 yen of a gift were typed by nobody.
  const given = intent === 'free' ? [] : [terms.amountMin, terms.amountMax]
  const [amountMin = '', amountMax = ''] = given.map((yen) => formatPrice(rawTextOf(yen), ''))
  return {
    intent,
    subcategory: textOf(terms.subcategory),
    amountMin,
    amountMax,
    amountUnit: textOf(terms.amountUnit) || 'total',
    channelCode: '',
    // A range may be open at one end.
    amountMode: amountMin === amountMax ? 'fixed' : 'range',
    vehicleFields: readVehicleFields(vehicle),
    vehicleNoticeAgreed: false,
  }
}

export const listingFieldsOfPost = (post: Fields): ListingFields => readListingFields(readListingTerms(post), post)

export const discoverSubcategoryOptions = (channel: DiscoverChannel): string[] =>
  channel.subcategories.filter((code) => code !== 'all')

export const isGiveaway = (form: ListingFields): boolean => tradesGoods(form.channelCode) && form.intent === 'free'

export const showPriceModeSelector = (form: ListingFields): boolean =>
  supportsDiscoverPriceMode(form.channelCode, form.intent)

/** One amount is asked for, not two. */
export const hasFixedPrice = (form: ListingFields): boolean =>
  showPriceModeSelector(form) && form.amountMode === 'fixed'

/** The lowest and the highest amount under the present intent and price mode. */
export function amountsOf(form: ListingFields): [min: string, max: string] {
  if (isGiveaway(form)) return ['0', '0']
  const { amountMin, amountMax } = form
  return hasFixedPrice(form) ? [amountMin || amountMax, amountMin || amountMax] : [amountMin, amountMax]
}

/** The first of the wanted values that is on offer, else the first offer. */
const pick = (offered: readonly string[], ...wanted: (string | undefined)[]): string =>
  [...wanted, offered[0]].find((value) => value && offered.includes(value)) ?? ''

export function selectPriceMode(form: ListingFields, mode: PriceMode): void {
  if (mode === 'range' && form.amountMin === form.amountMax) form.amountMax = ''
  form.amountMode = mode
}

export function selectDiscoverIntent(form: ListingFields, channel: DiscoverChannel, intent: string): void {
  if (intent !== form.intent) {
    if (intent === 'sell') {
      // Who had chosen one price before finds one again, not the range that it had replaced.
      if (hasFixedPrice(form)) [form.amountMin, form.amountMax] = amountsOf(form)
      form.amountMode = 'fixed'
    } else if (form.intent === 'sell' && form.amountMin !== form.amountMax) form.amountMode = 'range'
    form.intent = intent
  }
  form.amountUnit = pick(amountUnitsFor(channel, intent), form.amountUnit) || 'total'
}

/** Keeps every choice that the board's channel offers too. What an address wishes for comes first. */
export function normalizeDiscoverFieldsForBoard(
  form: ListingFields,
  channel: DiscoverChannel | undefined,
  wished: { intent?: string; subcategory?: string } = {},
): void {
  if (!channel) return void Object.assign(form, listingFieldsOfPost({}))
  if (channel.code !== form.channelCode) {
    const amountMode = getDefaultDiscoverPriceMode(channel.code)
    Object.assign(form, { amountMin: '', amountMax: '', channelCode: channel.code, amountMode })
  }
  if (channel.code !== 'cars') Object.assign(form, { vehicleFields: emptyVehicleFields(), vehicleNoticeAgreed: false })
  const subcategories = discoverSubcategoryOptions(channel)
  form.subcategory = pick(subcategories, wished.subcategory, form.subcategory)
  selectDiscoverIntent(form, channel, pick(channel.publishIntents, wished.intent, form.intent))
}

export function listingPayload(
  form: ListingFields,
  channel: DiscoverChannel,
): Omit<DiscoverListingFields, 'biz_status'> {
  const [min, max] = amountsOf(form)
  return {
    discover_schema_version: 1,
    intent_code: form.intent,
    sub_category_code: form.subcategory,
    amount_unit: pick(amountUnitsFor(channel, form.intent), form.amountUnit) || 'total',
    amount_min: min ? Number(min) : null,
    amount_max: max ? Number(max) : null,
  }
}
