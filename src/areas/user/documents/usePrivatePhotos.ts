import { onScopeDispose } from 'vue'
import { useAbortSignal } from '@/composables/useAbortSignal'
import { downloadPrivateDocumentMedia } from './api'
import type { PrivateDocumentMediaRef } from './privateMedia'

/**
 * Private photos for one page. They live in memory only, as object URLs, until `forget()` or the end of the page.
 * Those that were asked for under the name of a `set` can go earlier, with `keepOnly`.
 */
export function usePrivatePhotos() {
  const signal = useAbortSignal()
  /** By set, document and position; an empty address is a failed download. */
  const photos = new Map<string, { set: string; loading: Promise<string> }>()

  const download = async (ref: PrivateDocumentMediaRef) => {
    const photo = await downloadPrivateDocumentMedia(ref, signal)
    return photo.ok ? URL.createObjectURL(photo.data) : ''
  }

  async function addressOf(ref: PrivateDocumentMediaRef, set: string): Promise<string> {
    const key = `${set}:${ref.document_id}:${ref.index}`
    const photo = photos.get(key) ?? { set, loading: download(ref) }
    photos.set(key, photo)
    const address = await photo.loading
    if (!address && photos.get(key) === photo) photos.delete(key)
    return address
  }

  /** The photos' addresses, in order. One that fails is left out, and is asked for again the next time. */
  const hydratePrivateDocumentMedia = async (refs: readonly PrivateDocumentMediaRef[], set = ''): Promise<string[]> =>
    (await Promise.all(refs.map((ref) => addressOf(ref, set)))).filter(Boolean)

  function keepOnly(sets: readonly string[]): void {
    for (const [key, { set, loading }] of photos) {
      if (sets.includes(set)) continue
      photos.delete(key)
      void loading.then((address) => address && URL.revokeObjectURL(address))
    }
  }

  const forget = () => keepOnly([])

  onScopeDispose(forget)
  return { hydratePrivateDocumentMedia, keepOnly, forget }
}
