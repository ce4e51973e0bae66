/*
 * Lets buyers move a scheduled pickup to another slot, and adds shop buttons that change the slot
 * behind an order. The buttons alter the slot itself, while a move leaves both slots alone and
 * points the reservation at the other one. Listing the options and making the move both go through
 * `movableBooking`, so a booking that cannot be moved gets no options either.
 */
import { ordersIn, requireSlot, reservationOf, reservationRow, slotRow, slotRowsAt } from '../../data/groups/pickup'
import type { SampleSlot } from '../../data/groups/pickupPoints'
import { slotClosed } from '../../data/groups/pickupRefusals'
import { missingOrder, wrongOrderState } from '../../data/order/orderRefusals'
import { closeOrder, ordersOf } from '../../data/order/orders'
import { addShopButtons, type ShopButton } from '../../data/order/shopSide'
import { type Call, number, Refusal, routes, signedIn } from '../../routes'

/**
 * The button is pressed on one order, but the change lands on the slot its reservation points to.
 * An order without a slot is left alone without an error.
 */
const slotButton = (name: string, label: string, change: (slot: SampleSlot, call: Call) => unknown): ShopButton => ({
  name,
  label,
  shows: ({ deliveryMethod, phase }) => deliveryMethod === 4 && ['unpaid', 'forming', 'toShip'].includes(phase),
  run(call, order) {
    const slot = reservationOf(call.world, order)?.slot
    if (slot) change(slot, call)
  },
})

addShopButtons(
  slotButton('payIntoSlot', 'Somebody else pays into the slot', (slot, { body }) => {
    slot.paid += number(body.amount, 1000)
  }),
  slotButton('delaySlot', 'Delay the slot', (slot, { body }) => {
    slot.delay += number(body.minutes, 15)
  }),
  slotButton('formSlot', 'Form the slot', (slot, { world }) => {
    // Adds just the gap between the target and the paid amount in the slot's row: with a target of
    // 30,000 and 12,000 paid, 18,000. A slot already past its target gets 0, never a deduction.
    slot.paid += Math.max(0, slot.target - Number(slotRow(world, slot).paid_amount))
  }),
  slotButton('failSlot', 'Let the slot fail', (slot, { world }) => {
    slot.failed = true
    // Closes each order in the slot, not just the one whose button was pressed.
    for (const order of ordersIn(world, slot)) closeOrder(world, order)
  }),
)

/**
 * Searches only the caller's own orders, so somebody else's reservation id is answered like one
 * that does not exist.
 */
function movableBooking({ world, user, body }: Call) {
  const order = ordersOf(world, user?.id ?? 0).find(
    ({ reservationId }) => reservationId === number(body.reservation_id),
  )
  const reservation = order && reservationOf(world, order)
  if (!order || !reservation) throw new Refusal(missingOrder)
  if (!reservationRow(world, order)?.can_reschedule) throw new Refusal(wrongOrderState)
  return { order, reservation }
}

const options = signedIn((call) => {
  const { slot, homeDeliveryFee } = movableBooking(call).reservation
  // Only a `remaining` of exactly 0 counts as full. A booking with home delivery, even at a fee of
  // 0, is offered only slots that deliver; a null fee means there is no such demand.
  return slotRowsAt(call.world, slot.point.id).filter(
    (other) =>
      other.id !== slot.id && other.remaining !== 0 && (homeDeliveryFee === null || other.home_delivery_enabled),
  )
})

const reschedule = signedIn((call) => {
  const { order, reservation } = movableBooking(call)
  const slot = requireSlot(call.world, order.shop.id, reservation.slot.point.id, call.body.slot_id)
  // Repeats the delivery rule of the options, because the slot id comes from the request. It has
  // to stand before the assignment, so that a refused move leaves the booking in its old slot.
  if (reservation.homeDeliveryFee !== null && slot.homeDeliveryFee === null) throw new Refusal(slotClosed)
  reservation.slot = slot
  return reservationRow(call.world, order)
})

export default routes({
  'GET /kobanest/order/getScheduledPickupRescheduleOptions': options,
  'GET /kobanest/groups/order/getScheduledPickupRescheduleOptions': options,
  'POST /kobanest/order/rescheduleScheduledPickup': reschedule,
  'POST /kobanest/groups/order/rescheduleScheduledPickup': reschedule,
})
