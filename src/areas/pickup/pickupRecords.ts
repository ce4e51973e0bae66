// A shop brings goods to its pickup points in time slots, and a buyer books a place in one by paying the order.
// Times are seconds, amounts yen.

import { finiteOf, flagOf, isRecord, listOf, numberOf, recordOf, textOf } from '@/lib/fields'
import { safeJsonParse } from '@/lib/safeJson'
import { scheduledPickupPointImages } from './pointImages'

const isPresent = (value: unknown) => value !== undefined && value !== null

/** Null where the server leaves it out; 0 is a value. */
const optionalNumber = (value: unknown) => (isPresent(value) ? numberOf(value) : null)

export function readSlot(row: unknown) {
  const slot = recordOf(row)
  const fee = finiteOf(slot.home_delivery_fee)
  return {
    id: numberOf(slot.id),
    state: textOf(slot.state),
    arrivalStart: numberOf(slot.arrival_start),
    arrivalEnd: numberOf(slot.arrival_end),
    bookingCutoff: numberOf(slot.booking_cutoff),
    /** Not above 0: unlimited. Null: unknown, and `remaining` decides. */
    capacity: slot.capacity === null || slot.capacity === '' ? 0 : finiteOf(slot.capacity),
    remaining: optionalNumber(slot.remaining),
    reservedCount: numberOf(slot.reserved_count),
    minPaidAmount: optionalNumber(slot.min_paid_amount),
    /** The target as older back-ends name it. */
    minPaidOrders: numberOf(slot.min_paid_orders),
    paidAmount: Math.max(0, numberOf(slot.paid_amount ?? slot.paid_count)),
    /** Null where home delivery is not offered. */
    homeDeliveryFee: flagOf(slot.home_delivery_enabled) && fee !== null && fee >= 0 ? fee : null,
    delayMinutes: numberOf(slot.delay_minutes),
    exceptionNote: textOf(slot.exception_note),
  }
}
export type ScheduledPickupSlot = ReturnType<typeof readSlot>

export const POINT_TEXT_FIELDS = [
  'name',
  'address',
  'meetingGuide',
  'rainPlan',
  'parkingInfo',
  'accessibility',
] as const
export type PointTextField = (typeof POINT_TEXT_FIELDS)[number]

function readCoordinates(latitudeField: unknown, longitudeField: unknown) {
  const [latitude, longitude] = [finiteOf(latitudeField), finiteOf(longitudeField)]
  if (latitude === null || longitude === null || Math.abs(latitude) > 90 || Math.abs(longitude) > 180) return null
  return latitude || longitude ? { latitude, longitude } : null
}

const readPreset = (value: unknown) =>
  new Map(Object.entries(recordOf(safeJsonParse(value))).map(([tag, text]) => [tag, textOf(text)]))

export function readPickupPoint(row: unknown) {
  const point = recordOf(row)
  return {
    id: numberOf(point.id),
    name: textOf(point.name),
    address: textOf(point.address),
    meetingGuide: textOf(point.meeting_guide),
    rainPlan: textOf(point.rain_plan),
    parkingInfo: textOf(point.parking_info),
    accessibility: textOf(point.accessibility),
    /** The shop's own translations, by language tag. */
    presets: {
      name: readPreset(point.name_i18n),
      address: readPreset(point.address_i18n),
      meetingGuide: readPreset(point.meeting_guide_i18n),
      rainPlan: readPreset(point.rain_plan_i18n),
      parkingInfo: readPreset(point.parking_info_i18n),
      accessibility: readPreset(point.accessibility_i18n),
    },
    coordinates: readCoordinates(point.latitude, point.longitude),
    mapUrl: textOf(point.map_url),
    contactPhone: textOf(point.contact_phone),
    images: scheduledPickupPointImages(point),
    slots: readSlots(point.slots),
  }
}
export type ScheduledPickupPoint = ReturnType<typeof readPickupPoint>

export const readSlots = (rows: unknown): ScheduledPickupSlot[] => listOf(rows).filter(isRecord).map(readSlot)
export const readPickupPoints = (rows: unknown): ScheduledPickupPoint[] =>
  listOf(rows).filter(isRecord).map(readPickupPoint)

export function readReservation(row: unknown) {
  if (!isRecord(row)) return null
  const snapshot = recordOf(row.snapshot)
  return {
    id: numberOf(row.id),
    reservationNo: textOf(row.reservation_no),
    state: textOf(row.state),
    canReschedule: !!row.can_reschedule,
    slot: readSlot(row.slot),
    /** As it was when the place was booked. */
    snapshot: {
      pointId: numberOf(snapshot.point_id),
      point: readPickupPoint(snapshot.point),
      arrivalStart: numberOf(snapshot.arrival_start),
      arrivalEnd: numberOf(snapshot.arrival_end),
      bookingCutoff: numberOf(snapshot.booking_cutoff),
      minPaidAmount: numberOf(snapshot.min_paid_amount ?? snapshot.min_paid_orders),
      homeDelivery: flagOf(snapshot.pickup_home_delivery),
      homeDeliveryFee: Math.max(0, numberOf(snapshot.home_delivery_fee)),
    },
  }
}
export type ScheduledPickupReservation = NonNullable<ReturnType<typeof readReservation>>

/** The slot's window, or the booked one where the slot tells none. */
export const arrivalOf = ({ slot, snapshot }: ScheduledPickupReservation) => ({
  arrivalStart: slot.arrivalStart || snapshot.arrivalStart,
  arrivalEnd: slot.arrivalEnd || snapshot.arrivalEnd,
})
