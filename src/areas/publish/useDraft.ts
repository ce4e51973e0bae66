import { onScopeDispose, watchEffect } from 'vue'
import { tell } from '@/app/dialogs'
import { useText } from '@/i18n/useText'
import { numberOf } from '@/lib/fields'
import { useUserStore } from '@/stores/user'
import type { ComposeMediaState } from './media/useComposeMedia'
import { storedDraft } from './stored'
import texts from './texts/compose'

const t = useText(texts)

/** A draft of the user who opened the page. After `keep`, every change is written at once, until `clear`. */
export function useDraft(key: string, media: ComposeMediaState) {
  const draft = storedDraft(key, useUserStore().id)
  const { unsentMedia, ...restored } = draft.read()
  let save = () => true
  let stops: (() => void)[] = []
  function stopWriting(): void {
    for (const stop of stops) stop()
  }
  onScopeDispose(stopWriting)

  // Files can't be stored, so what was still on its way is gone.
  const count = numberOf(unsentMedia)
  if (count) {
    draft.write(restored)
    void tell({ title: t('mediaLostTitle'), text: t('mediaLostDesc', { count }) })
  }

  return {
    restored,
    /** Nothing is written while `mayWrite` says no. */
    keep(record: () => object, mayWrite = () => true): void {
      save = () => !mayWrite() || draft.write({ ...record(), unsentMedia: media.unsentCount })
      // Whoever discards the draft in another tab doesn't see what is typed here.
      stops = [watchEffect(() => void save()), draft.onRemovedElsewhere(() => void save())]
    },
    /** False when the phone has no room for it. */
    save: () => save(),
    clear(): void {
      stopWriting()
      draft.remove()
    },
  }
}

export type Draft = ReturnType<typeof useDraft>
