// The plug-in notes how each push was delivered and shown, and keeps an event until the app acknowledges it.

import { type Fields, listOf, numberOf, recordOf, textOf } from '@/lib/fields'
import { callPushPlugin } from '@/platform/push'
import { reportPushDiagnostic } from './api'

/** Flushes overlap, and each is handed all events that are not yet acknowledged. */
const inFlight = new Set<string>()

async function forward(event: Fields, flushReason: string): Promise<void> {
  const id = textOf(event.event_id)
  if (!id || inFlight.has(id)) return
  inFlight.add(id)
  const stage = textOf(event.stage)
  const known = /^native-(fcm|notification)-[a-z\d-]+$/i.test(stage)
  const reported = await reportPushDiagnostic(known ? stage : 'native-push-event', {
    ...recordOf(event.detail),
    platform: 'android',
    nativeEventId: id,
    nativeEventTime: numberOf(event.event_time),
    flushReason,
  })
  if (reported) await callPushPlugin('acknowledgeEvents', { event_ids: [id] })
  inFlight.delete(id)
}

/** False when the plug-in could not be asked. */
export async function flushNativePushEvents(reason = 'app-active'): Promise<boolean> {
  const answer = await callPushPlugin('getPendingEvents', { reason })
  if (answer.is !== 'done') return false
  await Promise.all(listOf(recordOf(answer.value).events).map((event) => forward(recordOf(event), reason)))
  return true
}
