import { twoDigits } from '@/lib/time'

const VIDEO_MAX_BYTES = 104_857_600
const VIDEO_MAX_SECONDS = 300

/** Why a picked video is refused, as a key of the video texts; empty when it is accepted. */
export function validateSelectedVideo({ size, duration }: { size: number; duration: number }) {
  if (size <= 0) return 'unreadable'
  if (size > VIDEO_MAX_BYTES) return 'size'
  return duration > VIDEO_MAX_SECONDS ? 'duration' : ''
}

/** The user's file goes to a regional S3 bucket and nowhere else, whatever a ticket says. */
export const isVideoStorageUploadUrl = (url = ''): boolean =>
  /^https:\/\/[a-z\d][a-z\d.-]*\.s3\.[a-z\d-]+\.amazonaws\.com\/?$/i.test(url)

/** "1:05" */
export function durationLabel(seconds: number): string {
  const whole = Math.round(seconds)
  return `${Math.floor(whole / 60)}:${twoDigits(whole % 60)}`
}
