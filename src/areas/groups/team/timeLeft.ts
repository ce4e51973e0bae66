import { twoDigits } from '@/lib/time'

/** The figures of a countdown to `endTime`, which is in seconds. Null once that has passed. */
export function timeLeft(endTime: number, now = Date.now()) {
  const left = endTime * 1000 - now
  if (!(left > 0)) return null
  const seconds = left / 1000
  return {
    day: Math.floor(seconds / 86_400),
    hou: twoDigits((seconds % 86_400) / 3600),
    min: twoDigits((seconds % 3600) / 60),
    sec: twoDigits(seconds % 60),
    ssec: Math.floor(left / 100) % 10,
  }
}
