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

/** The first of the wanted slots that has room, else the only one that has. */
export function pickSlot({ slots }: ScheduledPickupPoint, ...wanted: (number | undefined)[]) {
  const open = slots.filter(hasScheduledPickupCapacity)
  return wanted.map((id) => withId(open, id)).find(Boolean) ?? theOnly(open)
}

export function pickupChoiceOf(shop: Shop, selections: PickupSelections) {
  const selection: ScheduledPickupSelection | undefined = selections[shop.shopId]
  const point = withId(shop.pickupPoints, selection?.pointId)
  const slot = withId(point?.slots ?? [], selection?.slotId)
  return { point, slot, homeDelivery: scheduledPickupHomeDeliverySelected(selection, slot) }
}

/**
 * What the buyer has chosen stays while it is offered; nothing takes its place. A slot without the home delivery that
 * was chosen is no longer the chosen slot.
 */
function keepSelection(
  { pickupPoints, homeDelivery: quoted }: Shop,
  before: ScheduledPickupSelection,
): ScheduledPickupSelection {
  const point = withId(pickupPoints, before.pointId)
  const slot = withId(point?.slots.filter(hasScheduledPickupCapacity) ?? [], before.slotId)
  const homeDelivery = quoted && scheduledPickupHomeDeliverySelected(before, slot)
  const isLost = before.homeDelivery && !homeDelivery
  return { pointId: point?.id ?? 0, slotId: (!isLost && slot?.id) || 0, homeDelivery }
}

/**
 * The choices under a new quote: what is still offered, else what was shared, else the only choice there is. With
 * `keeps`, nobody but the buyer chooses.
 */
export function syncScheduledPickupSelections(
  shops: readonly Shop[],
  previous: PickupSelections,
  shared: SharedPickup,
  keeps = false,
): PickupSelections {
  const isShared = ({ id, slots }: ScheduledPickupPoint) =>
    withId(slots, shared.slotId) && [0, id].includes(shared.pointId)
  const entries = shops.flatMap((shop) => {
    const { shopId, pickupPoints, homeDelivery: quoted } = shop
    const before: ScheduledPickupSelection | undefined = previous[shopId]
    // Without points, the quote is for another way of delivery.
    if (before && !pickupPoints.length) return [[shopId, before]]
    if (before && keeps) return [[shopId, keepSelection(shop, before)]]
    const point = withId(pickupPoints, before?.pointId) ?? pickupPoints.find(isShared) ?? theOnly(pickupPoints)
    if (!point) return []
    const slot = pickSlot(point, before?.slotId, shared.slotId)
    const homeDelivery = quoted && scheduledPickupHomeDeliverySelected(before, slot)
    return [[shopId, { pointId: point.id, slotId: slot?.id ?? 0, homeDelivery }]]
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
