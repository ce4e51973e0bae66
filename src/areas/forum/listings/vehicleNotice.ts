import type { Listed } from '@/areas/forum/listings/listing'
import { vehicleT } from './vehicleT'

interface VehicleNoticeRecord {
  /** The author shows as a certified dealer. */
  dealer: boolean
  text: string
  /** In the dealer's own words; may be empty. */
  guarantee: string
}

/** Null for a post that is no used car. */
export function vehicleTransactionNotice({
  listing,
  isDealer,
}: Listed & { isDealer: boolean }): VehicleNoticeRecord | null {
  if (!listing?.vehicle) return null
  return {
    dealer: isDealer,
    text: vehicleT(isDealer ? 'dealerDisclaimer' : 'personalDisclaimer'),
    guarantee: listing.guarantee,
  }
}
