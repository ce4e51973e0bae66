// A shop's choice of pickup point and slot, and how it carries over from one quote to the next.

import { hasScheduledPickupCapacity } from '@/areas/pickup/formation'
import { type ScheduledPickupSelection, scheduledPickupHomeDeliverySelected } from '@/areas/pickup/homeDelivery'
import type { ScheduledPickupPoint } from '@/areas/pickup/pickupRecords'
import type { SharedPickup } from '@/links/pickupContext'
import type { CheckoutShopOrder } from './quote'

/** By shop id. */
export type PickupSelections = Record<string, ScheduledPickupSelection>
type Shop = Pick<CheckoutShopOrder, 'shopId' | 'pickupPoints' | 'homeDelivery'>

const theOnly = <T>(rows: readonly T[]) => (rows.length === 1 ? rows[0] : undefined)
const withId = <T extends { id: number }>(rows: readonly T[], id?: number) =>
  id ? rows.find((row) => row.id === id) : undefined

/** The wanted slot if it has room, else the only one that has. */
export function pickSlot({ slots }: ScheduledPickupPoint, wanted?: number) {
  const open = slots.filter(hasScheduledPickupCapacity)
  return withId(open, wanted) ?? theOnly(open)
}

export function pickupChoiceOf(shop: Shop, selections: PickupSelections) {
  const selection: ScheduledPickupSelection | undefined = selections[shop.shopId]
  const point = withId(shop.pickupPoints, selection?.pointId)
  const slot = withId(point?.slots ?? [], selection?.slotId)
  return { point, slot, homeDelivery: scheduledPickupHomeDeliverySelected(selection, slot) }
}

/** What the buyer has chosen stays while it is offered; nothing takes its place. */
function keepSelection(
  { pickupPoints, homeDelivery: quoted }: Shop,
  before: ScheduledPickupSelection,
  keepsHomeDelivery: boolean,
): ScheduledPickupSelection {
  const point = withId(pickupPoints, before.pointId)
  const slot = withId(point?.slots.filter(hasScheduledPickupCapacity) ?? [], before.slotId)
  const homeDelivery = quoted && scheduledPickupHomeDeliverySelected(before, slot)
  const isLost = keepsHomeDelivery && before.homeDelivery && !homeDelivery
  return { pointId: point?.id ?? 0, slotId: (!isLost && slot?.id) || 0, homeDelivery }
}

/**
 * The choices under a new quote. A shop that had none gets what was shared, else the only choice there is. With
 * `keepsHomeDelivery`, a slot without the home delivery that was chosen is no longer the chosen slot.
 */
export function syncScheduledPickupSelections(
  shops: readonly Shop[],
  previous: PickupSelections,
  shared: SharedPickup,
  keepsHomeDelivery = false,
): PickupSelections {
  const isShared = ({ id, slots }: ScheduledPickupPoint) =>
    withId(slots, shared.slotId) && [0, id].includes(shared.pointId)
  const entries = shops.flatMap((shop) => {
    const { shopId, pickupPoints } = shop
    const before: ScheduledPickupSelection | undefined = previous[shopId]
    // Without points, the quote is for another way of delivery.
    if (before) return [[shopId, pickupPoints.length ? keepSelection(shop, before, keepsHomeDelivery) : before]]
    const point = pickupPoints.find(isShared) ?? theOnly(pickupPoints)
    if (!point) return []
    return [[shopId, { pointId: point.id, slotId: pickSlot(point, shared.slotId)?.id ?? 0, homeDelivery: false }]]
  })
  return Object.fromEntries(entries)
}

/** With `dropsSlot`, those who wanted home delivery choose a slot again. */
export const withoutHomeDelivery = (selections: PickupSelections, dropsSlot = false): PickupSelections =>
  Object.fromEntries(
    Object.entries(selections).map(([id, { pointId, slotId, homeDelivery }]) => [
      id,
      { pointId, slotId: homeDelivery && dropsSlot ? 0 : slotId, homeDelivery: false },
    ]),
  )
