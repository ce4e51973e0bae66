import { recordOf, textOf } from '@/lib/fields'
import { safeParseMaybeEncodedJson } from '@/lib/safeJson'

/** A post that asks others to order for a pickup slot. An order's page hands it to the compose page in the address. */
export interface ScheduledPickupHelpDraft {
  shop_id: string
  /** Empty when unknown. */
  pickup_point_id: string
  pickup_slot_id: string
  title: string
  content: string
}

export const positiveId = (value: unknown) => (/^[1-9]\d*$/.test(textOf(value)) ? textOf(value) : '')
const cut = (value: unknown, length: number) => (typeof value === 'string' ? value.trim().slice(0, length) : '')

export function parseScheduledPickupHelpParam(value: unknown): ScheduledPickupHelpDraft | null {
  if (typeof value === 'string' && value.length > 60_000) return null
  const fields = recordOf(safeParseMaybeEncodedJson(value))
  const draft = {
    shop_id: positiveId(fields.shop_id),
    pickup_point_id: positiveId(fields.pickup_point_id),
    pickup_slot_id: positiveId(fields.pickup_slot_id),
    title: cut(fields.title, 250),
    content: cut(fields.content, 5000),
  }
  return draft.shop_id && draft.pickup_slot_id && draft.title && draft.content ? draft : null
}
