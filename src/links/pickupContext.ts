// The pickup point and slot that a shared link names. They travel from page to page, up to checkout.

import { numberOf, recordOf } from '@/lib/fields'
import { type PageLink, pageLink } from '@/lib/pageLink'
import { positiveId } from './pickupHelp'

/** Each is a positive whole number, or empty. */
type PickupShareContext = Record<'pickup_point_id' | 'pickup_slot_id', string>

/** From a page's query, or any record with the two fields. */
function normalizePickupShareContext(source: unknown): PickupShareContext {
  const { pickup_point_id, pickup_slot_id } = recordOf(source)
  return { pickup_point_id: positiveId(pickup_point_id), pickup_slot_id: positiveId(pickup_slot_id) }
}

/** Also for a whole web address. */
export const appendPickupShareContext = <Link extends string>(url: Link, context: unknown) =>
  (url && pageLink(url as PageLink, normalizePickupShareContext(context))) as Link extends PageLink ? PageLink : string

/** The same pair as a product and checkout take it: numbers, 0 for none. */
export interface SharedPickup {
  pointId: number
  slotId: number
}

export const readSharedPickup = (query: Record<string, string>): SharedPickup => ({
  pointId: Math.max(0, numberOf(query.pickup_point_id)),
  slotId: Math.max(0, numberOf(query.pickup_slot_id)),
})

/** Without a slot, the point alone is not passed on. */
export const withSharedPickup = (link: PageLink, { pointId, slotId }: SharedPickup) =>
  slotId ? pageLink(link, { pickup_point_id: pointId, pickup_slot_id: slotId }) : link
