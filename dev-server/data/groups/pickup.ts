// Bookings of pickup slots. A booking's state and a slot's sum follow from the orders, so nothing is kept in step.

import { nowInSeconds } from '../../../src/lib/nowInSeconds'
import { Refusal } from '../../routes'
import { sample, type World } from '../../world'
import { orders, type SampleOrder } from '../order/orders'
import { pickupPoints, pickupSlots, type SampleSlot } from './pickupPoints'
import { slotClosed, slotFull } from './pickupRefusals'

/**
 * Knows nothing of its order: the link is the order's `reservationId`, and the state is worked out
 * from the order's phase and the slot.
 */
interface SampleReservation {
  id: number
  slot: SampleSlot
  /** Null for a buyer who comes to the point. */
  homeDeliveryFee: number | null
}

const reservations = sample((): SampleReservation[] => [])

/** Gives the booking's id, which the order keeps. */
export function reserveSlot(world: World, slot: SampleSlot, homeDelivery = false): number {
  // Counts up from 7001. The ids stay unique only as long as no booking is ever removed from the
  // list.
  const id = 7001 + reservations(world).length
  // The fee is noted at booking time. If the slot offers no home delivery its fee is null, and the
  // booking then counts as a pickup at the point.
  reservations(world).push({ id, slot, homeDeliveryFee: homeDelivery ? slot.homeDeliveryFee : null })
  return id
}

/** A sample order gets its booking when it is first asked for: in a formed slot, if its goods are on their way. */
export function reservationOf(world: World, order: SampleOrder): SampleReservation | undefined {
  if (order.deliveryMethod !== 4) return undefined
  if (!order.reservationId) {
    // Depends on the order of the shop's slots: the third for an order with a delivery time, the
    // first for any other. If the shop has no such slot, the order stays without a booking.
    const slot = pickupSlots(world).filter(({ point }) => point.shop_id === order.shop.id)[order.delivertime ? 2 : 0]
    // Keeping the id on the order makes later calls find this booking instead of adding another.
    if (slot) order.reservationId = reserveSlot(world, slot)
  }
  return reservations(world).find(({ id }) => id === order.reservationId)
}

/**
 * Asking for each order's booking also creates those that sample orders still lack, so the figures
 * include them. A closed order gives its place back by dropping out here.
 */
export const ordersIn = (world: World, slot: SampleSlot): SampleOrder[] =>
  orders(world).filter((order) => order.phase !== 'closed' && reservationOf(world, order)?.slot === slot)

export function slotRow(world: World, slot: SampleSlot) {
  const booked = ordersIn(world, slot)
  // The slot's own `paid` and `taken` are starting figures to which the orders are added. An
  // unpaid order takes a place but adds no money: starting from 300 paid and 5 taken, one paid and
  // one unpaid order of 120 each give 420 and 7.
  const paid = booked.reduce((sum, order) => sum + (order.paymenttime ? order.price : 0), slot.paid)
  const taken = slot.taken + booked.length
  // A failed slot stays cancelled however much was paid. `remaining` is null when there is no
  // capacity limit, and it stops at 0 if more is booked than fits.
  return {
    id: slot.id,
    state: slot.failed ? 'cancelled' : paid >= slot.target ? 'formed' : 'open',
    arrival_start: slot.start,
    arrival_end: slot.end,
    booking_cutoff: slot.cutoff,
    capacity: slot.capacity,
    remaining: slot.capacity ? Math.max(0, slot.capacity - taken) : null,
    reserved_count: taken,
    min_paid_amount: slot.target,
    paid_amount: paid.toFixed(2),
    home_delivery_enabled: Number(slot.homeDeliveryFee !== null),
    home_delivery_fee: slot.homeDeliveryFee ?? 0,
    delay_minutes: slot.delay,
    exception_note: '',
  }
}

const isBookable = (slot: SampleSlot) => !slot.failed && slot.cutoff > nowInSeconds()

export const slotRowsAt = (world: World, pointId: number) =>
  pickupSlots(world)
    .filter((slot) => slot.point.id === pointId && isBookable(slot))
    .map((slot) => slotRow(world, slot))

/**
 * A point without bookable slots is still listed, with an empty `slots`.
 */
export const pickupOptions = (world: World, shopId: number) =>
  pickupPoints
    .filter((point) => point.shop_id === shopId)
    .map((point) => ({ ...point, slots: slotRowsAt(world, point.id) }))

/**
 * All three ids must fit together, so a slot can't be booked through another point or shop.
 * `Number` lets ids arrive as strings.
 */
export const findSlot = (world: World, shopId: number, pointId: unknown, slotId: unknown): SampleSlot | undefined =>
  pickupSlots(world).find(
    ({ id, point }) => id === Number(slotId) && point.id === Number(pointId) && point.shop_id === shopId,
  )

/** One that has a place left. */
export function requireSlot(world: World, shopId: number, pointId: unknown, slotId: unknown): SampleSlot {
  const slot = findSlot(world, shopId, pointId, slotId)
  if (!slot || !isBookable(slot)) throw new Refusal(slotClosed)
  // Compared strictly with 0, because null means unlimited places and has to pass.
  if (slotRow(world, slot).remaining === 0) throw new Refusal(slotFull)
  return slot
}

/**
 * A closed order that was never paid is cancelled; a paid one is waiting for its refund if the
 * slot failed, and refunded otherwise. Before shipping, the slot decides between `formed` and
 * `paid`; afterwards the order's phase alone counts.
 */
function stateOf({ phase, paymenttime }: SampleOrder, slotState: string): string {
  if (phase === 'closed') return paymenttime ? (slotState === 'cancelled' ? 'refund_pending' : 'refunded') : 'cancelled'
  if (phase === 'unpaid') return 'held'
  if (phase === 'forming' || phase === 'toShip') return slotState === 'formed' ? 'formed' : 'paid'
  return phase === 'toReceive' ? 'ready' : 'picked_up'
}

/** An order's `scheduled_pickup`. */
export function reservationRow(world: World, order: SampleOrder) {
  const reservation = reservationOf(world, order)
  if (!reservation) return null
  const { id, slot, homeDeliveryFee } = reservation
  const live = slotRow(world, slot)
  const state = stateOf(order, live.state)
  // Rescheduling ends as soon as the slot has formed, since the state is then no longer `paid`,
  // and also at the cutoff or when the slot fails. The snapshot takes its delivery fee from the
  // booking, not from the slot.
  return {
    id,
    reservation_no: `SP${order.orderNo}`,
    state,
    can_reschedule: state === 'paid' && isBookable(slot),
    slot: live,
    snapshot: {
      point_id: slot.point.id,
      point: slot.point,
      arrival_start: slot.start,
      arrival_end: slot.end,
      booking_cutoff: slot.cutoff,
      min_paid_amount: slot.target,
      pickup_home_delivery: Number(homeDeliveryFee !== null),
      home_delivery_fee: homeDeliveryFee ?? 0,
    },
  }
}
