// Goods orders and group-deal orders have paths of their own for these calls.

import { get, post } from '@/app/http/request'
import { withData } from '@/app/http/results'
import { readSlots } from './pickupRecords'

export const fetchRescheduleOptions = async (path: string, reservationId: number) =>
  withData(await get(path, { reservation_id: reservationId }), readSlots)

export const reschedulePickup = (path: string, reservationId: number, slotId: number) =>
  post(path, { reservation_id: reservationId, slot_id: slotId }, { quiet: true })
