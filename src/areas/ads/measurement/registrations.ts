// Reports a new account once to each bridge whose consent allows it. An account that must first bind an e-mail address
// waits in a stored record for the sign-in after the binding.

import { askBridge, bridgeAgrees, GOOGLE_BRIDGE, META_BRIDGE } from '@/areas/ads/bridges'
import { type Fields, listOf, recordOf, textOf } from '@/lib/fields'
import { DAY } from '@/lib/time'
import { systemInfo } from '@/platform/device'
import { callNative } from '@/platform/native'
import type { Stored } from '@/platform/storage'
import { type PendingRegistrationRecord, storedGoogleRegistration, storedMetaRegistration } from './stored'

const PENDING_FOR = DAY

interface Receiver {
  bridge: string
  pending: Stored<PendingRegistrationRecord | null>
  consent: { operation: string; allows: (answer: unknown) => boolean }
  accepts: (answer: unknown) => boolean
}

const OWN_CONSENT = { operation: 'getConsent', allows: (answer: unknown) => answer === 1 }
const SYSTEM_CONSENT = { operation: 'isTrackingAuthorized', allows: Boolean }

/** Reports that are under way or accepted, so that sign-ins which overlap send only one. */
const sent = new Set<string>()

/** True when the bridge accepted the report in this call. */
async function trackRegistration(payload: Fields, { bridge, pending, consent, accepts }: Receiver): Promise<boolean> {
  const user = recordOf(payload.userinfo)
  const id = textOf(user.id)
  if (!/^\d+$/.test(id) || !Number(id) || !user.token) return false

  const answer = await callNative(bridge, consent.operation)
  if (answer.is !== 'done') return false
  if (!consent.allows(answer.value)) {
    pending.remove()
    return false
  }

  const report = `${bridge}:${id}`
  if (sent.has(report)) return false
  if (payload.is_new_registration === true) pending.write({ id, expiresAt: Date.now() + PENDING_FOR })
  const record = pending.read()
  if (record?.id !== id || record.expiresAt <= Date.now()) return false
  if (listOf(payload.need_complete).includes('email')) return false

  sent.add(report)
  const accepted = accepts(await askBridge(bridge, 'completeRegistrationForAccount', id))
  if (!accepted) sent.delete(report)
  // By now the record may be another new account's.
  else if (pending.read()?.id === id) pending.remove()
  return accepted
}

export const trackGoogleRegistration = (payload: Fields): Promise<boolean> =>
  trackRegistration(payload, {
    bridge: GOOGLE_BRIDGE,
    pending: storedGoogleRegistration,
    consent: OWN_CONSENT,
    accepts: bridgeAgrees,
  })

export const trackMetaRegistration = (payload: Fields): Promise<boolean> =>
  trackRegistration(payload, {
    bridge: META_BRIDGE,
    pending: storedMetaRegistration,
    consent: systemInfo().os === 'ios' ? SYSTEM_CONSENT : OWN_CONSENT,
    accepts: Boolean,
  })
