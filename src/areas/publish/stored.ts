import type { Fields } from '@/lib/fields'
import type { ScheduledPickupHelpDraft } from '@/links/pickupHelp'
import { onChangeElsewhere, stored } from '@/platform/storage'
import { storedForUser } from '@/session/usersValues'
import type { UnnamedKey } from '@/stores/usersKeys'

const DRAFT_KEY = 'kobanest:forum_release_draft' satisfies UnnamedKey

/** The name last used on the secret-talk board. */
export const storedNaishoAlias = storedForUser((suffix) => stored(`kobanest:naisho_alias${suffix}`, ''))

export function getDraftKey(
  userId: number,
  entry: { cars?: boolean; pickupHelp?: ScheduledPickupHelpDraft | null },
): string {
  const { cars, pickupHelp } = entry
  if (!pickupHelp) return cars ? `${DRAFT_KEY}:cars` : DRAFT_KEY
  const user = Number.isSafeInteger(userId) && userId > 0 ? userId : 'guest'
  return `${DRAFT_KEY}:pickup_help:${user}:${pickupHelp.shop_id}:${pickupHelp.pickup_slot_id}`
}

/** This draft's post is on its way, or its answer was lost: nobody knows whether it is out. */
export const storedOnItsWay = (key: string, userId: number) => stored(`${key}:on_its_way:${userId}`, false)

/** A page that is still loading writes other positions in its lists; they are no change. */
const asText = (draft: Fields) => JSON.stringify(draft, (name, value) => (name.endsWith('Index') ? undefined : value))

/**
 * A draft outlasts its session, so it names its author. When somebody else starts to write here it is put aside
 * unread, until its author is back.
 */
export function storedDraft(key: string, userId: number) {
  const value = stored<Fields | null>(key, null)
  const aside = (author: unknown) => stored<Fields | null>(`${key}:aside:${author}`, null)
  const isOthers = (draft: Fields) => (draft.userId ?? userId) !== userId
  /** As this tab has last read or written it. */
  let known: string | undefined

  function makeRoom(): void {
    const draft = value.read()
    if (draft && isOthers(draft)) aside(draft.userId).write(draft)
  }
  function own(): Fields {
    const draft = value.read()
    return (draft && !isOthers(draft) ? draft : aside(userId).read()) ?? {}
  }
  return {
    read(): Fields {
      const draft = own()
      known = asText(draft)
      return draft
    },
    /** False when the phone refused it: then it lasts until the app ends. */
    write(fields: object): boolean {
      makeRoom()
      const draft = { ...fields, userId }
      known = asText(draft)
      const kept = value.write(draft)
      if (kept) aside(userId).remove()
      return kept
    },
    /** Leaves what another tab has written since. */
    remove(): void {
      if (asText(own()) !== known) return
      makeRoom()
      value.remove()
      aside(userId).remove()
    },
    onRemovedElsewhere: (run: () => void) => onChangeElsewhere(value, () => value.read() ?? run()),
  }
}
