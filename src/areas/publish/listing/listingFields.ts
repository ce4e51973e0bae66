// The fields of a post on a classified channel, and how they follow the board, the intent and the price mode.
import { amountUnitsFor, type DiscoverChannel, tradesGoods } from '@/areas/forum/listings/channels'
import { emptyVehicleFields, readVehicleFields } from '@/areas/forum/listings/vehicleFields'
import {
  getDefaultDiscoverPriceMode,
  type PriceMode,
  supportsDiscoverPriceMode,
} from '@/areas/publish/listing/priceModes'
import { type Fields, rawTextOf, textOf } from '@/lib/fields'
import { formatPrice } from '@/lib/prices'

/** From a draft, which stores the fields under their own names; what it lacks gets its default. */
export function readListingFields(draft: Fields) {
  const [amountMin, amountMax] = [draft.amountMin, draft.amountMax].map((yen) => formatPrice(rawTextOf(yen), ''))
  const modes: PriceMode[] = ['fixed', 'range']
  return {
    /** The channel that these fields were filled in for. */
    structuredChannelCode: textOf(draft.structuredChannelCode),
    selectedIntentCode: textOf(draft.selectedIntentCode),
    selectedSubcategoryCode: textOf(draft.selectedSubcategoryCode),
    amountMin,
    amountMax,
    amountUnit: textOf(draft.amountUnit) || 'total',
    // A range may be open at one end.
    amountMode: modes.find((mode) => mode === draft.amountMode) ?? (amountMin === amountMax ? 'fixed' : 'range'),
    vehicleFields: readVehicleFields(draft.vehicleFields ?? draft),
    /** Never taken over: the seller confirms the notice each time. */
    vehicleNoticeAgreed: false,
  }
}

export type ListingFields = ReturnType<typeof readListingFields>

export const discoverSubcategoryOptions = (channel: DiscoverChannel): string[] =>
  channel.subcategories.filter((code) => code !== 'all')

export const isGiveaway = (form: ListingFields): boolean =>
  tradesGoods(form.structuredChannelCode) && form.selectedIntentCode === 'free'

export const showPriceModeSelector = (form: ListingFields): boolean =>
  supportsDiscoverPriceMode(form.structuredChannelCode, form.selectedIntentCode)

/** One amount is asked for, not two. */
export const hasFixedPrice = (form: ListingFields): boolean =>
  showPriceModeSelector(form) && form.amountMode === 'fixed'

/** The first of the wanted values that is on offer, else the first offer. */
const pick = (offered: readonly string[], ...wanted: (string | undefined)[]): string =>
  [...wanted, offered[0]].find((value) => value && offered.includes(value)) ?? ''

function setAmounts(form: ListingFields, yen: string): void {
  form.amountMin = yen
  form.amountMax = yen
}

export function selectPriceMode(form: ListingFields, mode: PriceMode): void {
  if (mode === 'fixed') setAmounts(form, form.amountMin || form.amountMax)
  else if (form.amountMode === 'fixed' && form.amountMin === form.amountMax) form.amountMax = ''
  form.amountMode = mode
}

export function selectDiscoverIntent(form: ListingFields, channel: DiscoverChannel, intent: string): void {
  if (intent !== form.selectedIntentCode) {
    if (isGiveaway(form)) setAmounts(form, '')
    form.selectedIntentCode = intent
    if (intent === 'sell') selectPriceMode(form, 'fixed')
    // Who looks for a car can't tell its mileage or its past.
    const { vehicle_brand, vehicle_model, vehicle_year } = form.vehicleFields
    if (intent === 'wanted') form.vehicleFields = readVehicleFields({ vehicle_brand, vehicle_model, vehicle_year })
  }
  if (isGiveaway(form)) setAmounts(form, '0')
  form.amountUnit = pick(amountUnitsFor(channel, intent), form.amountUnit) || 'total'
}

/** Keeps every choice that the board's channel offers too. What an address wishes for comes first. */
export function normalizeDiscoverFieldsForBoard(
  form: ListingFields,
  channel: DiscoverChannel | undefined,
  wished: { intent?: string; subcategory?: string } = {},
): void {
  if (!channel) return void Object.assign(form, readListingFields({}))
  if (channel.code !== form.structuredChannelCode) {
    setAmounts(form, '')
    form.structuredChannelCode = channel.code
    form.amountMode = getDefaultDiscoverPriceMode(channel.code)
  }
  if (channel.code !== 'cars') Object.assign(form, { vehicleFields: emptyVehicleFields(), vehicleNoticeAgreed: false })
  const subcategories = discoverSubcategoryOptions(channel)
  form.selectedSubcategoryCode = pick(subcategories, wished.subcategory, form.selectedSubcategoryCode)
  selectDiscoverIntent(form, channel, pick(channel.publishIntents, wished.intent, form.selectedIntentCode))
}

/** Whole yen of at most nine digits for "¥1,234.6"; undefined for what is no amount. */
export function parseAmountInput(typed: string): string | undefined {
  const text = typed.trim().replace(/^[¥￥]\s*/, '')
  if (text && !/^(\d+|\d{1,3}(,\d{3})+)(\.\d+)?$/.test(text)) return undefined
  const yen = formatPrice(text.replaceAll(',', ''), '')
  return /^\d{0,9}$/.test(yen) ? yen : undefined
}

export function listingPayload(form: ListingFields, channel: DiscoverChannel) {
  const [min, max] = isGiveaway(form)
    ? ['0', '0']
    : [form.amountMin, hasFixedPrice(form) ? form.amountMin : form.amountMax]
  return {
    discover_schema_version: 1,
    intent_code: form.selectedIntentCode,
    sub_category_code: form.selectedSubcategoryCode,
    amount_unit: pick(amountUnitsFor(channel, form.selectedIntentCode), form.amountUnit) || 'total',
    amount_min: min ? Number(min) : null,
    amount_max: max ? Number(max) : null,
  }
}
