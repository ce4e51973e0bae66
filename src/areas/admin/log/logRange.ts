import { DAY, dateTimeText } from '@/lib/time'

/** Two dates such as "2025-04-01", in the phone's time. */
export interface DateRange {
  start: string
  end: string
}

export interface LogRange extends DateRange {
  /** Seconds */
  startTime: number
  endTime: number
}

const secondsOf = (time: number) => Math.floor(time / 1000)
const dateOf = (time: number) => dateTimeText(time).slice(0, 10)

export function last24Hours(now = Date.now()): LogRange {
  const before = now - DAY
  return { start: dateOf(before), end: dateOf(now), startTime: secondsOf(before), endTime: secondsOf(now) }
}

export const wholeDays = ({ start, end }: DateRange): LogRange => ({
  start,
  end,
  startTime: secondsOf(Date.parse(`${start}T00:00:00`)),
  endTime: secondsOf(Date.parse(`${end}T23:59:59`)),
})
