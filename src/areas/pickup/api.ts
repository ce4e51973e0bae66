// Goods orders and group-deal orders have paths of their own for these calls.

import { get, post, withData } from '@/app/http/request'
import { readSlots } from './pickupRecords'

export const fetchRescheduleOptions = async (path: string, reservationId: number) =>
  withData(await get(path, { reservation_id: reservationId }), readSlots)

export const reschedulePickup = (path: string, reservationId: number, slotId: number) =>
  post(path, { reservation_id: reservationId, slot_id: slotId })
