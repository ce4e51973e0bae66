import { effectScope, onScopeDispose, watch, watchEffect } from 'vue'
import { tell } from '@/app/dialogs'
import { useText } from '@/i18n/useText'
import { numberOf } from '@/lib/fields'
import { noteUser } from '@/stores/stored'
import { useUserStore } from '@/stores/user'
import { askToLook } from './maybePublished'
import type { ComposeMediaState } from './media/useComposeMedia'
import { storedDraft } from './stored'
import texts from './texts/compose'

const t = useText(texts)

/** Of several compose pages with the same draft, the one whose text it holds. */
const writers = new Map<string, object>()

/** Files can't be stored: those that were still on their way when the page went are gone. */
export function tellLostMedia(count: number): void {
  if (count) void tell({ title: t('mediaLostTitle'), text: t('mediaLostDesc', { count }) })
}

/**
 * A draft of the user who opened the page. After `keep`, every change is written at once, until `clear`. `mayBeOut`: it
 * was sent, and nobody knows whether it has arrived.
 */
export function useDraft(key: string, media: ComposeMediaState, mayBeOut = () => false) {
  const draft = storedDraft(key, useUserStore().id)
  const { unsentMedia, sending, ...restored } = draft.read()
  const self = {}
  const sameUser = noteUser()
  let lastWriter = writers.get(key)
  let notedSending = false
  let save = (_sending?: boolean) => true
  let stops: (() => void)[] = []
  function stopWriting(): void {
    for (const stop of stops) stop()
  }
  function noteWriter(): void {
    writers.set(key, self)
    lastWriter = self
  }
  const isOthers = () => writers.get(key) !== lastWriter
  onScopeDispose(() => {
    stopWriting()
    // A post that was on its way when its user left may be out, until they are told that it has failed.
    const noteFailure = (onItsWay: boolean) => onItsWay || !sameUser() || isOthers() || save(mayBeOut())
    if (notedSending)
      effectScope(true).run(() => watch(() => media.locked, noteFailure, { immediate: true, flush: 'sync' }))
  })

  // Each is told once.
  if (numberOf(unsentMedia) || sending) draft.write(restored)
  tellLostMedia(numberOf(unsentMedia))
  if (sending === true) void askToLook('continueEditing')

  return {
    restored,
    /** Nothing is written while `mayWrite` says no. */
    keep(record: () => object, mayWrite = () => true): void {
      save = (sending = media.locked || mayBeOut()) => {
        if (!mayWrite()) return true
        notedSending = sending
        noteWriter()
        return draft.write({ ...record(), unsentMedia: media.unsentCount, ...(sending && { sending }) })
      }
      // Whoever discards the draft in another tab doesn't see what is typed here.
      stops = [watchEffect(() => void save()), draft.onRemovedElsewhere(() => void save())]
    },
    /** False when the phone has no room for it. */
    save: () => save(),
    /** Another page has written the draft since, or taken it away. */
    isOthers,
    clear(): void {
      stopWriting()
      save = () => true
      noteWriter()
      draft.remove()
    },
  }
}

export type Draft = ReturnType<typeof useDraft>
