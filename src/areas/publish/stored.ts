import type { ScheduledPickupHelpDraft } from '@/areas/groups/pickup/pickupHelp'
import type { Fields } from '@/lib/fields'
import { stored } from '@/platform/storage'

const DRAFT_KEY = 'kobanest:forum_release_draft'

/** The name last used on the secret-talk board. */
export const storedNaishoAlias = stored('kobanest:naisho_alias', '', { goesWithUser: true })

export function getDraftKey(
  userId: number,
  entry: { cars?: boolean; pickupHelp?: ScheduledPickupHelpDraft | null },
): string {
  const { cars, pickupHelp } = entry
  if (!pickupHelp) return cars ? `${DRAFT_KEY}:cars` : DRAFT_KEY
  const user = Number.isSafeInteger(userId) && userId > 0 ? userId : 'guest'
  return `${DRAFT_KEY}:pickup_help:${user}:${pickupHelp.shop_id}:${pickupHelp.pickup_slot_id}`
}

/** A draft outlasts an expired session, so it names its author: nobody else who signs in here gets to read it. */
export function storedDraft(key: string, userId: number) {
  const value = stored<Fields | null>(key, null)
  return {
    read(): Fields {
      const draft = value.read() ?? {}
      return (draft.userId ?? userId) === userId ? draft : {}
    },
    write: (draft: object) => value.write({ ...draft, userId }),
    remove: value.remove,
  }
}
