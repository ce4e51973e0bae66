// A slot forms, that is, goes ahead, once the orders paid into it reach its target in yen.

import { nowInSeconds } from '@/lib/nowInSeconds'
import { arrivalOf, readSlot, type ScheduledPickupReservation, type ScheduledPickupSlot } from './pickupRecords'

const BOOKED = ['paid', 'formed', 'packing', 'ready', 'arrived', 'picked_up']
const COLLECTING = ['open', 'locked']
const FORMED = ['formed', 'packing', 'departed', 'arrived', 'completed']

export function scheduledPickupFormation(reservation?: ScheduledPickupReservation | null, now = nowInSeconds()) {
  const slot = reservation?.slot ?? readSlot(null)
  const reservationState = reservation?.state ?? ''
  const target = Math.max(1, slot.minPaidAmount ?? reservation?.snapshot.minPaidAmount ?? 1)
  const remaining = Math.max(0, target - slot.paidAmount)
  const bookingCutoff = Math.max(0, slot.bookingCutoff || (reservation?.snapshot.bookingCutoff ?? 0))
  const booked = BOOKED.includes(reservationState)
  const waiting = booked && remaining > 0 && COLLECTING.includes(slot.state)
  const shareable = (waiting && slot.state === 'open') || (booked && slot.state === 'formed')
  const start = reservation ? arrivalOf(reservation).arrivalStart : 0
  const full = slot.capacity !== null && slot.capacity > 0 && slot.reservedCount >= slot.capacity
  return {
    target,
    paid: slot.paidAmount,
    remaining,
    reservationState,
    slotState: slot.state,
    bookingCutoff,
    waiting,
    formed: FORMED.includes(slot.state),
    canShare: shareable && bookingCutoff > now && (!start || start > now) && !full,
  }
}
export type ScheduledPickupFormationState = ReturnType<typeof scheduledPickupFormation>

export const paidPercent = ({ paid, target }: { paid: number; target: number }): number =>
  Math.min(100, Math.round((paid / target) * 100))

export function hasScheduledPickupCapacity(slot?: ScheduledPickupSlot | null): boolean {
  if (!slot) return false
  return (slot.capacity !== null && slot.capacity <= 0) || slot.remaining === null || slot.remaining > 0
}

export const scheduledPickupAmountNeeded = (slot: ScheduledPickupSlot): number =>
  Math.max(0, Math.max(1, slot.minPaidAmount ?? slot.minPaidOrders) - slot.paidAmount)
