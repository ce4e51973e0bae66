// The fields of the sample listings, from their marks; text/README.md says how they are written.

import type { VehiclePayload } from '../../../src/areas/forum/listings/vehicleFields'
import type { DiscoverListingFields } from '../../../src/areas/forum/listings/wire'

/** "2027-03" */
function monthFromNow(months: number): string {
  const today = new Date()
  // `Date.UTC` carries surplus months into the next year: in November, month 10, adding 5 gives
  // 15, which is April. The day defaults to the first, so no short month can push the result
  // further.
  return new Date(Date.UTC(today.getFullYear(), today.getMonth() + months)).toISOString().slice(0, 7)
}

/**
 * Tests the text, not the number, so "0" stays 0 while an empty or absent text becomes null.
 */
const numberOrNull = (text?: string) => (text ? Number(text) : null)

function vehicleOf(car: string): VehiclePayload {
  // Words are split at spaces, so a name of two words is written with "_". A "?" holds the place
  // of something unknown and becomes empty.
  const [brand = '', model = '', year, mileage, inspection = '', repair] = car
    .split(' ')
    .map((word) => (word === '?' ? '' : word.replaceAll('_', ' ')))
  // An inspection with a digit counts the months it still runs; another word means none, and an
  // empty one unknown.
  const hasMonth = /\d/.test(inspection)
  return {
    vehicle_brand: brand,
    vehicle_model: model,
    vehicle_year: numberOrNull(year),
    vehicle_mileage: numberOrNull(mileage),
    vehicle_inspection_status: hasMonth ? 'valid' : inspection ? 'none' : 'unknown',
    vehicle_inspection_month: hasMonth ? monthFromNow(Number(inspection)) : '',
    vehicle_repair_history: repair === 'none' || repair === 'yes' ? repair : 'unknown',
  }
}

export function listingOf({
  intent,
  kind,
  price = '',
  state,
  car = '',
}: Record<string, string>): DiscoverListingFields {
  // "500-800/month" gives 500, 800 and the unit "month"; a single number is both minimum and
  // maximum, and no number leaves both null. Digits have to be unbroken, since "1,200" would be
  // read as 1 to 200.
  const [min, max = min] = intent === 'free' ? ['0'] : (price.match(/\d+/g) ?? [])
  return {
    intent_code: intent,
    sub_category_code: kind,
    amount_min: numberOrNull(min),
    amount_max: numberOrNull(max),
    amount_unit: /[a-z]+$/.exec(price)?.[0] ?? 'total',
    biz_status: state || 'ongoing',
    discover_schema_version: 1,
    ...(kind === 'car' && vehicleOf(car)),
  }
}
