import { inJapan } from '../account/users'

/** "2026-12-26 22:40:10", in Japan. Empty for no time. */
export const timeText = (seconds: number): string => (seconds ? inJapan(seconds * 1000) : '')
