// A date as the five numbers of a picker: year, month, day, hour, minute.

import { inJapan, japanMinuteText, twoDigits } from '@/lib/time'

export const DATE_UNITS = ['year', 'month', 'day', 'hour', 'minute'] as const

/** By the phone's own clock. */
export const datePartsOf = (date: Date): number[] => [
  date.getFullYear(),
  date.getMonth() + 1,
  date.getDate(),
  date.getHours(),
  date.getMinutes(),
]

/** The numbers of "2025-04", "2025-04-01" or "2025-04-01 09:30"; undefined for a date that doesn't exist. */
export function parsePickerDate(text = ''): number[] | undefined {
  const found = /^(\d{4})-(\d\d)(?:-(\d\d)(?:\s+(\d\d):(\d\d))?)?$/.exec(text.trim())
  if (!found) return undefined
  const parts = found.slice(1).filter(Boolean).map(Number)
  const exists = parts.every((part, i) => part >= rangeOf(i, parts)[0] && part <= rangeOf(i, parts)[1])
  return exists ? parts : undefined
}

export const formatDateParts = (parts: readonly number[]): string =>
  parts.map((part, i) => ['', '-', '-', ' ', ':'][i] + twoDigits(part)).join('')

function rangeOf(unit: number, [year, month]: readonly number[]): number[] {
  return [
    [1, 9999],
    [1, 12],
    [1, new Date(year, month, 0).getDate()],
    [0, 23],
    [0, 59],
  ][unit]
}

/** What the column of a unit offers, given the columns before it and the first and last date. */
export function offeredNumbers(unit: number, parts: readonly number[], min: number[], max: number[]): number[] {
  const [first, last] = rangeOf(unit, parts)
  const limit = (date: number[]) => (date.slice(0, unit).every((part, i) => part === parts[i]) ? date[unit] : undefined)
  const from = limit(min) ?? first
  return Array.from({ length: (limit(max) ?? last) - from + 1 }, (_, i) => from + i)
}

/** Where the wheels of a coming time in Japan start, and how far they go: this year, the next ten, and the time's own. */
export function upcomingTimeRange(text: string, now: number): { value: string; min: string; max: string } {
  const value = parsePickerDate(text)?.length === DATE_UNITS.length ? text.trim() : japanMinuteText(now + 3_600_000)
  const [year, thisYear] = [Number(value.slice(0, 4)), inJapan(now).getUTCFullYear()]
  return { value, min: `${Math.min(thisYear, year)}-01`, max: `${Math.max(thisYear + 10, year)}-12` }
}
