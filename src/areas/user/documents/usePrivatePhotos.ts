import { onScopeDispose } from 'vue'
import { useAbortSignal } from '@/composables/useAbortSignal'
import { downloadPrivateDocumentMedia } from './api'
import type { PrivateDocumentMediaRef } from './privateMedia'

/** Private photos for one page. They live in memory only, as object URLs, until `forget()` or the end of the page. */
export function usePrivatePhotos() {
  const signal = useAbortSignal()
  /** By document and position; an empty address is a failed download. */
  const addresses = new Map<string, Promise<string>>()

  async function addressOf(ref: PrivateDocumentMediaRef): Promise<string> {
    const key = `${ref.document_id}:${ref.index}`
    const loading =
      addresses.get(key) ??
      downloadPrivateDocumentMedia(ref, signal).then((photo) => (photo.ok ? URL.createObjectURL(photo.data) : ''))
    addresses.set(key, loading)
    const address = await loading
    if (!address && addresses.get(key) === loading) addresses.delete(key)
    return address
  }

  /** The photos' addresses, in order. One that fails is left out, and is asked for again the next time. */
  const hydratePrivateDocumentMedia = async (refs: readonly PrivateDocumentMediaRef[]): Promise<string[]> =>
    (await Promise.all(refs.map(addressOf))).filter(Boolean)

  function forget(): void {
    for (const loading of addresses.values()) void loading.then((address) => address && URL.revokeObjectURL(address))
    addresses.clear()
  }

  onScopeDispose(forget)
  return { hydratePrivateDocumentMedia, forget }
}
