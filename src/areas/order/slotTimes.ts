// A slot's times in short, on the phone's clock. They come in seconds.

import type { ScheduledPickupSlot } from '@/areas/groups/pickup/pickupRecords'

const clock = (seconds: number) => new Date(seconds * 1000).toTimeString().slice(0, 5)

/** "5/1 18:00" */
export function formatScheduledDateTime(seconds: number): string {
  const date = new Date(seconds * 1000)
  return date.getTime() ? `${date.getMonth() + 1}/${date.getDate()} ${clock(seconds)}` : '-'
}

/** "5/3 09:00-10:30" */
export const formatScheduledSlot = ({ arrivalStart, arrivalEnd }: ScheduledPickupSlot): string =>
  `${formatScheduledDateTime(arrivalStart)}-${clock(arrivalEnd)}`
