import { rawTextOf } from '@/lib/fields'
import { dateTimeText, twoDigits } from '@/lib/time'

/** "2025-03-01 09:05:00" in the phone's time, from seconds or milliseconds. A text stays, but for the T and Z of ISO. */
export function formatDateTimeText(value: unknown): string {
  const text = rawTextOf(value).trim()
  const number = Number(text)
  const date = new Date(number < 1e12 ? number * 1000 : number)
  if (!(date.getTime() > 0)) return text.replace(/^(\d{4}-\d\d-\d\d)T(.*?)Z?$/, '$1 $2') || '--'
  return `${dateTimeText(date.getTime())}:${twoDigits(date.getSeconds())}`
}
