// A slot may offer to bring the goods to the buyer's address for a fee. The buyer chooses once for each shop.

import { DELIVERY_METHODS } from '@/areas/mall/deliveryMethods'
import { rawTextOf } from '@/lib/fields'
import type { ScheduledPickupPoint, ScheduledPickupReservation, ScheduledPickupSlot } from './pickupRecords'

/** An id is 0 while nothing is chosen. */
export interface ScheduledPickupSelection {
  pointId: number
  slotId: number
  homeDelivery: boolean
}

type ScheduledPickupPreviewSelections = Record<
  string,
  { scheduled_pickup_point_id: number; scheduled_pickup_slot_id: number; pickup_home_delivery: 0 | 1 }
>

/** 0 for anything but plain digits. */
const validId = (value: unknown): number =>
  /^[1-9]\d*$/.test(rawTextOf(value)) && Number.isSafeInteger(Number(value)) ? Number(value) : 0

export function scheduledPickupHomeDeliveryOffer(slot?: ScheduledPickupSlot | null) {
  const fee = slot?.homeDeliveryFee ?? null
  return { enabled: fee !== null, fee: fee ?? 0 }
}

export function scheduledPickupHomeDeliverySelected(
  selection?: ScheduledPickupSelection | null,
  slot?: ScheduledPickupSlot | null,
): boolean {
  if (!selection?.homeDelivery || !validId(selection.slotId)) return false
  return selection.slotId === slot?.id && scheduledPickupHomeDeliveryOffer(slot).enabled
}

/** Goes with every request for a quote, so that the server can add the fee. */
export function buildScheduledPickupPreviewSelections(
  shops: readonly { shopId: string | number; pickupPoints: readonly ScheduledPickupPoint[] }[],
  selections: Readonly<Record<string, ScheduledPickupSelection | undefined>>,
  deliveryMethod: number,
): ScheduledPickupPreviewSelections {
  const preview: ScheduledPickupPreviewSelections = {}
  if (deliveryMethod !== DELIVERY_METHODS.SCHEDULED_PICKUP) return preview
  for (const { shopId, pickupPoints } of shops) {
    if (!validId(shopId)) continue
    const selection = selections[shopId]
    const [pointId, slotId] = [validId(selection?.pointId), validId(selection?.slotId)]
    const slot = pickupPoints.find(({ id }) => id === pointId)?.slots.find(({ id }) => id === slotId)
    preview[shopId] = {
      scheduled_pickup_point_id: pointId,
      scheduled_pickup_slot_id: slotId,
      pickup_home_delivery: scheduledPickupHomeDeliverySelected(selection, slot) ? 1 : 0,
    }
  }
  return preview
}

export function scheduledPickupHomeDeliverySnapshot(reservation?: ScheduledPickupReservation | null) {
  const snapshot = reservation?.snapshot
  return snapshot?.homeDelivery ? { selected: true, fee: snapshot.homeDeliveryFee } : { selected: false, fee: 0 }
}
