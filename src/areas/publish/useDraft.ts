import { watchEffect } from 'vue'
import { useUserStore } from '@/stores/user'
import { storedDraft } from './stored'

/** A draft of the user who opened the page. After `keep`, every change is written at once, until `clear`. */
export function useDraft(key: string) {
  const draft = storedDraft(key, useUserStore().id)
  let stopWriting = () => {}
  return {
    restored: draft.read(),
    /** Nothing is written while `mayWrite` says no. */
    keep(record: () => object, mayWrite = () => true): void {
      stopWriting = watchEffect(() => mayWrite() && draft.write(record()))
    },
    clear(): void {
      stopWriting()
      draft.remove()
    },
  }
}
