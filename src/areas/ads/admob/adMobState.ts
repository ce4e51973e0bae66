import { bridgeAgrees } from '@/areas/ads/bridges'
import { recordOf } from '@/lib/fields'
import { safeJsonParse } from '@/lib/safeJson'

const STATUSES = ['idle', 'consent', 'loading', 'loaded', 'error', 'disabled'] as const
const MAX_HEIGHT = 512
const MAX_ERROR_LENGTH = 160

export interface AdMobState {
  available: boolean
  status: (typeof STATUSES)[number]
  /** Of the banner, in px; 0 unless it is loaded. */
  height: number
  /** The ad network wants the app to offer its privacy options. */
  privacyOptionsRequired: boolean
  errorCode: string
}

export function emptyAdMobState(): AdMobState {
  return { available: false, status: 'disabled', height: 0, privacyOptionsRequired: false, errorCode: '' }
}

/** The bridge gives its state as a record or as JSON. */
export function parseAdMobState(input: unknown): AdMobState {
  const fields = recordOf(safeJsonParse(input))
  const status = STATUSES.find((known) => known === fields.status)
  if (!status || !bridgeAgrees(fields.available)) return emptyAdMobState()
  const height = Number(fields.height)
  return {
    available: true,
    status,
    height: status === 'loaded' && height > 0 && height <= MAX_HEIGHT ? height : 0,
    privacyOptionsRequired: bridgeAgrees(fields.privacyOptionsRequired),
    errorCode: typeof fields.errorCode === 'string' ? fields.errorCode.slice(0, MAX_ERROR_LENGTH) : '',
  }
}
