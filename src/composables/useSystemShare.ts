import { ref } from 'vue'
import { startForumSystemShare } from '@/app/systemShare'
import type { SharePayload } from '@/lib/sharePayload'

interface ShareSteps {
  onShared?: () => unknown
  /** In place of a sheet of the page's own. */
  fallback?: (payload: SharePayload) => unknown
}

/** Opens the phone's share sheet, one at a time. Where there is none or it fails, `sheetOpen` asks for the page's own. */
export function useSystemShare(payload: () => SharePayload, { onShared, fallback }: ShareSteps = {}) {
  const sheetOpen = ref(false)
  /** The phone's sheet is open. A second one would fail, and bring up ours under the first. */
  const sharing = ref(false)

  async function share(): Promise<void> {
    if (sharing.value) return
    const shared = payload()
    sharing.value = true
    const outcome = await startForumSystemShare(shared)
    sharing.value = false
    if (outcome === 'cancelled') return
    if (outcome === 'shared') onShared?.()
    else if (fallback) await fallback(shared)
    else sheetOpen.value = true
  }

  return { share, sharing, sheetOpen }
}
