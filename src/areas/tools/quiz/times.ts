import { twoDigits } from '@/lib/time'

/** Minutes and seconds: "07:05". */
export function formatTime(seconds: number): string {
  const span = Math.max(0, seconds || 0)
  return `${twoDigits(span / 60)}:${twoDigits(span % 60)}`
}
