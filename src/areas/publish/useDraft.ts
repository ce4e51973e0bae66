import { onScopeDispose, watchEffect } from 'vue'
import { tell } from '@/app/dialogs'
import { useText } from '@/i18n/useText'
import { numberOf } from '@/lib/fields'
import { useUserStore } from '@/stores/user'
import { askToLook } from './maybePublished'
import type { ComposeMediaState } from './media/useComposeMedia'
import { storedDraft, storedOnItsWay } from './stored'
import texts from './texts/compose'

const t = useText(texts)

/** Of several compose pages with the same draft, the one whose text it holds. */
const writers = new Map<string, object>()

/** Files can't be stored: those that were still on their way when the page went are gone. */
export function tellLostMedia(count: number): void {
  if (count) void tell({ title: t('mediaLostTitle'), text: t('mediaLostDesc', { count }) })
}

/** A draft of the user who opened the page. After `keep`, every change is written at once, until `clear`. */
export function useDraft(key: string, media: ComposeMediaState) {
  const { id } = useUserStore()
  const [draft, onItsWay] = [storedDraft(key, id), storedOnItsWay(key, id)]
  const { unsentMedia, ...restored } = draft.read()
  const self = {}
  let lastWriter = writers.get(key)
  let save = () => true
  let stops: (() => void)[] = []
  function stopWriting(): void {
    for (const stop of stops) stop()
  }
  function noteWriter(): void {
    writers.set(key, self)
    lastWriter = self
  }
  onScopeDispose(stopWriting)

  // Each is told once.
  if (numberOf(unsentMedia)) draft.write(restored)
  tellLostMedia(numberOf(unsentMedia))
  if (onItsWay.read()) void askToLook('continueEditing')
  onItsWay.remove()

  return {
    restored,
    onItsWay,
    /** Nothing is written while `mayWrite` says no. */
    keep(record: () => object, mayWrite = () => true): void {
      save = () => {
        if (!mayWrite()) return true
        noteWriter()
        return draft.write({ ...record(), unsentMedia: media.unsentCount })
      }
      // Whoever discards the draft in another tab doesn't see what is typed here.
      stops = [watchEffect(() => void save()), draft.onRemovedElsewhere(() => void save())]
    },
    /** False when the phone has no room for it. */
    save: () => save(),
    /** Another page has written the draft since, or taken it away. */
    isOthers: () => writers.get(key) !== lastWriter,
    clear(): void {
      stopWriting()
      save = () => true
      noteWriter()
      draft.remove()
      onItsWay.remove()
    },
  }
}

export type Draft = ReturnType<typeof useDraft>
