// The server counts time in seconds.

import { japanTimeText } from '../../../src/lib/time'

export const MINUTE = 60
export const HOUR = 60 * MINUTE
export const DAY = 24 * HOUR

/** "2026-12-26 22:40:10", in Japan. Empty for no time. */
export const timeText = (seconds: number): string => (seconds ? japanTimeText(seconds * 1000) : '')
