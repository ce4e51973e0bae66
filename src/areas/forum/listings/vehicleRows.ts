/*
 * Builds the labelled facts of a used car from its listing, its place and a name that the caller
 * has already looked up. Small helpers word one fact each and return an empty string for what
 * isn't known. `buildVehicleRows` then keeps the basic rows regardless and drops the empty ones
 * about the car's condition.
 */
import { resolveForumPostLocation } from '@/areas/forum/boards/forumNames'
import type { Listing } from '@/areas/forum/listings/listing'
import { formatDiscoverAmount } from '@/areas/forum/listings/listingAmount'
import type { PostPlace } from '@/areas/forum/posts/postPlace'
import texts from '@/areas/forum/texts/vehicle'
import { formatCount } from '@/i18n/counts'
import { useText } from '@/i18n/useText'
import { numberOf } from '@/lib/fields'
import { monthText } from '@/lib/time'
import { isInspectionMonth, type VehicleFieldValues } from './vehicleFields'

const t = useText(texts)

export interface VehicleRow {
  key: 'brandModel' | 'year' | 'price' | 'region' | 'mileage' | 'inspection' | 'repairHistory'
  label: string
  value: string
}

/**
 * The field is text, so an empty one must be caught before `Number` turns it into 0. A stated "0"
 * passes, since it is a non-empty string.
 */
function mileageText({ vehicle_mileage: mileage }: VehicleFieldValues): string {
  const km = Number(mileage)
  return mileage && Number.isFinite(km) && km >= 0 ? `${formatCount(km)} ${t('unitKm')}` : ''
}

function inspectionText(car: VehicleFieldValues, now: Date): string {
  const { vehicle_inspection_status: status, vehicle_inspection_month: month } = car
  if (status === 'unknown') return ''
  // Without a month the status itself serves as the text key, so its values must exist in the
  // vehicle texts.
  if (!month) return t(status)
  const thisMonth = monthText(now)
  // Months compare as text, which is right because year and month have fixed widths: "2026-12"
  // sorts before "2027-01". The current month still counts as valid, and a month in another form
  // is never called expired.
  return t(isInspectionMonth(month) && month < thisMonth ? 'inspectionExpired' : 'inspectionUntil', { month })
}

const repairText = ({ vehicle_repair_history: history }: VehicleFieldValues): string =>
  history === 'unknown' ? '' : t(history === 'yes' ? 'repairYes' : 'repairNone')

/**
 * The facts of a used car; none for any other post. The first four are there even without a value. `name` is make and
 * model in words, which the catalog knows.
 */
export function buildVehicleRows(
  { listing, place }: { listing: Listing | null; place: PostPlace },
  name: string,
  now = new Date(),
): VehicleRow[] {
  if (!listing?.vehicle) return []
  const car = listing.vehicle
  const wanted = listing.intent === 'wanted'
  const year = numberOf(car.vehicle_year)
  const row = (key: VehicleRow['key'], value: string, label = t(key)) => ({ key, label, value })
  const condition = [
    row('mileage', mileageText(car)),
    row('inspection', inspectionText(car, now)),
    row('repairHistory', repairText(car)),
  ]
  return [
    row('brandModel', name || (wanted ? t('unlimitedModel') : '')),
    row('year', year > 0 ? year + t('yearSuffix') : wanted ? t('unlimitedYear') : ''),
    row('price', formatDiscoverAmount(listing), t(wanted ? 'budget' : 'price')),
    row('region', resolveForumPostLocation(place)),
    ...(wanted ? [] : condition.filter(({ value }) => value)),
  ]
}
